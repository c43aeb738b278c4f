/*
 * Plays a scripted conversation against one HeadUnit and builds its text anew from what the unit
 * does. play() reads the script line by line, drops the indented lines and hands the rest, but for
 * blank lines and remarks, to perform(). That changes the unit's settings, queues an answer or
 * sets off an event, with the words turned into ids, slots and answers by the helpers above it.
 * The unit's record is added below the line that caused it, so settings and answers have to stand
 * in front of the line that needs them. An error ends the play with a runtime_error.
 */
#include "conversation.h"
#include "HeadUnit.h"
#include "names.h"
#include <algorithm>
#include <sstream>
#include <stdexcept>

namespace headunit
{
namespace
{
// The words of a line; one in quotes keeps its first quote, to tell a text from a name.
std::vector<std::string> wordsOf(const std::string& line)
{
    std::vector<std::string> words;
    for (std::size_t at = 0; (at = line.find_first_not_of(", ", at)) != std::string::npos;)
    {
        const bool quoted = line[at] == '"';
        // Without a closing quote or a further separator the search gives npos, which min() turns
        // into the end of the line.
        const std::size_t end = std::min(quoted ? line.find('"', at + 1) : line.find_first_of(", ", at), line.size());
        words.push_back(line.substr(at, end - at));
        // Steps over the closing quote, which would otherwise open another text. The line "Ulm" 7
        // thus gives the words "Ulm and 7.
        at = end + (quoted && end < line.size());
    }
    return words;
}

// Needs a word that is not empty, as wordsOf() gives them.
bool isText(const std::string& word) { return word[0] == '"'; }

unsigned id(Kind kind, const std::string& name)
{
    const auto found = idOf(kind, name);
    if (!found) throw std::runtime_error("unknown name " + name);
    return *found;
}

// SLOT_CITY_MAIN "Ulm" "Uhl" SLOT_RECOG_LINE_NUMBER 2
SlotValues slotsFrom(std::vector<std::string>::const_iterator word, std::vector<std::string>::const_iterator end)
{
    SlotValues slots;
    while (word != end && *word != "and")
    {
        // A slot's name or number has to come first, else id() throws. A slot named twice collects
        // the items of both places.
        Slot& slot = slots[ESlot(id(Kind::slot, *word++))];
        // Quoted words still carry their quote here, so a text "and" or "SLOT_X" counts as an item
        // and ends nothing.
        for (; word != end && !word->starts_with("SLOT_") && *word != "and"; ++word)
            slot.items.push_back(word->c_str() + isText(*word));
    }
    return slots;
}

// HMI_GraphicalContext_Get ! 40 = 638 0 0 SLOT_APP_ID 7
Answer answerFrom(const std::vector<std::string>& words, int line)
{
    Answer answer{.line = line};
    auto word = words.begin() + 2;
    const auto more = [&] { return word != words.end() && !word->starts_with("SLOT_") && *word != "!"; };
    while (word != words.end() && (*word == "!" || *word == "="))
    {
        if (*word++ == "!")
        {
            // With nothing behind the "!" stoi gets an empty string and throws, which play()
            // reports as a missing number.
            answer.code = std::stoi(word == words.end() ? "" : *word++);
            continue;
        }
        // In the example above, the code is 40 and the results are 638, 0 and 0. SLOT_APP_ID ends
        // them and is left for slotsFrom().
        for (; more(); ++word)
        {
            if (isText(*word))
                answer.results.emplace_back(Text(word->c_str() + 1));
            else if (*word == "true" || *word == "false")
                answer.results.emplace_back(*word == "true");
            else
                answer.results.emplace_back(int(id(word->starts_with("HMI_") ? Kind::screen : Kind::text, *word)));
        }
    }
    answer.slots = slotsFrom(word, words.end());
    return answer;
}

void perform(HeadUnit& unit, const std::string& line, int number)
{
    const std::vector<std::string> words = wordsOf(line);
    // A missing word reads as empty, which both id() and stoi() refuse with an exception.
    const auto word = [&](std::size_t i) { return i < words.size() ? words[i] : std::string(); };

    if (line == "tell everything")
        unit.routine = true;
    else if (word(0) == "coding")
        unit.codings.insert(id(Kind::coding, word(1)));
    else if (word(0) == "status")
        unit.variants[id(Kind::variant, word(1))] = std::stoi(word(2));
    else if (word(0) == "screen")
    {
        unit.screen = int(id(Kind::screen, word(1)));
        unit.parentScreens.clear();
        for (std::size_t i = 2; i < words.size(); ++i) unit.parentScreens.push_back(int(id(Kind::screen, words[i])));
    }
    else if (word(0) == "plays")
        unit.audioSource = int(id(Kind::audio, word(1)));
    else if (word(0) == "chance")
        unit.chance = std::stoi(word(1));
    else if (word(0) == "answer")
        unit.answer(word(1), answerFrom(words, number));
    else if (word(0) == "start")
        unit.start(dialog::Id(id(Kind::dialog, word(1))), DialogState(id(Kind::state, word(2))),
                   words.size() > 3 ? id(Kind::block, word(3)) : 0);
    else if (word(0) == "event")
        unit.raise(DialogState(id(Kind::state, word(1))));
    else if (line == "driver presses push-to-talk")
        unit.start(dialog::EVENT_START, PTT);
    else if (line == "driver is silent")
        unit.staySilent();
    else if (line == "driver mumbles")
        unit.mumble();
    else if (word(0) == "driver" && word(1) == "says" && words.size() > 2)
    {
        std::vector<Meaning> meanings;
        // Here at stands on "says" or "and", the word in front of an intent. In "driver says A
        // SLOT_X 7 and B" it goes from word 1 to word 5, and slotsFrom() stops at the same "and".
        for (auto at = words.begin() + 1; at + 1 < words.end(); at = std::find(at + 2, words.end(), "and"))
            meanings.push_back({intent::Id(id(Kind::intent, at[1])), slotsFrom(at + 2, words.end())});
        unit.say(meanings);
    }
    else
        throw std::runtime_error("unknown line");
}
} // namespace

std::string play(const std::string& conversation)
{
    HeadUnit unit;
    std::istringstream lines(conversation);
    std::string played;
    int number = 0;
    const auto expectNoAnswerLeft = [&]
    {
        if (const Answer* answer = unit.unaskedAnswer())
            throw std::runtime_error(played + "\nNobody has asked for the answer in line " + std::to_string(answer->line));
    };
    for (std::string line; std::getline(lines, line);)
    {
        ++number;
        // Dropped but counted, so that the line number kept with an answer matches the script.
        if (line.starts_with(' ')) continue;
        played += line + "\n";
        if (line.empty() || line[0] == '#') continue;
        // The invalid_argument that stoi throws has to be caught ahead of its base class, or the
        // plainer message would never appear.
        try
        {
            perform(unit, line, number);
        }
        catch (const std::invalid_argument&)
        {
            throw std::runtime_error(line + ": a number is missing");
        }
        catch (const std::exception& error)
        {
            throw std::runtime_error(line + ": " + error.what());
        }
        // Added before the faults are looked at, so that their message also shows what the dialogs
        // did in this line.
        played += unit.takeRecord();
        if (!unit.faults.empty()) throw std::runtime_error(played + "\n" + unit.faults[0]);
        if (line.starts_with("driver says")) expectNoAnswerLeft(); // It would slip into the next scene.
    }
    expectNoAnswerLeft();
    return played;
}
} // namespace headunit
