#pragma once

#include "game/Game.h"

namespace game {

/// One reward of the VIP campaign.
class GameVipCampaignRewardStaticModel : public virtual Object {
public:
    static void Describe(Type<GameVipCampaignRewardStaticModel>& type);

    std::string id;
    std::string type;
    std::string reward;
    int amount = 0;
    std::string icon;
};

} // namespace game
