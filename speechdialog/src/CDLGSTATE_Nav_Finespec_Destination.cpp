/*
 * Asks what to do with a destination that has been taken, and listens for the answer. onPreAction
 * first brings up the details if the Chinese entry screen is still showing, then asks in one of
 * two ways: a yes or no to guidance when the speech language is Chinese, or else the open question
 * that onDefault listens to. onPTT listens again without asking, and with more commands than
 * onDefault names. When the navigation reports that there is no destination, both ways can hand
 * over to Nav_RouteGuidanceOn.
 */
#include "speechdialog/common/destination_menus.h"

namespace Speech
{
using namespace block::Nav_Finespec_Destination;

// The details of a destination that has been taken: guidance can start, or the driver says more about the destination.
class CDLGSTATE_Nav_Finespec_Destination : public CDLGSTATE_DEFAULT
{
    enum
    {
        SHOW_DETAILS = 652 // button
    };

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // No question is repeated here. The top-level and navigation commands are added, so
            // the driver can also turn to something else; the Asian ones join only if the vehicle
            // is coded for that input.
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT, FB_FINESPEC_PTT_LISTEN)
            {
                return listen({
                    .groups = {{group::BASIC_COMMANDS, 50},
                               {group::TOPLEVEL, 100},
                               {group::NAVIGATION, 1},
                               {group::NAVIGATION_FINESPEC, 100},
                               {group::NAVIGATION_ASIA, 1, coded(CODING_NAV_DEST_INPUT)}},
                    .help = {{1, TXT_FINESPEC_QUESTION}},
                });
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            // The answer to the button press overwrites screen, so the second test looks at the
            // screen that came up and not at the old one. Several screens are named in the
            // request, but only the details let the dialog go on; with HMI_GC_GUIDANCE_YES_NO, for
            // example, it closes.
            BLOCK(FB_ENTRY, FB_FINESPEC_ENTRY)
            {
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_DEST_ENTRY_CN)
                {
                    FETCH_DONE((screen), HMI_GraphicalContext_Execute, HMI_GC_DEST_ENTRY_CN, SHOW_DETAILS, 0,
                               HMI_GC_DESTINATION_DETAILS, 696, 708, 985, HMI_GC_GUIDANCE_YES_NO);
                    if (screen != HMI_GC_DESTINATION_DETAILS) CLOSE(TXT_SHORT_ACK);
                }
                return again(flag(dyn_SpeechLanguage_CN) ? FB_GUIDANCE_QUESTION_TEXTS : FB_NBEST_VOICEPAD_TEXTS);
            }

            // In Chinese: a yes or no to guidance
            BLOCK(FB_GUIDANCE_QUESTION_TEXTS)
            {
                if (status(res_NAVI_DEST_NODESTINATION))
                    return to(dialog::Nav_RouteGuidanceOn, STATUS_CURRENT, FB_GUIDANCE_START_QUESTION);
                VOICE_PAD(TXT_PAD_YES, TXT_PAD_START_GUIDANCE);
                PROMPT(TXT_START_GUIDANCE_QUESTION);
                return listen({
                    .intents = {{intent::Gen_Confirm, to(dialog::Nav_RouteGuidanceOn, PRE_ACTION)},
                                {intent::Gen_Negate, again(DECLINE)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::NAVIGATION_FINESPEC, 100},
                               {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_YES_NO}, {2, TXT_FINESPEC_QUESTION}},
                });
            }
            BLOCK(DECLINE) FINISH();

            // Only vehicles with CODING_NAV_DEST_INPUT test for a missing destination here,
            // whereas the Chinese question tests it in all vehicles. The pad texts follow the same
            // coding.
            BLOCK(FB_NBEST_VOICEPAD_TEXTS)
            {
                if (coded(CODING_NAV_DEST_INPUT))
                {
                    if (status(res_NAVI_DEST_NODESTINATION))
                        return to(dialog::Nav_RouteGuidanceOn, STATUS_CURRENT, FB_GUIDANCE_START_QUESTION);
                    VOICE_PAD(TXT_PAD_FINESPEC_1, TXT_PAD_FINESPEC_2);
                }
                else
                    VOICE_PAD(TXT_PAD_START_GUIDANCE, TXT_PAD_ADD_TO_ROUTE);
                PROMPT(finespecQuestion());
                return to(DEFAULT);
            }
        }
    }

    // Listens only, as the question has already been asked at the end of onPreAction. A caller
    // that enters here directly gets no question.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_GUIDANCE_START_LISTEN) return listen(finespec());
    }
};
DIALOG_STATE(Nav_Finespec_Destination)
} // namespace Speech
