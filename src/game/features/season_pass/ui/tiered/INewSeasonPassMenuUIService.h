#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game {

class INewSeasonPassMenuUIModel;
class NewSeasonPassPrizesSubmenu;

/// Does what the player asks in the menu with three tiers. Without a current pass nothing is bought or claimed.
class INewSeasonPassMenuUIService : public virtual Object {
public:
    virtual Ref<INewSeasonPassMenuUIModel> GetMenuUIModel() = 0;

    virtual void ClaimPrize(const std::string& prizeId) = 0;
    virtual void ClaimTierRewards(const std::string& tierId, const Action<>& onSuccess = {},
                                  const Action<>& onFailure = {}) = 0;
    virtual void ClaimQuest(const std::string& questId) = 0;
    virtual void NavigateToQuest(const std::string& questId) = 0;
    virtual void PurchaseTier(const std::string& tierId) = 0;
    virtual void PurchaseOffer(const std::string& offerId) = 0;

    virtual void ShowLevelUpProgressPopup() = 0;
    virtual void ShowInfoMenu() = 0;
    virtual void ShowManagersMenu() = 0;

    /// Pours the points that were held back into the page's bar, one level after another.
    virtual Sequence ReleaseSeasonPointsCacheAndRefreshWidget(NewSeasonPassPrizesSubmenu& page) = 0;
    virtual void ReleaseSeasonPointsCache() = 0;
};

} // namespace game
