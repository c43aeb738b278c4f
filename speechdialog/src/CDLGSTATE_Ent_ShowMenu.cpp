/*
 * Turns a named command into a screen, an optional button and a confirmation, or into a jump to
 * another dialog. Without a recognised entry, or with one that is not listed, it opens the
 * entertainment menu itself. Slot processing or openMenu() fills m_entry first, and onDefault()
 * then shows the screen, presses the button if that block was chosen, and confirms.
 */
#include "speechdialog/common/options.h"

namespace Speech
{
using namespace block::Ent_ShowMenu;

namespace
{
// The entries that open behind a button
constexpr struct
{
    command::Id command;
    // Condition for offering the row; nullptr stands in the rows that name no condition.
    bool (*possible)();
    // Screen, button and confirmation, in this order: the TV subtitle row presses button 3932 on
    // HMI_GC_TV_SERVICES and confirms with TXT_TV_SUBTITLE.
    MenuEntry entry;
} entries[] = {
    {command::Ent_Radio_DAB_DisplaySettings,
     [] { return !coded(20871); },
     {HMI_GC_TV_SERVICES, 6598, TXT_DAB_DISPLAY_SETTINGS}},
    {command::Ent_Selection_HDMI, nullptr, {HMI_GC_ENT_MENU, 1767, TXT_HDMI}},
    {command::Ent_Selection_Miracast, nullptr, {HMI_GC_ENT_MENU, 4105, TXT_MIRACAST}},
    {command::Ent_Selection_RSE_Remote, nullptr, {HMI_GC_ENT_MENU, 5767, TXT_RSE_REMOTE}},
    {command::Ent_TV_AudioTrack, has<CODING_TV_AUDIO_TRACK>, {HMI_GC_TV_SERVICES, 3931, TXT_TV_AUDIO_TRACK}},
    {command::Ent_TV_BML, has<CODING_TV_BML>, {HMI_GC_TV_SERVICES, 2281, TXT_TV_BML}},
    {command::Ent_TV_Subtitle, has<CODING_TV_SUBTITLE>, {HMI_GC_TV_SERVICES, 3932, TXT_TV_SUBTITLE}},
    {command::Ent_TV_TeleText, has<CODING_TV_TELETEXT>, {HMI_GC_TV_SERVICES, 2280, TXT_TV_TELETEXT}},
};
} // namespace

// An entry of the entertainment menu that the driver has named, or the menu itself.
class CDLGSTATE_Ent_ShowMenu : public CDLGSTATE_DEFAULT
{
    // Carries the choice over to onDefault(), so it must be filled before any transition there.
    MenuEntry m_entry;

    // Names no button, because to(DEFAULT) starts at the entry block of onDefault(), which only
    // sets the screen. Use FB_ENT_MENU_ENTRY_PRESS for an entry that needs a press.
    CSpeechDlgCmd open(Screen screen, TextId name)
    {
        m_entry = {.screen = screen, .confirmation = int(name)};
        return to(DEFAULT);
    }
    CSpeechDlgCmd openMenu() { return open(HMI_GC_ENT_MENU, phrase::Ent_ShowMediaMenu); }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                // Without an entry in the slot there is nothing to look up, so the menu itself is
                // opened.
                if (count(SLOT_RECOG_ENTRY_ID)) return to(PROCESS_SLOTINPUT);
                return openMenu();
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_ENTRY)
            {
                // The option has to be taken before option() is read in the switch and the lookups
                // below.
                takeOption();
                FETCH_SCREEN(screen);
                switch (option())
                {
                    case command::Ent_CarPlay: return to(dialog::Gen_CarPlay, DEFAULT, FB_CARPLAY_MUSIC);
                    case command::Ent_Selection_Streamvale: return to(dialog::Ent_Streamvale, PRE_ACTION);
                    case command::Ent_Selection_Traffic: return to(dialog::Usecase_Check_Traffic_Information, PRE_ACTION);
                    case command::Ent_Traffic_Station_1620: return to(dialog::Ent_TRF, DEFAULT, FB_TRF_FREQUENCY_1620);
                    case command::Ent_Traffic_Station_1629: return to(dialog::Ent_TRF, DEFAULT, FB_TRF_FREQUENCY_1629);
                }
                // Digital radio has these settings on a screen of its own, TV behind a button.
                if (option() == command::Ent_Radio_DAB_DisplaySettings && screen != HMI_GC_TV_SERVICES)
                {
                    // This coding matters only away from the TV services screen. On that screen
                    // the same command falls through to the table, where its own condition applies
                    // and button 6598 is pressed.
                    REQUIRE(coded(CODING_TV_VIA_DIGITAL_RADIO));
                    return open(HMI_GC_DAB_DISPLAY_SETTINGS, TXT_DAB_DISPLAY_SETTINGS);
                }
                // The two lookups differ: a command that is not in the table opens the menu, while
                // one that is listed but not offered is stopped by REQUIRE.
                if (!isListed(entries, option())) return openMenu();
                REQUIRE(offered(entries, option()));
                // The result of offered() is dereferenced here, so this line must stay behind the
                // REQUIRE that tests it.
                m_entry = offered(entries, option())->entry;
                return to(DEFAULT, FB_ENT_MENU_ENTRY_PRESS);
            }
            BLOCK(FB_ENT_MENU_FROM_CONFIG) return open(HMI_GC_PERSONAL_ENT_MENU, TXT_PAD_PERSONALIZE_MENU);
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_ENT_MENU_OPEN)
            {
                REQUEST(HMI_GraphicalContext_Set, m_entry.screen, 0, 0);
                return again(CONFIRM);
            }
            BLOCK(FB_ENT_MENU_ENTRY_PRESS)
            {
                // The screen is set before the press, because the button belongs to that screen.
                REQUEST(HMI_GraphicalContext_Set, m_entry.screen, 0, 0);
                PRESS_FUNCTION(m_entry.screen, m_entry.button);
                return again(CONFIRM);
            }
            // Both ways of opening end here, so the confirmation is spoken after the screen
            // request and any button press.
            BLOCK(CONFIRM)
            {
                PROMPT(m_entry.confirmation);
                ACKNOWLEDGE();
            }
        }
    }
};
DIALOG_STATE(Ent_ShowMenu)
} // namespace Speech
