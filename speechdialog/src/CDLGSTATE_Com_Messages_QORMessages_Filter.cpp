/*
 * Announces a category of online messages and then lets dialog::Com_Messages show them. PRE_ACTION
 * moves the category that was said to SLOT_MESSAGE_TYPE, and DEFAULT turns it into a text. For the
 * change of dialog the category is replaced by MESSAGE_ONLINE, so the other dialog learns the type
 * but not the category through that slot.
 */
#include "speechdialog/common/messages.h"

namespace Speech
{
// Shows the online messages of one category.
class CDLGSTATE_Com_Messages_QORMessages_Filter : public CDLGSTATE_DEFAULT
{
    TextId m_announcement = {};

    // Covers categories 1 to 4; the empty id for other values tells the caller to keep the text it
    // has.
    static TextId announcementOf(int category)
    {
        switch (category)
        {
            case 1: return TXT_MESSAGE_FILTER_1;
            case 2: return TXT_MESSAGE_FILTER_2;
            case 3: return TXT_MESSAGE_FILTER_3;
            case 4: return TXT_MESSAGE_FILTER_4;
            default: return {};
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ONESHOT_TEXT_ENTRY) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_FILTER_SLOT)
            {
                move(SLOT_RECOG_MESSAGE_TYPE, SLOT_MESSAGE_TYPE);
                return to(DEFAULT, FB_MESSAGE_FILTER_PROMPT);
            }
        }
    }

    // The concierge has messages of his own category.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_FILTER_PROMPT)
            {
                if (const TextId announcement = announcementOf(number(SLOT_MESSAGE_TYPE))) m_announcement = announcement;
                PROMPT(int(m_announcement));
                set(SLOT_RECOG_MESSAGE_TYPE, MESSAGE_ONLINE);
                // The value has to be set before it is copied, and is cleared here only
                // afterwards. Com_Messages finds it in its PRE_ACTION and goes on to
                // PROCESS_SLOTINPUT.
                m_slots.copySlotValuesToState(dialog::Com_Messages, SLOT_RECOG_MESSAGE_TYPE);
                clear(SLOT_RECOG_MESSAGE_TYPE);
                return to(dialog::Com_Messages, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Com_Messages_QORMessages_Filter)
} // namespace Speech
