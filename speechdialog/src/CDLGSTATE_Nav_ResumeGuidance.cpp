#include "speechdialog/common/guidance.h"

namespace Speech
{
using namespace block::Nav_ResumeGuidance;

// Resumes the guidance that was interrupted, and speaks for the popup that offers it.
class CDLGSTATE_Nav_ResumeGuidance : public CDLGSTATE_DEFAULT
{
    int m_screen = 0, m_button = 0; // what is to be pressed

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_GUIDANCE)
            {
                return listen({
                    .groups = {{group::NAVIGATION, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_RESUME_GUIDANCE}},
                });
            }
        }
    }

    // Anything else that the driver says closes the popup, but for help and "new entry".
    CSpeechDlgCmd onRecogDone(unsigned short& step, EFunctionBlocks block) override
    {
        static int resultType, said;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_RECOGNIZER_RESULT)
            {
                FETCH((resultType, said), System_Recognizer_Result);
                if (said != intent::Nav_ResumeGuidance && !keepsPopupOpen(said))
                    TRY(HMI_Close_Popup, HMI_GC_RESUME_GUIDANCE_POPUP);
                return EType::NO_TRANSITION;
            }
        }
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NAV_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_NAVIGATION));
                return again(CHOOSE_BUTTON);
            }
            BLOCK(CHOOSE_BUTTON)
            {
                FETCH_SCREEN(m_screen);
                switch (m_screen)
                {
                    case HMI_GC_GUIDANCE_QUESTION_POPUP: m_button = BUTTON_START_GUIDANCE; return to(DEFAULT);
                    case HMI_GC_RESUME_GUIDANCE_POPUP: m_button = BUTTON_RESUME_GUIDANCE; return to(DEFAULT);
                    case HMI_GC_LOGBOOK: return to(dialog::Tvn_Logbook_Manage_Trip, PRE_ACTION);
                    default: return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                }
            }
        }
    }

    // Falls silent before the button is pressed, since guidance then speaks.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SAY_STARTED)
            {
                PROMPT(TXT_GUIDANCE_STARTED);
                PROMPT_NO_WAIT(TXT_DIALOG_END);
                return again(PRESS_BUTTON);
            }
            BLOCK(PRESS_BUTTON)
            {
                REQUEST(System_Connection_Remove);
                ACCOMPLISH(HMI_GraphicalContext_Execute, m_screen, m_button, 0);
                FINISH_QUIETLY();
            }
        }
    }
};
DIALOG_STATE(Nav_ResumeGuidance)
} // namespace Speech
