#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/ui/badges/TargetedAlertIndicators.h"

namespace game {

class IEpicResearchesUIService;
class IPremiumBonusesSystem;
class IPremiumBonusesUIService;

/// A generator has a premium research or a premium bonus that the player can afford.
class PremiumUpgradesAlertCondition : public Component, public IGeneratorBadgeConditional {
public:
    static void Describe(Type<PremiumUpgradesAlertCondition>& type);

    void SetData(const std::string& generatorId, eResearchCategory category) override;
    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override { return 0; }

private:
    Inject<IEpicResearchesUIService> _epicResearchesUIService;
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<IPremiumBonusesUIService> _premiumBonusesUIService;
    bool _countsBonuses = true; ///< Not where they have a page of their own.
    std::string _generatorId;
    eResearchCategory _category{};
};

} // namespace game
