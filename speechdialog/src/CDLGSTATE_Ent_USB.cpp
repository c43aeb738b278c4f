/*
 * Checks the USB device, activates its menu entry, asks what to play and listens for media
 * commands. Pre-action does the switching, while a press of the button returns to listening alone.
 * A device at the other port is passed on to Ent_USB2.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
// Switches to the USB device and asks what to play.
class CDLGSTATE_Ent_USB : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_USB_STATUS_CHECK)
            {
                REQUIRE(coded(CODING_USB));
                ASK(Ent_USB_Check_Status, SOURCE_USB);
                // Comes before CHECK_DEVICE() so that this result leads to the other port's
                // dialog, which makes its own status check.
                if (resultCode() == RESULT_OTHER_PORT) return to(dialog::Ent_USB2, PRE_ACTION);
                CHECK_DEVICE();
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_USB);
                NAME_SOURCE(phrase::Ent_ShowUSB);
                // Import is suggested only if both codings are set; with just one of them the
                // music search is shown.
                VOICE_PAD(TXT_PAD_BROWSE_DEVICE, coded(CODING_MEDIA) && coded(CODING_USB_IMPORT)
                                                     ? phrase::Ent_MusicImport_Start
                                                     : phrase::Ent_MusicSearch);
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
DIALOG_STATE(Ent_USB)
} // namespace Speech
