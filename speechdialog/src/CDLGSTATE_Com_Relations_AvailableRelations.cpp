/*
 * Speaks the list of possible relations and then returns to the previous dialog. The intent checks
 * the phone coding, DEFAULT builds and speaks the list, and POST_ACTION may add a question before
 * it goes back to RECOG of the dialog before.
 */
#include "speechdialog/common/relations.h"

namespace Speech
{
// Reads out the relations that a contact can have.
class CDLGSTATE_Com_Relations_AvailableRelations : public CDLGSTATE_DEFAULT
{
    // Joins texts 1 to 12 and a closing text into one string. A blank stands between texts 1 and 2
    // and a comma before each later one: for texts a, b, c the string begins "a b,c".
    static Text listed()
    {
        constexpr int LISTED = 12;
        Text list = textOf(relations, 1);
        for (int relation = 2; relation <= LISTED; ++relation)
        {
            list += relation == 2 ? " " : ",";
            list += textOf(relations, relation);
        }
        list += ",";
        list += Database::getText(TXT_LAST_AVAILABLE_RELATION);
        return list;
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_2)
            {
                REQUIRE(coded(CODING_PHONE));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                PROMPT(TXT_AVAILABLE_RELATIONS);
                PROMPT(TXT_READ_OUT, "sds_prompttext", withoutStops(listed()));
                return to(POST_ACTION);
            }
        }
    }

    // Back at the top level, the driver is asked what else he wants.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool atTopLevel;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((atTopLevel), System_IntentGroup_Active, group::TOPLEVEL);
                // The question is left out in short speech mode, and also when the driver returns
                // to a dialog below the top level.
                if (atTopLevel && !status(res_SPEECHMODE_SHORT_ACTIVE))
                {
                    REQUEST(System_Prompt_Pause, "500");
                    PROMPT(TXT_ANYTHING_ELSE);
                }
                return to(dialog::previous, RECOG);
            }
        }
    }
};
DIALOG_STATE(Com_Relations_AvailableRelations)
} // namespace Speech
