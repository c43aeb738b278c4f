#include "speechdialog/common/apps.h"

namespace Speech
{
using namespace block::Apps_Splitscreen;

// Starts the app that the driver has named on the split screen.
class CDLGSTATE_Apps_Splitscreen : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUIRE(coded(CODING_SPLITSCREEN));
                return again(TAKE_APP);
            }
            BLOCK(TAKE_APP)
            {
                move(SLOT_RECOG_APP_ID, SLOT_APP_ID);
                move(SLOT_RECOG_APP_NAME, SLOT_APP_NAME);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUEST(Xcap_Apps_Action, number(SLOT_APP_ID), text(SLOT_APP_NAME));
                if (text(SLOT_APP_NAME).empty()) FINISH();
                CLOSE_WITH_APP(text(SLOT_APP_NAME));
            }
        }
    }
};
DIALOG_STATE(Apps_Splitscreen)
} // namespace Speech
