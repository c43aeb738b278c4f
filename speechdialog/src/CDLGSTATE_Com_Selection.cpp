/*
 * Opens the phone menu, or leads to the entry that was named. PRE_ACTION sends a named entry to
 * PROCESS_SLOTINPUT, which changes to another dialog or falls back to the menu; without a name the
 * menu is opened at once. What is to be opened is described in m_entry, which has to be filled
 * before DEFAULT shows the screen or presses the button. After that DEFAULT confirms, and closes
 * or listens, as m_entry says.
 */
#include "speechdialog/common/menus.h"
#include "speechdialog/common/options.h"

namespace Speech
{
using namespace block::Com_Selection;

// The phone menu, or an entry of it that the driver has named.
class CDLGSTATE_Com_Selection : public CDLGSTATE_DEFAULT
{
    // Outlives the change from one method to the next; the steps of DEFAULT read screen, button
    // and the manner of closing from it.
    MenuEntry m_entry;

    CSpeechDlgCmd openMenu()
    {
        // No button is named, so this entry fits FB_MENU_OPEN, which sets the screen, and not
        // PRESS_BUTTON.
        m_entry = {.screen = HMI_GC_COM_MENU, .confirmation = int(phrase::Mes_ShowOfficeMenu), .listens = true};
        return to(DEFAULT);
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Goes straight to listening, without opening the menu or speaking the prompt again.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_MENU_LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                REQUIRE(coded(CODING_PHONE));
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT) return count(SLOT_RECOG_ENTRY_ID) ? to(PROCESS_SLOTINPUT) : openMenu();
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                // Has to come before option() is asked, which the switch below relies on.
                takeOption();
                REQUEST(HMI_GraphicalContext_Get);
                switch (option())
                {
                    case command::Com_Messages:
                        // In push mode the messages are not offered; the step jumped to speaks the
                        // refusal and leaves m_entry unused.
                        if (status(res_TELEPHONE_OBJECT_PUSH_MODE)) return to(DEFAULT, FB_MENU_NOT_POSSIBLE);
                        return to(dialog::Com_Messages_SMS, PRE_ACTION);
                    case command::Com_CarPlay: return to(dialog::Gen_CarPlay, DEFAULT, FB_CARPLAY_PHONE);
                    case command::HMI_Main_CarPlay: return to(dialog::Gen_CarPlay, DEFAULT);
                    case command::Com_ManualServiceCall:
                        return to(dialog::VoZ_ShowCarInfoAndSettings, PROCESS_SLOTINPUT, FB_CAR_SETTING_FROM_SELECTION);
                    // An entry without a case of its own still gets the driver to the phone menu.
                    default: return openMenu();
                }
            }
            BLOCK(FB_SELECTION_FROM_CAR_MENU)
            {
                // Here the second value is the button, 6411, so DEFAULT is entered at PRESS_BUTTON
                // instead of the step that sets a screen.
                m_entry = {HMI_GC_SERVICES, 6411, TXT_PHONE_CAR_SETTINGS, true};
                return to(DEFAULT, PRESS_BUTTON);
            }
            BLOCK(FB_SELECTION_FROM_CONFIG)
            {
                // Unlike the phone menu, this entry does not ask for listening, which matters to
                // CLOSE_UNLESS_LISTENING after the screen is set.
                m_entry = {.screen = HMI_GC_PERSONAL_COM_MENU, .confirmation = TXT_PAD_PERSONALIZE_MENU};
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MENU_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Set, m_entry.screen, 0, 0);
                return again(FB_MENU_PROMPT);
            }
            BLOCK(PRESS_BUTTON)
            {
                REQUEST(HMI_GraphicalContext_Execute, m_entry.screen, m_entry.button, 0);
                return again(FB_MENU_PROMPT);
            }
            BLOCK(FB_MENU_PROMPT)
            {
                // Comes before the help prompt, so an entry that does not listen ends here and the
                // steps below serve the listening ones.
                CLOSE_UNLESS_LISTENING(m_entry);
                PROMPT(TXT_HELP_COM_MENU_2);
                return again(FB_MENU_LISTEN);
            }
            BLOCK(FB_MENU_LISTEN) return listen(communicationMenu());
            BLOCK(FB_MENU_NOT_POSSIBLE)
            {
                PROMPT(TXT_NOT_POSSIBLE_NOW);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Com_Selection)
} // namespace Speech
