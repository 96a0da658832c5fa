#pragma once

#include "game/ui/badges/AlertIndicator.h"

namespace game {

enum class eResearchCategory;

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

} // namespace game
