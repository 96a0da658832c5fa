#pragma once

#include "game/ui/core/badges/AlertIndicator.h"

namespace game::park {
enum class eResearchCategory;
}

namespace game::ui {

/// A condition about the researches of one category for one generator.
class IGeneratorBadgeConditional : public IBadgeConditional {
public:
    virtual void SetData(const std::string& generatorId, eResearchCategory category) = 0;
};

/// A condition about one tier of the season pass.
class ITierBadgeConditional : public IBadgeConditional {
public:
    virtual void SetData(const std::string& tierId) = 0;
};

/// The badge of a generator that has a research or a bonus to buy.
class PremiumUpgradesAlertIndicator : public AlertIndicator {
public:
    void SetData(const std::string& generatorId, eResearchCategory category);
};

/// The badge of a tier that has rewards to claim.
class SeasonPassTierRewardsAlertIndicator : public AlertIndicator {
public:
    void SetData(const std::string& tierId);
};

} // namespace game::ui
