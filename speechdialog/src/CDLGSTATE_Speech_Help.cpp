#include "CDLGSTATE_DEFAULT.h"

namespace Speech
{
using namespace block::Speech_Help;

namespace
{
// A topic of the help goes by the number of a screen.
enum Topic
{
    NO_TOPIC = 0,
    ENTERTAINMENT = HMI_GC_ENT_MENU,
    COMMUNICATION = HMI_GC_COM_MENU,
    NAVIGATION = HMI_GC_NAV_MENU,
    VEHICLE = HMI_GC_CAR_MENU,
    RADIO = HMI_GC_FM,
    MEDIA = HMI_GC_MUSIC_COLLECTION,
    SPEECH = 1102,
};

Topic topicAfter(int topic)
{
    switch (topic)
    {
        case SPEECH: return NAVIGATION;
        case NAVIGATION: return COMMUNICATION;
        case COMMUNICATION: return ENTERTAINMENT;
        case RADIO: return MEDIA;
        case ENTERTAINMENT:
        case MEDIA: return VEHICLE;
        default: return SPEECH;
    }
}

// One of the menus that the driver could open now, but not that of the topic he has just heard about.
TextId suggestedMenu(int drawn, int topic)
{
    const bool entertainment = topic == ENTERTAINMENT || topic == RADIO || topic == MEDIA;
    switch (drawn)
    {
        case 1: return entertainment ? phrase::Nav_ShowNavigationMenu : phrase::Ent_ShowMediaMenu;
        case 2: return entertainment ? phrase::Nav_ShowNavigationMenu : phrase::Radio_ShowRadio;
        case 3: return topic == NAVIGATION ? phrase::Mes_ShowOfficeMenu : phrase::Nav_ShowNavigationMenu;
        case 4: return topic == COMMUNICATION ? phrase::Ent_ShowMediaMenu : phrase::Mes_ShowOfficeMenu;
        case 5: return topic == VEHICLE ? phrase::Mes_ShowOfficeMenu : phrase::Car_ShowVoZMenu;
        default: return topic == SPEECH ? phrase::Ent_ShowMediaMenu : phrase::Car_ShowVoZMenu;
    }
}
} // namespace

// The help popup: an overview, or a page about one topic. Its lines are read out three at a time. After the last one the
// driver can go on to the next topic.
class CDLGSTATE_Speech_Help : public CDLGSTATE_DEFAULT
{
    struct Page
    {
        EFunctionBlocks block;
        Topic topic;
        TextId introduction;
    };
    static constexpr Page pages[] = {
        {FB_HELP_PAGE_SPEECH, SPEECH, TXT_HELP_POPUP_SPEECH},
        {FB_HELP_PAGE_NAVIGATION, NAVIGATION, TXT_HELP_POPUP_NAVIGATION},
        {FB_HELP_PAGE_COMMUNICATION, COMMUNICATION, TXT_HELP_POPUP_COMMUNICATION},
        {ENTERTAINMENT_PAGE, ENTERTAINMENT, TXT_HELP_POPUP_ENTERTAINMENT},
        {FB_HELP_PAGE_MEDIA, MEDIA, TXT_HELP_POPUP_MEDIA},
        {FB_HELP_PAGE_RADIO, RADIO, TXT_HELP_POPUP_RADIO},
        {FB_HELP_PAGE_VEHICLE, VEHICLE, TXT_HELP_POPUP_VEHICLE},
    };

    static constexpr int LINES_AT_ONCE = 3;

    int m_topic = NO_TOPIC;
    int m_lineCount = 0;
    int m_firstLine = 1;       // of the lines that are being read, or that come next
    int m_linesRead = 0;       // of these
    bool m_firstPause = false; // the next pause is the first since the topic was found by the screen

    void startAtFirstLine()
    {
        m_firstLine = 1;
        m_linesRead = 0;
    }

    // If they cannot be counted, there are as many as before.
    void takeLineCount(int counted)
    {
        if (resultCode() == RESULT_OK) m_lineCount = counted;
    }

    CSpeechDlgCmd listenForMore(EFunctionBlocks readOut)
    {
        return listen({
            .afresh = true,
            .intents = {{intent::Gen_Continue, again(CONTINUE)}, {intent::Mes_StartReadOutMessage, again(readOut)}},
            .groups = {{group::SPEECH_HELP, 100}, {group::BASIC_COMMANDS, 50}, {group::TOPLEVEL, 50}},
            .help = {{1, TXT_HELP_POPUP_OVERVIEW_READ}},
        });
    }

public:
    // Push-to-talk while the popup is shown: an interrupted reading can go on.
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        static int lines;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_PTT_RESTART_CONTEXT) return listenForMore(READ_OUT);
            BLOCK(CONTINUE)
            {
                ASK_FOR((lines), Gen_HelpPopup_GetNumberOfSIDs);
                takeLineCount(lines);
                CHECK();
                if (m_firstLine <= m_lineCount) return to(DEFAULT, READ_LINE);
                return to(DEFAULT);
            }
            BLOCK(READ_OUT) return to(DEFAULT);
        }
    }

    // Opens the popup on the topic that suits the screen.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        enum // entries of the communication menu
        {
            SMS = 516,
            EMAIL = 517,
            NOTES = 520,
        };
        static bool askFirst; // from the first topic that was found by its screen until the overview is shown
        static bool found, isRadio, available;
        static int screen;
        static Page page;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_SCREEN)
            {
                m_firstPause = true;
                FETCH((found, m_topic), HMI_GraphicalContext_InParentList, SPEECH, ENTERTAINMENT, NAVIGATION, COMMUNICATION,
                      VEHICLE);
                if (found) return again(TOPIC_PAGE);
                m_topic = NO_TOPIC;
                return again(OVERVIEW);
            }
            BLOCK(OVERVIEW)
            {
                startAtFirstLine();
                PROMPT(TXT_HELP_POPUP_OVERVIEW);
                PROMPT(TXT_HELP_POPUP_OVERVIEW_QUESTION);
                REQUEST(Gen_HelpPopup_Level1_Show);
                askFirst = false;
                return again(OFFER_TO_READ);
            }
            BLOCK(TOPIC_PAGE)
            {
                askFirst = true;
                switch (m_topic)
                {
                    case SPEECH: return again(FB_HELP_PAGE_SPEECH);
                    case NAVIGATION: return again(FB_HELP_PAGE_NAVIGATION);
                    case COMMUNICATION: return again(FB_HELP_PAGE_COMMUNICATION);
                    case VEHICLE: return again(FB_HELP_PAGE_VEHICLE);
                    case ENTERTAINMENT: break;
                    default: return again(OVERVIEW);
                }
                FETCH_SCREEN(screen);
                if (screen == HMI_GC_ENT_MENU) return again(ENTERTAINMENT_PAGE);
                FETCH((isRadio), HMI_GraphicalContext_InParentList, HMI_GC_AM, HMI_GC_FM, HMI_GC_DAB, HMI_GC_SATELLITE_RADIO,
                      HMI_GC_TV, HMI_GC_RADIO_PRESETS, HMI_GC_TRAFFIC_RADIO);
                return again(isRadio ? FB_HELP_PAGE_RADIO : FB_HELP_PAGE_MEDIA);
            }
            BLOCK(FB_HELP_PAGE_SPEECH, FB_HELP_PAGE_NAVIGATION, FB_HELP_PAGE_COMMUNICATION, ENTERTAINMENT_PAGE,
                  FB_HELP_PAGE_MEDIA, FB_HELP_PAGE_RADIO, FB_HELP_PAGE_VEHICLE)
            {
                page = *std::ranges::find(pages, block, &Page::block);
                startAtFirstLine();
                if (page.topic == COMMUNICATION)
                {
                    FETCH((available), HMI_MenuEntry_CheckAvailable, HMI_GC_COM_MENU, SMS);
                    setFlag(dyn_Com_SMS_Available, available);
                    FETCH((available), HMI_MenuEntry_CheckAvailable, HMI_GC_COM_MENU, EMAIL);
                    setFlag(dyn_Com_Email_Available, available);
                    FETCH((available), HMI_MenuEntry_CheckAvailable, HMI_GC_COM_MENU, NOTES);
                    setFlag(dyn_Com_Notes_Available, available);
                }
                PROMPT(page.introduction);
                REQUEST(Gen_HelpPopup_Level2_Show, page.topic);
                return again(READ_OR_ASK);
            }
            BLOCK(READ_OR_ASK)
            {
                if (!askFirst)
                {
                    REQUEST(System_Prompt_Pause, "800");
                    return to(DEFAULT);
                }
                PROMPT(TXT_HELP_POPUP_PAGE_QUESTION);
                return again(OFFER_TO_READ);
            }
            BLOCK(OFFER_TO_READ)
            {
                REQUEST(System_VoicePad_Text_Set, 0, 0, TXT_PAD_YES, TXT_CANCEL, 0, 0);
                return listen({
                    .afresh = true,
                    .intents = {{intent::Gen_Confirm, to(DEFAULT)},
                                {intent::Gen_Continue, to(DEFAULT)},
                                {intent::Mes_StartReadOutMessage, to(DEFAULT)},
                                {intent::Gen_Negate, to(dialog::Cancel, DEFAULT)}},
                    .groups = {{group::SPEECH_HELP, 100},
                               {group::BASIC_COMMANDS, 50},
                               {group::QUESTION_FOR_YES_OR_NO, 100},
                               {group::TOPLEVEL, 50, !coded(CODING_SPEECH_VARIANT_64) && !coded(CODING_SPEECH_VARIANT_68)}},
                    .help = {{1, TXT_HELP_CONTINUE}},
                });
            }
        }
    }

    // Reads three lines.
    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int line, lines;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, START_READING)
            {
                m_linesRead = 0;
                ASK_FOR((lines), Gen_HelpPopup_GetNumberOfSIDs);
                takeLineCount(lines);
                CHECK();
                if (m_firstLine > m_lineCount) m_firstLine = 1;
                return again(READ_LINE);
            }
            BLOCK(READ_LINE)
            {
                FETCH((line), Gen_HelpPopup_GetSIDOfLine, m_firstLine + m_linesRead);
                PROMPT(line);
                REQUEST(System_Prompt_Pause, "800");
                return again(LINE_READ);
            }
            BLOCK(LINE_READ)
            {
                ++m_linesRead;
                if (m_linesRead < LINES_AT_ONCE && m_firstLine + m_linesRead <= m_lineCount) return again(READ_LINE);
                m_firstLine += std::exchange(m_linesRead, 0);
                if (m_firstLine > m_lineCount) return to(POST_ACTION);
                return again(PAUSE);
            }
            BLOCK(PAUSE)
            {
                if (m_firstPause)
                {
                    PROMPT(TXT_HELP_POPUP_FIRST_PAUSE);
                    m_firstPause = false;
                }
                else
                    PROMPT(TXT_HELP_POPUP_PAUSE);
                return to(PRE_ACTION, OFFER_TO_READ);
            }
        }
    }

    // Offers the next topic after the last line. The tour ends with the vehicle, and begins again with the overview.
    CSpeechDlgCmd onPostAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TOPIC_READ)
            {
                if (m_topic == NO_TOPIC)
                    PROMPT(TXT_HELP_POPUP_OVERVIEW_READ);
                else
                    PROMPT(m_topic == NAVIGATION ? TXT_HELP_POPUP_NAVIGATION_READ : TXT_HELP_POPUP_TOPIC_READ);
                REQUEST(System_VoicePad_Text_Set, 0, 0, int(suggestedMenu(draw(6), m_topic)), TXT_CANCEL, 0, 0);
                return again(LISTEN_FOR_TOPIC);
            }
            BLOCK(LISTEN_FOR_TOPIC) return listenForMore(CONTINUE);
            BLOCK(CONTINUE)
            {
                if (m_topic == VEHICLE)
                {
                    m_topic = NO_TOPIC;
                    return to(PRE_ACTION, OVERVIEW);
                }
                m_topic = topicAfter(m_topic);
                return to(PRE_ACTION, TOPIC_PAGE);
            }
        }
    }
};
DIALOG_STATE(Speech_Help)
} // namespace Speech
