#pragma once
#include "navigation.h"

namespace Speech
{
// What Nav_TrafficInfoDetails_MessageCount_Get answers when there is nothing to count
enum : int
{
    RESULT_NO_MESSAGES = 36,
    RESULT_MESSAGES_NOT_READY = 39,
};
} // namespace Speech
