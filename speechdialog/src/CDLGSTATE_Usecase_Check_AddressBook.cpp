#include "speechdialog/common/contacts.h"

namespace Speech
{
// The address book as a source of destinations: the contacts, or their part of the list of possible destinations.
class CDLGSTATE_Usecase_Check_AddressBook : public CDLGSTATE_DEFAULT
{
    enum
    {
        ADDRESS_BOOK_BUTTON = 8228
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (screen != HMI_GC_MIXED_LIST)
                {
                    searchContactFor(ContactPurpose::navigating);
                    return toAsk(dialog::Com_Contacts_Show);
                }
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_MIXED_LIST, ADDRESS_BOOK_BUTTON, 0);
                if (!enabled) return to(dialog::Nav_Selection, PROCESS_SLOTINPUT, FB_NAV_SELECTION_FROM_ADDRESSBOOK);
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MIXED_LIST, ADDRESS_BOOK_BUTTON, 0);
                return to(dialog::Nav_DestInput_MixedNBest, DEFAULT, FB_NBEST_TEXTS);
            }
        }
    }
};
DIALOG_STATE(Usecase_Check_AddressBook)
} // namespace Speech
