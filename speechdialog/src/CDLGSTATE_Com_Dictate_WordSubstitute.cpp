#include "speechdialog/common/dictation.h"

namespace Speech
{
// "Replace Monday by Tuesday"
class CDLGSTATE_Com_Dictate_WordSubstitute : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DICTATION_EDIT_START)
            {
                REQUIRE_TEXT(BUTTON_SUBJECT);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WORD_SUBSTITUTE_TAKE_WORD)
            {
                if (!count(SLOT_RECOG_EDIT_WORD)) return to(PRE_ACTION);
                move(SLOT_RECOG_EDIT_WORD, SLOT_EDIT_WORD);
                return again(FB_DICTATION_WORD_SLOT);
            }
            BLOCK(FB_DICTATION_WORD_SLOT)
            {
                if (!count(SLOT_RECOG_FREE_TEXT)) return to(PRE_ACTION, FB_WORD_SUBSTITUTE_ASK_NEW);
                move(SLOT_RECOG_FREE_TEXT, SLOT_INSERT_WORD);
                return to(DEFAULT);
            }
        }
    }

    // One of the two words was not said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WORD_SUBSTITUTE_ASK_OLD)
            {
                PROMPT(TXT_WORD_SUBSTITUTE_ASK_OLD);
                return listen(wordOfText(TXT_WORD_SUBSTITUTE_ASK_OLD));
            }
            BLOCK(FB_WORD_SUBSTITUTE_ASK_NEW)
            {
                PROMPT(TXT_WORD_SUBSTITUTE_ASK_NEW);
                return listen(newWord(TXT_WORD_SUBSTITUTE_ASK_NEW));
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WORD_SUBSTITUTE_EXECUTE)
            {
                ASK(Com_Dictation_WordReplace, text(SLOT_INSERT_WORD), text(SLOT_EDIT_WORD));
                if (resultCode() == RESULT_WORD_NOT_FOUND) CLOSE(TXT_WORD_NOT_FOUND);
                CHECK();
                PROMPT(TXT_WORD_REPLACED, "sds_word_delete", text(SLOT_EDIT_WORD), "sds_word_insert",
                       text(SLOT_INSERT_WORD));
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_WordSubstitute)
} // namespace Speech
