/*
 * Builds what can be heard, and which help is given, on the destination menus, for details of a
 * destination and for journeys. The vehicle's coding switches single groups and texts on or off.
 */
#include "destination_menus.h"

namespace Speech
{
Listening destinationMenu()
{
    const bool variant63 = coded(CODING_SPEECH_VARIANT_63), china = coded(CODING_NAV_REGION_CN_2);
    const bool variant66 = coded(CODING_SPEECH_VARIANT_66), variant68 = coded(CODING_SPEECH_VARIANT_68);
    // The last field of an entry is its condition. With variant 63 alone the plain text drops out
    // and the one for 63 applies; with none of the four codings set only the plain text is left.
    return {
        .groups = {{group::NAVIGATION_ASIA, 100, coded(CODING_NAV_DEST_INPUT)},
                   {group::NAVIGATION_DESTINATION, 100},
                   {group::NAVIGATION, 50},
                   {group::BASIC_COMMANDS, 1}},
        .help = {{1, TXT_HELP_DESTINATION_66, variant66},
                 {1, TXT_HELP_DESTINATION, !variant63 && !china && !variant68 && !variant66},
                 {1, TXT_HELP_DESTINATION_63, !variant68 && (china || (variant63 && !variant66))},
                 {1, TXT_HELP_DESTINATION_68, variant68 && !variant63 && !china && !variant66}},
    };
}

// Hangs on the same coding that adds the Asian group to finespec().
TextId finespecQuestion() { return coded(CODING_NAV_DEST_INPUT) ? TXT_FINESPEC_QUESTION : TXT_FINESPEC_QUESTION_BASIC; }

Listening finespec()
{
    return {
        .groups = {{group::NAVIGATION_FINESPEC, 100},
                   {group::NAVIGATION_ASIA, 1, coded(CODING_NAV_DEST_INPUT)},
                   {group::BASIC_COMMANDS, 50}},
        .help = {{1, TXT_FINESPEC_QUESTION}},
    };
}

Listening journeyCommands()
{
    return {
        .groups = {{group::NAVIGATION, 50}, {group::NAVIGATION_JOURNEYS, 100}},
        .help = {{1, TXT_HELP_JOURNEYS}},
    };
}
} // namespace Speech
