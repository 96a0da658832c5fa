#pragma once

#include "game/features/season_pass/ui/classic/SeasonPassQuestWidgetModel.h"

namespace game {

class IMainMenuNewSeasonPassOffersWidgetModel;
class IRewardShopOfferWidgetModel;
class ISeasonPassEventController;
class ISeasonPassShopLimitedOfferWidgetModel;
class IShopOfferWidgetModel;
enum class eRewardShopOfferType;
struct SummedTracks;

/// What the HUD, the shop and the menu with two tracks ask about the pass. It also answers that menu's quests.
class ISeasonPassUIService : public ISeasonPassQuestWidgetEventsListener {
public:
    virtual Ref<ISeasonPassQuestSubMenuModel> GetQuestSubMenuModel() const = 0;
    virtual Ref<IMainMenuNewSeasonPassOffersWidgetModel> CreateMainMenuNewSeasonPassOffersWidgetModel() const = 0;
    /// Counts one more visit to the menu, and reports it.
    virtual void SendSeasonPassMenuAnalytics() = 0;

    // The shop's four cards.
    virtual Ref<IShopOfferWidgetModel> CreateShopPremiumOfferModel() const = 0;
    virtual Ref<IShopOfferWidgetModel> CreateShopEliteOfferModel() const = 0;
    virtual Ref<ISeasonPassShopLimitedOfferWidgetModel> CreateShopEngagedOfferModel() const = 0;
    virtual Ref<ISeasonPassShopLimitedOfferWidgetModel> CreateShopEndOfferModel() const = 0;
    /// The tile of such a card that sums up one kind of reward.
    virtual Ref<IRewardShopOfferWidgetModel>
    GetSeasonPassRewardShopOfferWidgetModel(ISeasonPassEventController& seasonPass, eRewardShopOfferType rewardType,
                                            SummedTracks tracks) const = 0;
};

} // namespace game
