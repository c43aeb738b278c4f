/*
 * Opens the notes through their entry in the communication menu and announces them. The intent
 * leads to PRE_ACTION, which checks the entry and activates it; DEFAULT then speaks and
 * acknowledges.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Com_Notes;

// Opens the notes.
class CDLGSTATE_Com_Notes : public CDLGSTATE_DEFAULT
{
    // Shared by the check and the activation, so both refer to the same entry of HMI_GC_COM_MENU.
    static constexpr int ENTRY_NOTES = 520;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                // Has to come before the activation, so that an entry that is not available is not
                // activated.
                REQUIRE_ENTRY(HMI_GC_COM_MENU, ENTRY_NOTES);
                REQUEST(HMI_MenuEntry_Activate, HMI_GC_COM_MENU, ENTRY_NOTES);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ANNOUNCE)
            {
                PROMPT(TXT_NOTES);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Com_Notes)
} // namespace Speech
