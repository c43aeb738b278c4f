#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"

// The apps that run on the head unit. Each is registered with a number and a name.
namespace Speech
{
// The name under which an app is registered: what the driver hears, without the dots of an abbreviation.
inline Text registeredName(TextId spoken) { return Types::Utilities::StringReplace(Database::getText(spoken), ".", ""); }

// An app that dialogs start by its name
struct NamedApp
{
    TextId names[2];                      // in the order in which they are tried; most have one only
    bool (*possible)() = nullptr;         // null: always
    CSpeechDlgCmd (*without)() = nullptr; // where the driver is served if the head unit does not have it; null: nowhere
};
} // namespace Speech

// Tells the driver which app has been started, and ends the dialog's work.
#define CLOSE_WITH_APP(name)                                                                                                \
    do                                                                                                                      \
    {                                                                                                                       \
        PROMPT(TXT_APP_STARTED, "sds_prompttext", name);                                                                    \
        ACKNOWLEDGE();                                                                                                      \
    } while (false)
