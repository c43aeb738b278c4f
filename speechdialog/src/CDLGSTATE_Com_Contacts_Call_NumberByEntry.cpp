#include "speechdialog/common/contacts.h"

namespace Speech
{
// "Call number 2": the screen tells whose number it is, and whether to call it or to write to it.
class CDLGSTATE_Com_Contacts_Call_NumberByEntry : public CDLGSTATE_DEFAULT
{
    // The line, or how the number begins or ends, is for the dialog that has the list.
    CSpeechDlgCmd handTo(dialog::Id list)
    {
        for (const ESlot heard :
             {SLOT_RECOG_LINE_NUMBER, SLOT_RECOG_NUMBER_LINE, SLOT_RECOG_NUMBER_PREFIX, SLOT_RECOG_NUMBER_SUFFIX})
            m_slots.copySlotValuesToState(list, heard);
        return to(list, DEFAULT, FB_SELECT_BY_LINE_NUMBER);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SEND_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_PHONE_LIST) return handTo(dialog::Com_Contacts_Call);
                if (screen == HMI_GC_MESSAGE_PHONE_LIST) return handTo(dialog::Com_Contacts_SelectNumber_ForSMS);
                if (screen != HMI_GC_CONTACT_DETAILS) CLOSE(TXT_NOT_POSSIBLE_NOW);

                // A list is narrowed to SLOT_NUMBER_TYPE, the details are not.
                clear(SLOT_NUMBER_TYPE);
                if (count(SLOT_RECOG_LINE_NUMBER) || count(SLOT_RECOG_NUMBER_LINE)) return to(DEFAULT);
                copy(SLOT_RECOG_NUMBER_PREFIX, SLOT_NUMBER_PREFIX);
                copy(SLOT_RECOG_NUMBER_SUFFIX, SLOT_NUMBER_SUFFIX);
                return to(dialog::Com_Contacts_Call, PRE_ACTION);
            }
        }
    }

    // Takes the line among the numbers of the contact on display.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int numbers;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SELECTED_CONTACT_GET)
            {
                TAKE_SELECTED_CONTACT();
                FETCH_CONTACT((numbers), Com_Contacts_GetPhoneNumberCount, number(SLOT_CONTACT), ALL_NUMBER_TYPES);
                if (numbers == 0) return to(dialog::Com_Contacts_Call, DEFAULT, FB_NUMBER_CONTACT_DETAILS);
                if (numbers == 1) return to(dialog::Com_Contacts_Call, PRE_ACTION, FB_CALL_NUMBER_ENTRY_PROMPT);
                copy(SLOT_CONTACT, SLOT_RECOG_CONTACT);
                LIST_CONTACTS(number(SLOT_LIST_SCREEN));
                return handTo(dialog::Com_Contacts_Call);
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Call_NumberByEntry)
} // namespace Speech
