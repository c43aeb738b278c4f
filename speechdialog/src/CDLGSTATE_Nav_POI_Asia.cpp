/*
 * Searches for places by category, after settling where to search. onEnteredByIntent checks the
 * place the driver named against the buttons on offer, onPreAction asks for what is missing,
 * onProcessSlotInput stores the category and onPostAction sends the search. The navigation's
 * answer then leads to a subcategory in onDefault, to a choice of destination, or to
 * Nav_POI_Asia_Resultlist. The SLOT_RECOG slots hold what was just heard and the SLOT_POI slots
 * what is kept between questions, so the order of copying and clearing them matters.
 */
#include "speechdialog/common/lines.h"
#include "speechdialog/common/places.h"

namespace Speech
{
using namespace block::Nav_POI_Asia;

// Places by category, for Asian markets. The driver also says where to search.
class CDLGSTATE_Nav_POI_Asia : public CDLGSTATE_DEFAULT
{
    // Numbering starts at 1 because the entry check takes 0 to mean that no place was said.
    enum // SLOT_POI_CONSTRAINT
    {
        NEARBY = 1,
        ALONG_ROUTE = 2,
        AT_DESTINATION = 3,
        AT_ADDRESS = 4,
        ELSEWHERE = 5,
    };
    enum
    {
        CODING_SEARCH_ELSEWHERE = 21059
    };
    // Button numbers, not slot values: ALONG_ROUTE is 2 in the slot, but its button is 1143.
    enum // buttons of HMI_GC_POI_WHERE
    {
        SEARCH_ALONG_ROUTE = 1143,
        SEARCH_AT_DESTINATION = 1144,
        SEARCH_ELSEWHERE = 2289,
        SEARCH_AT_ADDRESS = 6361,
    };

    // The lists of categories on which a subcategory can be said at once
    static bool takesSubcategory(int screen) { return isOneOf(screen, HMI_GC_POI_CATEGORIES, 1918, 1939); }
    // A subcategory can arrive in either of two slots, so both have to be asked.
    bool subcategoryHeard() const { return count(SLOT_RECOG_POI_SUBCATEGORY_2) || count(SLOT_RECOG_POI_SUBCATEGORY); }
    // Moves what was heard into the kept slots. If both subcategory slots are filled,
    // SLOT_RECOG_POI_SUBCATEGORY_2 wins. It has to run before the recognition slots are cleared.
    void keepCategory()
    {
        copy(SLOT_RECOG_POI_CATEGORY, SLOT_POI_CATEGORY);
        copy(count(SLOT_RECOG_POI_SUBCATEGORY_2) ? SLOT_RECOG_POI_SUBCATEGORY_2 : SLOT_RECOG_POI_SUBCATEGORY,
             SLOT_POI_SUBCATEGORY);
    }

public:
    // Finds out whether the driver can search where he wants to. If he has not said where, he is asked.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so that the fetched values outlast a single call of the method.
        static int screen, where;
        static bool routeVisible, routeEnabled, destinationVisible, destinationEnabled;
        FLOW(step)
        {
            // This block and the next differ only in the intent given to HEAR; both then join the
            // check that a normal entry goes through.
            BLOCK(FB_POI_ASIA_FROM_RESULT_1)
            {
                HEAR(intent::Nav_SetDestinationByPOIConstraintSlot);
                return again(FB_NAV_AVAILABILITY_CHECK);
            }
            BLOCK(FB_POI_ASIA_FROM_RESULT_2)
            {
                HEAR(intent::Nav_SetDestinationByPOICategorySlot);
                return again(FB_NAV_AVAILABILITY_CHECK);
            }
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                if (number(SLOT_RECOG_POI_CONSTRAINT) > 0)
                {
                    copy(SLOT_RECOG_POI_CONSTRAINT, SLOT_POI_CONSTRAINT);
                    // He has said before what he looks for, and was asked where.
                    if (!count(SLOT_RECOG_POI_CATEGORY) && !subcategoryHeard())
                    {
                        // Puts the kept category back among the recognised slots, where
                        // keepCategory will look for it. Say the driver names a category, is asked
                        // where, and answers only with a place: without this step, TAKE_CATEGORY
                        // would find no category.
                        copy(SLOT_POI_CATEGORY, SLOT_RECOG_POI_CATEGORY);
                        copy(SLOT_POI_SUBCATEGORY, SLOT_RECOG_POI_SUBCATEGORY);
                    }
                }
                FETCH_SCREEN(screen);
                // Where to search, if he has said it before, counts only while he is asked for the category.
                if (!number(SLOT_RECOG_POI_CONSTRAINT) && !showsPlaceCategories(screen) && !takesSubcategory(screen))
                    clear(SLOT_POI_CONSTRAINT);
                // The subcategory belongs to a list already open, so the buttons for the place are
                // not looked at again.
                if (takesSubcategory(screen) && subcategoryHeard()) return to(PROCESS_SLOTINPUT);

                // Visible and enabled are kept apart, since they decide different things below: a
                // place is accepted only if its button is both, while the default of searching
                // nearby looks at visibility alone.
                FETCH((routeVisible, routeEnabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_POI_WHERE,
                      SEARCH_ALONG_ROUTE, 0);
                FETCH((destinationVisible, destinationEnabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_POI_WHERE,
                      SEARCH_AT_DESTINATION, 0);
                where = number(SLOT_POI_CONSTRAINT);
                // A place that can be searched goes straight on. With where at 2 and the route
                // button visible but disabled, the test fails, the slot is cleared and the dialog
                // closes with TXT_GUIDANCE_NOT_ACTIVE.
                if (where == NEARBY || (where == ALONG_ROUTE && routeVisible && routeEnabled) ||
                    (where == AT_DESTINATION && destinationVisible && destinationEnabled))
                    return to(PROCESS_SLOTINPUT);

                // What is refused, or left to the screen, must not be met again with the next category.
                clear(SLOT_POI_CONSTRAINT);
                // These tests read where, which was filled before the slot was cleared; the slot
                // itself no longer holds the answer.
                if (where == ALONG_ROUTE) CLOSE(TXT_GUIDANCE_NOT_ACTIVE);
                if (where == AT_DESTINATION) CLOSE(TXT_NO_DESTINATION);
                if (where == AT_ADDRESS)
                {
                    // The address is entered on screen, so the dialog opens the entry and closes
                    // instead of asking further.
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_POI_WHERE, SEARCH_AT_ADDRESS, 0, HMI_GC_DEST_ENTRY_CN, 1929,
                            2238);
                    CLOSE(TXT_SHORT_ACK);
                }
                if (where == ELSEWHERE)
                {
                    REQUIRE(coded(CODING_SEARCH_ELSEWHERE));
                    REQUEST(HMI_GraphicalContext_Execute, HMI_GC_POI_WHERE, SEARCH_ELSEWHERE, 0);
                    PROMPT(TXT_SEARCH_ELSEWHERE);
                    // In short speech mode the dialog stays open and onPreAction asks on;
                    // otherwise it ends with a short acknowledgement.
                    if (status(res_SPEECHMODE_SHORT_ACTIVE)) return to(PRE_ACTION);
                    CLOSE(TXT_SHORT_ACK);
                }

                // With neither button on show, nearby is taken without asking. A button that is
                // visible but disabled is enough to rule this shortcut out.
                if (!routeVisible && !destinationVisible)
                {
                    set(SLOT_POI_CONSTRAINT, NEARBY);
                    return to(PROCESS_SLOTINPUT);
                }
                // Where the categories are listed, he has chosen by hand where to search.
                const bool categoriesListed = screen != HMI_GC_POI_WHERE && showsPlaceCategories(screen);
                // HMI_GC_POI_WHERE is excluded by name, because there the place is still open.
                // SLOT_POI_CONSTRAINT is empty on this path, so the search is sent without a
                // spoken place.
                return to(categoriesListed && count(SLOT_RECOG_POI_CATEGORY) ? PROCESS_SLOTINPUT : PRE_ACTION);
            }
        }
    }

    // Asks where to search, or for a category.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ASIA_ENTRY)
            {
                REQUIRE(coded(CODING_NAV_DEST_INPUT));
                // The screen reached decides the question: on HMI_GC_POI_WHERE the place is asked
                // for, on others the category.
                SHOW_PLACE_CATEGORIES(screen);
                // With this language the driver gets a hint and an acknowledgement instead of a
                // question; onPTT makes the same exception.
                if (flag(dyn_SpeechLanguage_UK))
                {
                    PROMPT(TXT_ADDRESS_HINT_UK);
                    ACKNOWLEDGE();
                }
                if (screen != HMI_GC_POI_WHERE) return again(FB_POI_ASIA_BACKEND_CHECK);

                PROMPT(TXT_WHERE_TO_SEARCH);
                // onEnteredByIntent copies the category back if the answer names only a place.
                keepCategory(); // The answer is a command of its own.
                return listen({
                    .intents = {{intent::Gen_NewEntry, again(FB_ENTRY)}},
                    .groups = {{group::NAVIGATION_POI_SEARCH, 100},
                               {group::NAVIGATION_POI_ASIA, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_PLACE_SEARCH}},
                });
            }
            BLOCK(FB_POI_ASIA_BACKEND_CHECK)
            {
                // Only the wording depends on the back end. Both questions lead to the same
                // listening block, which onPTT also enters directly to avoid repeating the prompt.
                PROMPT(backEndKnowsPlaces() ? TXT_WHICH_CATEGORY_OR_PLACE : TXT_WHICH_CATEGORY);
                return again(FB_POI_ASIA_CATEGORY_SLOT_LISTEN);
            }
            BLOCK(FB_POI_ASIA_CATEGORY_SLOT_LISTEN)
            {
                return listen({
                    .groups = {{group::NAV_SET_DESTINATION_BY_POI_CATEGORY_SLOT, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_WHICH_CATEGORY}, {2, TXT_HELP_PLACE_SEARCH}},
                });
            }
        }
    }

    // Asks for a subcategory.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ASIA_SUBCATEGORY_PROMPT)
            {
                PROMPT(TXT_WHICH_SUBCATEGORY);
                return again(FB_POI_ASIA_SUBCATEGORY_LISTEN);
            }
            BLOCK(FB_POI_ASIA_SUBCATEGORY_LISTEN)
            {
                // The subcategory goes straight to onProcessSlotInput, past the checks of
                // onEnteredByIntent. Back, correct and new entry all mean the same here: drop this
                // search and begin again.
                return listen({
                    .onlyThis = true,
                    .intents = {{intent::Nav_SetDestinationByPOISubCategorySlot, to(PROCESS_SLOTINPUT)},
                                {intent::Gen_Back, again(FB_NEW_SEARCH)},
                                {intent::Gen_Correct, again(FB_NEW_SEARCH)},
                                {intent::Gen_NewEntry, again(FB_NEW_SEARCH)}},
                    .groups = {{group::NAV_SET_DESTINATION_BY_POI_SUB_CATEGORY_SLOT, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_WHICH_SUBCATEGORY}},
                });
            }
            BLOCK(FB_NEW_SEARCH)
            {
                // The kept place and line go too, or the next search would be sent with them.
                clear(SLOT_RECOG_POI_CONSTRAINT, SLOT_RECOG_POI_CATEGORY, SLOT_RECOG_POI_SUBCATEGORY, SLOT_RECOG_LINE_NUMBER,
                      SLOT_POI_CONSTRAINT, SLOT_POI_CATEGORY, SLOT_POI_SUBCATEGORY, SLOT_LIST_LINE);
                REQUEST(HMI_PressBackButton);
                return to(PRE_ACTION);
            }
        }
    }

    // Takes the category, or which destination of the route is meant.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int destinations;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_CATEGORY)
            {
                // Copy first, then clear: the other way round the category would be lost. Clearing
                // SLOT_LIST_LINE keeps a line from an earlier choice out of the request that
                // onPostAction sends.
                keepCategory();
                clear(SLOT_RECOG_POI_CATEGORY, SLOT_RECOG_POI_SUBCATEGORY, SLOT_RECOG_POI_SUBCATEGORY_2,
                      SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
                return to(POST_ACTION);
            }

            // Reached from onPostAction when the screen asks which destination of the route is
            // meant.
            BLOCK(FB_POI_ASIA_SELECT_DESTINATION)
            {
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return listen({
                    .intents = {{LINE_NUMBER_SHORT, again(FB_SELECT_BY_LINE_NUMBER)}},
                    .groups = {{group::SELECT_ENTRY_BY_NUMBER_AND_NAME, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_SELECT_ENTRY_REQUEST}},
                });
            }
            BLOCK(FB_SELECT_BY_LINE_NUMBER)
            {
                // The length is fetched only if a number was heard. Otherwise destinations keeps
                // the value of the last fetch, or 0 if there was none.
                if (number(SLOT_RECOG_LINE_NUMBER) > 0) FETCH((destinations), Nav_AtDestinationConstraint_DestinationsList);
                TAKE_LINE(destinations, again(FB_POI_ASIA_SELECT_DESTINATION));
                PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", number(SLOT_LIST_LINE));
                // Back to the same request as before, which now carries the chosen line as well.
                return to(POST_ACTION);
            }
        }
    }

    // Searches. The navigation may need to know more.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool moreNeeded;
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ASIA_CATEGORY_SET)
            {
                // Can run several times in one search. A category alone may bring back moreNeeded;
                // onDefault then asks for the subcategory, and the request is sent again with it.
                FETCH((moreNeeded), Nav_POI_Asia_Category_Set, text(SLOT_POI_CATEGORY), text(SLOT_POI_SUBCATEGORY),
                      number(SLOT_POI_CONSTRAINT), number(SLOT_LIST_LINE));
                FETCH_SCREEN(screen);
                // Leaves before the slots are cleared, since the category is needed again once the
                // line is chosen.
                if (screen == HMI_GC_POI_WHICH_DESTINATION) return to(PROCESS_SLOTINPUT, FB_POI_ASIA_SELECT_DESTINATION);

                // Must be tested before the next line empties the slot. Without a category there
                // is nothing to refine, so the category is asked for and not the subcategory.
                if (moreNeeded && text(SLOT_POI_CATEGORY).empty()) return to(PRE_ACTION, FB_POI_ASIA_BACKEND_CHECK);
                clear(SLOT_POI_CATEGORY, SLOT_POI_SUBCATEGORY);
                // SLOT_POI_CONSTRAINT is still filled here, so the place holds for the request
                // that follows the subcategory.
                if (moreNeeded) return to(DEFAULT);
                clear(SLOT_POI_CONSTRAINT); // It does not count for the next search.
                set(SLOT_POI_LIST_MODE, 1);
                // The list mode set just before is 1, which the result list reads as places, not
                // entrances.
                return to(dialog::Nav_POI_Asia_Resultlist, PRE_ACTION);
            }
        }
    }

    // Listens again for what the screen wants to know.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ASIA_PTT)
            {
                if (flag(dyn_SpeechLanguage_UK)) return to(RECOG);
                VOICE_PAD();
                FETCH_SCREEN(screen);
                // Here the question is asked again in full, while the other two cases go directly
                // to listening.
                if (screen == HMI_GC_POI_WHERE) return to(PRE_ACTION);
                // A screen that is neither the choice of place nor a list of categories is taken
                // to be waiting for a subcategory.
                return takesSubcategory(screen) ? to(PRE_ACTION, FB_POI_ASIA_CATEGORY_SLOT_LISTEN)
                                                : to(DEFAULT, FB_POI_ASIA_SUBCATEGORY_LISTEN);
            }
        }
    }
};
DIALOG_STATE(Nav_POI_Asia)
} // namespace Speech
