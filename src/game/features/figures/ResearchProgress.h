#pragma once

#include "game/Game.h"

namespace game {

class PremiumResearchDynamicModel;
class PremiumResearchStaticModel;

/// How far the player has come with a research: level 0 and no tokens without a record of it.
struct ResearchProgress {
    ResearchProgress(const PremiumResearchStaticModel& research, const Ref<PremiumResearchDynamicModel>& owned);

    int TokensLeft() const { return needed - tokens; }

    /// From 0 to 1, and as "30/50". Both are full at the last level.
    float Fraction() const;
    std::string Formatted() const;

    /// The level whose bonus is shown: the first, until it is owned.
    int ShownLevel() const { return std::max(level, 1); }

    int level = 0;
    int tokens = 0;
    int needed = 0; ///< To leave this level.
    bool isMaxed = false;
};

} // namespace game
