/*
 * Turns the rows of the park's reward table into models that the campaign reads through an
 * interface. The repository wraps each row in a small adapter, and the adapter looks its values up
 * in the row whenever it is asked, so nothing is copied ahead of time.
 */
#include "game/features/offers/vip_campaign/VipCampaignStaticModelsRepository.h"

#include "game/features/offers/vip_campaign/GameVipCampaignRewardStaticModel.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

/// Reads a row of the table.
class VipCampaignRewardStaticModel : public IVipCampaignRewardStaticModel {
public:
    explicit VipCampaignRewardStaticModel(Ref<GameVipCampaignRewardStaticModel> record) : _record(std::move(record)) {}

    std::string Id() const override { return _record->id; }
    std::string RewardType() const override { return _record->type; }
    std::string Reward() const override { return _record->reward; }
    int Amount() const override { return _record->amount; }
    std::string Icon() const override { return _record->icon; }

private:
    // Shared with the table, and kept alive for as long as the adapter is.
    Ref<GameVipCampaignRewardStaticModel> _record;
};

DESCRIBE(VipCampaignStaticModelsRepository) {
    INJECT(_gameStaticModel);
}

// Makes new adapters at each call, so two calls give different objects over the same rows.
List<Ref<IVipCampaignRewardStaticModel>> VipCampaignStaticModelsRepository::GetRewardsStaticModels() const {
    return _gameStaticModel->vipCampaignRewards.Values().Select(
        [](const auto& record) -> Ref<IVipCampaignRewardStaticModel> {
            return New<VipCampaignRewardStaticModel>(record);
        });
}

} // namespace game
