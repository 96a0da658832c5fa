/*
 * Finds what a reward is worth now from its configured amount, sending money through the VIP
 * system and leaving other kinds as they are.
 */
#include "game/features/offers/vip_campaign/VipCampaignRewardCalculatorService.h"

#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/eResource.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {

DESCRIBE(VipCampaignRewardCalculatorService) {
    INJECT(_vipSystem);
}

double VipCampaignRewardCalculatorService::CalculateAmount(const IVipCampaignRewardModel& reward) const {
    const int amount = reward.StaticModel().Amount();
    const bool isMoney = ResourceUtils::ToResource(reward.StaticModel().Reward()) == eResource::MONEY;
    // An amount of 5 stays 5.0 for gems, while money becomes the result of
    // `CalculateMoneyReward(5.0f)`.
    return isMoney ? _vipSystem->CalculateMoneyReward(static_cast<float>(amount)) : amount;
}

} // namespace game
