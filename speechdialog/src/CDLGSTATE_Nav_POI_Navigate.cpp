/*
 * Sorts a spoken destination by the intents that were recognised and hands it to the dialog that
 * deals with it: online search, contacts, mixed destination input, address or place. FB_ENTRY
 * takes the general cases. FB_ACTIVATE_RECOG_SLOTS and FB_POI_NAVIGATE_SLOTS are separate ways in,
 * which weigh an address against a place. What remains a place passes through
 * FB_POI_AS_DESTINATION, where the purpose is set as flags for Nav_POI_Show, and leaves by
 * PRE_ACTION.
 */
#include "speechdialog/common/places.h"

namespace Speech
{
using namespace block::Nav_POI_Navigate;

// "Navigate to" something: finds out whether a place, a contact, the driver's home or an address is meant.
class CDLGSTATE_Nav_POI_Navigate : public CDLGSTATE_DEFAULT
{
    static constexpr int UK_ENGLISH = 2;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int language, screen;
        static bool heard, contactValid;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE_NAVIGATION();
                FETCH((language), HMI_Language_Get);
                if (coded(CODING_NAV_REGION_CN) && language == UK_ENGLISH) CLOSE(TXT_ADDRESS_HINT_UK);

                // All three must hold. The whole recognised text then becomes the search text, and
                // the intents below are not looked at.
                if (status(res_Nav_POI_OnlineSearch_Available) && status(res_GoogleSearch_By_OneShot) &&
                    status(res_Speech_Backend_Available))
                {
                    REQUEST(HMI_GraphicalContext_Set, HMI_GC_ONLINE_POI_SPELLER, 0, 0);
                    set(SLOT_ONLINE_SEARCH_TEXT, hmiplugin::get<IIntentService>()->getRecognizedText(0));
                    // DEFAULT is the stage that searches. ENTERED_BY_INTENT would look for
                    // SLOT_RECOG_ONLINE_SEARCH_TEXT instead, which is not filled here.
                    return to(dialog::Nav_POI_Online, DEFAULT);
                }

                FETCH_SCREEN(screen);
                FETCH((heard), System_WasIntentRecognized, intent::Phone_ShowContactSlot);
                // A contact counts here only on the two contact screens. Elsewhere the same intent
                // goes on as a possible destination.
                if (heard && isOneOf(screen, HMI_GC_CONTACTS, HMI_GC_CONTACTS_2))
                    return to(dialog::Com_Contacts_Show, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
                return again(FB_NAVIGATE_TO_RECOGNISED);
            }
            BLOCK(FB_NAVIGATE_TO_RECOGNISED)
            {
                FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByHomeAddress);
                if (heard) return to(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT);
                FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByContact);
                // With this coding, or without a valid contact, the flow falls through and the
                // words are treated as a place.
                if (heard && !coded(CODING_NAV_DEST_INPUT))
                {
                    FETCH((contactValid), System_NavigateToContact_HasValidContact);
                    if (contactValid) return to(dialog::Nav_DestInput_MixedNBest, ENTERED_BY_INTENT);
                }
                return again(FB_POI_AS_DESTINATION);
            }

            // An address was heard as well. It counts if there is no such place.
            BLOCK(FB_ACTIVATE_RECOG_SLOTS)
            {
                HEAR(intent::Nav_SetDestinationByPOI);
                FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByAddress);
                if (heard && !count(SLOT_RECOG_POI))
                    return to(dialog::Nav_SetDestinationByAddress, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);
                return again(FB_POI_AS_DESTINATION);
            }
            BLOCK(FB_POI_NAVIGATE_SLOTS)
            {
                HEAR(intent::Nav_SetDestinationByPOISlot);
                FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByAddressSlot);
                // The same choice as above for the slot intents, but the address dialog is entered
                // at another block.
                if (heard && !count(SLOT_RECOG_POI))
                    return to(dialog::Nav_SetDestinationByAddress, ENTERED_BY_INTENT, FB_ADDRESS_FROM_POI_NAVIGATE);
                return again(FB_POI_AS_DESTINATION);
            }

            BLOCK(FB_POI_AS_DESTINATION)
            {
                // A place already meant as a via destination stays one. The other purposes must
                // go: Nav_POI_Show looks at dyn_Nav_OnlinePOI_Call first, so a leftover flag would
                // start a call instead of leading to guidance.
                if (!flag(dyn_Nav_OnlinePOI_SetasViaDestination)) setFlag(dyn_Nav_OnlinePOI_SetasDestination, 1);
                clearFlags(dyn_Nav_OnlinePOI_Call, dyn_Nav_OnlinePOI_Website, dyn_Nav_OnlinePOI_MoreInfo,
                           dyn_Nav_OnlinePOI_Pictures);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, SEARCH_PLACE) return to(dialog::Nav_POI_Show, ENTERED_BY_INTENT);
    }
};
DIALOG_STATE(Nav_POI_Navigate)
} // namespace Speech
