#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class IGeneratorsUIService;
class ITokenGeneratorSlotSystem;
class MarketSystem;

/// A ride can be built.
class BuildOfficeStandardAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<BuildOfficeStandardAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<MarketSystem> _marketSystem;
};

/// Legendary rides for which there is a free slot.
class BuildOfficeLegendaryAlertCondition : public CountingAlertCondition {
public:
    static void Describe(Type<BuildOfficeLegendaryAlertCondition>& type);

    int GetAlertAmount() override;

private:
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<IGeneratorsUIService> _generatorsUIService;
};

} // namespace game
