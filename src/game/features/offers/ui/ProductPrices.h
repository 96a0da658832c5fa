#pragma once

#include "game/features/offers/ui/OfferPriceView.h"

namespace game {

class GeneralManagerController;
class IInAppsUIService;
class MarketSystem;
class NoAdsSaleController;
class QualitySealController;
class SaleService;

/// The products that several screens sell, and that may be on sale.
enum class eProduct { NO_ADS, QUALITY_SEAL, GENERAL_MANAGER, PREMIUM_RIDE };
ENUM_NAMES(eProduct, NO_ADS, QUALITY_SEAL, GENERAL_MANAGER, PREMIUM_RIDE);

/// What such a product costs, for the HUD, the shop and every popup. An island's own products are those of the current
/// one.
class ProductPrices : public virtual Object {
public:
    static void Describe(Type<ProductPrices>& type);

    /// The price follows the product's sales.
    Ref<IOfferPriceUIModel> Of(eProduct product) const;
    /// The pack that sells it just now.
    ProductOffer CurrentOffer(eProduct product) const;
    /// Whether one of them is sold by this pack just now.
    bool IsSoldNow(const std::string& inAppId) const;

private:
    ProductOffer PremiumRideOffer() const;

    Inject<IInAppsUIService> _prices;
    Inject<NoAdsSaleController> _noAds;
    Inject<QualitySealController> _qualitySeal;
    Inject<GeneralManagerController> _generalManager;
    Inject<MarketSystem> _marketSystem;
    Inject<SaleService> _saleService;
};

} // namespace game
