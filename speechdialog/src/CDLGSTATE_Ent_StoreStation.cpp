/*
 * Starts storing, asks for a preset number, checks it and saves the station at that position.
 * Spoken presets and line numbers arrive in different slots but share takePosition(), which
 * decides between saving, asking again and rejecting. SLOT_PRESET carries the accepted number to
 * post-action.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_StoreStation;

// Stores the station that plays as a preset, at the position that the driver says.
class CDLGSTATE_Ent_StoreStation : public CDLGSTATE_DEFAULT
{
    // Highest position that is accepted: 40 is stored, 41 is rejected.
    static constexpr int LAST_PRESET = 40;

    // It counts once: the next "preset" may have no number.
    CSpeechDlgCmd takePosition(ESlot heard)
    {
        // With 7 the station is stored at 7, with 0 the question is asked again, and with 41
        // SLOT_PRESET stays as it was. The rejection uses again() with a block of
        // onProcessSlotInput(), so call this only from there.
        const int position = number(heard);
        clear(heard);
        if (position > LAST_PRESET) return again(FB_PRESET_NUMBER_TOO_HIGH);
        set(SLOT_PRESET, position);
        return position > 0 ? to(POST_ACTION) : to(DEFAULT);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_2) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PRESET_SAVE)
            {
                // Comes before the question, so storing has begun by the time a number is heard.
                START_STORING();
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PRESET_QUESTION)
            {
                PROMPT(TXT_WHICH_PRESET);
                // The question and the listening are separate blocks, so that listening can be
                // resumed without repeating the question.
                return again(FB_PRESET_LISTEN);
            }
            BLOCK(FB_PRESET_LISTEN)
            {
                // A line number gets its own block because it arrives in SLOT_RECOG_LINE_NUMBER,
                // while the preset intents use the entry block and SLOT_RECOG_PRESET. A channel
                // leaves for the dialog Ent_SDARS.
                return listen({
                    .intents = {{intent::Gen_NewEntry, to(DEFAULT)}, // the station stays: it may have been named
                                {LINE_NUMBER_MEDIUM, to(PROCESS_SLOTINPUT, FB_PRESET_LINE_NUMBER)},
                                {intent::Radio_SetRadioStationbyPresetNumber, to(PROCESS_SLOTINPUT)},
                                {intent::Radio_SetRadioStationbyPresetNumberSlot, to(PROCESS_SLOTINPUT)},
                                {intent::Radio_SetRadioStationbyChannelSlot, to(dialog::Ent_SDARS, ENTERED_BY_INTENT)}},
                    .groups = {{group::BASIC_COMMANDS, 50}, {group::RADIO_SAVED_STATIONS, 100}},
                    .help = {{1, TXT_HELP_WHICH_PRESET}},
                });
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_NBEST_TAKE_INDEXED) return takePosition(SLOT_RECOG_PRESET);
            BLOCK(FB_PRESET_LINE_NUMBER) return takePosition(SLOT_RECOG_LINE_NUMBER);
            BLOCK(FB_PRESET_NUMBER_TOO_HIGH)
            {
                PROMPT(TXT_PRESET_TOO_HIGH);
                // Returns to listening only: the driver has just heard why the number was refused
                // and need not hear the question too.
                return to(DEFAULT, FB_PRESET_LISTEN);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, STORE)
            {
                // The position is between 1 and LAST_PRESET when it comes from takePosition().
                REQUEST(Ent_Presets_Position_Save, number(SLOT_PRESET));
                CLOSE(TXT_STATION_STORED);
            }
        }
    }
};
DIALOG_STATE(Ent_StoreStation)
} // namespace Speech
