/*
 * Finds a destination online from dictated words and lets the driver choose among the results.
 * onPreAction opens the input, onDefault gets the text and sends it through the speller on the
 * screen, onProcessSlotInput waits for the results and offers them, and onPostAction selects one
 * and follows the screen that comes up. The text travels in SLOT_FREE_TEXT and the chosen line in
 * SLOT_LIST_LINE. Going back from the results clears the text and dictation starts again, except
 * on the entrances screen, where it returns to the result list.
 */
#include "speechdialog/common/candidates.h"
#include "speechdialog/common/destination_menus.h"
#include "speechdialog/common/dictation.h"
#include "speechdialog/common/lines.h"

namespace Speech
{
// A destination by a text in the driver's own words.
class CDLGSTATE_Nav_FreeSearch : public CDLGSTATE_DEFAULT
{
    // Set by onPTT and onProcessSlotInput, and read when a line number is taken and when the pad
    // texts are chosen.
    int m_results = 0;

    // Some vehicles understand free texts in Chinese only.
    static bool heardInThisLanguage()
    {
        // Variant 64 with another language than Chinese gives false; the same variant with Chinese
        // gives true, and so does a vehicle with none of the three variants in any language.
        const bool onlyInChinese =
            coded(CODING_SPEECH_VARIANT_64) || coded(CODING_SPEECH_VARIANT_67) || coded(CODING_SPEECH_VARIANT_68);
        return !onlyInChinese || flag(dyn_SpeechLanguage_CN);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // An old text would make onPreAction skip the dictation and search for it again, so it
            // is cleared here. Dialogs that bring a text have to enter at PRE_ACTION.
            BLOCK(FB_ENTRY, FB_ONESHOT_TEXT_ENTRY)
            {
                clear(SLOT_FREE_TEXT);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // The results are already on the screen, so the driver is heard at once without a new
            // question. The count is fetched anew, because the line numbers are taken against it.
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                FETCH((m_results), Nav_FreeTextSearch_WaitForResults);
                return to(PROCESS_SLOTINPUT, FB_NBEST_LISTEN);
            }
        }
    }

    // Opens the search. Another dialog may have brought the text.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            // The input is opened by the screen that shows now, so the screen is fetched first. An
            // empty slot leads to the dictation, a filled one straight to the speller and past the
            // checks for dictation.
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                REQUIRE(coded(CODING_FREE_TEXT_SEARCH));
                FETCH_SCREEN(screen);
                OPEN_DESTINATION_INPUT(screen, FREE_TEXT);
                return to(DEFAULT, text(SLOT_FREE_TEXT).empty() ? FB_ENTRY : FB_SPELLER_INPUT);
            }
        }
    }

    // Asks for the text and starts the search.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // The opening phrase is spoken even if the language then ends the dialog.
            BLOCK(FB_ENTRY, FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                PROMPT(phrase::Nav_FreeSearch);
                if (!heardInThisLanguage()) CLOSE(TXT_SHORT_ACK);
                return again(FB_FREESEARCH_DICTATION_CHECK);
            }
            // The order goes from what the vehicle has to what is switched on: the coding, the
            // availability of the backend, the support for dictation, and last whether the backend
            // is active. An unavailable or inactive backend leads to the dialog that activates it,
            // the other two cases end this one.
            BLOCK(FB_FREESEARCH_DICTATION_CHECK)
            {
                if (!coded(CODING_SPEECH_BACKEND)) CLOSE_NO_WAIT(TXT_SHORT_ACK);
                if (!status(res_Speech_Backend_Available))
                    return to(dialog::VoZ_Settings_Backend_ActivateBeforeUse, PRE_ACTION);
                if (!status(res_OFFICE_DICATION_SUPPORTED_BY_SPEECH)) CLOSE(TXT_SHORT_ACK);
                if (!status(res_Speech_Backend_Active))
                    return to(dialog::VoZ_Settings_Backend_ActivateBeforeUse, PRE_ACTION);
                PROMPT(TXT_DICTATE_NOW);
                PROMPT_NO_WAIT(TXT_GENERIC_START);
                return listen(dictatedText(again(FB_FREESEARCH_TEXT)));
            }
            // Nothing heard leads back to the checks and the request to dictate, so that no empty
            // text is searched. Otherwise the text moves to the slot that the speller block reads.
            BLOCK(FB_FREESEARCH_TEXT)
            {
                if (text(SLOT_RECOG_FREE_TEXT).empty()) return again(FB_FREESEARCH_DICTATION_CHECK);
                move(SLOT_RECOG_FREE_TEXT, SLOT_FREE_TEXT);
                return again(FB_SPELLER_INPUT);
            }
            // The steps depend on each other: the speller must be on the screen before it can be
            // filled, and filled before OK is pressed. The new search is reported between the two.
            // The results are awaited only in onProcessSlotInput.
            BLOCK(FB_SPELLER_INPUT)
            {
                REQUEST(HMI_Speller_WaitActive, HMI_GC_FREE_SEARCH_SPELLER);
                REQUEST(HMI_CurrentSpeller_Fill, text(SLOT_FREE_TEXT));
                REQUEST(Nav_FreeTextSearch_NewSearchTriggered);
                REQUEST(HMI_CurrentSpeller_OK);
                PROMPT_NO_WAIT(TXT_SEARCHING);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    // Offers the results. Their names are the navigation's, so the recogniser has to learn them.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so that the values last from one call of the method to the next.
        static Text first;
        static int screen;
        static bool firstOffered;
        FLOW(step)
        {
            // Three ways: 0 results end the dialog, 1 is asked about with yes or no, and 2 or more
            // are offered as a list.
            BLOCK(FB_ENTRY, FB_FREESEARCH_WAIT_RESULTS)
            {
                FETCH_DONE((m_results), Nav_FreeTextSearch_WaitForResults);
                if (m_results == 0) CLOSE(TXT_NO_ONLINE_RESULT);
                return again(m_results == 1 ? FB_FREESEARCH_ONE_RESULT : FB_FREESEARCH_RESULT_LIST);
            }

            // With a single result there is nothing to choose, so a no counts as the wish for
            // another text, just like a new entry or a step back.
            BLOCK(FB_FREESEARCH_ONE_RESULT)
            {
                VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO);
                FETCH((first), Nav_FreeTextSearch_GetResult, 1);
                PROMPT_AS(SPOKEN_PLACE, TXT_FREE_SEARCH_ONE_RESULT, "sds_poi_name", first);
                return listen({
                    .intents = {{intent::Gen_Confirm, again(FB_FREESEARCH_TAKE_FIRST)},
                                {intent::Gen_Negate, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_NewEntry, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_Back, again(FB_FREESEARCH_RESULT_BACK)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO}},
                });
            }
            // Selects the result here and joins onPostAction behind its own selection, so that the
            // result is not selected twice. Its name is not announced again either, as the driver
            // has just heard it in the question.
            BLOCK(FB_FREESEARCH_TAKE_FIRST)
            {
                REQUEST(Nav_FreeTextSearch_SelectResult, 1);
                return to(POST_ACTION, FB_WAIT_FOR_CONTEXT);
            }
            // On the entrances screen, one shift to the left leads back to the results, and the
            // text is kept because the same results are awaited again. Anywhere else the text is
            // cleared and the speller set up anew; the driver goes to the dictation without
            // hearing the opening phrase again.
            BLOCK(FB_FREESEARCH_RESULT_BACK)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_POI_ENTRANCES)
                {
                    REQUEST(HMI_ShiftLeft);
                    set(SLOT_POI_LIST_MODE, 1);
                    return again(FB_FREESEARCH_WAIT_RESULTS);
                }
                clear(SLOT_FREE_TEXT);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_FREE_SEARCH_SPELLER, 0, 0);
                return to(DEFAULT, FB_FREESEARCH_DICTATION_CHECK);
            }

            // The first result is offered by name if it has one and the vehicle is not variant 63;
            // otherwise the driver is asked to select. The pad varies with draw(2): 2 shows the
            // line hint with the next page or the correction, even if the first result is offered;
            // any other value shows a yes only if it is offered.
            BLOCK(FB_FREESEARCH_RESULT_LIST)
            {
                FETCH((first), Nav_FreeTextSearch_GetResult, 1);
                firstOffered = !coded(CODING_SPEECH_VARIANT_63) && !first.empty();
                if (draw(2) == 2)
                    VOICE_PAD(TXT_PAD_SELECT_LINE, nextPageOrCorrect(m_results));
                else if (firstOffered)
                    VOICE_PAD(TXT_PAD_YES, TXT_PAD_SELECT_LINE, TXT_PAD_CORRECT);
                else
                    VOICE_PAD(TXT_PAD_SELECT_LINE, TXT_PAD_CORRECT);

                if (firstOffered)
                    PROMPT_AS(SPOKEN_PLACE, TXT_SINGLE_CANDIDATE_QUESTION, "sds_entry_one", first);
                else
                    PROMPT(TXT_SELECT_ENTRY_REQUEST);
                // Has to come before listening, or the names of the results could not be
                // recognised. The same holds in FB_NBEST_LISTEN.
                REQUEST(Nav_FreeTextSearch_ActivateDynamicVocab);
                // A yes takes the first result, a no keeps the list and asks for another line.
                return listen({
                    .intents = {{intent::Gen_Correct, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_NewEntry, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_Back, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_Confirm, again(FB_FREESEARCH_TAKE_FIRST)},
                                {intent::Gen_Negate, again(FB_NBEST_TEXTS)},
                                {intent::Gen_SelectNbestEntry, again(FB_FREESEARCH_TAKE_NAMED)},
                                {LINE_NUMBER_MEDIUM, again(FB_FREESEARCH_LINE_NUMBER)}},
                    .search = Search::none,
                    .groups = {{group::NBEST_LIST, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_NBEST_2}},
                });
            }
            // Asks about the whole list after a no, or when TAKE_LINE sends the driver back. The
            // first result is no longer offered by name.
            BLOCK(FB_NBEST_TEXTS)
            {
                VOICE_PAD(TXT_PAD_SELECT_LINE, draw(2) == 2 ? nextPageOrCorrect(m_results) : TXT_PAD_CORRECT);
                PROMPT(TXT_NBEST_QUESTION);
                return again(FB_NBEST_LISTEN);
            }
            // Separate from the question, so that onPTT can enter here without it. Yes and no have
            // no meaning at this point and are not among the intents.
            BLOCK(FB_NBEST_LISTEN)
            {
                REQUEST(Nav_FreeTextSearch_ActivateDynamicVocab);
                return listen({
                    .intents = {{intent::Gen_Correct, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_NewEntry, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_Back, again(FB_FREESEARCH_RESULT_BACK)},
                                {intent::Gen_SelectEntryByName, again(FB_FREESEARCH_TAKE_NAMED)},
                                {LINE_NUMBER_MEDIUM, again(FB_FREESEARCH_LINE_NUMBER)}},
                    .search = Search::none,
                    .groups = {{group::SELECT_NBEST_ENTRY, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_NBEST_1}},
                });
            }

            // A line is checked against m_results, which has to match the list on the screen.
            BLOCK(FB_FREESEARCH_LINE_NUMBER)
            {
                TAKE_LINE(m_results, again(FB_NBEST_TEXTS));
                return to(POST_ACTION);
            }
            // The number of the recognised name serves as the line, but never below 1: 3 stays 3,
            // while 0 becomes 1 and takes the first result.
            BLOCK(FB_FREESEARCH_TAKE_NAMED)
            {
                set(SLOT_LIST_LINE, std::max(1, number(SLOT_RECOG_ENTRY_ID)));
                return to(POST_ACTION);
            }
        }
    }

    // Takes the chosen result and goes on by the screen that comes up.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text chosen;
        static int screen;
        FLOW(step)
        {
            // The name is fetched only for the announcement. If it is empty, a sentence without a
            // name is spoken, and the selection holds all the same.
            BLOCK(FB_ENTRY, FB_FREESEARCH_SELECT)
            {
                REQUEST(Nav_FreeTextSearch_SelectResult, number(SLOT_LIST_LINE));
                FETCH((chosen), Nav_FreeTextSearch_GetResult, number(SLOT_LIST_LINE));
                if (chosen.empty())
                    PROMPT(TXT_RESULT_LIST_PROMPT);
                else
                    PROMPT_AS(SPOKEN_PLACE, TXT_ENTRY_CHOSEN, "sds_entry", chosen);
                return again(FB_WAIT_FOR_CONTEXT);
            }
            // The navigation decides which screen follows, so the next dialog is known only after
            // this wait. FB_FREESEARCH_TAKE_FIRST enters here too.
            BLOCK(FB_WAIT_FOR_CONTEXT)
            {
                FETCH((screen), HMI_GraphicalContext_WaitForState, HMI_GC_OVERWRITE_TRIP_POPUP, HMI_GC_GUIDANCE_MAP,
                      HMI_GC_NAV_AFTER_DEST, HMI_GC_MAP, HMI_GC_DESTINATION_DETAILS, HMI_GC_POI_ENTRANCES);
                switch (screen)
                {
                    case HMI_GC_OVERWRITE_TRIP_POPUP: return to(dialog::Nav_Popup_OverwriteTrip, DEFAULT);
                    case HMI_GC_GUIDANCE_MAP: return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION);
                    case HMI_GC_DESTINATION_DETAILS: return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
                    // Mode 2 is set before the list of entrances opens; the way back from that
                    // screen sets it to 1.
                    case HMI_GC_POI_ENTRANCES:
                        set(SLOT_POI_LIST_MODE, 2);
                        return to(dialog::Nav_POI_Asia_Resultlist, PRE_ACTION, FB_POI_RESULT_TEXTS);
                }
                // Reached with the screens that have no case above, such as HMI_GC_MAP: no other
                // dialog is needed and the announcement ends this one.
                CLOSE(TXT_GUIDANCE_STARTED);
            }
        }
    }
};
DIALOG_STATE(Nav_FreeSearch)
} // namespace Speech
