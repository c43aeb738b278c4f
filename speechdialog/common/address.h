#pragma once
#include "candidates.h"
#include "navigation.h"

// What the dialogs share through which the driver enters an address part by part.

namespace Speech
{
// The levels of an address as the navigation numbers them
enum AddressPart : int
{
    LEVEL_ABOVE_CITY = 1, // the country, or the state or province
    CITY = 2,
    STREET = 3,
    HOUSENUMBER = 4,
    INTERSECTION = 5,
    POSTCODE = 6,
    WHOLE_ADDRESS = 7,
    PROVINCE = 8, // China
    DISTRICT = 9, // China
};

// The dialog of a part gives these blocks of its slot input to CDLGSTATE_DEFAULT::chooseEntry, and its post-action finds
// the chosen text in `chosen`, the line in SLOT_LIST_LINE:
//
//     BLOCK(ADDRESS_ENTRY_BLOCKS) SHARED(chooseEntry, m_city);
#define ADDRESS_ENTRY_BLOCKS                                                                                                \
    FB_NBEST_PREPARE, FB_NBEST_VOICEPAD_TEXTS, CANDIDATE_BLOCKS, FB_SINGLE_CANDIDATE_TAKE, FB_NBEST_TAKE_INDEXED,           \
        FB_CORRECTION_CLEAR

// The dialog in which the driver spells a part gives these blocks of its pre-action to CDLGSTATE_DEFAULT::openSpellingInput.
// They open the input of the part in the address flow of the market.
#define SPELLING_INPUT_BLOCKS FB_SPELL_REGION_CHECK, FB_SPELL_ECEUS_SWITCH, FB_SPELL_CN_SWITCH, FB_SPELL_JP_SWITCH

// What the driver has said for one part, and what was chosen of it
struct AddressEntry
{
    ESlot main;   // the texts heard, best first
    ESlot second; // where this has a text too, it counts instead
    ESlot chosen;
    dialog::Id spelling = dialog::none; // where a correction leads while the driver spells
    bool dropsEmpty = false;            // candidates without a text do not count
    SpokenAs mainSpokenAs = SPOKEN_PLACE;
    Text (*spoken)(const Text&) = [](const Text& text) { return text; };

    Candidates candidates{.heard = main, .correction = FB_CORRECTION_CLEAR};
};

inline bool chineseAddresses() { return coded(CODING_NAV_REGION_CN) || coded(CODING_NAV_REGION_CN_2); }
inline bool japaneseAddresses() { return coded(CODING_NAV_REGION_JPKR) || coded(CODING_NAV_REGION_JPKR_2); }

// North American addresses are spoken from the house number to the state, but for one language. All others begin with the
// city.
inline bool housenumberFirst(int language) { return coded(CODING_NAV_ADDRESS_NBEST) && language != 16; }

// A part is missing that comes before the one that the driver has asked for. return enterFirst(dyn_Navi_Enterfirst_City);
CSpeechDlgCmd enterFirst(Flag missing);

// What was heard as a country is a state to some markets, and the other way round. The dialog that goes on with it gets the
// candidates.
void handOverCountry(SlotContainer& slots);
void handOverState(SlotContainer& slots);

// In some countries the state has to be known before the city.
bool stateMissing(const Text& levelAboveCity);
CSpeechDlgCmd enterStateFirst();

// Where an address leads that has all its parts: to the start of guidance, or in China to the details of the destination.
CSpeechDlgCmd addressComplete();
} // namespace Speech

// Switches the address input on the screen to one part. SWITCH_INPUT(Nav_AddressInput_CN_SwitchToDestinationInput, CITY);
#define SWITCH_INPUT(...)                                                                                                   \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(__VA_ARGS__);                                                                                                   \
        if (resultCode() == RESULT_NO_INPUT) CLOSE(TXT_ADDRESS_INPUT_RESULT_41);                                            \
        CHECK();                                                                                                            \
    } while (false)

// Reads the city of the address on the screen, or the postcode that stands for it. Without either the dialog goes elsewhere.
#define REQUIRE_CITY(city, postcode, getPart, otherwise)                                                                    \
    do                                                                                                                      \
    {                                                                                                                       \
        FETCH((city), getPart, CITY);                                                                                       \
        FETCH((postcode), getPart, POSTCODE);                                                                               \
        if ((city).empty() && (postcode).empty()) return otherwise;                                                         \
    } while (false)

// Whether guidance can start from the address input as it is.
#define CHECK_START_BUTTON(visible, enabled)                                                                                \
    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_DEST_ENTRY_SCREEN, 1675, 0)

// Chinese addresses cannot be said in British English.
#define REFUSE_BRITISH_ENGLISH()                                                                                            \
    do                                                                                                                      \
    {                                                                                                                       \
        if (coded(CODING_NAV_DEST_INPUT) && flag(dyn_SpeechLanguage_UK))                                                    \
        {                                                                                                                   \
            PROMPT(TXT_ADDRESS_HINT_UK);                                                                                    \
            CLOSE(TXT_SHORT_ACK);                                                                                           \
        }                                                                                                                   \
    } while (false)

// Takes the chosen line of the candidate list as the entered part.
#define SELECT_ENTRY()                                                                                                      \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!coded(CODING_NAV_REGION_CN))                                                                                   \
            REQUEST(Nav_AddressInput_ECEUS_SelectEntry, number(SLOT_LIST_LINE));                                            \
        else                                                                                                                \
            REQUEST(Nav_AddressInput_CN_SelectEntry, number(SLOT_LIST_LINE));                                               \
    } while (false)

// Repeats it for the driver, unless only the head unit knows the line.
#define ANNOUNCE_ENTRY(entry)                                                                                               \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!text((entry).chosen).empty())                                                                                  \
            PROMPT_AS((entry).candidates.spokenAs, TXT_ENTRY_CHOSEN, "sds_entry", (entry).spoken(text((entry).chosen)));    \
    } while (false)

// The driver goes on by hand: where an address can be entered on the next screen, so does the dialog. Whatever he has said
// of a whole one is over.
#define FOLLOW_BY_HAND(next)                                                                                                \
    do                                                                                                                      \
    {                                                                                                                       \
        forgetWholeAddress();                                                                                               \
        FOLLOW_BY_HAND_ON(next, HMI_GC_DEST_ENTRY_SCREEN, HMI_GC_DEST_ENTRY_SCREEN_2, HMI_GC_DEST_ENTRY_CN);                \
    } while (false)
