/*
 * Maps the recognised type of call list to the dialog that shows it. It jumps to PRE_ACTION there,
 * so that whatever a target does in onEnteredByIntent is not run on this way.
 */
#include "speechdialog/common/phone.h"

namespace Speech
{
// Opens the list of calls that the driver has named.
class CDLGSTATE_Com_CallsType : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PROCESS_SLOTINPUT);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                move(SLOT_RECOG_CALL_TYPE, SLOT_CALL_TYPE);
                switch (number(SLOT_CALL_TYPE))
                {
                    case MISSED_CALLS: return to(dialog::Com_Calls_MissedCalls, PRE_ACTION);
                    case INCOMING_CALLS: return to(dialog::Com_Calls_IncomingCalls, PRE_ACTION);
                    case REDIAL: return to(dialog::Com_Calls_Redial, PRE_ACTION);
                    // Takes every value without a case of its own, so that an unknown type still
                    // ends at a list, that of the recent calls.
                    default: return to(dialog::Com_Calls, PRE_ACTION);
                }
            }
        }
    }
};
DIALOG_STATE(Com_CallsType)
} // namespace Speech
