#include "speechdialog/common/guidance.h"

namespace Speech
{
using namespace block::Nav_RouteGuidanceOff;

// Stops guidance. One that was interrupted is not resumed.
class CDLGSTATE_Nav_RouteGuidanceOff : public CDLGSTATE_DEFAULT
{
    enum
    {
        RESULT_NO_GUIDANCE = 49
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                if (!status(res_NAVI_GUIDANCE_IS_ACTIVE)) CLOSE(TXT_NO_GUIDANCE_TO_STOP);
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_RESUME_GUIDANCE_POPUP) return to(DEFAULT, DO_NOT_RESUME);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, STOP)
            {
                ASK(Nav_Map_Guidance_StartStop, false);
                if (resultCode() == RESULT_NO_GUIDANCE) CLOSE(TXT_NO_GUIDANCE_TO_STOP);
                CHECK();
                return to(POST_ACTION);
            }
            BLOCK(DO_NOT_RESUME)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_RESUME_GUIDANCE_POPUP, BUTTON_DO_NOT_RESUME, 0);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, STOPPED) CLOSE(TXT_GUIDANCE_STOPPED);
    }
};
DIALOG_STATE(Nav_RouteGuidanceOff)
} // namespace Speech
