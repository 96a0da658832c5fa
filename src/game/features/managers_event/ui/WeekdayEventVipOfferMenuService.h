/*
 * Keeps the store out of the offer menu: the menu sees only a price and a purchase call, while the
 * implementations here hold the store's services.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IGalvoraInAppPurchaseAdapter;
class IInAppsUIService;

class IWeekdayEventVipOfferMenuModel : public virtual Object {
public:
    // Text that is ready to display, as the menu puts it on the label unchanged.
    virtual std::string Price() const = 0;
};

class WeekdayEventVipOfferMenuModel : public IWeekdayEventVipOfferMenuModel {
public:
    static void Describe(Type<WeekdayEventVipOfferMenuModel>& type);

    // Asks the price service at each call and stores nothing.
    std::string Price() const override;

private:
    Inject<IInAppsUIService> _inAppsUIService;
};

/// Sells the managers event's pass.
class IWeekdayEventVipOfferMenuService : public virtual Object {
public:
    virtual Ref<IWeekdayEventVipOfferMenuModel> GetMenuModel() const = 0;
    /// Calls nothing back when the purchase fails or is cancelled.
    virtual void PurchasePremiumPass(const Action<>& onSuccess) = 0;
};

class WeekdayEventVipOfferMenuService : public IWeekdayEventVipOfferMenuService {
public:
    static void Describe(Type<WeekdayEventVipOfferMenuService>& type);

    // Returns a new model each time.
    Ref<IWeekdayEventVipOfferMenuModel> GetMenuModel() const override;
    void PurchasePremiumPass(const Action<>& onSuccess) override;

private:
    Inject<Container> _container;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
};

} // namespace game
