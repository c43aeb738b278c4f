#pragma once
// Identifiers as a reader knows them: by name where they have one, else by number.

#include "platform/SpeechTypes.h"

namespace headunit
{
enum class Kind
{
    number,
    dialog,
    state,
    block,
    intent,
    group,
    variant,
    command,
    coding,
    slot,
    screen,
    audio,
    text,
};

std::string nameOf(Kind kind, unsigned id);
std::optional<unsigned> idOf(Kind kind, const std::string& name); // takes a number too

bool isRequest(const std::string& name); // without "SDC_"
// A value of each type that the request answers, in order
const std::vector<Speech::SDC_Params::Value>& answerOf(const std::string& request);
// Whether it can answer so. The last values may be missing.
bool canAnswer(const std::string& request, const std::vector<Speech::SDC_Params::Value>& values);

std::string narrow(const Speech::Text& text);

std::string nameOfBlock(unsigned dialogId, unsigned block);

// "Nav_EnterCity PROCESS_SLOTINPUT FB_NBEST_PREPARE"
std::string describe(const Speech::CSpeechDlgCmd& transition);
// The values of a request or of its result. Typed, they tell unsigned from int and narrow from 16-bit strings.
std::string describeValues(const std::string& request, const std::vector<Speech::SDC_Params::Value>& values, bool result,
                           bool typed);
} // namespace headunit
