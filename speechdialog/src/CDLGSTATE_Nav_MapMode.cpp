/*
 * Sets how the map is drawn, with a mode said in the command or asked for afterwards. onPreAction
 * tells the two cases apart, onProcessSlotInput finds the row for the slot's number and keeps it
 * in m_mode, and onDefault sends its value and closes with its text. onDefault does not check
 * m_mode, so it has to be reached through onProcessSlotInput.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_MapMode;

namespace
{
// The values run 1396, 1394, 1395; a new row needs both its value and its own confirming text.
constexpr Setting modes[] = {
    {1396, TXT_MAP_MODE_1},
    {1394, TXT_MAP_MODE_2},
    {1395, TXT_MAP_MODE_3},
};
} // namespace

// How the map is drawn.
class CDLGSTATE_Nav_MapMode : public CDLGSTATE_DEFAULT
{
    static constexpr int MAP_VIEW = 759; // screen
    static constexpr int MODE = 1389;    // button

    Setting m_mode;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                if (count(SLOT_RECOG_MAP_MODE)) return to(PROCESS_SLOTINPUT);
                clear(SLOT_MAP_MODE);
                return again(ASK_WHICH);
            }
            BLOCK(ASK_WHICH)
            {
                // Screen, pad texts, question and listening share one block, so each return to
                // ASK_WHICH goes through all of them again.
                REQUEST(HMI_GraphicalContext_Execute, MAP_VIEW, MODE, 0);
                VOICE_PAD(TXT_PAD_MAP_MODE_1, draw(2) == 1 ? TXT_PAD_MAP_MODE_2 : TXT_PAD_MAP_MODE_3);
                PROMPT(TXT_WHICH_MAP_MODE);
                return listen(mapCommands(TXT_WHICH_MAP_MODE));
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_MODE)
            {
                move(SLOT_RECOG_MAP_MODE, SLOT_MAP_MODE);
                const Setting* named = numbered(modes, number(SLOT_MAP_MODE));
                // A number without a row leaves m_mode untouched and leads back to the question.
                if (!named) return to(PRE_ACTION, ASK_WHICH);
                m_mode = *named;
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SET)
            {
                REQUEST(Nav_MapMode, m_mode.value);
                CLOSE(m_mode.confirmation);
            }
        }
    }
};
DIALOG_STATE(Nav_MapMode)
} // namespace Speech
