/*
 * Reads the number of a menu entry from the recognition slot and either hands over to the dialog
 * of that device or activates the entry itself. Slot processing stores the number in m_entry, and
 * the later methods work from that field, so it has to run before them. Pre-action then leads to
 * post-action after a switch, or to default when the switch is not possible now.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_ShowMediaDevice;

// Switches to the device that the driver has named by its entry in the entertainment menu.
class CDLGSTATE_Ent_ShowMediaDevice : public CDLGSTATE_DEFAULT
{
    int m_entry = 0;

    // Only these are switched to here: the other devices have dialogs of their own.
    bool overBluetooth() const { return isOneOf(m_entry, 2270, 7086, 7662, 7663, 7664); }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PROCESS_SLOTINPUT);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE)
            {
                // The slot is cleared once its number is in m_entry, so later blocks must read the
                // field and not the slot.
                m_entry = number(SLOT_RECOG_MEDIA_DEVICE);
                clear(SLOT_RECOG_MEDIA_DEVICE);
                switch (m_entry)
                {
                    case ENTRY_USB: return to(dialog::Ent_USB, PRE_ACTION);
                    case ENTRY_SNAP_IN: return to(dialog::Ent_SnapIn, PRE_ACTION);
                    case ENTRY_USB_2: return to(dialog::Ent_USB2, PRE_ACTION);
                }
                // Entry 7086, for example, stays in this dialog and goes on to onPreAction(),
                // while a number that is neither in overBluetooth() nor a case above goes to
                // Ent_Selection.
                return overBluetooth() ? to(PRE_ACTION) : to(dialog::Ent_Selection, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool available, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCH)
            {
                FETCH((available, enabled), HMI_MenuEntry_CheckAvailable, HMI_GC_ENT_MENU, m_entry);
                // Both flags must be false to leave for the Bluetooth connections. An entry that
                // is enabled but not available is still tried below.
                if (!available && !enabled)
                {
                    PROMPT(TXT_NO_BLUETOOTH_AUDIO);
                    return to(dialog::VoZ_Connections_Bluetooth, PRE_ACTION);
                }
                ASK(HMI_MenuEntry_Activate, HMI_GC_ENT_MENU, m_entry);
                // This result is picked out before CHECK() so that onDefault() can answer it.
                if (resultCode() == RESULT_NOT_NOW) return to(DEFAULT);
                CHECK();
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, NOT_NOW)
            {
                if (overBluetooth()) return to(dialog::Ent_BluetoothPlayer, PRE_ACTION);
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SWITCHED)
            {
                // The switch is done, so the player is entered at its post-action, not at its
                // pre-action as in onDefault().
                if (overBluetooth()) return to(dialog::Ent_BluetoothPlayer, POST_ACTION);
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Ent_ShowMediaDevice)
} // namespace Speech
