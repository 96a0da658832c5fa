/*
 * Names the fields that make up a campaign reward's record.
 */
#include "game/features/offers/vip_campaign/GameVipCampaignRewardStaticModel.h"

namespace game {

DESCRIBE(GameVipCampaignRewardStaticModel) {
    FIELDS(id, type, reward, amount, icon);
}

} // namespace game
