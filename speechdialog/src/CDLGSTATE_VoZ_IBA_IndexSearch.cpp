/*
 * Searches the owner's manual for a spoken keyword, or opens the list of keywords if none was
 * spoken. onProcessSlotInput chooses between the two and keeps the keyword in SLOT_MANUAL_KEYWORD.
 * onDefault searches with it and, if there are several hits, listens for a line and searches again
 * with that line.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::VoZ_IBA_IndexSearch;

// Looks up a keyword in the owner's manual.
class CDLGSTATE_VoZ_IBA_IndexSearch : public CDLGSTATE_DEFAULT
{
    static constexpr int KEYWORDS = 2598; // button of HMI_GC_OWNERS_MANUAL

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Asks for a new keyword, even if the driver was just choosing among hits.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(PRE_ACTION, ASK_FOR_KEYWORD);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PROCESS_SLOTINPUT);
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                if (!count(SLOT_RECOG_MANUAL_KEYWORD)) return to(PRE_ACTION);
                // onDefault reads this slot for both searches, so the keyword has to stay there
                // until a line is chosen.
                move(SLOT_RECOG_MANUAL_KEYWORD, SLOT_MANUAL_KEYWORD);
                return to(DEFAULT);
            }
        }
    }

    // Without a keyword, opens the list of all.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_OWNERS_MANUAL_OPEN)
            {
                ASK(HMI_GraphicalContext_Execute, HMI_GC_OWNERS_MANUAL, KEYWORDS, 0);
                // Has its own answer, so it is handled before the general CHECK.
                if (resultCode() == RESULT_NOT_NOW) CLOSE(TXT_NOT_POSSIBLE_NOW);
                CHECK();
                PROMPT(TXT_MANUAL_KEYWORDS);
                ACKNOWLEDGE();
            }
            // Reached by PTT and by the intent for a new entry, also from the choice of a line.
            // That intent, heard here, asks the question again.
            BLOCK(ASK_FOR_KEYWORD)
            {
                PROMPT(TXT_WHICH_KEYWORD);
                return listen({
                    .intents = {{intent::Gen_NewEntry, again(ASK_FOR_KEYWORD)}},
                    .groups = {{group::VoZ_IBA, 100}, {group::VoZ, 50}, {group::BASIC_COMMANDS, 1}},
                    .help = {{1, TXT_HELP_MANUAL_KEYWORDS}},
                });
            }
        }
    }

    // Searches. Among several hits the driver chooses by line.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        constexpr int ALL_HITS = 0;
        // Static, because LINE_HEARD needs the number of hits that FB_ENTRY fetched, and the
        // dialogue listens in between. A plain local variable would not last that long.
        static int hits, line;
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                FETCH((hits), VoZ_IBA_SearchString, text(SLOT_MANUAL_KEYWORD), ALL_HITS);
                if (hits == 0) CLOSE(TXT_NOT_POSSIBLE_NOW);
                if (hits < 0) FINISH();

                PROMPT(TXT_ENTRY_CHOSEN, "sds_entry", text(SLOT_MANUAL_KEYWORD));
                // A single hit leaves nothing to choose, so the driver is not asked for a line.
                if (hits == 1) FINISH();
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return again(LISTEN_FOR_LINE);
            }
            BLOCK(LISTEN_FOR_LINE)
            {
                return listen({
                    .intents = {{LINE_NUMBER_MEDIUM, again(LINE_HEARD)},
                                {intent::Gen_NewEntry, to(PRE_ACTION, ASK_FOR_KEYWORD)}},
                    .search = Search::none,
                    .groups = {{group::SELECT_NBEST_ENTRY, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_NBEST_1}},
                });
            }
            // Without a number, all hits are shown again.
            BLOCK(LINE_HEARD)
            {
                line = takeLineNumber();
                if (line > hits)
                {
                    PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", hits);
                    PROMPT(TXT_WHICH_LINE);
                    return again(LISTEN_FOR_LINE);
                }
                // The same search as before, now with the line. It overwrites hits, so the limit
                // has to be tested before it.
                FETCH((hits), VoZ_IBA_SearchString, text(SLOT_MANUAL_KEYWORD), line);
                CLOSE(TXT_RESULT_LIST_PROMPT);
            }
        }
    }
};
DIALOG_STATE(VoZ_IBA_IndexSearch)
} // namespace Speech
