#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::HelpSVS;

// Explains the speech system on two pages, which the driver can turn.
class CDLGSTATE_HelpSVS : public CDLGSTATE_DEFAULT
{
    int m_page = 0;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                if (status(res_Speech_Help_Popup)) return to(dialog::Speech_Help, PRE_ACTION, FB_HELP_PAGE_SPEECH);
                m_page = draw(2);
                return to(DEFAULT);
            }
            BLOCK(CONTINUED) return to(DEFAULT, TURN_PAGE);
            BLOCK(FB_SKIP_COUNT)
            {
                if (count(SLOT_RECOG_COUNT) > 0) return to(PROCESS_SLOTINPUT);
                return to(DEFAULT, TURN_PAGE);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_COUNT)
            {
                if (count(SLOT_RECOG_COUNT) > 0)
                    copy(SLOT_RECOG_COUNT, SLOT_SKIP_COUNT);
                else
                    set(SLOT_SKIP_COUNT, 1);
                return to(DEFAULT, number(SLOT_SKIP_COUNT) == 2 ? TURN_TWO_PAGES : TURN_PAGE);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, READ_PAGE)
            {
                PROMPT(m_page == 1 ? TXT_HELP_SVS_PAGE_1 : TXT_HELP_SVS_PAGE_2);
                return again(READ_HINT);
            }
            BLOCK(READ_HINT)
            {
                PROMPT(TXT_HELP_SVS_HINT);
                return again(LISTEN);
            }
            BLOCK(LISTEN)
            {
                return listen({
                    .afresh = true,
                    .intents = {{intent::Gen_Continue, to(ENTERED_BY_INTENT, CONTINUED)},
                                {intent::Mes_SkipMessage, to(ENTERED_BY_INTENT, FB_SKIP_COUNT)}},
                    .groups = {{group::MAIN_CONTINUE, 100}, {group::BASIC_COMMANDS, 50}, {group::TOPLEVEL, 50}},
                    .help = {{1, TXT_HELP_CONTINUE}},
                });
            }
            BLOCK(TURN_PAGE, TURN_TWO_PAGES)
            {
                m_page = m_page > 1 ? 1 : 2;
                return again(READ_PAGE);
            }
        }
    }
};
DIALOG_STATE(HelpSVS)
} // namespace Speech
