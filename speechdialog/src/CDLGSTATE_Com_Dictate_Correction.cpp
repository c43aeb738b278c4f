/*
 * Gets a text onto the screen and starts listening for a correction to it. onPreAction checks the
 * coding and the screen and opens the text; onDefault prompts, prepares the recognition and goes
 * on to RECOG.
 */
#include "speechdialog/common/dictation.h"

namespace Speech
{
// Opens the text to be edited, and listens for how.
class CDLGSTATE_Com_Dictate_Correction : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_OFFICE) && coded(CODING_NEW_MESSAGES));
                FETCH_SCREEN(screen);
                // On a message screen the text is reached through this button, so it is required
                // before OPEN_TEXT uses it.
                if (isMessage(screen)) REQUIRE_BUTTON(screen, BUTTON_TEXT);
                OPEN_TEXT(screen, BUTTON_TEXT);
                // Tested after OPEN_TEXT: whatever screen the driver started from, only a text
                // screen gets as far as the prompt.
                if (!isText(screen)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CORRECTION_PROMPT)
            {
                PROMPT(TXT_CORRECTION_PROMPT);
                prepareListening({}); // first of all: preparing the text may add to what is heard
                REQUEST(Com_Dictation_Correction_Prepare);
                // Other states hand all this to listen() in one go. Here the steps are separate,
                // because the request above has to come between prepareListening() and expect().
                expect({
                    .groups = {{group::COM_OFFICE_DICTATION_CORRECTION, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_CORRECTION_PROMPT}},
                });
                return to(RECOG);
            }
        }
    }
};
DIALOG_STATE(Com_Dictate_Correction)
} // namespace Speech
