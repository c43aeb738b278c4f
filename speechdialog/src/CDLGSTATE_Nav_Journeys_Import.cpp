/*
 * Starts the import of journeys by executing the import button on the journeys screen. The intent
 * entry leads to the pre-action, which tests the codings, and only then does the default handler
 * execute the button and confirm.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_Journeys_Import;

// Imports journeys from a USB device.
class CDLGSTATE_Nav_Journeys_Import : public CDLGSTATE_DEFAULT
{
    static constexpr int IMPORT = 687; // button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                // All three codings are needed together; internet and USB import without the third
                // do not suffice.
                REQUIRE(coded(CODING_INTERNET) && coded(CODING_USB_IMPORT) && coded(20289));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PRESS)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_JOURNEYS, IMPORT, 0);
                CLOSE(phrase::Nav_ImportJourney);
            }
        }
    }
};
DIALOG_STATE(Nav_Journeys_Import)
} // namespace Speech
