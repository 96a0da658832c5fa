/*
 * Sorts the running client sales into two timed rotations, one-shot and weekly, and into lists per
 * tier, and reports to the listener as they change. `Initialize` prepares the timers,
 * `InitRotation` fills both groupings from the sales already active, and from then on the
 * activation, purchase and deactivation events keep them in step. A rotation's current sale is the
 * last one in its list, while a tier's is the one that started latest. A rotation's timer is
 * played when its first sale arrives and stopped once none is left.
 */
#include "game/features/offers/sales/ClientSaleViewRotationService.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/timers/ITimerSystem.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(ClientSaleViewRotationService) {
    INJECT(_timerSystem, _clientSaleService, _listener, _marketSystem);
}

void ClientSaleViewRotationService::Initialize() {
    // Clears what an earlier call set up, so that no old timer keeps calling `Rotate` beside the
    // new one.
    Dispose();
    for (Rotation* rotation : {&_oneShot, &_weekly}) {
        rotation->timer = _timerSystem->GetTimer(REFRESH_SALES_TIME);
        rotation->timer->OnNotifyAction().Add({this, [this, rotation] { Rotate(*rotation); }});
    }
}

void ClientSaleViewRotationService::InitRotation() {
    const List<Ref<SaleStaticModel>> active = _clientSaleService->GetActiveClientSales();
    for (Rotation* rotation : {&_oneShot, &_weekly}) {
        // The list is replaced rather than extended, so a sale that was activated before this call
        // does not come in twice.
        rotation->sales = active.Where([&](const auto& sale) { return FindRotation(*sale) == rotation; });
        if (!rotation->sales.IsEmpty()) {
            Start(*rotation);
        }
    }
    for (const Ref<SaleStaticModel>& sale : active) {
        AddToTier(sale);
    }
}

void ClientSaleViewRotationService::Dispose() {
    for (Rotation* rotation : {&_oneShot, &_weekly}) {
        // The timer is still null when the first `Initialize` passes through here.
        if (rotation->timer) {
            rotation->timer->Dispose();
        }
        *rotation = {};
    }
    _salesByTier.Clear();
}

Ref<SaleStaticModel> ClientSaleViewRotationService::GetCurrentSaleForTier(int tier) const {
    // A tier without sales yields an empty list, and so a null sale.
    return _salesByTier.GetOr(tier).GetMostRecentStartedSale();
}

Map<int, List<Ref<SaleStaticModel>>> ClientSaleViewRotationService::GetSalesForEachTier() const {
    Map<int, List<Ref<SaleStaticModel>>> salesByTier;
    for (const auto& [tier, sales] : _salesByTier) {
        salesByTier.Add(tier, sales.GetSales());
    }
    return salesByTier;
}

List<int> ClientSaleViewRotationService::GetTiers() const {
    List<int> tiers = _salesByTier.Keys();
    tiers.Sort();
    return tiers;
}

void ClientSaleViewRotationService::OnClientSaleActivated(const Ref<SaleStaticModel>& sale) {
    if (sale->Type() == ClientSaleType::onetime) {
        _listener->OnOneTimeSaleActivated(sale);
    }
    if (Rotation* rotation = FindRotation(*sale)) {
        rotation->sales.Add(sale);
        // A count of 1 means that the rotation was empty until now, so its timer has to be
        // started. A second sale becomes `Current` at once, but leaves the timer at its pace and
        // is announced as a rotation at the next tick.
        if (rotation->sales.Count() == 1) {
            Start(*rotation);
        }
    }
    AddToTier(sale);
}

void ClientSaleViewRotationService::OnClientSaleBought(const Ref<SaleStaticModel>& sale) {
    if (_clientSaleService->IsClientSaleFullyPurchased(sale->id)) {
        Debug::Log("#client sale# Client sale " + sale->id + " fully purchased");
        // Logged ahead of the removal below, so a one-shot sale that was just bought up is still
        // in this list.
        Debug::Log("#client sale# Active one shot sales - " +
                   Join(_oneShot.sales.Select([](const auto& active) { return active->id; }), ", "));
        OnClientSaleDeactivated(sale);
    }
    // Counts each purchase, including one that leaves the sale open for more.
    _marketSystem->AddToStatistic(sale->id, 1, /*ignoreEvent=*/true);
}

void ClientSaleViewRotationService::OnClientSaleDeactivated(const Ref<SaleStaticModel>& sale) {
    if (Rotation* rotation = FindRotation(*sale)) {
        rotation->sales.Remove(sale);
        Rotate(*rotation);
    }
    RemoveFromTier(sale);
}

ClientSaleViewRotationService::Rotation* ClientSaleViewRotationService::FindRotation(const SaleStaticModel& sale) {
    // A weekly sale with duration 0 has no rotation, while a one-shot sale with duration 3600 goes
    // to `_oneShot`. One-time sales have none either, but with a positive duration they still
    // enter their tier.
    if (sale.duration <= 0) {
        return nullptr;
    }
    if (sale.Type() == ClientSaleType::oneshot) {
        return &_oneShot;
    }
    return sale.Type() == ClientSaleType::weekly ? &_weekly : nullptr;
}

void ClientSaleViewRotationService::Start(Rotation& rotation) {
    rotation.timer->Play();
    Rotate(rotation);
}

void ClientSaleViewRotationService::Rotate(Rotation& rotation) {
    if (rotation.sales.IsEmpty()) {
        // There is no return here: the listener must also hear the null sale, or it would go on
        // showing the one that ended.
        rotation.timer->Stop();
    }
    // The kind is told by address, so callers must pass the member itself and not a copy.
    if (&rotation == &_weekly) {
        _listener->OnWeeklySaleRotated(rotation.Current());
    } else {
        _listener->OnOneShotSaleRotated(rotation.Current());
    }
}

void ClientSaleViewRotationService::AddToTier(const Ref<SaleStaticModel>& sale) {
    if (sale->duration <= 0) {
        return;
    }
    _salesByTier.GetOrAdd(sale->tier).AddSale(sale, *_clientSaleService);
    _listener->OnSaleAddedToTier(sale, sale->tier);
}

void ClientSaleViewRotationService::RemoveFromTier(const Ref<SaleStaticModel>& sale) {
    StartTimeOrderedSales* sales = _salesByTier.Find(sale->tier);
    if (!sales) {
        return;
    }
    sales->RemoveSale(sale);
    // Dropping the empty tier keeps `GetTiers` to tiers that have a sale, which lets its callers
    // use the current sale of each without a null check.
    if (sales->GetSalesCount() == 0) {
        _salesByTier.Remove(sale->tier);
    }
    _listener->OnSaleRemovedToTier(sale, sale->tier);
}

void ClientSaleViewRotationService::StartTimeOrderedSales::AddSale(const Ref<SaleStaticModel>& sale,
                                                                   const ClientSaleService& service) {
    if (!_sales.Contains(sale)) {
        _sales.Add(sale);
        // Sales that started at 100, 300 and 200 end up as 300, 200, 100, so the first is the
        // newest. Start times are read only here, when a sale is added.
        _sales.SortByDescending([&](const auto& each) { return service.GetClientSaleStartTime(each->id); });
    }
}

} // namespace game
