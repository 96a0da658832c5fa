#pragma once

#include "game/Game.h"

namespace game {

class IVipCampaignRewardStaticModel;
class MarketGameStaticModel;

/// Lists the records of the day's rewards.
class IVipCampaignStaticModelsRepository : public virtual Object {
public:
    virtual List<Ref<IVipCampaignRewardStaticModel>> GetRewardsStaticModels() const = 0;
};

/// Reads the park's table.
class VipCampaignStaticModelsRepository : public IVipCampaignStaticModelsRepository {
public:
    static void Describe(Type<VipCampaignStaticModelsRepository>& type);

    List<Ref<IVipCampaignRewardStaticModel>> GetRewardsStaticModels() const override;

private:
    Inject<MarketGameStaticModel> _gameStaticModel;
};

} // namespace game
