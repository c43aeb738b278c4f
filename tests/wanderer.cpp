// Walks through the dialogs at random: random vehicles, answers, result codes and utterances. Fails on a crash, on a fault
// that the head unit reports (a function block that its target does not know, an unknown request, a flow that goes on for
// ever) and on a handler that does not return.
//
//     wanderer SEED [INTERACTIONS]         as the dialog manager drives them
//     wanderer --calls SEED [CALLS]        handlers called directly, with any block, step and answer

#include "headunit/HeadUnit.h"
#include "headunit/names.h"
#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <iostream>
#include <random>
#include <unistd.h>

using namespace Speech;
using headunit::Answer;
using headunit::HeadUnit;

namespace
{
// Each entry of the table becomes one element, so a dialog added to the table is visited without a
// change here. The arrays below are filled in the same way.
constexpr unsigned dialogs[] = {
#define DIALOG(id, name) id,
#include "vocabulary/dialogs.def"
};
constexpr unsigned intents[] = {
#define INTENT(id, name, target, text) id,
#include "vocabulary/intents.def"
};
constexpr unsigned slots[] = {
#define SLOT(id, name) id,
#include "vocabulary/slots.def"
};
// Holds the blocks listed as FUNCTION_BLOCK. Those that belong to a single dialog are listed as
// DIALOG_BLOCK and are not taken in here.
constexpr unsigned blocks[] = {
#define FUNCTION_BLOCK(id, name) id,
#include "vocabulary/function-blocks.def"
};
// A request enters the list only if its table entry has something after the name; otherwise
// __VA_OPT__ leaves nothing behind.
constexpr const char* answeredRequests[] = {
#define REQUEST_NAME(name, ...) __VA_OPT__(#name, )
#include "vocabulary/requests.def"
};
constexpr int screens[] = {
#define SCREEN_DIALOG(screen, name) screen,
#include "vocabulary/screen-dialogs.def"
};
constexpr int resultCodes[] = {0, 2, 6, 34, 35, 38, 40, 41, 44, 45, 46, 49, 53};

constexpr DialogState interruptions[] = {CANCEL, INTERRUPT, DIALOG_END, GC_CHANGED, GENERAL_ERROR, CONTROLINTERRUPT};

constexpr int FIRST_CODING = 20021, LAST_CODING = 21555;
constexpr int LAST_VARIANT = 291;
constexpr int LAST_SCREEN = std::ranges::max(screens);
constexpr unsigned SECONDS_FOR_A_HANDLER = 20;

// All chance comes from one generator, so a seed repeats its walk with the same standard library
// and the same tables. Adding, removing or reordering a draw changes everything that follows it.
class Wanderer
{
public:
    explicit Wanderer(unsigned seed) : m_random(seed)
    {
        // About a third of the requests get a random answer; the rest are declined. The lambda
        // keeps this, so a Wanderer must stay where it was built: in a copy it would still use the
        // first object.
        m_unit.improvise = [this](const std::string& request)
        { return oneIn(3) ? std::optional(answer(request)) : std::nullopt; };
    }

    bool wander(int interactions)
    {
        for (int i = 0; i < interactions; ++i)
        {
            // Each call replaces the alarm before it, so the limit covers one interaction with all
            // its turns. When it runs out, SIGALRM ends the process.
            alarm(SECONDS_FOR_A_HANDLER);
            // Drops what was recorded before, so that the record printed with a fault belongs to
            // this interaction alone.
            m_unit.takeRecord();
            newVehicle();
            begin();
            for (int turns = number(0, 12); turns > 0 && m_unit.listening(); --turns) driver();
            if (m_unit.faults.empty()) continue;
            std::cerr << m_unit.record() << "\n" << m_unit.faults[0] << "\n";
            return false;
        }
        return true;
    }

    // Faults are discarded after each call, since arbitrary combinations can well produce them.
    // What remains to fail on is a crash or a handler that runs into the alarm.
    void callAnything(int calls)
    {
        m_unit.recording = false;
        for (int i = 0; i < calls; ++i)
        {
            alarm(SECONDS_FOR_A_HANDLER);
            if (oneIn(50)) newVehicle();
            m_unit.pretendAnswer(answer(anyOf(answeredRequests)));
            unsigned short step = number(0, 70);
            // A third of the blocks are plain numbers from 0 to 1700, whether or not a block has
            // that number.
            const unsigned block = oneIn(3) ? number(0, 1700) : anyOf(blocks);
            (void)m_unit.call(dialog::Id(anyOf(dialogs)), anyEvent(), step, block);
            m_unit.faults.clear();
        }
    }

private:
    int number(int from, int to) { return std::uniform_int_distribution<int>(from, to)(m_random); }
    bool oneIn(int n) { return number(1, n) == 1; }
    template <class Value, std::size_t size>
    Value anyOf(const Value (&values)[size])
    {
        return values[number(0, size - 1)];
    }
    // Not every number in the range need have a name. nameOf then gives the number itself as text,
    // and DEFAULT is used instead.
    DialogState anyEvent()
    {
        const auto event = DialogState(number(PTT, RECOG_DONE));
        return headunit::nameOf(headunit::Kind::state, event) == std::to_string(event) ? DEFAULT : event;
    }

    Text text() { return oneIn(4) ? Text() : Text(std::to_string(number(-1, 12)).c_str()); }

    // Up to six slots with up to eight items each; no slots and slots without items both occur. A
    // slot drawn twice is filled again, so the later draw wins.
    SlotValues heard()
    {
        SlotValues values;
        for (int i = number(0, 6); i > 0; --i)
        {
            Slot& slot = values[ESlot(anyOf(slots))];
            slot.items.resize(number(0, 8));
            for (Text& item : slot.items) item = text();
        }
        return values;
    }

    Answer answer(const std::string& request)
    {
        // Starts from the request's regular answer, so the number of results stays right. Truth
        // values and texts keep their type; whatever else is there becomes a number.
        Answer answer{.results = headunit::answerOf(request)};
        if (oneIn(5)) answer.code = anyOf(resultCodes);
        for (auto& value : answer.results)
        {
            if (std::holds_alternative<bool>(value))
                value = oneIn(2);
            else if (std::holds_alternative<Text>(value))
                value = text();
            else
                value = oneIn(2) ? number(0, 20) : number(0, LAST_SCREEN);
        }
        if (oneIn(5)) answer.slots = heard();
        return answer;
    }

    void newVehicle()
    {
        m_unit.codings.clear();
        // Every number in the range has an even chance, so codings that would exclude each other
        // can come together.
        for (int coding = FIRST_CODING; coding <= LAST_CODING; ++coding)
            if (oneIn(2)) m_unit.codings.insert(coding);
        for (int variant = 0; variant <= LAST_VARIANT; ++variant) m_unit.variants[variant] = oneIn(2);
        m_unit.screen = number(0, LAST_SCREEN);
        m_unit.audioSource = number(0, 14);
        m_unit.parentScreens = {number(1, 6) * 10};
        m_unit.chance = number(0, RAND_MAX);
    }

    // An interaction starts as the head unit starts it, or with an intent or a screen that leads to a dialog.
    void begin()
    {
        if (oneIn(2)) return m_unit.start(dialog::EVENT_START, oneIn(4) ? ENTERED_BY_INTENT : PTT);
        if (oneIn(2)) return m_unit.start(dialog::DEFAULT, PTT);
        // Half of the interactions start with EVENT_START, a quarter with DEFAULT and the last
        // quarter here, at the dialog, event and block to which a random intent leads.
        const CSpeechDlgCmd target = m_unit.targetOf(intent::Id(anyOf(intents)));
        m_unit.start(dialog::Id(target.dialogId()), target.state(), target.block());
    }

    void driver()
    {
        if (oneIn(10)) return m_unit.staySilent();
        if (oneIn(10)) return m_unit.mumble();
        if (oneIn(10)) return m_unit.start(dialog::EVENT_START, PTT);
        if (oneIn(15)) return m_unit.raise(anyOf(interruptions));
        const auto& expected = m_unit.expectedAnswers();
        // Three times in four an expected intent is said, otherwise any. The test for an empty
        // list must come first, because number(0, -1) has no valid range.
        const unsigned said = expected.empty() || oneIn(4) ? anyOf(intents) : expected[number(0, int(expected.size()) - 1)];
        m_unit.say(intent::Id(said), heard());
    }

    std::mt19937 m_random;
    HeadUnit m_unit;
};
} // namespace

int main(int argc, char** argv)
{
    const bool calls = argc > 1 && !std::strcmp(argv[1], "--calls");
    const auto argument = [&](int i, int otherwise)
    {
        // With --calls the arguments stand one place further on: in "--calls 7 100", argument(1,
        // 1) reads argv[2], which is 7. A missing argument gives the default.
        i += calls;
        return i < argc ? std::atoi(argv[i]) : otherwise;
    };
    Wanderer wanderer(argument(1, 1));
    if (calls)
        wanderer.callAnything(argument(2, 200'000));
    else if (!wanderer.wander(argument(2, 5'000)))
        return 1;
    std::puts("No fault found.");
}
