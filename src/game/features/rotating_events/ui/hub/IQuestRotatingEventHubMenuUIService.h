#pragma once

#include "game/features/rotating_events/ui/ranking/PrizeInfoPopupWidget.h"

namespace game {

class IQuestRotatingEventHubMenuUIModel;

/// What the hub and its three pages do. A claim of something that cannot be claimed does nothing.
class IQuestRotatingEventHubMenuUIService : public IPrizeInfoSource {
public:
    virtual Ref<IQuestRotatingEventHubMenuUIModel> GetMenuUIModel() const = 0;

    // The prizes.
    virtual void ClaimPrize(const std::string& prizeId) = 0;
    virtual void ClaimTierRewards(const std::string& tierId, const Action<>& onClaimSuccess = {},
                                  const Action<>& onClaimFailed = {}) = 0;

    /// Offers the pass, whichever tier is named.
    virtual void PurchaseTier(const std::string& tierId) = 0;

    /// Offers the rest of this level for gems.
    virtual void ShowLevelUpProgressMenu() = 0;

    // The quests.
    virtual void NavigateToQuest(const std::string& questId) = 0;
    virtual void ClaimQuest(const std::string& questId) = 0;
    virtual void ClaimAllQuest() = 0;
    virtual void ClaimQuestSetReward() = 0;

    virtual void ShowLegendaryRideInfo() = 0;
    virtual void ShowQuestRotatingEventInfoMenu() = 0;
};

} // namespace game
