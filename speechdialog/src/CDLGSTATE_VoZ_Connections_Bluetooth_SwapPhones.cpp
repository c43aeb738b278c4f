/*
 * Has two connected phones swap their roles. onPreAction looks at the coding and the Bluetooth
 * connection, then onDefault counts the connected devices and requests the swap. If Bluetooth is
 * off, another state takes over.
 */
#include "speechdialog/common/phone.h"

namespace Speech
{
// Swaps the roles of the two phones that are connected.
class CDLGSTATE_VoZ_Connections_Bluetooth_SwapPhones : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    // The phones need not be ready for calls.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_SWAP_PHONES) && !coded(CODING_CONFIG_CHECK));
                return again(FB_PHONE_CONNECTION_CHECK);
            }
            BLOCK(FB_PHONE_CONNECTION_CHECK)
            {
                ASK(Com_Check_BT_Connection);
                // These results have answers of their own, so they are tested before the general
                // CHECK.
                if (resultCode() == RESULT_BLUETOOTH_OFF)
                    return to(dialog::VoZ_Connections_Bluetooth_ActivateBeforeUse, DEFAULT);
                if (isOneOf(resultCode(), RESULT_NOT_CONNECTED, RESULT_NOT_PAIRED)) CLOSE(TXT_NO_PHONES_TO_SWAP);
                CHECK();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int connected;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((connected), VoZ_Bluetooth_NumberOfDevices_Get);
                // One phone gets its own explanation. The next test catches the other counts, such
                // as 0 or 3, so the swap is requested for exactly 2.
                if (connected == 1) CLOSE(TXT_ONLY_ONE_PHONE);
                if (connected != 2) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(VoZ_Bluetooth_SwapPhones);
                // Comes after the request, since the prompt reports the swap as done.
                CLOSE(TXT_PHONES_SWAPPED);
            }
        }
    }
};
DIALOG_STATE(VoZ_Connections_Bluetooth_SwapPhones)
} // namespace Speech
