/*
 * Carries out purchases of the server's sales and keeps the books around them. The `Purchase`
 * overloads narrow their arguments down to one pack and end in the last overload, which hands the
 * sales system a callback that records the purchase and grants the contents. Two bus messages do
 * the rest: the elapsed seconds lead to a refresh now and then, and a recovered purchase is
 * counted and registered.
 */
#include "game/features/offers/sales/GalvoraSalesSystem.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/offers/sales/SaleDependencyResolver.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SalesSystem.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppGrantService.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"

namespace game {
namespace {

constexpr int RefreshSeconds = 15 * 60;

} // namespace

DESCRIBE(GalvoraSalesSystem) {
    INJECT(_salesSystem, _saleService, _dependencyResolver, _grants, _marketSystem, _progressGoalsExtraData,
           _messageBus);
}

void GalvoraSalesSystem::Initialize() {
    _messageBus->SubscribeAll(this, &GalvoraSalesSystem::OnSecondElapsed, &GalvoraSalesSystem::OnInAppRecovered);
}

void GalvoraSalesSystem::Purchase(const std::string& id, const OfferAction& onSuccess, const Action<>& onFailure) {
    Purchase(id, 0, onSuccess, onFailure);
}

void GalvoraSalesSystem::Purchase(const std::string& id, const std::string& inappId, const OfferAction& onSuccess,
                                  const Action<>& onFailure) {
    // The list may hold null packs, hence the first check. If no pack has this id, null is passed
    // on to the last overload.
    const auto isNamed = [&](const Ref<InAppStaticModel>& inApp) { return inApp && inApp->id == inappId; };
    Purchase(id, _saleService->GetSaleInApps(id).FindOrDefault(isNamed), onSuccess, onFailure);
}

void GalvoraSalesSystem::Purchase(const std::string& id, int inappIndex, const OfferAction& onSuccess,
                                  const Action<>& onFailure) {
    Purchase(id, _saleService->GetSaleInApp(id, inappIndex), onSuccess, onFailure);
}

void GalvoraSalesSystem::Purchase(const std::string& saleId, const Ref<InAppStaticModel>& saleInApp,
                                  const OfferAction& onSuccess, const Action<>& onFailure) {
    // Read before the purchase begins, so that the callback can tell what this one cost: 10 before
    // and 14.99 after records 4.99.
    const double beforeUSD = _grants->TotalSpent();
    // Captures by value, because the callback may run after this method has returned. The contents
    // are added before the order is settled, and the caller hears of it last.
    const auto grant = [this, saleId, saleInApp, beforeUSD, onSuccess](const OfferTakingResult& result) {
        _progressGoalsExtraData->AddEventPurchase(saleId, _grants->TotalSpent() - beforeUSD);
        _marketSystem->AddToStatistic(saleId, 1, /*ignoreEvent=*/true);
        _grants->AddContents(saleInApp, result);
        _grants->Settle(result.order);
        onSuccess(result);
    };
    _salesSystem->Purchase(saleId, saleInApp, {this, grant}, onFailure);
}

void GalvoraSalesSystem::OnSecondElapsed(const ServerTimeController::SecondElapsedEvent& event) {
    // The count reaches 900 after 15 minutes, but a refresh waits as long as a sale is available.
    // The count is not reset meanwhile, so if the last sale goes at second 1000, the refresh comes
    // with the next event.
    if (++_secondsSinceRefresh >= RefreshSeconds && !_salesSystem->FindFistAvailableSale()) {
        _secondsSinceRefresh = 0;
        _salesSystem->Refresh({}, {});
    }
}

void GalvoraSalesSystem::OnInAppRecovered(const InAppRecoveredEvent& event) {
    if (!event.saleId.empty()) {
        _marketSystem->AddToStatistic(event.saleId, 1, /*ignoreEvent=*/true);
        // Registered before the refresh, so that dependency checks made from then on already count
        // this sale as bought.
        _dependencyResolver->RegisterPurchasedSale(event.saleId);
        _salesSystem->RefreshWarehouses();
    }
}

} // namespace game
