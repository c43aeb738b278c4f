// What has failed is not said to be done, even if error handling lets the dialog go on.

#include "dialogs.h"
#include "headunit/conversation.h"

using namespace Speech;

namespace
{
// Every row is played on its own: the screen is set, the row's request gets code 40 as its answer,
// and the dialog is run from the given state and block. Two things must hold afterwards. The
// record has to tell the failure, and the prepared answers have to be used up, so that a row whose
// dialog does not send its request fails here instead of passing for the wrong reason.
TEST_F(Dialogs, whatHasFailedIsNotSaidToBeDone)
{
    // The loop below unpacks the rows by position, not by name. A new field has to be added in the
    // same place in both, and before times, because most rows leave the last value out.
    const struct
    {
        dialog::Id dialog;
        DialogState state;
        // Plain unsigned because the rows mix the shared FB_ values with those of a single dialog,
        // such as block::Com_Dictate_ShowMenu::PRESS.
        unsigned block;
        int screen;
        request::Name request;
        // Rows without a sixth value get 1. The two rows that delete dictated text give 2, so both
        // of their HMI_GraphicalContext_Execute requests fail.
        int times = 1; // with a popup in between, which does not come up either
    } cases[] = {
        {dialog::Com_Dictate_MessageSend, DEFAULT, 0, HMI_GC_SMS, request::HMI_GraphicalContext_Execute},
        {dialog::Com_MessageDelete, PRE_ACTION, FB_DELETE_POPUP_CONFIRM, HMI_GC_DELETE_POPUP,
         request::HMI_GraphicalContext_Execute},
        {dialog::VoZ_Connections_Bluetooth_Delete_Device_Before_Adding_New, POST_ACTION, 0, HMI_GC_DEVICE_LIST,
         request::HMI_GraphicalContext_Execute},
        {dialog::Tvn_Logbook_DeleteAllData, POST_ACTION, 0, HMI_GC_MAP, request::HMI_GraphicalContext_Execute},
        {dialog::Nav_SaveMemopoint, DEFAULT, 0, HMI_GC_DESTINATION_DETAILS, request::HMI_GraphicalContext_Execute},
        {dialog::Nav_RouteGuidanceOff, DEFAULT, 0, HMI_GC_MAP, request::Nav_Map_Guidance_StartStop},
        {dialog::Nav_Address_DestAmbiguous, POST_ACTION, 0, HMI_GC_DEST_AMBIGUOUS, request::HMI_GraphicalContext_Execute},
        {dialog::Ent_StoreStation, POST_ACTION, 0, HMI_GC_FM, request::Ent_Presets_Position_Save},
        {dialog::Com_Relations_Reset_All, DEFAULT, 0, HMI_GC_CONTACTS, request::Com_Contacts_Relation_Reset_All},
        {dialog::Com_Dictate_Text, PRE_ACTION, 0, HMI_GC_DICTATION, request::Com_Dictation_Body_Add},
        {dialog::Com_Dictate_Subject, PRE_ACTION, 0, HMI_GC_DICTATION, request::Com_Dictation_Subject_Add},
        {dialog::Com_Dictate_WordDelete, DEFAULT, 0, HMI_GC_DICTATION, request::Com_Dictation_WordDelete},
        {dialog::Com_Dictate_WordSubstitute, DEFAULT, 0, HMI_GC_DICTATION, request::Com_Dictation_WordReplace},
        {dialog::Com_Dictate_Insert, DEFAULT, 0, HMI_GC_DICTATION, request::Com_Dictation_InsertWordBeforeOrAfterWord},
        {dialog::Com_Dictate_InsertAtBeginningOrEnd, DEFAULT, 0, HMI_GC_DICTATION,
         request::Com_Dictation_InsertAtBeginningOrEnd},
        {dialog::Com_Dictate_PunctuationInsert, DEFAULT, 0, HMI_GC_DICTATION, request::Com_Dictation_PunctuationInsert},
        {dialog::Com_Dictate_DeleteAll, DEFAULT, 0, HMI_GC_DICTATION, request::HMI_GraphicalContext_Execute, 2},
        {dialog::Com_Dictate_Delete_LastDictation, DEFAULT, 0, HMI_GC_DICTATION, request::HMI_GraphicalContext_Execute, 2},
        {dialog::Com_Dictate_NewMessage, DEFAULT, 0, HMI_GC_SMS_LIST, request::HMI_GraphicalContext_Execute},
        {dialog::Com_Dictate_NewMessage, PRE_ACTION, FB_POPUP_CONFIRMED, HMI_GC_DELETE_POPUP,
         request::HMI_GraphicalContext_Execute},
        {dialog::Com_Dictate_ShowMenu, POST_ACTION, block::Com_Dictate_ShowMenu::PRESS, HMI_GC_SMS_LIST,
         request::HMI_GraphicalContext_Execute},
        {dialog::Com_Message_Reply, DEFAULT, 0, HMI_GC_SMS_THREAD, request::HMI_GraphicalContext_Execute},
        {dialog::Com_Message_Forward, DEFAULT, 0, HMI_GC_SMS_THREAD, request::HMI_GraphicalContext_Execute},
        {dialog::Com_Contacts_SelectNumber_ForSMS, POST_ACTION, 0, HMI_GC_MESSAGE_PHONE_LIST,
         request::Com_Contacts_PhoneList_SelectEntry},
        {dialog::Com_Message_Skip, DEFAULT, 0, HMI_GC_SMS_LIST, request::Com_Message_Skip},
        {dialog::Com_Message_MarkAsUnread, PRE_ACTION, 0, HMI_GC_EMAIL_DETAILS, request::HMI_GraphicalContext_Execute},
        {dialog::Com_Message_StoreAsContact, PRE_ACTION, 0, HMI_GC_SMS_THREAD, request::HMI_GraphicalContext_Execute},
        {dialog::Com_Meeting_Reminder, DEFAULT, 0, HMI_GC_MEETING_REMINDER, request::HMI_GraphicalContext_Execute},
        {dialog::Ent_CD_Save, DEFAULT, 0, HMI_GC_CD, request::Ent_CD_Save},
        {dialog::Ent_CD_Save, DEFAULT, FB_CD_SAVE_BUTTON_PRESS, HMI_GC_CD, request::HMI_GraphicalContext_Execute},
        {dialog::Ent_CDSave_Cancel, DEFAULT, 0, HMI_GC_CD, request::Ent_SaveCD_Abort},
        {dialog::Ent_MusicImport_Start, DEFAULT, 0, HMI_GC_USB, request::HMI_GraphicalContext_Execute},
        {dialog::Ent_MusicImport_Abort, DEFAULT, 0, HMI_GC_USB, request::HMI_GraphicalContext_Execute},
    };
    // Variants, codings and the free text are set once for the whole table, not per row. A new row
    // that needs another value has to set it in the loop, and the rows after it would then see
    // that value too.
    unit.variants[res_CD_SAVING_RUNNING] = unit.variants[res_ENT_MC_USB_BACKUP_IMPORT_RUNNING] = 1;
    unit.codings = {CODING_OFFICE, CODING_NEW_MESSAGES};
    unit.setStateSlot(SLOT_FREE_TEXT, {{"I am late"}});
    for (const auto& [dialog, state, block, screen, request, times] : cases)
    {
        unit.screen = screen;
        // One failing answer is prepared for each time the request is expected. With times = 2 and
        // only one answer, the second request would not be covered by the failure.
        for (int i = 0; i < times; ++i) unit.answer(request, {.code = 40});
        // Answers by the name of the request. The button check gets true twice, so that the dialog
        // goes on to the request that is meant to fail. For other names nullopt says that nothing
        // is improvised.
        unit.improvise = [](const std::string& asked) -> std::optional<headunit::Answer>
        {
            if (asked != "HMI_Check_Button_Visible_And_Enabled") return std::nullopt;
            return headunit::Answer{.results = {true, true}};
        };
        // The name of the dialog is printed because the line number is the same for all rows.
        // Com_Dictate_NewMessage and Ent_CD_Save stand in the table twice, so for them the name
        // alone does not tell which row has failed.
        EXPECT_TRUE(toldFailure(run(dialog, state, block))) << headunit::nameOf(headunit::Kind::dialog, dialog);
        EXPECT_FALSE(unit.unaskedAnswer());
    }
}

// Nor does the dialog build on it: the driver's next word, or his last one, would mean something else.
TEST(AFailure, endsWhatBuildsOnIt)
{
    // These rows are text because they are pasted into a script. The second row, for example,
    // becomes "screen HMI_GC_CALL_LIST", "answer Com_Call_SetFilter ! 40" and "driver says
    // Phone_MissedCalls".
    const struct
    {
        // The screen has to be a std::string: it is the first thing added to a literal below, and
        // two character pointers cannot be added.
        std::string request, screen, command;
        // What would show that the dialog went on as if the request had succeeded: it listens,
        // enters a following dialog or speaks the text of success.
        const char* unwanted;
    } cases[] = {
        // a list to choose from: prepared, filtered, opened
        {"Com_Contacts_PrepareNBestList", "HMI_GC_MAP", "Phone_DialByContact SLOT_RECOG_CONTACT 7 8", "listens"},
        {"Com_Call_SetFilter", "HMI_GC_CALL_LIST", "Phone_MissedCalls", "listens"},
        {"HMI_GraphicalContext_Execute", "HMI_GC_ADD_DESTINATION", "Nav_LastDestinations", "listens"},
        // the chosen line
        {"Nav_AddressInput_ECEUS_SelectEntry", "HMI_GC_MAP", "Nav_EnterCitySlot SLOT_CITY_MAIN Ulm", "Nav_EnterStreet"},
        {"HMI_GraphicalContext_Execute", "HMI_GC_MEMO_POINTS", "Gen_SelectEntryByLineNumberMediumSlot", "Nav_Finespec"},
        // what is edited: emptied, opened
        {"Com_DialNumber_DeleteNumber", "HMI_GC_DIAL_PAD", "Phone_DialNumber SLOT_RECOG_DIGITS 77", "AddNumberToSpeller"},
        {"HMI_GraphicalContext_Execute", "HMI_GC_EMAIL", "Mes_AddSubjectToMessage", "Com_Dict"},
        // what he relies on
        {"Nav_SkipDestination", "HMI_GC_MAP", "Nav_SkipDestination", "TXT_DESTINATION_SKIPPED"},
        {"HMI_GraphicalContext_Execute", "HMI_GC_DELETE_POPUP", "Gen_Cancel", "TXT_CANCEL"},
    };
    for (const auto& [request, screen, command, unwanted] : cases)
    {
        // The order of the script matters. Codings, guidance status and screen come before
        // push-to-talk, and the failing answer comes after it, directly before the command that is
        // to run into it.
        const std::string played = headunit::play(
            "coding CODING_PHONE\ncoding CODING_NAVIGATION\ncoding CODING_NAV_REGION_ECEUS\ncoding CODING_OFFICE\n"
            "coding CODING_NEW_MESSAGES\nstatus res_NAVI_GUIDANCE_IS_ACTIVE 1\nscreen " +
            screen + "\ndriver presses push-to-talk\nanswer " + request + " ! 40\ndriver says " + command + "\n");
        // Only what follows the last failure counts, since the unwanted text may rightly stand
        // before it. If the record holds no " ! 40" at the end of a line, rfind gives npos and
        // substr throws, so the test cannot pass without a failure.
        const std::string after = played.substr(played.rfind(" ! 40\n"));
        EXPECT_NE(after.find("TXT_NOT_POSSIBLE_NOW"), std::string::npos) << played;
        EXPECT_EQ(after.find(unwanted), std::string::npos) << played;
    }
}

// What does not matter to the driver is not told as a failure of what has succeeded.
TEST_F(Dialogs, aCallThatRunsIsNotSpokenInto)
{
    for (const auto request : {request::HMI_ShowTalkingHeadInKombi, request::HMI_GraphicalContext_Get})
    {
        // Code 2 instead of the 40 used above. The test is about silence: the request fails, yet
        // the apology must be missing, and line by line the prepared answer must still have been
        // asked for.
        unit.answer(request, {.code = 2});
        EXPECT_FALSE(has("TXT_NOT_POSSIBLE_NOW", run(dialog::Com_DialNumber_Call, POST_ACTION)));
        EXPECT_FALSE(unit.unaskedAnswer());
    }
}

// "OK" where nothing has been done: the third message on the list, a call while a contact gets a number.
TEST_F(Dialogs, nothingIsNotAcknowledged)
{
    // The line number has to be in the slots of Com_Messages before the dialog runs. The second
    // check needs no slot, as its block is given directly.
    unit.slotsOf(dialog::Com_Messages).setSlot(SLOT_RECOG_LINE_NUMBER, {{"3"}});
    EXPECT_FALSE(has("TXT_SHORT_ACK", run(dialog::Com_Messages, DEFAULT)));
    EXPECT_FALSE(has("TXT_SHORT_ACK", run(dialog::Com_Contacts_AddNumber_FromSpeller, DEFAULT,
                                          block::Com_Contacts_AddNumber_FromSpeller::CALL_HEARD)));
}
} // namespace
