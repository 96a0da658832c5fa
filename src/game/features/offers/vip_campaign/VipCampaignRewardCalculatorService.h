#pragma once

#include "game/Game.h"

namespace game {

class IVipCampaignRewardModel;
class VIPSystem;

/// Says how much a reward is worth now.
class IVipCampaignRewardCalculatorService : public virtual Object {
public:
    virtual double CalculateAmount(const IVipCampaignRewardModel& reward) const = 0;
};

/// Money follows what an investor would bring.
class VipCampaignRewardCalculatorService : public IVipCampaignRewardCalculatorService {
public:
    static void Describe(Type<VipCampaignRewardCalculatorService>& type);

    double CalculateAmount(const IVipCampaignRewardModel& reward) const override;

private:
    Inject<VIPSystem> _vipSystem;
};

} // namespace game
