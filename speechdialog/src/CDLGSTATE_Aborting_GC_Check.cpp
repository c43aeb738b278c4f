#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Aborting_GC_Check;

namespace
{
constexpr int BUTTON_CLOSE = 2741;
} // namespace

// Push-to-talk on a popup: closes it and goes on with the screen underneath.
class CDLGSTATE_Aborting_GC_Check : public CDLGSTATE_DEFAULT
{
    enum
    {
        CLOSES_AT_MOST = 3
    };

public:
    // A popup that asks the driver something has a dialog of its own.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, popup, closes;
        static bool staysOpen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, RESTART)
            {
                if (!std::exchange(staysOpen, false)) closes = 0;
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_RESUME_GUIDANCE_POPUP) return to(dialog::Nav_ResumeGuidance, PTT);
                if (screen == HMI_GC_GUIDANCE_QUESTION_POPUP) return to(dialog::Nav_Popup_GuidanceQuestion, PTT);
                if (screen == HMI_GC_OVERWRITE_TRIP_POPUP) return to(dialog::Nav_Popup_OverwriteTrip, PTT);
                if (screen == HMI_GC_WITH_CLOSE_BUTTON) return again(PRESS_CLOSE_BUTTON);

                popup = screen;
                TRY(HMI_Close_Popup, popup);
                return again(FB_BACK_CONTEXT_CHECK);
            }
            BLOCK(PRESS_CLOSE_BUTTON)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_WITH_CLOSE_BUTTON, BUTTON_CLOSE, 0);
                return again(FB_BACK_CONTEXT_CHECK);
            }
            BLOCK(FB_BACK_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                // A popup that stays open leads back here.
                staysOpen = screen == popup && dialogOf(screen) == dialog::Aborting_GC_Check;
                if (staysOpen && ++closes == CLOSES_AT_MOST)
                {
                    staysOpen = false;
                    FINISH();
                }
                return to(dialogOf(screen), PTT);
            }
        }
    }
};
DIALOG_STATE(Aborting_GC_Check)
} // namespace Speech
