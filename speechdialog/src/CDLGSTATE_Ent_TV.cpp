/*
 * Opens TV through the entertainment menu, or tunes a named station directly. The entry chooses by
 * the station number: a positive one goes to post-action, anything else to pre-action. The menu
 * entry depends on the coding, since TV may be reached through digital radio.
 */
#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_TV;

// TV, with a station if the driver has named one.
class CDLGSTATE_Ent_TV : public CDLGSTATE_DEFAULT
{
    // The entry of the entertainment menu that leads to TV; 0 without TV.
    static int menuEntry()
    {
        // Its own TV entry has priority. Without it, both other codings are needed: digital radio
        // alone gives 0.
        if (coded(CODING_TV)) return ENTRY_TV;
        return coded(CODING_RADIO_DAB_2) && coded(CODING_TV_VIA_DIGITAL_RADIO) ? ENTRY_DIGITAL_RADIO : 0;
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        // Skips the announcement and goes on listening for TV commands.
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_TV_LISTEN);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENTRY_ALT_1)
            {
                // Only a number above 0 names a station. With 12 the number is copied and tuned,
                // with 0 the slot is cleared and TV is just opened.
                if (number(SLOT_RECOG_TV_STATION) > 0)
                {
                    copy(SLOT_RECOG_TV_STATION, SLOT_TV_STATION);
                    return to(POST_ACTION);
                }
                clear(SLOT_RECOG_TV_STATION);
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, OPEN)
            {
                // A result of 0 fails this requirement, so no entry is activated in a car without
                // TV.
                REQUIRE(menuEntry());
                ACTIVATE(HMI_GC_ENT_MENU, menuEntry());
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SAY_TV)
            {
                PROMPT(TXT_TV);
                ACKNOWLEDGE();
            }
            BLOCK(FB_TV_LISTEN)
            {
                // TV commands are listed with 100, basic commands with 50.
                return listen({
                    .groups = {{group::ENT_TV, 100}, {group::BASIC_COMMANDS, 50}},
                    .help = {{1, TXT_HELP_TV}},
                });
            }
        }
    }

    // Tunes the station.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        // Static, so the name outlives the call that requests it and is there for the slot and the
        // closing text.
        static Text name;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TUNE_STATION)
            {
                ASK_FOR((name), Ent_TV_SelectStation, number(SLOT_TV_STATION));
                // Has its own text, so it is handled before CHECK() and before the name is used.
                if (resultCode() == RESULT_STATION_NOT_TUNED) CLOSE(TXT_NO_STATION);
                CHECK();
                set(SLOT_STATION_NAME, name);
                CLOSE(TXT_TV_STATION, "sds_station_name", name);
            }
        }
    }
};
DIALOG_STATE(Ent_TV)
} // namespace Speech
