/*
 * Answers which pack sells a product at this moment, and at what discount, by asking the
 * controller or sale that looks after that product. `Of` wraps the lookup in a price model that
 * repeats it at each read, so a screen can hold the model while sales begin and end. `IsSoldNow`
 * runs the same lookup over the products of the enum, so prices and checks agree.
 */
#include "game/features/offers/ui/ProductPrices.h"

#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"
#include "game/features/offers/premium_rides/ui/PremiumGeneratorUIService.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(ProductPrices, ProductPrices);

DESCRIBE(ProductPrices) {
    INJECT(_prices, _noAds, _qualitySeal, _generalManager, _marketSystem, _saleService);
}

Ref<IOfferPriceUIModel> ProductPrices::Of(eProduct product) const {
    // The lambda holds a plain `this`, so the model must not be read after this service is gone.
    return New<OfferPrice>(_prices, [this, product] { return CurrentOffer(product); });
}

ProductOffer ProductPrices::CurrentOffer(eProduct product) const {
    switch (product) {
    case eProduct::NO_ADS:
        return {_noAds->GetCurrentNoAdsInAppId(), NoAdsSaleController::NO_ADS_DEFAULT_IN_APP_ID,
                _noAds->GetDiscountForCurrentNoAdsSale()};
    case eProduct::QUALITY_SEAL:
        return _qualitySeal->CurrentOffer();
    case eProduct::GENERAL_MANAGER:
        return _generalManager->CurrentOffer();
    case eProduct::PREMIUM_RIDE:
        return PremiumRideOffer();
    }
    // Reached only by a value outside the enum; the offer then has default fields.
    return {};
}

bool ProductPrices::IsSoldNow(const std::string& inAppId) const {
    const auto isSoldBy = [&](eProduct product) { return CurrentOffer(product).inAppId == inAppId; };
    return EnumValues<eProduct>().Any(isSoldBy);
}

ProductOffer ProductPrices::PremiumRideOffer() const {
    const std::string regular = IPremiumGeneratorUIService::RegularInAppId;
    const Ref<SaleStaticModel> sale = _marketSystem->GetSaleForPremiumGenerator(IPremiumGeneratorUIService::RideId);
    // A sale must list at least one pack, as its first is the one sold. Without a sale both ids
    // are the regular pack.
    return sale ? ProductOffer{sale->in_apps.First(), regular, _saleService->GetSaleInfo(sale->id)->discount}
                : ProductOffer{regular, regular};
}

} // namespace game
