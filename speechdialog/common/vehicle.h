#pragma once
// The vehicle and its state as the dialogs see them. They belong to no dialog, so that tables can ask for them too.

#include "platform/SpeechServices.h"

namespace Speech
{
// Whether the vehicle has a feature (CODING_...).
inline bool coded(unsigned coding) { return Types::Utilities::checkIVACoding(coding); }
bool coded(Status) = delete; // status(res_...)
bool coded(Flag) = delete;   // flag(dyn_...)
// The same as a condition in a table: has<CODING_TRAFFIC>
template <auto coding>
bool has()
{
    return coded(coding);
}

// A status of the system (res_...).
inline bool status(Status variant) { return hmiplugin::get<IDataPool>()->getResourceValue(variant) != 0; }

// A flag that dialogs leave for each other (dyn_...).
inline bool flag(Flag variant) { return hmiplugin::get<IDataPool>()->getDynamicValue(variant) != 0; }
inline void setFlag(Flag variant, int value) { hmiplugin::get<IDataPool>()->setDynamicValue(variant, value); }
template <class... Flags>
void clearFlags(Flags... flags)
{
    (setFlag(flags, 0), ...);
}

// Whether dialogs may ask and listen at length: not while the system has to be brief or to do without media.
inline bool fullDialog() { return !status(res_Speech_Dialog_Reduced) && !status(res_Speech_Dialog_Without_Media); }

// The language of the HMI at the last push-to-talk, in which numbers are spoken.
int interactionLanguage();

// The menus of the vehicle are closed to the driver in this mode.
inline bool inEntertainmentMode() { return coded(CODING_ENTERTAINMENT_MODE) && status(res_SYSTEM_ENTERTAINMENTMODE_ACTIVE); }

// How requests say it
enum OnOff : int
{
    ON = 1,
    OFF = 2,
};

// The screen from which all menus open
inline int mainScreen()
{
    if (coded(CODING_MENU_SCREEN_1)) return 5;
    return coded(CODING_MENU_SCREEN_2) ? 3 : 1;
}

// The dialog that takes over push-to-talk on a screen.
inline dialog::Id dialogOf(int screen)
{
    return dialog::Id(hmiplugin::get<IDialogStateService>()->getDialogIDAccordingToGC(screen));
}
} // namespace Speech
