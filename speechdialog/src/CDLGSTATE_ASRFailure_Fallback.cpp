#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::ASRFailure_Fallback;

// A destination was not understood several times: offers a search on the screen, then a call to the concierge service.
class CDLGSTATE_ASRFailure_Fallback : public CDLGSTATE_DEFAULT
{
    enum
    {
        SEARCH_BUTTON = 7007,
    };

public:
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, APOLOGY)
            {
                PROMPT(TXT_DESTINATION_NOT_UNDERSTOOD);
                return again(SEARCH_CHECK);
            }
            BLOCK(SEARCH_CHECK)
            {
                const bool online = status(res_Speech_Backend_NLU_Available) && status(res_Speech_Backend_Available) &&
                                    status(res_LastRecognitionResult_OffboardServerStatus);
                if (online && !status(res_Speech_Backend_Active)) return to(DEFAULT);
                return again(FB_CONCIERGE_CHECK);
            }
            BLOCK(FB_CONCIERGE_CHECK)
            {
                if (status(res_SERVICES_AKD_CONCIERGE_ISAVAILABLE)) return to(POST_ACTION);
                return again(GIVE_UP);
            }
            BLOCK(GIVE_UP) CLOSE(TXT_NOT_UNDERSTOOD);
        }
    }

    // Offers to search for points of interest on the screen.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SEARCH_QUESTION)
            {
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_SPEECH_SETTINGS, SEARCH_BUTTON, 0);
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_YES, TXT_PAD_NO, 0, 0);
                PROMPT(TXT_POI_SEARCH_OFFER);
                return again(SEARCH_LISTEN);
            }
            BLOCK(SEARCH_LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Confirm, again(OPEN_SEARCH)},
                                {intent::Gen_Negate, to(PRE_ACTION, FB_CONCIERGE_CHECK)}},
                    .groups = {{group::QUESTION_FOR_YES_OR_NO, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_POI_SEARCH_OFFER}},
                });
            }
            BLOCK(OPEN_SEARCH)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_SPEECH_SETTINGS, SEARCH_BUTTON, 0);
                REQUEST(Gen_Timer_Wait, 2);
                return toAsk(dialog::Nav_POI_Show);
            }
        }
    }

    // Offers to call the concierge service.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CONCIERGE_QUESTION)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_YES, TXT_PAD_NO, 0, 0);
                PROMPT(TXT_CONCIERGE_OFFER);
                return again(CONCIERGE_LISTEN);
            }
            BLOCK(CONCIERGE_LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Confirm, to(dialog::Tvn_ConciergeService, PRE_ACTION, FB_CONCIERGE_CHECK)},
                                {intent::Gen_Negate, to(PRE_ACTION, GIVE_UP)}},
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::QUESTION_FOR_YES_OR_NO, 100}},
                    .help = {{1, TXT_CONCIERGE_OFFER}},
                });
            }
        }
    }
};
DIALOG_STATE(ASRFailure_Fallback)
} // namespace Speech
