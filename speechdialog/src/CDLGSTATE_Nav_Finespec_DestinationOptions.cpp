/*
 * Carries out one spoken wish about the destination by pressing a button on its details screen.
 * onPreAction looks whether a command was heard: if so, onProcessSlotInput turns it into a button
 * and a confirmation, and if not, onDefault asks. These two values are kept in members, because
 * onPostAction presses the button and speaks in a later step.
 */
#include "speechdialog/common/destination_menus.h"
#include "speechdialog/common/options.h"

namespace Speech
{
namespace
{
// The buttons of the destination's details, and what the driver hears when they are pressed
enum : int
{
    // SHOW_ON_MAP is missing from the table below, because it is chosen in a block of its own that
    // first tests the destination.
    SHOW_ON_MAP = 622,
    SHOW_INFORMATION = 623,
    SHOW_PLACES = 6321,
};
// One row for each command. Several rows may share a button and differ only in what is said: both
// parking commands and the places press 6321, but each has its own confirmation.
constexpr struct
{
    command::Id command;
    bool (*possible)();
    int button;
    TextId confirmation;
} details[] = {
    {command::Nav_FineSpec_ShowInformation, nullptr, SHOW_INFORMATION, TXT_FINESPEC_INFORMATION},
    {command::Nav_Finespec_AffiliatedPOI, nullptr, SHOW_PLACES, TXT_FINESPEC_PLACES},
    {command::Nav_Finespec_AffiliatedParking, nullptr, SHOW_PLACES, TXT_FINESPEC_PARKING},
    {command::Nav_Finespec_NearbyParkingPOI_Search, nullptr, SHOW_PLACES, TXT_FINESPEC_PARKING_NEARBY},
};
} // namespace

// More about the destination whose details are on the screen: information, places that belong to it, parking.
class CDLGSTATE_Nav_Finespec_DestinationOptions : public CDLGSTATE_DEFAULT
{
    // Both have to be set before POST_ACTION, which uses them without a test. The initial 0 is not
    // a button from the list above.
    int m_button = 0;
    TextId m_confirmation{};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        // The number of recognised entries decides: with 0 the question is asked, with 1 or more
        // the command is taken without asking.
        FLOW(step) BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
        return to(count(SLOT_RECOG_ENTRY_ID) > 0 ? PROCESS_SLOTINPUT : DEFAULT);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_FINESPEC_OPTIONS_QUESTION)
            {
                PROMPT(finespecQuestion());
                return listen(finespec());
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // A command without a matching row gives a null pointer and goes back to PRE_ACTION,
            // so the row is read only after that test. Nav_FineSpec_ShowInformation, for example,
            // gives button 623 and TXT_FINESPEC_INFORMATION.
            BLOCK(FB_ENTRY, FB_COMMAND_SLOT)
            {
                takeOption();
                const auto* detail = offered(details, option());
                if (!detail) return to(PRE_ACTION);
                m_button = detail->button;
                m_confirmation = detail->confirmation;
                return to(POST_ACTION);
            }
            // An entry point for showing the map; no block of this class leads here. A destination
            // that guidance can't reach ends the dialog before a button is chosen.
            BLOCK(FB_DEST_GUIDABLE_CHECK)
            {
                if (!status(res_NAVI_DESTINATION_IS_GUIDABLE)) CLOSE(TXT_NOT_GUIDABLE);
                m_button = SHOW_ON_MAP;
                m_confirmation = TXT_FINESPEC_MAP;
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // The button is pressed before the confirmation is spoken.
            BLOCK(FB_ENTRY, FB_NAV_MENU_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_DESTINATION_DETAILS, m_button, 0);
                PROMPT(m_confirmation);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Nav_Finespec_DestinationOptions)
} // namespace Speech
