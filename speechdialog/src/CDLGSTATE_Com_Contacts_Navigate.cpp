/*
 * Takes a spoken contact to a destination and, if the address is missing, offers to add it first.
 * onEnteredByIntent sorts out other readings and starts the contact search; onDefault then narrows
 * the contact's addresses down to one, asking through onProcessSlotInput if needed, and
 * onPostAction starts guidance or selects the address on the screen. Adding an address takes a
 * detour through another dialog and onPreAction back into onDefault, which counts afresh. The
 * slots for contact, type and number carry the choice between the methods, and flags tell what the
 * address is wanted for.
 */
#include "speechdialog/common/address.h"
#include "speechdialog/common/contacts.h"

using Speech::Types::Utilities::Convert2String;

namespace Speech
{
using namespace block::Com_Contacts_Navigate;

// "Navigate to Anna": finds the contact, finds out which of the addresses is meant, and starts guidance. An address that is
// missing can be added.
class CDLGSTATE_Com_Contacts_Navigate : public CDLGSTATE_DEFAULT
{
    enum
    {
        EDIT = 2783, // buttons of HMI_GC_CONTACT_DETAILS
        ADDRESS = 2778,
        NEW_ADDRESS_CN = 2989, // of HMI_GC_CONTACT_EDITING
        AS_WORK = 3607,        // of HMI_GC_CONTACT_ADDRESSES
        AS_HOME = 3606,
    };

    // Serves both questions, for the type and for the number, and accepts either kind of answer to
    // either of them. Just the help differs, and it depends on two flags, so these have to be set
    // before this is called.
    static Listening whichAddress()
    {
        return {
            .intents = {{intent::Nav_SetDestinationByContact_AddressTypeSlot, to(PROCESS_SLOTINPUT)},
                        {intent::Nav_SetDestinationByContact_AddressNumber, to(PROCESS_SLOTINPUT, NUMBER_HEARD)}},
            .groups = {{group::NAVIGATION_ADDRESS_TYPE_DISAMBIGUATION, 100},
                       {group::BASIC_COMMANDS, 50},
                       {group::NAVIGATION_ASIA, 1, coded(CODING_NAV_DEST_INPUT)}},
            .help = {{1, TXT_WHICH_ADDRESS_TYPE, flag(dyn_Com_ContactNavigate_Ask_AddressType)},
                     {1, TXT_WHICH_ADDRESS_NUMBER, flag(dyn_Com_ContactNavigate_Ask_AddressNumber)}},
        };
    }

    // What is said when the contact has no address of the type that was asked for
    TextId missingAddress() const
    {
        // Any other type, or none, gives an empty id. Callers test for it before they prompt.
        switch (number(SLOT_ADDRESS_TYPE))
        {
            case WORK_ADDRESS: return TXT_NO_WORK_ADDRESS;
            case HOME_ADDRESS: return TXT_NO_HOME_ADDRESS;
            default: return {};
        }
    }
    // Chooses the text by type and by whether there is a name: for a work address an empty name
    // gives TXT_GUIDANCE_TO_WORK, and "Anna" gives TXT_GUIDANCE_TO_CONTACT_WORK. The name itself
    // has to be passed with the prompt.
    TextId destination(const Text& contact) const
    {
        switch (number(SLOT_ADDRESS_TYPE))
        {
            case WORK_ADDRESS: return contact.empty() ? TXT_GUIDANCE_TO_WORK : TXT_GUIDANCE_TO_CONTACT_WORK;
            case HOME_ADDRESS: return contact.empty() ? TXT_GUIDANCE_TO_HOME : TXT_GUIDANCE_TO_CONTACT_HOME;
            default: return contact.empty() ? TXT_GUIDANCE_TO_ADDRESS : TXT_GUIDANCE_TO_CONTACT;
        }
    }
    // The caller must have counted exactly one address, either of the type in SLOT_ADDRESS_TYPE or
    // of all types. Number 1 can then mean no other.
    CSpeechDlgCmd takeOnlyAddress()
    {
        set(SLOT_ADDRESS_NUMBER, 1);
        return to(POST_ACTION);
    }

public:
    // Has two ways in. FB_ENTRY weighs a place and an address against the contact.
    // FB_ACTIVATE_RECOG_SLOTS is for a dialog that has already settled on the contact, and just
    // takes over what was heard. Both meet in SEARCH_CONTACT.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool placeHeard, addressHeard, isOwnCard;
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                FETCH((placeHeard), System_WasIntentRecognized, intent::Nav_SetDestinationByPOI);
                if (placeHeard && coded(CODING_NAV_DEST_INPUT))
                    return to(dialog::Nav_POI_Navigate, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
                if (placeHeard) return to(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT);
                // An address that was heard wins over the contact only if neither coding is set.
                // With either of them the contact search goes on.
                if (!coded(CODING_NAV_ADDRESS_NBEST) && !coded(CODING_NAV_DEST_INPUT))
                {
                    FETCH((addressHeard), System_WasIntentRecognized, intent::Nav_SetDestinationByAddress);
                    if (addressHeard)
                    {
                        REQUEST(Nav_AddressInput_nBestList_Adapt_RecogResult);
                        return to(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT);
                    }
                }
                return again(SEARCH_CONTACT);
            }
            BLOCK(FB_ACTIVATE_RECOG_SLOTS)
            {
                HEAR(intent::Nav_SetDestinationByContact);
                return again(SEARCH_CONTACT);
            }
            BLOCK(SEARCH_CONTACT)
            {
                searchContactFor(ContactPurpose::navigating);
                // Applies when a type or number was heard without saying whose. A name or relation
                // that was heard goes before the contact on display, and if the screen shows none,
                // the search goes on without one.
                if (!count(SLOT_RECOG_CONTACT) && !count(SLOT_RECOG_RELATION) &&
                    (count(SLOT_RECOG_ADDRESS_TYPE) || count(SLOT_RECOG_ADDRESS_NUMBER)))
                {
                    FETCH_SCREEN(screen);
                    if (showsContact(screen)) TAKE_SELECTED_CONTACT(); // "To the work address" means his.
                }
                ADD_OWN_CARD(isOwnCard, intent::Nav_SetDestinationByHomeAddress, intent::Nav_SetDestinationByContact);
                clear(SLOT_RECOG_ADDRESS_NUMBER); // It is asked for once the contact is known.
                // Enters past the other dialog's own weighing of contact, place and address, which
                // could otherwise overturn what was decided here.
                if (isOwnCard) return to(dialog::Com_Contacts_Home_Navigate_Home, PRE_ACTION);
                if (coded(CODING_NAV_DEST_INPUT))
                {
                    REQUIRE(coded(CODING_NAV_REGION_CN));
                    // With this coding a contact is no destination. The office relation still has
                    // a dialog that can handle it; for anything else a place is asked for.
                    if (number(SLOT_RECOG_RELATION) == RELATION_OFFICE)
                        return to(dialog::Com_Contacts_Home_Navigate_Work, PRE_ACTION);
                    return toAsk(dialog::Nav_POI_Asia);
                }
                // Moved, not copied: onPreAction takes a filled SLOT_RECOG_ADDRESS_TYPE for the
                // answer to which type an added address has.
                move(SLOT_RECOG_ADDRESS_TYPE, SLOT_ADDRESS_TYPE);
                return searchHeardContact();
            }
        }
    }

    // The type or the number of the address
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // onDefault counts again with the type now known. If the contact has one address
                // of that type, it is taken without a further question; if there are several, the
                // number is asked for.
                move(SLOT_RECOG_ADDRESS_TYPE, SLOT_ADDRESS_TYPE);
                return to(DEFAULT);
            }
            BLOCK(NUMBER_HEARD)
            {
                // "The second one" may arrive as a line number instead of an address number. The
                // address number goes first if both are there.
                copy(number(SLOT_RECOG_ADDRESS_NUMBER) > 0 ? SLOT_RECOG_ADDRESS_NUMBER : SLOT_RECOG_LINE_NUMBER,
                     SLOT_ADDRESS_NUMBER);
                // Both are emptied, because an old address number would win over a line number in
                // the next answer.
                clear(SLOT_RECOG_ADDRESS_NUMBER, SLOT_RECOG_LINE_NUMBER);
                // The limit is the most that a contact can have, not the count of this one.
                // onPostAction checks the number against the contact itself.
                if (number(SLOT_ADDRESS_NUMBER) <= MOST_ADDRESSES) return to(POST_ACTION);
                clear(SLOT_ADDRESS_NUMBER);
                PROMPT(TXT_NO_SUCH_ADDRESS);
                // Goes back to listening without the question, since the prompt has just said what
                // was wrong. The refused number is cleared first, so it cannot pass for a choice.
                return to(DEFAULT, NUMBER_LISTEN);
            }
        }
    }

    // The type of an address that was added
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                if (!number(SLOT_RECOG_ADDRESS_TYPE)) return to(DEFAULT); // "New entry" leads here as well.
                move(SLOT_RECOG_ADDRESS_TYPE, SLOT_ADDRESS_TYPE);
                return again(SAVE_ADDRESS);
            }
            // Also entered from onDefault when the type was known before the address was entered.
            // Every type other than work is saved as home.
            BLOCK(SAVE_ADDRESS)
            return to(DEFAULT, number(SLOT_ADDRESS_TYPE) == WORK_ADDRESS ? SAVE_WORK_ADDRESS : SAVE_HOME_ADDRESS);
        }
    }

    // Runs in three stages: choose an address, offer to add a missing one, and save it once it is
    // entered. After saving, it either ends or starts again at FB_ENTRY. The variables are static
    // because the method returns between blocks, and later blocks use the counts and the text in
    // saved.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static Text name;
        static int addresses, ofType, atWork, language;
        static TextId saved;
        FLOW(step)
        {
            // Which address?
            BLOCK(FB_ENTRY)
            {
                // Counts all types, whatever was asked for. WHICH_NUMBER says this count and
                // ADDRESS_MISSING compares it with the limit.
                FETCH_CONTACT((addresses), Com_Contacts_GetAddressNumberCount, number(SLOT_CONTACT), ALL_ADDRESS_TYPES);
                if (!addresses)
                {
                    TRY(Com_Contacts_ShowDetails, number(SLOT_CONTACT), 0); // twice, as the head unit is used to
                    SHOW_CONTACT(0);
                    FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                    if (!name.empty())
                        PROMPT(TXT_CONTACT_WITHOUT_ADDRESS, "sds_contactname", spoken(name), "sds_relation", Text{});
                    else if (missingAddress())
                        PROMPT(missingAddress());
                    return again(ADDRESS_MISSING);
                }
                // A known type narrows the choice. One match is taken, and none counts as missing
                // even if there are other addresses. Several fall through: with two work addresses
                // and "work" heard, ofType and addresses are both 2, and WHICH_ADDRESS passes on
                // to WHICH_NUMBER.
                if (count(SLOT_ADDRESS_TYPE) == 1)
                {
                    FETCH_CONTACT((ofType), Com_Contacts_GetAddressNumberCount, number(SLOT_CONTACT),
                                  number(SLOT_ADDRESS_TYPE));
                    if (ofType == 1) return takeOnlyAddress();
                    if (!ofType)
                    {
                        SHOW_CONTACT(0);
                        if (missingAddress()) PROMPT(missingAddress());
                        return again(ADDRESS_MISSING);
                    }
                }
                if (addresses == 1) return takeOnlyAddress();
                SHOW_CONTACT(0);
                return again(WHICH_ADDRESS);
            }
            BLOCK(WHICH_ADDRESS)
            {
                FETCH_CONTACT((atWork), Com_Contacts_GetAddressNumberCount, number(SLOT_CONTACT), WORK_ADDRESS);
                // Asking for the type helps only if exactly one address is at work and no type is
                // known yet. With none or two at work, the answer "work" would not single one out,
                // so the number is asked for.
                if (atWork != 1 || number(SLOT_ADDRESS_TYPE)) return again(WHICH_NUMBER);
                // Set before listening, because whichAddress() picks the help by it.
                setFlag(dyn_Com_ContactNavigate_Ask_AddressType, 1);
                return again(FB_CONTACT_NAVIGATE_PROMPT);
            }
            BLOCK(FB_CONTACT_NAVIGATE_PROMPT)
            {
                PROMPT(TXT_WHICH_ADDRESS_TYPE);
                return listen(whichAddress());
            }
            BLOCK(WHICH_NUMBER)
            {
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                if (!name.empty())
                {
                    FETCH((language), HMI_Language_Get);
                    PROMPT(TXT_CONTACT_HAS_ADDRESSES, "sds_contactname", spoken(name), "sds_relation", Text{}, "sds_number",
                           Convert2String(addresses, language & 0xff));
                }
                // Makes ANNOUNCE use the short text later, so the name is not said a second time.
                setFlag(dyn_Contact_already_prompted, 1);
                setFlag(dyn_Com_ContactNavigate_Ask_AddressNumber, 1);
                PROMPT(TXT_WHICH_ADDRESS_NUMBER);
                return again(NUMBER_LISTEN);
            }
            // A block of its own, so that onProcessSlotInput can return here after a wrong number
            // without the question being repeated.
            BLOCK(NUMBER_LISTEN) return listen(whichAddress());

            // The address is missing. Shall it be added?
            BLOCK(ADDRESS_MISSING)
            {
                if (coded(CODING_NAV_DEST_INPUT)) CLOSE(TXT_SHORT_ACK);
                // A contact can be full and still lack the type: if all its addresses are at work
                // and "home" was asked for, ofType is 0, but there is no room for another. So this
                // is checked before the offer.
                if (addresses == MOST_ADDRESSES) CLOSE(TXT_TWO_ADDRESSES_ALREADY);
                PROMPT(TXT_ADD_ADDRESS_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Negate, again(DO_NOT_ADD)}, {intent::Gen_Confirm, again(ADD_ADDRESS)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO_QUESTION}, {2, TXT_YES_NO_QUESTION}},
                });
            }
            BLOCK(DO_NOT_ADD) FINISH();
            BLOCK(ADD_ADDRESS)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_CONTACT_DETAILS, EDIT, 0, HMI_GC_CONTACT_EDITING);
                // With this coding the dialog ends once the entry of a new address has been opened
                // on the screen. Otherwise the address is asked for by voice.
                if (coded(CODING_NAV_REGION_CN))
                {
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_CONTACT_EDITING, NEW_ADDRESS_CN, number(SLOT_CONTACT));
                    CLOSE(TXT_SHORT_ACK);
                }
                SWITCH_INPUT(Nav_AddressInput_ECEUS_SwitchToDestinationInput, WHOLE_ADDRESS, CITY);
                // A flag left set from adding a home address would make the later blocks save this
                // one as home without asking, and end after saving instead of going on to
                // guidance.
                clearFlags(dyn_Com_Contactbook_AddHomeAddress, dyn_Nav_OnlinePOI_SetasViaDestination);
                return toAsk(dialog::Nav_SetDestinationByAddress);
            }

            // The address is entered. It is saved as that of the contact's home or work.
            BLOCK(FB_CONTACT_NAVIGATE_ADDRESSES)
            {
                // The type is asked for only if nothing else tells it. A type from the request is
                // still in its slot, and the flag stands for home.
                if (count(SLOT_ADDRESS_TYPE)) return to(PRE_ACTION, SAVE_ADDRESS);
                if (flag(dyn_Com_Contactbook_AddHomeAddress)) return again(SAVE_HOME_ADDRESS);
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_WORK_ADDRESS_TYPE, TXT_PAD_HOME_ADDRESS_TYPE, 0, 0);
                PROMPT(TXT_WHICH_ADDRESS_TYPE);
                Listening answers = whichAddress();
                // Replaces just the answers and keeps groups and help. The type now belongs to an
                // address to be saved, so it goes to onPreAction; onProcessSlotInput would look
                // for an existing address of that type.
                answers.intents = {{intent::Nav_SetDestinationByContact_AddressTypeSlot, to(PRE_ACTION)},
                                   {intent::Gen_NewEntry, again(FB_CONTACT_NAVIGATE_ADDRESSES)}};
                return listen(answers);
            }
            BLOCK(SAVE_WORK_ADDRESS)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_CONTACT_ADDRESSES, AS_WORK, 0, 708, HMI_GC_CONTACT_EDITING);
                // Kept for SAVE, which says it only if adding the address was the whole task.
                saved = TXT_WORK_ADDRESS_SAVED;
                return again(SAVE);
            }
            BLOCK(SAVE_HOME_ADDRESS)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_CONTACT_ADDRESSES, AS_HOME, 0, 708, HMI_GC_CONTACT_EDITING);
                saved = TXT_DESTINATION_ACCEPTED;
                return again(SAVE);
            }
            BLOCK(SAVE)
            {
                REQUEST(Gen_Timer_Wait, 1);
                REQUEST(Com_Contacts_EditingView_SaveContact);
                TRY(Gen_Timer_Wait, 2);
                // With the flag, adding the address was the goal: it is confirmed and the dialog
                // ends. The flag is reset so that the next address added on the way to guidance
                // does not end here too.
                if (flag(dyn_Com_Contactbook_AddHomeAddress))
                {
                    PROMPT(int(saved));
                    setFlag(dyn_Com_Contactbook_AddHomeAddress, 0);
                    FINISH();
                }
                // Lets onPostAction start guidance at once, instead of selecting the address among
                // the details.
                setFlag(dyn_Com_Contactbook_AskNavigateContact, 1);
                setFlag(dyn_Nav_OnlinePOI_SetasViaDestination, 0);
                TAKE_SELECTED_CONTACT(); // He may have been opened by hand.
                // Everything is counted afresh, as addresses dates from before the save. For a
                // contact that had none, the count goes from 0 to 1, and takeOnlyAddress() leads
                // on to guidance.
                return again(FB_ENTRY);
            }
        }
    }

    // Starts guidance, or selects the address among the contact's details. The dialog of the screen that follows goes on.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool valid;
        static int screen, line;
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((valid), Com_Contacts_Check_AddressValid, number(SLOT_CONTACT), number(SLOT_ADDRESS_TYPE),
                      number(SLOT_ADDRESS_NUMBER));
                // Guidance starts directly only if the address is valid and the flag asks for it.
                // In all other cases the address is selected on the screen, as a user would do by
                // hand.
                return again(valid && flag(dyn_Com_Contactbook_AskNavigateContact) ? START : SELECT_ADDRESS);
            }
            BLOCK(START)
            {
                ASK(Com_Contacts_StartGuidance, number(SLOT_CONTACT), number(SLOT_ADDRESS_TYPE),
                    number(SLOT_ADDRESS_NUMBER));
                CHECK_CONTACT();
                WAIT_FOR_CHANGE(5);
                FETCH_SCREEN(screen);
                // These two popups still need a decision, so guidance is not announced yet. Just
                // the contact is named, and FOLLOW_SCREEN passes on to the dialog that handles the
                // popup.
                if (screen != HMI_GC_OVERWRITE_TRIP_POPUP && screen != HMI_GC_GUIDANCE_QUESTION_POPUP)
                    return again(ANNOUNCE);
                ANNOUNCE_CONTACT(name);
                return again(FOLLOW_SCREEN);
            }
            BLOCK(ANNOUNCE)
            {
                // The name was already said with the question for the number.
                if (flag(dyn_Contact_already_prompted))
                    PROMPT(TXT_GUIDANCE_TO_ADDRESS);
                else
                {
                    FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                    if (name.empty())
                        PROMPT(destination(name));
                    else
                        PROMPT_AS(SPOKEN_CONTACT, destination(name), "sds_contactname", name);
                }
                // Cleared after the prompt, not before: the name is fetched by SLOT_CONTACT, and
                // destination() reads SLOT_ADDRESS_TYPE.
                clear(SLOT_CONTACT, SLOT_RELATION, SLOT_ADDRESS_TYPE);
                FETCH_SCREEN(screen);
                // On these screens the announcement was the last step. FOLLOW_SCREEN would lead on
                // to Nav_RouteGuidanceOn instead.
                if (screen == HMI_GC_MAP || screen == HMI_GC_NAV_AFTER_DEST) FINISH();
                return again(FOLLOW_SCREEN);
            }
            BLOCK(SELECT_ADDRESS)
            {
                ANNOUNCE_CONTACT(name);
                // Turns type and number into the line on the details screen, which the button
                // needs. Lines count from 1, so a smaller value means that there is nothing to
                // select.
                FETCH((line), Com_Contacts_GetAddressIndex, number(SLOT_CONTACT), number(SLOT_ADDRESS_TYPE),
                      number(SLOT_ADDRESS_NUMBER));
                if (line < 1) CLOSE(TXT_NOT_POSSIBLE_NOW);
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_CONTACT_DETAILS, ADDRESS, line);
                // The new screen needs time to appear. Read at once, the screen could still be the
                // contact's details, which FOLLOW_SCREEN does not know.
                WAIT_FOR_CHANGE(5);
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_MAP) return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                return again(FOLLOW_SCREEN);
            }
            BLOCK(FOLLOW_SCREEN)
            {
                // Read again, because the screen may have changed while the contact was being
                // announced.
                FETCH_SCREEN(screen);
                // On these screens the address has been taken over and no other dialog has to
                // follow, so this one ends with a confirmation.
                if (isOneOf(screen, 1934, 1587, HMI_GC_DEST_ENTRY_SCREEN, HMI_GC_DEST_ENTRY_CN, 2238))
                    CLOSE(TXT_ADDRESS_TAKEN);
                switch (screen)
                {
                    case HMI_GC_GUIDANCE_MAP: return to(dialog::Nav_Map_Guidance, PRE_ACTION);
                    case HMI_GC_DESTINATION_DETAILS: return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
                    case HMI_GC_GUIDANCE_QUESTION_POPUP: return to(dialog::Nav_Popup_GuidanceQuestion, PRE_ACTION);
                    case HMI_GC_MAP:
                    case HMI_GC_NAV_AFTER_DEST:
                    case HMI_GC_OVERWRITE_TRIP_POPUP: return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                    case HMI_GC_DEST_ENTRY_SCREEN_2:
                        // Enters at the question whether to start guidance, not at the beginning
                        // as for the other screens of this dialog.
                        return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION, FB_GUIDANCE_START_QUESTION);
                }
                // Reached for a screen that has no case above, which is treated as a failure.
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Navigate)
} // namespace Speech
