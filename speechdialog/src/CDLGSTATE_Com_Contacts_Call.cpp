/*
 * Narrows a contact and whatever was said about his number down to one number and calls it.
 * onEnteredByIntent searches the contact, onPreAction makes sure of him and counts his numbers,
 * onDefault filters by type and by the spoken beginning or end, and onPostAction calls. Answers
 * come back through onProcessSlotInput or the line selection in onDefault. The slots carry
 * contact, type, line and digits between the methods. m_numbers is a snapshot, so COUNT_NUMBERS
 * has to follow a filter whose result is to be judged.
 */
#include "speechdialog/common/numbers.h"
#include "speechdialog/common/phone.h"

using Speech::Types::Utilities::Convert2String;

namespace Speech
{
using namespace block::Com_Contacts_Call;

namespace
{
// What the driver hears while a number is called, by its type: as a rule, and where vehicles repeat what he has said of the
// number.
constexpr struct
{
    // The index is the type of the number, with 0 for an unknown one. Row 0 has no texts for
    // beginning and end, which is why onPostAction tests these two before it uses them.
    TextId call, beginning, end;
} announcements[] = {
    {TXT_CALLING, {}, {}},
    {TXT_CALLING_TYPE_1, TXT_CALLING_BEGINNING_TYPE_1, TXT_CALLING_END_TYPE_1},
    {TXT_CALLING_TYPE_2, TXT_CALLING_BEGINNING_TYPE_2, TXT_CALLING_END_TYPE_2},
    {TXT_CALLING_TYPE_3, TXT_CALLING_BEGINNING_TYPE_3, TXT_CALLING_END_TYPE_3},
    {TXT_CALLING_TYPE_4, TXT_CALLING_BEGINNING_TYPE_4, TXT_CALLING_END_TYPE_4},
};

// What he hears before he is asked whether to call it
constexpr TextId askedType[] = {TXT_CALLING, TXT_ASKED_NUMBER_TYPE_1, TXT_ASKED_NUMBER_TYPE_2, TXT_ASKED_NUMBER_TYPE_3,
                                TXT_ASKED_NUMBER_TYPE_4};

// The types that are proposed instead of one that the contact does not have
constexpr struct Proposal
{
    // The order of the entries is the order of preference: with one number of type 1 and one of
    // type 3, type 3 is proposed, because its entry comes first.
    int type;
    TextId text;
} proposals[] = {
    {2, TXT_ONLY_NUMBER_TYPE_2}, {3, TXT_ONLY_NUMBER_TYPE_3}, {4, TXT_ONLY_NUMBER_TYPE_4}, {1, TXT_ONLY_NUMBER_TYPE_1}};
} // namespace

// "Call Anna": finds the contact, finds out which of the numbers is meant, and calls it.
class CDLGSTATE_Com_Contacts_Call : public CDLGSTATE_DEFAULT
{
    NumberChoice m_numbers{ContactPurpose::calling};
    // Starts at the largest unsigned value, which stands for no handover yet. As soon as the
    // system listens again, timesListened moves away from the stored count and typeIsUnsure turns
    // false without a reset.
    unsigned m_handedOver = ~0u; // by the contact search: how often the system had listened by then

    // Whether the recogniser was unsure about the type and the driver had no say since. A number is then not called at once.
    bool typeIsUnsure() const { return m_handedOver == timesListened && number(SLOT_TYPE_QUERY) > 0; }
    // In the short speech mode the question is left out even if the type is unsure.
    bool asksFirst() const { return !status(res_SPEECHMODE_SHORT_ACTIVE) && typeIsUnsure(); }

    // Turns whatever is not a number type into 0, because the result is used as an index into
    // announcements and askedType.
    int wantedType() const
    {
        const int type = number(SLOT_NUMBER_TYPE);
        return isNumberType(type) ? type : 0;
    }
    // A type qualifies with exactly one number, since the question that follows is about a single
    // one: two numbers of type 2 and one of type 4 give type 4. The result is null if no type
    // qualifies, so callers test it first.
    const Proposal* proposedType() const
    {
        const auto found = std::ranges::find_if(
            proposals, [this](int type) { return m_numbers.of(type) == 1; }, &Proposal::type);
        return found == std::end(proposals) ? nullptr : found;
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                REQUIRE(coded(CODING_PHONE));
                TAKE_CONTACT_OF_LIST();
                COUNT_NUMBERS(m_numbers);
                clear(SLOT_NUMBER_TYPE); // Whatever was said, a line is one of those on display.
                // If the numbers on display share one type, it is known without asking and goes
                // back into the slot before the list is filtered by it.
                if (m_numbers.onlyType()) set(SLOT_NUMBER_TYPE, m_numbers.onlyType());
                FILTER_NUMBERS(number(SLOT_NUMBER_TYPE));
                return to(DEFAULT, FB_NUMBER_LIST_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int connected;
        static bool isOwnCard;
        FLOW(step)
        {
            BLOCK(FB_ACTIVATE_RECOG_SLOTS)
            {
                HEAR(intent::Phone_DialByContact);
                return again(FB_ENTRY_ALT_1);
            }
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_PHONE));
                FETCH((connected), VoZ_Bluetooth_NumberOfDevices_Get);
                // This ends the dialog only if CarPlay's device is the single one connected; with
                // a second device the search goes on.
                if (status(res_CARPLAY_ACTIVE) && connected == 1) CLOSE(TXT_CONTACTS_IN_CARPLAY);
                searchContactFor(ContactPurpose::calling);
                ADD_OWN_CARD(isOwnCard, intent::Phone_DialHomeNumber, intent::Phone_DialByContact);
                if (!isOwnCard) return again(FB_CONTACT_FROM_RECOG);
                // For the own card another dialog takes over, and the contact search is skipped.
                // The heard type is copied to it before the jump, so that a type that was said is
                // not lost.
                m_slots.copySlotValuesToState(dialog::Com_Contacts_Home_Call_Home, SLOT_RECOG_NUMBER_TYPE);
                return to(dialog::Com_Contacts_Home_Call_Home, PRE_ACTION);
            }
            BLOCK(FB_CONTACT_FROM_RECOG) return searchHeardContact();
        }
    }

    // "Mobile", or how the number begins or ends
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                takeHeardNumber();
                // The driver has now spoken about the number himself. If the query stayed set,
                // onDefault would drop his type again wherever several numbers have it.
                clear(SLOT_TYPE_QUERY);
                return to(PRE_ACTION);
            }
        }
    }

    // Makes sure of the contact, and looks at the numbers.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // These are static because later blocks read what earlier ones fetched: CONFIRM relies on
        // numbers, which is the count over all types or, after FB_CONTACT_DETAILS with a type
        // given, the count for that type.
        static int screen, numbers;
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_CALL_FROM_CONTACTS)
            {
                // Marks the moment of the handover. Until the system listens again, a type with
                // its query set counts as unsure, and asksFirst may hold the call back for a
                // question.
                m_handedOver = timesListened;
                return again(FB_CALL_ALLOWED_CHECK);
            }
            BLOCK(FB_ENTRY, FB_CALL_ALLOWED_CHECK)
            {
                if (!callingAllowed()) CLOSE(TXT_CALLING_NOT_ALLOWED);
                // With no contact in the slot, the one selected on the screen is used. A screen
                // that does not show a contact gets one wait for a change before the dialog gives
                // up.
                if (!number(SLOT_CONTACT))
                {
                    FETCH_SCREEN(screen);
                    if (!showsContact(screen))
                    {
                        WAIT_FOR_CHANGE(3);
                        FETCH_SCREEN(screen);
                    }
                    if (!showsContact(screen)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                    TAKE_SELECTED_CONTACT();
                }
                // A line number is valid only for the list it was chosen from, and the list is
                // filtered anew below.
                clear(SLOT_NUMBER_LINE);
                // Whoever then chooses from the list has it narrowed again.
                TRY(Com_Contacts_NBest_PhoneList_FilterType, HMI_GC_PHONE_LIST, ALL_NUMBER_TYPES, text(SLOT_NUMBER_PREFIX),
                    text(SLOT_NUMBER_SUFFIX));
                FETCH_CONTACT((numbers), Com_Contacts_GetPhoneNumberCount, number(SLOT_CONTACT), ALL_NUMBER_TYPES);
                // No number leads to the contact's details and a prompt, one number to the
                // confirmation without any narrowing, and two or more to onDefault.
                if (numbers == 0) return to(DEFAULT, FB_NUMBER_CONTACT_DETAILS);
                return again(numbers == 1 ? FB_CONTACT_DETAILS : FB_CONTACT_NUMBERS_PREPARE);
            }
            BLOCK(FB_CONTACT_NUMBERS_PREPARE)
            {
                LIST_CONTACT_AGAIN();
                return to(DEFAULT);
            }
            BLOCK(FB_CONTACT_DETAILS)
            {
                TRY(Com_Contacts_ShowDetails, number(SLOT_CONTACT), 1);
                // The check above comes here with a single number, which may be of another type
                // than the one wanted. If type 2 was asked for and the number is of type 3, the
                // count for type 2 is 0, the wish is cleared and type 3 is proposed.
                if (number(SLOT_NUMBER_TYPE) > 0)
                {
                    FETCH_CONTACT((numbers), Com_Contacts_GetPhoneNumberCount, number(SLOT_CONTACT),
                                  number(SLOT_NUMBER_TYPE));
                    if (!numbers)
                    {
                        PROMPT(TXT_NO_FITTING_NUMBER);
                        clear(SLOT_NUMBER_TYPE, SLOT_RECOG_NUMBER_TYPE);
                        return again(PROPOSE_TYPE);
                    }
                }
                return again(CONFIRM);
            }

            BLOCK(CONFIRM_TEXTS)
            {
                // The pad shows one of two answers that lead to different places: a new entry goes
                // to another contact, a "no" to another number of the same one.
                VOICE_PAD(TXT_PAD_YES, draw(2) == 1 ? TXT_PAD_NEW_ENTRY : TXT_PAD_NO);
                return again(CONFIRM);
            }
            BLOCK(CONFIRM)
            {
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                // Asks only if there is a choice of numbers and the type is unsure. Otherwise the
                // call starts without a question.
                if (numbers == 1 || !asksFirst()) return to(POST_ACTION);
                PROMPT(askedType[wantedType()], "sds_contactname", spoken(name), "sds_relation", Text{});
                return again(FB_CALL_NUMBER_ENTRY_PROMPT);
            }
            BLOCK(FB_CALL_NUMBER_ENTRY_PROMPT)
            {
                PROMPT(TXT_CALL_NUMBER_QUESTION);
                return again(CONFIRM_LISTEN);
            }
            BLOCK(CONFIRM_LISTEN)
            {
                return listen({
                    .intents = {{LINE_NUMBER_SHORT, to(DEFAULT, FB_SELECT_BY_LINE_NUMBER)},
                                {intent::Phone_DialByContact_PhoneNumber, to(DEFAULT, FB_SELECT_BY_LINE_NUMBER)},
                                {intent::Gen_NewEntry, again(FB_CORRECTION_CLEAR)},
                                {intent::Gen_Confirm, to(POST_ACTION, FB_PHONE_CONNECTION_CHECK)},
                                {intent::Gen_Negate, again(ANOTHER_NUMBER)},
                                {intent::Phone_SelectTypeSlot, to(PROCESS_SLOTINPUT)},
                                {intent::Phone_TriggerCall, to(POST_ACTION, FB_PHONE_CONNECTION_CHECK)}},
                    .groups = {{group::QUESTION_AFTER_INPUT, 100},
                               {group::BASIC_COMMANDS, 50},
                               {group::PHONE_TYPE_DISAMBIGUATION, 50}},
                    .help = {{1, TXT_HELP_CALL_CONTACT}},
                });
            }
            BLOCK(PROPOSE_TYPE)
            {
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                COUNT_NUMBERS(m_numbers);
                // If no type has exactly one number there is nothing to propose, and the type
                // stays cleared.
                if (!proposedType()) return to(POST_ACTION);
                set(SLOT_NUMBER_TYPE, proposedType()->type);
                PROMPT(proposedType()->text, "sds_contactname", spoken(name), "sds_relation", Text{});
                return again(CONFIRM_LISTEN);
            }

            BLOCK(FB_CORRECTION_CLEAR)
            {
                // What was heard for the rejected contact is removed before the other dialog takes
                // over, so that it is not used for the new one.
                clear(SLOT_RECOG_CONTACT, SLOT_RECOG_NUMBER_PREFIX, SLOT_RECOG_NUMBER_SUFFIX);
                return to(dialog::Com_Contacts_Show, PRE_ACTION, FB_CONTACTS_FROM_CALL);
            }
            BLOCK(ANOTHER_NUMBER)
            {
                // A "no" is meant for the number and not for the contact: SLOT_CONTACT is kept,
                // and the list is built again without what was said about the number.
                forgetNumberSaid();
                return again(FB_CONTACT_NUMBERS_PREPARE);
            }
        }
    }

    // Decides from the numbers that fit which one is meant, or what to ask.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NUMBER_TYPE_FILTER)
            {
                // Counts over all types first, because the decisions below compare the wanted type
                // with the others.
                FILTER_NUMBERS(ALL_NUMBER_TYPES);
                COUNT_NUMBERS(m_numbers);
                // Without a type, the digits decide. If they leave one number of a known type, it
                // is taken; if they leave three, the list is offered. Without digits, a type
                // shared by all numbers is filled in, and otherwise the driver hears how many
                // there are and is asked.
                if (!number(SLOT_NUMBER_TYPE))
                {
                    if (partOfNumberSaid() && m_numbers.count == 1 && m_numbers.onlyType()) return takeOnlyNumber();
                    if (partOfNumberSaid() && m_numbers.count > 1) return again(FB_NUMBER_LIST_PROMPT);
                    if (!m_numbers.onlyType()) return again(FB_NUMBER_CONTACT_NAME);
                    set(SLOT_NUMBER_TYPE, m_numbers.onlyType());
                    return again(FB_NUMBER_TYPE_PROMPT);
                }
                if (partOfNumberSaid())
                {
                    clear(SLOT_TYPE_QUERY); // the list shows this type alone
                    FILTER_NUMBERS(number(SLOT_NUMBER_TYPE));
                    COUNT_NUMBERS(m_numbers);
                    // With type and digits both given, one match is taken, several are listed, and
                    // none clears everything said about the number.
                    if (m_numbers.count == 1) return takeOnlyNumber();
                    if (m_numbers.count) return again(FB_NUMBER_LIST_TEXTS);
                    PROMPT(TXT_NO_FITTING_NUMBER);
                    return again(FB_NUMBER_SLOTS_CLEAR);
                }
                if (m_numbers.of(number(SLOT_NUMBER_TYPE)) == 1)
                {
                    set(SLOT_NUMBER_LINE, 1);
                    return to(PRE_ACTION, asksFirst() ? CONFIRM_TEXTS : CONFIRM);
                }
                if (!m_numbers.has(number(SLOT_NUMBER_TYPE)))
                {
                    // If the type was only a guess of the recogniser, the driver may not have
                    // asked for it, so he is not told that it does not exist. In both cases it is
                    // cleared and he is asked.
                    if (typeIsUnsure())
                        clear(SLOT_TYPE_QUERY);
                    else
                        PROMPT(TXT_NO_FITTING_NUMBER);
                    clear(SLOT_NUMBER_TYPE);
                    return again(FB_NUMBER_TYPE_DISAMBIGUATION);
                }
                // Several numbers have the type, but it is unsure. It is dropped, and the driver
                // chooses among all numbers, which m_numbers still covers because no narrower
                // filter has run.
                if (number(SLOT_TYPE_QUERY) > 0)
                {
                    clear(SLOT_TYPE_QUERY, SLOT_NUMBER_TYPE);
                    return again(FB_NUMBER_CONTACT_NAME);
                }
                // The type is certain and has several numbers, so the list is reduced to them and
                // only the line is left to ask.
                FILTER_NUMBERS(number(SLOT_NUMBER_TYPE));
                return again(FB_NUMBER_LIST_TEXTS);
            }
            BLOCK(FB_NUMBER_CONTACT_NAME)
            {
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                PROMPT(TXT_CONTACT_HAS_NUMBERS, "sds_contactname", spoken(name), "sds_relation", Text{}, "sds_number",
                       Convert2String(m_numbers.count, interactionLanguage()));
                if (!text(SLOT_NUMBER_PREFIX).empty())
                    PROMPT(TXT_NUMBERS_BEGIN_WITH, "sds_prefix", text(SLOT_NUMBER_PREFIX));
                if (!text(SLOT_NUMBER_SUFFIX).empty()) PROMPT(TXT_NUMBERS_END_WITH, "sds_suffix", text(SLOT_NUMBER_SUFFIX));
                return again(FB_NUMBER_TYPE_DISAMBIGUATION);
            }
            BLOCK(FB_NUMBER_TYPE_DISAMBIGUATION)
            {
                // The digits fit no number, so asking for a type could not help. They have to be
                // forgotten before the numbers are listed again.
                if (!m_numbers.count && partOfNumberSaid()) return again(FB_NUMBER_SLOTS_CLEAR);
                // With several types the driver is asked for one. With a single type that question
                // is pointless, and he goes straight to choosing a line.
                if (!m_numbers.onlyType()) return again(FB_NUMBER_TYPE_TEXTS);
                set(SLOT_NUMBER_TYPE, m_numbers.onlyType());
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_SELECT_LINE, 0, 0, 0);
                return again(FB_NUMBER_LIST_PROMPT);
            }

            BLOCK(FB_SELECT_BY_LINE_NUMBER)
            {
                // An answer by line or digits settles the matter, so an unsure type is dropped
                // before the line is taken.
                if (number(SLOT_TYPE_QUERY) > 0) clear(SLOT_NUMBER_TYPE);
                TAKE_NUMBER_LINE(m_numbers);
                // Goes on to the call if a line was taken or if no digits were heard in its place.
                // Digits start another round of filtering.
                if (number(SLOT_NUMBER_LINE) || !takeHeardPartOfNumber()) return to(POST_ACTION);
                return again(FB_NUMBER_TYPE_FILTER_2);
            }
            BLOCK(FB_NUMBER_TYPE_FILTER_2)
            {
                FILTER_NUMBERS(ALL_NUMBER_TYPES);
                COUNT_NUMBERS(m_numbers);
                // Digits that fit only numbers of another type count as a failure too: if type 2
                // is wanted and the two matches are of type 1, the driver starts again.
                if (!m_numbers.count || (number(SLOT_NUMBER_TYPE) && !m_numbers.has(number(SLOT_NUMBER_TYPE))))
                {
                    PROMPT(TXT_NO_FITTING_NUMBER);
                    return again(FB_NUMBER_SLOTS_CLEAR);
                }
                if (m_numbers.count == 1) return takeOnlyNumber();
                clear(SLOT_NUMBER_TYPE); // the list shows every type now
                return again(FB_NUMBER_LIST_PROMPT);
            }
            BLOCK(FB_NUMBER_SLOTS_CLEAR)
            {
                forgetNumberSaid();
                // The recognised values go together with the stored ones, since a leftover could
                // narrow the next round again. The contact stays, so the driver need not repeat
                // the name.
                clear(SLOT_NUMBER_LINE, SLOT_RECOG_NUMBER_SUFFIX, SLOT_RECOG_NUMBER_PREFIX, SLOT_RECOG_NUMBER_TYPE);
                return to(PRE_ACTION, FB_CONTACT_NUMBERS_PREPARE);
            }
            BLOCK(FB_NUMBER_CONTACT_DETAILS)
            {
                TRY(Com_Contacts_ShowDetails, number(SLOT_CONTACT), 1);
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                PROMPT_AS(SPOKEN_CONTACT, TXT_CONTACT_WITHOUT_NUMBER, "sds_contactname", name, "sds_relation", Text{});
                FINISH();
            }
            BLOCK(ASK_FOR_NUMBER_BLOCKS) SHARED(askForNumber, m_numbers);
        }
    }

    // Calls the number.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text name;
        static int screen;
        static bool started;
        const auto spokenDigits = [](const Text& digits) { return Types::Utilities::AddPromptTags(digits, SPOKEN_DIGITS); };
        // With this coding, the announcement repeats the digits that were said. If both a
        // beginning and an end are stored, the beginning is used.
        const bool repeatsDigits = coded(CODING_SPEECH_VARIANT_64);
        const auto& announcement = announcements[wantedType()];
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PHONE_CONNECTION_CHECK)
            {
                REQUIRE_PHONE();
                if (!number(SLOT_CONTACT)) TAKE_SELECTED_CONTACT();
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                if (repeatsDigits && !text(SLOT_NUMBER_PREFIX).empty())
                {
                    if (announcement.beginning)
                        PROMPT_NO_WAIT(announcement.beginning, "sds_prefix", spokenDigits(text(SLOT_NUMBER_PREFIX)),
                                       "sds_contactname", spoken(name), "sds_relation", Text{});
                }
                else if (repeatsDigits && !text(SLOT_NUMBER_SUFFIX).empty())
                {
                    if (announcement.end)
                        PROMPT_NO_WAIT(announcement.end, "sds_suffix", spokenDigits(text(SLOT_NUMBER_SUFFIX)),
                                       "sds_contactname", spoken(name), "sds_relation", Text{});
                }
                else
                    PROMPT_NO_WAIT(announcement.call, "sds_contactname", spoken(name), "sds_relation", Text{});

                FETCH_SCREEN(screen);
                if (screen == HMI_GC_PHONE_LIST)
                {
                    FILTER_NUMBERS(number(SLOT_NUMBER_TYPE));
                    START_CALL(Com_Contacts_PhoneList_SelectEntry, HMI_GC_PHONE_LIST, number(SLOT_NUMBER_LINE),
                               number(SLOT_NUMBER_TYPE));
                    // Whoever comes back to the list finds all numbers there.
                    if (partOfNumberSaid())
                        TRY(Com_Contacts_NBest_PhoneList_FilterType, HMI_GC_PHONE_LIST, ALL_NUMBER_TYPES, Text{}, Text{});
                }
                else
                {
                    // Away from the list the call is started directly from contact, type and line,
                    // with no filter needed. The result is kept in started at once, before further
                    // steps.
                    ASK(Com_Contacts_StartCall, number(SLOT_CONTACT), number(SLOT_NUMBER_TYPE), number(SLOT_NUMBER_LINE));
                    started = resultCode() == RESULT_OK;
                    if (resultCode() == RESULT_NO_CONTACT) CLOSE(TXT_CONTACT_RESULT_6);
                    // A missing entry has a prompt of its own, and a refused call skips CHECK, so
                    // that both reach the general failure prompt below. Other results go through
                    // CHECK.
                    if (resultCode() == RESULT_NO_SUCH_ENTRY)
                        PROMPT(TXT_CONTACT_RESULT_45);
                    else if (!refusesCall(resultCode()))
                        CHECK();
                    if (!started) PROMPT(TXT_CALL_FAILED);
                }
                // Cleared after the last use, so that the next call does not inherit this contact
                // or number.
                clear(SLOT_CONTACT, SLOT_RELATION, SLOT_NUMBER_TYPE, SLOT_NUMBER_LINE, SLOT_NUMBER_PREFIX,
                      SLOT_NUMBER_SUFFIX);
                LEAVE_TO_CALL(TRY(HMI_GraphicalContext_WaitForChange_Timeout, 3));
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Call)
} // namespace Speech
