#pragma once
#include "messages.h"

// Writing a message: from the screen of the message to that of its text, where the driver dictates and edits, and back.

namespace Speech
{
constexpr bool isMessage(int screen) { return screen == HMI_GC_SMS || screen == HMI_GC_EMAIL; }
constexpr bool isText(int screen) { return screen == HMI_GC_DICTATION || screen == HMI_GC_DICTATION_2; }

// Buttons of a message
enum : int
{
    BUTTON_SUBJECT = 863,
    BUTTON_TEXT = 864,
    BUTTON_SEND = 865,
    BUTTON_NEW_MESSAGE = 866,
};
constexpr int BUTTON_ON_TO_TEXT = 5915; // of HMI_GC_BEFORE_DICTATION

// Buttons of HMI_GC_DICTATION_2
enum : int
{
    BUTTON_DELETE_LAST = 5926,
    BUTTON_READ_LAST = 5927,
    BUTTON_READ_ALL = 5928,
    BUTTON_LANGUAGE = 5929,
    BUTTON_DELETE_ALL = 6533,
};

// What the driver dictates comes as Mes_DictateMessageTextSlot. Nothing else is heard.
Listening dictatedText(Target leadsTo);

// A part of a message, as it is dictated
struct DictatedPart
{
    request::Name focus;
    TextId question;
};

constexpr int RESULT_WORD_NOT_FOUND = 2;

// Answers to a question while the text is edited: a word that stands in it, a new word, a punctuation mark. These intents
// are commands as well.
Listening wordOfText(TextId question);
Listening newWord(TextId question);
Listening punctuationMark(TextId question);
} // namespace Speech

// Opens the text of the message on display, from whichever screen on the way there. Without a message,
// `screen` stays as it is.
#define OPEN_TEXT(screen, button)                                                                                           \
    do                                                                                                                      \
    {                                                                                                                       \
        if (isMessage(screen))                                                                                              \
            FETCH_DONE((screen), HMI_GraphicalContext_Execute, screen, button, 0, HMI_GC_BEFORE_DICTATION,                  \
                       HMI_GC_DICTATION);                                                                                   \
        if ((screen) == HMI_GC_BEFORE_DICTATION)                                                                            \
            FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_BEFORE_DICTATION, BUTTON_ON_TO_TEXT, 0,               \
                       HMI_GC_DICTATION);                                                                                   \
    } while (false)

// The same for a command that edits it: it is refused where there is no text. What was dictated is no longer what it says.
#define REQUIRE_TEXT(buttonOfSms)                                                                                           \
    do                                                                                                                      \
    {                                                                                                                       \
        static int screen;                                                                                                  \
        FETCH_SCREEN(screen);                                                                                               \
        OPEN_TEXT(screen, screen == HMI_GC_SMS ? buttonOfSms : BUTTON_SUBJECT);                                             \
        if (!isText(screen)) CLOSE(TXT_NOT_ON_THIS_SCREEN);                                                                 \
        clear(SLOT_FREE_TEXT);                                                                                              \
    } while (false)

// From the text back to the message.
#define LEAVE_TEXT()                                                                                                        \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUEST(HMI_GraphicalContext_Set, HMI_GC_DICTATION_2, 0, 0);                                                        \
        REQUEST(HMI_ShiftLeft);                                                                                             \
    } while (false)

// After something was deleted with one of the buttons of the text, the focus moves on from them.
#define LEAVE_BUTTONS()                                                                                                     \
    do                                                                                                                      \
    {                                                                                                                       \
        static int screen;                                                                                                  \
        ASK_FOR((screen), HMI_GraphicalContext_Get);                                                                        \
        if (screen == HMI_GC_DICTATION_2) TRY(HMI_ShiftRight);                                                              \
    } while (false)
