/*
 * Decides which message list to show and opens it. An intent is first sorted by screen and type:
 * traffic messages, SMS and e-mail go to their own dialogs, the rest to PRE_ACTION. There a type
 * in SLOT_RECOG_MESSAGE_TYPE leads to PROCESS_SLOTINPUT; without one, a list on display, the sole
 * usable menu entry or a question settles it. SLOT_MESSAGE_SCREEN holds the list to open, and
 * SLOT_MESSAGE_TYPE tells DEFAULT what to announce.
 */
#include "speechdialog/common/messages.h"

namespace Speech
{
// Shows the messages: those of the type that was said, the list on display, the only one that there is, or the driver is
// asked.
class CDLGSTATE_Com_Messages : public CDLGSTATE_DEFAULT
{
    int type() const { return number(SLOT_MESSAGE_TYPE); }

    // In the order in which the HMI is asked for them
    static constexpr const MessageKind* lists[] = {&SMS, &EMAIL, &ONLINE_MESSAGE};
    // The order has no effect on the result here, as the loop visits each entry and counts the
    // usable ones.
    static constexpr const MessageKind* entries[] = {&EMAIL, &SMS, &ONLINE_MESSAGE};

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GRAPHICAL_CONTEXT_CHECK)
            {
                FETCH_SCREEN(screen);
                // On a traffic message screen, no type or MESSAGE_ANY means traffic messages. A
                // type such as MESSAGE_EMAIL still leads to the messages of that type.
                if (isOneOf(screen, HMI_GC_TRAFFIC_MESSAGES, HMI_GC_TRAFFIC_MESSAGE) &&
                    isOneOf(number(SLOT_RECOG_MESSAGE_TYPE), 0, MESSAGE_ANY)) // messages of another sort
                {
                    clear(SLOT_RECOG_MESSAGE_TYPE);
                    if (!count(SLOT_RECOG_LINE_NUMBER)) return to(dialog::Nav_TrafficInfo_Details, ENTERED_BY_INTENT);
                    // A line number that was said becomes the list line, and the traffic dialog is
                    // entered at a later step than without one.
                    move(SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
                    return to(dialog::Nav_TrafficInfo_Details, PRE_ACTION, FB_TRAFFIC_MESSAGE_COUNT);
                }
                return again(FB_MESSAGES_BY_TYPE);
            }
            BLOCK(FB_MESSAGES_BY_TYPE)
            {
                const int said = number(SLOT_RECOG_MESSAGE_TYPE);
                // Other types stay in the slot, because PRE_ACTION looks there to see whether a
                // type was said.
                if (!isOneOf(said, MESSAGE_SMS, MESSAGE_EMAIL)) return to(PRE_ACTION);
                clear(SLOT_RECOG_MESSAGE_TYPE);
                return to(said == MESSAGE_SMS ? dialog::Com_Messages_SMS : dialog::Com_Message_Emails, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static unsigned i, usable;
        static bool shown, available, enabled;
        static const MessageKind* only;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_TYPE_ENTRY)
            {
                if (count(SLOT_RECOG_MESSAGE_TYPE)) return to(PROCESS_SLOTINPUT);
                // Drops the type of an earlier run; otherwise DEFAULT would announce that type for
                // a list found without one.
                clear(SLOT_MESSAGE_TYPE);
                for (i = 0; i < std::size(lists); ++i)
                {
                    FETCH((shown), HMI_GraphicalContext_InParentList, lists[i]->list);
                    if (shown) return to(DEFAULT);
                }

                // Both are set to zero here because static locals keep their values from an
                // earlier run.
                for (i = usable = 0; i < std::size(entries); ++i)
                {
                    FETCH((available, enabled), HMI_MenuEntry_CheckAvailable, HMI_GC_COM_MENU, entries[i]->menuEntry);
                    if (!available || !enabled) continue;
                    ++usable;
                    // Holds the last usable entry, which is the sole one when usable is 1. If just
                    // SMS is usable, the loop ends with usable 1 and only at &SMS; if e-mail is
                    // usable too, usable is 2 and the driver is asked.
                    only = entries[i];
                }
                if (usable == 0) CLOSE(TXT_NOT_POSSIBLE_NOW);
                if (usable > 1)
                {
                    PROMPT(TXT_WHICH_MESSAGE_TYPE);
                    return listen(messageType(group::MES_SELECTMESSAGETYPE_READOUT));
                }
                set(SLOT_MESSAGE_SCREEN, only->list);
                return again(FB_MESSAGE_LIST_OPEN);
            }
            BLOCK(FB_MESSAGE_LIST_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Set, number(SLOT_MESSAGE_SCREEN), 0, 0);
                return to(DEFAULT);
            }
        }
    }

    // The type was said.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static bool available, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MESSAGE_TYPE_SLOT)
            {
                move(SLOT_RECOG_MESSAGE_TYPE, SLOT_MESSAGE_TYPE);
                // Online messages depend on the state of their service, the other types on the
                // office coding. SMS needs the coding for phone messages as well.
                REQUIRE(type() == MESSAGE_ONLINE ? status(res_SERVICES_QORMessages_Supported) : coded(CODING_OFFICE));
                if (type() == MESSAGE_SMS) REQUIRE(coded(CODING_PHONE_MESSAGES));
                if (isOneOf(type(), MESSAGE_SMS, MESSAGE_ANY) && !status(SMS.sentByPhone)) CLOSE(TXT_CANNOT_WRITE_MESSAGE);

                set(SLOT_MESSAGE_SCREEN, listedKind(type()).list);
                FETCH((available, enabled), HMI_MenuEntry_CheckAvailable, HMI_GC_COM_MENU, listedKind(type()).menuEntry);
                REQUIRE(available && enabled);
                // Jumps past the entry block of PRE_ACTION, which would clear the type that has
                // just been stored.
                return to(PRE_ACTION, FB_MESSAGE_LIST_OPEN);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SHORT_MODE_ACK)
            {
                // Type 0 means that the list was found without a type. A line number still waiting
                // in its slot then cannot be served; without one a short acknowledgement is
                // enough.
                if (!type()) CLOSE(count(SLOT_RECOG_LINE_NUMBER) ? TXT_NOT_POSSIBLE_NOW : TXT_SHORT_ACK);
                PROMPT(int(listedKind(type()).listed));
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Com_Messages)
} // namespace Speech
