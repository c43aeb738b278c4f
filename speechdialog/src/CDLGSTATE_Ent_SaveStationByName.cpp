#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_SaveStationByName;

// Stores a station that the driver names. At which position, the other dialog asks.
class CDLGSTATE_Ent_SaveStationByName : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, TAKE_STATION) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PRESET_SAVE)
            {
                REQUEST(Radio_Tuner_Play, number(SLOT_RECOG_CANDIDATE_BAND));
                START_STORING(number(SLOT_RECOG_HD_SUBSTATION), text(SLOT_RECOG_CANDIDATE_FREQUENCY),
                              number(SLOT_RECOG_STATION_KEY_1), number(SLOT_RECOG_CANDIDATE_BAND),
                              number(SLOT_RECOG_STATION_KEY_2), number(SLOT_RECOG_STATION_NUMBER),
                              text(SLOT_RECOG_STATION_NAME), number(SLOT_RECOG_STATION_KEY_3), number(SLOT_RECOG_TV_STATION),
                              text(SLOT_RECOG_STATION_TEXT));
                forgetHeard();
                return to(dialog::Ent_StoreStation, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Ent_SaveStationByName)
} // namespace Speech
