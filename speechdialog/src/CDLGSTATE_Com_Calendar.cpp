/*
 * Shows a calendar in one of two ways, which onPreAction settles. With res_OFFICE_CALENDAR set,
 * onDefault runs from its entry and uses the button in the communication menu. Otherwise an app is
 * looked up by its registered name, and its ID travels in SLOT_APP_ID to the app block of
 * onDefault, after which onPostAction announces the app.
 */
#include "speechdialog/common/apps.h"

namespace Speech
{
using namespace block::Com_Calendar;

// Opens the calendar of the head unit, or an app if it has none.
class CDLGSTATE_Com_Calendar : public CDLGSTATE_DEFAULT
{
    static constexpr int ENTRY_CALENDAR = 518;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int app;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE_CALENDAR)
            {
                REQUIRE(coded(CODING_OFFICE));
                if (status(res_OFFICE_CALENDAR)) return to(DEFAULT);
                FETCH((app), Xcap_Apps_GetAppID, registeredName(phrase::Cal_ShowCalendar));
                // Zero and negative IDs both count as no app, so SLOT_APP_ID is positive when this
                // block passes it on.
                if (app <= 0) CLOSE(TXT_NOT_POSSIBLE_NOW);
                set(SLOT_APP_ID, app);
                return to(DEFAULT, FB_CALENDAR_APP_ACTION);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_COM_MENU, ENTRY_CALENDAR, 0);
                PROMPT(TXT_CALENDAR);
                ACKNOWLEDGE();
            }
            BLOCK(FB_CALENDAR_APP_ACTION)
            {
                // Uses the same phrase as the lookup in onPreAction, so the two have to be changed
                // together.
                REQUEST(Xcap_Apps_Action, number(SLOT_APP_ID), registeredName(phrase::Cal_ShowCalendar));
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, ANNOUNCE_APP) CLOSE_WITH_APP(Database::getText(phrase::Cal_ShowCalendar));
    }
};
DIALOG_STATE(Com_Calendar)
} // namespace Speech
