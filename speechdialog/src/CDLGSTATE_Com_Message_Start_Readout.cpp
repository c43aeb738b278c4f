/*
 * Finds the read-out button that belongs to the current screen and presses it for the driver.
 * PRE_ACTION checks coding, mute and screen and stores the button in m_button; DEFAULT removes the
 * connection and then executes that button. DEFAULT does not look at the screen again, so m_button
 * has to be set before it is entered.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// Lets the HMI read out what is on display: a message, a meeting or a dictated text.
class CDLGSTATE_Com_Message_Start_Readout : public CDLGSTATE_DEFAULT
{
    // A member and not a local, because PRE_ACTION chooses the button and DEFAULT presses it.
    Button m_button;

    static Button buttonOn(int screen)
    {
        switch (screen)
        {
            // Both reminder screens share one button, and both dictation screens use the one on
            // HMI_GC_DICTATION_2. For other screens READ_OUT decides, and an empty button from it
            // makes PRE_ACTION close.
            case HMI_GC_MEETING_REMINDER:
            case HMI_GC_MEETING_REMINDER_2: return READ_MEETING;
            case HMI_GC_DICTATION:
            case HMI_GC_DICTATION_2: return {HMI_GC_DICTATION_2, BUTTON_READ_ALL};
            default: return READ_OUT.on(screen);
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_READOUT_ENTRY)
            {
                REQUIRE(coded(CODING_READ_OUT) && coded(CODING_READ_OUT_2));
                if (status(res_Mute_Is_Active)) CLOSE(TXT_MUTED);
                FETCH_SCREEN(screen);
                m_button = buttonOn(screen);
                if (!m_button) CLOSE(TXT_NOT_ON_THIS_SCREEN);
                // In an SMS thread the button can be present but disabled, so its state is checked
                // before DEFAULT removes the connection.
                if (m_button.screen == HMI_GC_SMS_THREAD)
                {
                    FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_button.screen, m_button.id, 0);
                    if (!enabled) CLOSE(TXT_NOT_POSSIBLE_NOW);
                }
                return to(DEFAULT);
            }
            BLOCK(FB_READOUT_BUTTON)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, m_button.screen, m_button.id, 0);
                if (enabled) REQUEST(System_Connection_Remove);
                // Goes on with the m_button chosen earlier, and needs it both visible and enabled.
                if (visible && enabled) return to(DEFAULT);
                CLOSE_NO_WAIT(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_READOUT_RELEASE)
            {
                // Comes before the button press, so the connection is already given up when the
                // readout is started.
                REQUEST(System_Connection_Remove);
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_button.screen, m_button.id, 0);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Com_Message_Start_Readout)
} // namespace Speech
