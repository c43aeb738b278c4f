/*
 * Turns a spoken name, relation or form of address into one contact, and passes it to calling,
 * messages, navigation or a relation, or shows it with an offer. onPreAction checks that contacts
 * can be used and sorts what was heard, onProcessSlotInput chooses among the candidates, and
 * onDefault acts on SLOT_CONTACT or asks for a name. onPTT and onControl join in with whatever the
 * screen shows. The purpose lies in flags that must be set before the search begins, and the
 * candidates stay in SLOT_RECOG_CONTACT until one is taken.
 */
#include "speechdialog/common/candidates.h"
#include "speechdialog/common/numbers.h"
#include "speechdialog/common/phone.h"
#include "speechdialog/common/relations.h"

namespace Speech
{
using namespace block::Com_Contacts_Show;

// The contact search: finds the contact that the driver names, and hands it to whoever it is for. Other dialogs begin it
// with the words in contacts.h.
class CDLGSTATE_Com_Contacts_Show : public CDLGSTATE_DEFAULT
{
    // Answers to Com_Contacts_Check_List_Available that get a prompt of their own in onPreAction.
    enum
    {
        RESULT_NOT_READY = 6,
        RESULT_NO_CONTACTS = 37,
    };

    // Ties chooseCandidate to the blocks of onProcessSlotInput: a correction starts a new search,
    // and a rejection first passes FB_RELATION_DELETE. That method sets the count before it goes
    // to the candidate blocks, and reads the index when an entry is taken.
    Candidates m_contacts{.heard = SLOT_RECOG_CONTACT,
                          .correction = FB_NEW_SEARCH,
                          .search = Search::contact,
                          .rejected = again(FB_RELATION_DELETE),
                          .question = BEST_CONTACT_QUESTION};
    // Tells in onProcessSlotInput whether the heard part of a number leaves just one number of the
    // contact.
    NumberChoice m_numbers{ContactPurpose::calling};
    // 0 stands for nobody. onControl compares the contact on display with it to tell a choice from
    // a step back.
    int m_covered = 0; // by the list: "back" leads to this contact, who has not been chosen

    // The list of numbers for a message counts too, as it belongs to a single contact.
    static bool showsOne(int screen) { return showsContact(screen) || screen == HMI_GC_MESSAGE_PHONE_LIST; }

    // Whether the driver has left the list without choosing the contact that is on display now. Of a list that was not kept,
    // only the head unit knows the entries.
    bool hasOnlyGoneBack() const
    {
        // With 11, 12 and 13 heard and 7 covered, 12 on display has been chosen. If 7 is on
        // display, the driver has gone back, and 40 was not in the list, so it was not chosen from
        // it either. Without heard contacts only m_covered decides, and with no contact on display
        // the answer is no.
        const int shown = number(SLOT_CONTACT);
        const bool listed = !count(SLOT_RECOG_CONTACT) || holds(SLOT_RECOG_CONTACT, shown);
        return shown && (shown == m_covered || !listed);
    }

    // "Mr Wang"
    bool formOfAddressHeard() const
    {
        return number(SLOT_RECOG_RELATION_PREFIX) > 0 || number(SLOT_RECOG_RELATION_SUFFIX) > 0;
    }
    // Asks for what has been taken over, not for what was just heard. The form of address has to
    // last until somebody has been found for it, while the heard slots are emptied in between.
    bool hasFormOfAddress() const { return number(SLOT_RELATION_PREFIX) > 0 || number(SLOT_RELATION_SUFFIX) > 0; }

    // Whether the driver has named a relation for which a contact was looked for.
    bool hasNewRelation() const
    {
        // The flag says that a relation is to be set, the slots say which one. Without either
        // there is nothing to hand to the relation dialog.
        return flag(dyn_Com_Contactbook_AskSetRelation) && (number(SLOT_RELATION) > 0 || hasFormOfAddress());
    }

    // Whoever is chosen from a list is called or written to as the list says, also if the driver has looked for somebody
    // else since.
    void resumeSearchOn(int list)
    {
        if (list == HMI_GC_CONTACT_CANDIDATES) return; // for any purpose
        const bool writes = list == HMI_GC_SMS_CONTACT_LIST || list == HMI_GC_EMAIL_CONTACT_LIST;
        const bool calls = list == HMI_GC_CALL_CONTACT_LIST;
        // A new search begins only if the purpose differs. If a call is wanted but the list is
        // HMI_GC_SMS_CONTACT_LIST, writes is true and calls is false, so the purpose becomes a
        // message. If the flags already say message, nothing is touched. A list for neither
        // purpose means showing.
        if (flag(dyn_Com_Contactbook_AskSendMessage) != writes || flag(dyn_Com_Contactbook_AskCallContact) != calls)
            searchContactFor(writes ? ContactPurpose::message : calls ? ContactPurpose::calling : ContactPurpose::showing);
    }

    void takeContact(int position)
    {
        // Positions count from 1, and the slots run side by side: for position 3 the contact, its
        // number type and its type query all come from entry 3. The beginning and end of the
        // number were said once for all candidates, so they are copied without a position.
        copy(SLOT_RECOG_CONTACT, SLOT_CONTACT, position);
        clear(SLOT_CONTACT_NAME);
        // Only a type that was heard replaces the known one. A type from an earlier step stays
        // otherwise.
        if (number(SLOT_RECOG_NUMBER_TYPE, position) > 0) copy(SLOT_RECOG_NUMBER_TYPE, SLOT_NUMBER_TYPE, position);
        copy(SLOT_RECOG_TYPE_QUERY, SLOT_TYPE_QUERY, position);
        copy(SLOT_RECOG_NUMBER_PREFIX, SLOT_NUMBER_PREFIX);
        copy(SLOT_RECOG_NUMBER_SUFFIX, SLOT_NUMBER_SUFFIX);
        set(SLOT_LIST_LINE, position);
    }

    // Leaves SLOT_RELATION alone, so that the relation can go to another contact when this one was
    // wrong.
    void forgetContact()
    {
        forgetHeard();
        forgetNumberSaid();
        clear(SLOT_CONTACT);
    }
    // Forgets the relation as well, for a start from nothing.
    void forgetSearch()
    {
        forgetContact();
        clear(SLOT_RELATION);
    }

public:
    // Goes on with what the screen shows: a contact, all contacts, or the candidates of a search.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, since the value has to outlive a single call of the method.
        static int screen;
        const auto showAgain = [this]
        {
            const bool nameAsked = flag(dyn_Com_ContactSearch_AskContactName);
            searchContactFor(ContactPurpose::showing);
            setFlag(dyn_Com_ContactSearch_AskContactName, nameAsked); // "Correct" still leads back to that question.
        };
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_CONTACT_DETAILS)
                {
                    // Comes before the contact is taken from the screen, because searchContactFor
                    // forgets the one in SLOT_CONTACT.
                    showAgain();
                    TAKE_SELECTED_CONTACT();
                    return to(DEFAULT, FB_CALL_OFFER_LISTEN);
                }
                if (screen == HMI_GC_CONTACTS || screen == HMI_GC_CONTACTS_2)
                {
                    showAgain();
                    return to(DEFAULT, WHICH_CONTACT_LISTEN);
                }
                if (number(SLOT_CONTACT)) // Nobody has been chosen from this list yet, and the number was said of another.
                {
                    // Whoever says "back" comes from a contact of this list.
                    if (flag(dyn_Sys_PTT_Pressed)) m_covered = number(SLOT_CONTACT);
                    // The old contact must go, or onDefault would take him as chosen and never ask
                    // about the list.
                    clear(SLOT_CONTACT);
                    forgetNumberSaid();
                }
                resumeSearchOn(screen);
                // A list that was not kept leaves no candidates here. A line can still be chosen
                // from it: takeContact then finds no contact, and onDefault learns from the screen
                // who it is.
                FETCH_KEPT(SLOT_RECOG_CONTACT, screen);
                set(SLOT_LIST_SCREEN, screen);
                return to(PROCESS_SLOTINPUT, FB_NBEST_LISTEN);
            }
        }
    }

    // The driver may have chosen by hand. If not, he goes on without speaking.
    CSpeechDlgCmd onControl(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                ASK(HMI_GraphicalContext_WaitForChange_Timeout, 2);
                // No change is an ordinary outcome here, so it is sorted out before CHECK() looks
                // at the result.
                if (resultCode() == RESULT_NO_CHANGE) FINISH();
                CHECK();
                FETCH_SCREEN(screen);
                if (showsOne(screen))
                {
                    TAKE_SELECTED_CONTACT();
                    if (hasOnlyGoneBack())
                    {
                        // Remembered first, since the new search below empties SLOT_CONTACT and
                        // the contact is put back from here. If the driver wanted to call somebody
                        // and goes back to the details of 7, then 7 is shown without a purpose and
                        // not called.
                        m_covered = number(SLOT_CONTACT);
                        if (screen != HMI_GC_CONTACT_DETAILS) return to(dialogOf(screen), DEFAULT); // which number?
                        searchContactFor(ContactPurpose::showing);                                  // forgets him
                        set(SLOT_CONTACT, m_covered);
                    }
                    // The relation is dealt with before the contact is used for anything else.
                    if (hasNewRelation()) DETOUR(dialog::Com_Relations_Set, DEFAULT);
                }
                else if (!flag(dyn_Com_Contactbook_AskSendMessage) ||
                         !isOneOf(screen, HMI_GC_EMAIL_ACCOUNTS, HMI_GC_EMAIL, HMI_GC_SMS, 1536))
                    FINISH(); // nobody has been chosen
                // For a message this is also reached without a contact, when the choice by hand
                // has already led to the accounts or to the message itself. WRITE then goes by the
                // screen.
                return to(DEFAULT, FB_WAIT_FOR_CONTEXT);
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool isOwnCard, contactsShown;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                // Only this way in sets the purpose to showing. The answer to WHICH_CONTACT_LISTEN
                // enters at HEARD_CONTACT and keeps the purpose for which the name was asked, such
                // as a call.
                searchContactFor(ContactPurpose::showing);
                return again(HEARD_CONTACT);
            }
            BLOCK(FB_ACTIVATE_RECOG_SLOTS)
            {
                HEAR(intent::Phone_ShowContactSlot);
                return again(HEARD_CONTACT);
            }
            BLOCK(HEARD_CONTACT)
            {
                ADD_OWN_CARD(isOwnCard, intent::Nav_ShowHomeaddress, intent::Phone_ShowContactSlot);
                // The driver's own card has a dialog of its own, so it never gets into the choice
                // among contacts.
                if (isOwnCard) return to(dialog::Com_Contacts_Home_Show, PRE_ACTION);
                FETCH((contactsShown), HMI_GraphicalContext_InParentList, HMI_GC_CONTACTS);
                // With the contacts already on display, the checks and the request for that screen
                // are left out, and what was heard is gone through at once.
                return to(PRE_ACTION, contactsShown ? FB_TAKE_RECOG_SLOT : FB_ENTRY);
            }
        }
    }

    // Makes sure that there are contacts, and a phone if it takes one. Then goes through what was heard.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_CONTACTS_FROM_ACTIVATION_BUTTON)
            {
                // The purpose is set before the checks, because they depend on it: showing needs
                // neither permission to call nor a phone.
                searchContactFor(ContactPurpose::showing);
                return again(FB_CALL_ALLOWED_CHECK);
            }
            BLOCK(FB_ENTRY, FB_CALL_ALLOWED_CHECK)
            {
                // Whether calling is allowed is settled before a phone is asked for, so nobody has
                // to connect one for a call that is refused anyway.
                if (flag(dyn_Com_Contactbook_AskCallContact) && !callingAllowed()) CLOSE(TXT_CALLING_NOT_ALLOWED);
                if (flag(dyn_Com_Contactbook_AskCallContact) || flag(dyn_Com_Contactbook_AskSendMessage)) REQUIRE_PHONE();
                ASK(Com_Contacts_Check_List_Available);
                // These two results have their own prompts, so they are taken out before CHECK()
                // deals with the rest.
                if (resultCode() == RESULT_NOT_READY) CLOSE(TXT_NOT_READY);
                if (resultCode() == RESULT_NO_CONTACTS) CLOSE(TXT_LIST_EMPTY);
                CHECK();
                // The order counts: a message leaves the screen as it is, even if entries were
                // named. Named entries are taken next, and only what remains goes on to the list
                // of contacts.
                if (flag(dyn_Com_Contactbook_AskSendMessage)) return again(FB_TAKE_RECOG_SLOT);
                if (count(SLOT_RECOG_ENTRY_ID)) return to(PROCESS_SLOTINPUT, FB_NBEST_TAKE_NAMED);
                return again(FB_CONTACTS_FROM_CHECK);
            }
            BLOCK(FB_CONTACTS_FROM_CALL)
            {
                // The contact and relation of the call before must not take part in the new
                // search.
                forgetSearch();
                return again(FB_CONTACTS_FROM_CHECK);
            }
            BLOCK(FB_CONTACTS_FROM_CHECK)
            {
                // A contact heard for a call needs no list behind it, as he may be handed on at
                // once. In all other cases the contacts are put on the screen first, also as the
                // background for the question.
                if (!number(SLOT_RECOG_CONTACT) || !flag(dyn_Com_Contactbook_AskCallContact))
                    REQUEST(HMI_GraphicalContext_Set, HMI_GC_CONTACTS, 0, 0);
                return again(FB_TAKE_RECOG_SLOT);
            }

            BLOCK(FB_TAKE_RECOG_SLOT)
            {
                if (flag(dyn_Com_Contactbook_AskSetRelation))
                {
                    REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_RELATION, "");
                    // The relation is known by now and only its contact is wanted. Without one the
                    // question is put again, and with one the code goes on to the choice below.
                    if (!number(SLOT_RECOG_CONTACT)) return to(DEFAULT, FB_CONTACT_RELATION_SHOW);
                }
                else if (flag(dyn_SpeechLanguage_CN) && !number(SLOT_RECOG_CONTACT) && formOfAddressHeard())
                {
                    // Nobody is known by it yet. The last name was said with it.
                    copy(SLOT_RECOG_RELATION_PREFIX, SLOT_RELATION_PREFIX);
                    copy(SLOT_RECOG_RELATION_SUFFIX, SLOT_RELATION_SUFFIX);
                    // Together with the form of address taken over above, this makes
                    // hasNewRelation true, so the contact who is named next gets it.
                    setFlag(dyn_Com_Contactbook_AskSetRelation, 1);
                    REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_RELATION_PREFIX, "");
                    REQUEST(Gen_Search_Result_Filter, SLOT_RECOG_RELATION_SUFFIX, "");
                    move(SLOT_RECOG_NUMBER_TYPE, SLOT_NUMBER_TYPE);
                    // Entry 2 of the heard words is kept as the last name, which
                    // FB_CONTACT_RELATION_SHOW reads out. It has to be copied before the words are
                    // cleared.
                    copy(SLOT_RECOG_CONTACT_WORDS, SLOT_CONTACT_LAST_NAME, 2);
                    clear(SLOT_RECOG_CONTACT_WORDS);
                    return to(DEFAULT, FB_CONTACT_RELATION_SHOW);
                }
                if (number(SLOT_RECOG_RELATION) > 0)
                {
                    // Moved, not copied: HAND_ON_CONTACT leads through this block again and must
                    // not find the same relation a second time.
                    move(SLOT_RECOG_RELATION, SLOT_RELATION);
                    return to(PROCESS_SLOTINPUT, HEARD_RELATION);
                }
                if (count(SLOT_RECOG_CONTACT)) clear(SLOT_CONTACT); // Whoever is on display is not meant.
                REQUEST(Gen_Search_Result_Filter, true, SLOT_RECOG_CONTACT, "");
                REQUEST(Gen_Search_Result_Filter, true, SLOT_RECOG_CONTACT, 0);
                // Counted after both filter runs. With nothing left, onDefault decides: a contact
                // already in SLOT_CONTACT is used, a relation leads to the question who has it,
                // and otherwise a name is asked for. This is also how a chosen contact gets from
                // HAND_ON_CONTACT to onDefault.
                return count(SLOT_RECOG_CONTACT) ? to(PROCESS_SLOTINPUT) : to(DEFAULT);
            }
        }
    }

    // Chooses among the contacts that were heard.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, ownCard, numbers;
        static Text name;
        FLOW(step)
        {
            BLOCK(HEARD_RELATION)
            {
                // Contacts that came with the relation are chosen from like any others. Only the
                // office is looked up here if none came.
                if (number(SLOT_RECOG_CONTACT)) return again(FB_ENTRY);
                if (number(SLOT_RELATION) == RELATION_OFFICE)
                {
                    // Emptied first, so that only the contact of the relation can be in the slot
                    // afterwards.
                    clear(SLOT_RECOG_CONTACT);
                    REQUEST(Com_Contacts_Relation_Get, RELATION_OFFICE, SLOT_RECOG_CONTACT);
                    if (number(SLOT_RECOG_CONTACT)) return again(FB_ENTRY);
                    if (flag(dyn_Com_Contactbook_AskCallContact))
                    {
                        FETCH((ownCard), Com_Contacts_Home_GetContactID);
                        // The variable is static and is filled only if there is an own card.
                        // Without the 0, a count from an earlier call could pass for a work
                        // number.
                        numbers = 0;
                        if (ownCard) FETCH_CONTACT((numbers), Com_Contacts_GetPhoneNumberCount, ownCard, WORK_NUMBER);
                        if (numbers > 0)
                        {
                            // The office is now the work number on the driver's own card. The
                            // relation and the name no longer fit that contact, so they go before
                            // the call dialog takes over.
                            clear(SLOT_RELATION, SLOT_CONTACT_NAME);
                            set(SLOT_NUMBER_TYPE, WORK_NUMBER);
                            set(SLOT_CONTACT, ownCard);
                            return to(dialog::Com_Contacts_Call, PRE_ACTION);
                        }
                    }
                }
                // The number that was said along with the relation is kept until its contact has
                // been found.
                takeHeardNumber();
                return to(DEFAULT, FB_CONTACT_RELATION_SHOW);
            }

            BLOCK(FB_ENTRY)
            {
                // One contact is taken without a question, two lead to a question about the first,
                // and more are offered as a list.
                m_contacts.count = count(SLOT_RECOG_CONTACT);
                if (m_contacts.count == 1)
                {
                    // From here on a correction leads to FB_NEW_SEARCH, as set in m_contacts.
                    expectCorrection(m_contacts);
                    // Has to come before the next line, which clears the type query that
                    // takeContact copies.
                    takeContact(1);
                    clear(SLOT_RECOG_TYPE_QUERY, SLOT_RECOG_RELATION);
                    if (hasNewRelation()) DETOUR(dialog::Com_Relations_Set, DEFAULT);
                    if (flag(dyn_Com_Contactbook_AskCallContact))
                    {
                        FETCH_SCREEN(screen);
                        if (screen == HMI_GC_CALL_CONTACT_LIST) LIST_CONTACTS(screen); // It has him alone from now on.
                        // In this case the call dialog settles which number is meant. Only with a
                        // part of the number in Chinese is it looked at here.
                        if (!flag(dyn_SpeechLanguage_CN) || !partOfNumberSaid())
                            return to(dialog::Com_Contacts_Call, PRE_ACTION, FB_CALL_FROM_CONTACTS);

                        // He has said a part of the number, too.
                        TRY(Com_Contacts_ShowDetails, number(SLOT_CONTACT), 1);
                        FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                        FILTER_NUMBERS(ALL_NUMBER_TYPES);
                        COUNT_NUMBERS(m_numbers);
                        // If the part fits one of the contact's three numbers, the driver is asked
                        // whether to call it. If it fits none or two, the call dialog sorts it
                        // out.
                        if (m_numbers.count != 1) return to(dialog::Com_Contacts_Call, PRE_ACTION, FB_CALL_FROM_CONTACTS);
                        PROMPT(TXT_ONE_NUMBER_FITS);
                        PROMPT_AS(SPOKEN_CONTACT, TXT_CALL_HEARD_CONTACT_QUESTION, "sds_contact", name);
                        // The question has named the contact, so WRITE and ANNOUNCE do not name
                        // him again.
                        setFlag(dyn_Contact_already_prompted, 1);
                        return again(ONE_NUMBER_LISTEN);
                    }
                }
                if (m_contacts.count > 1)
                {
                    FETCH_SCREEN(screen);
                    if (!listsContacts(screen)) m_covered = 0;
                    // The list is about to cover the contact on display, and "back" will lead to
                    // him. If a list was on display already, m_covered keeps its value, because
                    // the same contact still lies beneath. From any other screen there is nobody
                    // to go back to.
                    if (showsOne(screen)) ASK_FOR((m_covered), Com_Contacts_GetCurrentlySelectedContact);
                }
                LIST_CONTACTS(number(SLOT_LIST_SCREEN));
                // A single contact gets here only if he is not to be called, since every path for
                // a call has returned above.
                if (m_contacts.count == 1)
                {
                    setFlag(dyn_Contact_already_prompted, 0);
                    // Cleared only after LIST_CONTACTS, as the candidates are in this slot.
                    // onDefault goes on with SLOT_CONTACT and the line, both set by takeContact.
                    clear(SLOT_RECOG_CONTACT);
                    return to(DEFAULT);
                }
                // With two, the first is offered by name and a yes is enough. With three, such a
                // question would more often miss, so the list is read from instead.
                if (m_contacts.count != 2) return again(FB_NBEST_VOICEPAD_TEXTS);
                VOICE_PAD(TXT_PAD_SELECT_LINE, TXT_PAD_YES, TXT_PAD_CORRECT);
                return again(BEST_CONTACT_QUESTION);
            }
            BLOCK(ONE_NUMBER_LISTEN)
            {
                VOICE_PAD(TXT_PAD_YES, TXT_PAD_NO, TXT_PAD_CORRECT);
                // A no counts as a correction, because there is only this contact to offer. A yes
                // goes through HAND_ON_CONTACT to onDefault, which still finds the call as the
                // purpose.
                return listen({
                    .intents = {{intent::Gen_Correct, again(FB_NEW_SEARCH)},
                                {intent::Gen_NewEntry, again(FB_NEW_SEARCH)},
                                {intent::Gen_Negate, again(FB_NEW_SEARCH)},
                                {intent::Gen_Confirm, again(HAND_ON_CONTACT)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::NAVIGATION_DESTINPUT_CONTINUE, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_CALL_CONTACT}},
                });
            }

            BLOCK(BEST_CONTACT_QUESTION)
            {
                // Without a position the slot gives its first entry, the same one that
                // FB_SINGLE_CANDIDATE_TAKE takes.
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_RECOG_CONTACT));
                PROMPT(TXT_SINGLE_CANDIDATE_QUESTION, "sds_entry_one", spoken(name));
                return again(FB_SINGLE_CANDIDATE_LISTEN);
            }
            BLOCK(FB_SINGLE_CANDIDATE_TAKE)
            {
                // The question before has already named him.
                setFlag(dyn_Contact_already_prompted, 1);
                takeContact(1);
                return again(HAND_ON_CONTACT);
            }
            BLOCK(FB_RELATION_DELETE) // A form of address that has led to the wrong contact is forgotten.
            {
                // Beginning and end are deleted apart, each with 0 in the place of the other, so
                // that one goes even if the other was not heard.
                if (number(SLOT_RECOG_RELATION_PREFIX) > 0)
                    TRY(Com_Contacts_Relation_Delete, 0, number(SLOT_RECOG_RELATION_PREFIX), 0);
                if (number(SLOT_RECOG_RELATION_SUFFIX) > 0)
                    TRY(Com_Contacts_Relation_Delete, 0, 0, number(SLOT_RECOG_RELATION_SUFFIX));
                return again(FB_NBEST_TEXTS);
            }
            BLOCK(FB_NBEST_TAKE_INDEXED)
            {
                takeContact(m_contacts.index);
                // The first entry may have been named in BEST_CONTACT_QUESTION, so the flag stays
                // as it is. The others have not been named there and are still to be announced.
                if (m_contacts.index > 1) setFlag(dyn_Contact_already_prompted, 0);
                if (!number(SLOT_CONTACT)) return to(DEFAULT, FB_WAIT_FOR_CONTEXT); // the list tells who it is
                // If "Mr Wang" was heard and entry 3 is chosen, the flag makes hasNewRelation true
                // and the contact gets the form of address. With entry 1 or 2 the flag is left
                // alone.
                if (m_contacts.index > 2 && hasFormOfAddress()) setFlag(dyn_Com_Contactbook_AskSetRelation, 1);
                return again(HAND_ON_CONTACT);
            }
            BLOCK(HAND_ON_CONTACT)
            {
                // Without this, FB_TAKE_RECOG_SLOT would find the old candidates, clear the chosen
                // contact and begin the choice again.
                forgetHeard();
                if (hasNewRelation()) DETOUR(dialog::Com_Relations_Set, DEFAULT);
                return to(PRE_ACTION, FB_TAKE_RECOG_SLOT);
            }
            BLOCK(FB_NEW_SEARCH)
            {
                // The relation is spared at first, because the condition below decides whether the
                // next contact still needs it.
                forgetContact();
                // Another contact gets the relation.
                if (flag(dyn_Com_Contactbook_SetNewRelation) || flag(dyn_Com_Contactbook_AskSetRelation))
                    return to(PRE_ACTION);
                clear(SLOT_RELATION);
                // Where a name was asked for, a correction leads back to that question. Otherwise
                // the driver named the contact of his own accord and returns to the main
                // selection.
                if (flag(dyn_Com_ContactSearch_AskContactName) || flag(dyn_SpeechLanguage_CN)) return to(PRE_ACTION);
                return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
            }
            BLOCK(FB_NBEST_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_contacts);
        }
    }

    // Hands the contact to whoever it is for. Without a purpose, it is shown, and what it has is offered.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, since the values have to outlive a single call of the method.
        static int screen, addresses, numbers;
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // A contact goes before a relation: once he is known, the relation is no longer a
                // question. With neither, a name is asked for.
                if (number(SLOT_CONTACT)) return again(FB_WAIT_FOR_CONTEXT);
                if (number(SLOT_RELATION) > 0) return again(FB_CONTACT_RELATION_SHOW);
                return again(WHICH_CONTACT);
            }
            BLOCK(FB_WAIT_FOR_CONTEXT)
            {
                FETCH_SCREEN(screen);
                // The list is still on display, so the line has been chosen by voice but not on
                // the screen. After a choice by hand the screen has moved on, and nothing must be
                // selected again.
                if (screen == number(SLOT_LIST_SCREEN))
                {
                    if (flag(dyn_Com_Contactbook_AskCallContact) && number(SLOT_CONTACT))
                    {
                        ASK_FOR((numbers), Com_Contacts_NBest_PhoneNumberCount_Get, number(SLOT_LIST_LINE));
                        CHECK_SHOWN_CONTACT();
                        // With one number there is nothing to choose, so the call goes ahead
                        // without opening the entry. With two, the line is selected below and the
                        // call dialog asks.
                        if (numbers == 1) return to(dialog::Com_Contacts_Call, PRE_ACTION);
                    }
                    ASK(Com_Contacts_NBest_SelectEntry, number(SLOT_LIST_LINE), screen);
                    CHECK_SHOWN_CONTACT();
                    // Happens with a list that was not kept. Only the selected line tells who it
                    // is, and so a relation can be handed over no earlier than here.
                    if (!number(SLOT_CONTACT))
                    {
                        TAKE_SELECTED_CONTACT();
                        if (number(SLOT_CONTACT) && hasNewRelation()) DETOUR(dialog::Com_Relations_Set, DEFAULT);
                    }
                }
                // Stands before the check for a contact, because a message may already be past
                // him, for example on the list of accounts.
                if (flag(dyn_Com_Contactbook_AskSendMessage)) return again(WRITE);
                // Whoever is to be called may yet appear on the screen.
                if (!number(SLOT_CONTACT) && !flag(dyn_Com_Contactbook_AskCallContact)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                // The contact was sought for the relation alone, so he is neither called nor
                // shown. This is asked before the other purposes for that reason.
                if (flag(dyn_Com_Contactbook_SetNewRelation)) FINISH();
                if (flag(dyn_Com_Contactbook_AskCallContact))
                    return to(dialog::Com_Contacts_Call, PRE_ACTION, FB_CALL_FROM_CONTACTS);
                if (flag(dyn_Com_Contactbook_AskNavigateContact)) return to(dialog::Com_Contacts_Navigate, DEFAULT);
                REQUIRE(!flag(dyn_Com_AddContactToRoute));
                return again(ANNOUNCE);
            }

            BLOCK(WRITE)
            {
                if (number(SLOT_CONTACT) && !flag(dyn_Contact_already_prompted)) // He may have chosen by hand.
                {
                    ANNOUNCE_CONTACT(name);
                    // Without a name nothing counts as announced, and a later pass can still do
                    // it.
                    setFlag(dyn_Contact_already_prompted, !name.empty());
                }
                FETCH_SCREEN(screen);
                // The screen decides how to go on, not the contact: it shows whether an account or
                // a number is still open or the message has begun.
                if (screen == HMI_GC_EMAIL_ACCOUNTS) return to(dialog::Com_Contacts_SelectEmailAccount, DEFAULT);
                if (screen == HMI_GC_MESSAGE_PHONE_LIST) return to(dialog::Com_Contacts_SelectNumber_ForSMS, DEFAULT);
                if (screen == HMI_GC_EMAIL || screen == HMI_GC_SMS) return onToMessage();
                if (screen == 1536) CLOSE(TXT_SHORT_ACK);

                // He stays on the contact: it cannot be written to.
                FETCH_SCREEN(screen);
                // The list from which he was chosen tells what is missing: an e-mail address or a
                // number. If it was neither of the two lists, he is shown like any other contact.
                if (number(SLOT_LIST_SCREEN) == HMI_GC_EMAIL_CONTACT_LIST) CLOSE(TXT_NO_EMAIL_ADDRESS);
                if (number(SLOT_LIST_SCREEN) == HMI_GC_SMS_CONTACT_LIST) CLOSE(TXT_NO_NUMBER_FOR_MESSAGE);
                return again(SHOW);
            }

            BLOCK(ANNOUNCE)
            {
                if (!flag(dyn_Contact_already_prompted))
                {
                    FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                    if (!name.empty()) PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", spoken(name));
                }
                return again(SHOW);
            }
            BLOCK(SHOW)
            {
                FETCH_SCREEN(screen);
                // Details that are on display already are not opened a second time.
                if (screen != HMI_GC_CONTACT_DETAILS) SHOW_CONTACT(1);
                return again(FB_CONTACT_COUNTS);
            }
            BLOCK(FB_CONTACT_COUNTS)
            {
                FETCH_CONTACT((addresses), Com_Contacts_GetAddressNumberCount, number(SLOT_CONTACT), ALL_ADDRESS_TYPES);
                FETCH_CONTACT((numbers), Com_Contacts_GetPhoneNumberCount, number(SLOT_CONTACT), ALL_NUMBER_TYPES);
                // The offer follows from both counts. One address and two numbers lead to
                // OFFER_BOTH, two numbers alone to OFFER_CALL, one address alone to
                // OFFER_GUIDANCE. With neither there is nothing to offer.
                if (!addresses && !numbers) ACKNOWLEDGE();
                if (!numbers) return again(OFFER_GUIDANCE);
                return again(addresses ? OFFER_BOTH : OFFER_CALL);
            }
            BLOCK(OFFER_GUIDANCE)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_START_GUIDANCE, 0, 0, 0);
                PROMPT(TXT_START_GUIDANCE_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Confirm, to(dialog::Com_Contacts_Navigate, DEFAULT)},
                                {intent::Gen_Negate, again(FB_SHORT_MODE_ACK)}},
                    .groups = {{group::NAV_POPUP_OVERWRITETRIP, 100},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO}},
                });
            }
            BLOCK(OFFER_CALL)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, phrase::Phone_TriggerCall, 0, 0, 0);
                PROMPT(TXT_CALL_CONTACT_QUESTION);
                return listen({
                    .intents = {{intent::Gen_NewEntry, again(FB_CORRECTION_CLEAR)},
                                {intent::Gen_Confirm, again(CALL)},
                                {intent::Gen_Negate, again(FB_SHORT_MODE_ACK)},
                                {intent::Phone_SelectTypeSlot, to(dialog::Com_Contacts_Call, PROCESS_SLOTINPUT)},
                                {intent::Phone_TriggerCall, to(dialog::Com_Contacts_Call, PRE_ACTION)}},
                    .groups = {{group::QUESTION_AFTER_INPUT, 100},
                               {group::BASIC_COMMANDS, 50},
                               {group::PHONE_TYPE_DISAMBIGUATION, 50}},
                    .help = {{1, TXT_HELP_CALL_CONTACT}},
                });
            }
            BLOCK(OFFER_BOTH)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, phrase::Phone_TriggerCall, TXT_PAD_START_GUIDANCE, 0, 0);
                PROMPT(TXT_CONTACT_OFFER);
                return again(FB_CALL_OFFER_LISTEN);
            }
            BLOCK(FB_CALL_OFFER_LISTEN)
            {
                return listen({
                    .intents = {{intent::Phone_TriggerCall, again(CALL)},
                                {intent::Phone_SelectTypeSlot, to(dialog::Com_Contacts_Call, PROCESS_SLOTINPUT)}},
                    .groups = {{group::CONTACT_DETAILS, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_CONTACT_OFFER}, {2, TXT_WHICH_NUMBER_TYPE}, {3, TXT_WHICH_NUMBER}},
                });
            }
            BLOCK(CALL)
            {
                // The contact was only shown until now, so the purpose has to be changed before
                // the call dialog begins.
                setFlag(dyn_Com_Contactbook_AskCallContact, 1);
                return to(dialog::Com_Contacts_Call, PRE_ACTION);
            }
            BLOCK(FB_SHORT_MODE_ACK) CLOSE(TXT_SHORT_ACK);
            BLOCK(FB_CORRECTION_CLEAR)
            {
                // The relation goes too. With nothing left in the slots, onPreAction leads back to
                // the question for a name.
                forgetSearch();
                return to(PRE_ACTION);
            }

            BLOCK(WHICH_CONTACT)
            {
                VOICE_PAD(phrase::Phone_ShowContactSlot, phrase::Nav_ShowHomeaddress);
                // FB_NEW_SEARCH reads this flag and then comes back to this question instead of
                // the main selection.
                setFlag(dyn_Com_ContactSearch_AskContactName, 1);
                if (flag(dyn_SpeechLanguage_CN) && flag(dyn_Com_Contactbook_AskCallContact))
                    PROMPT(TXT_WHOM_TO_CALL_CN);
                else if (flag(dyn_SpeechLanguage_CN) && flag(dyn_Com_Contactbook_AskSendMessage))
                    PROMPT(TXT_WHOM_TO_WRITE_CN);
                else
                    PROMPT(TXT_WHICH_CONTACT);
                GENERIC_START();
                // This question is not about a relation. A flag left over from before would give
                // one to the next contact.
                setFlag(dyn_Com_Contactbook_AskSetRelation, 0);
                return again(WHICH_CONTACT_LISTEN);
            }
            BLOCK(FB_CONTACT_RELATION_SHOW) // Nobody has the relation yet.
            {
                // If a new relation is to be set, it is no news that nobody has it, so only the
                // question follows.
                if (!flag(dyn_Com_Contactbook_SetNewRelation))
                {
                    // The last name is needed for both forms of address, and the beginning goes
                    // before the end if both are there. Without a last name only a relation such
                    // as the office can be announced.
                    if (!text(SLOT_CONTACT_LAST_NAME).empty() && number(SLOT_RELATION_PREFIX) > 0)
                        PROMPT(TXT_NOBODY_HAS_RELATION_PREFIX, "sds_prefix",
                               withoutStops(textOf(prefixForms, number(SLOT_RELATION_PREFIX))), "sds_contact",
                               text(SLOT_CONTACT_LAST_NAME));
                    else if (!text(SLOT_CONTACT_LAST_NAME).empty() && number(SLOT_RELATION_SUFFIX) > 0)
                        PROMPT(TXT_NOBODY_HAS_RELATION_SUFFIX, "sds_suffix",
                               withoutStops(textOf(suffixForms, number(SLOT_RELATION_SUFFIX))), "sds_contact",
                               text(SLOT_CONTACT_LAST_NAME));
                    else if (number(SLOT_RELATION) > 0)
                        PROMPT(TXT_NOBODY_HAS_RELATION, "sds_relation",
                               withoutStops(textOf(relations, number(SLOT_RELATION))));
                }
                PROMPT(TXT_WHO_HAS_RELATION);
                forgetHeard(); // It is none of those who were on offer.
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CONTACTS, 0, 0);
                // Lets onPreAction treat the next answer as the contact for this relation, and
                // makes hasNewRelation true once he is found.
                setFlag(dyn_Com_Contactbook_AskSetRelation, 1);
                return again(WHICH_CONTACT_LISTEN);
            }
            BLOCK(WHICH_CONTACT_LISTEN)
            {
                m_covered = 0; // There is no list: whoever is opened by hand is meant.
                // Only for the help text, where a relation goes before a call: if both are wanted,
                // the help is about who has the relation.
                const bool forRelation = flag(dyn_Com_Contactbook_AskSetRelation);
                const bool forCall = flag(dyn_Com_Contactbook_AskCallContact);
                return listen({
                    .intents = {{intent::Nav_ShowHomeaddress,
                                 to(dialog::Com_Contacts_Home_Show, ENTERED_BY_INTENT, FB_OWN_CARD_SHOW)},
                                {intent::Phone_ShowContactSlot, to(ENTERED_BY_INTENT, HEARD_CONTACT)}},
                    .groups = {{group::CONTACTLIST, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, forRelation ? TXT_HELP_CONTACT_OF_RELATION
                                 : forCall   ? TXT_HELP_CONTACT_TO_CALL
                                             : TXT_HELP_CONTACT_NAME},
                             {2, TXT_HELP_CONTACT_NAME_2}},
                });
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Show)
} // namespace Speech
