/*
 * Handles the functions of the bar beside the map. The pre-action takes a spoken option or asks
 * for one, and the slot handler sorts it: direction and additional contents go to their own
 * dialogs, while a zoom function is looked up in the table and kept in m_function. The default
 * handler then switches that function on and confirms it.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_MapControlBar;

namespace
{
// Named on its own because both the table and the entry from the automatic scale use it.
constexpr Setting manualZoom{6924, TXT_MANUAL_ZOOM};

constexpr SettingOption functions[] = {
    {command::Nav_MapView_ManeuverZoom, has<CODING_MANEUVER_ZOOM>, {6925, TXT_MANEUVER_ZOOM}},
    {command::Nav_MapView_ManeuverZoomPlusGuiding, has<CODING_MANEUVER_ZOOM>, {7519, TXT_MANEUVER_ZOOM_GUIDING}},
    {command::Nav_MapView_ManualZoom, nullptr, manualZoom},
};
} // namespace

// What the bar beside the map offers: how the map zooms, where it points, what else it shows.
class CDLGSTATE_Nav_MapControlBar : public CDLGSTATE_DEFAULT
{
    Setting m_function;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(PRE_ACTION, LISTEN);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // Without a recognized entry the old option is cleared before asking, so that it
                // cannot pass for the new answer.
                if (count(SLOT_RECOG_ENTRY_ID))
                {
                    takeOption();
                    return to(PROCESS_SLOTINPUT);
                }
                clear(SLOT_CODED_OPTION);
                return again(ASK_WHICH);
            }
            // Sets the screen again each time, as an option that is not understood leads back here
            // from the slot handler.
            BLOCK(ASK_WHICH)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_MAP_CONTROL_BAR, 0, 0);
                PROMPT(TXT_WHICH_MAP_FUNCTION);
                return again(LISTEN);
            }
            BLOCK(LISTEN) return listen(mapCommands(TXT_WHICH_MAP_FUNCTION));
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_FUNCTION)
            {
                // This option and the next are not in the table, so they must be tested before the
                // lookup, which would send them back to the question.
                if (option() == command::Nav_MapView_Direction) return to(dialog::Nav_MapDirection, PRE_ACTION);
                if (option() == command::Nav_MapInfo_Additional)
                {
                    REQUIRE(coded(CODING_NAV_REGION_ECEUS));
                    return to(dialog::Nav_MapContent_On, PRE_ACTION);
                }
                // Finds a row only if its condition holds too; the pointer is null otherwise.
                if (const auto* function = offered(functions, option()))
                {
                    m_function = function->setting;
                    return to(DEFAULT);
                }
                // Tells two failures apart. A maneuver zoom without its coding is listed but not
                // offered, so the requirement fails; an option that is in no row passes, and the
                // driver is asked again.
                REQUIRE(!isListed(functions, option()));
                return to(PRE_ACTION, ASK_WHICH);
            }
            // Lets another dialog switch to manual zoom directly, with no option to look up.
            BLOCK(FB_MAP_CONTROL_BAR_FROM_AUTOSCALE)
            {
                m_function = manualZoom;
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SET)
            {
                // Always ON: a zoom mode is chosen here and never switched off. m_function must
                // have been set by one of the two blocks of the slot handler.
                REQUEST(Nav_MapContent, m_function.value, ON);
                CLOSE(m_function.confirmation);
            }
        }
    }
};
DIALOG_STATE(Nav_MapControlBar)
} // namespace Speech
