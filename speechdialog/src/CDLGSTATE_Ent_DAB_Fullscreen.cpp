/*
 * Resizes the display of digital radio to the size asked for, or to the full screen when no size
 * was heard. onEnteredByIntent settles the size in a slot, onPreAction checks the reception, and
 * onDefault sends the slot to the radio and words the confirmation by it.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_DAB_Fullscreen;

// Digital radio shows its station on the full screen or on a part of it.
class CDLGSTATE_Ent_DAB_Fullscreen : public CDLGSTATE_DEFAULT
{
    enum : int
    {
        // These numbers go to Radio_DAB_ResizeScreen as they are, so they cannot be renumbered
        // here alone.
        FULL = 1,
        SMALL = 2,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // Both branches write the slot, so a size from an earlier dialog is not used
                // again.
                if (count(SLOT_RECOG_DAB_SCREEN_SIZE))
                    copy(SLOT_RECOG_DAB_SCREEN_SIZE, SLOT_DAB_SCREEN_SIZE);
                else
                    set(SLOT_DAB_SCREEN_SIZE, FULL);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_CODING)
            {
                REQUIRE(canReceive(BAND_DAB));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, RESIZE)
            {
                REQUEST(Radio_DAB_ResizeScreen, number(SLOT_DAB_SCREEN_SIZE));
                CLOSE(number(SLOT_DAB_SCREEN_SIZE) == SMALL ? TXT_DAB_SMALL_SCREEN : TXT_DAB_FULL_SCREEN);
            }
        }
    }
};
DIALOG_STATE(Ent_DAB_Fullscreen)
} // namespace Speech
