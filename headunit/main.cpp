// Plays conversations with the library.

#include "conversation.h"
#include "HeadUnit.h"
#include "speechdialogmanager/src/CSpeechDialogStateFactory.h"
#include <cstring>
#include <fstream>
#include <iostream>
#include <sstream>
#include <sys/wait.h>
#include <unistd.h>

namespace
{
// What becomes of the played text. A conversation that cannot be played fails in each mode.
enum class Mode
{
    print,
    check, // fails where the dialogs do something else than the conversation says
    write, // writes down what they do
};

// Returns false if the file cannot be read, if play() throws, or if a check finds a difference.
bool playFile(const std::string& path, Mode mode)
try
{
    std::ifstream file(path);
    if (!file)
    {
        std::cerr << path << ": cannot be read\n";
        return false;
    }
    std::stringstream text;
    text << file.rdbuf();
    const std::string played = headunit::play(text.str());
    // The file is opened for writing after play() has returned, so a conversation that throws
    // leaves it as it was.
    if (mode == Mode::write) std::ofstream(path) << played;
    if (mode == Mode::print) std::cout << played;
    if (mode != Mode::check || played == text.str()) return true;

    std::istringstream expected(text.str()), got(played);
    std::string expectedLine, gotLine;
    int number = 0;
    do
    {
        ++number;
        // getline leaves its string alone once the stream has already met its end, so this filler
        // tells a finished text from an empty line. The texts differ, so the loop comes to an end.
        expectedLine = gotLine = "(the end)";
        std::getline(expected, expectedLine);
        std::getline(got, gotLine);
    } while (expectedLine == gotLine);
    std::cerr << path << ":" << number << "\n  expected " << expectedLine << "\n  got      " << gotLine << "\n\n" << played;
    return false;
}
catch (const std::exception& error)
{
    std::cerr << path << ": " << error.what() << "\n";
    return false;
}

// The dialogs remember things as long as their process lives. Each conversation has one of its own.
bool playApart(const std::string& path, Mode mode)
{
    const pid_t player = fork();
    // The child has to exit here, or it would go on with the parent's remaining arguments.
    if (player == 0) std::exit(playFile(path, mode) ? 0 : 1);
    int status = 0;
    if (waitpid(player, &status, 0) != player) return false;
    if (WIFSIGNALED(status)) std::cerr << path << ": " << strsignal(WTERMSIG(status)) << "\n";
    // Zero means a normal exit with code 0; a signal or another code counts as failure.
    return status == 0;
}

// All names that the name service gets.
void printNames()
{
    headunit::HeadUnit unit;
    Speech::CSpeechDialogStateFactory().init();
    for (const auto& [kind, id, name] : unit.registeredNames()) std::cout << kind << " " << id << " " << name << "\n";
    // A child forked later would inherit unwritten output and print it a second time.
    std::cout.flush();
}
} // namespace

int main(int argc, char** argv)
{
    // An option holds for the files behind it, until the next one changes the mode.
    Mode mode = Mode::print;
    bool good = true;
    // playApart() stands in front of the && below, so the remaining files are played even after
    // one has failed.
    for (int i = 1; i < argc; ++i)
    {
        const std::string argument = argv[i];
        if (argument == "--check")
            mode = Mode::check;
        else if (argument == "--write")
            mode = Mode::write;
        else if (argument == "--names")
            printNames();
        else
            good = playApart(argument, mode) && good;
    }
    return good ? 0 : 1;
}
