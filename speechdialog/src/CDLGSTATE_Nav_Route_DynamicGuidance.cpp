/*
 * Sets how guidance reacts to traffic, as one of three options. An option named at the start goes
 * directly to slot processing; otherwise the criteria screen is opened and the driver is asked.
 * Slot processing turns the number in the slot into a row of the table and keeps a copy in
 * m_setting, which post-action sends to navigation and confirms.
 */
#include "speechdialog/common/settings.h"

namespace Speech
{
using namespace block::Nav_Route_DynamicGuidance;

namespace
{
// A row pairs the value sent to navigation with the text that confirms it, so the two must be
// changed together.
constexpr Setting dynamicGuidance[] = {
    {1448, TXT_DYNAMIC_GUIDANCE_1},
    {1449, TXT_DYNAMIC_GUIDANCE_2},
    {1450, TXT_DYNAMIC_GUIDANCE_3},
};
} // namespace

// What the traffic may change about the route.
class CDLGSTATE_Nav_Route_DynamicGuidance : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_DYNAMIC_GUIDANCE = 1434;

    // Carries the chosen row from slot processing to post-action. It is overwritten when the
    // lookup finds a row and otherwise keeps its content.
    Setting m_setting;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                // With the option already known, neither the screen nor the question is needed.
                if (count(SLOT_RECOG_DYNAMIC_GUIDANCE)) return to(PROCESS_SLOTINPUT);
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_ROUTE_CRITERIA, BUTTON_DYNAMIC_GUIDANCE, 0, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ASK_WHICH)
            {
                PROMPT(TXT_DYNAMIC_GUIDANCE);
                PROMPT(TXT_WHICH_DYNAMIC_GUIDANCE);
                return listen({
                    .groups = {{group::NAVIGATION_ROUTECRITERIA, 50},
                               {group::BASIC_COMMANDS, 50},
                               {group::NAVIGATION_DYNAMIC_GUIDANCE, 100}},
                    .help = {{1, TXT_WHICH_DYNAMIC_GUIDANCE}},
                });
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_OPTION_SLOT)
            {
                // The lookup below reads SLOT_DYNAMIC_GUIDANCE, so the recognised value has to be
                // moved there first.
                move(SLOT_RECOG_DYNAMIC_GUIDANCE, SLOT_DYNAMIC_GUIDANCE);
                if (const auto* named = numbered(dynamicGuidance, number(SLOT_DYNAMIC_GUIDANCE))) m_setting = *named;
                return to(POST_ACTION); // after any other number with the setting of last time
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SET)
            {
                // Value and confirmation stem from the same row: with the first one, 1448 is set
                // and TXT_DYNAMIC_GUIDANCE_1 closes the dialog.
                REQUEST(Nav_RouteCriteria_DynGuidance_Set, m_setting.value);
                TRY(HMI_ShiftLeft);
                CLOSE(m_setting.confirmation);
            }
        }
    }
};
DIALOG_STATE(Nav_Route_DynamicGuidance)
} // namespace Speech
