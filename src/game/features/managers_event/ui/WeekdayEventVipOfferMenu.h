/*
 * Declares the menu that offers the pass and also handles its own buy tap, holding a model only
 * from `PreShow` to `PostHide`.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IWeekdayEventVipOfferMenuModel;
class IWeekdayEventVipOfferMenuService;
class ParallaxEffect;

class IWeekdayEventVipOfferMenuEventsListener : public virtual Object {
public:
    virtual void PurchasePremiumPass() = 0;
};

/// Offers the pass that opens the managers event's premium rewards.
class WeekdayEventVipOfferMenu : public MarketMenu, public IWeekdayEventVipOfferMenuEventsListener {
public:
    static void Describe(Type<WeekdayEventVipOfferMenu>& type);

    /// Redraws at once.
    void SetData(const Ref<IWeekdayEventVipOfferMenuModel>& model);
    // Needs a model, so it must not be called before `PreShow` or after `PostHide`.
    void Refresh() override;
    // Not the store's product id, which the menu's service keeps to itself.
    std::string OfferId() const override { return "MANAGERS_EVENT_PASS"; }

    void PurchasePremiumPass() override;

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void PostHide() override;

private:
    // Runs only on success, so a failed or cancelled purchase leaves the menu open.
    void OnPassBought();

    Inject<IWeekdayEventVipOfferMenuService> _menuService;
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _buyButton;
    List<Ref<ParallaxEffect>> _patterns;
    Ref<IWeekdayEventVipOfferMenuModel> _model;
};

} // namespace game
