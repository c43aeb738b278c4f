#pragma once
#include "address.h"

// What the dialogs share in which the driver spells a part of an address.

// The blocks of a spelling dialog's pre-action that open the input of the part in the address flow of the market.
#define SPELLING_INPUT_BLOCKS FB_SPELL_REGION_CHECK, FB_SPELL_ECEUS_SWITCH, FB_SPELL_CN_SWITCH, FB_SPELL_JP_SWITCH

namespace Speech
{
constexpr int SPELLING_INPUT_STEPS = 18;
} // namespace Speech
