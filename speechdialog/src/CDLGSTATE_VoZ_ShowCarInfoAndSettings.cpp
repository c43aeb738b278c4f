/*
 * Takes a command about the vehicle, finds the screen and button that answer it, and operates
 * them. An intent leads to onPreAction(), which opens the menu if no command was heard and
 * otherwise hands over to onProcessSlotInput(). There the command goes to another dialog, to a
 * block with checks of its own, or to a row of the table, and open() stores the chosen entry in
 * m_function. The blocks of onDefault() that open, press or confirm read m_function, so it has to
 * be set before them. Push-to-talk skips all this and only listens.
 */
#include "speechdialog/common/menus.h"
#include "speechdialog/common/options.h"

namespace Speech
{
using namespace block::VoZ_ShowCarInfoAndSettings;

namespace
{
// How to get at a function is told by the block of DEFAULT that does it. PRESS presses its button, which is on display;
// FB_CAR_SCREEN_... open a screen before.
constexpr EFunctionBlocks ACTIVATE_ENTRY = FB_ENTRY;

// One of the five codings is enough. The answer picks between two rows of the same command: for
// VoZ_ControlDisplay, a car with one of them gets button 697 on HMI_GC_DISPLAYS, a car with none
// gets 3779 on HMI_GC_CAR_SETTINGS.
bool hasDisplays()
{
    return coded(CODING_HEAD_UP_DISPLAY) || coded(CODING_HEAD_UP_DISPLAY_RUEKO) || coded(CODING_KOMBI_DISPLAY) ||
           coded(CODING_KOMBI_DISPLAY_RUEKO) || coded(CODING_ZAZODOVAV);
}

// Each of these four entries serves two commands, so that asking for one variant finds the other
// where only that is coded. With CODING_HEAD_UP_DISPLAY_RUEKO alone, VoZ_HeadUpDisplay cannot use
// its first row and opens button 1831.
constexpr MenuEntry HEAD_UP_DISPLAY{HMI_GC_DISPLAYS, 696, TXT_HEAD_UP_DISPLAY};
constexpr MenuEntry HEAD_UP_DISPLAY_RUEKO{HMI_GC_DISPLAYS, 1831, TXT_HEAD_UP_DISPLAY_RUEKO};
constexpr MenuEntry KOMBI_DISPLAY{HMI_GC_DISPLAYS, 698, TXT_KOMBI_DISPLAY};
constexpr MenuEntry KOMBI_DISPLAY_RUEKO{HMI_GC_DISPLAYS, 1860, TXT_KOMBI_DISPLAY_RUEKO};

// What the driver can ask for. A vehicle in which no row of a command is possible does not have the function.
constexpr struct
{
    // A command may stand in several rows, and their order counts where conditions overlap. A car
    // with both Kleer codings meets the conditions of both VoZ_Kleer rows, so the narrower one
    // comes first; likewise a row with nullptr comes last among the rows of its command.
    command::Id command;
    // nullptr sets no condition. A function is called when the command is looked up, not when the
    // table is built, because codings and statuses are known only at run time.
    bool (*possible)();
    // A fourth value of true sets listens, with which the dialog goes on listening after the
    // confirmation instead of closing.
    MenuEntry entry;
    // Has to fit the entry: FB_CAR_SCREEN_SETTINGS and FB_CAR_SCREEN_DISPLAYS each open one fixed
    // screen, whatever screen the entry names.
    EFunctionBlocks way = ACTIVATE_ENTRY;
} functions[] = {
    // The menu itself
    {command::VoZ_AlwaysOpen, nullptr, {HMI_GC_CAR_MENU, 7866, TXT_ALWAYS_OPEN}},
    {command::VoZ_DriverProfiles, nullptr, {HMI_GC_CAR_MENU, 2915, TXT_DRIVER_PROFILES}},
    {command::VoZ_ETC, nullptr, {HMI_GC_CAR_MENU, 6410, TXT_ETC}},
    {command::VoZ_KX_Velmora, nullptr, {HMI_GC_CAR_MENU, 3742, TXT_KX_VELMORA}},
    {command::VoZ_Kinora, nullptr, {HMI_GC_CAR_MENU, 893, TXT_KINORA, true}},
    {command::VoZ_Offroadmeter, nullptr, {HMI_GC_CAR_MENU, 6807, TXT_OFFROADMETER}},
    {command::VoZ_PadContent, nullptr, {HMI_GC_CAR_MENU, 8161, TXT_CONTENT_OF_PAD}},
    {command::VoZ_PlanningChargingClimate, nullptr, {HMI_GC_CAR_MENU, 7779, TXT_CHARGING_AND_CLIMATE}},
    {command::VoZ_Settings, nullptr, {HMI_GC_CAR_MENU, 529, TXT_HELP_CAR_SETTINGS, true}},
    {command::VoZ_SpecialVehicle, nullptr, {HMI_GC_CAR_MENU, 4170, TXT_SPECIAL_VEHICLE}},
    {command::VoZ_Sportek1, has<CODING_SPORTEK_VARIANT>, {HMI_GC_CAR_MENU, 891, TXT_SPORTEK_1_VARIANT}},
    {command::VoZ_Sportek1, nullptr, {HMI_GC_CAR_MENU, 891, TXT_SPORTEK_1}},
    {command::VoZ_Sportek2, nullptr, {HMI_GC_CAR_MENU, 892, TXT_SPORTEK_2}},
    {command::VoZ_SportekMenu, nullptr, {HMI_GC_CAR_MENU, 7584, TXT_SPORTEK_MENU}},
    {command::VoZ_Vehicle, nullptr, {HMI_GC_CAR_MENU, 3741, TXT_VEHICLE, true}},
    {command::VoZ_VehicleStatus, nullptr, {HMI_GC_CAR_MENU, 894, TXT_PAD_CAR, true}},

    // The state of the vehicle
    {command::VoZ_VehicleStatus_CBS, nullptr, {HMI_GC_VEHICLE_STATUS, 2949, TXT_SERVICE_DUE}},
    {command::VoZ_VehicleStatus_CheckControlMessages, nullptr, {HMI_GC_VEHICLE_STATUS, 1110, TXT_CHECK_CONTROL}},
    {command::VoZ_VehicleStatus_SCR, nullptr, {HMI_GC_VEHICLE_STATUS, 2996, TXT_SCR}},

    // Settings of the head unit
    {command::VoZ_DataPrivacy, nullptr, {HMI_GC_CAR_SETTINGS, 7855, TXT_DATA_PRIVACY}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_DateTime, nullptr, {HMI_GC_CAR_SETTINGS, 731, TXT_DATE_AND_TIME}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_DeleteAllPersonalData,
     has<CODING_DELETE_PERSONAL_DATA>,
     {HMI_GC_PERSONAL_DATA, 7852, TXT_DELETE_PERSONAL_DATA},
     PRESS},
    {command::VoZ_Displays, hasDisplays, {HMI_GC_CAR_SETTINGS, 3779, TXT_DISPLAYS, true}, PRESS},
    {command::VoZ_Displays, nullptr, {HMI_GC_CAR_SETTINGS, 3779, TXT_CONTROL_DISPLAY}, PRESS},
    {command::VoZ_Gestures, has<CODING_GESTURES>, {HMI_GC_CAR_SETTINGS, 4052, TXT_GESTURES}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_HandyVergessensWarnung,
     has<CODING_PHONE_LEFT_BEHIND>,
     {HMI_GC_CAR_SETTINGS, 3874, TXT_PHONE_LEFT_BEHIND},
     FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_Kleer,
     [] { return coded(CODING_KLEER) && coded(CODING_KLEER_2); },
     {HMI_GC_CAR_SETTINGS, 4158, TXT_KLEER_2},
     FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_Kleer, has<CODING_KLEER>, {HMI_GC_CAR_SETTINGS, 4158, TXT_KLEER}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_Language, has<CODING_LANGUAGE>, {HMI_GC_CAR_SETTINGS, 732, TXT_LANGUAGE}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_POPUPS, nullptr, {HMI_GC_CAR_SETTINGS, 5963, TXT_POPUPS}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_RearSeat, has<CODING_REAR_SEAT>, {HMI_GC_CAR_SETTINGS, 3776, TXT_REAR_SEAT}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_SetupWizard,
     has<CODING_SETUP_WIZARD>,
     {HMI_GC_CAR_SETTINGS, 7532, TXT_SETUP_WIZARD},
     FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_SoftwareUpdate,
     [] { return coded(CODING_SOFTWARE_UPDATE) || status(res_SOFTWARE_UPDATE_TELEX_UPDATE_POSSIBLE); },
     {HMI_GC_CAR_SETTINGS, 738, TXT_SOFTWARE_UPDATE},
     FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_Touchpad, has<CODING_TOUCHPAD>, {HMI_GC_CAR_SETTINGS, 3783, TXT_TOUCHPAD}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_Units, nullptr, {HMI_GC_CAR_SETTINGS, 733, TXT_UNITS}, FB_CAR_SCREEN_SETTINGS},

    // Displays
    {command::VoZ_ControlDisplay, hasDisplays, {HMI_GC_DISPLAYS, 697, TXT_CONTROL_DISPLAY}, FB_CAR_SCREEN_DISPLAYS},
    {command::VoZ_ControlDisplay, nullptr, {HMI_GC_CAR_SETTINGS, 3779, TXT_CONTROL_DISPLAY}, FB_CAR_SCREEN_SETTINGS},
    {command::VoZ_HeadUpDisplay, has<CODING_HEAD_UP_DISPLAY>, HEAD_UP_DISPLAY},
    {command::VoZ_HeadUpDisplay, has<CODING_HEAD_UP_DISPLAY_RUEKO>, HEAD_UP_DISPLAY_RUEKO},
    {command::VoZ_HeadUpDisplayRueKo, has<CODING_HEAD_UP_DISPLAY_RUEKO>, HEAD_UP_DISPLAY_RUEKO},
    {command::VoZ_HeadUpDisplayRueKo, has<CODING_HEAD_UP_DISPLAY>, HEAD_UP_DISPLAY},
    {command::VoZ_KombiDisplay, has<CODING_KOMBI_DISPLAY>, KOMBI_DISPLAY},
    {command::VoZ_KombiDisplay, has<CODING_KOMBI_DISPLAY_RUEKO>, KOMBI_DISPLAY_RUEKO},
    {command::VoZ_KombiDisplayRueKo, has<CODING_KOMBI_DISPLAY_RUEKO>, KOMBI_DISPLAY_RUEKO},
    {command::VoZ_KombiDisplayRueKo, has<CODING_KOMBI_DISPLAY>, KOMBI_DISPLAY},
    {command::VoZ_ZazodOvav, nullptr, {HMI_GC_DISPLAYS, 7381, TXT_ZAZODOVAV}},

    // Driving and efficiency
    {command::VoZ_AuxiliaryConsumers, nullptr, {HMI_GC_KINORA, 8076, TXT_AUXILIARY_CONSUMERS}},
    {command::VoZ_DrivingExperience, nullptr, {HMI_GC_KINORA, 4307, TXT_DRIVING_EXPERIENCE}},
    {command::VoZ_EcoTips, nullptr, {HMI_GC_KINORA, 7009, TXT_ECO_TIPS}},
    {command::VoZ_Frugalis_HEV, nullptr, {HMI_GC_KINORA, 4306, TXT_FRUGALIS_HEV}},
    {command::VoZ_Momentdistribution, nullptr, {HMI_GC_KINORA, 8023, TXT_MOMENT_DISTRIBUTION}},
    {command::VoZ_QuadtracView, nullptr, {HMI_GC_KINORA, 778, TXT_QUADTRAC_VIEW}},

    // Settings of the vehicle
    {command::VoZ_AcousticalSpeedWarning, nullptr, {HMI_GC_VEHICLE, 3770, TXT_SPEED_WARNING}},
    {command::VoZ_DoorLocking, nullptr, {HMI_GC_VEHICLE, 3767, TXT_DOOR_LOCKING}},
    {command::VoZ_DriverAttentionControl, nullptr, {HMI_GC_VEHICLE, 3771, TXT_DRIVER_ATTENTION}},
    {command::VoZ_Engine, nullptr, {HMI_GC_VEHICLE, 8216, TXT_ENGINE}},
    {command::VoZ_Exterieurlight, has<CODING_LIGHT_MENU>, {HMI_GC_LIGHT, 1634, TXT_EXTERIOR_LIGHT}},
    {command::VoZ_Exterieurlight, nullptr, {HMI_GC_VEHICLE, 3766, TXT_EXTERIOR_LIGHT}},
    {command::VoZ_GPSTracking, nullptr, {HMI_GC_VEHICLE, 3780, TXT_GPS_TRACKING}},
    {command::VoZ_IntelligentSafety, nullptr, {HMI_GC_VEHICLE, 3768, TXT_INTELLIGENT_SAFETY}},
    {command::VoZ_Interiorlight, nullptr, {HMI_GC_LIGHT, 1633, TXT_INTERIOR_LIGHT}},
    {command::VoZ_Light, has<CODING_LIGHT_MENU>, {HMI_GC_VEHICLE, 3766, TXT_LIGHT, true}},
    {command::VoZ_Light, nullptr, {HMI_GC_VEHICLE, 3766, TXT_EXTERIOR_LIGHT}},
    {command::VoZ_Parking, nullptr, {HMI_GC_VEHICLE, 3774, TXT_PARKING}},
    {command::VoZ_SeatComfort, nullptr, {HMI_GC_VEHICLE, 3777, TXT_SEAT_COMFORT}},
    {command::VoZ_SnowChains, nullptr, {HMI_GC_VEHICLE, 3772, TXT_SNOW_CHAINS}},
    {command::VoZ_SteeringWheelVibration, nullptr, {HMI_GC_VEHICLE, 3923, TXT_STEERING_WHEEL_VIBRATION}},
    {command::VoZ_VehicleSoundGenerator, nullptr, {HMI_GC_VEHICLE, 3773, TXT_VEHICLE_SOUND}},
    {command::VoZ_Voltis_BatteryControl, nullptr, {HMI_GC_VEHICLE, 8095, TXT_BATTERY_CONTROL}},
    {command::VoZ_Voltis_MAXVoltis, has<CODING_MAX_VOLTIS>, {HMI_GC_VEHICLE, 8095, TXT_MAX_VOLTIS}},
    {command::VoZ_Voltis_MAXVoltis, nullptr, {HMI_GC_VEHICLE, 8095, TXT_MAX_VOLTIS_2}},
    {command::VoZ_Voltis_SOC_PHEV, nullptr, {HMI_GC_VEHICLE, 7913, TXT_CHARGE_PHEV}},
    {command::VoZ_Voltis_SOC_REX, nullptr, {HMI_GC_VEHICLE, 7913, TXT_CHARGE_REX}},

    // Driving modes
    {command::VoZ_FES, nullptr, {HMI_GC_VEHICLE, 3775, TXT_DRIVING_MODE}},
    {command::VoZ_FES_XR9_KEMBA_ONLY, nullptr, {HMI_GC_VEHICLE, 3775, TXT_DRIVING_MODE_KEMBA}},
    {command::VoZ_FES_XR9_SPORT_ONLY, nullptr, {HMI_GC_VEHICLE, 3775, TXT_DRIVING_MODE_SPORT}},
    {command::VoZ_FES_RUEKO_KEMBA_ONLY,
     has<CODING_DRIVING_MODE_3>,
     {HMI_GC_DRIVING_MODE, 4114, TXT_DRIVING_MODE_RUEKO_KEMBA},
     FB_CAR_SCREEN_DRIVING_MODE},
    {command::VoZ_FES_RUEKO_KEMBA_ONLY,
     nullptr,
     {HMI_GC_VEHICLE, 3775, TXT_DRIVING_MODE_RUEKO_KEMBA},
     FB_CAR_SCREEN_DRIVING_MODE},
    {command::VoZ_FES_RUEKO_SPORT_ONLY,
     [] { return !coded(CODING_DRIVING_MODE_1) && coded(CODING_DRIVING_MODE_2); },
     {HMI_GC_VEHICLE, 3775, TXT_DRIVING_MODE_RUEKO_SPORT},
     FB_CAR_SCREEN_DRIVING_MODE},
    {command::VoZ_FES_RUEKO_SPORT_ONLY,
     nullptr,
     {HMI_GC_DRIVING_MODE, 4113, TXT_DRIVING_MODE_RUEKO_SPORT},
     FB_CAR_SCREEN_DRIVING_MODE},
};

// The VoZ_Frugalis_HEV row holds the same number, so a change has to be made in both places.
constexpr int EFFICIENCY = 4306; // of HMI_GC_KINORA
constexpr MenuEntry SERVICE_CALL{HMI_GC_VEHICLE_STATUS, 2886, TXT_SERVICE_CALL};

// The function has a button on two screens, and the one on HMI_GC_VEHICLE is used only while that
// screen is on display. There CODING_KX decides: 3836 with it, 10544 without. From any other
// screen it is button 780 of HMI_GC_KINORA.
MenuEntry stabilityControlOn(int screen)
{
    if (screen != HMI_GC_VEHICLE) return {HMI_GC_KINORA, 780, TXT_STABILITY_CONTROL};
    return {HMI_GC_VEHICLE, coded(CODING_KX) ? 3836 : 10544, TXT_STABILITY_CONTROL};
}
// Chooses like stabilityControlOn() but asks for no coding: 3837 while HMI_GC_VEHICLE is on
// display, otherwise 781.
MenuEntry tractionControlOn(int screen)
{
    if (screen != HMI_GC_VEHICLE) return {HMI_GC_KINORA, 781, TXT_TRACTION_CONTROL};
    return {HMI_GC_VEHICLE, 3837, TXT_TRACTION_CONTROL};
}
} // namespace

// Opens what the driver wants to see or set of the vehicle.
class CDLGSTATE_VoZ_ShowCarInfoAndSettings : public CDLGSTATE_DEFAULT
{
    // Carries the chosen entry from the state that picks it to the blocks of DEFAULT. Only open()
    // and onPreAction() write it. FB_CAR_MENU_CONTEXT does not read it, which is why onPTT() can
    // go there without setting it.
    MenuEntry m_function;

    CSpeechDlgCmd open(const MenuEntry& function, EFunctionBlocks way = ACTIVATE_ENTRY)
    {
        m_function = function;
        return to(DEFAULT, way);
    }

    // Also a command that this vehicle does not offer is taken: the driver then hears why it is not possible.
    void takeCommand()
    {
        // The number is read before takeOption() runs, and is used only if that leaves option() at
        // 0. Thus a command that takeOption() did not accept still reaches the table lookup, where
        // REQUIRE answers it.
        const int heard = number(SLOT_RECOG_ENTRY_ID);
        takeOption();
        if (!option()) set(SLOT_CODED_OPTION, heard);
    }

public:
    CSpeechDlgCmd onPTT(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_PTT_RESTART) return to(DEFAULT, FB_CAR_MENU_CONTEXT);
    }

    CSpeechDlgCmd onEnteredByIntent(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step) BLOCK(FB_ENTRY, FB_ENTRY_ALT_1) return to(PRE_ACTION);
    }

    // Without a command, the driver wants the menu.
    CSpeechDlgCmd onPreAction(unsigned short& step, EFunctionBlocks block) override
    {
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_TAKE_RECOG_SLOT)
            {
                if (count(SLOT_RECOG_ENTRY_ID)) return to(PROCESS_SLOTINPUT);
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_CAR_MENU, 0, 0);
                // This entry names no screen and no button, so the next block has to be
                // FB_CAR_MENU_PROMPT and not one that activates or presses. Without listens,
                // CLOSE_UNLESS_LISTENING would end the dialog there.
                m_function = {.confirmation = TXT_HELP_CAR_MENU_2, .listens = true};
                return to(DEFAULT, FB_CAR_MENU_PROMPT);
            }
        }
    }

    CSpeechDlgCmd onProcessSlotInput(unsigned short& step, EFunctionBlocks block) override
    {
        // static keeps the fetched values from one call of this method to the next; ordinary
        // locals would be lost in between. All objects of the class share them, so each block
        // fetches a value before it reads it.
        static int screen;
        static bool available, inMenu;
        FLOW(step)
        {
            BLOCK(FB_ENTRY, FB_COMMAND_SLOT)
            {
                takeCommand();
                // These commands have no row in the table, because they need another dialog or a
                // check first. There is no default, so other commands, and 0 for none, run on to
                // the code below.
                switch (option())
                {
                    case command::VoZ_CruiseControl: return again(FB_CAR_SETTING_FROM_ACTION);
                    case command::VoZ_DriveInfo: return to(dialog::VoZ_DriveInfo, PRE_ACTION);
                    case command::VoZ_Frugalis: return again(FB_CAR_SETTING_EFFICIENCY);
                    case command::VoZ_Frugalis_BEV: return to(dialog::Usecase_Check_Voltis, PRE_ACTION);
                    case command::VoZ_FES_RUEKO: return to(dialog::Usecase_Check_DrivingMode, PRE_ACTION);
                    case command::VoZ_VehicleStatus_KalvaneCall: return again(FB_CAR_SETTING_FROM_SELECTION);
                    case command::VoZ_VehicleStatus_TirePressure:
                    case command::VoZ_VehicleStatus_TirePressure_RPA:
                        return to(dialog::VoZ_VehicleStatus_TirePressure, DEFAULT);
                }
                if (option() == command::VoZ_StabilityControl)
                {
                    FETCH_SCREEN(screen);
                    return open(stabilityControlOn(screen));
                }
                if (option() == command::VoZ_TractionControl)
                {
                    FETCH_SCREEN(screen);
                    return open(tractionControlOn(screen));
                }
                // Has to come before the lookup: all three commands have rows in the table, which
                // would otherwise open their entries.
                if (inEntertainmentMode() &&
                    isOneOf(option(), command::VoZ_Displays, command::VoZ_Settings, command::VoZ_Vehicle))
                    CLOSE(TXT_NOT_POSSIBLE_NOW);

                if (const auto* function = offered(functions, option())) return open(function->entry, function->way);
                // No row was possible. If the command is listed all the same, this car lacks the
                // function and the dialog's work ends here, as for VoZ_Gestures without
                // CODING_GESTURES. Only an unlisted command, or none, gets as far as PRE_ACTION.
                REQUIRE(!isListed(functions, option()));
                return to(PRE_ACTION);
            }

            BLOCK(FB_CAR_SETTING_EFFICIENCY)
            {
                // inMenu tells about the split screen here, but about HMI_GC_CAR_MENU in
                // FB_CAR_SETTING_FROM_SELECTION. In the split screen, the dialog for its content
                // takes over.
                FETCH((inMenu), HMI_GraphicalContext_InParentList, HMI_GC_SPLITSCREEN);
                if (inMenu) return to(dialog::Splitscreen_Content, PROCESS_SLOTINPUT, FB_SPLITSCREEN_FROM_CAR_MENU);
                return open({HMI_GC_KINORA, EFFICIENCY, TXT_FRUGALIS});
            }
            BLOCK(FB_CAR_SETTING_FROM_VOLTIS_1) return open({HMI_GC_KINORA, EFFICIENCY, TXT_FRUGALIS_VOLTIS});
            BLOCK(FB_CAR_SETTING_FROM_VOLTIS_2) return open({HMI_GC_KINORA, EFFICIENCY, TXT_FRUGALIS_BEV});
            BLOCK(FB_CAR_SETTING_FROM_DRIVING_MODE) return open({HMI_GC_VEHICLE, 3775, TXT_DRIVING_MODE_RUEKO});
            BLOCK(FB_CAR_SETTING_FROM_ACTION)
            {
                REQUIRE(coded(CODING_CRUISE_CONTROL_1) || coded(CODING_CRUISE_CONTROL_2));
                return open({HMI_GC_VEHICLE, 3769, TXT_CRUISE_CONTROL}, FB_CAR_SCREEN_SETTINGS);
            }

            // The service is called from here or from the phone menu, whichever the driver is in.
            BLOCK(FB_CAR_SETTING_FROM_SELECTION)
            {
                // Both branches below need this, so it is fetched first. Without the KALVANECALL
                // status there is only the menu entry: it is opened, or the dialog closes. With
                // the status, the entry is used only if it is available and the driver is in the
                // car menu; otherwise Com_Selection takes over.
                FETCH((available), HMI_MenuEntry_CheckAvailable, SERVICE_CALL.screen, SERVICE_CALL.button);
                if (!status(res_SERVICES_MSC_KALVANECALL_ISAVAILABLE))
                {
                    if (!available) CLOSE(TXT_NOT_POSSIBLE_NOW);
                    return open(SERVICE_CALL);
                }
                if (available)
                {
                    FETCH((inMenu), HMI_GraphicalContext_InParentList, HMI_GC_CAR_MENU);
                    if (inMenu) return open(SERVICE_CALL);
                }
                return to(dialog::Com_Selection, PROCESS_SLOTINPUT, FB_SELECTION_FROM_CAR_MENU);
            }
        }
    }

    CSpeechDlgCmd onDefault(unsigned short& step, EFunctionBlocks block) override
    {
        static int screen;
        FLOW(step)
        {
            BLOCK(ACTIVATE_ENTRY, FB_CAR_ENTRY_ACTIVATE)
            {
                // Has to pass before ACTIVATE, so that an entry that is not there is not confirmed
                // by the prompt that follows.
                REQUIRE_ENTRY(m_function.screen, m_function.button);
                ACTIVATE(m_function.screen, m_function.button);
                return again(FB_CAR_MENU_PROMPT);
            }
            BLOCK(FB_CAR_SCREEN_DRIVING_MODE)
            {
                // The way leads through HMI_GC_VEHICLE even to another screen: for button 4114,
                // HMI_GC_VEHICLE is set first and then HMI_GC_DRIVING_MODE. Where
                // m_function.screen is HMI_GC_VEHICLE itself, the second request repeats the
                // first.
                REQUEST(HMI_GraphicalContext_Set, HMI_GC_VEHICLE, 0, 0);
                REQUEST(HMI_GraphicalContext_Set, m_function.screen, 0, 0);
                // PRESS needs the button on display, and this block does not ask which screen has
                // come up; the pause gives the display time to change.
                REQUEST(Gen_Timer_Wait, 0, 100);
                return again(PRESS);
            }
            BLOCK(FB_CAR_SCREEN_SETTINGS)
            {
                FETCH_SCREEN(screen);
                if (screen != HMI_GC_CAR_SETTINGS) REQUEST(HMI_GraphicalContext_Set, HMI_GC_CAR_SETTINGS, 0, 0);
                return again(PRESS);
            }
            BLOCK(FB_CAR_SCREEN_DISPLAYS)
            {
                FETCH_SCREEN(screen);
                if (screen != HMI_GC_DISPLAYS) REQUEST(HMI_GraphicalContext_Set, HMI_GC_DISPLAYS, 0, 0);
                WAIT_FOR_CHANGE(2);
                return again(PRESS);
            }
            BLOCK(PRESS)
            {
                PRESS_FUNCTION(m_function.screen, m_function.button);
                return again(FB_CAR_MENU_PROMPT);
            }

            BLOCK(FB_CAR_MENU_PROMPT)
            {
                // All ways of opening meet here. An entry with listens, like that of VoZ_Settings,
                // goes on to FB_CAR_MENU_CONTEXT; one without, like that of VoZ_ETC, ends the
                // dialog.
                CLOSE_UNLESS_LISTENING(m_function);
                return again(FB_CAR_MENU_CONTEXT);
            }
            BLOCK(FB_CAR_MENU_CONTEXT)
            {
                // The screen is fetched anew because the blocks before may have changed it.
                // noteVehicleMenu() has to run before vehicleMenu(), which picks its help by the
                // part noted.
                FETCH_SCREEN(screen);
                noteVehicleMenu(screen);
                return listen(vehicleMenu());
            }
        }
    }
};
DIALOG_STATE(VoZ_ShowCarInfoAndSettings)
} // namespace Speech
