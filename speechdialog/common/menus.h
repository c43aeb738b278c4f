#pragma once
// What can be said at the top level and in the main menus. Push-to-talk prepares it, and the dialogs there listen for it.

#include "listening.h"

namespace Speech
{
Listening topLevel();
Listening entertainmentMenu();
Listening communicationMenu();
Listening navigationMenu();
Listening vehicleMenu();
Listening onlineMenu();

// "Yes", "line 2" and the like answer the question that was asked last. A question that does not ask for them leads them to
// their usual dialogs again.
inline constexpr intent::Id answers[] = {
    intent::Gen_Negate,
    intent::Gen_Confirm,
    intent::Gen_Cancel,
    intent::Gen_SelectEntryByName,
    intent::Gen_SelectEntryByLineNumberShort,
    intent::Gen_SelectEntryByLineNumberShortSlot,
    intent::Gen_SelectEntryByLineNumberMediumSlot,
    intent::Gen_SelectEntryByLineNumberMedium,
    intent::Gen_SelectEntryByLineNumberLong,
    intent::Gen_SelectEntryByLineNumberLongSlot,
    intent::Gen_SelectNbestEntry,
    intent::Gen_NewEntry,
    intent::Gen_Continue,
    intent::Gen_Ready,
};

// Dialogs take these as answers, too, and not to the last question only: "correct" still means the city when the street is
// asked for. At menus, and once the driver has begun another task, they lead to their usual dialogs again.
inline constexpr intent::Id answeringCommands[] = {
    intent::Gen_Correct,
    intent::Gen_Back,
    intent::Nav_SaveMemopoint,
    intent::Nav_Route_Type,
    intent::Nav_ShowHomeaddress,
    intent::Nav_SetDestinationByAddress,
    intent::Nav_EnterStreet,
    intent::Nav_ChangeMapScale,
    intent::Nav_OpenWebpage,
    intent::Nav_BoardInfo,
    intent::Nav_TripBoardInfo,
    intent::Nav_SetDestinationByContact_AddressNumber,
    intent::Nav_SetDestinationByContact_AddressTypeSlot,
    intent::Nav_SetDestinationByPOISubCategorySlot,
    intent::Nav_SetDestinationByAddressSlot,
    intent::Phone_SetRelationSlot,
    intent::Phone_DialByContact_PhoneNumber,
    intent::Phone_DialNumberSlot,
    intent::Phone_ShowContactSlot,
    intent::Phone_DeleteNumber,
    intent::Phone_SelectTypeSlot,
    intent::Mes_DictateMessageTextSlot,
    intent::Mes_SelectMessage,
    intent::Mes_SkipMessage,
    intent::Mes_StartReadOutMessage,
    intent::Mes_AddSubjectToMessage,
    intent::Ent_ShowMediaDevice,
    intent::Ent_PlayMusic,
    intent::Ent_ShowMusicCollection,
    intent::Ent_ShowUSB,
    intent::Ent_ShowUSB2,
    intent::Ent_ShowSnapin,
    intent::Radio_SetRadioStationbyChannelSlot,
    intent::Radio_SetRadioStationbyPresetNumber,
    intent::Radio_SetRadioStationbyPresetNumberSlot,
};
// Within a task, "correct" lasts longer than the others.
inline constexpr std::span<const intent::Id> commandsBesideCorrect = std::span(answeringCommands).subspan(1);
static_assert(answeringCommands[0] == intent::Gen_Correct);

// "Call" answers a question as well. As a command it begins anew: it does not mean whoever was on the screen before.
inline constexpr Listening::Answer callAsCommand{intent::Phone_TriggerCall, {dialog::Com_Contacts_Call, PRE_ACTION}};

// What an earlier conversation has left must not pass for something just said. At the top level it is forgotten, unless the
// driver goes on with what the screen shows.
void forgetEarlier(SlotContainer& slots, int screen);

// Keeps which part of the vehicle menu is on display. vehicleMenu() has help of its own for each.
void noteVehicleMenu(int screen);
} // namespace Speech

// A menu that is asked for on the help popup opens its page there instead.
#define PREFER_HELP_PAGE(page)                                                                                              \
    do                                                                                                                      \
    {                                                                                                                       \
        static int screen;                                                                                                  \
        FETCH_SCREEN(screen);                                                                                               \
        if (screen == HMI_GC_HELP || screen == HMI_GC_HELP_2) return to(dialog::Speech_Help, PRE_ACTION, page);             \
    } while (false)
