/*
 * Declares the two conditions behind the build office's badges, one that is simply on or off and
 * one that carries a number. Each overrides its base's question and answers it from injected
 * systems, with no result kept between calls.
 */
#pragma once

#include "game/ui/hud/badges/AlertConditions.h"
#include "game/ui/hud/badges/SeasonPassAlertConditions.h"

namespace game::modules {
class ITokenGeneratorSlotSystem;
}

namespace game::park {
class MarketSystem;
}

namespace game::ui {

class IGeneratorsUIService;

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

    // Becomes 0 as soon as either the free slots or the assignable rides run out.
    int GetAlertAmount() override;

private:
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<IGeneratorsUIService> _generatorsUIService;
};

} // namespace game::ui
