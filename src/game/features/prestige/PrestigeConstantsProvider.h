#pragma once

#include "game/Game.h"

namespace game {

class IGlobalsSystem;

/// The tuning of prestige. An amount of money is worth (money / divisor) ^ exponent points.
class IPrestigeConstantsProvider : public virtual Object {
public:
    /// What one point adds to the multiplier, without a bonus.
    virtual float PrestigePointsMultiplier() const = 0;
    virtual float MoneyPerPrestigePointDivisor() const = 0;
    virtual float MoneyPerPrestigePointExponent() const = 0;
};

/// Reads the tuning from the globals.
class PrestigeConstantsProvider : public IPrestigeConstantsProvider {
public:
    static void Describe(Type<PrestigeConstantsProvider>& type);

    float PrestigePointsMultiplier() const override;
    float MoneyPerPrestigePointDivisor() const override;
    float MoneyPerPrestigePointExponent() const override;

private:
    Inject<IGlobalsSystem> _globals;
};

} // namespace game
