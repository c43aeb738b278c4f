/*
 * Settles whether home is really meant and then leads there by one of two ways. onEnteredByIntent
 * gives way to a contact, a place or an address that was heard, in that order. What remains goes
 * to onPreAction, where CODING_NAV_DEST_INPUT decides: with it, onDefault works on the memo point
 * screen; without it, the own card and the home type go into the slots for Com_Contacts_Navigate.
 */
#include "speechdialog/common/contacts.h"
#include "speechdialog/common/navigation.h"

namespace Speech
{
// "Take me home": to the home address of the driver's own card, or to the first of the memo points.
class CDLGSTATE_Com_Contacts_Home_Navigate_Home : public CDLGSTATE_DEFAULT
{
    enum
    {
        ENTER_HOME = 9662, // buttons of HMI_GC_MEMO_POINTS
        MEMO_POINT = 2410,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool contactHeard, placeHeard, addressHeard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK, FB_ENTRY_ALT_1)
            {
                REQUIRE_NAVIGATION();
                searchContactFor(ContactPurpose::navigating);
                // In Asia, home is a memo point. The dialogs below know only that of the driver's card.
                if (coded(CODING_NAV_REGION_CN) || coded(CODING_NAV_DEST_INPUT)) return to(PRE_ACTION);

                PREFER_CONTACT(contactHeard, intent::Nav_SetDestinationByContact, dialog::Com_Contacts_Navigate);
                // If contactHeard is still set after PREFER_CONTACT, home is kept, and the checks
                // for a place and an address are skipped.
                if (contactHeard) return to(PRE_ACTION);
                FETCH((placeHeard), System_WasIntentRecognized, intent::Nav_SetDestinationByPOI);
                HEAR(intent::Nav_SetDestinationByPOI);
                // The intent alone is not enough for a place: SLOT_RECOG_POI must be filled as
                // well. Otherwise the address may still get its turn.
                if (placeHeard && count(SLOT_RECOG_POI)) return to(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT);
                // With this coding an address that was heard is not looked at, and home wins.
                if (coded(CODING_NAV_ADDRESS_NBEST)) return to(PRE_ACTION);
                FETCH((addressHeard), System_WasIntentRecognized, intent::Nav_SetDestinationByAddress);
                return addressHeard ? to(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT) : to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int ownCard;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                // Checked again because Com_Contacts_Navigate enters here directly, without
                // passing onEnteredByIntent.
                REQUIRE_NAVIGATION();
                if (coded(CODING_NAV_DEST_INPUT)) return to(DEFAULT);
                FETCH_OWN_CARD(ownCard);
                set(SLOT_CONTACT, ownCard);
                set(SLOT_ADDRESS_TYPE, HOME_ADDRESS);
                // Contact and address type are known, so the other dialog is entered after its
                // contact search.
                return to(dialog::Com_Contacts_Navigate, DEFAULT);
            }
        }
    }

    // Takes the home among the memo points, or has it entered there.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_MEMO_POINTS, 0, 0);
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_MEMO_POINTS, ENTER_HOME, 0);
                // The button for entering a home can be used when none is stored yet. So the
                // missing address is announced and its entry begins, instead of a memo point being
                // selected.
                if (visible && enabled)
                {
                    PROMPT(TXT_NO_HOME_ADDRESS);
                    return to(dialog::Nav_AddHomeAddress, PRE_ACTION, FB_HOME_ADDRESS_SCREEN);
                }
                // Selects the first entry. Success is judged by the screen that follows: if it is
                // not the destination details, there is no destination to go on with.
                FETCH((screen), HMI_GraphicalContext_Execute, HMI_GC_MEMO_POINTS, MEMO_POINT, 1, HMI_GC_DESTINATION_DETAILS);
                if (screen != HMI_GC_DESTINATION_DETAILS) CLOSE(TXT_NOT_POSSIBLE_NOW);
                PROMPT(phrase::Nav_SetDestinationByHomeAddress);
                return to(dialog::Nav_Finespec_Destination, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Contacts_Home_Navigate_Home)
} // namespace Speech
