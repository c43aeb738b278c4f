/*
 * Sets which way the map points and asks for the direction if the command did not name one.
 * onPreAction passes a recognised direction to onProcessSlotInput or puts the question;
 * onProcessSlotInput looks the number up in the table, and onDefault sends the value found and
 * closes with its text. m_direction carries the row between these two, so onDefault relies on
 * onProcessSlotInput having run before it.
 */
#include "speechdialog/common/map.h"

namespace Speech
{
using namespace block::Nav_MapDirection;

namespace
{
// Each row pairs the value sent with Nav_MapView and the text that confirms it. The values do not
// ascend (945, 946, 944), so they cannot be computed from a row's position.
constexpr Setting directions[] = {
    {945, TXT_MAP_DIRECTION_1},
    {946, TXT_MAP_DIRECTION_2},
    {944, TXT_MAP_DIRECTION_3},
};
} // namespace

// Where the map points.
class CDLGSTATE_Nav_MapDirection : public CDLGSTATE_DEFAULT
{
    static constexpr int DIRECTION = 942; // button

    Setting m_direction;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Enters at LISTEN, so the question is not spoken a second time.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(PRE_ACTION, LISTEN);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                if (count(SLOT_RECOG_MAP_DIRECTION)) return to(PROCESS_SLOTINPUT);
                // A direction left from an earlier round must not pass for the answer to this
                // question.
                clear(SLOT_MAP_DIRECTION);
                return again(ASK_WHICH);
            }
            BLOCK(ASK_WHICH)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_MAP_CONTROL_BAR, DIRECTION, 0);
                // The first text is always shown; the draw only decides which of the other two
                // goes with it.
                VOICE_PAD(TXT_MAP_DIRECTION_1, draw(2) == 1 ? TXT_MAP_DIRECTION_2 : TXT_MAP_DIRECTION_3);
                PROMPT(TXT_WHICH_MAP_DIRECTION);
                return again(LISTEN);
            }
            BLOCK(LISTEN) return listen(mapCommands(TXT_WHICH_MAP_DIRECTION));
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_DIRECTION)
            {
                move(SLOT_RECOG_MAP_DIRECTION, SLOT_MAP_DIRECTION);
                const Setting* named = numbered(directions, number(SLOT_MAP_DIRECTION));
                // Goes back to ASK_WHICH and not to the entry block, as the slot has just been
                // tried and fits no row.
                if (!named) return to(PRE_ACTION, ASK_WHICH);
                m_direction = *named;
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MAP_SCALE_CONTEXT)
            {
                FETCH_SCREEN(screen);
                // If another screen is showing, the map is opened and the timer request made
                // before the view is changed.
                if (screen != HMI_GC_MAP)
                {
                    REQUEST(HMI_GraphicalContext_Set, HMI_GC_MAP, 0, 0);
                    REQUEST(Gen_Timer_Wait, 1);
                }
                REQUEST(Nav_MapView, m_direction.value, true);
                CLOSE(m_direction.confirmation);
            }
        }
    }
};
DIALOG_STATE(Nav_MapDirection)
} // namespace Speech
