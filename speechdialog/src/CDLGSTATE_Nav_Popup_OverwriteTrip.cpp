#include "speechdialog/common/guidance.h"

namespace Speech
{
using namespace block::Nav_Popup_OverwriteTrip;

// Speaks for the popup that asks whether the new destination replaces the trip.
class CDLGSTATE_Nav_Popup_OverwriteTrip : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MEDIA) return to(DEFAULT, LISTEN);
    }

    // "Replace the trip": the answer, whether the popup is shown or not.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(DEFAULT, REPLACE_TRIP);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_VOICEPAD_TEXTS)
            {
                VOICE_PAD(TXT_PAD_REPLACE_TRIP, TXT_PAD_NO);
                return again(QUESTION);
            }
            BLOCK(QUESTION)
            {
                PROMPT(TXT_REPLACE_TRIP_QUESTION);
                return again(LISTEN);
            }
            BLOCK(LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Confirm, again(REPLACE_TRIP)}, {intent::Gen_Negate, again(KEEP_TRIP)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::NAV_POPUP_OVERWRITETRIP, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_REPLACE_TRIP}},
                });
            }
            BLOCK(REPLACE_TRIP)
            {
                FETCH_SCREEN(screen);
                if (screen != HMI_GC_OVERWRITE_TRIP_POPUP) return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_OVERWRITE_TRIP_POPUP, BUTTON_REPLACE_TRIP, 0);
                return again(FB_GUIDANCE_STARTED_PROMPT);
            }
            BLOCK(KEEP_TRIP)
            {
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_OVERWRITE_TRIP_POPUP, BUTTON_KEEP_TRIP, 0);
                if (screen == HMI_GC_ADDED_TO_ROUTE) CLOSE(TXT_ADDED_TO_ROUTE);
                return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION);
            }
            BLOCK(FB_GUIDANCE_STARTED_PROMPT) CLOSE(TXT_GUIDANCE_STARTED);
        }
    }
};
DIALOG_STATE(Nav_Popup_OverwriteTrip)
} // namespace Speech
