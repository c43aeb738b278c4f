/*
 * Opens the screen for a new destination, asks for it and listens with the shared destination
 * menu, if the car is coded for navigation.
 */
#include "speechdialog/common/destination_menus.h"

namespace Speech
{
// The menu for a new destination.
class CDLGSTATE_Nav_DestInput_NewDest : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                // The check comes before the screen is opened, so a car without navigation does
                // not get that far.
                REQUIRE(coded(CODING_NAVIGATION));
                return again(FB_NEW_DEST_SCREEN);
            }
            BLOCK(FB_NEW_DEST_SCREEN)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_NEW_DESTINATION, 0, 0);

                // The hint is an extra before the question and needs both the coding and the UK
                // speech language; otherwise the question comes at once.
                if (coded(CODING_NAV_DEST_INPUT) && flag(dyn_SpeechLanguage_UK))
                {
                    PROMPT(TXT_ADDRESS_HINT_UK);
                    ACKNOWLEDGE();
                }

                PROMPT(TXT_NEW_DESTINATION_QUESTION);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_DEST_INPUT_LISTEN) return listen(destinationMenu());
    }
};
DIALOG_STATE(Nav_DestInput_NewDest)
} // namespace Speech
