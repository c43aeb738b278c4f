/*
 * Turns status numbers of devices and discs into texts for the driver, and uses the table
 * searchableSources to build the answers that name a source and the request that opens a view.
 */
#include "media.h"

namespace Speech
{
TextId problemOfDevice(int status)
{
    switch (status)
    {
        case 12: return TXT_SHORT_ACK;
        case 13: return TXT_USB_STATUS_13;
        case 14: return TXT_USB_STATUS_14;
        case RESULT_OTHER_PORT: return TXT_USB_STATUS_15;
        case 37: return TXT_NO_MUSIC_STORED;
        case 39: return TXT_USB_STATUS_39;
        case 40: return TXT_USB_STATUS_40;
        // An empty TextId reports no known problem; CHECK_STATUS_ then leaves the result to
        // CHECK().
        default: return {};
    }
}

TextId problemOfCd(int status)
{
    switch (status)
    {
        case 16: return TXT_CD_STATUS_16;
        case RESULT_NO_DRIVE: return TXT_CD_STATUS_17;
        case 18: return TXT_CD_STATUS_18;
        case 19: return TXT_CD_STATUS_19;
        case 20: return TXT_CD_STATUS_20;
        default: return {};
    }
}

Listening mediaCommands(TextId help)
{
    return {
        .groups = {{group::ENT_MULTIMEDIA, 100}, {group::BASIC_COMMANDS, 50}},
        .help = {{1, help}},
    };
}

Listening answersNamingSource()
{
    Listening question = mediaCommands(TXT_HELP_MUSIC);
    // A new row in the table becomes an answer by itself, but its takenBy block also has to be
    // added to MEDIA_SOURCE_BLOCKS.
    for (const SearchableSource& source : searchableSources)
        question.intents.push_back({source.answer, {dialog::current, PROCESS_SLOTINPUT, source.takenBy}});
    return question;
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::openView(const MusicButton& view) const
{
    // With SOURCE_USB in the slot, GENRES gives button 2215 on HMI_GC_USB_SEARCH. SOURCE_AUX is
    // not in the table, so it falls back to the collection and button 584.
    const SearchableSource& source = searchedSource(number(SLOT_MEDIA_SOURCE));
    return makeRequest(request::HMI_GraphicalContext_Execute, source.searchScreen, view.on(source.source), 0);
}
} // namespace Speech
