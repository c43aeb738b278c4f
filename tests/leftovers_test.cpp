#include "dialogs.h"

using namespace Speech;

namespace
{
// What the top level leaves of an earlier conversation, screen by screen.
TEST_F(Dialogs, pushToTalkForgetsEarlierConversations)
{
    const struct
    {
        ESlot slot;
        int staysOn, goesFrom;
    } slots[] = {
        {SLOT_CONTACT, HMI_GC_CALL_CONTACT_LIST, HMI_GC_MAP},
        {SLOT_RELATION, HMI_GC_CONTACT_LIST, HMI_GC_PHONE_LIST},
        {SLOT_NUMBER_TYPE, HMI_GC_PHONE_LIST, HMI_GC_CONTACTS},
        {SLOT_FREE_TEXT, HMI_GC_MESSAGE_PHONE_LIST, HMI_GC_PHONE_LIST},
        {SLOT_STATE_PROVINCE, HMI_GC_DEST_ENTRY_SCREEN, HMI_GC_MAP},
        {SLOT_POI_CONSTRAINT, 696, HMI_GC_POI_WHERE},
    };
    for (const auto& [slot, staysOn, goesFrom] : slots)
        for (const int screen : {staysOn, goesFrom})
        {
            unit.setStateSlot(slot, {{"7"}});
            unit.screen = screen;
            run(dialog::Event_PTT, DEFAULT);
            EXPECT_EQ(unit.slotsOf(dialog::DEFAULT).getIntValueFromSlotByIndex(slot, 1), screen == staysOn ? 7 : 0)
                << headunit::nameOf(headunit::Kind::slot, slot) << " on " << screen;
        }
}
} // namespace
