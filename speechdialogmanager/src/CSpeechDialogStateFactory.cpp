/*
 * Creates the dialog states by number and tells which of them takes over push-to-talk on a screen.
 * The lists in the vocabulary files are turned into a switch and a lookup array by including them
 * under different macros, so a new dialog or screen is added there and not here.
 */
#include "CSpeechDialogStateFactory.h"
#include "NameRegistries.h"
#include <algorithm>
#include <array>

namespace Speech
{
namespace
{
// The highest screen number in the list sets the size of the array below, which therefore grows
// with the list.
constexpr int LAST_SCREEN = std::max({
#define SCREEN_DIALOG(screen, name) screen,
#include "vocabulary/screen-dialogs.def"
});

// The dialog that takes over push-to-talk on a screen, by the number of the screen; most have none.
constexpr auto dialogOfScreen = []
{
    // The braces fill the array with 0, which stands for no dialog on screens that the list does
    // not name.
    std::array<unsigned short, LAST_SCREEN + 1> dialogs{};
#define SCREEN_DIALOG(screen, name) dialogs[screen] = dialog::name;
#include "vocabulary/screen-dialogs.def"
    return dialogs;
}();

constexpr int onboardScreens[] = {538,  694,  721,  722,  737,  738,  997,  999,  1009, 1123, 1125, 1127,
                                  1129, 1133, 1135, 1137, 1139, 1141, 1143, 1145, 1147, 1297, 1380, 1589,
                                  1602, 1647, 1725, 1728, 1732, 1736, 1740, 1797, 1798, 1799, 1800, 1801};
} // namespace

// Each dialog state's file defines its own.
#define DIALOG(id, name) CSpeechDialog* create_##name();
#include "vocabulary/dialogs.def"

CSpeechDialogStateFactory::CSpeechDialogStateFactory() = default;

CSpeechDialog* CSpeechDialogStateFactory::createDialog(unsigned dialogId)
{
    CSpeechDialog* pReturn = nullptr;
    switch (dialogId)
    {
#define DIALOG(id, name)                                                                                                    \
    case id:                                                                                                                \
        pReturn = create_##name();                                                                                          \
        break;
#include "vocabulary/dialogs.def"
        default: break;
    }
    // An unknown number and a create function that gives null both end up here. The failure is
    // reported, and the caller still gets null.
    if (!pReturn) HmiAssertComment("pReturn != nullptr", __FILE__, __LINE__, __func__, false, nullptr);
    return pReturn;
}

bool CSpeechDialogStateFactory::init()
{
    registerDialogNames();
    registerIntentNames();
    registerIntentGroupNames();
    registerVariantNames();
    registerCommandNames();
    registerDMEventNames();
    registerSDStates();
    return true;
}

unsigned CSpeechDialogStateFactory::getDialogIDAccordingToGC(int graphicalContext)
{
    unsigned dialogId = dialog::none;
    // The range is checked before the array is read, as a screen number may be negative or above
    // LAST_SCREEN. Such numbers, like screens without a dialog, leave 0 and so get
    // defaultDialogId.
    if (graphicalContext >= 0 && graphicalContext <= LAST_SCREEN) dialogId = dialogOfScreen[graphicalContext];
    return dialogId ? dialogId : defaultDialogId;
}

bool CSpeechDialogStateFactory::isStateSupportedByOnboardFunctionality(int graphicalContext)
{
    return std::ranges::find(onboardScreens, graphicalContext) != std::end(onboardScreens);
}
} // namespace Speech
