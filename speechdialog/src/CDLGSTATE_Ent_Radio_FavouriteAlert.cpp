#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_Radio_FavouriteAlert;

// Satellite radio tells the driver when a favourite of his plays on another channel.
class CDLGSTATE_Ent_Radio_FavouriteAlert : public CDLGSTATE_DEFAULT
{
    // Why there is no alert; the closing text does not have to be heard to its end. 0: no reason that is told.
    static TextId refusal(int resultCode)
    {
        switch (resultCode)
        {
            case 23: return TXT_FAVOURITE_ALERT_RESULT_23;
            case 24: return TXT_NO_FAVOURITES;
            case 25:
            case 26: return TXT_NOT_POSSIBLE_NOW;
            default: return {};
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_CODING)
            {
                REQUIRE(canReceive(BAND_SATELLITE));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH_ON)
            {
                ASK(Ent_Radio_SDARS_FavouriteAlert);
                if (refusal(resultCode())) CLOSE_NO_WAIT(refusal(resultCode()));
                CHECK();
                CLOSE(phrase::Radio_FavoriteAlert);
            }
        }
    }
};
DIALOG_STATE(Ent_Radio_FavouriteAlert)
} // namespace Speech
