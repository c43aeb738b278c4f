#include "speechdialog/common/media.h"
#include "speechdialog/common/radio.h"

namespace Speech
{
// Shows the stations of a band: the one that the driver has named, or the one that plays. Otherwise he chooses in the menu.
class CDLGSTATE_Ent_ShowRadioStations : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                takeSpokenBand(m_slots);
                if (count(SLOT_RADIO_BAND) == 0)
                {
                    FETCH((audioSource), HMI_AudioContext_Get);
                    set(SLOT_RADIO_BAND, bandOf(audioSource));
                }
                return to(radioDialog(Band(number(SLOT_RADIO_BAND)), dialog::current), PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENT_MENU_OPEN) ASK_IN_ENTERTAINMENT_MENU(TXT_RADIO_STATIONS);
    }
};
DIALOG_STATE(Ent_ShowRadioStations)
} // namespace Speech
