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
                takeSpokenBand(m_slots);
                return to(radioDialog(Band(number(SLOT_RADIO_BAND)), dialog::current), PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen, audioSource;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                if (dialogOf(screen) == dialog::Speech_Help) return to(dialog::Speech_Help, PRE_ACTION, FB_HELP_PAGE_RADIO);

                REQUEST(HMI_GraphicalContext_Set, HMI_GC_ENT_MENU, 0, 0);
                PROMPT(TXT_RADIO_STATIONS);
                FETCH((audioSource), HMI_AudioContext_Get);
                listen(radioCommands(bandOf(audioSource)));
                expect(entertainmentMenu());
                return to(RECOG);
            }
        }
    }
};
DIALOG_STATE(Ent_ShowRadio)
} // namespace Speech
