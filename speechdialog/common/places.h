#pragma once
#include "candidates.h"
#include "navigation.h"
#include <array>

// What the dialogs share that look for a place: what is heard of it, and how it is spoken.

namespace Speech
{
// A second text sounds right as it is; where there is none, the first is spoken.
struct NamedPlace
{
    Text category;
    Text name, nameSecond;
    Text city, citySecond;
    Text district, districtSecond;
    Text street, streetSecond; // with the house number
    Text housenumber, housenumberSecond;
};

// The slots of a place: what is heard, one item for each candidate, and what was chosen of it.
struct PlaceSlot
{
    Text NamedPlace::*part;
    ESlot heard, chosen;
};
inline constexpr PlaceSlot placeSlots[] = {
    {&NamedPlace::category, SLOT_RECOG_POI_CATEGORY, SLOT_POI_CATEGORY},
    {&NamedPlace::name, SLOT_RECOG_POI, SLOT_POI},
    {&NamedPlace::nameSecond, SLOT_RECOG_POI_SECOND, SLOT_POI_2},
    {&NamedPlace::city, SLOT_CITY_MAIN, SLOT_CITY},
    {&NamedPlace::citySecond, SLOT_CITY_SECOND, SLOT_CITY_2},
    {&NamedPlace::district, SLOT_DISTRICT_MAIN, SLOT_DISTRICT},
    {&NamedPlace::districtSecond, SLOT_DISTRICT_SECOND, SLOT_DISTRICT_2},
    {&NamedPlace::street, SLOT_STREET_MAIN, SLOT_STREET},
    {&NamedPlace::streetSecond, SLOT_STREET_SECOND, SLOT_STREET_2},
    {&NamedPlace::housenumber, SLOT_HOUSENUMBER_MAIN, SLOT_HOUSENUMBER},
    {&NamedPlace::housenumberSecond, SLOT_HOUSENUMBER_SECOND, SLOT_HOUSENUMBER_2},
};

inline constexpr auto heardPlaceSlots = []
{
    std::array<ESlot, std::size(placeSlots)> slots{};
    std::ranges::transform(placeSlots, slots.begin(), &PlaceSlot::heard);
    return slots;
}();

NamedPlace heardPlace(const SlotContainer& slots, int line, int language);
NamedPlace chosenPlace(const SlotContainer& slots, int language);

// As much of a place's address as tells the place from another one
struct PlaceAddress
{
    Text written, second;

    bool empty() const { return written.empty() && second.empty(); }
    Text spoken() const;
};
PlaceAddress addressOf(const NamedPlace& place, const NamedPlace& other, int language);

// A street or district of the same name as the place is left out of the address if only the name sounds right.
void leaveStreetToName(NamedPlace& place);
void leaveDistrictToName(NamedPlace& place);

// The name as it is spoken beside the address; nothing if the address says it already.
bool namedByAddress(const NamedPlace& place);
Text spokenName(const NamedPlace& place, bool isCategory);
Text nameAndAddress(const Text& name, const Text& address);

// The speech back end understands any place that the driver names.
inline bool backEndKnowsPlaces()
{
    return status(res_Speech_Backend_NLU_Available) && status(res_Speech_Backend_Active) &&
           status(res_Speech_Backend_Available) && status(res_LastRecognitionResult_OffboardServerStatus) &&
           coded(CODING_SPEECH_BACKEND);
}

// The screens from which places are searched by category, in Asian markets
constexpr bool showsPlaceCategories(int screen)
{
    switch (screen)
    {
        case HMI_GC_POI_WHERE:
        case HMI_GC_POI_CATEGORIES:
        case 803:
        case 804:
        case 805:
        case 935:
        case 2103:
        case 2104: return true;
        default: return false;
    }
}
} // namespace Speech

// Opens the search by category, unless it is open.
#define SHOW_PLACE_CATEGORIES(screen)                                                                                       \
    do                                                                                                                      \
    {                                                                                                                       \
        FETCH_SCREEN(screen);                                                                                               \
        if (!showsPlaceCategories(screen)) FETCH((screen), HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, 1140, 0);  \
    } while (false)

// A category, or where to search, goes to the search by category.
#define PREFER_PLACE_CATEGORIES(heard)                                                                                      \
    do                                                                                                                      \
    {                                                                                                                       \
        FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByPOICategorySlot);                            \
        if (heard) return to(dialog::Nav_POI_Asia, ENTERED_BY_INTENT, FB_POI_ASIA_FROM_RESULT_2);                           \
        FETCH((heard), System_WasIntentRecognized, intent::Nav_SetDestinationByPOIConstraintSlot);                          \
        if (heard) return to(dialog::Nav_POI_Asia, ENTERED_BY_INTENT, FB_POI_ASIA_FROM_RESULT_1);                           \
    } while (false)
