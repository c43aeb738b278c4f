/*
 * Asks which device to delete, takes a line number or a name, and presses the delete button for
 * that line. Both kinds of answer end up in SLOT_LIST_LINE, which CHECK_LINE tests before
 * onPostAction uses it. An answer outside the list leads back to listening.
 */
#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::VoZ_Connections_Bluetooth_Delete_Device_Before_Adding_New;

// The list of mobile devices is full. One has to go before another can be added.
class CDLGSTATE_VoZ_Connections_Bluetooth_Delete_Device_Before_Adding_New : public CDLGSTATE_DEFAULT
{
    // Upper bound in CHECK_LINE. It has to match the number of devices that a full list shows.
    static constexpr int LINES = 4;    // of the full list
    static constexpr int DELETE = 727; // button of HMI_GC_DEVICE_LIST

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Enters at LISTEN, so the question is not spoken again.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return to(DEFAULT, LISTEN);
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                PROMPT(TXT_DELETE_WHICH_DEVICE);
                return again(LISTEN);
            }
            BLOCK(LISTEN)
            {
                // The two intents need different blocks because the line arrives in different
                // slots, one for a spoken number and one for a named entry.
                return listen({
                    .intents = {{LINE_NUMBER_SHORT, to(PROCESS_SLOTINPUT, LINE_HEARD)},
                                {intent::Gen_SelectEntryByName, to(PROCESS_SLOTINPUT, TAKE_NAMED)}},
                    .groups = {{group::SELECT_ENTRY_BY_NUMBER_AND_NAME, 100}, {group::BASIC_COMMANDS, 50}, {group::VoZ, 50}},
                    .help = {{1, TXT_DELETE_WHICH_DEVICE}},
                });
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, LINE_HEARD)
            {
                move(SLOT_RECOG_LINE_NUMBER, SLOT_LIST_LINE);
                return again(CHECK_LINE);
            }
            BLOCK(TAKE_NAMED)
            {
                move(SLOT_RECOG_ENTRY_ID, SLOT_LIST_LINE);
                return again(CHECK_LINE);
            }
            BLOCK(CHECK_LINE)
            {
                if (number(SLOT_LIST_LINE) >= 1 && number(SLOT_LIST_LINE) <= LINES) return to(POST_ACTION);
                PROMPT(TXT_DEVICE_NOT_IN_LIST);
                return to(DEFAULT, LISTEN);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY)
            {
                REQUIRE(!coded(CODING_PHONE));
                ACCOMPLISH(HMI_GraphicalContext_Execute, HMI_GC_DEVICE_LIST, DELETE, number(SLOT_LIST_LINE));
                CLOSE(TXT_DEVICE_DELETED);
            }
        }
    }
};
DIALOG_STATE(VoZ_Connections_Bluetooth_Delete_Device_Before_Adding_New)
} // namespace Speech
