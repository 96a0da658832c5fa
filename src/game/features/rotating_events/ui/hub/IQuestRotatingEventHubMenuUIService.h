#pragma once

#include "game/Game.h"

namespace game {

class IQuestRotatingEventHubMenuUIModel;

/// What the hub and its three pages do.
class IQuestRotatingEventHubMenuUIService : public virtual Object {
public:
    virtual Ref<IQuestRotatingEventHubMenuUIModel> GetMenuUIModel() const = 0;
    virtual void ClaimPrize(const std::string& prizeId) = 0;
    virtual void PurchaseTier(const std::string& tierId) = 0;
    virtual void ShowLevelUpProgressMenu() = 0;
    virtual void ClaimTierRewards(const std::string& tierId, const Action<>& onClaimSuccess = {},
                                  const Action<>& onClaimFailed = {}) = 0;
    virtual void ClaimQuest(const std::string& questId) = 0;
    virtual void NavigateToQuest(const std::string& questId) = 0;
    virtual void ShowLegendaryRideInfo() = 0;
    virtual void ShowQuestRotatingEventInfoMenu() = 0;
    virtual void ClaimQuestSetReward() = 0;
    virtual void ClaimAllQuest() = 0;
};

} // namespace game
