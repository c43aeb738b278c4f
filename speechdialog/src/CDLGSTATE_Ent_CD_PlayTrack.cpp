#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_CD_PlayTrack;

using Types::Utilities::Convert2String;

// Plays a track of the disc by its number. Without one, the driver is asked what to play.
class CDLGSTATE_Ent_CD_PlayTrack : public CDLGSTATE_DEFAULT
{
public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                move(SLOT_RECOG_CD_TRACK, SLOT_CD_TRACK);
                return number(SLOT_CD_TRACK) > 0 ? to(PRE_ACTION) : to(dialog::Ent_CD_Drives, PRE_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int tracks, language;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_CD_STATUS_CHECK)
            {
                ASK(Ent_CD_Check_Status);
                CHECK_CD();
                FETCH((tracks), Ent_CD_GetTrackCount);
                if (number(SLOT_CD_TRACK) <= tracks) return to(DEFAULT);
                FETCH((language), HMI_Language_Get);
                PROMPT(TXT_TRACK_NOT_ON_CD, "sds_trackcount", Convert2String(tracks, language));
                return to(dialog::Ent_CD_Drives, DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_MEDIA_PLAY)
            {
                REQUEST(Ent_CD_PlayTrack, number(SLOT_CD_TRACK));
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, ANNOUNCE)
        CLOSE(TXT_CD_TRACK, "sds_tracknumber", Convert2String(number(SLOT_CD_TRACK), interactionLanguage()));
    }
};
DIALOG_STATE(Ent_CD_PlayTrack)
} // namespace Speech
