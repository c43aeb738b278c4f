/*
 * Tells how long the drive will still take, with whatever parts of the time are known. The intent
 * entry picks this dialog or the one for the distance, the pre-action requires navigation and
 * guidance, and the default handler fetches all times at once and closes with the fullest sentence
 * they allow.
 */
#include "speechdialog/common/navigation.h"

namespace Speech
{
using namespace block::Nav_InquireTimeRemaining;

// "How long will it take?"
class CDLGSTATE_Nav_InquireTimeRemaining : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                // Some languages want the distance first; it leads back here.
                return to(coded(CODING_SPEECH_VARIANT_63) ? dialog::Nav_InquireDistanceRemaining : dialog::current,
                          PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                REQUIRE_GUIDANCE();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static Text arrival, hours, minutes;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, READ_TIME)
            {
                FETCH((arrival, hours, minutes), Nav_InquireTime);
                // The pair is tested before its parts, or hours alone would win: "1" and "20" are
                // told together, while "1" with unknown minutes falls to the next line.
                if (isKnownTime(hours) && isKnownTime(minutes))
                    CLOSE(phrase::Nav_InquireTimeRemaining, "sds_hours", hours, "sds_minutes", minutes);
                if (isKnownTime(hours)) CLOSE(TXT_HOURS_REMAINING, "sds_hours", hours);
                if (isKnownTime(minutes)) CLOSE(TXT_MINUTES_REMAINING, "sds_minutes", minutes);
                // Speaks the arrival time here instead of changing to its dialog, which leads to
                // this one when it has no time.
                if (isKnownTime(arrival)) CLOSE(phrase::Nav_InquireTimeOfArrival, "sds_time_of_day", arrival);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }
};
DIALOG_STATE(Nav_InquireTimeRemaining)
} // namespace Speech
