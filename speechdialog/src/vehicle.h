#pragma once
// The vehicle and its state as the dialogs see them. They belong to no dialog, so that tables can ask for them too.

#include "platform/SpeechServices.h"

namespace Speech
{
inline bool coded(unsigned coding) { return Types::Utilities::checkIVACoding(coding); }

// A status of the system (res_...).
inline int status(Variant variant) { return hmiplugin::get<IDataPool>()->getResourceValue(variant); }

// A flag that dialogs leave for each other (dyn_...).
inline int flag(Variant variant) { return hmiplugin::get<IDataPool>()->getDynamicValue(variant); }
inline void setFlag(Variant variant, int value) { hmiplugin::get<IDataPool>()->setDynamicValue(variant, value); }

// The dialog that takes over push-to-talk on a screen.
inline dialog::Id dialogOf(int screen)
{
    return dialog::Id(hmiplugin::get<IDialogStateService>()->getDialogIDAccordingToGC(screen));
}
} // namespace Speech
