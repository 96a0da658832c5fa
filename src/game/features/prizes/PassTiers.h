#pragma once

#include <string>

namespace game {

/// The tracks of a season pass or a rotating event's pass.
struct PassTiers {
    static constexpr const char* Free = "Free";
    static constexpr const char* Premium = "Premium";
    static constexpr const char* Elite = "Elite";
    static constexpr const char* All = "All"; ///< The tracks together, as a season's end pays them.

    /// Whether a reward or a quest with these marks lies on that track.
    static bool Includes(const std::string& tierId, bool isPremium, bool isElite) {
        return tierId == All || (tierId == Free && !isPremium && !isElite) || (tierId == Premium && isPremium) ||
               (tierId == Elite && isElite);
    }
};

} // namespace game
