#pragma once

#include "game/features/store/ui/InAppMarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class GalvoraUISystem;
class IInAppsUIService;
class NoAdsSaleController;
class OfferButton;
class PermanentPurchaseService;
class ProductPrices;

/// Offers to remove the ads for good, at the discount that holds now.
class NoAdsMenu : public InAppMarketMenu {
public:
    static constexpr const char* INAPP_CONTEXT = "NO_ADS:SPECIAL_SALE";

    static void Describe(Type<NoAdsMenu>& type);

    std::string OfferId() const override { return "NO_ADS"; }
    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnBuyButtonClick() override;
    void OnPurchaseSuccess(const OfferTakingResult& result) override;

    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<IInAppsUIService> _inAppsUIService;
    Inject<PermanentPurchaseService> _purchaseService;
    Inject<ProductPrices> _productPrices;
    Ref<OfferButton> _buyButton;
    Ref<Node> _timer;
    Ref<Label> _timerText;
};

/// Leads to where no-ads is sold: the shop while temporary packs are, and otherwise its own menu.
void ShowNoAdsOffer(GalvoraUISystem& ui);

} // namespace game
