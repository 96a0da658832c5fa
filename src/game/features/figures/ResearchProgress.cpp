/*
 * Works out the level and token progress of one research from its table entry and record.
 */
#include "game/features/figures/ResearchProgress.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

// Members are initialized in the order of their declaration: level must stay first, because needed
// and isMaxed are computed from it.
ResearchProgress::ResearchProgress(const PremiumResearchStaticModel& research,
                                   const Ref<PremiumResearchDynamicModel>& owned)
    : level(owned ? owned->level : 0),
      tokens(owned ? owned->tokens : 0),
      needed(ToInt(ArrayUtils::SafeGet(research.TokensNeeded(), level))),
      isMaxed(level >= research.max_level) {}

float ResearchProgress::Fraction() const {
    // Testing needed first avoids dividing by zero.
    return isMaxed || needed <= 0 ? 1 : static_cast<float>(tokens) / static_cast<float>(needed);
}

std::string ResearchProgress::Formatted() const {
    return fmt::format("{}/{}", isMaxed ? needed : tokens, needed);
}

} // namespace game
