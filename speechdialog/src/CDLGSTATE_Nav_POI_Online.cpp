/*
 * Searches places online and lets the driver pick one. ENTERED_BY_INTENT starts from a text
 * already heard, PRE_ACTION asks for one; both lead to DEFAULT, which searches and stores the
 * number found. PROCESS_SLOTINPUT narrows the results to one line, and POST_ACTION selects it and
 * goes on to route guidance. The stages share the slots, above all SLOT_LIST_LINE, and m_results,
 * which push-to-talk uses to come back to the list.
 */
#include "speechdialog/common/candidates.h"
#include "speechdialog/common/places.h"

namespace Speech
{
using namespace block::Nav_POI_Online;

// Places that the navigation searches online, by any text.
class CDLGSTATE_Nav_POI_Online : public CDLGSTATE_DEFAULT
{
    enum
    {
        RESULT_ACKNOWLEDGED = 55
    };
    static constexpr int TAKE_RESULT = 2507; // button of the result list

    // Held by the object and not by one method, because onProcessSlotInput and onPTT both work
    // with it. The two block names tell the shared choice where to come back to in this class.
    Candidates m_results{.correction = FB_NEW_SEARCH, .search = Search::none, .question = OFFER_BEST};

    // Keeps the chosen line and its name. The copy has to come before the clearing, since its
    // source, SLOT_RECOG_POI, is among the slots cleared.
    void takeResult(int line)
    {
        set(SLOT_LIST_LINE, line);
        copy(SLOT_RECOG_POI, SLOT_POI, line);
        clear(SLOT_RECOG_ENTRY_ID, SLOT_RECOG_POI, SLOT_RECOG_LINE_NUMBER);
    }

public:
    // Finds out which search takes the text.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool heard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                if (coded(CODING_NAV_DEST_INPUT)) PREFER_PLACE_CATEGORIES(heard);
                // Without a text there is nothing to search for. The server status of the last
                // recognition decides which of the two reasons the driver hears.
                if (text(SLOT_RECOG_ONLINE_SEARCH_TEXT).empty())
                    CLOSE(status(res_LastRecognitionResult_OffboardServerStatus) ? TXT_NO_ONLINE_RESULT
                                                                                 : TXT_ONLINE_SEARCH_UNAVAILABLE);

                const bool available = status(res_Nav_POI_OnlineSearch_Available);
                // Free search needs its own coding and one more reason: the destination input
                // coding, or no online search. With free text coded, no destination input and the
                // search available, this is false, and the text goes to SLOT_ONLINE_SEARCH_TEXT
                // for DEFAULT. If the search is not available, it is true, and the text goes to
                // Nav_FreeSearch.
                const bool freeSearch = coded(CODING_FREE_TEXT_SEARCH) && (coded(CODING_NAV_DEST_INPUT) || !available);
                move(SLOT_RECOG_ONLINE_SEARCH_TEXT, freeSearch ? SLOT_FREE_TEXT : SLOT_ONLINE_SEARCH_TEXT);
                if (freeSearch) return to(dialog::Nav_FreeSearch, PRE_ACTION);
                return coded(CODING_NAV_DEST_INPUT) && !available ? toAsk(dialog::Nav_POI_Asia) : to(DEFAULT);
            }
        }
    }

    // Asks what to search.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool inOnlineMenu;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH((inOnlineMenu), HMI_GraphicalContext_InParentList, HMI_GC_ONLINE_MENU);
                // One of the three is enough to hand the question over to the general online
                // search.
                if (inOnlineMenu || !status(res_Nav_POI_OnlineSearch_Available) || !coded(CODING_NAVIGATION))
                    return to(dialog::Apps_OnlineSearch, PRE_ACTION);
                return again(FB_POI_ONLINE_SCREEN);
            }
            BLOCK(FB_POI_ONLINE_SCREEN)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ONLINE_POI_SPELLER, 0, 0);
                PROMPT(phrase::Nav_POI_OnlineSearch);
                if (!status(res_POI_Online_OffboardServerStatus)) CLOSE_NO_WAIT(TXT_NOT_AVAILABLE_HERE);
                REQUIRE(coded(CODING_SPEECH_BACKEND));
                // Asked before availability, so that an inactive back end leads to its activation
                // and not to the message that the search is unavailable.
                if (!status(res_Speech_Backend_Active))
                    return to(dialog::VoZ_Settings_Backend_ActivateBeforeUse, PRE_ACTION);
                if (!status(res_Speech_Backend_Available)) CLOSE_NO_WAIT(TXT_ONLINE_SEARCH_UNAVAILABLE);
                return again(FB_VOICEPAD_CLEAR);
            }
            BLOCK(FB_VOICEPAD_CLEAR)
            {
                VOICE_PAD();
                PROMPT(TXT_SEARCH_WHAT);
                setFlag(dyn_Sys_PTT_Pressed, 0);
                return listen({.groups = {{group::NAVIGATION_POI_ONLINE, 100}}, .help = {{1, TXT_SEARCH_WHAT}}});
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int found;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ONLINE_SEARCH)
            {
                ASK_FOR((found), Nav_POI_OnlineSearch, text(SLOT_ONLINE_SEARCH_TEXT));
                // This code gets its own answer and has to be looked at before the general
                // CHECK().
                if (resultCode() == RESULT_ACKNOWLEDGED) CLOSE(TXT_SHORT_ACK);
                CHECK();
                set(SLOT_RESULT_COUNT, found);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    // Lets the driver choose among the results. The navigation holds their names.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ONLINE_RESULTS)
            {
                // Handled before the list is prepared. FB_NEW_SEARCH then clears the old text and
                // asks again.
                if (number(SLOT_RESULT_COUNT) == 0)
                {
                    PROMPT(TXT_NO_ONLINE_RESULT);
                    return again(FB_NEW_SEARCH);
                }
                REQUEST(Nav_POI_OnlineSearch_PrepareNBestList);
                FETCH((m_results.count), Nav_POI_OnlineSearch_ResultLength_Get);
                // A result is taken without a question only if the search and the list both say 1.
                // With 3 found and 1 listed, or 1 found and 2 listed, the driver still chooses.
                if (number(SLOT_RESULT_COUNT) != 1 || m_results.count != 1) return again(FB_RESULT_VOICEPAD_TEXTS);
                set(SLOT_LIST_LINE, 1);
                // Only the line number is needed: POST_ACTION fetches the name from the navigation
                // by that number.
                return again(FB_POI_ONLINE_TAKE_RESULT);
            }
            BLOCK(OFFER_BEST)
            {
                FETCH((m_results.offered), Nav_POI_ResultList_GetEntryName, 1);
                return again(FB_SINGLE_CANDIDATE_QUESTION);
            }
            BLOCK(FB_SINGLE_CANDIDATE_TAKE)
            {
                takeResult(1);
                return to(POST_ACTION);
            }
            BLOCK(FB_NBEST_TAKE_INDEXED)
            {
                takeResult(m_results.index);
                return again(FB_POI_ONLINE_TAKE_RESULT);
            }
            BLOCK(FB_POI_ONLINE_TAKE_RESULT)
            {
                VOICE_PAD();
                return to(POST_ACTION);
            }
            BLOCK(FB_NEW_SEARCH)
            {
                // The old text and place must be gone before PRE_ACTION asks again, or they would
                // still be there for the next search.
                clear(SLOT_RECOG_POI, SLOT_POI, SLOT_ONLINE_SEARCH_TEXT, SLOT_RECOG_ENTRY_ID);
                return to(PRE_ACTION);
            }
            // The shared choice works on m_results and comes back to the blocks above, which do
            // what is particular to online results.
            BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_results);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text chosen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ONLINE_SELECT)
            {
                // The same line number selects the entry and fetches its name, so the name spoken
                // is that of the entry selected. Lines count from 1.
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_ONLINE_POI_RESULTS, TAKE_RESULT, number(SLOT_LIST_LINE),
                           HMI_GC_POI_DETAILS);
                FETCH((chosen), Nav_POI_ResultList_GetEntryName, number(SLOT_LIST_LINE));
                PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", chosen);
                return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_POI_ONLINE_PTT)
            {
                // The count is fetched afresh. Entering at FB_NBEST_LISTEN passes by FB_ENTRY, so
                // the list is not prepared a second time.
                FETCH((m_results.count), Nav_POI_OnlineSearch_ResultLength_Get);
                return to(PROCESS_SLOTINPUT, FB_NBEST_LISTEN);
            }
        }
    }
};
DIALOG_STATE(Nav_POI_Online)
} // namespace Speech
