/*
 * Repacks what was heard and hands it to Com_Dictate_WordSubstitute, which does the replacing.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// "Not Monday but Tuesday" replaces a word.
class CDLGSTATE_Com_Dictate_ImplicitCorrection : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_IMPLICIT_CORRECTION_ENTRY)
            {
                // The loop below hands over the free text but not the insert word, so the new
                // word, Tuesday in the example, is put there first.
                copy(SLOT_RECOG_INSERT_WORD, SLOT_RECOG_FREE_TEXT, 0);
                for (const ESlot said : {SLOT_RECOG_FREE_TEXT, SLOT_RECOG_EDIT_WORD, SLOT_RECOG_IMPLICIT_CORRECTION})
                    m_slots.copySlotValuesToState(dialog::Com_Dictate_WordSubstitute, said);
                // Only after the copies are made, since they read from the slots that were heard.
                forgetHeard();
                return to(dialog::Com_Dictate_WordSubstitute, ENTERED_BY_INTENT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_ImplicitCorrection)
} // namespace Speech
