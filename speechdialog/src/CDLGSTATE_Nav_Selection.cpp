/*
 * Dispatches the entries of the navigation menu. Pre-action sends a recognised entry to slot
 * processing and otherwise leaves for the menu dialog. Slot processing tries the table of dialogs,
 * then the table of buttons, then the entries with logic of their own. A button entry is stored by
 * open() and pressed in the default state. The remaining blocks are entry points that bypass the
 * tables, such as the one for places or the one for a phone number.
 */
#include "speechdialog/common/address.h"
#include "speechdialog/common/destination_menus.h"
#include "speechdialog/common/menus.h"
#include "speechdialog/common/options.h"

namespace Speech
{
using namespace block::Nav_Selection;

namespace
{
constexpr int COUNTRY_INPUT = 955; // screen
enum : int                         // buttons
{
    DESTINATION_ENTRY_618 = 618,
    STARTING_POINTS = 678,
    LAST_TRIP = 691,
    ADDRESS_ENTRY = 1898,
    PHONE_NUMBER = 2288,
    PLACES_HEARD = 8226, // a heading in the list of possible destinations
};

// Entries that other dialogs serve
constexpr struct
{
    // Rows that give three values start the other dialog in PRE_ACTION at FB_ENTRY, through the
    // defaults below. The row for the heading of places names the current dialog and so jumps to a
    // block of onProcessSlotInput.
    command::Id command;
    bool (*possible)();
    dialog::Id leadsTo;
    DialogState state = PRE_ACTION;
    EFunctionBlocks block = FB_ENTRY;
} dialogs[] = {
    {command::Nav_Enter_Province, nullptr, dialog::Nav_EnterStateProvince},
    {command::Nav_GPS_Position, nullptr, dialog::Nav_GPS},
    {command::Nav_MapSettings, [] { return !coded(CODING_NAV_DEST_INPUT); }, dialog::Nav_Settings},
    {command::Nav_Map_CarPlay, nullptr, dialog::Gen_CarPlay, DEFAULT, FB_CARPLAY_MAPS},
    {command::Nav_MixednBest_POI_Heading, nullptr, dialog::current, STATUS_CURRENT, FB_NAV_SELECTION_FROM_ADDRESSBOOK},
    {command::Nav_NewDest_AreaJP, japaneseAddresses, dialog::Nav_Set_DestinationByAddress_JP},
    {command::Nav_NewDest_History, nullptr, dialog::Nav_LastDestinations},
    {command::Nav_NewDest_MemoPoints, nullptr, dialog::Nav_MemoPoints, ENTERED_BY_INTENT},
    {command::Nav_Selection_Destinput_All, nullptr, dialog::Nav_DestInput_NewDest},
};

// Entries that a button serves
constexpr struct
{
    // The rows here carry no condition, so a command that reaches this table and is listed in it
    // gets its button.
    command::Id command;
    bool (*possible)();
    MenuEntry entry;
} buttons[] = {
    {command::Nav_MapSettings, nullptr, {HMI_GC_NAV_SETTINGS, 1387, TXT_MAP_SETTINGS}},
    {command::Nav_NavigationSettings, nullptr, {HMI_GC_NAV_MENU, 528, TXT_NAVIGATION_SETTINGS}},
    {command::Nav_NewDest_MapCode, nullptr, {HMI_GC_NEW_DESTINATION, 2947, TXT_MAP_CODE}},
};
} // namespace

// The navigation menu, whose entries the driver names.
class CDLGSTATE_Nav_Selection : public CDLGSTATE_DEFAULT
{
    // Written by open() and read in the first block of onDefault. The other blocks there do
    // without it.
    MenuEntry m_entry;

    // The result has to be returned by the caller, since it is the step to DEFAULT that gets the
    // button pressed.
    CSpeechDlgCmd open(const MenuEntry& entry)
    {
        m_entry = entry;
        return to(DEFAULT);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));

                if (count(SLOT_RECOG_ENTRY_ID) > 0) return to(PROCESS_SLOTINPUT);
                return to(dialog::Nav_ShowMenu, PRE_ACTION);
            }
        }
    }

    // Carries out the entry.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_COMMAND_SLOT)
            {
                takeOption();
                FETCH_SCREEN(screen);
                // The dialogs must be tried before the buttons, because the map settings are in
                // both tables. Without CODING_NAV_DEST_INPUT they lead to Nav_Settings; with it
                // that row does not apply, and button 1387 is pressed instead.
                if (const auto* entry = offered(dialogs, option())) return to(entry->leadsTo, entry->state, entry->block);
                if (const auto* button = offered(buttons, option())) return open(button->entry);
                // Reached when neither table offers the command. A command still listed among the
                // dialogs has failed its condition, as Nav_NewDest_AreaJP does where
                // japaneseAddresses is false.
                REQUIRE(!isListed(dialogs, option())); // the vehicle lacks it

                if (option() == command::Nav_Journeys_LastTrip)
                {
                    // The button is checked before it is pressed and the last trip announced.
                    REQUIRE_BUTTON(HMI_GC_JOURNEYS, LAST_TRIP);
                    ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_JOURNEYS, LAST_TRIP, 0);
                    PROMPT(TXT_LAST_TRIP);
                    ACKNOWLEDGE();
                }
                if (option() == command::Nav_NewDest_History_LastStartingPoints)
                {
                    REQUIRE(coded(CODING_NAV_DEST_INPUT));
                    CHOOSE_FROM_HISTORY(STARTING_POINTS, TXT_LAST_STARTING_POINTS);
                }
                if (option() == command::Nav_NewDest_PhoneNumber)
                {
                    // A phone number means a destination only on the screen for new destinations.
                    // Elsewhere the driver is taken to want a call, and the coding for such
                    // destinations does not matter.
                    if (screen != HMI_GC_NEW_DESTINATION) return to(dialog::Com_DialNumber_Call, PRE_ACTION);
                    REQUIRE(coded(CODING_NAV_PHONE_NUMBER_DEST));
                    return to(DEFAULT, FB_NEW_DEST_PHONE_NUMBER);
                }
                // Commands that matched nothing above end up in the menu.
                return to(dialog::Nav_ShowMenu, PRE_ACTION);
            }
            BLOCK(PRESS_ENTRY_618) return open({HMI_GC_NEW_DESTINATION, DESTINATION_ENTRY_618, TXT_DESTINATION_ENTRY_618});
            // Sets the entry without reading the slot, so a caller needs no recognised command.
            BLOCK(FB_NAV_SELECTION_FROM_POI) return open({HMI_GC_NEW_DESTINATION, PLACES.newDestination, TXT_POI_ENTRY});

            // The places among the possible destinations, or a search for places
            BLOCK(FB_NAV_SELECTION_FROM_ADDRESSBOOK)
            {
                FETCH_SCREEN(screen);
                // The heading exists in the list of possible destinations alone; from another
                // screen a search for places begins.
                if (screen != HMI_GC_MIXED_LIST) return to(dialog::Nav_POI_Navigate, ENTERED_BY_INTENT);
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_MIXED_LIST, PLACES_HEARD, 0);
                // A disabled heading is reported as a list without places, and the list stays as
                // it is.
                if (!enabled) CLOSE(TXT_NO_PLACES_IN_LIST);
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MIXED_LIST, PLACES_HEARD, 0);
                // After the jump to the heading, the list dialog continues at its texts for the
                // possible destinations.
                return to(dialog::Nav_DestInput_MixedNBest, DEFAULT, FB_NBEST_TEXTS);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_MENU_OPEN)
            {
                // Expects m_entry to have been set by open(); screen, button and confirmation
                // belong together.
                REQUEST(HMI_GraphicalContext_Execute, m_entry.screen, m_entry.button, 0);
                PROMPT(m_entry.confirmation);
                ACKNOWLEDGE();
            }
            BLOCK(FB_NBEST_VOICEPAD_TEXTS)
            {
                VOICE_PAD(phrase::Nav_SetDestination, phrase::Nav_ShowMap);
                // Listening is a block of its own, so it can also be entered without setting the
                // voice pad texts.
                return again(FB_NAV_MENU_LISTEN);
            }
            BLOCK(FB_NAV_MENU_LISTEN) return listen(navigationMenu());
            BLOCK(ADDRESS_AFTER_COUNTRY)
            {
                // Leaves the country input for the address entry before the address dialog takes
                // over and asks.
                REQUEST(HMI_GraphicalContext_Execute, COUNTRY_INPUT, ADDRESS_ENTRY, 0, HMI_GC_DEST_ENTRY_SCREEN, 1819);
                return toAsk(dialog::Nav_SetDestinationByAddress);
            }
            BLOCK(FB_MENU_NOT_AVAILABLE) CLOSE(TXT_FUNCTION_NOT_AVAILABLE);
            BLOCK(FB_NEW_DEST_PHONE_NUMBER)
            {
                // The button is given here directly, so this block works without m_entry. Slot
                // processing checks the coding before coming here.
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, PHONE_NUMBER, 0);
                PROMPT(TXT_PHONE_NUMBER_ENTRY);
                CLOSE(TXT_SHORT_ACK);
            }
        }
    }
};
DIALOG_STATE(Nav_Selection)
} // namespace Speech
