#pragma once
#include "contacts.h"

// Which of a contact's numbers is meant? The driver is asked for its type if the contact has several, or chooses from the
// list: by the line, by the type, or by how the number begins or ends.
//
// A dialog gives these blocks of DEFAULT to CDLGSTATE_DEFAULT::askForNumber:
//
//     BLOCK(ASK_FOR_NUMBER_BLOCKS) SHARED(askForNumber, m_numbers);
//
// FB_NUMBER_TYPE_TEXTS asks for the type, FB_NUMBER_LIST_TEXTS for a line among the numbers of SLOT_NUMBER_TYPE, and
// FB_NUMBER_LIST_PROMPT for a line among all. FB_NUMBER_PURPOSE_SET and FB_NUMBER_LIST_LISTEN only listen. The dialog keeps
// for itself what it decides: FB_SELECT_BY_LINE_NUMBER takes the line, PROCESS_SLOTINPUT the type.
//
// SLOT_NUMBER_TYPE, SLOT_NUMBER_PREFIX and SLOT_NUMBER_SUFFIX say at any time what the list on display is narrowed to: a
// line of it is a line among those numbers.
#define ASK_FOR_NUMBER_BLOCKS                                                                                               \
    FB_NUMBER_LIST_TEXTS, FB_NUMBER_TYPE_PROMPT, FB_NUMBER_LIST_PROMPT, FB_NUMBER_LIST_LISTEN, FB_NUMBER_TYPE_TEXTS,        \
        FB_NUMBER_PURPOSE_SET

namespace Speech
{
constexpr int NUMBER_TYPES = 4;
constexpr bool isNumberType(int type) { return type > 0 && type <= NUMBER_TYPES; }

struct NumberChoice
{
    ContactPurpose purpose; // calling or message

    int count = 0;                     // the numbers that the last filter has left
    int ofType[NUMBER_TYPES + 1] = {}; // by type, from 1

    int of(int type) const { return isNumberType(type) ? ofType[type] : 0; }
    bool has(int type) const { return of(type) > 0; }
    // The type of all the numbers; 0 if there are several types, or none.
    int onlyType() const;
};
} // namespace Speech

// Narrows the list to a type, and to what was said of the number's beginning and end.
#define FILTER_NUMBERS(type)                                                                                                \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK(Com_Contacts_NBest_PhoneList_FilterType, HMI_GC_PHONE_LIST, int(type), text(SLOT_NUMBER_PREFIX),                \
            text(SLOT_NUMBER_SUFFIX));                                                                                      \
        CHECK_SHOWN_CONTACT();                                                                                              \
    } while (false)

#define COUNT_NUMBERS(numbers)                                                                                              \
    do                                                                                                                      \
    {                                                                                                                       \
        ASK_FOR((numbers.count, numbers.ofType[2], numbers.ofType[3], numbers.ofType[4], numbers.ofType[1]),                \
                Com_Contacts_NBest_PhoneList_PhoneNumberCounts_Get);                                                        \
        CHECK_SHOWN_CONTACT();                                                                                              \
    } while (false)

// Takes the line that was said, unless the list on display is shorter.
#define TAKE_NUMBER_LINE(numbers)                                                                                           \
    do                                                                                                                      \
    {                                                                                                                       \
        copy(count(SLOT_RECOG_LINE_NUMBER) ? SLOT_RECOG_LINE_NUMBER : SLOT_RECOG_NUMBER_LINE, SLOT_NUMBER_LINE);            \
        clear(SLOT_RECOG_LINE_NUMBER, SLOT_RECOG_NUMBER_LINE);                                                              \
        FILTER_NUMBERS(number(SLOT_NUMBER_TYPE));                                                                           \
        COUNT_NUMBERS(numbers);                                                                                             \
        if (number(SLOT_NUMBER_LINE) > numbers.count)                                                                       \
        {                                                                                                                   \
            clear(SLOT_RECOG_NUMBER_PREFIX, SLOT_RECOG_NUMBER_SUFFIX);                                                      \
            PROMPT(TXT_NO_SUCH_NUMBER);                                                                                     \
            return again(FB_NUMBER_LIST_LISTEN);                                                                            \
        }                                                                                                                   \
    } while (false)

// Push-to-talk on a list of numbers: what was said about the numbers of one contact says nothing about those of another.
#define TAKE_CONTACT_OF_LIST()                                                                                              \
    do                                                                                                                      \
    {                                                                                                                       \
        static int before;                                                                                                  \
        before = number(SLOT_CONTACT);                                                                                      \
        TAKE_SELECTED_CONTACT();                                                                                            \
        if (number(SLOT_CONTACT) != before) forgetNumberSaid();                                                             \
    } while (false)

// Shows all numbers of the contact again, as the contact search does.
#define LIST_CONTACT_AGAIN()                                                                                                \
    do                                                                                                                      \
    {                                                                                                                       \
        if (!number(SLOT_RECOG_CONTACT))                                                                                    \
        {                                                                                                                   \
            copy(SLOT_CONTACT, SLOT_RECOG_CONTACT);                                                                         \
            copy(SLOT_CONTACT_NAME, SLOT_RECOG_CONTACT_NAME);                                                               \
        }                                                                                                                   \
        LIST_CONTACTS(HMI_GC_CALL_CONTACT_LIST);                                                                            \
        clear(SLOT_RECOG_CONTACT, SLOT_RECOG_CONTACT_NAME);                                                                 \
    } while (false)
