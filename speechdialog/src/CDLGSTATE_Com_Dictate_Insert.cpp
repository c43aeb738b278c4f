/*
 * Puts a new word next to one that is already in the text. onEnteredByIntent makes sure of the
 * text, onProcessSlotInput takes over the heard words and the position, and onDefault has the word
 * inserted, confirms it and returns to the message.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// "Insert a word before Monday"
class CDLGSTATE_Com_Dictate_Insert : public CDLGSTATE_DEFAULT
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
            BLOCK(FB_ENTRY, FB_INSERT_TAKE_WORDS)
            {
                // Without both the word to look for and the word to insert there is nothing to
                // carry out, so this counts as not understood.
                if (!count(SLOT_RECOG_EDIT_WORD) || !count(SLOT_RECOG_INSERT_WORD)) return to(dialog::ASRFailure, DEFAULT);
                move(SLOT_RECOG_EDIT_WORD, SLOT_EDIT_WORD);
                move(SLOT_RECOG_INSERT_WORD, SLOT_INSERT_WORD);
                move(SLOT_RECOG_INSERT_POSITION, SLOT_INSERT_POSITION);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_INSERT_EXECUTE)
            {
                // The position goes along as a number, together with both words; the place in the
                // text is found by the receiver of the request.
                REQUEST(Com_Dictation_InsertWordBeforeOrAfterWord, number(SLOT_INSERT_POSITION), text(SLOT_EDIT_WORD),
                        text(SLOT_INSERT_WORD));
                // Position 1 selects the first confirmation, any other value the second. Both name
                // the new word and its neighbour, so the driver can hear what was understood.
                PROMPT(number(SLOT_INSERT_POSITION) == 1 ? TXT_WORD_INSERTED_1 : TXT_WORD_INSERTED_2, "sds_word_insert",
                       text(SLOT_INSERT_WORD), "sds_word", text(SLOT_EDIT_WORD));
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_Insert)
} // namespace Speech
