/*
 * Passes on to the dialog of the spoken band, or shows the entertainment menu and listens for
 * radio commands. The band is taken from the slots first, and radioDialog() turns it into the
 * dialog whose pre-action comes next.
 */
#include "speechdialog/common/menus.h"
#include "speechdialog/common/radio.h"

namespace Speech
{
// Shows the band that the driver has named, or the entertainment menu with the stations that he can choose.
class CDLGSTATE_Ent_ShowRadio : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // Must come before SLOT_RADIO_BAND is read in the next line.
                takeSpokenBand(m_slots);
                return to(radioDialog(Band(number(SLOT_RADIO_BAND)), dialog::current), PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                PREFER_HELP_PAGE(FB_HELP_PAGE_RADIO);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ENT_MENU, 0, 0);
                PROMPT(TXT_RADIO_STATIONS);
                // The commands to expect depend on the band of the current audio source, so it is
                // fetched before they are put together.
                FETCH((audioSource), HMI_AudioContext_Get);
                // Listening is prepared afresh before the two expect() calls add their commands;
                // RECOG follows once both are in.
                prepareListening({.afresh = true});
                expect(radioCommands(bandOf(audioSource)));
                expect(entertainmentMenu());
                return to(RECOG);
            }
        }
    }
};
DIALOG_STATE(Ent_ShowRadio)
} // namespace Speech
