// No memory left.

#include "dialogs.h"
#include "speechdialogmanager/src/CSpeechDialogStateFactory.h"
#include "speechdialogmanager/src/CSpeechIntentFactory.h"

using namespace Speech;

// Both factories have to return null and report it, not throw. The failure is requested anew
// before each of them, as it is meant for the next allocation.
TEST_F(Dialogs, reportAnObjectThatFindsNoMemory)
{
    unit.nextAllocationFails = true;
    EXPECT_FALSE(CSpeechDialogStateFactory().createDialog(dialog::DEFAULT));
    expectFault("createDialog: pReturn != nullptr");

    unit.nextAllocationFails = true;
    EXPECT_FALSE(CSpeechIntentFactory().createIntent(intent::Gen_Confirm));
    expectFault("createIntent: pReturn != nullptr");
}
