#include "speechdialog/common/dictation.h"

namespace Speech
{
// Dictates the text of a message, or more of it.
class CDLGSTATE_Com_Dictate_Text : public CDLGSTATE_DEFAULT
{
    static constexpr DictatedPart part{request::Com_Dictation_Focus_Text, TXT_DICTATE_TEXT};

    unsigned m_menuOpened = ~0u; // how often the system had listened by then

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) SHARED(takeDictation);
    }

    // Opens the text, and adds what was dictated.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_OFFICE) && coded(CODING_NEW_MESSAGES));
                FETCH_SCREEN(screen);
                if (isMessage(screen)) REQUIRE_BUTTON(screen, BUTTON_TEXT);
                OPEN_TEXT(screen, BUTTON_TEXT);
                if (!isText(screen))
                {
                    // The menu leads back to here. That has to end, even if no button has any effect.
                    if (std::exchange(m_menuOpened, timesListened) == timesListened) CLOSE(TXT_NOT_POSSIBLE_NOW);
                    if (number(SLOT_MESSAGE_TYPE) > 0)
                        return to(dialog::Com_Dictate_ShowMenu, PROCESS_SLOTINPUT, FB_DICTATION_MENU_FROM_TEXT);
                    return to(dialog::Com_Dictate_ShowMenu, PRE_ACTION);
                }
                if (text(SLOT_FREE_TEXT).empty()) return to(DEFAULT);
                REQUEST(Com_Dictation_Body_Add);
                clear(SLOT_RECOG_FREE_TEXT);
                return again(FB_DICTATION_LANGUAGE_CHECK);
            }
            BLOCK(FB_DICTATION_LANGUAGE_CHECK) SHARED(readBack);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR, FB_DICTATION_FROM_ACTIVATION_BUTTON)
        SHARED(askForDictation, part);
    }
};
DIALOG_STATE(Com_Dictate_Text)
} // namespace Speech
