#include "menus.h"
#include "vehicle.h"

namespace Speech
{
Listening topLevel()
{
    const bool finds = status(res_Speech_Backend_Available) && status(res_Speech_POI_Slot_ActiveOnTOPLEVEL);
    return {
        .commands = answeringCommands,
        .groups = {{group::TOPLEVEL, 100}, {group::BASIC_COMMANDS, 50}, {group::NAVIGATION_POI_SEARCH, 100, finds}},
        .help = {{1, TXT_HELP_TOPLEVEL_1}, {2, TXT_HELP_TOPLEVEL_2}, {3, TXT_HELP_TOPLEVEL_3}},
    };
}

Listening entertainmentMenu()
{
    const bool media = !coded(CODING_CONFIG_CHECK) && coded(CODING_MEDIA);
    return {
        .commands = answeringCommands,
        .groups = {{group::TOPLEVEL, 50}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, media ? TXT_HELP_ENT_MENU_MEDIA_1 : TXT_HELP_ENT_MENU}, {2, TXT_HELP_ENT_MENU_MEDIA_2, media}},
    };
}

Listening communicationMenu()
{
    return {
        .commands = answeringCommands,
        .intents = {callAsCommand},
        .groups = {{group::PHONE, 100},
                   {group::BASIC_COMMANDS, 50},
                   {group::TOPLEVEL, 50, fullDialog()},
                   {group::COM_OFFICE, 100},
                   {group::TOPLEVEL_REDUCED, 50, status(res_Speech_Dialog_Reduced)},
                   {group::TOPLEVEL_WITHOUT_MEDIA, 50, status(res_Speech_Dialog_Without_Media)}},
        .help = {{1, TXT_HELP_COM_MENU_1}, {2, TXT_HELP_COM_MENU_2}},
    };
}

Listening navigationMenu()
{
    const bool online = status(res_Speech_Backend_Available);
    const bool asia = coded(CODING_NAV_DEST_INPUT);
    const bool variant66 = coded(CODING_SPEECH_VARIANT_66);
    const bool variant68 = coded(CODING_SPEECH_VARIANT_68);
    return {
        .commands = answeringCommands,
        .groups = {{group::NAVIGATION_ASIA, 100, asia},
                   {group::NAVIGATION, 100},
                   {group::BASIC_COMMANDS, 50},
                   {group::TOPLEVEL, 50, fullDialog()},
                   {group::TOPLEVEL_REDUCED, 50, status(res_Speech_Dialog_Reduced)},
                   {group::TOPLEVEL_WITHOUT_MEDIA, 50, status(res_Speech_Dialog_Without_Media)}},
        .help = {{1, TXT_SAY_ADDRESS_68, variant68},
                 {1, TXT_HELP_NAV_MENU_3, variant66 && online},
                 {1, TXT_HELP_NAV_MENU_1, !asia && !online},
                 {1, TXT_HELP_NAV_MENU_2, asia ? !variant68 : !variant66 && online}},
    };
}

Listening vehicleMenu()
{
    const bool connections = flag(dyn_Menu_Connections_Active);
    const bool driveInfo = flag(dyn_Menu_DriveInfo_Active);
    const bool settings = flag(dyn_Menu_Settings_Active);
    return {
        .commands = answeringCommands,
        .groups = {{group::VoZ, 100}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, TXT_HELP_CAR_MENU_1},
                 {2, TXT_HELP_CAR_MENU_2, !connections && !driveInfo && !settings},
                 {2, TXT_HELP_DRIVE_INFO, driveInfo},
                 {2, TXT_HELP_CAR_SETTINGS, settings}},
    };
}

void noteVehicleMenu(int screen)
{
    setFlag(dyn_Menu_DriveInfo_Active, 0);
    setFlag(dyn_Menu_Settings_Active, screen == HMI_GC_CAR_SETTINGS);
    setFlag(dyn_Menu_Connections_Active, 0);
    setFlag(dyn_Menu_Vehicle_Active, screen == HMI_GC_VEHICLE);
}

Listening onlineMenu()
{
    const bool media = !status(res_Speech_Dialog_Without_Media);
    const bool concierge = status(res_SERVICES_AKD_CONCIERGE_ISAVAILABLE);
    return {
        .commands = answeringCommands,
        .groups = {{group::TRAVONET, 100},
                   {group::TOPLEVEL, 50, media},
                   {group::BASIC_COMMANDS, 50},
                   {group::APPS, 100},
                   {group::TOPLEVEL_WITHOUT_MEDIA, 50, !media}},
        .help = {{1, concierge ? TXT_HELP_ONLINE_MENU : TXT_HELP_HINT}},
    };
}
} // namespace Speech
