/*
 * Removes the relations of all contacts with a single request and confirms it. The steps follow
 * each other without a question to the driver: the intent checks the phone coding, DEFAULT sends
 * the request and POST_ACTION speaks and closes.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
// Takes their relations from all contacts.
class CDLGSTATE_Com_Relations_Reset_All : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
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
                REQUEST(Com_Contacts_Relation_Reset_All);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY) CLOSE(phrase::Phone_ResetAllRelations);
    }
};
DIALOG_STATE(Com_Relations_Reset_All)
} // namespace Speech
