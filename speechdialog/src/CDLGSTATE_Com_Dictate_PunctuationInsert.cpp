/*
 * Puts a punctuation mark at a word of the dictated text. onProcessSlotInput collects first the
 * word and then the mark, and sends the driver to onPreAction to be asked for whichever is
 * missing. When both are in their slots, onDefault requests the insertion, says what was done and
 * returns to Com_Dictate_Message.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// "Put a comma after Monday"
class CDLGSTATE_Com_Dictate_PunctuationInsert : public CDLGSTATE_DEFAULT
{
    // The number of the blank, which gets its text and name directly instead of through
    // Com_Punctuation_GetSIDFromEnumValue.
    static constexpr int BLANK = 19;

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
        static int mark;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PUNCTUATION_TAKE_WORD)
            {
                if (!count(SLOT_RECOG_EDIT_WORD)) return to(PRE_ACTION);
                // Moved to a slot of its own, so the word is kept while the driver is asked for
                // the mark.
                move(SLOT_RECOG_EDIT_WORD, SLOT_EDIT_WORD);
                return again(FB_PUNCTUATION_MARK_CHECK);
            }
            BLOCK(FB_PUNCTUATION_MARK_CHECK)
            {
                if (!count(SLOT_RECOG_PUNCTUATION)) return to(PRE_ACTION, FB_PUNCTUATION_ASK_MARK);
                if (number(SLOT_RECOG_PUNCTUATION) == BLANK)
                {
                    set(SLOT_PUNCTUATION_TEXT, Text(" "));
                    set(SLOT_PUNCTUATION_NAME, Database::getText(TXT_PUNCTUATION_NAME_19));
                }
                else
                {
                    // One lookup serves both uses: the display text of the ID goes into the
                    // message, and its name, without the full stop, into the answer.
                    FETCH((mark), Com_Punctuation_GetSIDFromEnumValue, number(SLOT_RECOG_PUNCTUATION));
                    if (!mark) CLOSE(TXT_NOT_POSSIBLE_NOW); // rather than put something else into the text
                    set(SLOT_PUNCTUATION_TEXT, Database::getRecogDispTextOrEmpty(mark));
                    set(SLOT_PUNCTUATION_NAME, Types::Utilities::StringReplace(Database::getText(mark), ".", ""));
                }
                // Cleared once used, so that the next command has to bring its own mark or the
                // driver is asked.
                clear(SLOT_RECOG_PUNCTUATION);
                return to(DEFAULT);
            }
        }
    }

    // The word or the mark was not said.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PUNCTUATION_ASK_WORD)
            {
                PROMPT(TXT_PUNCTUATION_ASK_WORD);
                return listen(wordOfText(TXT_PUNCTUATION_ASK_WORD));
            }
            BLOCK(FB_PUNCTUATION_ASK_MARK)
            {
                PROMPT(TXT_PUNCTUATION_ASK_MARK);
                return listen(punctuationMark(TXT_PUNCTUATION_ASK_MARK));
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PUNCTUATION_EXECUTE)
            {
                // The insertion is requested first, so the answer speaks of a change already asked
                // for.
                REQUEST(Com_Dictation_PunctuationInsert, text(SLOT_PUNCTUATION_TEXT), text(SLOT_EDIT_WORD));
                PROMPT(TXT_PUNCTUATION_INSERTED, "sds_word", text(SLOT_EDIT_WORD), "sds_punctuation",
                       text(SLOT_PUNCTUATION_NAME));
                return to(dialog::Com_Dictate_Message, DEFAULT);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_PunctuationInsert)
} // namespace Speech
