/*
 * Starts the import from a USB device, or passes on to the dialog for discs. onPreAction looks for
 * the device first in what plays and then in the screen that is shown; both ways meet in
 * FB_IMPORT_BUTTON_CHECK, which finds the screen with the button. onDefault executes that button
 * and words the outcome by the screen number it gets back.
 */
#include "speechdialog/common/music_import.h"

namespace Speech
{
using namespace block::Ent_MusicImport_Start;

// Imports the music of the device that plays or is shown into the collection. A disc is copied.
class CDLGSTATE_Ent_MusicImport_Start : public CDLGSTATE_DEFAULT
{
    static constexpr int IMPORT_SCREEN = 2042;

    // Set by the button check in onPreAction, which therefore has to come before onDefault.
    int m_screen = 0; // with the button

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        static int audioSource, screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_AVAILABILITY_CHECK)
            {
                REQUIRE(coded(CODING_MEDIA) && coded(CODING_USB_IMPORT));
                FETCH((audioSource), HMI_AudioContext_Get);
                if (audioSource == AUDIO_CD) return to(dialog::Ent_CD_Save, PRE_ACTION);
                if (isOneOf(audioSource, AUDIO_USB, AUDIO_USB_2))
                {
                    ASK(Ent_USB_Check_Status, audioSource == AUDIO_USB ? SOURCE_USB : SOURCE_USB_2);
                    CHECK_DEVICE();
                    return again(FB_IMPORT_BUTTON_CHECK);
                }
                FETCH_SCREEN(screen);
                // Here the disc is shown but does not play, so its dialog starts at the button
                // check. For a disc that plays, above, it starts at the entry of PRE_ACTION.
                if (dialogOf(screen) == dialog::Ent_CD_Drives)
                    return to(dialog::Ent_CD_Save, PRE_ACTION, FB_IMPORT_BUTTON_CHECK);
                // What plays has not settled the device, so the screen must lead to one of the two
                // USB imports; otherwise there is nothing to import from.
                if (!isOneOf(importScreenOf(screen), HMI_GC_USB_IMPORT, HMI_GC_USB_2_IMPORT)) CLOSE(TXT_NO_MUSIC_SOURCE);
                return again(FB_IMPORT_BUTTON_CHECK);
            }
            BLOCK(FB_IMPORT_BUTTON_CHECK)
            {
                REQUIRE_IMPORT_BUTTON(m_screen);
                if (status(res_ENT_MC_USB_BACKUP_IMPORT_RUNNING)) CLOSE(TXT_NOT_POSSIBLE_NOW); // the button would stop it
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, IMPORT)
            {
                FETCH_DONE((screen), HMI_GraphicalContext_Execute, m_screen, BUTTON_IMPORT, 0);
                // This screen is set explicitly and needs just a short answer. Of the other
                // numbers, 768 has its own text and the rest are announced as a started import.
                if (screen == IMPORT_SCREEN)
                {
                    REQUEST(HMI_GraphicalContext_Set, IMPORT_SCREEN, 0, 0);
                    CLOSE(TXT_SHORT_ACK);
                }
                CLOSE(screen == 768 ? TXT_IMPORT_SCREEN_768 : TXT_IMPORT_STARTED);
            }
        }
    }
};
DIALOG_STATE(Ent_MusicImport_Start)
} // namespace Speech
