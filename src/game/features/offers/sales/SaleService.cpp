/*
 * Answers questions about sales by joining the running sale with the static tables. A sale's id
 * leads to its static record, that record to its packs, a pack to its gacha view, and the view to
 * items and quantities. Links that are missing on this path give null or an empty result instead
 * of stopping the caller. The service also adds up gems for analytics, and the installer at the
 * end binds it with its collaborators.
 */
#include "game/features/offers/sales/SaleService.h"

#include "game/features/offers/sales/GalvoraSalesSystem.h"
#include "game/features/offers/sales/SaleAvailabilityService.h"
#include "game/features/offers/sales/SaleDependencyResolver.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleMenuEventListener.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/SaleTierStaticModel.h"
#include "game/features/offers/sales/SalesRepository.h"
#include "game/features/offers/sales/SalesSystem.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(SaleService) {
    INJECT(_salesSystem, _repository, _availabilityService, _staticModel, _gemsProgress);
}

// Tests just the first running sale: if A and B both run and the advertised tier lists only B, the
// answer is null while A comes first.
Ref<SaleDynamicModel> SaleService::GetCurrentActiveSale() const {
    const Ref<SaleDynamicModel> sale = _salesSystem->FindFistAvailableSale();
    const Ref<SaleTierStaticModel> tier = sale ? _repository->FindSaleTier(AdvertisedTier) : nullptr;
    // True only with a sale present, because `tier` stays null without one; the dereference in the
    // next line relies on that.
    const bool isAdvertised = tier && tier->sales.Contains(sale->id) && sale->id != InAppStaticModel::EmptySlot;
    return isAdvertised && _availabilityService->IsAvailable(*sale) ? sale : nullptr;
}

// Keeps the order of `in_apps`, so an index into the result is an index into the record. An
// unknown sale gives an empty list.
List<Ref<InAppStaticModel>> SaleService::GetSaleInApps(const std::string& saleId) const {
    const Ref<SaleStaticModel> sale = _staticModel->sales.GetOr(saleId);
    if (!sale) {
        return {};
    }
    return sale->in_apps.Select([this](const std::string& id) { return _staticModel->GetInApp(id); });
}

List<Ref<InAppStaticModel>> SaleService::GetSaleInApps(const SaleDynamicModel& sale) const {
    return GetSaleInApps(sale.id);
}

Ref<InAppStaticModel> SaleService::GetSaleInApp(const std::string& saleId, int inAppIndex) const {
    const List<Ref<InAppStaticModel>> inApps = GetSaleInApps(saleId);
    // An index out of range gives null, and so does an unknown sale, whose list has no index at
    // all.
    return inApps.HasIndex(inAppIndex) ? inApps[inAppIndex] : nullptr;
}

Ref<InAppStaticModel> SaleService::GetSaleInApp(const SaleDynamicModel& sale) const {
    return GetSaleInApp(sale.id);
}

Ref<SaleInfoStaticModel> SaleService::GetSaleInfo(const std::string& saleId) const {
    return _repository->FindSaleInfo(saleId);
}

Ref<SaleInfoStaticModel> SaleService::GetSaleInfo(const SaleDynamicModel& sale) const {
    return GetSaleInfo(sale.id);
}

// Starts from the `in_app` of the dynamic sale, not from the `in_apps` list of the static record
// that the pack getters use.
Ref<GachaViewStaticModel> SaleService::GetSaleGachaView(const SaleDynamicModel& sale) const {
    const Ref<InAppStaticModel> inApp = _staticModel->GetInApp(sale.in_app);
    return inApp ? _staticModel->GetGachaView(inApp->gacha) : nullptr;
}

SaleItems SaleService::GetSaleItems(const SaleDynamicModel& sale) const {
    SaleItems items;
    for (const Ref<InAppStaticModel>& inApp : GetSaleInApps(sale)) {
        // A null pack contributes an empty map, so the other packs still count.
        for (const auto& [item, quantity] : inApp ? GetSaleItemsByInApp(*inApp) : SaleItems()) {
            // Adds to what earlier packs brought: 2 of an item in one pack and 3 in the next make
            // 5.
            items.GetOrAdd(item) += quantity;
        }
    }
    return items;
}

SaleItems SaleService::GetSaleItemsByInApp(const InAppStaticModel& inApp) const {
    const Ref<GachaViewStaticModel> view = _staticModel->GetGachaView(inApp.gacha, /*showDebug=*/false);
    if (!view) {
        return {};
    }
    SaleItems items;
    for (const auto& [id, quantity] : view->ItemsQuantity()) {
        // An id without an item record is logged by the repository and left out of the result.
        if (const Ref<SaleItemStaticModel> item = _repository->FindSaleItem(id)) {
            items.Set(item, quantity);
        }
    }
    return items;
}

void SaleService::SendGemsAnalytics(const std::string& inAppId, const GachaPrizes& prizes) {
    SendGemsAnalytics(inAppId, _staticModel->GetInApp(inAppId), prizes);
}

void SaleService::SendGemsAnalytics(const std::string& elementId, const Ref<InAppStaticModel>& inApp,
                                    const GachaPrizes& prizes) {
    int gems = 0;
    // The null check sits in the loop condition, so without a pack only the prizes are counted.
    for (int slot = 0; inApp && slot < inApp->GetResourcesCount(); ++slot) {
        gems += inApp->GetResourceType(slot) == CurrencyIds::Gems ? inApp->GetResourceAmount(slot) : 0;
    }
    for (const Ref<GachaPrizesModel>& prize : prizes) {
        // Prizes name their currency in `json`. With 50 gems in the slots, a prize of 20 gems and
        // one of another currency, the report says 70.
        gems += prize->json == CurrencyIds::Gems ? ToInt(prize->value) : 0;
    }
    // Reports a total of 0 as well.
    _gemsProgress->ReportGain(eGainHardCoinSource::SALE, elementId, gems);
}

void GalvoraSaleInstaller::InstallBindings(Container& container) {
    container.Bind<SaleService>();
    container.BindWithInterfaces<GalvoraSalesSystem>();
    container.Bind<SalesRepository>();
    // Bound through the interface, so users have to inject ISaleMenuEventListener and not the
    // class.
    container.Bind<ISaleMenuEventListener>().To<SaleMenuEventListener>();
    container.Bind<ISaleAvailabilityService>().To<SaleAvailabilityService>();
    container.Bind<SaleDependencyResolver, ISaleDependencyResolver>();
}

} // namespace game
