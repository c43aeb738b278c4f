#include "whole_address.h"

namespace Speech
{
Text spaced(std::initializer_list<Text> parts)
{
    Text all = *parts.begin();
    for (const Text& part : std::span(parts).subspan(1))
        if (!part.empty())
        {
            all += ' ';
            all += part;
        }
    return all;
}

Text inSpokenOrder(const SpokenParts& parts, int language)
{
    const auto& [city, street, housenumber, state] = parts;
    return housenumberFirst(language) ? spaced({housenumber, street, city, state}) : spaced({city, street, housenumber});
}

Listening wholeAddress()
{
    const bool variant66 = coded(CODING_SPEECH_VARIANT_66), variant68 = coded(CODING_SPEECH_VARIANT_68);
    return {
        .groups = {{group::NAVIGATION_ADDRESS, 100}},
        .help = {{1, TXT_SAY_ADDRESS, !variant66 && !variant68},
                 {1, TXT_SAY_ADDRESS_68, variant68},
                 {1, TXT_SAY_ADDRESS_66, variant66}},
    };
}

void setAddressPurpose(EFunctionBlocks block)
{
    if (block == FB_ADDRESS_AS_DESTINATION)
    {
        setFlag(dyn_Nav_OnlinePOI_Call, 0);
        setFlag(dyn_Nav_OnlinePOI_SetasDestination, 1);
        clearFlags(dyn_Nav_OnlinePOI_SetasViaDestination, dyn_Nav_OnlinePOI_Website, dyn_Nav_OnlinePOI_MoreInfo);
    }
    if (block == FB_ADDRESS_PURPOSE_RESET)
    {
        clearFlags(dyn_Com_Contactbook_SetNewRelation, dyn_Com_Contactbook_AskSetRelation,
                   dyn_Com_Contactbook_AskCallContact);
        setFlag(dyn_Com_Contactbook_AskNavigateContact, 1);
        clearFlags(dyn_Com_Contactbook_AskEditContact, dyn_Com_Contactbook_AskMessageReadOut);
    }
}
} // namespace Speech
