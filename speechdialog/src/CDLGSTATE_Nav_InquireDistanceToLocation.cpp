#include "speechdialog/common/places.h"

namespace Speech
{
// "How far is it to ...?" The recogniser brings the distance with the place.
class CDLGSTATE_Nav_InquireDistanceToLocation : public CDLGSTATE_DEFAULT
{
    // By the unit that the navigation chooses; nothing is said about others.
    static TextId answerIn(int unit)
    {
        constexpr TextId answers[] = {TXT_DISTANCE_UNIT_1, TXT_DISTANCE_UNIT_2, TXT_DISTANCE_UNIT_3, TXT_DISTANCE_UNIT_4,
                                      TXT_DISTANCE_UNIT_5};
        return unit >= 1 && unit <= int(std::size(answers)) ? answers[unit - 1] : TextId{};
    }

    Text m_location;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                copy(SLOT_RECOG_LOCATION_DISTANCE, SLOT_LOCATION_DISTANCE);
                return to(PRE_ACTION);
            }
        }
    }

    // Without a place, the destination is meant.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                if (count(SLOT_RECOG_POI) > 0) return to(PROCESS_SLOTINPUT);
                return to(dialog::Nav_InquireDistanceRemaining, PRE_ACTION);
            }
        }
    }

    // Puts the place into words. Of its address only the city is said, unless the place is a street or a district.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static NamedPlace place;
        static bool isCategory;
        static int language;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DISTANCE_LOCATION_ENTRY)
            {
                FETCH((language), HMI_Language_Get);
                place = heardPlace(m_slots, 1, language);
                leaveStreetToName(place);
                leaveDistrictToName(place);
                if (!namedByAddress(place)) FETCH((isCategory), Nav_POI_Check_Category_Type, place.category);
                m_location = nameAndAddress(spokenName(place, isCategory), addressOf(place, place, language).spoken());
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int unit;
        static Text distance;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DISTANCE_CONVERT)
            {
                FETCH((unit, distance), Nav_Distance_Convert, number(SLOT_LOCATION_DISTANCE));
                if (answerIn(unit)) PROMPT(answerIn(unit), "sds_location", m_location, "sds_distance", distance);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Nav_InquireDistanceToLocation)
} // namespace Speech
