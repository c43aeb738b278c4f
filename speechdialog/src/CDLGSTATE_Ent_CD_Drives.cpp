#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_CD_Drives;

// Shows the disc in the drive. Its place can be taken by a drive at the snap-in adapter.
class CDLGSTATE_Ent_CD_Drives : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool available, enabled;
        static int kind;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_DRIVE)
            {
                FETCH((available, enabled), HMI_MenuEntry_CheckAvailable, HMI_GC_ENT_MENU, ENTRY_CD);
                if (!available || !enabled)
                {
                    if (status(res_ent_drive_hu_ext_connected)) return to(dialog::Ent_SnapIn, PRE_ACTION);
                    CLOSE(available ? TXT_NOT_POSSIBLE_NOW : TXT_FUNCTION_NOT_AVAILABLE);
                }
                ASK_FOR((kind), Ent_CD_Check_Status);
                if (resultCode() == RESULT_NO_DRIVE && status(res_ent_drive_hu_ext_connected))
                    return to(dialog::Ent_SnapIn, PRE_ACTION);
                CHECK_CD();
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_CD);

                if (kind == CD_WITH_TRACKS)
                {
                    if (!fullDialog())
                    {
                        PROMPT(TXT_CD_SHOWN);
                        ACKNOWLEDGE();
                    }
                    PROMPT(TXT_CD_QUESTION);
                    return to(DEFAULT);
                }
                if (kind != 2 && kind != 3) FINISH();
                PROMPT(kind == 2 ? TXT_CD_KIND_2 : TXT_CD_KIND_3);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LISTEN)
            {
                return listen({
                    .groups = {{group::ENT_CD, 100},
                               {group::BASIC_COMMANDS, 50},
                               {group::ENT_CD_TRACK, 100},
                               {group::ENT_MULTIMEDIA, 100}},
                    .help = {{1, status(res_HU_TALVIRON) ? TXT_HELP_CD_TALVIRON : TXT_HELP_CD}},
                });
            }
        }
    }
};
DIALOG_STATE(Ent_CD_Drives)
} // namespace Speech
