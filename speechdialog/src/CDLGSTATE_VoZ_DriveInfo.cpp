/*
 * Opens the drive information screen, announces it and listens for commands of the vehicle menu.
 * onPreAction opens the screen, and onDefault speaks and then listens.
 */
#include "CDLGSTATE_DEFAULT.h"
#include "speechdialog/common/menus.h"

namespace Speech
{
// The menu for information about the drive.
class CDLGSTATE_VoZ_DriveInfo : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Skips the announcement and the help text and listens at once.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(DEFAULT, FB_DRIVE_INFO_LISTEN);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DRIVE_INFO_OPEN)
            {
                // Tested before the request, so the screen stays as it is in this mode.
                if (inEntertainmentMode()) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_DRIVE_INFO, 0, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DRIVE_INFO_PROMPT)
            {
                PROMPT(TXT_DRIVE_INFO);
                if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_HELP_DRIVE_INFO);
                return again(FB_DRIVE_INFO_LISTEN);
            }
            BLOCK(FB_DRIVE_INFO_LISTEN)
            {
                // Set in the listening block, so that a restart by PTT, which passes by the
                // prompts, marks this menu as the active one too.
                setFlag(dyn_Menu_DriveInfo_Active, 1);
                clearFlags(dyn_Menu_Settings_Active, dyn_Menu_Connections_Active);
                return listen(vehicleMenu());
            }
        }
    }
};
DIALOG_STATE(VoZ_DriveInfo)
} // namespace Speech
