#include "speechdialog/common/guidance.h"

namespace Speech
{
using namespace block::Nav_Popup_GuidanceQuestion;

// Speaks for the popup that asks whether to start guidance to a place or to add it to the route.
class CDLGSTATE_Nav_Popup_GuidanceQuestion : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_GUIDANCE) return to(DEFAULT);
    }

    // Anything but an answer closes the popup, but for help and "new entry".
    CSpeechDlgCmd onRecogDone(unsigned short& step, EFunctionBlocks block) override
    {
        static int resultType, said;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CLOSE_POPUP)
            {
                FETCH((resultType, said), System_Recognizer_Result);
                if (!isOneOf(said, intent::Nav_AddSelectedAddressToRoute, intent::Nav_RouteGuidanceOn,
                             intent::Nav_ReplaceCurrentTrip, intent::Gen_Confirm, intent::Gen_Negate) &&
                    !keepsPopupOpen(said))
                    TRY(HMI_Close_Popup, HMI_GC_GUIDANCE_QUESTION_POPUP);
                return EType::NO_TRANSITION;
            }
        }
    }

    // Asks, if there is a choice: in Chinese for a yes or no, otherwise for one of the two commands.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool visible, enabled;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, BUTTON_CHECK)
            {
                FETCH((visible, enabled), HMI_Check_Button_Visible_And_Enabled, HMI_GC_GUIDANCE_QUESTION_POPUP,
                      BUTTON_ADD_TO_ROUTE, 0);
                if (!visible || !enabled)
                {
                    setFlag(dyn_Nav_OnlinePOI_SetasViaDestination, 0);
                    return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                }
                if (flag(dyn_Nav_OnlinePOI_SetasViaDestination))
                    return to(dialog::Nav_AddSelectedAddressToRoute, PRE_ACTION);
                return again(flag(dyn_SpeechLanguage_CN) ? FB_GUIDANCE_QUESTION_TEXTS : FB_NBEST_VOICEPAD_TEXTS);
            }

            BLOCK(FB_GUIDANCE_QUESTION_TEXTS)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_YES, TXT_PAD_START_GUIDANCE, TXT_PAD_ADD_TO_ROUTE, 0);
                return again(FB_GUIDANCE_START_QUESTION);
            }
            BLOCK(FB_GUIDANCE_START_QUESTION)
            {
                PROMPT(TXT_START_GUIDANCE_QUESTION);
                return again(FB_GUIDANCE_QUESTION_LISTEN);
            }
            BLOCK(FB_GUIDANCE_QUESTION_LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Confirm, to(dialog::Nav_RouteGuidanceOn, PRE_ACTION)},
                                {intent::Gen_Negate, to(dialog::Nav_AddSelectedAddressToRoute, PRE_ACTION)}},
                    .groups = {{group::NAV_POPUP_OVERWRITETRIP, 100},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO}, {2, TXT_START_OR_ADD_QUESTION}},
                });
            }

            BLOCK(FB_NBEST_VOICEPAD_TEXTS)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_START_GUIDANCE, TXT_PAD_ADD_TO_ROUTE, 0, 0);
                return again(FB_GUIDANCE_QUESTION);
            }
            BLOCK(FB_GUIDANCE_QUESTION)
            {
                PROMPT(TXT_START_OR_ADD_QUESTION);
                return to(DEFAULT);
            }
        }
    }

    // Listens for one of the two commands.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_GUIDANCE_START_LISTEN)
            {
                return listen({
                    .groups = {{group::NAV_POPUP_OVERWRITETRIP, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_START_OR_ADD_QUESTION}},
                });
            }
        }
    }
};
DIALOG_STATE(Nav_Popup_GuidanceQuestion)
} // namespace Speech
