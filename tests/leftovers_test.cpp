// What an earlier conversation leaves does not count for the next one.

#include "dialogs.h"
#include "speechdialog/common/vehicle.h"

using namespace Speech;

namespace
{
// What the top level leaves of an earlier conversation, screen by screen.
TEST_F(Dialogs, pushToTalkForgetsEarlierConversations)
{
    constexpr int POPUP = 2065;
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
        {SLOT_STATE_PROVINCE, HMI_GC_DEST_AMBIGUOUS, HMI_GC_DESTINATION_DETAILS},
        {SLOT_POI_CONSTRAINT, 696, HMI_GC_POI_WHERE},
    };
    for (const auto& [slot, staysOn, goesFrom] : slots)
        for (const int screen : {staysOn, goesFrom})
            for (const bool covered : {false, true})
            {
                unit.setStateSlot(slot, {{"7"}});
                unit.screen = covered ? POPUP : screen;
                unit.parentScreens = {screen};
                run(dialog::Event_PTT, DEFAULT);
                EXPECT_EQ(unit.slotsOf(dialog::DEFAULT).getIntValueFromSlotByIndex(slot, 1), screen == staysOn ? 7 : 0)
                    << headunit::nameOf(headunit::Kind::slot, slot) << " on " << screen << (covered ? " below a popup" : "");
            }
}

// Push-to-talk on a list leaves what was said about its contacts. It says nothing about another one.
TEST_F(Dialogs, searchesForgetTheLastContact)
{
    unit.codings = {CODING_PHONE, CODING_NAVIGATION};
    const std::pair<dialog::Id, ESlot> cases[] = {
        {dialog::Com_Contacts_Home_Call_Home, SLOT_NUMBER_TYPE}, // or his own mobile is called
        {dialog::Com_Contacts_Home_Call_Home, SLOT_NUMBER_PREFIX},
        {dialog::Com_Contacts_Navigate, SLOT_ADDRESS_TYPE},
        {dialog::Com_Contacts_Show, SLOT_ADDRESS_TYPE},
        {dialog::Com_Relations_Set, SLOT_RELATION}, // or a contact that is opened by hand gets it
        {dialog::Com_Relations_Set, SLOT_RELATION_PREFIX},
    };
    for (const auto& [dialog, slot] : cases)
    {
        unit.setStateSlot(slot, {{"2"}});
        run(dialog, ENTERED_BY_INTENT);
        EXPECT_EQ(unit.slotsOf(dialog).getIntValueFromSlotByIndex(slot, 1), 0) << int(dialog) << ' ' << int(slot);
    }
}

// Within one interaction, the driver leaves what he is offered for a search that names nothing yet.
TEST_F(Dialogs, searchesDoNotMeetTheCandidatesOfAnother)
{
    unit.parentScreens = {HMI_GC_ENT_MENU};
    unit.audioSource = AUDIO_USB;
    const struct
    {
        intent::Id said;
        std::set<unsigned> has;
        dialog::Id search;
        ESlot offered;
    } cases[] = {
        {intent::Gen_AzSearch, {}, dialog::Ent_MusicSearch, SLOT_RECOG_MEDIA_SOURCE},
        {intent::Nav_ShowAdressbook, {}, dialog::Com_Contacts_Show, SLOT_RECOG_CONTACT},
        {intent::Phone_ShowAllContacts, {CODING_NAV_DEST_INPUT}, dialog::Com_Contacts_Show, SLOT_RECOG_CONTACT},
    };
    for (const auto& [said, has, search, offered] : cases)
    {
        unit.codings = {CODING_NAVIGATION, CODING_CONTACTS};
        unit.codings.insert(has.begin(), has.end());
        unit.slotsOf(search).setSlot(offered, {{"2", "3"}});
        const std::string leads = outcome(hear(said));
        EXPECT_TRUE(leads.starts_with("-> " + headunit::nameOf(headunit::Kind::dialog, search))) << leads;
        EXPECT_EQ(unit.slotsOf(search).getNumberOfItemsInSlot(offered), 0u) << leads;
    }
}

// The driver has looked for somebody else since. From the recipients of a message, he still calls nobody.
TEST_F(Dialogs, listsOfContactsKeepTheirPurpose)
{
    const struct
    {
        int list;
        bool calls, writes;
    } cases[] = {
        {HMI_GC_SMS_CONTACT_LIST, false, true},
        {HMI_GC_EMAIL_CONTACT_LIST, false, true},
        {HMI_GC_CALL_CONTACT_LIST, true, false},
        {HMI_GC_CONTACT_LIST, false, false},
    };
    for (const auto& [list, calls, writes] : cases)
        for (const Flag since : {dyn_Com_Contactbook_AskCallContact, dyn_Com_Contactbook_AskSendMessage})
        {
            unit.variants = {{since, 1}};
            runOn(list, dialog::Com_Contacts_Show, PTT);
            EXPECT_EQ(unit.variants[dyn_Com_Contactbook_AskCallContact], calls) << list;
            EXPECT_EQ(unit.variants[dyn_Com_Contactbook_AskSendMessage], writes) << list;
        }
}

// The text of a message that was given up is not that of the next one, which the driver begins on the list.
TEST_F(Dialogs, newMessagesBeginEmpty)
{
    for (const dialog::Id list : {dialog::Com_Messages_SMS, dialog::Com_Message_Emails})
    {
        unit.setStateSlot(SLOT_FREE_TEXT, {{"I am late"}});
        run(list, DEFAULT, FB_NEW_ITEM_START);
        EXPECT_EQ(unit.slotsOf(list).getNumberOfItemsInSlot(SLOT_FREE_TEXT), 0u);
    }
}
} // namespace
