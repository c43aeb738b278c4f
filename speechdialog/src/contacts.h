#pragma once
#include "CDLGSTATE_DEFAULT.h"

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
} // namespace Speech
