/*
 * Builds what is listened for at the top level and in the main menus, and clears what an earlier
 * conversation has left. Each menu function reads coding, status or flags when it is called and
 * returns a new Listening, so a change of state shows only in the next call. Groups and help texts
 * that depend on such state carry their condition as the third value of their row. forgetEarlier()
 * walks two tables, in which a row's function tells on which screens the value stays.
 * noteVehicleMenu() writes the flags that vehicleMenu() reads, so it has to run first.
 */
#include "menus.h"
#include "contacts.h"
#include "vehicle.h"

namespace Speech
{
namespace
{
// Where the driver goes on with what the screen shows
bool withNumbers(int screen)
{
    // Wider than listsContacts(): on the two phone lists the contact and the parts of a number
    // stay, while the slots tied to listsContacts() alone are judged without them.
    return listsContacts(screen) || screen == HMI_GC_PHONE_LIST || screen == HMI_GC_MESSAGE_PHONE_LIST;
}
bool withRecipient(int screen)
{
    return screen == HMI_GC_SMS_CONTACT_LIST || screen == HMI_GC_EMAIL_CONTACT_LIST || screen == HMI_GC_MESSAGE_PHONE_LIST;
}
bool withAddress(int screen)
{
    return dialogOf(screen) == dialog::Nav_Set_Destination || dialogOf(screen) == dialog::Nav_AddressInput_nBestList ||
           dialogOf(screen) == dialog::Nav_SetDestinationByAddress || dialogOf(screen) == dialog::Nav_Address_DestAmbiguous;
}
bool withJapaneseAddress(int screen)
{
    return screen == HMI_GC_DESTINATION_DETAILS || dialogOf(screen) == dialog::Nav_Set_DestinationByAddress_JP;
}
// The screen that asks where to search is left out, so a category constraint is dropped there even
// within the same dialog.
bool withPlaceCategory(int screen) { return dialogOf(screen) == dialog::Nav_POI_Asia && screen != HMI_GC_POI_WHERE; }
bool withPlaces(int screen) { return screen == HMI_GC_POI_RESULT_LIST; }

// Slots to clear, each with the screens on which it stays. A row without a function keeps the
// nullptr default and is cleared on every screen: SLOT_PRESET always goes, SLOT_STATE_PROVINCE
// stays while an address dialog is shown.
constexpr struct
{
    ESlot slot;
    bool (*goesOn)(int screen) = nullptr;
} slotsLeft[] = {
    {SLOT_RELATION, listsContacts},
    {SLOT_CONTACT_NAME, listsContacts},
    {SLOT_NUMBER_TYPE, withNumbers},
    {SLOT_NUMBER_LINE, listsContacts},
    {SLOT_NUMBER_PREFIX, withNumbers},
    {SLOT_TYPE_QUERY, listsContacts},
    {SLOT_RELATION_SUFFIX, listsContacts},
    {SLOT_RELATION_PREFIX, listsContacts},
    {SLOT_CONTACT, withNumbers},
    {SLOT_CONTACT_LAST_NAME, listsContacts},
    {SLOT_NUMBER_SUFFIX, withNumbers},
    {SLOT_ADDRESS_TYPE, listsContacts},
    {SLOT_DIGITS, listsContacts},
    {SLOT_FREE_TEXT, withRecipient},
    {SLOT_MESSAGE_TYPE},
    {SLOT_STATE_PROVINCE, withAddress},
    {SLOT_POI_CONSTRAINT, withPlaceCategory},
    {SLOT_POI_CATEGORY},
    {SLOT_POI_SUBCATEGORY},
    {SLOT_STATION_FREQUENCY},
    {SLOT_STATION_CHANNEL},
    {SLOT_STATION_NUMBER},
    {SLOT_STATION_LABEL},
    {SLOT_STATION_NAME},
    {SLOT_STATION_KEY_1},
    {SLOT_STATION_KEY_2},
    {SLOT_STATION_KEY_3},
    {SLOT_RADIO_BAND},
    {SLOT_PRESET},
};
// The same scheme for flags, which are set to 0 instead of cleared. On the list of places found,
// dyn_Nav_OnlinePOI_SetasDestination stays but dyn_Nav_OnlinePOI_SetasViaDestination, having no
// function, is reset.
constexpr struct
{
    Flag flag;
    bool (*goesOn)(int screen) = nullptr;
} flagsLeft[] = {
    {dyn_SpeechLanguage_CN_Traditional},
    {dyn_Nav_Address_SetIntermediateDestination},
    {dyn_Nav_AddressInput_OneShot_JP, withJapaneseAddress},
    {dyn_Nav_OnlinePOI_SetasDestination, withPlaces},
    {dyn_Nav_OnlinePOI_SetasViaDestination},
    {dyn_Ignore_GC_After_PTT},
    {dyn_Com_Contactbook_AddHomeAddress, withAddress},
    {dyn_com_contact_addnumber},
    {dyn_Com_Contactbook_SetNewRelation, listsContacts},
    {dyn_Com_Contactbook_AskSetRelation, listsContacts},
    {dyn_Com_Contactbook_AskCallContact, listsContacts},
    {dyn_Com_Contactbook_AskSendMessage, listsContacts},
    {dyn_Com_Contactbook_AskEditContact},
    {dyn_Com_Contactbook_AskNavigateContact, listsContacts},
    {dyn_Com_Contactbook_AskMessageReadOut},
    {dyn_Contact_already_prompted},
    {dyn_Com_ContactNavigate_Ask_AddressType},
    {dyn_Com_ContactNavigate_Ask_AddressNumber},
    {dyn_Navi_Enterfirst_City},
    {dyn_Navi_Enterfirst_Country},
    {dyn_Navi_Enterfirst_street},
    {dyn_Navi_Enterfirst_District},
    {dyn_Navi_Enterfirst_Province},
    {dyn_Navi_Street_Just_Entered},
    {dyn_Navi_City_Just_Entered},
    {dyn_Nav_Destinput_Spelling},
    {dyn_Com_Dictation_ActivationButton},
};
} // namespace

void forgetEarlier(SlotContainer& slots, int screen)
{
    // The null test has to come first, since rows without a function would otherwise be called
    // through a null pointer.
    for (const auto& [slot, goesOn] : slotsLeft)
        if (!goesOn || !goesOn(screen)) slots.clearSlot(slot);
    for (const auto& [flag, goesOn] : flagsLeft)
        if (!goesOn || !goesOn(screen)) setFlag(flag, 0);
}

Listening topLevel()
{
    // Places can be searched from the top level only with both: the backend reachable and the slot
    // active there.
    const bool finds = status(res_Speech_Backend_Available) && status(res_Speech_POI_Slot_ActiveOnTOPLEVEL);
    return {
        .afresh = true,
        .groups = {{group::TOPLEVEL, 100}, {group::BASIC_COMMANDS, 50}, {group::NAVIGATION_POI_SEARCH, 100, finds}},
        .help = {{1, TXT_HELP_TOPLEVEL_1}, {2, TXT_HELP_TOPLEVEL_2}, {3, TXT_HELP_TOPLEVEL_3}},
    };
}

Listening entertainmentMenu()
{
    // CODING_CONFIG_CHECK overrides CODING_MEDIA: with both coded, media is false, the first help
    // is the general one and the second is left out.
    const bool media = !coded(CODING_CONFIG_CHECK) && coded(CODING_MEDIA);
    return {
        .afresh = true,
        .groups = {{group::TOPLEVEL, 50}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, media ? TXT_HELP_ENT_MENU_MEDIA_1 : TXT_HELP_ENT_MENU}, {2, TXT_HELP_ENT_MENU_MEDIA_2, media}},
    };
}

Listening communicationMenu()
{
    // The menu's own groups carry 100 and the general ones 50. Which top-level group joins them
    // depends on three separate queries, for the full, the reduced and the media-free dialog.
    return {
        .afresh = true,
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
    // All help rows share place 1, so their conditions have to pick the text. Outside Asia and
    // without variant 68, offline gives TXT_HELP_NAV_MENU_1, online TXT_HELP_NAV_MENU_2, and
    // online with variant 66 TXT_HELP_NAV_MENU_3.
    return {
        .afresh = true,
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
    // Connections have no text here; their flag only holds back the general second help. With
    // settings alone active, place 2 gets TXT_HELP_CAR_SETTINGS.
    const bool connections = flag(dyn_Menu_Connections_Active);
    const bool driveInfo = flag(dyn_Menu_DriveInfo_Active);
    const bool settings = flag(dyn_Menu_Settings_Active);
    return {
        .afresh = true,
        .groups = {{group::VoZ, 100}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, TXT_HELP_CAR_MENU_1},
                 {2, TXT_HELP_CAR_MENU_2, !connections && !driveInfo && !settings},
                 {2, TXT_HELP_DRIVE_INFO, driveInfo},
                 {2, TXT_HELP_CAR_SETTINGS, settings}},
    };
}

void noteVehicleMenu(int screen)
{
    // All four flags are written on every call, so none survives from the screen before. On a
    // screen that is neither of the two compared below, all end up 0.
    setFlag(dyn_Menu_DriveInfo_Active, 0);
    setFlag(dyn_Menu_Settings_Active, screen == HMI_GC_CAR_SETTINGS);
    setFlag(dyn_Menu_Connections_Active, 0);
    setFlag(dyn_Menu_Vehicle_Active, screen == HMI_GC_VEHICLE);
}

Listening onlineMenu()
{
    // The two top-level groups hang on the same value, so exactly one of them applies.
    const bool media = !status(res_Speech_Dialog_Without_Media);
    const bool concierge = status(res_SERVICES_AKD_CONCIERGE_ISAVAILABLE);
    return {
        .afresh = true,
        .groups = {{group::TRAVONET, 100},
                   {group::TOPLEVEL, 50, media},
                   {group::BASIC_COMMANDS, 50},
                   {group::APPS, 100},
                   {group::TOPLEVEL_WITHOUT_MEDIA, 50, !media}},
        .help = {{1, concierge ? TXT_HELP_ONLINE_MENU : TXT_HELP_HINT}},
    };
}
} // namespace Speech
