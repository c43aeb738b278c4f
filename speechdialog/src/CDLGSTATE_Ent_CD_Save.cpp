#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_CD_Save;

namespace
{
TextId problemOfSaving(int result)
{
    switch (result)
    {
        case 27: return TXT_CD_SAVE_RESULT_27;
        case 28: return TXT_CD_SAVE_RESULT_28;
        case 29: return TXT_CD_SAVE_RESULT_29;
        case 30: return TXT_CD_SAVE_RESULT_30;
        case 31: return TXT_CD_SAVE_RESULT_31;
        default: return {};
    }
}
} // namespace

// Copies the disc into the music collection.
class CDLGSTATE_Ent_CD_Save : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_SAVE = 1014;

    bool m_flag = false; // as the last copy has answered it

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int kind;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MEDIA_NOT_AVAILABLE)
            {
                REQUIRE(coded(CODING_MEDIA));
                ASK_FOR((kind), Ent_CD_Check_Status);
                CHECK_CD();
                if (kind != CD_WITH_TRACKS) CLOSE(TXT_CD_NOT_SAVABLE);
                return to(DEFAULT);
            }
            BLOCK(FB_IMPORT_BUTTON_CHECK)
            {
                REQUIRE_BUTTON(HMI_GC_CD, BUTTON_SAVE);
                return to(DEFAULT, FB_CD_SAVE_BUTTON_PRESS);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SAVE)
            {
                ASK_FOR((m_flag), Ent_CD_Save);
                if (problemOfSaving(resultCode())) CLOSE(problemOfSaving(resultCode()));
                CHECK();
                return to(POST_ACTION);
            }
            BLOCK(FB_CD_SAVE_BUTTON_PRESS)
            {
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_CD, BUTTON_SAVE, 0);
                CLOSE(screen == HMI_GC_MUSIC_COLLECTION ? TXT_CD_SAVE_FLAG_CLEAR : TXT_SHORT_ACK);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, CONFIRM) CLOSE(m_flag ? TXT_CD_SAVE_FLAG_SET : TXT_CD_SAVE_FLAG_CLEAR);
    }
};
DIALOG_STATE(Ent_CD_Save)
} // namespace Speech
