/*
 * Speaks the text in SLOT_FREE_TEXT once and goes back to writing the message. Entered at its
 * first block, it closes unless an SMS or email is in the parent list. If the slot is empty,
 * nothing is read and Com_Dictate_Message takes over at once.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Com_Dictate_ReadOut_LastDictation;

// Reads out what was dictated last.
class CDLGSTATE_Com_Dictate_ReadOut_LastDictation : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static bool sms, email;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH((sms), HMI_GraphicalContext_InParentList, HMI_GC_SMS);
                FETCH((email), HMI_GraphicalContext_InParentList, HMI_GC_EMAIL);
                if (!sms && !email) CLOSE(TXT_NOT_ON_THIS_SCREEN);
                return to(PRE_ACTION);
            }
            // A jump straight to this block skips the test of the screen.
            BLOCK(CHECK_TEXT) return to(PRE_ACTION);
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_TEXT)
            return text(SLOT_FREE_TEXT).empty() ? to(dialog::Com_Dictate_Message, DEFAULT) : to(DEFAULT);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, READ_OUT_TEXT)
            {
                PROMPT_AS(SPOKEN_DICTATION, TXT_READ_OUT, "sds_prompttext", text(SLOT_FREE_TEXT));
                // Only after the prompt, which takes its words from the slot. Asked again without
                // new dictation, the dialog finds it empty.
                clear(SLOT_FREE_TEXT);
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_ReadOut_LastDictation)
} // namespace Speech
