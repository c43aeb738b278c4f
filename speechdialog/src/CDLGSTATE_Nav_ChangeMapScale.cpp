#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_ChangeMapScale;

namespace
{
// By the unit, counted from 1
constexpr TextId confirmations[] = {TXT_MAP_SCALE_UNIT_1, TXT_MAP_SCALE_UNIT_2, TXT_MAP_SCALE_UNIT_3, TXT_MAP_SCALE_UNIT_4,
                                    TXT_MAP_SCALE_UNIT_5};
} // namespace

// Sets the scale of a map. The map that is meant is opened first, if the driver does not see it.
class CDLGSTATE_Nav_ChangeMapScale : public CDLGSTATE_DEFAULT
{
    Text m_scale; // as the navigation has set it
    int m_unit = 0;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                if (!count(SLOT_RECOG_MAP_SCALE) && !count(SLOT_RECOG_MAP_SCALE_UNIT)) return to(DEFAULT, ASK_FOR_SCALE);
                move(SLOT_RECOG_MAP_SCALE_UNIT, SLOT_MAP_SCALE_UNIT);
                move(SLOT_RECOG_MAP_SCALE, SLOT_MAP_SCALE);
                move(SLOT_RECOG_SCREEN_AREA, SLOT_SCREEN_AREA);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE_MAP)
            {
                switch (number(SLOT_SCREEN_AREA))
                {
                    case AREA_MAIN:
                    case AREA_MAIN_2: return to(PRE_ACTION, FB_MAP_SCALE_CONTEXT);
                    case AREA_SPLITSCREEN: return to(PRE_ACTION, OPEN_SPLITSCREEN);
                    default: return to(PRE_ACTION, FIND_MAP);
                }
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, content;
        static bool active;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MAP_SCALE_CONTEXT)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_MAP, 0, 0);
                REQUEST(Gen_Timer_Wait, 1);
                return to(DEFAULT);
            }
            BLOCK(OPEN_SPLITSCREEN)
            {
                FETCH((active), HMI_Splitscreen_State_Get);
                if (!active) REQUIRE_SPLITSCREEN(HMI_Splitscreen_Activation, true);
                return to(DEFAULT);
            }
            BLOCK(FIND_MAP)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_MAP)
                {
                    set(SLOT_SCREEN_AREA, AREA_MAIN);
                    return to(DEFAULT);
                }
                FETCH((active, content), HMI_Splitscreen_State_Get);
                if (active && isOneOf(content, CONTENT_MAP_DIRECTION_1, CONTENT_MAP_DIRECTION_2, CONTENT_MAP_DIRECTION_3))
                {
                    set(SLOT_SCREEN_AREA, AREA_SPLITSCREEN);
                    return to(DEFAULT);
                }
                set(SLOT_SCREEN_AREA, AREA_MAIN);
                return again(FB_MAP_SCALE_CONTEXT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SET_SCALE)
            {
                FETCH((m_scale, m_unit), Nav_MapScale_Set, number(SLOT_SCREEN_AREA), number(SLOT_MAP_SCALE_UNIT),
                      text(SLOT_MAP_SCALE));
                return to(POST_ACTION);
            }
            BLOCK(ASK_FOR_SCALE)
            {
                PROMPT(TXT_WHICH_MAP_SCALE);
                const bool usOrUk = flag(US_dyn) || flag(UK_dyn);
                return listen({
                    // Not anew: which map is meant may have been said already.
                    .intents = {{intent::Nav_ChangeMapScale, to(ENTERED_BY_INTENT, FB_NAV_AVAILABILITY_CHECK)},
                                {intent::Gen_NewEntry, again(ASK_FOR_SCALE)}},
                    .groups = {{group::NAVIGATION_DESTINATION, 100}, {group::SPLITSCREEN_CONTENT, 100}},
                    .help = {{1, TXT_HELP_MAP_SCALE, flag(ECE_dyn) && !usOrUk},
                             {1, TXT_HELP_MAP_SCALE_US_UK, !flag(ECE_dyn) && usOrUk}},
                });
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CONFIRM)
            {
                if (m_scale.empty())
                {
                    m_scale = text(SLOT_MAP_SCALE);
                    m_unit = number(SLOT_MAP_SCALE_UNIT);
                }
                if (m_unit >= 1 && m_unit <= int(std::size(confirmations)))
                    PROMPT(confirmations[m_unit - 1], "sds_scale_value", m_scale);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Nav_ChangeMapScale)
} // namespace Speech
