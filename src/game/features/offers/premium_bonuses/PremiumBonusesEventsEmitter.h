#pragma once

#include "game/Game.h"

namespace game {

class IPremiumBonusController;
class MarketSystem;

/// What follows from a premium bonus.
class IPremiumBonusesEventsEmitter : public virtual Object {
public:
    virtual void OnPremiumBonusUnlocked(const IPremiumBonusController& bonus) = 0;
    virtual void OnPremiumBonusApplied(const IPremiumBonusController& bonus) {}
};

/// Has a ride show the bonus that was just bought for it.
class PremiumBonusesEventsEmitter : public IPremiumBonusesEventsEmitter {
public:
    static void Describe(Type<PremiumBonusesEventsEmitter>& type);

    void OnPremiumBonusUnlocked(const IPremiumBonusController& bonus) override;

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
