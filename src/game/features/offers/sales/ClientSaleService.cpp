/*
 * Starts, tracks and ends the sales that the client runs by itself. Initialize rebuilds the list
 * of running sales from the stored start times; after that, a message every second drops those
 * that have ended and, under some conditions, starts those that are due. Start and purchase times
 * live in the preferences, while _activeSales is held only in memory and is derived from them
 * again. The queries filter that list afresh by time and purchases, so a sale can vanish from
 * their answers before its id leaves the list.
 */
#include "game/features/offers/sales/ClientSaleService.h"

#include "engine/core/locale/Format.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/format/CurrencyConversor.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/IAppsFlyerTestAbCampaignService.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/purchase_tiers/IPurchaseTiersSystem.h"
#include "game/features/offers/sales/SaleDependencyResolver.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/MainMenu.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"

namespace game {

using platform::Preferences;

namespace {

// The suffixes here and below are part of the stored data: with another suffix, times that are
// already saved would no longer be found.
std::string StartKey(const std::string& saleId) {
    return saleId + "_start_time";
}

std::string BoughtKey(const std::string& saleId) {
    return saleId + "_bought_time";
}

std::string BoughtKey(const std::string& saleId, const std::string& inAppId) {
    // Sale `pack` with in-app `a` gives `pack_a_bought_time`, next to `pack_bought_time` for the
    // sale as a whole.
    return BoughtKey(saleId + "_" + inAppId);
}

std::string ShownStatistic(const std::string& saleId) {
    return Format(ClientSaleService::OFFER_SHOWN_FORMAT, saleId);
}

void Note(const std::string& saleId, const std::string& what) {
    Debug::Log("#client sale# Client sale " + saleId + what);
}

} // namespace

DESCRIBE(ClientSaleService) {
    INJECT(_listener, _saleService, _dependencyResolver, _purchaseTiersSystem, _staticModel, _dynamicModel,
           _marketSystem, _premiumResearchSystem, _vipSystem, _tutorialSystem, _uiSystem, _serverTime, _messageBus);
}

// Starting and ending.

void ClientSaleService::Initialize() {
    // The list has to be filled first: CheckAllSales may start a sale, and RemoveOutrankedSales
    // then looks for rivals among those listed.
    CreateInitialActiveSalesList();
    CheckAllSales();
    CheckForInactiveSales();

    // Old subscriptions are dropped so that a second Initialize does not make each handler run
    // twice.
    _messageBus->UnSubscribeAll(this);
    _messageBus->Subscribe<TestABChangedByCampaingEvent>({this, &ClientSaleService::CheckAllSales});
    _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, &ClientSaleService::OnSecondElapsed});
    _messageBus->Subscribe<InAppRecoveredEvent>({this, &ClientSaleService::OnInAppRecovered});
}

void ClientSaleService::CreateInitialActiveSalesList() {
    _activeSales.Clear();
    for (const Ref<SaleStaticModel>& sale : _staticModel->clientSales.Values()) {
        // A start of 0 means that the sale has not begun. In the TripleOffers test, a sale is also
        // left out when the player's island no longer matches. The listener is not told of the
        // sales taken up here.
        if (IsClientSaleTimeActive(*sale) && GetClientSaleStartTime(sale->id) != 0 && !IsRuledOut(*sale) &&
            !IsClientSaleFullyPurchased(sale->id) && (!TestABUtils::TripleOffers() || MeetsIslandRequirement(*sale))) {
            _activeSales.Add(sale->id);
        }
    }
}

void ClientSaleService::OnSecondElapsed() {
    // Removal comes first, so that a sale that has just been ruled out, which GetActiveClientSales
    // would still return, can't outrank one that is started below.
    CheckForInactiveSales();
    // Only the start of sales depends on the test and the menu; ended ones are removed regardless.
    // Without them, sales start from Initialize, the campaign event or a direct call of
    // CheckClientSaleState.
    if (TestABUtils::NewMonetization() && _uiSystem->GetMainMenu().CanShowSalesRelatedPopups()) {
        CheckAllSales();
    }
}

void ClientSaleService::CheckAllSales() {
    for (const Ref<SaleStaticModel>& sale : _staticModel->clientSales.Values()) {
        CheckClientSaleState(sale->id);
    }
}

void ClientSaleService::CheckClientSaleState(const std::string& saleId) {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    if (!sale) {
        return;
    }
    const int storedStart = GetClientSaleStartTime(saleId);
    if (sale->Type() == ClientSaleType::weekly) {
        const std::optional<int> start = FindWeeklyStart(*sale);
        // The stored start is the midnight of the last run taken up, so a run starts only once:
        // with this Friday stored, the next Friday is the first to differ. While the stored run
        // still lasts, an overlapping one has to wait.
        if (start && start != storedStart && !IsClientSaleTimeActive(*sale) && ClientSaleMeetTheRequirements(*sale)) {
            MarkClientSaleAsActive(sale, *start);
        }
    } else if (storedStart == 0 && ClientSaleMeetTheRequirements(*sale)) {
        // This sale begins now, where a weekly one is dated back to its midnight. The stored start
        // is not reset when the sale ends, so it does not start a second time.
        MarkClientSaleAsActive(sale, _serverTime->Time());
    }
}

void ClientSaleService::MarkClientSaleAsActive(const Ref<SaleStaticModel>& sale, int start) {
    Note(sale->id, " has been mark as active");
    // Stored before the rest because the steps below depend on it: RemoveOutrankedSales sees a
    // timed sale as active only if its stored start is within the duration.
    Preferences::SetInt(StartKey(sale->id), start);
    // The id may still be listed from a weekly run that has ended but was not yet removed. A
    // second entry would make GetActiveClientSales return the sale twice.
    if (!_activeSales.Contains(sale->id)) {
        _activeSales.Add(sale->id);
        Note(sale->id, " added\n List -> " + Join(_activeSales, ", "));
    }
    if (!sale->purchase_tier_id.empty()) {
        // Cached before the listener is told, so that the tier is settled by the time anyone
        // reacts to the new sale.
        _purchaseTiersSystem->CacheTier(sale->purchase_tier_id);
    }
    _listener->OnClientSaleActivated(sale);
    // Comes last, so that a sale that must give way at once is announced before it is withdrawn.
    RemoveOutrankedSales();
}

/// An exclusive sale gives way to any other of its tier.
void ClientSaleService::RemoveOutrankedSales() {
    for (const Ref<SaleStaticModel>& sale : _staticModel->clientSales.Values()) {
        // Whether a sale is active is asked anew on each turn, because a removal changes the
        // answer. Of two exclusive sales in one tier, the first in the table goes, and the second
        // then finds no rival and stays.
        if (!sale->tier_exclusive || !IsClientSaleActive(sale->id)) {
            continue;
        }
        const Ref<SaleStaticModel> rival = GetActiveClientSales().FindOrDefault(
            [&](const auto& other) { return other != sale && other->tier == sale->tier; });
        if (rival) {
            // The Spanish text says that the sale should be destroyed because the rival already
            // exists.
            Note(sale->id, " debería ser destruida. Ya existe " + rival->id);
            RemoveFromAvailableSales(sale);
        }
    }
}

void ClientSaleService::CheckForInactiveSales() {
    // Walks a copy, because RemoveFromAvailableSales takes ids out of _activeSales during the
    // loop.
    for (const std::string& id : List<std::string>(_activeSales)) {
        const Ref<SaleStaticModel> sale = GetClientSaleById(id);
        if (sale && GetClientSaleStartTime(id) != 0 && (!IsClientSaleTimeActive(*sale) || IsRuledOut(*sale))) {
            RemoveFromAvailableSales(sale);
        }
    }
}

void ClientSaleService::RemoveFromAvailableSales(const Ref<SaleStaticModel>& sale) {
    // Remove tells whether the id was listed, so the listener hears of an ending only for a sale
    // that was.
    if (_activeSales.Remove(sale->id)) {
        Note(sale->id, " removed\n List -> " + Join(_activeSales, ", "));
        _listener->OnClientSaleDeactivated(sale);
    }
}

// What is on sale.

List<Ref<SaleStaticModel>> ClientSaleService::GetActiveClientSales() const {
    return _activeSales.Select([this](const std::string& id) { return GetClientSaleById(id); })
        .Where([this](const Ref<SaleStaticModel>& sale) {
            // The null check must come first, as the lookup gives null for an id that is not in
            // the table. A sale that is bought out disappears from here at once, though its id
            // stays listed until its time ends or it is ruled out.
            return sale && IsClientSaleTimeActive(*sale) && !IsClientSaleFullyPurchased(sale->id);
        });
}

List<Ref<SaleStaticModel>> ClientSaleService::GetActiveClientSalesByRemainingTime() const {
    List<Ref<SaleStaticModel>> sales = GetActiveClientSales();
    // An endless sale has the key -1, which is below that of any timed sale.
    sales.SortBy([this](const auto& sale) { return GetClientSaleRemainingTime(sale->id); });
    return sales;
}

bool ClientSaleService::IsClientSaleActive(const std::string& saleId) const {
    return GetActiveClientSales().Any([&](const auto& sale) { return sale->id == saleId; });
}

// What a sale is.

Ref<SaleStaticModel> ClientSaleService::GetClientSaleById(const std::string& saleId) const {
    return _staticModel->clientSales.GetOr(saleId);
}

Ref<SaleStaticModel> ClientSaleService::GetClientSaleByInAppId(const std::string& inAppId) const {
    // If several sales list the same pack, only the first in the table is found, and a recovered
    // purchase is credited to that one.
    return _staticModel->clientSales.Values().FindOrDefault(
        [&](const auto& sale) { return sale->in_apps.Contains(inAppId); });
}

Ref<InAppStaticModel> ClientSaleService::GetInAppById(const std::string& inAppId) const {
    return _staticModel->GetInApp(inAppId);
}

Ref<InAppStaticModel> ClientSaleService::GetInAppByClientSaleId(const std::string& saleId, int index) const {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    if (!sale || sale->in_apps.IsEmpty()) {
        return nullptr;
    }
    // With three packs, an index of 7 gives the last and -1 the first. The empty list is ruled out
    // above because std::clamp needs an upper bound that is not below the lower.
    return GetInAppById(sale->in_apps[std::clamp(index, 0, sale->in_apps.Count() - 1)]);
}

SaleItems ClientSaleService::GetSaleItemsByInApp(const InAppStaticModel& inApp) const {
    return _saleService->GetSaleItemsByInApp(inApp);
}

bool ClientSaleService::IsMultiSale(const std::string& saleId) const {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    return sale && sale->in_apps.Count() > 1 && sale->purchase_tier_id.empty();
}

bool ClientSaleService::IsMultiTierSale(const std::string& saleId) const {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    return sale && sale->in_apps.Count() > 1 && !sale->purchase_tier_id.empty();
}

bool ClientSaleService::IsWeekendSale(const std::string& saleId) const {
    // IsMultiTierSale has already found the sale, so the second lookup is not null here.
    return IsMultiTierSale(saleId) && GetClientSaleById(saleId)->Type() == ClientSaleType::weekly;
}

std::string ClientSaleService::GetFormattedPrice(float price, const std::string& currencyCode) {
    return CurrencyConversor::ToString(currencyCode, price, /*showDecimals=*/true);
}

// Its time.

int ClientSaleService::GetClientSaleStartTime(const std::string& saleId) const {
    return Preferences::GetInt(StartKey(saleId));
}

int ClientSaleService::GetClientSaleRemainingTime(const std::string& saleId) const {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    if (!sale) {
        return 0;
    }
    const int elapsed = _serverTime->Time() - GetClientSaleStartTime(saleId);
    // With a duration of 3600, 1000 seconds elapsed leave 2600, and 4000 elapsed leave 0 instead
    // of -400.
    return sale->duration < 1 ? Endless : std::max(sale->duration - elapsed, 0);
}

std::string ClientSaleService::GetClientSaleRemainingTimeFormatted(const std::string& saleId) const {
    return ToCountdown(GetClientSaleRemainingTime(saleId));
}

void ClientSaleService::AddSaleShow(const std::string& saleId) {
    if (const Ref<SaleStaticModel> sale = GetClientSaleById(saleId); sale && sale->Type() == ClientSaleType::onetime) {
        // The count makes WasOneTimeOfferShown true and with it IsClientSaleTimeActive false, so
        // the next CheckForInactiveSales takes the sale off the list.
        _marketSystem->AddToStatistic(ShownStatistic(saleId), 1, /*ignoreEvent=*/true);
    }
}

bool ClientSaleService::WasOneTimeOfferShown(const std::string& saleId) const {
    return GetClientSaleById(saleId) && _marketSystem->GetStatistic(ShownStatistic(saleId)) > 0;
}

// Buying.

void ClientSaleService::MarkClientSaleAsBought(const std::string& saleId, const std::string& inAppId) {
    // Dates the purchase to the present; a recovered one goes to the overload below with the time
    // it was paid.
    MarkClientSaleAsBought(saleId, inAppId, _serverTime->Time());
}

void ClientSaleService::MarkClientSaleAsBought(const std::string& saleId, const std::string& inAppId, int paidAt) {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    if (!sale) {
        return;
    }
    Note(saleId, " - " + inAppId + " marked as purchased\n");
    // Both keys are needed: IsClientSaleFullyPurchased reads those of the packs for a multi sale
    // and that of the sale for the others. The later time wins, so with 500 stored, a recovered
    // purchase paid at 300 changes nothing.
    for (const std::string& key : {BoughtKey(saleId), BoughtKey(saleId, inAppId)}) {
        Preferences::SetInt(key, std::max(Preferences::GetInt(key), paidAt));
    }
    _listener->OnClientSaleBought(sale);
}

void ClientSaleService::OnInAppRecovered(const InAppRecoveredEvent& event) {
    if (const Ref<SaleStaticModel> sale = GetClientSaleByInAppId(event.inAppId)) {
        // Passing the time of payment keeps an old purchase, recovered late, from counting as
        // bought in the current weekly run.
        MarkClientSaleAsBought(sale->id, event.inAppId, event.paidAt);
    }
}

void ClientSaleService::SendGemsAnalytics(const std::string& saleId, int inAppIndex, const GachaPrizes& prizes) {
    if (GetClientSaleById(saleId)) {
        _saleService->SendGemsAnalytics(saleId, GetInAppByClientSaleId(saleId, inAppIndex), prizes);
    }
}

bool ClientSaleService::IsClientSaleInAppPurchased(const std::string& saleId, const std::string& inAppId) const {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    return sale && CountsAsBought(*sale, Preferences::GetInt(BoughtKey(saleId, inAppId)));
}

bool ClientSaleService::IsClientSaleFullyPurchased(const std::string& saleId) const {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    if (!sale) {
        return false;
    }
    // Between its runs a weekly sale counts as bought out, as does one without a type. That keeps
    // it out of GetActiveClientSales and stops it from starting.
    const bool isBetweenRuns = sale->Type() == ClientSaleType::weekly && !FindWeeklyStart(*sale);
    if (isBetweenRuns || sale->Type() == ClientSaleType::none) {
        return true;
    }
    // Only a multi sale needs every pack bought. In a tier sale one pack is enough, because buying
    // any of them also writes the sale's own key.
    if (IsMultiSale(saleId)) {
        return sale->in_apps.All(
            [&](const std::string& inAppId) { return IsClientSaleInAppPurchased(saleId, inAppId); });
    }
    return CountsAsBought(*sale, Preferences::GetInt(BoughtKey(saleId)));
}

// Dependencies.

bool ClientSaleService::IsNoAdsPurchased() const {
    return _dependencyResolver->IsNoAdsPurchased();
}

bool ClientSaleService::IsManagerPurchased(const std::string& islandId) const {
    return _dependencyResolver->IsManagerPurchased(islandId);
}

bool ClientSaleService::IsQualitySealPurchased(const std::string& islandId) const {
    return _dependencyResolver->IsQualitySealPurchased(islandId);
}

bool ClientSaleService::IsSalePurchased(const std::string& saleId) const {
    return _dependencyResolver->IsSalePurchased(saleId);
}

bool ClientSaleService::IsExcluded(const std::string& saleId) const {
    const Ref<SaleInfoStaticModel> info = _saleService->GetSaleInfo(saleId);
    return info && _dependencyResolver->IsExcluded(*info);
}

bool ClientSaleService::MustBeIncluded(const std::string& saleId) const {
    const Ref<SaleInfoStaticModel> info = _saleService->GetSaleInfo(saleId);
    return info && _dependencyResolver->MustBeIncluded(*info);
}

bool ClientSaleService::IsAnyUniqueSaleItemPurchased(const std::string& saleId) const {
    const Ref<SaleStaticModel> sale = GetClientSaleById(saleId);
    // One owned item in one pack is enough. Packs that are not in the table are skipped.
    return sale && sale->in_apps.Any([this](const std::string& inAppId) {
        const Ref<InAppStaticModel> inApp = GetInAppById(inAppId);
        return inApp && _dependencyResolver->IsAnyUniqueItemOwned(GetSaleItemsByInApp(*inApp));
    });
}

bool ClientSaleService::MeetsDependencyConditions(const std::string& saleId) const {
    // An id without sale info passes the first test, as IsExcluded answers false, but fails the
    // second, so the whole answer is false.
    return !IsExcluded(saleId) && MustBeIncluded(saleId) && !IsAnyUniqueSaleItemPurchased(saleId);
}

} // namespace game
