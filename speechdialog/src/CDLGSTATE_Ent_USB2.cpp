/*
 * Does for the second port what Ent_USB does for the first: check the status, activate the entry,
 * ask what to play and listen. It is also entered at pre-action from other dialogs, so the coding
 * is checked there and not on entry.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_USB2;

// Switches to the device at the second USB port and asks what to play.
class CDLGSTATE_Ent_USB2 : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MEDIA) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH)
            {
                // A car with only the first port gets its own text. Without either coding this
                // test is false, and the REQUIRE below applies.
                if (!coded(CODING_USB_2) && coded(CODING_USB)) CLOSE(TXT_USB_STATUS_15);
                REQUIRE(coded(CODING_USB_2));
                // The status must be asked for before CHECK_DEVICE(), and the entry is activated
                // only after both.
                ASK(Ent_USB_Check_Status, SOURCE_USB_2);
                CHECK_DEVICE();
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_USB_2);
                NAME_SOURCE(phrase::Ent_ShowUSB);
                PROMPT(TXT_WHAT_TO_PLAY);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_MEDIA_DEVICE_LISTEN) return listen(mediaCommands());
    }
};
DIALOG_STATE(Ent_USB2)
} // namespace Speech
