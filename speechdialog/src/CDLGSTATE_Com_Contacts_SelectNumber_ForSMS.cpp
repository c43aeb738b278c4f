/*
 * Narrows the numbers of a contact down to the one that a text message goes to, selects it in the
 * list on the screen and goes on to the message. onDefault filters and counts, then takes the
 * number, asks for the type or a line, or reports that nothing fits. An answer with a type or a
 * part of the number comes back through onProcessSlotInput and is filtered anew. All steps share
 * m_numbers and the number slots, and onPostAction needs the line and the type that belong to the
 * list on display.
 */
#include "speechdialog/common/numbers.h"
#include "speechdialog/common/relations.h"

using Speech::Types::Utilities::Convert2String;

namespace Speech
{
using namespace block::Com_Contacts_SelectNumber_ForSMS;

// Finds out to which of the contact's numbers a text message goes.
class CDLGSTATE_Com_Contacts_SelectNumber_ForSMS : public CDLGSTATE_DEFAULT
{
    NumberChoice m_numbers{ContactPurpose::message};

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT)
            {
                TAKE_CONTACT_OF_LIST();
                // A line is one of those on display.
                TRY(Com_Contacts_NBest_PhoneList_FilterType, HMI_GC_MESSAGE_PHONE_LIST, number(SLOT_NUMBER_TYPE));
                return to(DEFAULT, FB_NUMBER_PURPOSE_SET);
            }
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
                return to(DEFAULT);
            }
        }
    }

    // Decides from the numbers that fit which one is meant, or what to ask.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so that both texts outlive a single call of the method.
        static Text name, relation;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NUMBER_TYPE_FILTER)
            {
                // The filter comes before the count, since every decision below rests on what it
                // leaves over.
                FILTER_NUMBERS(ALL_NUMBER_TYPES);
                COUNT_NUMBERS(m_numbers);
                // If a part of the number was said, that part may be what rules everything out, so
                // the list is offered again. If none was said, the contact has no number at all.
                if (!m_numbers.count) return again(partOfNumberSaid() ? FB_NUMBER_SLOTS_CLEAR : FB_NUMBER_CONTACT_DETAILS);
                if (number(SLOT_NUMBER_TYPE))
                {
                    if (!m_numbers.has(number(SLOT_NUMBER_TYPE))) return again(NO_SUCH_TYPE);
                    // With the type "mobile", no mobile number leads to NO_SUCH_TYPE above, one is
                    // taken without a question, and two or more are listed by that type.
                    if (m_numbers.of(number(SLOT_NUMBER_TYPE)) == 1) return takeOnlyNumber();
                    ASK(Com_Contacts_NBest_PhoneList_FilterType, HMI_GC_MESSAGE_PHONE_LIST, number(SLOT_NUMBER_TYPE));
                    if (resultCode() != RESULT_OK) clear(SLOT_NUMBER_TYPE); // It still shows all.
                    CHECK_SHOWN_CONTACT();
                    clear(SLOT_NUMBER_PREFIX, SLOT_NUMBER_SUFFIX); // the list shows all numbers of the type
                    return again(FB_NUMBER_LIST_TEXTS);
                }
                // A part that leaves one number settles the choice, provided that its type is
                // known. Otherwise the driver is asked below, even for a single number.
                if (partOfNumberSaid() && m_numbers.count == 1 && m_numbers.onlyType()) return takeOnlyNumber();
                if (partOfNumberSaid() && m_numbers.count > 1) return again(FB_NUMBER_LIST_PROMPT);
                // Two mobile numbers and one at work have no common type, so the question names
                // the contact and how many numbers there are. Two mobile numbers alone have one,
                // and it is set without asking.
                if (!m_numbers.onlyType()) return again(FB_NUMBER_CONTACT_NAME);
                set(SLOT_NUMBER_TYPE, m_numbers.onlyType());
                return again(FB_NUMBER_TYPE_PROMPT);
            }
            BLOCK(FB_NUMBER_CONTACT_NAME)
            {
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                relation = textOf(relations, number(SLOT_RELATION));
                // Either the name or the relation is filled in, and the other stays empty. A
                // relation goes before the name.
                PROMPT(TXT_CONTACT_HAS_NUMBERS, "sds_contactname", relation.empty() ? spoken(name) : Text{}, "sds_relation",
                       relation.empty() ? Text{} : spoken(relation), "sds_number",
                       Convert2String(m_numbers.count, interactionLanguage()));
                return again(FB_NUMBER_TYPE_TEXTS);
            }
            BLOCK(NO_SUCH_TYPE)
            {
                PROMPT(TXT_CONTACT_RESULT_45);
                PROMPT(TXT_WHICH_OTHER_NUMBER_TYPE);
                // The list gets all types back before the slot is cleared, so that the next answer
                // is not held against the missing type.
                TRY(Com_Contacts_NBest_PhoneList_FilterType, HMI_GC_MESSAGE_PHONE_LIST, ALL_NUMBER_TYPES);
                clear(SLOT_NUMBER_TYPE);
                return again(FB_NUMBER_PURPOSE_SET);
            }

            BLOCK(FB_SELECT_BY_LINE_NUMBER)
            {
                TAKE_NUMBER_LINE(m_numbers);
                // A line is final and goes straight to onPostAction. A part of the number only
                // narrows the list, so it is filtered and counted once more.
                if (!takeHeardPartOfNumber()) return to(POST_ACTION);
                return again(FB_NUMBER_TYPE_FILTER_2);
            }
            BLOCK(FB_NUMBER_TYPE_FILTER_2)
            {
                FILTER_NUMBERS(ALL_NUMBER_TYPES);
                COUNT_NUMBERS(m_numbers);
                clear(SLOT_NUMBER_TYPE); // the list shows every type now
                if (!m_numbers.count) return again(FB_NUMBER_SLOTS_CLEAR);
                // Three numbers that fit are put to the driver as a list, and a single one is
                // taken at once.
                return m_numbers.count == 1 ? takeOnlyNumber() : again(FB_NUMBER_LIST_PROMPT);
            }
            BLOCK(FB_NUMBER_SLOTS_CLEAR)
            {
                PROMPT(TXT_NO_FITTING_NUMBER);
                // What was said has led to nothing. It is dropped before the list is set up again,
                // so that the next answer counts by itself.
                forgetNumberSaid();
                clear(SLOT_RECOG_NUMBER_TYPE);
                LIST_CONTACT_AGAIN();
                return again(FB_NUMBER_LIST_PROMPT);
            }
            BLOCK(FB_NUMBER_CONTACT_DETAILS)
            {
                TRY(Com_Contacts_ShowDetails, number(SLOT_CONTACT));
                FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
                CLOSE(TXT_CONTACT_WITHOUT_NUMBER, "sds_contactname", spoken(name), "sds_relation",
                      withoutStops(textOf(relations, number(SLOT_RELATION))));
            }
            BLOCK(ASK_FOR_NUMBER_BLOCKS) SHARED(askForNumber, m_numbers);
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // The line counts within the list as it is filtered now. Therefore the entry is
                // selected first, and only then are all types shown again.
                REQUEST(Com_Contacts_PhoneList_SelectEntry, HMI_GC_MESSAGE_PHONE_LIST, number(SLOT_NUMBER_LINE),
                        number(SLOT_NUMBER_TYPE));
                // Whoever comes back to the list finds all numbers there.
                if (number(SLOT_NUMBER_TYPE))
                    TRY(Com_Contacts_NBest_PhoneList_FilterType, HMI_GC_MESSAGE_PHONE_LIST, ALL_NUMBER_TYPES);
                // Comes last, because the request and the filter above still read the number
                // slots.
                forgetNumberSaid();
                if (flag(dyn_SpeechLanguage_CN)) PROMPT(TXT_NUMBER_CHOSEN_CN);
                return onToMessage();
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_SelectNumber_ForSMS)
} // namespace Speech
