// Which voice commands a vehicle offers.

#include "dialogs.h"
#include "speechdialogmanager/src/CommandListService.h"

using namespace Speech;

namespace
{
// Asks the service directly, without a dialog in between, for vehicles made up of codings and
// statuses.
class Commands : public Dialogs
{
protected:
    CommandListService service;

    int offered()
    {
        int count = 0;
        // Goes well beyond the known ids on both sides. An id without a case, such as -1, is
        // refused and adds nothing, so the sum is the number of commands on offer.
        for (int id = -1; id < 20000; ++id) count += service.isCommandValidByCoding(id);
        return count;
    }
};
} // namespace

TEST_F(Commands, dependOnTheVehicle)
{
    EXPECT_EQ(offered(), 161 + 2); // these two ask for codings that are missing
    // Sets each coding number of this range, so that a condition which asks for one of them to be
    // present is met.
    for (unsigned coding = 20000; coding < 22000; ++coding) unit.codings.insert(coding);
    unit.variants[res_Splitscreen_Frugalis] = 1;
    // Nav_Route_Type_Eco_Efficient and Splitscreen_Content_Voltis appear in the table below both
    // as offered without codings and as refused with certain ones. Coding everything therefore
    // costs two commands.
    EXPECT_EQ(offered(), 183 - 2);

    struct
    {
        command::Id command;
        std::set<unsigned> codings;
        bool offered;
    } const cases[] = {
        {command::VoZ_SpecialVehicle, {}, false},
        {command::VoZ_SpecialVehicle, {20802}, true},
        {command::VoZ_SpecialVehicle, {20803}, true},
        {command::VoZ_SpecialVehicle, {20804}, true},
        {command::Nav_Route_Type_Eco, {20283}, true},
        {command::Nav_Route_Type_Eco, {}, false},
        {command::Nav_Route_Type_Eco_Efficient, {20283}, false},
        {command::Nav_Route_Type_Eco_Efficient, {}, true},
        {command::Splitscreen_Content_Voltis, {}, true},
        {command::Splitscreen_Content_Voltis, {20904}, false},
        {command::Splitscreen_Content_Voltis, {21189, 20904}, true},
        {command::Splitscreen_Content_Voltis, {21189, CODING_VOLTIS}, true},
        {command::Splitscreen_Content_Voltis, {21189, CODING_VOLTIS, 20904}, false},
    };
    for (const auto& [command, codings, offered] : cases)
    {
        // The codings are replaced for each case, but res_Splitscreen_Frugalis stays set
        // throughout the table.
        unit.codings = codings;
        EXPECT_EQ(service.isCommandValidByCoding(command), offered)
            << headunit::nameOf(headunit::Kind::command, command) << " with " << testing::PrintToString(codings);
    }
}

TEST_F(Commands, ofASlotAreTriedInTurn)
{
    SlotContainer slots;
    unit.codings = {20283};
    unit.debugOutput = true;
    // Coding 20283 rules out the first item, 3003, and the second is not coded either. The third
    // is valid and ends the search, so the log has no line for 2002.
    slots.setSlot(SLOT_RECOG_ENTRY_ID, {{"3003", "1032", "2001", "2002"}});
    EXPECT_EQ(service.getFirstCodedCommandInSlot(SLOT_RECOG_ENTRY_ID, slots), command::Ent_CarPlay);
    EXPECT_EQ(unit.log, (std::vector<std::string>{
                            "getFirstCodedCommandInSlot: Entry.",
                            "getFirstCodedCommandInSlot: called!",
                            "getFirstCodedCommandInSlot: COMMAND_Nav_Route_Type_Eco_Efficient bEnabled: false",
                            "getFirstCodedCommandInSlot: COMMAND_VoZ_HeadUpDisplay bEnabled: false",
                            "getFirstCodedCommandInSlot: COMMAND_Ent_CarPlay bEnabled: true",
                        }));

    unit.log.clear();
    // Without debug output the entry line disappears, while the message stays. The empty slot adds
    // no command line and gives 0.
    unit.debugOutput = false;
    slots.clearSlot(SLOT_RECOG_ENTRY_ID);
    EXPECT_EQ(service.getFirstCodedCommandInSlot(SLOT_RECOG_ENTRY_ID, slots), 0);
    EXPECT_EQ(unit.log, std::vector<std::string>{"getFirstCodedCommandInSlot: called!"});
}

TEST_F(Commands, areFilteredWithoutOtherServices)
{
    SlotContainer slots;
    unit.variants[res_Splitscreen_Frugalis] = 1;
    // Without a data pool a status counts as not reported, even though it is set to 1 above.
    // Without a name service the log falls back to the number of the command. Neither may stop the
    // search.
    unit.missingServices = {INameService::INTERFACE_NAME, IDataPool::INTERFACE_NAME};
    slots.setSlot(SLOT_RECOG_ENTRY_ID, {{"9006", "9007"}});
    EXPECT_EQ(service.getFirstCodedCommandInSlot(SLOT_RECOG_ENTRY_ID, slots), command::Splitscreen_Content_EnergyFlow);
}
