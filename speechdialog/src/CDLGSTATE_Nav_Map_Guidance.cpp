/*
 * Brings up the guidance map, speaks the options and listens. A spoken command enters onPreAction
 * at OPEN_MAP, while other ways in begin with the availability check and a look at the screen,
 * which may lead to Nav_RouteGuidanceOn instead. Both ways onto the map end in onDefault, which
 * sets up the listening and passes control to RECOG.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_Map_Guidance;

// Opens the guidance map and listens for what can be said there.
class CDLGSTATE_Nav_Map_Guidance : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes to onDefault, so neither the map is opened nor the options spoken again.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MEDIA) return to(DEFAULT);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                // Skips SCREEN_CHECK: whoever asks for the map by command gets it from whatever
                // screen is showing.
                return to(PRE_ACTION, OPEN_MAP);
            }
        }
    }

    // A dialog that has taken a destination leads here, too. Away from the map, guidance has yet to start.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                return again(SCREEN_CHECK);
            }
            BLOCK(SCREEN_CHECK)
            {
                FETCH_SCREEN(screen);
                // These three screens count as being at the map already. From any other one the
                // dialog is left for Nav_RouteGuidanceOn, and OPEN_MAP is not reached.
                if (screen == HMI_GC_NAV_SETTINGS || screen == HMI_GC_MAP_CONTROL_BAR || screen == HMI_GC_MAP)
                    return again(OPEN_MAP);
                return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
            }
            BLOCK(OPEN_MAP)
            {
                clear(SLOT_CONTACT); // Nobody can be called from there.
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_GUIDANCE_MAP, 0, 0);
                PROMPT(TXT_GUIDANCE_MAP);
                return again(SAY_OPTIONS);
            }
            BLOCK(SAY_OPTIONS)
            {
                PROMPT(TXT_NAVIGATION_OPTIONS);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LISTEN)
            {
                // The old question is closed before the new expectations are set. Navigation
                // commands are given the weight 100, basic commands 50.
                closeQuestion();
                askNothing();
                expect({
                    .groups = {{group::NAVIGATION, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_NAVIGATION_OPTIONS}},
                });
                return to(RECOG);
            }
        }
    }
};
DIALOG_STATE(Nav_Map_Guidance)
} // namespace Speech
