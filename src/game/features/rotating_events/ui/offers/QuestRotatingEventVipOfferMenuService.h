#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GalvoraUISystem;
class IGalvoraInAppPurchaseAdapter;
class IGameAnalyticsCustomDimensionsService;
class IInAppsUIService;
class RotatingEventsUIService;

/// The event's pass, as its own menu offers it.
class IQuestRotatingEventVipOfferMenuModel : public virtual Object {
public:
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual Ref<Sprite> SpecialRideInfoIcon() const = 0;
    virtual std::string Price() const = 0;

    /// In seconds.
    virtual int TimeLeft() const = 0;
    virtual Ref<Sprite> DioramaIcon() const = 0;
};

/// That of the running event.
class QuestRotatingEventVipOfferMenuModel : public IQuestRotatingEventVipOfferMenuModel, public RotatingEventUIModel {
public:
    static void Describe(Type<QuestRotatingEventVipOfferMenuModel>& type);

    Ref<Sprite> RideIcon() const override;
    Ref<Sprite> SpecialRideInfoIcon() const override;
    std::string Price() const override;
    int TimeLeft() const override { return CurrentEvent().timeToFinish(); }
    Ref<Sprite> DioramaIcon() const override;

private:
    Inject<IInAppsUIService> _inAppsUIService;
};

/// Sells the pass.
class IQuestRotatingEventVipOfferMenuService : public virtual Object {
public:
    virtual Ref<IQuestRotatingEventVipOfferMenuModel> GetMenuModel() const = 0;

    /// By the time of `onSuccess`, the event's open menus show the pass as owned.
    virtual void PurchasePremiumPass(const Action<>& onSuccess) = 0;
};

/// Sells it through the store.
class QuestRotatingEventVipOfferMenuService : public IQuestRotatingEventVipOfferMenuService {
public:
    static void Describe(Type<QuestRotatingEventVipOfferMenuService>& type);

    Ref<IQuestRotatingEventVipOfferMenuModel> GetMenuModel() const override;
    void PurchasePremiumPass(const Action<>& onSuccess) override;

private:
    Inject<Container> _diContainer;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IGameAnalyticsCustomDimensionsService> _customDimensionsService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
};

} // namespace game
