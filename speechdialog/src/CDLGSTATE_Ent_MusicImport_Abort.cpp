#include "speechdialog/common/music_import.h"

namespace Speech
{
using namespace block::Ent_MusicImport_Abort;

// Stops importing music, from a device or from a disc.
class CDLGSTATE_Ent_MusicImport_Abort : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE)
            {
                if (status(res_ENT_MC_USB_BACKUP_IMPORT_RUNNING)) return to(DEFAULT);
                return to(dialog::Ent_CDSave_Cancel, DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, STOP)
            {
                REQUIRE_IMPORT_BUTTON(screen);
                // It may have ended by now, and the button would start another one.
                if (!status(res_ENT_MC_USB_BACKUP_IMPORT_RUNNING)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                ACCOMPLISH(HMI_GraphicalContext_Execute, screen, BUTTON_IMPORT, 0);
                CLOSE(phrase::Ent_MusicImport_Abort);
            }
        }
    }
};
DIALOG_STATE(Ent_MusicImport_Abort)
} // namespace Speech
