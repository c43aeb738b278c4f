/*
 * Builds an address in rounds: what was said is read from the recognition slots as candidates, one
 * is chosen and entered in the navigation, and the address is fetched back to learn which level
 * comes next. A start clears the navigation's address and asks openly, while a resume keeps it and
 * joins the round at the fetch. The handlers share their position through the address slot and
 * NEXT_LEVEL, both refreshed at that fetch. Two members steer what follows a round: m_partAsked
 * decides who deals with a failed answer, and m_moreFollows whether to listen on without a prompt.
 */
#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_Set_DestinationByAddress_JP;

// A Japanese or Korean address: as much of it as the driver says at once, then level by level until it is complete.
class CDLGSTATE_Nav_Set_DestinationByAddress_JP : public CDLGSTATE_DEFAULT
{
    // The level of the address that the driver says next, counted from 0
    static constexpr ESlot NEXT_LEVEL = SLOT_LIST_VARIANT;

    // Gives the shared choice two ways back: NEW_ENTRY drops the whole address, while
    // CORRECT_LAST_LEVEL has the navigation correct it and then reads it again.
    Candidates m_candidates{.correction = NEW_ENTRY, .correct = to(POST_ACTION, CORRECT_LAST_LEVEL)};
    // Failures since the last start or the last entry that left the address incomplete. It also
    // returns to 0 when the dialog gives up.
    int m_notUnderstood = 0;
    bool m_partAsked = true; // rather than which candidate is meant, or what to do with the address
    // Set at each fresh start and cleared once the long prompt has been given, so the long form
    // comes at most once per start.
    bool m_longLevelPromptDue = false;
    int m_moreFollows = 0; // the driver has not finished his sentence

    // The second slot wins if it holds text; the main one is the fallback.
    Text spoken(ESlot second, ESlot main) const { return text(text(second).empty() ? main : second); }

    // The candidates are those of the highest level that was said; the lower levels only complete the best one. What was
    // read is emptied, or the next level would find this one again.
    void takeCandidates()
    {
        // The order is from high to low and must stay so, because the first level with entries
        // fixes the number of candidates.
        constexpr struct
        {
            ESlot main, second;
        } levels[] = {{SLOT_STATE_MAIN, SLOT_STATE_SECOND},
                      {SLOT_CITY_MAIN, SLOT_CITY_SECOND},
                      {SLOT_DISTRICT_MAIN, SLOT_DISTRICT_SECOND}};

        m_candidates.count = 0;
        m_candidates.offered = {};
        for (const auto& [main, second] : levels)
        {
            // Example: no state, 3 cities and 1 district. The state leaves the count at 0, the
            // city sets it to 3 and supplies the first text, and the district only adds a blank
            // and its own text. The result is 3 candidates, offered as "city district".
            if (m_candidates.count == 0)
                m_candidates.count = count(main);
            else
                m_candidates.offered += ' ';
            m_candidates.offered += spoken(second, main);
            clear(main, second);
        }
        // The slot for a whole address counts only if none of the three levels had an entry. Its
        // text replaces what the loop collected.
        if (m_candidates.count == 0)
        {
            m_candidates.count = count(SLOT_RECOG_JP_ADDRESS);
            m_candidates.offered = spoken(SLOT_RECOG_JP_ADDRESS_SECOND, SLOT_RECOG_JP_ADDRESS);
        }
        // Emptied even when a level was found above, so that an unused whole address cannot turn
        // up as the candidate of a later round.
        clear(SLOT_RECOG_JP_ADDRESS_SECOND, SLOT_RECOG_JP_ADDRESS);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                // Within this class the flag is 1 only after the open question in onDefault. An
                // address that comes with a command, or by way of the memopoint check, is handled
                // with 0.
                setFlag(dyn_Nav_AddressInput_OneShot_JP, 0);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    // Goes on where the screen is: on the list, with the input, or from the start.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                FETCH_SCREEN(screen);
                // The list comes first, whatever the language flag says, because candidates are
                // still waiting there to be chosen.
                if (screen == HMI_GC_JP_ADDRESS_LIST) return to(PROCESS_SLOTINPUT, LISTEN_ON_LIST);
                if (flag(dyn_SpeechLanguage_UK)) return to(RECOG);
                // Screens 570 and 571 start over and lose what was entered. From other screens the
                // address is kept, read back and continued.
                return to(PRE_ACTION, screen == 570 || screen == 571 ? FB_ENTRY : FB_ADDRESS_JP_SWITCH);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_JP_RESTART)
            {
                // Cleared before the input is opened, or the next fetch would bring back parts of
                // the previous address.
                REQUEST(Nav_AddressInput_JP_Address_Clear);
                SWITCH_INPUT(Nav_AddressInput_JP_SwitchToDestinationInput, true);
                if (!flag(dyn_SpeechLanguage_UK)) return to(DEFAULT);
                PROMPT(TXT_ADDRESS_HINT_UK);
                ACKNOWLEDGE();
            }
            BLOCK(FB_ADDRESS_JP_SWITCH)
            {
                // Nothing is cleared here, so the entered levels survive. If the fetch then finds
                // no address after all, it leads back to the start above.
                SWITCH_INPUT(Nav_AddressInput_JP_SwitchToDestinationInput, false);
                return to(POST_ACTION, FB_ADDRESS_JP_GET);
            }
        }
    }

    // Asks for an address.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_ONESHOT_START)
            {
                // Emptying NEXT_LEVEL matters as much as emptying the texts: onNothingUnderstood
                // takes a 0 there to mean that no level has been entered yet.
                clear(SLOT_JP_ADDRESS_SECOND, SLOT_JP_ADDRESS, NEXT_LEVEL);
                setFlag(dyn_Nav_AddressInput_OneShot_JP, 1);
                m_notUnderstood = 0;
                PROMPT(TXT_JP_ADDRESS_START);
                GENERIC_START();
                m_longLevelPromptDue = true;
                return again(FB_ADDRESS_JP_LISTEN);
            }
            // onNothingUnderstood enters here after its own prompt. Going through FB_ENTRY would
            // repeat the start and reset m_notUnderstood, so the limit on failures would never be
            // reached.
            BLOCK(FB_ADDRESS_JP_LISTEN)
            {
                m_partAsked = true;
                const bool variant68 = coded(CODING_SPEECH_VARIANT_68);
                return listen({
                    .intents = {{intent::Nav_SetDestinationByAddressSlot, to(PROCESS_SLOTINPUT)},
                                {intent::Gen_NewEntry, again(FB_ENTRY)}},
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::NAVIGATION_ADDRESS, 100}},
                    .help = {{1, variant68 ? TXT_SAY_ADDRESS_68 : TXT_SAY_ADDRESS}},
                });
            }
        }
    }

    // Chooses among the candidates for the level that was said.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_CANDIDATES)
            {
                // Run once per utterance only: it empties the slots it reads, so a second run
                // would find 0 candidates and report that nothing was understood.
                takeCandidates();
                if (m_candidates.count == 0) return to(NOTHING_UNDERSTOOD);
                // A single candidate is entered without asking. The driver can still object, which
                // is why the correction is prepared first.
                if (m_candidates.count == 1)
                {
                    expectCorrection(m_candidates);
                    return again(FB_SINGLE_CANDIDATE_TAKE);
                }
                // From here on the question is which candidate is meant, so a failed answer goes
                // to the base class and does not count towards the limit of this one.
                m_partAsked = false;
                REQUEST(Nav_AddressInput_JP_SwitchToNbestList);
                return again(FB_RESULT_VOICEPAD_TEXTS);
            }
            // Comes from onPTT with the list still on the screen. It passes by takeCandidates, so
            // m_candidates keeps the count and text from before the restart.
            BLOCK(LISTEN_ON_LIST) return again(FB_SINGLE_CANDIDATE_LISTEN);
            BLOCK(FB_SINGLE_CANDIDATE_TAKE)
            {
                set(SLOT_LIST_LINE, 1);
                return to(POST_ACTION);
            }
            BLOCK(FB_NBEST_TAKE_INDEXED)
            {
                set(SLOT_LIST_LINE, m_candidates.index);
                return to(POST_ACTION);
            }
            BLOCK(NEW_ENTRY)
            {
                m_moreFollows = 0;
                // Remains of the dropped utterance would otherwise pass for new candidates, or
                // make the next round listen without its prompt. The address in the navigation is
                // cleared by PRE_ACTION.
                clear(SLOT_JP_ADDRESS, SLOT_RECOG_JP_ADDRESS_SECOND, SLOT_JP_ADDRESS_SECOND, SLOT_RECOG_JP_ADDRESS,
                      SLOT_RECOG_MORE_FOLLOWS);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_NEW_DESTINATION, 0, 0);
                return to(PRE_ACTION);
            }
            BLOCK(FB_RESULT_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_candidates);
        }
    }

    // Says how far the address has come and asks again, but not a third time.
    CSpeechDlgCmd onNothingUnderstood(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, NOT_UNDERSTOOD)
            {
                // The driver may have been asked about candidates, and chosen none.
                m_moreFollows = std::max(m_moreFollows, number(SLOT_RECOG_MORE_FOLLOWS));
                // The larger of the old and the new value has just been kept, so a failed round
                // does not lose the fact that more was to come: 1 in the member and 0 in the slot
                // stays 1.
                clear(SLOT_RECOG_MORE_FOLLOWS);
                if (!m_partAsked) return CDLGSTATE_DEFAULT::onNothingUnderstood(step, block);

                // Counted before the comparison: the first two failures give 1 and 2 and ask
                // again, the third gives 3 and closes. The reset comes before the closing so that
                // a later visit starts from 0.
                if (++m_notUnderstood >= 3)
                {
                    m_notUnderstood = 0;
                    CLOSE(TXT_NOT_UNDERSTOOD);
                }
                if (number(NEXT_LEVEL) == 0)
                {
                    m_moreFollows = 0;
                    PROMPT(TXT_JP_ADDRESS_START);
                    return to(DEFAULT, FB_ADDRESS_JP_LISTEN);
                }
                // While the driver was still speaking, onPostAction did not read out the entry, so
                // it is made up for here. The exchange sets the member to 0, which keeps a further
                // failure from reading it out again.
                if (std::exchange(m_moreFollows, 0) > 0)
                    PROMPT(TXT_ENTRY_CHOSEN, "sds_entry",
                           text(text(SLOT_JP_ADDRESS).empty() ? SLOT_JP_ADDRESS_SECOND : SLOT_JP_ADDRESS));
                // Enters after the fetch, since a failed answer has changed nothing in the
                // address.
                return to(POST_ACTION, FB_ADDRESS_JP_LEVEL_PROMPT);
            }
        }
    }

    // Enters the chosen candidate and goes on with the next level, until the address is complete.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so that fetched values outlive a single call of this method.
        static Text address;
        static int nextLevel;
        static bool complete, addressSaid;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ADDRESS_SELECT_ENTRY)
            {
                // The line was put in the slot by onProcessSlotInput.
                REQUEST(Nav_AddressInput_JP_SelectEntry, number(SLOT_LIST_LINE));
                return again(FB_ADDRESS_JP_GET);
            }
            BLOCK(CORRECT_LAST_LEVEL)
            {
                REQUEST(Nav_AddressInput_JP_Correction);
                // What was to follow belonged to the entry being corrected. With the slot empty,
                // the block below reads out the address and prompts instead of listening straight
                // away.
                clear(SLOT_RECOG_MORE_FOLLOWS);
                return again(FB_ADDRESS_JP_GET);
            }

            BLOCK(FB_ADDRESS_JP_GET)
            {
                FETCH((address, nextLevel), Nav_AddressInput_JP_Address_Get);
                // Selection, correction and resume all meet at this fetch; for each of them an
                // empty address means starting over.
                if (address.empty()) return to(PRE_ACTION);
                set(SLOT_JP_ADDRESS, address);
                set(NEXT_LEVEL, nextLevel);

                FETCH((complete), Nav_AddressInput_JP_IsAddressComplete);
                // Moved to the member and emptied at once, so that the mark applies to this
                // utterance only. The member keeps it for onNothingUnderstood in case the rest is
                // not recognised.
                m_moreFollows = number(SLOT_RECOG_MORE_FOLLOWS);
                clear(SLOT_RECOG_MORE_FOLLOWS);
                if (!complete)
                {
                    m_notUnderstood = 0;
                    // In the middle of a sentence there is neither confirmation nor prompt, as
                    // either would come between the driver and the rest of the address. A complete
                    // address is always confirmed, even if more was to follow.
                    if (m_moreFollows) return again(FB_ADDRESS_JP_LEVEL_LISTEN_DIRECT);
                }
                PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", text(SLOT_JP_ADDRESS));
                if (complete) return again(ADDRESS_COMPLETE);
                return again(FB_ADDRESS_JP_LEVEL_PROMPT);
            }

            BLOCK(FB_ADDRESS_JP_LEVEL_PROMPT)
            {
                // Short mode does not use up the long prompt: the flag stays set, so the long form
                // still comes if the mode is switched off before the next level.
                if (!m_longLevelPromptDue || status(res_SPEECHMODE_SHORT_ACTIVE))
                    PROMPT(TXT_JP_LEVEL_PROMPT);
                else
                {
                    PROMPT(TXT_JP_LEVEL_PROMPT_LONG);
                    m_longLevelPromptDue = false;
                }
                return again(FB_ADDRESS_JP_LEVEL_LISTEN);
            }
            BLOCK(FB_ADDRESS_JP_LEVEL_LISTEN)
            {
                m_partAsked = true;
                // Decides which address groups are heard. At level 0 these are the two for a whole
                // address; at level 2, for example, only the one that continues a level. Fine
                // specification and basic commands are open in both cases.
                const bool newAddress = number(NEXT_LEVEL) == 0;
                return listen({
                    .onlyThis = true,
                    .intents = {{intent::Nav_SetDestinationByAddress,
                                 to(dialog::Nav_SetDestinationByAddress, ENTERED_BY_INTENT)},
                                {intent::Nav_SetDestinationByAddressSlot, to(PROCESS_SLOTINPUT)},
                                {intent::Gen_Correct, again(CORRECT_LAST_LEVEL)},
                                {intent::Gen_NewEntry, to(PROCESS_SLOTINPUT, NEW_ENTRY)},
                                {intent::Nav_SaveMemopoint, again(FB_ADDRESS_JP_MEMOPOINT_CHECK)}},
                    .groups = {{group::NAVIGATION_ADDRESS, 100, newAddress},
                               {group::NAVIGATION_DESTINPUT_CONTINUE, 100, newAddress},
                               {group::NAV_LEVEL_JAPAN_KOREA_CONTINUE, 100, !newAddress},
                               {group::NAVIGATION_FINESPEC, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_JP_LEVEL_PROMPT_LONG}},
                });
            }
            BLOCK(FB_ADDRESS_JP_MEMOPOINT_CHECK) // Names of places can sound like this command.
            {
                FETCH((addressSaid), System_WasIntentRecognized, intent::Nav_SetDestinationByAddressSlot);
                if (!addressSaid) return to(dialog::Nav_SaveMemopoint, ENTERED_BY_INTENT);
                // Puts the address intent in place of the memopoint command, then enters as if the
                // address had been said in the first place, which leads on to the candidates.
                HEAR(intent::Nav_SetDestinationByAddressSlot);
                return to(ENTERED_BY_INTENT);
            }
            BLOCK(FB_ADDRESS_JP_LEVEL_LISTEN_DIRECT)
            {
                m_partAsked = true;
                // The full address command also counts as a continuation here, whereas after a
                // prompt it leaves for the general address dialog. Correction, new entry, help and
                // basic commands are not offered until the sentence is finished.
                return listen({
                    .intents = {{intent::Nav_SetDestinationByAddress, to(PROCESS_SLOTINPUT)},
                                {intent::Nav_SetDestinationByAddressSlot, to(PROCESS_SLOTINPUT)}},
                    .groups = {{group::NAV_LEVEL_JAPAN_KOREA, 100}},
                });
            }

            BLOCK(ADDRESS_COMPLETE)
            {
                // The address is settled and the question is now what to do with it, so failures
                // are left to the base class.
                m_partAsked = false;
                // Without a destination so far, the one thing to ask is whether to start guidance.
                // Otherwise the driver is asked to specify further.
                if (status(res_NAVI_DEST_NODESTINATION))
                {
                    PROMPT(TXT_START_GUIDANCE_QUESTION);
                    return again(FB_GUIDANCE_QUESTION_LISTEN);
                }
                VOICE_PAD(TXT_PAD_FINESPEC_1, TXT_PAD_FINESPEC_2);
                PROMPT(TXT_FINESPEC_QUESTION);
                return again(FB_FINESPEC_LISTEN);
            }
            BLOCK(FB_FINESPEC_LISTEN)
            {
                // A finished address can still be reopened: a correction goes back to the fetch,
                // and if the address is then incomplete, the level prompts resume.
                return listen({
                    .onlyThis = true,
                    .intents = {{intent::Gen_Correct, again(CORRECT_LAST_LEVEL)},
                                {intent::Gen_NewEntry, to(PROCESS_SLOTINPUT, NEW_ENTRY)}},
                    .groups = {{group::NAVIGATION, 1},
                               {group::NAVIGATION_ASIA, 1},
                               {group::NAVIGATION_FINESPEC, 100},
                               {group::BASIC_COMMANDS, 50},
                               {group::NAVIGATION_DESTINPUT_CONTINUE, 50}},
                    .help = {{1, TXT_FINESPEC_QUESTION}},
                });
            }
            BLOCK(FB_GUIDANCE_QUESTION_LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Confirm, to(dialog::Nav_RouteGuidanceOn, PRE_ACTION)},
                                {intent::Gen_Negate, again(ASK_WHAT_ELSE)},
                                {intent::Gen_NewEntry, again(ADDRESS_COMPLETE)}},
                    .groups = {{group::NAV_POPUP_OVERWRITETRIP, 100},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO}},
                });
            }
            // Declining guidance keeps the address. Only the question changes; listening is shared
            // with the fine specification, so correction and new entry are available here too.
            BLOCK(ASK_WHAT_ELSE)
            {
                PROMPT(TXT_FOLLOW_UP_QUESTION);
                return again(FB_FINESPEC_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        // Reaching the details by hand counts as a completed address. It joins after the fetch, so
        // neither the slots nor NEXT_LEVEL are refreshed.
        FLOW(step) BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
        FOLLOW_BY_HAND_ON(to(POST_ACTION, ADDRESS_COMPLETE), HMI_GC_DESTINATION_DETAILS);
    }
};
DIALOG_STATE(Nav_Set_DestinationByAddress_JP)
} // namespace Speech
