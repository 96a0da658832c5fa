#pragma once

#include "game/Game.h"

namespace game {

class IPiggyBankStaticModel;
class MarketSystem;

/// Knows whether the player has come far enough to have a piggy bank.
class IPiggyBankAvailabilityService : public virtual Object {
public:
    virtual bool IsAvailable(const Ref<IPiggyBankStaticModel>& bank) const = 0;
};

class PiggyBankAvailabilityService : public IPiggyBankAvailabilityService {
public:
    static void Describe(Type<PiggyBankAvailabilityService>& type);

    bool IsAvailable(const Ref<IPiggyBankStaticModel>& bank) const override;

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
