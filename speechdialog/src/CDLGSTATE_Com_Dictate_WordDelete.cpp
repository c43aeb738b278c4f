#include "speechdialog/common/dictation.h"

namespace Speech
{
// "Delete the word Monday"
class CDLGSTATE_Com_Dictate_WordDelete : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_WORD_DELETE_TAKE_WORD)
            {
                if (!count(SLOT_RECOG_EDIT_WORD)) return to(PRE_ACTION);
                move(SLOT_RECOG_EDIT_WORD, SLOT_EDIT_WORD);
                return to(DEFAULT);
            }
        }
    }

    // No word was said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WORD_DELETE_ASK)
            {
                PROMPT(TXT_WORD_DELETE_ASK);
                prepareListening(wordOfText(TXT_WORD_DELETE_ASK));
                expect({.groups = {{group::BASIC_COMMANDS, 50}}});
                return to(RECOG);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WORD_DELETE_EXECUTE)
            {
                ASK(Com_Dictation_WordDelete, text(SLOT_EDIT_WORD));
                if (resultCode() == RESULT_WORD_NOT_FOUND) CLOSE(TXT_WORD_NOT_FOUND);
                CHECK();
                PROMPT(TXT_WORD_DELETED, "sds_word_delete", text(SLOT_EDIT_WORD));
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_WordDelete)
} // namespace Speech
