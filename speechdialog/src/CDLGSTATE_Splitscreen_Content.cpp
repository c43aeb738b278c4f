#include "speechdialog/common/settings.h"
#include "speechdialog/common/splitscreen.h"

namespace Speech
{
using namespace block::Splitscreen_Content;

namespace
{
bool hybrid() { return coded(21147) || coded(21161); }

constexpr Setting map{CONTENT_MAP, phrase::Nav_ShowMap};
constexpr Setting efficiency{3738, TXT_SPLITSCREEN_EFFICIENCY};
constexpr Setting roadbook{4166, TXT_SPLITSCREEN_ROADBOOK};

constexpr SettingOption contents[] = {
    {command::Splitscreen_Content_3DExits,
     [] { return coded(CODING_NAV_REGION_ECEUS) || !coded(20306); },
     {7579, TXT_SPLITSCREEN_3D_EXITS}},
    {command::Splitscreen_Content_CityHighwayMap, has<CODING_NAV_DEST_INPUT>, {3026, TXT_SPLITSCREEN_CITY_HIGHWAY_MAP}},
    {command::Splitscreen_Content_DrivExp, has<21194>, {3739, TXT_SPLITSCREEN_DRIVING}},
    {command::Splitscreen_Content_EcoTrips, has<21388>, {7032, TXT_SPLITSCREEN_ECO_TRIPS}},
    {command::Splitscreen_Content_Frugalis, [] { return status(res_Splitscreen_Frugalis); }, efficiency},
    {command::Splitscreen_Content_EnergyFlow, hybrid, {3738, TXT_SPLITSCREEN_ENERGY_FLOW}},
    {command::Splitscreen_Content_EntertainmentDetails, nullptr, {2798, TXT_SPLITSCREEN_ENTERTAINMENT}},
    {command::Splitscreen_Content_ExpTec_Future,
     [] { return coded(21161) && status(res_ExpTec_Future_Available) && !coded(20904); },
     {3737, TXT_SPLITSCREEN_FUTURE}},
    {command::Splitscreen_Content_ExpTec_History, has<21147>, {3736, TXT_SPLITSCREEN_HISTORY}},
    {command::Splitscreen_Content_Map, [] { return coded(CODING_NAVIGATION) || status(res_HU_TALVIRON); }, map},
    {command::Splitscreen_Content_MeccaIndicator,
     [] { return coded(CODING_NAV_COUNTRY_FIRST) && coded(20269); },
     {3027, TXT_SPLITSCREEN_MECCA}},
    {command::Splitscreen_Content_Position, has<CODING_NAVIGATION>, {1781, TXT_SPLITSCREEN_POSITION}},
    {command::Splitscreen_Content_Roadbook, has<CODING_ROADBOOK>, roadbook},
    {command::Splitscreen_Content_Roadbook_AdditionalContent,
     [] { return coded(CODING_ROADBOOK) || coded(CODING_NAV_REGION_ECEUS); },
     {4198, TXT_SPLITSCREEN_ROADBOOK_CONTENT}},
    {command::Splitscreen_Content_Roadbook_TrafficInfo,
     [] { return coded(CODING_ROADBOOK) && coded(CODING_NAV_REGION_ECEUS); },
     {4197, TXT_SPLITSCREEN_ROADBOOK_TRAFFIC}},
    {command::Splitscreen_Content_Time, nullptr, {3230, TXT_SPLITSCREEN_TIME}},
    {command::Splitscreen_Content_Voltis,
     [] { return !hybrid() && coded(CODING_VOLTIS) && coded(20904); },
     {3738, TXT_FRUGALIS_BEV}},
    {command::Splitscreen_Content_Voltis, [] { return !hybrid(); }, efficiency},
    {command::Splitscreen_Content_Quadtrac, has<21267>, {5800, TXT_SPLITSCREEN_QUADTRAC}},
};

constexpr Setting mapDirections[] = {
    {CONTENT_MAP_DIRECTION_1, TXT_SPLITSCREEN_MAP_DIRECTION_1},
    {CONTENT_MAP_DIRECTION_2, TXT_SPLITSCREEN_MAP_DIRECTION_2},
    {CONTENT_MAP_DIRECTION_3, TXT_SPLITSCREEN_MAP_DIRECTION_3},
};
} // namespace

// Chooses what the split screen shows.
class CDLGSTATE_Splitscreen_Content : public CDLGSTATE_DEFAULT
{
    static constexpr int BUTTON_CONFIGURATION = 5764;

    Setting m_content;

    // The dialogs of the computers show them on the split screen.
    CSpeechDlgCmd showOnSplitscreen(dialog::Id computer)
    {
        set(SLOT_RECOG_SCREEN_AREA, AREA_SPLITSCREEN);
        m_slots.copySlotValuesToState(computer, SLOT_RECOG_SCREEN_AREA);
        return to(computer, PRE_ACTION);
    }

public:
    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(PRE_ACTION, FB_SPLITSCREEN_LISTEN);
    }

    // Takes what was named, or asks.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, CHECK_CODING)
            {
                REQUIRE(coded(CODING_SPLITSCREEN));
                if (count(SLOT_RECOG_MAP_DIRECTION)) return to(PROCESS_SLOTINPUT, TAKE_MAP_DIRECTION);
                if (count(SLOT_RECOG_ENTRY_ID)) return to(PROCESS_SLOTINPUT, TAKE_CONTENT);

                SWITCH_SPLITSCREEN_ON();
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_SPLITSCREEN, 0, 0, 0);
                if (draw(2) == 1)
                    VOICE_PAD(TXT_SPLITSCREEN_TIME,
                              status(res_HU_TALVIRON) ? TXT_PAD_SPLITSCREEN_2 : TXT_SPLITSCREEN_MAP_DIRECTION_2);
                else
                    VOICE_PAD(status(res_HU_TALVIRON) ? TXT_SPLITSCREEN_TIME : TXT_SPLITSCREEN_MAP_DIRECTION_1,
                              TXT_PAD_SPLITSCREEN);
                return again(FB_SPLITSCREEN_PROMPT);
            }
            BLOCK(FB_SPLITSCREEN_PROMPT)
            {
                PROMPT(TXT_WHICH_SPLITSCREEN_CONTENT);
                return again(FB_SPLITSCREEN_LISTEN);
            }
            BLOCK(FB_SPLITSCREEN_LISTEN)
            {
                Listening all = splitscreenContents();
                all.intents = {{intent::Nav_BoardInfo, again(SHOW_BOARD_COMPUTER)},
                               {intent::Nav_TripBoardInfo, again(SHOW_TRIP_COMPUTER)}};
                return listen(all);
            }
            BLOCK(SHOW_BOARD_COMPUTER) return showOnSplitscreen(dialog::VoZ_DriveInfo_OnBoardComputer);
            BLOCK(SHOW_TRIP_COMPUTER) return showOnSplitscreen(dialog::VoZ_DriveInfo_TripComputer);
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, TAKE_CONTENT)
            {
                takeOption();
                if (option() == command::Splitscreen_Content_Config) return to(dialog::Usecase_Check_Config, PRE_ACTION);
                if (option() == command::Splitscreen_Content_CityHighwayMap && coded(CODING_NAV_DEST_INPUT) &&
                    !status(res_NAVI_DB_CITYHIGHWAYMAP_SUPPORTED))
                    CLOSE(TXT_NOT_POSSIBLE_NOW);
                if (const auto* content = offered(contents, option()))
                {
                    m_content = content->setting;
                    return to(DEFAULT);
                }
                if (option() == command::Splitscreen_Content_Roadbook_TrafficInfo)
                {
                    // Without a road book, the map shows the traffic.
                    set(SLOT_RECOG_ENTRY_ID, command::Splitscreen_Content_TrafficOnMap);
                    m_slots.copySlotValuesToState(dialog::Splitscreen_Mapoptions_On, SLOT_RECOG_ENTRY_ID);
                    return to(dialog::Splitscreen_Mapoptions_On, PROCESS_SLOTINPUT);
                }
                REQUIRE(!isListed(contents, option()));
                return to(PRE_ACTION, FB_SPLITSCREEN_PROMPT);
            }
            BLOCK(TAKE_MAP_DIRECTION)
            {
                move(SLOT_RECOG_MAP_DIRECTION, SLOT_SPLITSCREEN_DIRECTION);
                REQUIRE(!status(res_HU_TALVIRON));
                const Setting* named = numbered(mapDirections, number(SLOT_SPLITSCREEN_DIRECTION));
                if (!named) return to(PRE_ACTION);
                m_content = *named;
                return to(DEFAULT, FB_MAP_VIEW_SET);
            }
            BLOCK(FB_SPLITSCREEN_FROM_CAR_MENU)
            {
                m_content = efficiency;
                return to(DEFAULT);
            }
            BLOCK(FB_SPLITSCREEN_FROM_MAP_CHECK)
            {
                m_content = map;
                return to(DEFAULT);
            }
            BLOCK(FB_SPLITSCREEN_FROM_CONFIG)
            {
                REQUEST(HMI_GraphicalContext_Execute, HMI_GC_SPLITSCREEN, BUTTON_CONFIGURATION, 0,
                        HMI_GC_SPLITSCREEN_CONTENT);
                m_content.confirmation = TXT_SPLITSCREEN_CONFIG;
                return to(DEFAULT, FB_SPLITSCREEN_CONFIRM);
            }
            BLOCK(FB_SPLITSCREEN_FROM_TRAFFIC_CHECK)
            {
                REQUIRE(coded(CODING_ROADBOOK));
                m_content = roadbook;
                return to(DEFAULT);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_SPLITSCREEN_CONTENT_SET)
            {
                REQUIRE_SPLITSCREEN(HMI_Splitscreen_Content, m_content.value);
                return again(FB_SPLITSCREEN_CONFIRM);
            }
            BLOCK(FB_SPLITSCREEN_ARROW_VIEWS)
            {
                REQUIRE_SPLITSCREEN(HMI_Splitscreen_Arrowviews, m_content.value);
                return again(FB_SPLITSCREEN_CONFIRM);
            }
            BLOCK(FB_MAP_VIEW_SET)
            {
                REQUIRE_SPLITSCREEN(HMI_Splitscreen_Content, CONTENT_MAP);
                REQUEST(Nav_MapView, m_content.value, false);
                return again(FB_SPLITSCREEN_CONFIRM);
            }
            BLOCK(FB_SPLITSCREEN_CONFIRM)
            {
                PROMPT(TXT_SPLITSCREEN_SHOWS);
                CLOSE(m_content.confirmation);
            }
        }
    }
};
DIALOG_STATE(Splitscreen_Content)
} // namespace Speech
