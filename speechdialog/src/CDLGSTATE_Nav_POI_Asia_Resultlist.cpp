/*
 * Lets the driver choose one of the places found and, if it has several entrances, one of those.
 * onPreAction asks for the place, onProcessSlotInput takes the line and onDefault presses it on
 * the screen; the screen that follows shows whether onPostAction must still take an entrance.
 * SLOT_LIST_LINE carries the line between the methods and SLOT_POI_LIST_MODE tells the length
 * request which list is meant. A place or entrance taken leads to Nav_Finespec_Destination.
 */
#include "speechdialog/common/lines.h"

namespace Speech
{
using namespace block::Nav_POI_Asia_Resultlist;

// The places that a search by category or a free text has found. A place can have several entrances.
class CDLGSTATE_Nav_POI_Asia_Resultlist : public CDLGSTATE_DEFAULT
{
    // Must agree with the 1 that Nav_POI_Asia writes into the slot before it comes here.
    enum // SLOT_POI_LIST_MODE
    {
        PLACES = 1,
        ENTRANCES = 2,
    };
    static constexpr int FREE_SEARCH_RESULTS = 1710; // screen
    static constexpr int TAKE_ENTRANCE = 1856;

    // The button that takes a line of the list; 0 where there is no list.
    static int lineButtonOf(int screen)
    {
        // Screens 1924, 1925 and 1970 share one button. A new result screen needs a case here, or
        // onDefault finishes without taking the line.
        switch (screen)
        {
            case HMI_GC_POI_ENTRANCES: return TAKE_ENTRANCE;
            case HMI_GC_POI_CATEGORY_RESULTS: return 1149;
            case 1924:
            case 1925:
            case 1970: return 6339;
            default: return 0;
        }
    }

    // Serves both questions; only the state that takes the line differs, PROCESS_SLOTINPUT for a
    // place and POST_ACTION for an entrance. The three ways of going back lead to FB_NEW_SEARCH in
    // either case.
    CSpeechDlgCmd listenForLine(DialogState takesLine)
    {
        return listen({
            .intents = {{intent::Gen_Back, to(PRE_ACTION, FB_NEW_SEARCH)},
                        {intent::Gen_Correct, to(PRE_ACTION, FB_NEW_SEARCH)},
                        {intent::Gen_NewEntry, to(PRE_ACTION, FB_NEW_SEARCH)},
                        {LINE_NUMBER_MEDIUM, to(takesLine)}},
            .search = Search::destination,
            .groups = {{group::SELECT_NBEST_ENTRY, 100}, {group::BASIC_COMMANDS, 50}},
            .help = {{1, TXT_HELP_NBEST_1}},
        });
    }

public:
    // Asks which place is meant, unless there is only one.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int places;
        static bool inFreeSearch;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_RESULT_COUNT)
            {
                FETCH((places), Nav_POI_Asia_ResultLength_Get, number(SLOT_POI_LIST_MODE));
                if (places == 0) CLOSE(TXT_NO_ONLINE_RESULT);
                if (places > 1) return again(FB_POI_RESULT_TEXTS);
                set(SLOT_LIST_LINE, 1);
                return to(DEFAULT);
            }
            BLOCK(FB_POI_RESULT_TEXTS)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, TXT_PAD_CORRECT, 0, 0);
                return again(WHICH_PLACE);
            }
            BLOCK(WHICH_PLACE)
            {
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return again(FB_POI_RESULT_LISTEN);
            }
            BLOCK(FB_POI_RESULT_LISTEN) return listenForLine(PROCESS_SLOTINPUT);

            BLOCK(FB_NEW_SEARCH)
            {
                // A list opened from the free search returns there with its slots untouched.
                // Otherwise the search slots are cleared and the back button pressed before the
                // category search starts afresh.
                FETCH((inFreeSearch), HMI_GraphicalContext_InParentList, FREE_SEARCH_RESULTS);
                if (inFreeSearch) return to(dialog::Nav_FreeSearch, PROCESS_SLOTINPUT, FB_FREESEARCH_RESULT_BACK);
                clear(SLOT_POI_CONSTRAINT, SLOT_POI_CATEGORY, SLOT_POI_SUBCATEGORY);
                REQUEST(HMI_PressBackButton);
                return to(dialog::Nav_POI_StartEntry, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int places;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_RESULT_SLOT)
            {
                // The length is fetched again, because places in onPreAction is a separate
                // variable.
                FETCH((places), Nav_POI_Asia_ResultLength_Get, number(SLOT_POI_LIST_MODE));
                if (places == 0) CLOSE(TXT_LIST_EMPTY);
                // A line that cannot be taken leads back to the question, without setting the pad
                // texts again.
                TAKE_LINE(places, to(PRE_ACTION, WHICH_PLACE));
                return to(DEFAULT);
            }
        }
    }

    // Takes the place, and asks for its entrance if it has several.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_RESULT_SELECT)
            {
                FETCH_SCREEN(screen);
                // On a screen without a known list there is no button to press, so the dialog
                // finishes.
                if (!lineButtonOf(screen)) FINISH();
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, screen, lineButtonOf(screen), number(SLOT_LIST_LINE),
                           HMI_GC_DESTINATION_DETAILS, HMI_GC_POI_ENTRANCES);
                PROMPT(TXT_RESULT_LIST_PROMPT);
                // Any screen but the list of entrances means that the place is settled.
                if (screen != HMI_GC_POI_ENTRANCES) return to(dialog::Nav_Finespec_Destination, PRE_ACTION);

                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, TXT_PAD_CORRECT, 0, 0);
                return again(FB_POI_ENTRANCE_QUESTION);
            }
            BLOCK(FB_POI_ENTRANCE_QUESTION)
            {
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return again(FB_POI_ENTRANCE_LISTEN);
            }
            BLOCK(FB_POI_ENTRANCE_LISTEN) return listenForLine(POST_ACTION);
        }
    }

    // Takes the entrance.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int entrances;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ENTRANCE_LINE)
            {
                // Without a spoken number no length is fetched, and entrances keeps its last
                // value, at first 0.
                if (number(SLOT_RECOG_LINE_NUMBER) > 0) FETCH((entrances), Nav_POI_Asia_EntranceLength_Get);
                // Returns to the question about the entrance; the place has been taken already and
                // is not asked for again.
                TAKE_LINE(entrances, to(DEFAULT, FB_POI_ENTRANCE_QUESTION));
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_POI_ENTRANCES, TAKE_ENTRANCE, number(SLOT_LIST_LINE));
                return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                // The screen may have changed by hand since the last question, so the list mode is
                // set anew from what is showing.
                FETCH_SCREEN(screen);
                set(SLOT_POI_LIST_MODE, screen == HMI_GC_POI_ENTRANCES ? ENTRANCES : PLACES);
                if (screen == HMI_GC_POI_ENTRANCES) return to(DEFAULT, FB_POI_ENTRANCE_LISTEN);
                // The length is not stored here; onProcessSlotInput fetches it for itself when a
                // line is said.
                REQUEST(Nav_POI_Asia_ResultLength_Get, number(SLOT_POI_LIST_MODE));
                return to(PRE_ACTION, FB_POI_RESULT_LISTEN);
            }
        }
    }
};
DIALOG_STATE(Nav_POI_Asia_Resultlist)
} // namespace Speech
