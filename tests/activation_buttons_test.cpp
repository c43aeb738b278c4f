// The activation button of the central display: which dialog takes what the driver says, and where dictated text goes.

#include "dialogs.h"

using namespace Speech;

namespace
{
// Runs the dialog of the button for a given screen and keeps the part of the record that comes
// after the hand-over.
class ActivationButton : public Dialogs
{
protected:
    // Where the button leads on a screen, and what is done before.
    std::string handOver(int screen)
    {
        // Everything up to and including this line is cut off, so the record has to contain it.
        // The newline put in front again lets an expected text begin like a full record, as in "\n
        // -> Nav_EnterStreet PRE_ACTION\n" for screen 721.
        const std::string hands = "  -> HAND_OVER\n";
        unit.screen = screen;
        const std::string all = run(dialog::Event_ActivationButtonCID, DEFAULT);
        return "\n" + all.substr(all.find(hands) + hands.size());
    }
};
} // namespace

TEST_F(ActivationButton, handsOverToTheDialogOfTheScreen)
{
    const struct
    {
        int screen;
        const char* handsOver;
    } cases[] = {
        {572, "\n  -> Nav_Set_DestinationByAddress_JP PRE_ACTION FB_ADDRESS_JP_SWITCH\n"},
        {2238, "\n  Nav_AddressInput_JP_Address_Clear\n  -> Nav_Set_DestinationByAddress_JP DEFAULT\n"},
        {721, "\n  -> Nav_EnterStreet PRE_ACTION\n"},
        {738, "\n  Nav_DestInput_Address_Or_CarPosition_Asia true\n  -> Nav_EnterStreet PRE_ACTION\n"},
        {737, "\n  -> Nav_EnterHousenumber PRE_ACTION\n"},
        {1382, "\n  dyn_com_contact_addnumber := 1\n  -> Com_Contacts_AddNumber_FromSpeller PRE_ACTION\n"},
        {1380, "\n  -> Com_Contacts_Show PRE_ACTION FB_CONTACTS_FROM_ACTIVATION_BUTTON\n"},
        {1602, "\n  -> Com_Dictate_SelectRecipient ENTERED_BY_INTENT\n"},
        {1736, "\n  -> Ent_MusicSearch_Album PRE_ACTION\n"},
        {1740, "\n  -> Ent_MusicSearch_Title DEFAULT\n"},
    };
    for (const auto& [screen, handsOver] : cases) EXPECT_EQ(handOver(screen), handsOver) << screen;

    // Screen 737 led to the house number in the table above. With this status the same screen
    // leads to the intersection, so it must not be set before the loop has run.
    unit.variants[res_Nav_AddressInput_IntersectionSequenceActive] = 1;
    EXPECT_EQ(handOver(737), "\n  -> Nav_EnterIntersection PRE_ACTION\n");
}

// Both runs share one unit, so the flags written by the first are still there when the second
// begins.
TEST_F(ActivationButton, tellsTheAddressInputWhatTheAddressIsFor)
{
    // The parent screen makes the address a via destination, and use case 3 makes it a home
    // address. Each is recorded as a flag set to 1 before control goes to the address dialog.
    unit.parentScreens = {HMI_GC_ADD_DESTINATION};
    unit.answer(request::Nav_AddressInput_ECEUS_GetUseCase, {.results = {3}});
    EXPECT_EQ(handOver(HMI_GC_DEST_ENTRY_SCREEN), R"(
  HMI_GraphicalContext_InParentList HMI_GC_ADD_DESTINATION = true, HMI_GC_ADD_DESTINATION
  dyn_Nav_OnlinePOI_SetasViaDestination := 1
  Nav_AddressInput_ECEUS_GetUseCase = 3
  dyn_Com_Contactbook_AddHomeAddress := 1
  -> Nav_SetDestinationByAddress DEFAULT
)");
    // That address is left. Another one is wanted on the next screen.
    unit.parentScreens = {};
    // With no parent screen and use case 2, both flags of the first run have to be written back to
    // 0. If the dialog merely left them alone, this address would still count as a via destination
    // and a home address.
    unit.answer(request::Nav_AddressInput_ECEUS_GetUseCase, {.results = {2}});
    EXPECT_EQ(handOver(HMI_GC_DEST_ENTRY_SCREEN), R"(
  HMI_GraphicalContext_InParentList HMI_GC_ADD_DESTINATION = false, 0
  dyn_Nav_OnlinePOI_SetasViaDestination := 0
  Nav_AddressInput_ECEUS_GetUseCase = 2
  dyn_Com_Contactbook_AddHomeAddress := 0
  dyn_Com_Contactbook_AskNavigateContact := 1
  -> Nav_SetDestinationByAddress DEFAULT
)");
}

// Screen 721 lies at the bottom of each case and decides the result, however many overlays are
// above it.
TEST_F(ActivationButton, looksForTheScreenUnderAnOverlay)
{
    const struct
    {
        std::vector<int> screens; // the one on display, then those under it
        const char* handsOver;
    } cases[] = {
        {{1797, 721}, "\n  -> Nav_EnterStreet PRE_ACTION\n"},
        {{1801, 1647, 721}, "\n  -> Nav_EnterStreet PRE_ACTION\n"},
        {{1297, 721}, "\n  -> Nav_EnterStreet PRE_ACTION\n"},
        {{1647, 1297, 721}, "\n  -> Nav_EnterStreet PRE_ACTION\n"},
    };
    for (const auto& [screens, handsOver] : cases)
    {
        // Index 0 is the screen on display, so the answers start at 1, one for each step down. For
        // {1801, 1647, 721} the dialog starts on 1801, is told 1647, asks again and is told 721.
        for (std::size_t i = 1; i < screens.size(); ++i)
            unit.answer(request::HMI_GraphicalContext_Parent_Get, {.results = {screens[i]}});
        EXPECT_EQ(handOver(screens[0]), handsOver) << screens[0];
    }
}

TEST_F(ActivationButton, entersNoDestinationWhileTheMapDataIsUpdated)
{
    // The update alone does not stop the entry: screen 694 still leads to the city. It takes
    // res_HU_TALVIRON as well to get the prompt and the end of the dialog.
    unit.variants[res_Navi_DB_Updating] = 1;
    EXPECT_EQ(handOver(694), "\n  -> Nav_EnterCity PRE_ACTION\n");
    unit.variants[res_HU_TALVIRON] = 1;
    EXPECT_EQ(handOver(694), "\n  System_Prompt_Execute TXT_MAP_DATA_UPDATING, 0, 0, false\n  FINISHED\n");
    // Both statuses are still set here, yet dialling goes on, because the block concerns
    // destinations.
    EXPECT_EQ(handOver(HMI_GC_DIAL_PAD), "\n  -> Com_DialNumber_Call DEFAULT\n");
}

TEST_F(ActivationButton, dictatesIntoTheFieldOfAMessage)
{
    const struct
    {
        Screen message;
        int field;
        const char* handsOver;
    } cases[] = {
        {HMI_GC_EMAIL, 5922, "  -> Com_Dictate_Text DEFAULT FB_DICTATION_FROM_ACTIVATION_BUTTON\n"},
        {HMI_GC_EMAIL, 5934, "  -> Com_Dictate_ExchangeEmail DEFAULT\n"},
        {HMI_GC_EMAIL, 0, "  -> Com_Dictate_Subject DEFAULT FB_DICTATION_FROM_ACTIVATION_BUTTON\n"},
        {HMI_GC_SMS, 0, "  -> Com_Dictate_Text DEFAULT FB_DICTATION_FROM_ACTIVATION_BUTTON\n"},
        {HMI_GC_MAP, 0, "  -> Com_Dictate_ExchangeEmail DEFAULT\n"},
    };
    // PRE_ACTION on this screen leads to the block MESSAGE. The cases below enter that block
    // directly and vary the message and the field.
    unit.screen = 1839;
    EXPECT_TRUE(run(dialog::Event_ActivationButtonCID, PRE_ACTION).find("\n  -> MESSAGE\n") != std::string::npos);
    for (const auto& [message, field, handsOver] : cases)
    {
        // The flag would otherwise stay at 1 from the case before, and the last case, which
        // expects 0, could not tell.
        unit.variants[dyn_Com_Dictation_ActivationButton] = 0;
        unit.parentScreens = {message};
        // Field 0 means that no answer is prepared, so the screen is reported without a field. An
        // e-mail then gets its subject dictated, while field 5922 gets the text.
        if (field) unit.answer(request::HMI_GraphicalContext_Get, {.results = {1839, field, 0}});
        const std::string done =
            run(dialog::Event_ActivationButtonCID, PRE_ACTION, block::Event_ActivationButtonCID::MESSAGE);
        EXPECT_TRUE(done.ends_with(handsOver)) << done;
        // Field 5934 of an e-mail and the map both end in Com_Dictate_ExchangeEmail. The flag
        // tells them apart: 1 for the e-mail, 0 for the map.
        EXPECT_EQ(unit.variants[dyn_Com_Dictation_ActivationButton], message != HMI_GC_MAP) << done;
    }
}

// The statuses add up from step to step, so the order of the three expectations matters.
TEST_F(ActivationButton, refusesDictationWhereItIsNotPossible)
{
    const auto dictate = [&]
    { return run(dialog::Event_ActivationButtonCID, PRE_ACTION, FB_DICTATION_FROM_ACTIVATION_BUTTON); };
    EXPECT_EQ(dictate(), R"(
  System_Prompt_Execute TXT_DICTATION_LANGUAGE_UNSUPPORTED, 0, 0, false
  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, false
  FINISHED
)");
    // Short mode drops the acknowledgement but keeps the reason for the refusal.
    unit.variants[res_SPEECHMODE_SHORT_ACTIVE] = 1;
    EXPECT_EQ(dictate(), R"(
  System_Prompt_Execute TXT_DICTATION_LANGUAGE_UNSUPPORTED, 0, 0, false
  FINISHED
)");
    // The language is no longer the obstacle, so the other reason is given. Short mode is still
    // on, hence no acknowledgement here either.
    unit.variants[res_Dictation_Possible_In_Current_Language] = 1;
    EXPECT_EQ(dictate(), R"(
  System_Prompt_Execute TXT_DICTATION_UNAVAILABLE, 0, 0, false
  FINISHED
)");
}

TEST_F(ActivationButton, listensAgainWhenNoTextWasHeard)
{
    // No slot is filled before this run, so there is no text to process. What the dialog does
    // after going back to PRE_ACTION is left open.
    const std::string done = run(dialog::Event_ActivationButtonCID, PROCESS_SLOTINPUT);
    EXPECT_TRUE(done.starts_with("\n  -> Event_ActivationButtonCID PRE_ACTION\n")) << done;
}

// The first case is the one that reads out. The other two change either the screen or its parent,
// and each change alone is enough to end the dialog. The display is updated in all three.
TEST_F(ActivationButton, readsOutTheTextForAMessageFromAList)
{
    const struct
    {
        int screen, parent;
        const char* ends;
    } cases[] = {
        {1838, HMI_GC_SMS_LIST, "\n  -> Com_Dictate_ReadOut_LastDictation PRE_ACTION\n"},
        {1841, HMI_GC_SMS_LIST, "\n  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, false\n  FINISHED\n"},
        {1838, HMI_GC_SMS, "\n  System_Prompt_Execute TXT_SHORT_ACK, 0, 0, false\n  FINISHED\n"},
    };
    for (const auto& [screen, parent, ends] : cases)
    {
        unit.screen = screen;
        unit.parentScreens = {parent};
        const std::string done = run(dialog::Event_ActivationButtonCID, PROCESS_SLOTINPUT, FB_WAIT_FOR_CONTEXT);
        EXPECT_NE(done.find("\n  Com_Dictation_UpdateHMI\n"), std::string::npos) << done;
        EXPECT_TRUE(done.ends_with(ends)) << done;
    }
}

// POST_ACTION without a screen set stands for a state that the dialog has no answer to. It clears
// the voice pad, leaves a trace and then listens as at the top level instead of ending.
TEST_F(ActivationButton, listensForTopLevelCommandsWhereItMeansNothing)
{
    unit.variants[res_Speech_Backend_Available] = unit.variants[res_Speech_POI_Slot_ActiveOnTOPLEVEL] = 1;
    EXPECT_EQ(run(dialog::Event_ActivationButtonCID, POST_ACTION), R"(
  System_VoicePad_Text_Set 0, 0, 0, 0, 0, 0
  -> TRACE
  System_Trace_Text_Set "HMI State of activation button not handled in dialog."
  -> TOPLEVEL_COMMANDS
  -> START_PROMPT
  System_Prompt_Execute TXT_GENERIC_START, 0, 0, false
  -> LISTEN
  listens for TOPLEVEL 100, BASIC_COMMANDS 50, NAVIGATION_POI_SEARCH 100
    Phone_TriggerCall -> Com_Contacts_Call PRE_ACTION
    help TXT_HELP_TOPLEVEL_1, TXT_HELP_TOPLEVEL_2, TXT_HELP_TOPLEVEL_3
)");
}
