#pragma once
// Every identifier of the voice dialog by its name. The names come from the tables beside this file, one for each kind.

#include <type_traits>

namespace Speech
{
// The event a dialog is entered with.
enum DialogState : unsigned
{
#define DIALOG_STATE_VALUE(value, name) name = value,
#include "dialog-states.def"
};

// A sub-flow of a handler.
enum EFunctionBlocks : unsigned
{
#define FUNCTION_BLOCK(number, name) name = number,
#include "function-blocks.def"
};

// The blocks that only one dialog knows: block::Event_PTT::TOP_LEVEL. Its own file leaves the first two words out.
#define DIALOG_BLOCK(dialog, number, name)                                                                                  \
    namespace block::dialog                                                                                                 \
    {                                                                                                                       \
    inline constexpr EFunctionBlocks name{number};                                                                          \
    }
#include "function-blocks.def"

enum ESlot : unsigned
{
#define SLOT(id, name) name = id,
#include "slots.def"
};

// Recogniser slots begin here; below are those in which the dialogs keep what they derive.
constexpr unsigned FIRST_RECOGNISER_SLOT = 8193;

// The data pool. The first letter of a name tells what it is.
enum Status : unsigned // res_: of the system
{
};
enum Flag : unsigned // dyn_, _dyn: that dialogs leave for each other
{
};
enum Variant : unsigned // iva_: what the vehicle's coding is called there
{
};
template <char initial>
using VariantType = std::conditional_t<initial == 'r', Status, std::conditional_t<initial == 'i', Variant, Flag>>;
#define VARIANT(id, name) inline constexpr VariantType<#name[0]> name{id};
#include "variants.def"

enum Coding : unsigned
{
#define CODING(id, name) name = id,
#include "codings.def"
};

enum Screen : int
{
#define SCREEN(id, name) name = id,
#include "screens.def"
};

enum AudioContext : int
{
#define AUDIO_CONTEXT(id, name) name = id,
#include "audio-contexts.def"
};

enum TextId : unsigned
{
#define TEXT(id, name) name = id,
#include "texts.def"
};

namespace dialog
{
enum Id : unsigned
{
    none = 0,
    current = 1,  // the dialog that names it
    previous = 2, // the dialog that listened last
#define DIALOG(id, name) name = id,
#include "dialogs.def"
};
} // namespace dialog

namespace intent
{
enum Id : unsigned
{
#define INTENT(id, name, target, text) name = id,
#include "intents.def"
};
} // namespace intent

// What is shown for an intent, also where the voice pad offers it.
namespace phrase
{
#define INTENT(id, name, target, text) inline constexpr TextId name{text};
#include "intents.def"
} // namespace phrase

namespace group
{
enum Id : unsigned
{
#define INTENT_GROUP(id, name) name = id,
#include "intent-groups.def"
};
} // namespace group

namespace command
{
enum Id : unsigned
{
#define VOICE_COMMAND(id, name) name = id,
#include "voice-commands.def"
};
} // namespace command

namespace request
{
struct Name
{
    const char* text;
};
#define REQUEST_NAME(name, ...) inline constexpr Name name{"SDC_" #name};
#include "requests.def"
} // namespace request
} // namespace Speech
