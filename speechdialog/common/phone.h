#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

namespace Speech
{
// What Com_Check_BT_Connection answers when no phone can be used
enum : int
{
    RESULT_BLUETOOTH_OFF = 3,
    RESULT_NOT_CONNECTED = 4,
    RESULT_NOT_PAIRED = 5,
};

// The dialog that helps the driver with Bluetooth then; 0 if that would not help.
constexpr dialog::Id bluetoothHelp(int answer)
{
    switch (answer)
    {
        case RESULT_BLUETOOTH_OFF: return dialog::VoZ_Connections_Bluetooth_ActivateBeforeUse;
        case RESULT_NOT_CONNECTED: return dialog::VoZ_Connections_Bluetooth_NoConnection;
        case RESULT_NOT_PAIRED: return dialog::VoZ_Connections_Bluetooth_PairHandyBeforeUse;
        default: return dialog::none;
    }
}

// Why the phone cannot be used now; 0 if nothing is said about it.
constexpr TextId phoneRefusal(int answer)
{
    switch (answer)
    {
        case 7: return TXT_PHONE_CHECK_7;
        case 8: return TXT_PHONE_CHECK_8;
        case 9: return TXT_PHONE_CHECK_9;
        case 10: return TXT_PHONE_CHECK_10;
        default: return {};
    }
}

// Whether the phone refuses the call that it was asked for.
constexpr bool refusesCall(int answer) { return answer == 42 || answer == 51; }

// Where a number is entered by speaking, a dialog gives these blocks of DEFAULT to CDLGSTATE_DEFAULT::enterDigits, with the
// screen of its dial pad:
//
//     BLOCK(ENTER_DIGITS_BLOCKS) SHARED(enterDigits, HMI_GC_DIAL_PAD);
//
// It keeps for itself what it says when there are digits (FB_DIAL_SHORT_PROMPT), how it listens (FB_DIAL_LISTEN, with
// answersOnDialPad), and what it does with the number.
#define ENTER_DIGITS_BLOCKS FB_ENTRY, FB_DIGITS_DELETE, FB_DIGITS_CORRECT_LAST

// The lists of calls. A dialog for each gives its PRE_ACTION to CDLGSTATE_DEFAULT::openCallList.
enum CallList : int
{
    RECENT_CALLS = 1,
    MISSED_CALLS = 2,
    INCOMING_CALLS = 3,
    REDIAL = 4,
};

// In entertainment mode some vehicles allow no calls, others only with the key inside.
inline bool callingAllowed()
{
    return !status(res_SYSTEM_ENTERTAINMENTMODE_ACTIVE) || coded(CODING_CALLS_IN_ENTERTAINMENT_MODE) ||
           (coded(CODING_CALLS_WITH_KEY) && status(res_KEY_INSIDE_VEHICLE));
}
} // namespace Speech

// Goes on only with a phone that is connected and can be used.
#define REQUIRE_PHONE()                                                                                                     \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(Com_Check_BT_Connection);                                                                                       \
        if (bluetoothHelp(resultCode())) return to(bluetoothHelp(resultCode()), DEFAULT);                                   \
        if (phoneRefusal(resultCode())) CLOSE(phoneRefusal(resultCode()));                                                  \
        CHECK();                                                                                                            \
    } while (false)

// Starts a call. The driver has heard that it begins, so he hears as well if it does not.
#define START_CALL(...)                                                                                                     \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(__VA_ARGS__);                                                                                                   \
        if (refusesCall(resultCode())) CLOSE(TXT_CALL_FAILED);                                                              \
        CHECK_DONE();                                                                                                       \
    } while (false)

// A call has started: speech leaves the display to it, and tells no failure into it. `wait` is for the head unit if it needs
// a moment.
#define LEAVE_TO_CALL(wait)                                                                                                 \
    do                                                                                                                      \
    {                                                                                                                       \
        static int screen;                                                                                                  \
        TRY(HMI_ShowTalkingHeadInKombi, false);                                                                             \
        TRY(Gen_Timer_Wait, 5);                                                                                             \
        ASK_FOR((screen), HMI_GraphicalContext_Get);                                                                        \
        if (screen == HMI_GC_WAIT || screen == HMI_GC_WAIT_2) wait;                                                         \
        FINISH_QUIETLY();                                                                                                   \
    } while (false)
