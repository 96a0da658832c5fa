/*
 * Declares a small menu that listens to its one shop card and passes purchases to an injected
 * service.
 */
#pragma once

#include "game/features/shop/ui/ShopOfferWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

class IQuestRotatingEventVipOfferMiniMenuUIService;

/// Sells the pass with the shop's card, over the hub.
class QuestRotatingEventVipOfferMiniMenu : public MarketMenu, public IShopOfferWidgetEventListener {
public:
    static void Describe(Type<QuestRotatingEventVipOfferMiniMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    // The same id as the full menu of the pass, so code that goes by the id alone sees one offer.
    std::string OfferId() const override { return "EVENT_PASS"; }
    void OnOfferClicked(ShopOfferWidget& offer) override;

protected:
    void InitializeInternal() override;
    void PreShow() override;

private:
    Inject<IQuestRotatingEventVipOfferMiniMenuUIService> _uiService;
    Ref<ShopOfferWidget> _shopOfferWidget;
};

} // namespace game
