/*
 * Plays a named source after the check that suits it. The slot step looks at SLOT_MEDIA_SOURCE and
 * jumps to the matching block of pre-action, to default if no check is needed, or to another
 * dialog. Default starts the source and post-action confirms it. The steps share the slot and, for
 * a CD, the kind of disc.
 */
#include "speechdialog/common/media.h"

namespace Speech
{
using namespace block::Ent_PlayMusicBySource;

// Plays the source that the driver names.
class CDLGSTATE_Ent_PlayMusicBySource : public CDLGSTATE_DEFAULT
{
    // Filled by the disc check in pre-action and read by confirmation() in post-action, hence a
    // member and not a local.
    int m_cdKind = 0;

    TextId confirmation() const
    {
        switch (number(SLOT_MEDIA_SOURCE))
        {
            case SOURCE_MUSIC_COLLECTION: return TXT_PLAYS_MUSIC_COLLECTION;
            case SOURCE_USB:
            case SOURCE_USB_2: return TXT_PLAYS_USB;
            case SOURCE_SNAP_IN: return TXT_PLAYS_SNAP_IN;
            case SOURCE_BLUETOOTH: return TXT_PLAYS_BLUETOOTH;
            case SOURCE_CD:
                // Kinds 2 and 3 have texts of their own, and 1, for example, gets the plain
                // TXT_PLAYS_CD. Values of 0 and below are already turned away in pre-action.
                if (m_cdKind == 2) return TXT_PLAYS_CD_KIND_2;
                return m_cdKind == 3 ? TXT_PLAYS_CD_KIND_3 : TXT_PLAYS_CD;
            case SOURCE_STREAMVALE: return TXT_PLAYS_STREAMVALE;
            case SOURCE_AUX: return phrase::Ent_ShowAux;
            // An empty id for sources without a text; onPostAction() tests for it and then
            // finishes without a prompt.
            default: return {};
        }
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // The later steps read only SLOT_MEDIA_SOURCE, so the recognized value has to be
                // moved there before the slot step runs.
                move(SLOT_RECOG_SOURCE_TO_PLAY, SLOT_MEDIA_SOURCE);
                return to(PROCESS_SLOTINPUT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHOOSE)
            {
                // With no source named, pre-action asks for one. Sources not listed here, such as
                // SOURCE_AUX or the music collection, go to default without a check.
                switch (number(SLOT_MEDIA_SOURCE))
                {
                    case SOURCE_NONE: return to(PRE_ACTION);
                    case SOURCE_CD: return to(PRE_ACTION, CHECK_DISC);
                    case SOURCE_BLUETOOTH: return to(PRE_ACTION, FB_BT_AUDIO_DEVICE_COUNT);
                    case SOURCE_STREAMVALE: return to(dialog::Ent_Streamvale, PRE_ACTION);
                    case SOURCE_CARPLAY: return to(dialog::Gen_CarPlay, DEFAULT, FB_CARPLAY_MUSIC);
                    case SOURCE_USB:
                    case SOURCE_USB_2:
                    case SOURCE_SNAP_IN: break;
                    default: return to(DEFAULT);
                }
                // Only the two USB sources and the snap-in get here. The pointer is used directly,
                // so each of the three must keep its entry in the table that sourceWith()
                // searches.
                REQUIRE(coded(sourceWith(&SearchableSource::source, number(SLOT_MEDIA_SOURCE))->coding));
                return to(PRE_ACTION, FB_USB_STATUS_CHECK);
            }
        }
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, SOURCE_QUESTION)
            {
                PROMPT(TXT_MEDIA_SOURCE_QUESTION);
                return listen(mediaCommands(TXT_HELP_MUSIC));
            }
            BLOCK(FB_USB_STATUS_CHECK)
            {
                ASK_DEVICE();
                CHECK_DEVICE();
                return to(DEFAULT);
            }
            BLOCK(CHECK_DISC)
            {
                // Either of the two codings is enough.
                REQUIRE(coded(CODING_CD) || coded(CODING_CD_2));
                ASK_FOR((m_cdKind), Ent_CD_Check_Status);
                CHECK_CD();
                // Kind 0 or below ends the dialog here, so default starts a CD only with a
                // positive kind.
                if (m_cdKind <= 0) CLOSE(TXT_NOT_POSSIBLE_NOW);
                return to(DEFAULT);
            }
            BLOCK(FB_BT_AUDIO_DEVICE_COUNT)
            {
                REQUIRE_BLUETOOTH_AUDIO(TXT_NO_BLUETOOTH_DEVICE);
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, PLAY)
            {
                REQUEST(Ent_Source_Play, number(SLOT_MEDIA_SOURCE));
                return to(POST_ACTION);
            }
        }
    }

    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CONFIRM)
            {
                if (confirmation()) PROMPT(confirmation());
                FINISH();
            }
        }
    }
};
DIALOG_STATE(Ent_PlayMusicBySource)
} // namespace Speech
