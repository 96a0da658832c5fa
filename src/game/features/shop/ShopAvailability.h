/*
 * Answers two questions for the shop's screens: whether a section can be shown, and which client
 * sales belong in the shop now. Both queries are const and the class holds nothing but injected
 * services, so it keeps no answer of its own between calls. ShopUIService forwards its methods of
 * the same names here, then picks its multi-sale and weekend offers out of the one list of sales.
 */
#pragma once

#include "game/ui/menus/MenuPages.h"

namespace game {

class ClientSaleService;
class ClientSaleViewRotationService;
class GalvoraDraftBoostersDraftController;
class GalvoraGameStaticModelProvider;
class GalvoraSeasonSaleEventListener;
class IMainMenuUIService;
class ISeasonPassEventSystem;
class MarketGameStaticModel;
class MarketSystem;
class NoAdsSaleController;
class SaleService;
class SaleStaticModel;
class ShopSectionsStaticModel;

/// Which sections the shop has just now, and which of the client's sales.
class ShopAvailability : public virtual Object {
public:
    static constexpr int COMMON_SALE_CATEGORY_INDEX = -1;
    static constexpr int MAX_CLIENT_SALES_IN_SHOP_PER_TIER = 2;

    static void Describe(Type<ShopAvailability>& type);

    bool IsSectionAvailable(eShopSection section) const;
    List<Ref<SaleStaticModel>> GetShopActiveClientSales() const;

private:
    /// The rule of most sections: it has a row whose goals are reached, and something to sell.
    bool IsUnlockedAndStocked(eShopSection section) const;
    // Takes the row by reference, so the caller must already have found one for the section.
    bool MeetsShopSectionRequirements(const ShopSectionsStaticModel& section) const;
    bool SectionHasElementsAvailable(eShopSection section) const;
    bool HasBoosters() const;
    bool IsVikingRideOnSale() const;

    Inject<ClientSaleService> _clientSaleService;
    Inject<ClientSaleViewRotationService> _saleRotation;
    Inject<GalvoraDraftBoostersDraftController> _boostersDraft;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<GalvoraSeasonSaleEventListener> _seasonSales;
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<MarketSystem> _marketSystem;
    Inject<NoAdsSaleController> _noAdsSaleController;
    Inject<SaleService> _saleService;
};

} // namespace game
