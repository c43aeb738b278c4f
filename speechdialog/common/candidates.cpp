/*
 * Leads the driver from the best candidate to the whole list, block by block. The first question
 * is answered with yes, no, a name or a line; "no" opens the list unless the dialog has set
 * another target. A name or a line ends in `all.index`, which the dialog's own
 * FB_NBEST_TAKE_INDEXED then reads, while "yes" goes straight to its FB_SINGLE_CANDIDATE_TAKE.
 * `Candidates` belongs to the dialog and holds the state between the blocks, so `count` and
 * `offered` have to be filled before the first question.
 */
#include "candidates.h"

namespace Speech
{
TextId nextPageOrCorrect(int count)
{
    constexpr int linesOnAPage = 5;
    // Five entries propose a correction, six the next page. An unknown count of 0 proposes a
    // correction too.
    return count > linesOnAPage ? TXT_PAD_NEXT_PAGE : TXT_PAD_CORRECT;
}

void CDLGSTATE_DEFAULT::expectCorrection(const Candidates& all)
{
    // Without a target of its own, "correct" leads to the same block as "new entry", just as in
    // the two listening blocks below.
    expect({.intents = {{intent::Gen_Correct, all.correct.value_or(again(all.correction))}}});
}

CSpeechDlgCmd CDLGSTATE_DEFAULT::chooseCandidate(unsigned short& step, EFunctionBlocks block, unsigned short hostSteps,
                                                 Candidates& all)
{
    FLOW(step, hostSteps)
    {
        BLOCK(FB_NBEST_VOICEPAD_TEXTS, FB_RESULT_VOICEPAD_TEXTS)
        {
            // One draw proposes "yes" here; the other moves on to texts that depend on the length
            // of the list. Both end at the question.
            if (draw(2) == 1)
            {
                VOICE_PAD(TXT_PAD_YES, TXT_PAD_CORRECT, TXT_PAD_SELECT_LINE);
                return again(all.question);
            }
            return again(FB_SINGLE_CANDIDATE_TEXTS);
        }
        BLOCK(FB_SINGLE_CANDIDATE_TEXTS)
        {
            VOICE_PAD(TXT_PAD_SELECT_LINE, nextPageOrCorrect(all.count));
            return again(all.question);
        }
        BLOCK(FB_SINGLE_CANDIDATE_QUESTION)
        {
            // A screen of 0 leaves the display as it is.
            if (all.screen) REQUEST(HMI_GraphicalContext_Set, all.screen, 0, 0);
            PROMPT_AS(all.spokenAs, TXT_SINGLE_CANDIDATE_QUESTION, "sds_entry_one", all.offered);
            return again(FB_SINGLE_CANDIDATE_LISTEN);
        }
        BLOCK(FB_SINGLE_CANDIDATE_LISTEN)
        {
            Listening answers{
                .intents = {{intent::Gen_Correct, all.correct.value_or(again(all.correction))},
                            {intent::Gen_NewEntry, again(all.correction)},
                            {intent::Gen_Confirm, again(FB_SINGLE_CANDIDATE_TAKE)},
                            {intent::Gen_Negate, all.rejected.value_or(again(FB_NBEST_TEXTS))},
                            {intent::Gen_SelectNbestEntry, again(FB_NBEST_TAKE_NAMED)},
                            {LINE_NUMBER_MEDIUM, again(FB_NBEST_LINE_NUMBER)}},
                .search = all.search,
                .groups = {{group::NBEST_LIST, 100},
                           {group::BASIC_COMMANDS, 50},
                           {group::ENT_ONESHOT_MUSIC_SEARCH_RECTIFICATION, 1, all.search == Search::music}},
                .help = {{1, TXT_HELP_NBEST_2}},
            };
            // The intent joins the others only where the dialog has a target for it; an empty
            // `play` must not be dereferenced.
            if (all.play) answers.intents.push_back({intent::Ent_PlayMusic, *all.play});
            return listen(answers);
        }
        BLOCK(FB_NBEST_TEXTS)
        {
            VOICE_PAD(TXT_PAD_SELECT_LINE, draw(2) == 2 ? nextPageOrCorrect(all.count) : TXT_PAD_CORRECT);
            PROMPT(flag(dyn_SpeechLanguage_CN) ? all.questionInChinese : TXT_NBEST_QUESTION);
            return again(FB_NBEST_LISTEN);
        }
        BLOCK(FB_NBEST_LISTEN)
        {
            Listening answers{
                .intents = {{intent::Gen_Correct, all.correct.value_or(again(all.correction))},
                            {intent::Gen_NewEntry, again(all.correction)},
                            {intent::Gen_SelectEntryByName, again(FB_NBEST_TAKE_NAMED)},
                            {LINE_NUMBER_MEDIUM, again(FB_NBEST_LINE_NUMBER)}},
                .search = all.search,
                .groups = {{group::SELECT_NBEST_ENTRY, 100}, {group::BASIC_COMMANDS, 50}},
                .help = {{1, TXT_HELP_NBEST_1}},
            };
            if (all.play) answers.intents.push_back({intent::Ent_PlayMusic, *all.play});
            return listen(answers);
        }
        BLOCK(FB_NBEST_TAKE_NAMED)
        {
            // Lines count from 1, so an entry id of 0 is taken as the first candidate.
            all.index = std::max(1, number(SLOT_RECOG_ENTRY_ID));
            return again(FB_NBEST_TAKE_INDEXED);
        }
        BLOCK(FB_NBEST_LINE_NUMBER)
        {
            all.index = takeLineNumber();
            // Where the dialog names a slot, its current content decides the count; otherwise the
            // dialog's own number stands.
            if (all.heard) all.count = count(*all.heard);
            if (!all.count || all.index <= all.count)
            {
                all.index = std::max(1, all.index); // "line" alone means the first one
                return again(FB_NBEST_TAKE_INDEXED);
            }
            PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", all.count);
            return again(FB_NBEST_TEXTS);
        }
    }
}
} // namespace Speech
