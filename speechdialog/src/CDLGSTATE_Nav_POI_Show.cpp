/*
 * Takes a place from the sentence that names it to its details, a call or route guidance. The
 * heard slots hold the candidates: PRE_ACTION counts them, PROCESS_SLOTINPUT reduces them to one,
 * takePlace() moves that one to the chosen slots, DEFAULT selects its line, and POST_ACTION
 * announces it and goes on by the screen that appears. The purpose, such as calling or navigating,
 * travels beside this in the dyn_Nav_OnlinePOI flags, which other dialogs set. Push-to-talk,
 * operation by hand and failed recognition come back into these stages at chosen blocks, so the
 * block names are entry points as well.
 */
#include "speechdialog/common/places.h"
#include "speechdialog/common/whole_address.h"

namespace Speech
{
using namespace block::Nav_POI_Show;

// A place that the driver names in one sentence, with or without an address.
class CDLGSTATE_Nav_POI_Show : public CDLGSTATE_DEFAULT
{
    enum
    {
        GUIDANCE_NOT_POSSIBLE = 2275, // screen
        MOST_FAILURES_AT_QUESTION = 2,
        MOST_FAILURES = 3,
    };

    // Shared by onProcessSlotInput and onPTT. The count has to be set on every way into the
    // choice, since the shared blocks work on this object.
    Candidates m_places{.correction = FB_NEW_SEARCH,
                        .search = Search::destination,
                        .question = OFFER_BEST,
                        .questionInChinese = TXT_NBEST_QUESTION_CN};
    int m_failures = 0;         // those of earlier searches count as well
    bool m_placesShown = false; // others can be named then, but none is asked for
    bool m_coversPlace = false; // The list has come up on the details of a place: "back" leads there.

    // Moves one candidate from the heard slots to the chosen ones, part by part, and then drops
    // all candidates. POST_ACTION reads the chosen slots and DEFAULT reads SLOT_LIST_LINE, so this
    // must run before either.
    void takePlace(int line)
    {
        set(SLOT_LIST_LINE, line);
        for (const auto& [part, heard, chosen] : placeSlots) copy(heard, chosen, line);
        forgetCandidates();
    }
    // SLOT_RESULT_COUNT goes together with the heard places, because it is their number and would
    // be wrong without them.
    void forgetCandidates()
    {
        forgetHeard();
        clear(SLOT_RESULT_COUNT);
    }
    // The place is neither called nor driven to: the driver hears what he can do.
    static void forgetPurpose()
    {
        clearFlags(dyn_Nav_OnlinePOI_Call, dyn_Nav_OnlinePOI_SetasDestination, dyn_Nav_OnlinePOI_SetasViaDestination);
    }

public:
    // Takes what was heard. A category, or a text that only the online search can find, belongs elsewhere.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool heard;
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_HEARD)
            {
                m_placesShown = false;
                FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByPOI);
                // Both forms of the intent are looked at, one after the other, as each has its own
                // slots to take.
                if (heard) HEAR(intent::Nav_SetDestinationByPOI);
                FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByPOISlot);
                if (heard) HEAR(intent::Nav_SetDestinationByPOISlot);
                return again(FB_POI_RESULT_COUNT);
            }
            BLOCK(FB_POI_RESULT_COUNT)
            {
                if (count(SLOT_RECOG_POI) > 0)
                {
                    if (coded(CODING_NAV_DEST_INPUT)) SHOW_PLACE_CATEGORIES(screen);
                    return to(PRE_ACTION);
                }
                PREFER_PLACE_CATEGORIES(heard);
                // Neither a place nor a text for the online search: this counts as a failed
                // recognition.
                if (text(SLOT_RECOG_POI_ONLINE_TEXT).empty()) return to(NOTHING_UNDERSTOOD);
                // Nav_POI_Online looks for the text under another slot name and closes if it is
                // empty. So the text is first copied to that slot, and the slot then to the state
                // of that dialog, before going there.
                copy(SLOT_RECOG_POI_ONLINE_TEXT, SLOT_RECOG_ONLINE_SEARCH_TEXT);
                m_slots.copySlotValuesToState(dialog::Nav_POI_Online, SLOT_RECOG_ONLINE_SEARCH_TEXT);
                return to(dialog::Nav_POI_Online, ENTERED_BY_INTENT);
            }
        }
    }

    // Goes on with the places heard, or asks for one.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, covered;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                FETCH_SCREEN(screen);
                covered = screen;
                // Only for the result list does the screen beneath matter. List over details:
                // covered becomes the details, and m_coversPlace is true. List over the map:
                // false. Details without a list: covered is the screen itself, so true again.
                if (screen == HMI_GC_POI_RESULT_LIST) FETCH((covered), HMI_GraphicalContext_Parent_Get, 1);
                m_coversPlace = covered == HMI_GC_POI_DETAILS;
                // POST_ACTION waits for this popup among others, so one still open could be taken
                // for the outcome of the new choice.
                if (screen == HMI_GC_GUIDANCE_QUESTION_POPUP) TRY(HMI_Close_Popup, HMI_GC_GUIDANCE_QUESTION_POPUP);
                set(SLOT_RESULT_COUNT, count(SLOT_RECOG_POI));
                // Without a place heard, the driver is asked for one, but only if the back end
                // knows places. Otherwise the question is for an address.
                return count(SLOT_RECOG_POI) > 0 ? to(PROCESS_SLOTINPUT) : again(CHECK_BACKEND);
            }
            BLOCK(CHECK_BACKEND)
            return backEndKnowsPlaces() ? again(FB_POI_SHOW_ENTRY) : toAsk(dialog::Nav_SetDestinationByAddress);
            BLOCK(FB_POI_SHOW_ENTRY)
            {
                forgetHeard(); // Places that were on offer are no answer.
                // From here on a place is asked for, and onNothingUnderstood must treat a failure
                // as a failed answer to that question.
                m_placesShown = false;
                VOICE_PAD(coded(CODING_SPEECH_VARIANT_68)   ? TXT_PAD_ADDRESS_SLOT_68
                          : coded(CODING_SPEECH_VARIANT_66) ? TXT_PAD_ADDRESS_SLOT_66
                                                            : phrase::Nav_SetDestinationByAddressSlot,
                          phrase::Nav_SetDestinationByPOISlot);
                if (flag(dyn_Sys_Play_GenericStart_Prompt)) REQUEST(System_VoicePad_Show);
                PROMPT(TXT_POI_SEARCH_PROMPT);
                GENERIC_START();
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50},
                               {group::NAVIGATION_POI_SEARCH, 100},
                               {group::NAVIGATION_ADDRESS, 100}},
                    .help = {{1, TXT_POI_SEARCH_PROMPT}},
                });
            }
        }
    }

    // Lets the driver choose among several candidates. They are kept for push-to-talk on their list.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, because the blocks share them: CREATE_LIST fetches the language and OFFER_BEST,
        // a later block, reads it.
        static NamedPlace best, second;
        static bool isCategory;
        static int language;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CREATE_LIST)
            {
                REQUEST(Nav_POI_OneShot_CreateNBestList);
                // Must come before takePlace(), which empties the heard slots. onPTT fetches the
                // kept ones when the driver speaks on the list again.
                KEEP(heardPlaceSlots, dialog::Nav_POI_Show);
                m_places.count = number(SLOT_RESULT_COUNT);
                // A single candidate needs no question and no line to select, so DEFAULT is left
                // out. The count is read before takePlace() clears its slot.
                if (m_places.count == 1)
                {
                    expectCorrection(m_places);
                    takePlace(1);
                    return to(POST_ACTION);
                }
                if (flag(dyn_SpeechLanguage_CN)) return again(FB_NBEST_TEXTS);
                FETCH((language), HMI_Language_Get);
                return again(FB_RESULT_VOICEPAD_TEXTS);
            }
            BLOCK(OFFER_BEST)
            {
                best = heardPlace(m_slots, 1, language);
                second = heardPlace(m_slots, 2, language);
                leaveStreetToName(best);
                leaveDistrictToName(best);
                if (!namedByAddress(best)) FETCH((isCategory), Nav_POI_Check_Category_Type, best.category);
                // The second candidate goes into the address beside the best one. ANNOUNCE, where
                // only one place is left, passes an empty one instead.
                m_places.offered = nameAndAddress(spokenName(best, isCategory), addressOf(best, second, language).spoken());
                return again(FB_SINGLE_CANDIDATE_QUESTION);
            }
            BLOCK(FB_ACTIVATE_RECOG_SLOTS) // The recommendation has offered the best one already.
            {
                // This way in passes by CREATE_LIST, so the count has to be set here.
                m_places.count = number(SLOT_RESULT_COUNT);
                return again(FB_SINGLE_CANDIDATE_LISTEN);
            }

            // Other dialogs choose among the candidates for a purpose.
            BLOCK(AS_DESTINATION)
            {
                // The purpose is set before the candidate is taken. FOR_CONTACT resets it instead,
                // and FOR_ANYTHING leaves it as it is.
                setAddressPurpose(FB_ADDRESS_AS_DESTINATION);
                return again(FB_NBEST_TAKE_NAMED);
            }
            BLOCK(FOR_CONTACT)
            {
                setAddressPurpose(FB_ADDRESS_PURPOSE_RESET);
                return again(FB_NBEST_TAKE_NAMED);
            }
            BLOCK(FOR_ANYTHING) return again(FB_NBEST_TAKE_NAMED);

            BLOCK(FB_SINGLE_CANDIDATE_TAKE)
            {
                takePlace(1);
                // Unlike the single candidate in CREATE_LIST, this one goes by DEFAULT, which
                // selects its line in the result list.
                return to(DEFAULT);
            }
            BLOCK(FB_NBEST_TAKE_INDEXED)
            {
                takePlace(m_places.index);
                return to(DEFAULT);
            }
            BLOCK(FB_NEW_SEARCH)
            {
                forgetCandidates();
                // The chosen slots and the line go as well as the candidates. Otherwise ANNOUNCE
                // could still name the place that was just rejected.
                for (const auto& [part, heard, chosen] : placeSlots) clear(chosen);
                clear(SLOT_LIST_LINE);
                return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
            }
            BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_places);
        }
    }

    // Selects the chosen line of the result list.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SELECT_LINE)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_POI_RESULT_LIST, BUTTON_TAKE_PLACE, number(SLOT_LIST_LINE));
                // POST_ACTION judges by the screen, so the list gets the chance to give way first.
                WAIT_FOR_CHANGE(1);
                return to(POST_ACTION);
            }
        }
    }

    // Tells what was chosen, and goes on by the screen that comes up.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static NamedPlace place;
        static bool isCategory, nameOnly;
        static int language, screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ANNOUNCE)
            {
                VOICE_PAD();
                FETCH((language), HMI_Language_Get);
                place = chosenPlace(m_slots, language);
                // Nothing can be repeated if only the head unit knows the line.
                if (place.name.empty() && place.city.empty()) return again(FB_WAIT_FOR_CONTEXT);
                leaveStreetToName(place);
                // Here the district is left to the name only if there is no street, while
                // OFFER_BEST does it in either case. A change to one wording does not carry over
                // to the other.
                if (place.street.empty()) leaveDistrictToName(place);
                FETCH((isCategory), Nav_POI_Check_Category_Type, place.category);
                // With the CN region coding, a place with a name of its own is announced by that
                // name alone. One that is named by its address keeps the address, as there would
                // be little else to say.
                nameOnly = coded(CODING_NAV_REGION_CN) && !namedByAddress(place);
                PROMPT_NO_WAIT(TXT_ENTRY_CHOSEN, "sds_entry",
                               nameAndAddress(spokenName(place, isCategory),
                                              (nameOnly ? PlaceAddress() : addressOf(place, {}, language)).spoken()));
                return again(FB_WAIT_FOR_CONTEXT);
            }
            BLOCK(FB_WAIT_FOR_CONTEXT)
            {
                // The outcome is read from the screen and not from the selection. Each screen in
                // this list that needs its own answer has a branch below.
                FETCH((screen), HMI_GraphicalContext_WaitForState, HMI_GC_WAIT, HMI_GC_POI_DETAILS, HMI_GC_MAP,
                      HMI_GC_GUIDANCE_QUESTION_POPUP, HMI_GC_DESTINATION_DETAILS, HMI_GC_NAV_AFTER_DEST,
                      HMI_GC_GUIDANCE_REFUSED, GUIDANCE_NOT_POSSIBLE);
                if (screen == HMI_GC_MAP) CLOSE(TXT_GUIDANCE_STARTED);
                if (screen == HMI_GC_WAIT) FINISH_QUIETLY();
                if (screen == GUIDANCE_NOT_POSSIBLE) FINISH();
                if (screen == HMI_GC_GUIDANCE_REFUSED) CLOSE(TXT_GUIDANCE_REFUSED);
                if (screen == HMI_GC_DESTINATION_DETAILS) return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
                if (screen == HMI_GC_GUIDANCE_QUESTION_POPUP) return to(dialog::Nav_Popup_GuidanceQuestion, PRE_ACTION);
                if (screen == HMI_GC_POI_DETAILS)
                {
                    // The call is looked at first, so it wins if both flags are set. Without a
                    // call or a destination, the driver is told what he can do with the place.
                    if (flag(dyn_Nav_OnlinePOI_Call)) return to(dialog::Nav_POI_Call, PRE_ACTION);
                    if (!flag(dyn_Nav_OnlinePOI_SetasDestination)) return again(OFFER_DETAILS);
                }
                // Reached by HMI_GC_NAV_AFTER_DEST, which has no branch of its own, and by the
                // details of a place that is meant as the destination.
                return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
            }
            BLOCK(OFFER_DETAILS)
            {
                PROMPT(TXT_POI_DETAILS_PROMPT);
                return again(FB_CALL_OFFER_LISTEN);
            }
            // Kept apart from the prompt, so that push-to-talk can listen here at once. A new
            // entry goes back to OFFER_DETAILS and hears the prompt again.
            BLOCK(FB_CALL_OFFER_LISTEN)
            {
                return listen({
                    .intents = {{intent::Phone_TriggerCall, to(dialog::Nav_POI_Call, PRE_ACTION)},
                                {intent::Nav_OpenWebpage, to(dialog::Nav_POI_Webpage, PRE_ACTION)},
                                {intent::Gen_NewEntry, again(OFFER_DETAILS)}},
                    .groups = {{group::NAVIGATION_POI_DETAILS, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_POI_DETAILS}},
                });
            }
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, GO_ON_BY_HAND)
            {
                // Going back from such a list leads to the details of the earlier place. With the
                // flags still set, POST_ACTION would call that place or go on to guidance, though
                // the driver has only gone back. So they must be cleared before the next step
                // leads there.
                if (m_coversPlace) forgetPurpose();
                FOLLOW_BY_HAND_ON(to(POST_ACTION, FB_WAIT_FOR_CONTEXT), HMI_GC_POI_DETAILS, HMI_GC_DESTINATION_DETAILS,
                                  HMI_GC_GUIDANCE_QUESTION_POPUP);
            }
        }
    }

    // Listens again on the list of places, or on the details of one.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                // After push-to-talk nobody has asked for a place, so a failure gets the longer
                // patience in onNothingUnderstood.
                m_placesShown = true;
                forgetPurpose();
                FETCH_SCREEN(screen);
                // Every screen but the result list is treated like the details of a place.
                if (screen != HMI_GC_POI_RESULT_LIST) return to(POST_ACTION, FB_CALL_OFFER_LISTEN);
                // The count below is that of the heard slots, so the kept ones must be fetched
                // first. A choice made earlier has emptied them.
                FETCH_KEPT(heardPlaceSlots, dialog::Nav_POI_Show);
                m_places.count = count(SLOT_RECOG_POI);
                // Entered past CREATE_LIST, so the list that is on the screen is not created
                // again.
                return to(PROCESS_SLOTINPUT, FB_NBEST_LISTEN);
            }
        }
    }

    // Asks for the place once more, if that was the question.
    CSpeechDlgCmd onNothingUnderstood(unsigned short& step, EFunctionBlocks block) override
    {
        static bool placeAsked;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NOTHING_UNDERSTOOD_GROUP)
            {
                ++m_failures;
                FETCH((placeAsked), System_IntentGroup_Active, group::NAVIGATION_POI_SEARCH);
                // The group can also be active while places are shown. Only if none are shown does
                // the failure belong to the question.
                placeAsked &= !m_placesShown;
                // The counter has already gone up. At the question, the first failure asks again
                // and the second ends in the fallback. Elsewhere the first two go to the default
                // handling and the third closes. Both kinds share one counter: a failure on the
                // list followed by one at the question makes 2, and the fallback comes at once.
                if (placeAsked && m_failures < MOST_FAILURES_AT_QUESTION) return to(PRE_ACTION, CHECK_BACKEND);
                if (!placeAsked && m_failures < MOST_FAILURES) return CDLGSTATE_DEFAULT::onNothingUnderstood(step, block);
                // Both ways out below end the attempt, so the next one starts from zero.
                m_failures = 0;
                if (placeAsked) return to(dialog::ASRFailure_Fallback, PRE_ACTION);
                CLOSE(TXT_NOT_UNDERSTOOD);
            }
        }
    }
};
DIALOG_STATE(Nav_POI_Show)
} // namespace Speech
