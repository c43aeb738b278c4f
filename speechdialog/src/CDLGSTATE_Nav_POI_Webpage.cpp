/*
 * Opens a web link of the place on the details screen. PRE_ACTION counts the links and asks for
 * one if there are several, PROCESS_SLOTINPUT takes the line number spoken, and DEFAULT opens that
 * line. The number of links is kept in m_links between the question and the answer.
 */
#include "speechdialog/common/lines.h"

namespace Speech
{
// Opens a web page of the place whose details are on the screen.
class CDLGSTATE_Nav_POI_Webpage : public CDLGSTATE_DEFAULT
{
    static constexpr int OPEN_LINK = 6580; // button of the details

    int m_links = 0;

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    // Shows the links. A single one opens by itself.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WEBLINK_SCREEN)
            {
                // The details are brought up first, because the links are opened through a button
                // of that screen.
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_POI_DETAILS, 0, 0);
                if (!status(res_IS_POI_WEBLINK_DISPLAYABLE)) CLOSE(TXT_NOT_POSSIBLE_NOW);
                FETCH((m_links), Nav_POI_WebLink_List);
                if (m_links == 0) CLOSE(TXT_NO_WEB_LINKS);
                // Zero is dealt with above, so this means exactly one. It goes to the closing
                // message and passes by the selection of a line, for which no number has been
                // spoken.
                if (m_links < 2) return to(DEFAULT, FB_WEBLINK_DONE);
                // A link can be named beside what is listened for on the details.
                expect({
                    .intents = {{LINE_NUMBER_SHORT, to(PROCESS_SLOTINPUT)},
                                {intent::Gen_NewEntry, again(FB_WEBLINK_QUESTION)}},
                    .groups = {{group::NAV_POI_GET_WEBLINK_ENTRY, 100}},
                    .help = {{1, TXT_HELP_WEB_LINKS}},
                });
                return again(FB_WEBLINK_QUESTION);
            }
            // A block of its own, so that the question can be repeated without fetching the links
            // again.
            BLOCK(FB_WEBLINK_QUESTION)
            {
                PROMPT(TXT_WHICH_WEB_LINK);
                return to(RECOG);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WEBLINK_LINE)
            {
                // Gets the number of links as the limit for the line, and the question as the way
                // back.
                TAKE_LINE(m_links, to(PRE_ACTION, FB_WEBLINK_QUESTION));
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_WEBLINK_OPEN)
            {
                // Reads the line from SLOT_LIST_LINE, so only a way that has taken a line may
                // enter at FB_ENTRY.
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_POI_DETAILS, OPEN_LINK, number(SLOT_LIST_LINE));
                return again(FB_WEBLINK_DONE);
            }
            BLOCK(FB_WEBLINK_DONE) CLOSE(TXT_WEB_LINK_OPENED);
        }
    }
};
DIALOG_STATE(Nav_POI_Webpage)
} // namespace Speech
