#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_BluetoothPlayer;

// Plays what a device sends over Bluetooth.
class CDLGSTATE_Ent_BluetoothPlayer : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, LISTEN) return listen(mediaCommands());
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_PLAYER)
            {
                REQUIRE_BLUETOOTH_AUDIO(TXT_NO_BLUETOOTH_AUDIO);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_BLUETOOTH_AUDIO, 0, 0);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, NAME)
            {
                PROMPT(phrase::Ent_ShowBluetoothPlayer);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Ent_BluetoothPlayer)
} // namespace Speech
