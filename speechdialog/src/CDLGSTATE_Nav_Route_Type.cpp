/*
 * Changes the type of the route. A command is matched with a row of the table, which is copied to
 * m_type and then drives the default state and the confirmation. Depending on what the screen
 * shows, the type is applied either as a criterion or by a calculation in navigation. Other
 * dialogs enter at named blocks, which skip the guidance check or bring a fixed type with them.
 */
#include "speechdialog/common/route.h"

namespace Speech
{
using namespace block::Nav_Route_Type;

namespace
{
// The types of a route. While its criteria are on display, the screen numbers the one that is selected.
struct RouteType
{
    command::Id command;
    // Condition on the vehicle's coding; null stands for a row without one.
    bool (*possible)();
    // Number for Nav_Route_Criteria_Set. The field below numbers the same type for the
    // availability and calculation requests, so the two are not interchangeable.
    int criterion;
    int type;
    int confirmation;
};
// Range of selections that shows the criteria are on display. The alternative route, with
// criterion 3839, lies outside it.
constexpr int FIRST_ON_SCREEN = 1442, LAST_ON_SCREEN = 1447;

// Order matters where a command has two rows: the one with a condition must precede the one
// without. For the eco command, a vehicle with CODING_NAV_ECO_ROUTE gets TXT_ROUTE_ECO, another
// falls through to TXT_ROUTE_ECO_EFFICIENT. Both send criterion 1445 and type 5.
constexpr RouteType routeTypes[] = {
    {command::Nav_Route_Type_FastRecom, has<CODING_NAV_DEST_INPUT>, 1443, 0, TXT_ROUTE_FAST_RECOMMENDED},
    {command::Nav_Route_Type_Alternative, [] { return !coded(CODING_NAV_REGION_CN); }, 3839, 1, TXT_ROUTE_ALTERNATIVE},
    {command::Nav_Route_Type_Short, nullptr, 1444, 2, TXT_ROUTE_SHORT},
    {command::Nav_Route_Type_Highway, [] { return coded(CODING_NAV_REGION_JPKR_2) || coded(CODING_NAV_REGION_JPKR); }, 1446,
     3, TXT_ROUTE_HIGHWAY},
    {command::Nav_Route_Type_Regular, has<CODING_NAV_DEST_INPUT>, 1447, 4, TXT_ROUTE_REGULAR},
    {command::Nav_Route_Type_Eco, has<CODING_NAV_ECO_ROUTE>, 1445, 5, TXT_ROUTE_ECO},
    {command::Nav_Route_Type_Eco, nullptr, 1445, 5, TXT_ROUTE_ECO_EFFICIENT},
    {command::Nav_Route_Type_Eco_Efficient, has<CODING_NAV_ECO_ROUTE>, 1445, 5, TXT_ROUTE_ECO},
    {command::Nav_Route_Type_Eco_Efficient, nullptr, 1445, 5, TXT_ROUTE_ECO_EFFICIENT},
    {command::Nav_Route_Type_Fast, has<CODING_NAV_REGION_ECEUS>, 1442, 6, TXT_ROUTE_FAST},
};
} // namespace

// Calculates the route by another type: the fastest, the shortest, an economical one.
class CDLGSTATE_Nav_Route_Type : public CDLGSTATE_DEFAULT
{
    // Copy of the chosen row, read by onDefault and onPostAction. It must be set through choose()
    // before DEFAULT is entered.
    RouteType m_type{};

    CSpeechDlgCmd choose(int command)
    {
        const RouteType* type = offered(routeTypes, command);
        // The block named here belongs to onProcessSlotInput, so choose() has to be called from
        // that handler. The row is null when no condition holds, as for the alternative route with
        // CODING_NAV_REGION_CN.
        if (!type) return again(FB_PROMPT_NOT_AVAILABLE);
        m_type = *type;
        return to(DEFAULT);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_REQUIRED)
            {
                REQUIRE_GUIDANCE();
                return again(FB_ROUTE_TYPE_FROM_DEFAULT);
            }
            BLOCK(FB_ROUTE_TYPE_FROM_DEFAULT)
            {
                if (count(SLOT_RECOG_ENTRY_ID)) return to(PROCESS_SLOTINPUT);
                // No type was named, so the details dialog listens for one without opening its
                // screen or prompting.
                return to(dialog::Nav_Route_Details, DEFAULT, FB_ROUTE_DETAILS_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_TYPE)
            {
                takeOption();
                // A spoken regular route is served by the toll road dialog. The table row for it
                // is used when another dialog enters at FB_ROUTE_TYPE_FROM_CRITERIA.
                if (option() == command::Nav_Route_Type_Regular) return to(dialog::Nav_Route_AvoidTollRoads, PRE_ACTION);
                if (option() == command::Nav_Route_Type_Highway && !coded(CODING_NAV_DEST_INPUT))
                    return to(dialog::Nav_Route_Criteria_Off, PROCESS_SLOTINPUT, FB_CRITERIA_OFF_FROM_ROUTE_TYPE);
                // Separates two cases: a command missing from the table leads to the route
                // details, while a listed one that the vehicle does not offer is answered by
                // choose() with the message that it is not available.
                if (!isListed(routeTypes, option())) return to(dialog::Nav_Route_Details, PRE_ACTION);
                return choose(option());
            }
            // This entry and the two after it come with a fixed type, so the slot is not read.
            BLOCK(FB_ROUTE_TYPE_FROM_CRITERIA) return choose(command::Nav_Route_Type_Regular);
            BLOCK(FB_ROUTE_TYPE_FROM_CRITERIA_ON) return choose(command::Nav_Route_Type_Alternative);
            BLOCK(FB_ROUTE_TYPE_FROM_DRIVING_MODE) return choose(command::Nav_Route_Type_Eco);
            BLOCK(FB_PROMPT_NOT_AVAILABLE) CLOSE(TXT_FUNCTION_NOT_AVAILABLE);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, selected;
        static bool available;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH((screen, selected), HMI_GraphicalContext_Get);
                // With 1444 selected, the criteria are on display and the new criterion is set at
                // once. With a selection outside 1442 to 1447, navigation is asked whether it can
                // calculate the type directly; if not, the route details are opened first and the
                // criterion is set there.
                if (selected < FIRST_ON_SCREEN || selected > LAST_ON_SCREEN)
                {
                    FETCH((available), Nav_RouteCriteria_Type_Available, m_type.type);
                    if (available) return again(CALCULATE);
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MAP_CONTROL_BAR, OPEN_ROUTE_DETAILS, 0);
                }
                REQUEST(Nav_Route_Criteria_Set, ON, m_type.criterion);
                return to(POST_ACTION);
            }
            BLOCK(CALCULATE)
            {
                ASK(Nav_RouteCriteria_Type_Execute, m_type.type);
                // Handled before CHECK, because this result is explained to the driver. The dialog
                // then ends with the route details on display and never reaches the confirmation
                // in post-action.
                if (resultCode() == RESULT_NOT_NOW)
                {
                    PROMPT(TXT_ROUTE_TYPE_NOT_APPLIED);
                    FETCH_SCREEN(screen);
                    if (screen != HMI_GC_ROUTE_DETAILS)
                        REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MAP_CONTROL_BAR, OPEN_ROUTE_DETAILS, 0);
                    FINISH();
                }
                CHECK();
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Both ways of applying the type end here, with the text of the copied row.
        FLOW(step) BLOCK(FB_ENTRY, CONFIRM) CLOSE_NO_WAIT(m_type.confirmation);
    }
};
DIALOG_STATE(Nav_Route_Type)
} // namespace Speech
