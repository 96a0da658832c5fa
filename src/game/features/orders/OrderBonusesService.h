#pragma once

#include "game/Game.h"

namespace game {

class IBonusesSystem;
class IOrderBoosterSystem;

/// How fast orders are worked.
class IOrderBonusesService : public virtual Object {
public:
    /// At least 1.
    virtual float GetSpeedBonus() const = 0;
    /// The seconds for which that still holds.
    virtual float GetSpeedBonusTimeLeft() const = 0;
};

/// Asks the park's bonuses and the running booster.
class OrderBonusesService : public IOrderBonusesService {
public:
    static void Describe(Type<OrderBonusesService>& type);

    float GetSpeedBonus() const override;
    float GetSpeedBonusTimeLeft() const override;

private:
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<IOrderBoosterSystem> _boosterSystem;
};

} // namespace game
