#pragma once

#include "game/ui/badges/AlertIndicator.h"

namespace game {

class IRouletteSystem;

/// The spins that the roulette has left.
class NewRouletteSpinsAlertCondition : public Component, public IBadgeConditional {
public:
    static void Describe(Type<NewRouletteSpinsAlertCondition>& type);

    bool ShouldBadgeBeVisible() override;
    int GetAlertAmount() override;

private:
    Inject<IRouletteSystem> _rouletteSystem;
};

} // namespace game
