#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// Messages as the driver names, lists, writes and sees them.

namespace Speech
{
// In SLOT_RECOG_MESSAGE_TYPE and SLOT_MESSAGE_TYPE
enum MessageType : int
{
    MESSAGE_ANY = 1,
    MESSAGE_EMAIL = 2,
    MESSAGE_SMS = 3,
    MESSAGE_ONLINE = 4, // of the vehicle's maker
};

// A kind of message: its list, and what it takes to write one. The online ones can only be read.
struct MessageKind
{
    MessageType type;
    int list;      // the screen that shows them
    int menuEntry; // of HMI_GC_COM_MENU, leads to the list
    TextId listed;
    int newButton = 0;  // of the list
    int composing = 0;  // the screen on which one is written
    int recipients = 0; // the screen with the contacts who can get one
    Status newPossible = {};
    Status sentByPhone = {};
    TextId newQuestion = {};
    TextId newHelp = {};
};
inline constexpr MessageKind SMS{
    .type = MESSAGE_SMS,
    .list = HMI_GC_SMS_LIST,
    .menuEntry = 516,
    .listed = TXT_SMS_LIST,
    .newButton = 2370,
    .composing = HMI_GC_SMS,
    .recipients = HMI_GC_SMS_CONTACT_LIST,
    .newPossible = res_OFFICE_DICATION_NEW_SMS_POSSIBLE,
    .sentByPhone = res_OFFICE_SEND_SMS_SUPPORTED_BY_DEVICE,
    .newQuestion = TXT_NEW_SMS_QUESTION,
    .newHelp = TXT_HELP_NEW_SMS,
};
inline constexpr MessageKind EMAIL{
    .type = MESSAGE_EMAIL,
    .list = HMI_GC_EMAIL_LIST,
    .menuEntry = 517,
    .listed = TXT_EMAIL_LIST,
    .newButton = 560,
    .composing = HMI_GC_EMAIL,
    .recipients = HMI_GC_EMAIL_CONTACT_LIST,
    .newPossible = res_OFFICE_DICATION_NEW_EMAIL_POSSIBLE,
    .sentByPhone = res_OFFICE_SEND_EMAIL_SUPPORTED_BY_DEVICE,
    .newQuestion = TXT_NEW_EMAIL_QUESTION,
    .newHelp = TXT_HELP_NEW_EMAIL,
};
inline constexpr MessageKind ONLINE_MESSAGE{
    .type = MESSAGE_ONLINE,
    .list = HMI_GC_QOR_MESSAGES_LIST,
    .menuEntry = 522,
    .listed = TXT_ONLINE_MESSAGE_LIST,
};

// What is not called an e-mail is an SMS.
constexpr const MessageKind& writtenKind(int type) { return type == MESSAGE_EMAIL ? EMAIL : SMS; }
constexpr const MessageKind& listedKind(int type) { return type == MESSAGE_ONLINE ? ONLINE_MESSAGE : writtenKind(type); }

// The driver is asked for the type. He is heard in PROCESS_SLOTINPUT.
Listening messageType(group::Id types, EFunctionBlocks heardIn = FB_ENTRY);

// A button, and the screen that has it
struct Button
{
    int screen = 0, id = 0;

    constexpr explicit operator bool() const { return id != 0; }
};

// What can be done with a message that is shown: the button for it, where its kind has one. An SMS and an e-mail have two
// screens each. Whichever is on display, the button is pressed on its own.
struct MessageAction
{
    Button sms = {}, email = {}, online = {};

    constexpr Button on(int screen) const
    {
        switch (screen)
        {
            case HMI_GC_SMS_THREAD:
            case HMI_GC_SMS_THREAD_2: return sms;
            case HMI_GC_EMAIL_DETAILS:
            case HMI_GC_EMAIL_DETAILS_2: return email;
            case HMI_GC_ONLINE_MESSAGE: return online;
            default: return {};
        }
    }
};
inline constexpr MessageAction READ_OUT{.sms = {HMI_GC_SMS_THREAD, 6516}, .email = {HMI_GC_EMAIL_DETAILS_2, 3136}};
inline constexpr MessageAction DELETE_MESSAGE{
    .sms = {HMI_GC_SMS_THREAD_2, 3399}, .email = {HMI_GC_EMAIL_DETAILS_2, 3137}, .online = {HMI_GC_ONLINE_MESSAGE, 2816}};
inline constexpr MessageAction MARK_AS_UNREAD{.email = {HMI_GC_EMAIL_DETAILS_2, 3378}};
inline constexpr MessageAction REPLY{.sms = {HMI_GC_SMS_THREAD, 3392}, .email = {HMI_GC_EMAIL_DETAILS_2, 3927}};
inline constexpr MessageAction FORWARD{.sms = {HMI_GC_SMS_THREAD_2, 3397}, .email = {HMI_GC_EMAIL_DETAILS_2, 3927}};
inline constexpr MessageAction CALL_SENDER{.sms = {HMI_GC_SMS_THREAD_2, 3395}};
inline constexpr MessageAction SHOW_SENDER{.sms = {HMI_GC_SMS_THREAD_2, 3396}, .email = {HMI_GC_EMAIL_DETAILS_2, 3361}};
inline constexpr MessageAction USE_DETAILS{.sms = {HMI_GC_SMS_THREAD, 6517}, .email = {HMI_GC_EMAIL_DETAILS, 3377}};
inline constexpr Button READ_MEETING{HMI_GC_MEETING_REMINDER, 3118};

// The popups that ask whether something is to be deleted
constexpr int BUTTON_DELETE = 7023;
constexpr int BUTTON_KEEP = 7024;
} // namespace Speech
