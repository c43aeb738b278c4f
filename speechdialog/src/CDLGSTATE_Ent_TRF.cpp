/*
 * Shows the traffic radio screen, or tunes one of two fixed frequencies. An entry by intent goes
 * through pre-action to the announcement of the band. A dialog that already knows the frequency
 * enters default at one of the frequency blocks, which fills SLOT_STATION_FREQUENCY and leads to
 * post-action.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_TRF;

// Traffic radio.
class CDLGSTATE_Ent_TRF : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SHOW)
            {
                REQUIRE(canReceive(BAND_TRAFFIC));
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_TRAFFIC_RADIO, 0, 0);
                return to(DEFAULT);
            }
        }
    }

    // The menu offers two frequencies that carry nothing but traffic information.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SAY_BAND)
            {
                PROMPT(TXT_TRAFFIC_RADIO);
                ACKNOWLEDGE();
            }
            // One body serves both choices, and block tells which was taken: FB_TRF_FREQUENCY_1620
            // gives 1620, the other 1629.
            BLOCK(FB_TRF_FREQUENCY_1620, FB_TRF_FREQUENCY_1629)
            {
                set(SLOT_STATION_FREQUENCY, block == FB_TRF_FREQUENCY_1620 ? 1620 : 1629);
                return to(POST_ACTION);
            }
        }
    }

    // Tunes the frequency that the driver has chosen.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int frequency;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // The frequency is copied before forgetStation() gets the slots, and the request
                // and the text use the copy.
                frequency = number(SLOT_STATION_FREQUENCY);
                forgetStation(m_slots);
                // Repeated here because the frequency blocks can be entered directly, without the
                // check in onPreAction().
                REQUIRE(canReceive(BAND_TRAFFIC));
                REQUEST(Radio_AM_SelectFrequency, frequency, BAND_TRAFFIC);
                CLOSE(TXT_TRAFFIC_FREQUENCY, "sds_frequency", frequency);
            }
        }
    }
};
DIALOG_STATE(Ent_TRF)
} // namespace Speech
