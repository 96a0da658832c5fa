/*
 * Declares the menu that offers the event's pass, built on MarketMenu and holding a model beside
 * the widgets for pictures, price and time. The menu implements the purchase listener itself, so
 * the request to buy arrives at the same object that holds the injected service for it.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class IQuestRotatingEventVipOfferMenuModel;
class IQuestRotatingEventVipOfferMenuService;
class ParallaxEffect;
class RotatingEventsUIService;

/// Hears the button that buys the pass.
class IQuestRotatingEventVipOfferMenuEventsListener : public virtual Object {
public:
    virtual void PurchasePremiumPass() = 0;
};

/// Tells what the event's pass brings, and sells it while the event lasts.
class QuestRotatingEventVipOfferMenu : public MarketMenu, public IQuestRotatingEventVipOfferMenuEventsListener {
public:
    static void Describe(Type<QuestRotatingEventVipOfferMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    // The mini menu answers with the same id, so the two cannot be told apart by it.
    std::string OfferId() const override { return "EVENT_PASS"; }
    void SetData(const Ref<IQuestRotatingEventVipOfferMenuModel>& model);
    void Refresh() override;
    void PurchasePremiumPass() override;

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

private:
    void RefreshTimeLeft();

    Inject<IQuestRotatingEventVipOfferMenuService> _menuService;
    Inject<RotatingEventsUIService> _rotatingEventsUIService;
    Ref<Image> _rideImage;
    Ref<Image> _specialRideInfoImage;
    Ref<Image> _rideDioramaImage;
    Ref<Label> _priceLabel;
    Ref<Label> _timeLeftLabel;
    Ref<GalvoraButton> _buyButton;
    List<Ref<ParallaxEffect>> _patterns;
    // The running event's model works out each answer when asked, so holding on to it does not
    // freeze the price or the time.
    Ref<IQuestRotatingEventVipOfferMenuModel> _model;
};

} // namespace game
