/*
 * Adapts the seal's entry in ProductPrices to the interface that the menu reads, and sells the
 * seal. The id, the discount and the prices are fetched anew through Seal() on each call, so none
 * is stored here. Purchase() uses the id that the price model gives at that moment.
 */
#include "game/features/offers/no_ads/ui/NewQualitySealUIService.h"

#include "game/features/offers/no_ads/ui/PermanentPurchaseService.h"
#include "game/features/offers/ui/ProductPrices.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class NewQualitySealUIService : public INewQualitySealUIService {
public:
    static void Describe(Type<NewQualitySealUIService>& type);

    std::string InAppId() const override { return Seal()->InAppId(); }
    bool IsDiscountActive() const override { return Seal()->IsDiscountActive(); }
    bool IsEvent() const override { return _marketSystem->IsCurrentIslandEventIsland(); }
    void Purchase() override { _purchaseService->Purchase(InAppId(), "NEW_QUALITY_SEAL"); }
    std::string GetPriceFormatted() const override { return Seal()->Price(); }
    std::string GetTimedPriceFormatted() const override { return Seal()->TimedPrice(); }
    float GetOffValue() const override { return Seal()->OffValue(); }

private:
    Ref<IOfferPriceUIModel> Seal() const { return _productPrices->Of(eProduct::QUALITY_SEAL); }

    Inject<MarketSystem> _marketSystem;
    Inject<PermanentPurchaseService> _purchaseService;
    Inject<ProductPrices> _productPrices;
};

// Ties the class to the interface that the menu injects, since the class itself is declared only
// here.
BIND_UI_SERVICE(INewQualitySealUIService, NewQualitySealUIService);

DESCRIBE(NewQualitySealUIService) {
    INJECT(_marketSystem, _purchaseService, _productPrices);
}

} // namespace game
