#pragma once
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// The dialog that helps the driver with Bluetooth, by what Com_Check_BT_Connection answers; 0 if that would not help.
constexpr dialog::Id bluetoothHelp(int answer)
{
    switch (answer)
    {
        case 3: return dialog::VoZ_Connections_Bluetooth_ActivateBeforeUse;
        case 4: return dialog::VoZ_Connections_Bluetooth_NoConnection;
        case 5: return dialog::VoZ_Connections_Bluetooth_PairHandyBeforeUse;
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
