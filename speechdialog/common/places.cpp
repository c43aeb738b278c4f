/*
 * Turns the slots of a place into texts to show and speak. heardPlace or chosenPlace fills a
 * NamedPlace with the house number merged into its street; addressOf then picks what sets it apart
 * from another place, and spokenName adds the name where the address lacks it. The leave functions
 * change the place itself, so they only take effect on what is derived from it afterwards.
 */
#include "places.h"
#include "address.h"

namespace Speech
{
namespace
{
using Types::Utilities::AddPromptTags;

Text joined(Text first, const char* separator, const Text& second)
{
    // An empty text takes the separator with it, so no stray comma or blank remains.
    if (first.empty() || second.empty()) return first.empty() ? second : first;
    first += separator;
    return first += second;
}

Text streetAndNumber(const Text& street, const Text& housenumber, int language)
{
    return housenumberFirst(language) ? joined(housenumber, " ", street) : joined(street, " ", housenumber);
}

// The house number belongs to the street. What sounds right of both is only used together.
NamedPlace withNumberInStreet(NamedPlace place, int language)
{
    if (place.housenumber.empty()) return place;
    place.street = streetAndNumber(place.street, place.housenumber, language);
    // Without this test a missing second text would become the bare second number, and be spoken
    // instead of the street.
    if (!place.streetSecond.empty())
        place.streetSecond = streetAndNumber(place.streetSecond, place.housenumberSecond, language);
    return place;
}

void leaveToName(const NamedPlace& place, Text& part, const Text& second)
{
    if (part == place.name && second.empty() && !place.nameSecond.empty()) part = {};
}
} // namespace

NamedPlace heardPlace(const SlotContainer& slots, int line, int language)
{
    NamedPlace place;
    for (const auto& slot : placeSlots) place.*slot.part = slots.getStringValueFromSlotByIndex(slot.heard, line);
    return withNumberInStreet(std::move(place), language);
}

NamedPlace chosenPlace(const SlotContainer& slots, int language)
{
    NamedPlace place;
    for (const auto& slot : placeSlots) place.*slot.part = slots.getStringValueFromSlotByIndex(slot.chosen, 1);
    return withNumberInStreet(std::move(place), language);
}

void leaveStreetToName(NamedPlace& place) { leaveToName(place, place.street, place.streetSecond); }
void leaveDistrictToName(NamedPlace& place) { leaveToName(place, place.district, place.districtSecond); }

PlaceAddress addressOf(const NamedPlace& place, const NamedPlace& other, int language)
{
    // A part equal to the place's name counts even if the other place shares it: spokenName stays
    // silent for such a name, so the address has to say it.
    const auto tells = [&](const Text& part, const Text& same)
    { return !part.empty() && (part != same || part == place.name); };

    Text part, second;
    if (tells(place.street, other.street))
    {
        part = place.street;
        second = place.streetSecond;
    }
    else if (place.district != place.city && tells(place.district, other.district))
    {
        part = place.district;
        second = place.districtSecond;
    }
    // "Main Street 5" against "Main Street 7" in Springfield gives "Main Street 5, Springfield",
    // or the city first. Had the streets been equal, the district would be tried; the city stays
    // in any case.
    if (housenumberFirst(language)) return {joined(part, ", ", place.city), joined(second, ", ", place.citySecond)};
    return {joined(place.city, ", ", part), joined(place.citySecond, ", ", second)};
}

Text PlaceAddress::spoken() const { return second.empty() ? AddPromptTags(written, SPOKEN_PLACE) : second; }

bool namedByAddress(const NamedPlace& place)
{
    return place.name == place.street || place.name == place.district || place.name == place.city;
}

Text spokenName(const NamedPlace& place, bool isCategory)
{
    if (namedByAddress(place)) return {};
    // An empty name also ends here, so no tags are put around nothing.
    if (!place.nameSecond.empty() || place.name.empty()) return place.nameSecond;
    return AddPromptTags(place.name, isCategory ? SPOKEN_CATEGORY : SPOKEN_PLACE);
}

Text nameAndAddress(const Text& name, const Text& address)
{
    Text all = coded(CODING_NAV_REGION_ECEUS) ? name : address;
    all += ' ';
    return all += coded(CODING_NAV_REGION_ECEUS) ? address : name;
}
} // namespace Speech
