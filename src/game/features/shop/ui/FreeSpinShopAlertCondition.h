#pragma once

#include "game/ui/badges/BasicAlertConditions.h"

namespace game {

class MarketSystem;
class TutorialSystem;
class VideoDailyCounterSpinUseCases;

/// The shop's free box of managers is ready.
class FreeSpinShopAlertCondition : public MarkingAlertCondition {
public:
    static void Describe(Type<FreeSpinShopAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<VideoDailyCounterSpinUseCases> _spinUseCases;
};

} // namespace game
