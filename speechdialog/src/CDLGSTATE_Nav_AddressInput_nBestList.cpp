#include "speechdialog/common/address.h"

namespace Speech
{
using namespace block::Nav_AddressInput_nBestList;

namespace
{
// The dialog of each part of an address, and where it keeps what was heard.
struct CandidateList
{
    int part;
    ESlot heard;
    dialog::Id dialog;
};
constexpr CandidateList candidateLists[] = {
    {LEVEL_ABOVE_CITY, SLOT_COUNTRY_MAIN, dialog::Nav_EnterCountry},
    {CITY, SLOT_CITY_MAIN, dialog::Nav_EnterCity},
    {STREET, SLOT_STREET_MAIN, dialog::Nav_EnterStreet},
    {HOUSENUMBER, SLOT_HOUSENUMBER_MAIN, dialog::Nav_EnterHousenumber},
    {INTERSECTION, SLOT_INTERSECTION_MAIN, dialog::Nav_EnterIntersection},
    {POSTCODE, SLOT_ZIP_MAIN, dialog::Nav_EnterZIP},
    {PROVINCE, SLOT_STATE_MAIN, dialog::Nav_EnterStateProvince},
    {DISTRICT, SLOT_DISTRICT_MAIN, dialog::Nav_EnterDistrict},
};

CandidateList candidateListOf(int part)
{
    // A state is entered where a province is.
    if (part == LEVEL_ABOVE_CITY && !coded(CODING_NAV_COUNTRY_FIRST)) part = PROVINCE;
    const auto found = std::ranges::find(candidateLists, part, &CandidateList::part);
    return found == std::end(candidateLists) ? CandidateList{} : *found;
}
} // namespace

// Push-to-talk while the candidates for a part of an address are shown: the part's dialog listens on its list again.
class CDLGSTATE_Nav_AddressInput_nBestList : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int part;
        static CandidateList list;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK) return again(coded(CODING_NAV_REGION_CN) ? CN_LIST : ECEUS_LIST);
            BLOCK(CN_LIST)
            {
                FETCH((part), Nav_AddressInput_CN_nBestList);
                REQUEST(Nav_DestInput_Address_Or_CarPosition_Asia, true);
                return again(LISTEN_AGAIN);
            }
            BLOCK(ECEUS_LIST)
            {
                FETCH((part), Nav_AddressInput_ECEUS_nBestList);
                return again(LISTEN_AGAIN);
            }
            BLOCK(LISTEN_AGAIN)
            {
                list = candidateListOf(part);
                if (!list.dialog) return to(dialog::previous, RECOG);
                FETCH_KEPT(list.heard, dialog::Nav_AddressInput_nBestList);
                m_slots.copySlotValuesToState(list.dialog, list.heard);
                return to(list.dialog, PROCESS_SLOTINPUT, FB_NBEST_LISTEN);
            }
        }
    }
};
DIALOG_STATE(Nav_AddressInput_nBestList)
} // namespace Speech
