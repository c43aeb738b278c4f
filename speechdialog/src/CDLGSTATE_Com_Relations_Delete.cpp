/*
 * Deletes a relation after finding out whether a contact has it. A relation said with the intent
 * goes to m_relation and on to POST_ACTION; without one, PRE_ACTION proposes examples and asks.
 * POST_ACTION looks up the holder, then either deletes the relation or says that nobody has it.
 */
#include "speechdialog/common/relations.h"

namespace Speech
{
// Takes a relation from the contact that has it.
class CDLGSTATE_Com_Relations_Delete : public CDLGSTATE_DEFAULT
{
    int m_relation = 0; // In SLOT_RELATION another one may wait for its contact.

    // Two different relations as examples. The last one is never proposed.
    static CSpeechDlgCmd examples()
    {
        constexpr int PROPOSED = 13;
        // 13 relations give 13 * 12 / 2 = 78 pairs. The lower bound of 1 is needed because the
        // loop stops when the count reaches 0, which a start at 0 would miss.
        int pair = std::max(1, draw(PROPOSED * (PROPOSED - 1) / 2));
        // Counts through the pairs in order: 1 is (1, 2), 12 is (1, 13), 13 is (2, 3) and 78 is
        // (12, 13). The outer loop has no end condition and relies on the number being at most 78.
        for (int first = 1;; ++first)
            for (int second = first + 1; second <= PROPOSED; ++second)
                if (--pair == 0) return voicePad(relations[first], relations[second]);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                if (!count(SLOT_RECOG_RELATION)) return to(PRE_ACTION);
                m_relation = number(SLOT_RECOG_RELATION);
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_VOICEPAD_TEXTS)
            {
                SEND(examples());
                ASK_FOR_RELATION(phrase::Phone_DeleteRelation, phrase::Phone_DeleteRelation, {group::BASIC_COMMANDS, 50},
                                 {group::PHONE_RELATION_SET, 100});
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Emptied first, so that a count afterwards means a contact found by this request.
                clear(SLOT_RECOG_CONTACT);
                REQUEST(Com_Contacts_Relation_Get, m_relation, SLOT_RECOG_CONTACT);
                if (count(SLOT_RECOG_CONTACT))
                {
                    REQUEST(Com_Contacts_Relation_Delete, m_relation, 0, 0);
                    CLOSE(TXT_RELATION_DELETED);
                }
                // Without a text for the relation the sentence would lack its subject, so the
                // dialog ends without it.
                if (textOf(relations, m_relation).empty()) FINISH();
                CLOSE(TXT_NOBODY_HAS_RELATION, "sds_relation", withoutStops(textOf(relations, m_relation)));
            }
        }
    }
};
DIALOG_STATE(Com_Relations_Delete)
} // namespace Speech
