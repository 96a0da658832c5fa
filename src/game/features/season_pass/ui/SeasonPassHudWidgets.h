#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// An offer of the season pass on the HUD.
class IMainMenuNewSeasonPassOffersWidgetUIModel : public virtual Object {
public:
    virtual std::string InAppId() const = 0;
};

/// Hears the taps on those offers.
class IMainMenuNewSeasonPassOfferWidgetEventsListener : public virtual Object {
public:
    virtual void OnMainMenuNewSeasonPassOfferClicked(const IMainMenuNewSeasonPassOffersWidgetUIModel& offer) = 0;
};

/// What the menus ask about the season pass.
class ISeasonPassUIService : public virtual Object {
public:
    virtual Ref<IMainMenuNewSeasonPassOffersWidgetUIModel> CreateMainMenuNewSeasonPassOffersWidgetModel() const = 0;
    virtual void SendMenuAnalyticsEvent() = 0;
};

/// The offers of the season pass.
class IUISeasonPassBonusService : public virtual Object {
public:
    virtual bool AreAllOffersPurchased() const = 0;
};

/// The rewards of the current pass that wait to be claimed.
class IUISeasonPassRewardsService : public virtual Object {
public:
    virtual int UnclaimedRewardsAmount() const = 0;
    virtual int GetUnclaimedRewardsCount(const std::string& tierId) const = 0;
    virtual bool HasVehicleReward() const = 0;
};

class MainMenuNewSeasonPassOffersWidget
    : public BaseWidgetOf<IMainMenuNewSeasonPassOffersWidgetUIModel, IMainMenuNewSeasonPassOfferWidgetEventsListener> {
};

} // namespace game
