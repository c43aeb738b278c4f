/*
 * Checks that the adapter is coded and its device is ready, activates its menu entry, asks what to
 * play and then listens for media commands. Pre-action does the switching, and default only
 * listens.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
// Switches to the device in the snap-in adapter and asks what to play.
class CDLGSTATE_Ent_SnapIn : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes straight to listening, so a press of the button neither switches the source again
        // nor repeats the question.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MEDIA) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_USB_STATUS_CHECK)
            {
                REQUIRE(coded(CODING_SNAP_IN));
                // The status is asked for before CHECK_DEVICE() evaluates it, and the menu entry
                // is activated only after that check.
                ASK(Ent_USB_Check_Status, SOURCE_SNAP_IN);
                CHECK_DEVICE();
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_SNAP_IN);
                NAME_SOURCE(phrase::Ent_ShowSnapin);
                PROMPT(TXT_WHAT_TO_PLAY);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_SHORT_MODE_ACK) return listen(mediaCommands());
    }
};
DIALOG_STATE(Ent_SnapIn)
} // namespace Speech
