/*
 * Stores a reward's present amount by handing the model itself to the calculator, which reads its
 * static data.
 */
#include "game/features/offers/vip_campaign/VipCampaignRewardModel.h"

#include "game/features/offers/vip_campaign/VipCampaignRewardCalculatorService.h"

namespace game {

DESCRIBE(VipCampaignRewardModel) {
    INJECT(_calculator);
}

void VipCampaignRewardModel::RefreshAmount() {
    _amount = _calculator->CalculateAmount(*this);
}

} // namespace game
