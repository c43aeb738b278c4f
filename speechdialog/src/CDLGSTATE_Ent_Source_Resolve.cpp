/*
 * Fills SLOT_MEDIA_SOURCE with the source that is meant. It tries the playing source first, then
 * the screens of the searchable sources, and as a last resort asks and takes the answer. The ways
 * that find a source end in post-action, which leaves the result in the slot.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_Source_Resolve;

// Finds out which source is meant when the driver has named none, and hands it back to the dialog that asks.
// It is the one that plays, or the one on display, or else he is asked.
class CDLGSTATE_Ent_Source_Resolve : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource;
        // Static, so the position in the list outlives a single call; the loop sets it back to the
        // start.
        static const SearchableSource* asked = searchableSources;
        static bool onDisplay;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_PLAYING)
            {
                FETCH((audioSource), HMI_AudioContext_Get);
                // A null pointer means that the current audio source is not one of those looked
                // for, and the search goes on with the display.
                if (const auto* playing = playingSource(audioSource))
                {
                    set(SLOT_MEDIA_SOURCE, playing->source);
                    return to(POST_ACTION);
                }
                // The slot must be empty before the display is checked, because its number later
                // tells whether a screen matched.
                clear(SLOT_MEDIA_SOURCE);
                return again(FB_GRAPHICAL_CONTEXT_CHECK);
            }
            BLOCK(FB_GRAPHICAL_CONTEXT_CHECK)
            {
                // Has no end condition: the return at the last element ends it, so the list must
                // not be empty. A match does not stop it, and the remaining screens are still
                // asked for.
                for (asked = std::begin(searchableSources);; ++asked)
                {
                    FETCH((onDisplay), HMI_GraphicalContext_InParentList, asked->screen);
                    if (onDisplay) set(SLOT_MEDIA_SOURCE, asked->source);
                    // With four sources, for example, the decision falls at the fourth. A slot
                    // number of 0 counts as nothing found and leads to the question.
                    if (asked == std::end(searchableSources) - 1)
                        return number(SLOT_MEDIA_SOURCE) ? to(POST_ACTION) : to(DEFAULT);
                }
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MEDIA_SOURCE_QUESTION)
            {
                PROMPT(TXT_MEDIA_SOURCE_QUESTION);
                return listen(answersNamingSource());
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            // An answer without a block of its own is handled as FB_MEDIA_SOURCE_2.
            BLOCK(FB_ENTRY) return again(FB_MEDIA_SOURCE_2);
            BLOCK(MEDIA_SOURCE_BLOCKS)
            {
                TAKE_NAMED_SOURCE();
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        // No transition is made here, so the asking dialog can go on with the source in the slot.
        FLOW(step) BLOCK(FB_ENTRY, FB_POPUP_CLOSED) return EType::NO_TRANSITION;
    }
};
DIALOG_STATE(Ent_Source_Resolve)
} // namespace Speech
