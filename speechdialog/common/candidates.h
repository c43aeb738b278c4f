#pragma once
#include "speechdialog/src/CDLGSTATE_DEFAULT.h"
#include <map>
#include <span>

// Choosing among the candidates that the recogniser has heard. The best one is asked about first; only if it is not meant,
// the driver chooses from the list, by name or by line.
//
// A dialog gives these blocks of its handler to CDLGSTATE_DEFAULT::chooseCandidate, together with the block that its
// candidates come in by (FB_NBEST_VOICEPAD_TEXTS or FB_RESULT_VOICEPAD_TEXTS):
//
//     BLOCK(FB_NBEST_VOICEPAD_TEXTS, CANDIDATE_BLOCKS) SHARED(chooseCandidate, m_cities);
//
// It keeps for itself what it does with a candidate: FB_NBEST_PREPARE counts them and fills `offered`,
// FB_SINGLE_CANDIDATE_TAKE takes the first one, FB_NBEST_TAKE_INDEXED the one at `index`, and `correction` starts again.
#define CANDIDATE_BLOCKS                                                                                                    \
    FB_SINGLE_CANDIDATE_TEXTS, FB_SINGLE_CANDIDATE_QUESTION, FB_SINGLE_CANDIDATE_LISTEN, FB_NBEST_TEXTS, FB_NBEST_LISTEN,   \
        FB_NBEST_TAKE_NAMED, FB_NBEST_LINE_NUMBER

namespace Speech
{
struct Candidates
{
    std::optional<ESlot> heard = {};     // the candidates, best first; without it their count is the host's alone
    EFunctionBlocks correction;          // the block for "correct" and "new entry"
    Search search = Search::none;        // which search they belong to
    std::optional<Target> correct = {};  // where "correct" leads, if elsewhere than "new entry"
    std::optional<Target> rejected = {}; // where "no" leads, if not to the list at once
    std::optional<Target> play = {};     // where "play ..." leads, if it can name one of them
    EFunctionBlocks question = FB_SINGLE_CANDIDATE_QUESTION; // the host's, if it has one of its own
    int screen = 0;                                          // the list, if it has to be shown first
    TextId questionInChinese = TXT_NBEST_QUESTION;           // asks for one of the list

    int count = 0;     // 0: the head unit alone knows the list
    Text offered = {}; // the best one as it is spoken
    int spokenAs = SPOKEN_PLAIN;
    int index = 0; // the one that the driver has chosen, counted from 1
};

// The candidates of a list fill one slot, or several.
constexpr std::span<const ESlot> slotsOf(const ESlot& slot) { return {&slot, 1}; }
constexpr std::span<const ESlot> slotsOf(std::span<const ESlot> slots) { return slots; }

// The list for which the candidates in a slot were kept: its screen, or the dialog that listens there. 0: for none
inline std::map<ESlot, int> keptFor;

// What the voice pad proposes beside a list of so many entries: to turn the page, if there is one to turn.
TextId nextPageOrCorrect(int count);
} // namespace Speech

// Keeps the candidates of a list beyond the recognition, for push-to-talk there. If one slot can't be kept, none counts.
#define KEEP(slots, list)                                                                                                   \
    do                                                                                                                      \
    {                                                                                                                       \
        static unsigned kept_;                                                                                              \
        for (kept_ = 0; kept_ < slotsOf(slots).size(); ++kept_)                                                             \
        {                                                                                                                   \
            keptFor[slotsOf(slots)[kept_]] = int(list);                                                                     \
            TRY(System_Slot_Persistence_Set, slotsOf(slots)[kept_]);                                                        \
            if (resultCode() != RESULT_OK) keptFor.clear();                                                                 \
        }                                                                                                                   \
    } while (false)
// Gets them back, or nothing if those of another list have been kept since.
#define FETCH_KEPT(slots, list)                                                                                             \
    do                                                                                                                      \
    {                                                                                                                       \
        static unsigned kept_;                                                                                              \
        forgetHeard();                                                                                                      \
        if (std::ranges::all_of(slotsOf(slots), [](ESlot slot) { return keptFor[slot] == int(list); }))                     \
            for (kept_ = 0; kept_ < slotsOf(slots).size(); ++kept_)                                                         \
                REQUEST(System_Slot_Persistence_Get, slotsOf(slots)[kept_]);                                                \
    } while (false)
