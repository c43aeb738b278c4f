#pragma once
#include "contacts.h"

// "My sister": the relations that a contact can be tagged with, and the forms of address that go with a last name. Asking
// for one takes a word, PROMPT a text; 0 has none.
namespace Speech
{
constexpr TextId relations[] = {{},
                                TXT_RELATION_1,
                                TXT_RELATION_2,
                                TXT_RELATION_3,
                                TXT_RELATION_4,
                                TXT_RELATION_5,
                                TXT_RELATION_6,
                                TXT_RELATION_7,
                                TXT_RELATION_8,
                                TXT_RELATION_9,
                                TXT_RELATION_10,
                                TXT_RELATION_11,
                                TXT_RELATION_12,
                                TXT_RELATION_13,
                                TXT_RELATION_14};
constexpr TextId prefixForms[] = {{}, TXT_PREFIX_FORM_1, TXT_PREFIX_FORM_2};
constexpr TextId suffixForms[] = {{},
                                  TXT_SUFFIX_FORM_1,
                                  TXT_SUFFIX_FORM_2,
                                  TXT_SUFFIX_FORM_3,
                                  TXT_SUFFIX_FORM_4,
                                  TXT_SUFFIX_FORM_5,
                                  TXT_SUFFIX_FORM_6,
                                  TXT_SUFFIX_FORM_7,
                                  TXT_SUFFIX_FORM_8,
                                  TXT_SUFFIX_FORM_9,
                                  TXT_SUFFIX_FORM_10,
                                  TXT_SUFFIX_FORM_11,
                                  TXT_SUFFIX_FORM_12,
                                  TXT_SUFFIX_FORM_13,
                                  TXT_SUFFIX_FORM_14,
                                  TXT_SUFFIX_FORM_15,
                                  TXT_SUFFIX_FORM_16,
                                  TXT_SUFFIX_FORM_17,
                                  TXT_SUFFIX_FORM_18,
                                  TXT_SUFFIX_FORM_19,
                                  TXT_SUFFIX_FORM_20,
                                  TXT_SUFFIX_FORM_21,
                                  TXT_SUFFIX_FORM_22};

// The text of one of these tables; empty if there is none.
template <std::size_t size>
Text textOf(const TextId (&table)[size], int value)
{
    return value > 0 && value < int(size) ? Database::getText(table[value]) : Text{};
}
// In the midst of other words it has no full stops.
inline Text withoutStops(const Text& text) { return Types::Utilities::StringReplace(text, ".", ""); }
} // namespace Speech

// Asks for a relation. The answer enters the dialog as its command does; `...` are the groups that are heard.
#define ASK_FOR_RELATION(question, helpText, ...)                                                                           \
    do                                                                                                                      \
    {                                                                                                                       \
        PROMPT(question);                                                                                                   \
        return listen({                                                                                                     \
            .intents = {{intent::Phone_SetRelationSlot, to(ENTERED_BY_INTENT)}},                                            \
            .groups = {__VA_ARGS__},                                                                                        \
            .help = {{1, helpText}},                                                                                        \
        });                                                                                                                 \
    } while (false)
