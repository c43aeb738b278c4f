#pragma once
// What each request answers, for the compiler: a dialog cannot take a value for something else.

#include "platform/SpeechTypes.h"

namespace Speech
{
// request::answer::HMI_GraphicalContext_Get is void(int screen, int button, int line); void alone stands for no answer.
namespace request::answer
{
#define REQUEST_NAME(name, ...) using name = void __VA_ARGS__;
#include "vocabulary/requests.def"
} // namespace request::answer

// Whether variables of these types can take it, or the first of its values.
template <class Answer, class... Taken>
constexpr bool takes = sizeof...(Taken) == 0;
template <class Value, class... Rest, class... Others>
constexpr bool takes<void(Value, Rest...), Value, Others...> = takes<void(Rest...), Others...>;
template <class... Rest, class... Others>
constexpr bool takes<void(int, Rest...), unsigned, Others...> = takes<void(Rest...), Others...>;
} // namespace Speech
