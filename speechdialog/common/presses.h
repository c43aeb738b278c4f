#pragma once
#include <utility>

namespace Speech
{
// Screens may lead to each other, also by way of other dialogs. That has to end, even if the driver is not asked.
class Presses
{
    static constexpr int MOST = 10;
    int m_count = 0;
    unsigned m_listened = 0;

public:
    // Whether the dialog has pressed too often since the system last listened.
    bool tooMany(unsigned timesListened)
    {
        if (std::exchange(m_listened, timesListened) != timesListened) m_count = 0;
        if (m_count++ < MOST) return false;
        m_count = 0;
        return true;
    }
};
} // namespace Speech
