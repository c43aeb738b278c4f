/*
 * Opens the owner's manual or one of its topics, announces it and may go on listening.
 * onEnteredByIntent decides whether a topic was spoken, and onProcessSlotInput turns its number
 * into a menu entry. That entry is kept in m_entry, from which onDefault takes the button to press
 * and the announcement.
 */
#include "speechdialog/common/options.h"

namespace Speech
{
using namespace block::VoZ_IBA;

// The owner's manual, or one of its topics.
class CDLGSTATE_VoZ_IBA : public CDLGSTATE_DEFAULT
{
    enum // buttons of HMI_GC_OWNERS_MANUAL
    {
        BUTTON_TOPIC_5 = 2596,
        BUTTON_TOPIC_2 = 2597,
        BUTTON_TOPIC_4 = 2599,
    };

    static constexpr MenuEntry manual{HMI_GC_CAR_MENU, 902, TXT_PAD_OWNERS_MANUAL, true};
    static constexpr MenuEntry topic2{HMI_GC_OWNERS_MANUAL, BUTTON_TOPIC_2, TXT_MANUAL_TOPIC_2};
    static constexpr MenuEntry topic4{HMI_GC_OWNERS_MANUAL, BUTTON_TOPIC_4, TXT_MANUAL_TOPIC_4};
    static constexpr MenuEntry topic5{HMI_GC_OWNERS_MANUAL, BUTTON_TOPIC_5, TXT_MANUAL_TOPIC_5};

    // Holds the choice between the methods. It has to be set before onDefault is entered at
    // FB_ENTRY or at ANNOUNCE.
    MenuEntry m_entry;

    CSpeechDlgCmd open(const MenuEntry& entry)
    {
        m_entry = entry;
        return to(DEFAULT);
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Tested at FB_ENTRY alone. An entry at FB_TAKE_RECOG_SLOT passes by it.
                if (!coded(CODING_OWNERS_MANUAL)) CLOSE(TXT_NO_OWNERS_MANUAL);
                return again(FB_TAKE_RECOG_SLOT);
            }
            BLOCK(FB_TAKE_RECOG_SLOT)
            {
                if (count(SLOT_RECOG_MANUAL_TOPIC)) return to(PROCESS_SLOTINPUT);
                // No topic was spoken, so one left from an earlier request must not remain in the
                // slot.
                clear(SLOT_MANUAL_TOPIC);
                return open(manual);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_COMMAND_SLOT)
            {
                move(SLOT_RECOG_MANUAL_TOPIC, SLOT_MANUAL_TOPIC);
                // A spoken topic 4, for example, stores topic4 and makes onDefault press button
                // 2599. Topic 3 belongs to another state, and an unlisted number opens the manual
                // itself.
                switch (number(SLOT_MANUAL_TOPIC))
                {
                    case 2: return open(topic2);
                    case 3: return to(dialog::AzSearch, PRE_ACTION);
                    case 4: return open(topic4);
                    case 5: return open(topic5);
                    default: return again(OPEN_MANUAL);
                }
            }
            BLOCK(OPEN_MANUAL)
            {
                FETCH_SCREEN(screen);
                // With the manual already on the screen, topic 5 is opened instead.
                if (screen == HMI_GC_OWNERS_MANUAL) return open(topic5);
                m_entry = manual;
                REQUEST(HMI_MenuEntry_Activate, m_entry.screen, m_entry.button);
                // The entry has just been activated, so this passes by FB_BUTTON_CHECK, which
                // would press the button a second time.
                return to(DEFAULT, ANNOUNCE);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_BUTTON_CHECK)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_entry.screen, m_entry.button, 0);
                // A hidden button gets a spoken answer, so this comes before the test for a
                // disabled one.
                if (!visible) CLOSE(TXT_NOT_POSSIBLE_NOW);
                REQUIRE(enabled);

                ASK(HMI_GraphicalContext_Execute, m_entry.screen, m_entry.button, 0, 0);
                // Read before the general CHECK, because this result has its own answer, and topic
                // 4 has a wording of its own.
                if (resultCode() == RESULT_NOT_NOW)
                    CLOSE(m_entry.button == BUTTON_TOPIC_4 ? TXT_MANUAL_TOPIC_4_NOT_NOW : TXT_NOT_POSSIBLE_NOW);
                CHECK();
                return again(ANNOUNCE);
            }
            BLOCK(ANNOUNCE)
            {
                CLOSE_UNLESS_LISTENING(m_entry);
                return again(LISTEN);
            }
            BLOCK(LISTEN)
            {
                askNothing();
                return listen({
                    .groups = {{group::VoZ, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_CAR_MENU_1}},
                });
            }
        }
    }
};
DIALOG_STATE(VoZ_IBA)
} // namespace Speech
