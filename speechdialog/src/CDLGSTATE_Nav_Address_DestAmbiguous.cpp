#include "speechdialog/common/lines.h"

namespace Speech
{
using namespace block::Nav_Address_DestAmbiguous;

namespace
{
constexpr int ambiguousLists[] = {HMI_GC_DEST_AMBIGUOUS, 560, 561, 562, 933};
constexpr int LIST_LINE = 646; // button
} // namespace

// The destination could be several places: the driver chooses from the lists that the navigation shows.
class CDLGSTATE_Nav_Address_DestAmbiguous : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT);
    }

    // Asks which place is meant.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, QUESTION)
            {
                PROMPT(TXT_DESTINATION_AMBIGUOUS);
                PROMPT(TXT_SELECT_ENTRY_REQUEST);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LISTEN)
            {
                return listen({
                    .intents = {{intent::Gen_Correct, again(FB_NEW_SEARCH)},
                                {intent::Gen_Confirm, to(DEFAULT)},
                                {intent::Gen_NewEntry, again(FB_NEW_SEARCH)},
                                {intent::Gen_SelectEntryByName, to(PROCESS_SLOTINPUT, FB_NBEST_TAKE_NAMED)},
                                {LINE_NUMBER_LONG, to(PROCESS_SLOTINPUT, FB_NBEST_LINE_NUMBER)}},
                    .search = Search::destination,
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::NAVIGATION_ADDRESS_AMBIGUOUS, 100}},
                    .help = {{1, TXT_SELECT_ENTRY_REQUEST}},
                });
            }
            BLOCK(FB_NEW_SEARCH)
            {
                clear(SLOT_LIST_LINE, SLOT_RECOG_LINE_NUMBER);
                return to(dialog::Start_Main_Selection, PRE_ACTION, FB_BACK_TO_MAIN);
            }
        }
    }

    // Takes the entry that the driver has named or whose line he has said.
    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int entries;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_LINE_NUMBER)
            {
                FETCH((entries), Nav_AddressInput_ECE_Get_AmbiguousDestinationListSize);
                TAKE_LINE(entries, to(PRE_ACTION));
                return to(POST_ACTION);
            }
            BLOCK(FB_NBEST_TAKE_NAMED)
            {
                set(SLOT_LIST_LINE, std::max(1, number(SLOT_RECOG_ENTRY_ID)));
                return to(POST_ACTION);
            }
        }
    }

    // Selects the entry. That may lead to a further list.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static Text name;
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ANNOUNCE_SELECTED_ENTRY)
            {
                FETCH((name), Nav_DestAmbiguous_EntryName, number(SLOT_LIST_LINE));
                PROMPT_AS(SPOKEN_PLACE, TXT_ENTRY_CHOSEN, "sds_entry", name);
                return again(FB_LIST_ENTRY_ACTION);
            }
            BLOCK(FB_LIST_ENTRY_ACTION)
            {
                FETCH_SCREEN(screen);
                if (std::ranges::find(ambiguousLists, screen) != std::end(ambiguousLists))
                {
                    FETCH_DONE((screen), HMI_GraphicalContext_Execute, screen, LIST_LINE, number(SLOT_LIST_LINE),
                               HMI_GC_DEST_ENTRY_SCREEN, HMI_GC_DEST_ENTRY_SCREEN_2, 560, 561, 562, 933);
                    if (screen == HMI_GC_DEST_ENTRY_SCREEN || screen == HMI_GC_DEST_ENTRY_SCREEN_2)
                        return to(dialog::Nav_RouteGuidanceOn, PRE_ACTION);
                    return to(DEFAULT);
                }
                CLOSE(TXT_NOT_POSSIBLE_NOW);
            }
        }
    }
};
DIALOG_STATE(Nav_Address_DestAmbiguous)
} // namespace Speech
