#pragma once
#include "vocabulary/vocabulary.h"

// The pseudo-keywords in which a handler is written as one text, from top to bottom.
//
// A request leaves the handler, and the dialog manager calls it again with the step it left: the text goes on behind the
// request. The preprocessor numbers the steps in the order of the text.
//
// Locals do not live across a request, those before FLOW neither: what has to is a member or static. A `const int` with a
// request behind it does not compile ("jump to case label", "cannot jump from switch statement"): put braces around it and
// what it is used for, or write `static int x;` above FLOW and `x = ...;` here. `static int x = ...;` would keep its first
// value for ever.

namespace Speech
{
// Where a call goes on. A scoped type, so that a nested switch cannot take a flow's labels: it does not compile.
// It has no enumerators, or the compilers would miss the other values.
enum class Place : unsigned
{
};
constexpr Place placeOf(EFunctionBlocks block) { return Place(0x10000 + block); }
constexpr Place anyBlock{0x20000};
} // namespace Speech

// clang-format off

// FLOW(step) { BLOCK(...) { ... } ... } is the body of a handler. A flow that several dialogs share adds how many steps
// its host has before it: FLOW(step, hostSteps).
//
// One switch looks for the step; where no label has it, `default` sends it back to look for the block, then for ANY_BLOCK,
// then reports the block. The blocks follow as the `else` of a condition that is never asked. Each is entered by its labels
// alone, and nothing follows them: a block without a return reaches the end of the handler, and the compiler refuses that.
#define FLOW(step, ...)                                                                                               \
    enum                                                                                                              \
    {                                                                                                                 \
        flowStart_ = __COUNTER__                                                                                      \
    };                                                                                                                \
    [[maybe_unused]] const unsigned short hostSteps_ = 0 __VA_OPT__(+) __VA_ARGS__;                                   \
    Place place_ = Place((step) - hostSteps_);                                                                        \
    flow_:                                                                                                            \
    switch (place_)                                                                                                   \
        while (false)                                                                                                 \
            if (false)                                                                                                \
            default:                                                                                                  \
            {                                                                                                         \
                if (place_ == anyBlock) return functionBlockNotInState(block, __FILE__, __LINE__, __func__);          \
                place_ = place_ == placeOf(block) ? anyBlock : placeOf(block);                                        \
                goto flow_;                                                                                           \
            }                                                                                                         \
            else

// The text of these function blocks. It ends with a return on every path.
#define BLOCK(...) while (false) FOR_EACH_(CASE_, __VA_ARGS__)
#define CASE_(block) case placeOf(block):
// The text of every block that has none of its own.
#define ANY_BLOCK while (false) case anyBlock:

#define STEP_(n) (hostSteps_ + (n) - flowStart_)
// A call that goes on carries no block of its own, so that nobody relies on it.
#define AT_(n)                                                                                                        \
    case Place((n) - flowStart_): block = FB_ENTRY

// Sends a request and goes on behind it. The dialog looks at the result code itself:
// ASK(...); if (resultCode() == 49) CLOSE(...); CHECK();
#define ASK(...) ASK_(__COUNTER__, COMMAND_(__VA_ARGS__))
#define ASK_(n, command)                                                                                              \
    do                                                                                                                \
    {                                                                                                                 \
        step = STEP_(n);                                                                                              \
        return command;                                                                                               \
        AT_(n);                                                                                                       \
    } while (false)
#define COMMAND_(name, ...) makeRequest(request::name __VA_OPT__(, ) __VA_ARGS__)

// Any result code but success: error handling, which ends the dialog or comes back right here.
#define CHECK() CHECK_(__COUNTER__)
#define CHECK_(n)                                                                                                     \
    do                                                                                                                \
    {                                                                                                                 \
        if (resultCode() != RESULT_OK) return errorHandling(step, STEP_(n));                                          \
        [[fallthrough]];                                                                                              \
        AT_(n);                                                                                                       \
    } while (false)

// Sends a request; unless it succeeds, error handling decides whether the dialog goes on. REQUEST(HMI_PressBackButton);
#define REQUEST(...)                                                                                                  \
    do                                                                                                                \
    {                                                                                                                 \
        ASK(__VA_ARGS__);                                                                                             \
        CHECK();                                                                                                      \
    } while (false)

// Sends a request whose result code changes nothing.
#define TRY(...)                                                                                                      \
    do                                                                                                                \
    {                                                                                                                 \
        ASK(__VA_ARGS__);                                                                                             \
        PASS_(__COUNTER__);                                                                                           \
    } while (false)
#define PASS_(n)                                                                                                      \
    [[fallthrough]];                                                                                                  \
    AT_(n)

// The same as REQUEST, for a command that the dialog has put together itself.
#define SEND(command)                                                                                                 \
    do                                                                                                                \
    {                                                                                                                 \
        ASK_(__COUNTER__, command);                                                                                   \
        CHECK();                                                                                                      \
    } while (false)

// ASK, and takes the values that the request answers, or the first of them. A local cannot take them ("is not captured"),
// since it would not outlive the next request. ASK_FOR((kind), Ent_CD_Check_Status); if (resultCode() == 17) CLOSE(...);
#define ASK_FOR(results, name, ...)                                                                                   \
    do                                                                                                                \
    {                                                                                                                 \
        ASK(name __VA_OPT__(, ) __VA_ARGS__);                                                                         \
        [this] { (void)this, CDLGSTATE_DEFAULT::take_<request::answer::name> results; }();                            \
    } while (false)

// REQUEST, and takes the values that the request answers. FETCH((screen, button, line), HMI_GraphicalContext_Get);
#define FETCH(results, ...)                                                                                           \
    do                                                                                                                \
    {                                                                                                                 \
        ASK_FOR(results, __VA_ARGS__);                                                                                \
        CHECK();                                                                                                      \
    } while (false)
// The same in a shared flow, for the one number that the command of its host answers.
#define FETCH_FROM(results, command)                                                                                  \
    do                                                                                                                \
    {                                                                                                                 \
        ASK_(__COUNTER__, command);                                                                                   \
        [this] { (void)this, CDLGSTATE_DEFAULT::take_<void(int)> results; }();                                        \
        CHECK();                                                                                                      \
    } while (false)

// Takes what was heard for this intent, and nothing that the dialog has heard before. HEAR(intent::Nav_SetDestinationByPOI);
#define HEAR(...)                                                                                                     \
    do                                                                                                                \
    {                                                                                                                 \
        forgetHeard();                                                                                                \
        REQUEST(System_ActivateRecogSlotsForIntent, __VA_ARGS__);                                                     \
    } while (false)

// Lets another handler work and goes on here when that hands back: `return EType::NO_TRANSITION;`, there or in a dialog that
// it leads to. DETOUR(dialog::Event_PTT, PTT);
#define DETOUR(...) DETOUR_(__COUNTER__, to(__VA_ARGS__))
#define DETOUR_(n, target)                                                                                            \
    do                                                                                                                \
    {                                                                                                                 \
        comeBack(step, STEP_(n));                                                                                     \
        return target;                                                                                                \
        AT_(n);                                                                                                       \
    } while (false)

// Hands what was heard for an intent to the dialog that it leads to, and goes there.
#define HAND_ON(intent)                                                                                               \
    do                                                                                                                \
    {                                                                                                                 \
        DETOUR(dialog::Id(hmiplugin::get<IIntentService>()->getTargetState(intent).dialogId()), SET_POPUP);           \
        return carryOut(intent);                                                                                      \
    } while (false)

// The closing post-action, then the end: of the dialog's work, the same without a closing prompt, or of the speech dialog.
#define FINISH() END_(EType::FINISHED)
#define FINISH_QUIETLY() END_(finishedQuietly())
#define TERMINATE() END_(EType::TERMINATED)
#define END_(end)                                                                                                     \
    do                                                                                                                \
    {                                                                                                                 \
        DETOUR(dialog::DEFAULT, POST_ACTION);                                                                         \
        return end;                                                                                                   \
    } while (false)

// Speaks to the driver and goes on when that is heard; placeholders follow as name and value.
// PROMPT(TXT_LINE_NOT_IN_LIST, "sds_entry_number", count);
#define PROMPT(...) SEND(prompt(__VA_ARGS__))
// The same, with names, digits or dictated words in the placeholders. PROMPT_AS(SPOKEN_CONTACT, TXT, "sds_contact", name);
#define PROMPT_AS(...) SEND(promptAs(__VA_ARGS__))
// Speaks while the dialog goes on.
#define PROMPT_NO_WAIT(...) SEND(promptNoWait(__VA_ARGS__))

// Tells the driver to speak, if he has not been told yet.
#define GENERIC_START()                                                                                               \
    do                                                                                                                \
    {                                                                                                                 \
        if (flag(dyn_Sys_Play_GenericStart_Prompt))                                                                   \
        {                                                                                                             \
            PROMPT_NO_WAIT(TXT_GENERIC_START);                                                                        \
            setFlag(dyn_Sys_Play_GenericStart_Prompt, 0);                                                             \
        }                                                                                                             \
    } while (false)

// Speaks, and ends the dialog's work.
#define CLOSE(...)                                                                                                    \
    do                                                                                                                \
    {                                                                                                                 \
        PROMPT(__VA_ARGS__);                                                                                          \
        FINISH();                                                                                                     \
    } while (false)
// The same without waiting until the driver has heard it.
#define CLOSE_NO_WAIT(...)                                                                                            \
    do                                                                                                                \
    {                                                                                                                 \
        PROMPT_NO_WAIT(__VA_ARGS__);                                                                                  \
        FINISH();                                                                                                     \
    } while (false)

// CHECK, where the driver relies on success: any failure ends the dialog, which says so.
#define CHECK_DONE()                                                                                                  \
    do                                                                                                                \
    {                                                                                                                 \
        if (resultCode() != RESULT_OK) return notDone();                                                              \
    } while (false)

// The same for REQUEST. An ACTION in vocabulary/requests.def is checked so wherever it is sent.
#define ACCOMPLISH(...)                                                                                               \
    do                                                                                                                \
    {                                                                                                                 \
        ASK(__VA_ARGS__);                                                                                             \
        CHECK_DONE();                                                                                                 \
    } while (false)
// The same for FETCH.
#define FETCH_DONE(results, ...)                                                                                      \
    do                                                                                                                \
    {                                                                                                                 \
        ASK_FOR(results, __VA_ARGS__);                                                                                \
        CHECK_DONE();                                                                                                 \
    } while (false)

// Refuses what the vehicle or its state does not allow.
#define REQUIRE(condition)                                                                                            \
    do                                                                                                                \
    {                                                                                                                 \
        if (!(condition)) CLOSE(TXT_FUNCTION_NOT_AVAILABLE);                                                          \
    } while (false)

// Says that it is done, unless the driver wants few words, and ends the dialog's work.
#define ACKNOWLEDGE()                                                                                                 \
    do                                                                                                                \
    {                                                                                                                 \
        if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT(TXT_SHORT_ACK);                                              \
        FINISH();                                                                                                     \
    } while (false)
// The same without waiting until the driver has heard it.
#define ACKNOWLEDGE_NO_WAIT()                                                                                         \
    do                                                                                                                \
    {                                                                                                                 \
        if (!status(res_SPEECHMODE_SHORT_ACTIVE)) PROMPT_NO_WAIT(TXT_SHORT_ACK);                                      \
        FINISH();                                                                                                     \
    } while (false)

// Shows what can be said: lines 3, 4 and 5 of the voice pad. Without any, the pad is cleared. The texts go as int; where
// the head unit gets them as unsigned, the dialog makes the request itself.
#define VOICE_PAD(...) SEND(voicePad(__VA_ARGS__))

// Activates a menu entry; one that cannot be used now ends the dialog's work.
#define ACTIVATE(menu, entry)                                                                                         \
    do                                                                                                                \
    {                                                                                                                 \
        ASK(HMI_MenuEntry_Activate, menu, entry);                                                                     \
        if (resultCode() == RESULT_NOT_NOW)                                                                           \
            CLOSE(TXT_NOT_POSSIBLE_NOW);                                                                              \
        CHECK();                                                                                                      \
    } while (false)

// Refuses unless this button can be pressed.
#define REQUIRE_BUTTON(screen, button)                                                                                \
    do                                                                                                                \
    {                                                                                                                 \
        static bool visible_, enabled_;                                                                               \
        FETCH((visible_, enabled_), HMI_Check_Button_Visible_And_Enabled, screen, button, 0);                         \
        if (!visible_ || !enabled_)                                                                                   \
            CLOSE(TXT_NOT_POSSIBLE_NOW);                                                                              \
    } while (false)

// The same for the button of a function: if it is disabled, the vehicle does not have the function; if it is hidden, the
// function cannot be used now.
#define REQUIRE_FUNCTION(screen, button)                                                                              \
    do                                                                                                                \
    {                                                                                                                 \
        static bool visible_, enabled_;                                                                               \
        FETCH((visible_, enabled_), HMI_Check_Button_Visible_And_Enabled, screen, button, 0);                         \
        REQUIRE(enabled_);                                                                                            \
        if (!visible_)                                                                                                \
            CLOSE(TXT_NOT_POSSIBLE_NOW);                                                                              \
    } while (false)

// The same for an entry of a menu, which is missing or disabled.
#define REQUIRE_ENTRY(menu, entry)                                                                                    \
    do                                                                                                                \
    {                                                                                                                 \
        static bool available_, enabled_;                                                                             \
        FETCH((available_, enabled_), HMI_MenuEntry_CheckAvailable, menu, entry);                                     \
        REQUIRE(available_);                                                                                          \
        if (!enabled_)                                                                                                \
            CLOSE(TXT_NOT_POSSIBLE_NOW);                                                                              \
    } while (false)

// Presses the button of a function that the vehicle has and that can be used now.
#define PRESS_FUNCTION(screen, button)                                                                                \
    do                                                                                                                \
    {                                                                                                                 \
        REQUIRE_FUNCTION(screen, button);                                                                             \
        REQUEST(HMI_GraphicalContext_Execute, screen, button, 0);                                                     \
    } while (false)

// The screen on display.
#define FETCH_SCREEN(screen)                                                                                          \
    do                                                                                                                \
    {                                                                                                                 \
        ASK(HMI_GraphicalContext_Get);                                                                                \
        [this] { (void)this, CDLGSTATE_DEFAULT::takeScreen_(screen); }();                                             \
        CHECK();                                                                                                      \
    } while (false)

// Waits for another screen, and goes on as well if none has come in time. The length of the wait is the head unit's.
#define WAIT_FOR_CHANGE(length)                                                                                       \
    do                                                                                                                \
    {                                                                                                                 \
        ASK(HMI_GraphicalContext_WaitForChange_Timeout, length);                                                      \
        if (resultCode() != RESULT_NO_CHANGE) CHECK();                                                                \
    } while (false)

// The driver goes on by hand: on these screens the dialog does too. FOLLOW_BY_HAND_ON(to(POST_ACTION), HMI_GC_MAP);
#define FOLLOW_BY_HAND_ON(next, ...)                                                                                  \
    do                                                                                                                \
    {                                                                                                                 \
        static int screen;                                                                                            \
        ASK(HMI_GraphicalContext_WaitForChange_Timeout, 2);                                                           \
        if (resultCode() == RESULT_NO_CHANGE) FINISH();                                                               \
        CHECK();                                                                                                      \
        FETCH_SCREEN(screen);                                                                                         \
        if (isOneOf(screen, __VA_ARGS__)) return next;                                                                \
        FINISH();                                                                                                     \
    } while (false)

// The blocks and all steps that follow belong to a flow that several dialogs share, so it stands last. A request of the host
// behind it does not compile ("duplicate case value").
#define SHARED(flow, ...) SHARED_(__COUNTER__, flow __VA_OPT__(, ) __VA_ARGS__)
#define SHARED_(n, flow, ...)                                                                                         \
    case Place((n) - flowStart_)... Place(0xffff):                                                                    \
        return flow(step, block, STEP_(n) - 1 __VA_OPT__(, ) __VA_ARGS__)

#define PARENS_ ()
#define EXPAND_(...) EXPAND1_(EXPAND1_(EXPAND1_(__VA_ARGS__)))
#define EXPAND1_(...) EXPAND2_(EXPAND2_(EXPAND2_(__VA_ARGS__)))
#define EXPAND2_(...) __VA_ARGS__
#define FOR_EACH_(macro, ...) EXPAND_(NEXT_(macro, __VA_ARGS__))
#define NEXT_(macro, first, ...) macro(first) __VA_OPT__(AGAIN_ PARENS_(macro, __VA_ARGS__))
#define AGAIN_() NEXT_
