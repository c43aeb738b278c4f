#include "speechdialog/common/radio.h"

namespace Speech
{
using namespace block::Ent_SDARS;

// Satellite radio: tunes the channel that the driver has said, or asks for one.
class CDLGSTATE_Ent_SDARS : public CDLGSTATE_DEFAULT
{
    Text spokenChannel() const
    {
        const Text name = text(SLOT_STATION_NAME);
        return name.empty() ? text(SLOT_STATION_CHANNEL) : Types::Utilities::AddPromptTags(name, SPOKEN_STATION);
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_SDARS_LISTEN);
    }

    // A channel is tuned by its number; its name only tells how it is announced.
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                clear(SLOT_STATION_CHANNEL, SLOT_STATION_NAME);
                for (const ESlot channel : {SLOT_RECOG_CHANNEL, SLOT_RECOG_CANDIDATE_CHANNEL})
                {
                    if (count(channel) == 0) continue;
                    move(channel, SLOT_STATION_CHANNEL);
                    const bool named = !text(SLOT_RECOG_STATION_NAME).empty();
                    move(named ? SLOT_RECOG_STATION_NAME : SLOT_RECOG_CHANNEL_NAME, SLOT_STATION_NAME);
                    break;
                }
                return to(PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SDARS_NOT_AVAILABLE)
            {
                REQUIRE(canReceive(BAND_SATELLITE));
                return to(DEFAULT);
            }
        }
    }

    // Asks for a channel, if none is chosen yet.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_CHANNEL)
            {
                if (number(SLOT_STATION_CHANNEL) != 0) return to(POST_ACTION);
                ACTIVATE(HMI_GC_ENT_MENU, ENTRY_SATELLITE_RADIO);
                VOICE_PAD(TXT_PAD_STATION_NAME, status(res_STATION_ALREADY_STORED) ? 0 : int(phrase::Ent_StoreStation));
                PROMPT(TXT_WHICH_CHANNEL);
                return again(FB_SDARS_LISTEN);
            }
            BLOCK(FB_SDARS_LISTEN) return listen(radioCommands(BAND_SATELLITE));
        }
    }

    // Tunes the channel and says which one plays.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        static bool firstFlag, secondFlag;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TUNE_CHANNEL)
            {
                TUNE((firstFlag, secondFlag), Radio_SDARS_SetStationByIndex, number(SLOT_STATION_CHANNEL));
                if (firstFlag) CLOSE(TXT_CHANNEL_FIRST_FLAG);
                if (secondFlag) CLOSE(TXT_CHANNEL_SECOND_FLAG);
                return again(FB_SDARS_STATION_PROMPT);
            }
            BLOCK(FB_SDARS_STATION_PROMPT) CLOSE(TXT_SDARS_CHANNEL, "sds_radio_channel", spokenChannel());
        }
    }
};
DIALOG_STATE(Ent_SDARS)
} // namespace Speech
