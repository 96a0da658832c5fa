#pragma once

#include <algorithm>
#include <limits>

namespace game {

/// A total with more added to it. It stops at the largest number, because an infinity would be saved and never spent.
inline double FiniteSum(double total, double more) {
    return std::min(total + more, std::numeric_limits<double>::max());
}

} // namespace game
