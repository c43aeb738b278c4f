/*
 * Opens the last destinations, lets the driver choose one by line and starts guidance to it. The
 * pre-action picks the way to the list by coding and screen, the default handler counts the
 * entries and runs the questions and answers, and the post action executes the chosen line.
 * SLOT_LIST_LINE carries the choice between the last two, and m_destinations holds the length that
 * the questions work with.
 */
#include "speechdialog/common/destination_menus.h"
#include "speechdialog/common/lines.h"

namespace Speech
{
using namespace block::Nav_LastDestinations;

// The last destinations, from which the driver chooses by line. Asian markets show them in their history.
class CDLGSTATE_Nav_LastDestinations : public CDLGSTATE_DEFAULT
{
    enum
    {
        TAKE_DESTINATION = 666,         // button of the list
        SAVED_JOURNEYS = 690,           // of HMI_GC_JOURNEYS
        HISTORY = 1256,                 // of HMI_GC_NEW_DESTINATION
        LAST_DESTINATIONS_ENTRY = 6538, // of HMI_GC_NAV_MENU
    };

    // Tells the shared line choice how to ask for the length of this list, and which block of the
    // default handler asks for the line.
    ShownList m_destinations{.lengthRequest = request::Nav_LastDestination_ListCount, .lineQuestion = WHICH_LINE};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes straight to listening, past the count and the spoken question.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_MEDIA) return to(DEFAULT, WHICH_LINE_LISTEN);
    }

    // Opens the list from wherever the driver is. Among the journeys he means the last of these.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool inJourneys;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                // Tested before the screen is looked at, so with this coding the history opens
                // even from among the journeys.
                if (coded(CODING_NAV_DEST_INPUT))
                {
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, HISTORY, 0);
                    PROMPT(TXT_HISTORY);
                    return to(dialog::Nav_History, DEFAULT);
                }

                FETCH((inJourneys), HMI_GraphicalContext_InParentList, HMI_GC_JOURNEYS);
                // The saved journeys are only opened here; no line is asked for, so the dialog
                // ends without reaching the default handler.
                if (inJourneys)
                {
                    REQUIRE(coded(CODING_NAV_REGION_ECEUS));
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_JOURNEYS, SAVED_JOURNEYS, 0);
                    PROMPT(TXT_SAVED_JOURNEYS);
                    CLOSE_NO_WAIT(TXT_SHORT_ACK);
                }

                FETCH_SCREEN(screen);
                // On the two input screens the list opens within the input, which gets the screen
                // to tell a new destination from an added one. From elsewhere it opens through the
                // navigation menu.
                if (screen == HMI_GC_NEW_DESTINATION || screen == HMI_GC_ADD_DESTINATION)
                    OPEN_DESTINATION_INPUT(screen, LAST_DESTINATIONS);
                else
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_NAV_MENU, LAST_DESTINATIONS_ENTRY, 0);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_LIST_START)
            {
                // The pre-action has only just opened the list. A count of 0 ends the dialog, so
                // counting too early could report a full list as empty.
                REQUEST(Gen_Timer_Wait, 1);
                FETCH((m_destinations.length), Nav_LastDestination_ListCount);
                if (m_destinations.length == 0)
                    CLOSE(coded(CODING_NAV_DEST_INPUT) ? TXT_LIST_EMPTY : TXT_NO_LAST_DESTINATIONS);
                // Goes on in one of the blocks of this handler, chosen from the list whose length
                // was just stored.
                return again(firstQuestionOf(m_destinations));
            }
            BLOCK(WHICH_LINE)
            {
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return again(WHICH_LINE_LISTEN);
            }
            BLOCK(WHICH_LINE_LISTEN) return listen(answersToShownList());
            BLOCK(FB_ANNOUNCE_SELECTED_ENTRY)
            {
                PROMPT(TXT_DESTINATION_CHOSEN, "sds_entry", text(SLOT_LIST_LINE));
                return to(POST_ACTION);
            }
            // Takes all blocks of the shared line choice, which works on m_destinations; its
            // length must be set by then.
            BLOCK(LINE_BLOCKS) SHARED(chooseLine, m_destinations);
        }
    }

    // Selects the line and goes on by the screen that comes up.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SELECT_LINE)
            {
                // The last four arguments are the screens that may follow. Two of them lead to
                // another dialog below; HMI_GC_NAV_AFTER_DEST and HMI_GC_MAP fall through to the
                // last line.
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_LAST_DESTINATIONS, TAKE_DESTINATION,
                           number(SLOT_LIST_LINE), HMI_GC_OVERWRITE_TRIP_POPUP, HMI_GC_GUIDANCE_MAP, HMI_GC_NAV_AFTER_DEST,
                           HMI_GC_MAP);
                // The question about the running trip is left to the popup's dialog, so guidance
                // is not yet announced here.
                if (screen == HMI_GC_OVERWRITE_TRIP_POPUP) return to(dialog::Nav_Popup_OverwriteTrip, DEFAULT);
                if (screen == HMI_GC_GUIDANCE_MAP)
                    return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION);
                CLOSE(TXT_GUIDANCE_STARTED);
            }
        }
    }
};
DIALOG_STATE(Nav_LastDestinations)
} // namespace Speech
