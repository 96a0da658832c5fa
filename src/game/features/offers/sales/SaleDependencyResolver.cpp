/*
 * Stores the ids of bought sales as one comma-separated preference and checks other sales against
 * it. A sale meets its conditions if it has an info record, none of its excluding sales was
 * bought, its including sales allow it, and the player owns none of its unique items.
 */
#include "game/features/offers/sales/SaleDependencyResolver.h"

#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "platform/device/Preferences.h"

namespace game {

DESCRIBE(SaleDependencyResolver) {
    INJECT(_saleService, _dynamicModel, _marketSystem);
}

void SaleDependencyResolver::RegisterPurchasedSale(const std::string& saleId) {
    using platform::Preferences;
    // An id is stored once however often it is registered. Adding b to ",a" gives ",a,b", so an id
    // must not contain a comma itself.
    if (!IsSalePurchased(saleId)) {
        Preferences::SetString(PURCHASED_SALES_KEY, Preferences::GetString(PURCHASED_SALES_KEY) + "," + saleId);
    }
}

bool SaleDependencyResolver::IsSalePurchased(const std::string& saleId) const {
    // Compares whole ids, so a stored "sale10" does not count as "sale1".
    return SplitWords(platform::Preferences::GetString(PURCHASED_SALES_KEY), ",").Contains(saleId);
}

bool SaleDependencyResolver::MeetsDependencyConditions(const SaleDynamicModel& sale) const {
    const Ref<SaleInfoStaticModel> info = _saleService->GetSaleInfo(sale);
    return info && !IsExcluded(*info) && MustBeIncluded(*info) &&
           !IsAnyUniqueItemOwned(_saleService->GetSaleItems(sale));
}

bool SaleDependencyResolver::IsExcluded(const SaleInfoStaticModel& info) const {
    // One bought sale from the list is enough to exclude.
    return info.exclude_if_purchased.Any([this](const std::string& id) { return IsSalePurchased(id); });
}

bool SaleDependencyResolver::MustBeIncluded(const SaleInfoStaticModel& info) const {
    return !info.include_if_purchased ||
           info.include_if_purchased->Any([this](const std::string& id) { return IsSalePurchased(id); });
}

bool SaleDependencyResolver::IsAnyUniqueItemOwned(const SaleItems& items) const {
    // A single owned item closes the whole sale, even if its other items could still be had. The
    // ad removal counts for the whole game, but a manager or quality seal only for the park that
    // the item names.
    return items.Keys().Any([this](const Ref<SaleItemStaticModel>& item) {
        switch (item->Type()) {
        case SaleItemType::noads:
            return IsNoAdsPurchased();
        case SaleItemType::manager:
            return IsManagerPurchased(item->park);
        case SaleItemType::qualityseal:
            return IsQualitySealPurchased(item->park);
        default:
            return false;
        }
    });
}

bool SaleDependencyResolver::IsNoAdsPurchased() const {
    // The presence of the research entry is itself the proof of purchase; nothing in it is read.
    return _dynamicModel->GetPremiumResearch(NoAdsSaleController::NoAdsResearchID) != nullptr;
}

bool SaleDependencyResolver::IsManagerPurchased(const std::string& park) const {
    return _marketSystem->HasIslandGeneralManager(park);
}

bool SaleDependencyResolver::IsQualitySealPurchased(const std::string& park) const {
    return _marketSystem->HasIslandGoldenGates(park);
}

} // namespace game
