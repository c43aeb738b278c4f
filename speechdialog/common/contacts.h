#pragma once
#include "candidates.h"

// Looking for a contact takes two words, and the search comes back by what it was for:
//
//     searchContactFor(ContactPurpose::calling);
//     return searchHeardContact();
//
// Without a purpose of its own, a search ends by showing the contact.
namespace Speech
{
enum class ContactPurpose
{
    showing,
    calling,
    navigating,
    message, // with a list of recipients of its own: the dialog sets SLOT_LIST_SCREEN
    relation,
};

enum NumberType : int
{
    ALL_NUMBER_TYPES = 0,
    WORK_NUMBER = 1,
};
enum AddressType : int
{
    ALL_ADDRESS_TYPES = 0,
    WORK_ADDRESS = 1,
    HOME_ADDRESS = 2,
};
// What a request about a contact can answer
enum : int
{
    RESULT_NO_CONTACT = 6,
    RESULT_NO_SUCH_ENTRY = 45, // it has no such number or address
};
constexpr int MOST_ADDRESSES = 2; // of a contact
constexpr int RELATION_OFFICE = 14;

// Whether the screen tells which contact is selected.
constexpr bool showsContact(int screen) { return screen == HMI_GC_CONTACT_DETAILS || screen == HMI_GC_PHONE_LIST; }

// Whether it lists those that were heard.
constexpr bool listsContacts(int screen)
{
    return screen == HMI_GC_CONTACT_LIST || screen == HMI_GC_CALL_CONTACT_LIST || screen == HMI_GC_SMS_CONTACT_LIST ||
           screen == HMI_GC_EMAIL_CONTACT_LIST || screen == HMI_GC_CONTACT_CANDIDATES;
}

// The name that the words below keep from one request to the next; nobody else reads it. A static Text of their own would
// not be constructed yet where a call goes on behind it.
inline Text& contactName_()
{
    static Text name;
    return name;
}

// A contact as it is spoken in the midst of other words
inline Text spoken(const Text& contact) { return Types::Utilities::AddPromptTags(contact, SPOKEN_CONTACT); }

// Once the recipient is found, the message is next. It is read out while the driver must not look at it.
inline CSpeechDlgCmd onToMessage()
{
    if (status(res_IsSpeedlockRestrictionApplied) || status(res_IsAutoReadoutEnabled))
        return {dialog::Com_Dictate_ReadOut_LastDictation, PRE_ACTION, FB_ENTRY};
    return {dialog::Com_Dictate_Message, DEFAULT, FB_ENTRY};
}
} // namespace Speech

// After a request about what the screen shows of a contact: it may be gone.
#define CHECK_SHOWN_CONTACT()                                                                                               \
    do                                                                                                                      \
    {                                                                                                                       \
        if (resultCode() == RESULT_NO_CONTACT) CLOSE(TXT_CONTACT_RESULT_6);                                                 \
        CHECK();                                                                                                            \
    } while (false)

// After a request about a contact: it may be gone, or have no such entry.
#define CHECK_CONTACT()                                                                                                     \
    do                                                                                                                      \
    {                                                                                                                       \
        if (resultCode() == RESULT_NO_SUCH_ENTRY) CLOSE(TXT_CONTACT_RESULT_45);                                             \
        CHECK_SHOWN_CONTACT();                                                                                              \
    } while (false)

// FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));
#define FETCH_CONTACT(results, ...)                                                                                         \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK_FOR(results, __VA_ARGS__);                                                                                      \
        CHECK_CONTACT();                                                                                                    \
    } while (false)

// The driver's own card. Without one, nobody else is taken for him.
#define FETCH_OWN_CARD(card)                                                                                                \
    do                                                                                                                      \
    {                                                                                                                       \
        FETCH_CONTACT((card), Com_Contacts_Home_GetContactID);                                                              \
        if (!card) CLOSE(TXT_CONTACT_RESULT_6);                                                                             \
    } while (false)

#define SHOW_CONTACT(...)                                                                                                   \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(Com_Contacts_ShowDetails, number(SLOT_CONTACT) __VA_OPT__(, ) __VA_ARGS__);                                     \
        CHECK_CONTACT();                                                                                                    \
    } while (false)

// Shows the contacts that were heard as a list.
#define LIST_CONTACTS(list)                                                                                                 \
    do                                                                                                                      \
    {                                                                                                                       \
        REQUEST(Com_Contacts_PrepareNBestList, list);                                                                       \
        KEEP(SLOT_RECOG_CONTACT, list);                                                                                     \
    } while (false)

// Goes on with the contact that the driver has selected on the screen.
#define TAKE_SELECTED_CONTACT()                                                                                             \
    do                                                                                                                      \
    {                                                                                                                       \
        static unsigned selected;                                                                                           \
        ASK_FOR((selected, contactName_()), Com_Contacts_GetCurrentlySelectedContact);                                      \
        CHECK_SHOWN_CONTACT();                                                                                              \
        set(SLOT_CONTACT, int(selected));                                                                                   \
        set(SLOT_CONTACT_NAME, contactName_());                                                                             \
    } while (false)

// "Home" and "office" can be names as well. If the recogniser has heard a contact with this intent, the dialog of the intent
// takes it.
#define PREFER_CONTACT(heard, intent, dialog)                                                                               \
    do                                                                                                                      \
    {                                                                                                                       \
        FETCH((heard), System_WasIntentRecognized, intent);                                                                 \
        if (heard)                                                                                                          \
        {                                                                                                                   \
            clear(SLOT_RECOG_CONTACT);                                                                                      \
            REQUEST(System_ActivateRecogSlotsForIntent, intent);                                                            \
            if (number(SLOT_RECOG_CONTACT)) return to(dialog, ENTERED_BY_INTENT, FB_ACTIVATE_RECOG_SLOTS);                  \
        }                                                                                                                   \
    } while (false)

// "Home" can be the driver's own card as well as a contact of that name. If the recogniser has heard both intents, the card
// joins the contacts. `isOwnCard` tells whether there is no other among them.
#define ADD_OWN_CARD(isOwnCard, homeIntent, contactIntent)                                                                  \
    do                                                                                                                      \
    {                                                                                                                       \
        static int card;                                                                                                    \
        static bool homeHeard;                                                                                              \
        FETCH((card), Com_Contacts_Home_GetContactID);                                                                      \
        FETCH((homeHeard), System_WasIntentRecognized, homeIntent);                                                         \
        if (homeHeard && card)                                                                                              \
        {                                                                                                                   \
            REQUEST(System_Intent_RecogSlotValue_Add, contactIntent, SLOT_RECOG_CONTACT, card);                             \
            FETCH_CONTACT((contactName_()), Com_Contacts_GetContactName, card);                                             \
            REQUEST(System_Intent_RecogSlotValue_Add, contactIntent, SLOT_RECOG_CONTACT_TEXT,                               \
                    Database::getRecogMasterFromSID(phrase::Nav_ShowHomeaddress));                                          \
            REQUEST(System_Intent_RecogSlotValue_Add, contactIntent, SLOT_RECOG_CONTACT_WORDS, contactName_());             \
            REQUEST(System_ActivateRecogSlotsForIntent, contactIntent);                                                     \
        }                                                                                                                   \
        isOwnCard = card && count(SLOT_RECOG_CONTACT) == 1 && number(SLOT_RECOG_CONTACT) == card;                           \
    } while (false)

// Says whom the driver has chosen, unless he was told before. `name` takes the name.
#define ANNOUNCE_CONTACT(name)                                                                                              \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!flag(dyn_Contact_already_prompted))                                                                            \
        {                                                                                                                   \
            FETCH_CONTACT((name), Com_Contacts_GetContactName, number(SLOT_CONTACT));                                       \
            if (!(name).empty()) PROMPT_AS(SPOKEN_CONTACT, TXT_ENTRY_CHOSEN, "sds_entry", name);                            \
        }                                                                                                                   \
    } while (false)
