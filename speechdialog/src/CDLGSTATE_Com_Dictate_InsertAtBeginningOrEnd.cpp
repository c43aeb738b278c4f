/*
 * Adds words at one edge of the text. It takes the same path as the insertion beside a word, but
 * needs no word to look for: onEnteredByIntent requires the text, onProcessSlotInput takes over
 * the words and the edge, and onDefault inserts and confirms.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// "Insert hello at the beginning"
class CDLGSTATE_Com_Dictate_InsertAtBeginningOrEnd : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DICTATION_EDIT_START)
            {
                REQUIRE_TEXT(BUTTON_TEXT);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DICTATION_WORD_SLOT)
            {
                // Only the words to insert are required here; without them the driver is taken to
                // ASRFailure and the text stays as it is.
                if (!count(SLOT_RECOG_INSERT_WORD)) return to(dialog::ASRFailure, DEFAULT);
                move(SLOT_RECOG_INSERT_WORD, SLOT_INSERT_WORD);
                move(SLOT_RECOG_INSERT_EDGE, SLOT_INSERT_EDGE);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_INSERT_EDGE_EXECUTE)
            {
                REQUEST(Com_Dictation_InsertAtBeginningOrEnd, number(SLOT_INSERT_EDGE), text(SLOT_INSERT_WORD));
                // The edge picks the confirmation by the same number that went out with the
                // request: 1 gives the first prompt, anything else the second.
                PROMPT(number(SLOT_INSERT_EDGE) == 1 ? TXT_TEXT_INSERTED_EDGE_1 : TXT_TEXT_INSERTED_EDGE_2,
                       "sds_word_insert", text(SLOT_INSERT_WORD));
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_InsertAtBeginningOrEnd)
} // namespace Speech
