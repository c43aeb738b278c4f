/*
 * Finds a destination by telephone number. The digits are asked for unless they came with the
 * request, then entered in the speller, and the driver picks a line among the results. That line
 * travels in SLOT_LIST_LINE to onPostAction, which presses it on the results screen and starts
 * route guidance.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Nav_SetDestinationByPhonenumber;

// A destination by its telephone number.
class CDLGSTATE_Nav_SetDestinationByPhonenumber : public CDLGSTATE_DEFAULT
{
    enum
    {
        PHONE_NUMBER = 2288, // button
        RESULTS = 1020,      // screen
        RESULT_LINE = 2298,
    };

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN_SPELLER)
            {
                REQUIRE(coded(CODING_NAV_DEST_INPUT));
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_NEW_DESTINATION, PHONE_NUMBER, 0);
                // Digits that are already there make the question unnecessary. The speller has
                // been opened before in either case, as the digits are entered into it.
                return to(count(SLOT_RECOG_DIGITS) > 0 ? PROCESS_SLOTINPUT : DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, ASK_FOR_NUMBER)
            {
                PROMPT(TXT_WHICH_PHONE_NUMBER);

                return listen({.groups = {{group::NAVIGATION_ASIA, 100}}, .help = {{1, TXT_HELP_PHONE_NUMBER}}});
            }
        }
    }

    // Adds the digits to the number and lets the driver choose among the places that have it.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_DIGIT_BLOCK_ADD)
            {
                // Moved rather than copied, so that digits already used are not taken for new ones
                // when onPreAction counts them again.
                move(SLOT_RECOG_DIGITS, SLOT_DIGITS);
                REQUEST(Com_DialNumber_AddNumberToSpeller, text(SLOT_DIGITS));
                PROMPT(TXT_SELECT_ENTRY_REQUEST);

                // A line number said now leads to FB_NBEST_LINE_NUMBER below.
                return listen({
                    .intents = {{LINE_NUMBER_MEDIUM, again(FB_NBEST_LINE_NUMBER)}},
                    .groups = {{group::SELECT_NBEST_ENTRY, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_NBEST_1}},
                });
            }
            // Lines count from 1, so a line number of 0 or less is raised to 1 and 3 stays 3.
            // There is no upper limit here.
            BLOCK(FB_NBEST_LINE_NUMBER)
            {
                set(SLOT_LIST_LINE, std::max(1, takeLineNumber()));
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SELECT_RESULT)
            {
                ACCOMPLISH(HMI_GraphicalContext_Execute, RESULTS, RESULT_LINE, number(SLOT_LIST_LINE));
                return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
            }
        }
    }
};
DIALOG_STATE(Nav_SetDestinationByPhonenumber)
} // namespace Speech
