/*
 * Goes through the relations and speaks one sentence for each contact that has one. The intent
 * checks the phone coding, and DEFAULT does the rest in two nested loops: the outer one asks for
 * the holders of a relation, the inner one reads their names.
 */
#include "speechdialog/common/relations.h"

namespace Speech
{
// Tells who has which relation.
class CDLGSTATE_Com_Relations_Inquire : public CDLGSTATE_DEFAULT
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
        static int relation, line;
        static bool found;
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Reset by hand, because a static local would keep true from an earlier inquiry
                // and suppress the sentence that there are no relations.
                found = false;
                for (relation = 1; relation < int(std::size(relations)); ++relation)
                {
                    // Without this, the contacts of the relation before could be read out again
                    // under the next one.
                    clear(SLOT_RECOG_CONTACT);
                    REQUEST(Com_Contacts_Relation_Get, relation, SLOT_RECOG_CONTACT);
                    if (count(SLOT_RECOG_CONTACT)) found = true;
                    for (line = 1; number(SLOT_RECOG_CONTACT, line) > 0; ++line)
                    {
                        FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_RECOG_CONTACT, line));
                        PROMPT(TXT_CONTACT_HAS_RELATION, "sds_contactname", spoken(name), "sds_relation",
                               withoutStops(textOf(relations, relation)));
                    }
                }
                if (!found) PROMPT(TXT_NO_RELATIONS);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Com_Relations_Inquire)
} // namespace Speech
