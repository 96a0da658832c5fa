#include "game/features/store/InAppGrantService.h"

#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/boosters/drafts/DraftBoosterController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/InAppSystem.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/costs/ICostRebalanceService.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {
namespace {

/// A statistic of the park.
std::string MarkOf(const std::string& order) {
    return "ORDER_GRANTED_" + order;
}

} // namespace

DESCRIBE(InAppGrantService) {
    INJECT(_inAppSystem, _marketSystem, _saleService, _currenciesSystem, _localPrizes, _gemsProgress,
           _costRebalanceListener, _premiumResearchSystem, _draftBoosterSystem, _saveSystem);
}

void InAppGrantService::OnInject() {
    _inAppSystem->isDelivered = Callback<bool(const std::string&)>(this, &InAppGrantService::WasGranted).Weakly();
}

double InAppGrantService::TotalSpent() const {
    return _marketSystem->GetStatistic("TOTAL_USD");
}

/// From the last to the first, so that the park is redrawn once, at the end.
void InAppGrantService::BuildPremiumGenerators(const InAppStaticModel& inApp) {
    const List<Ref<SaleItemStaticModel>> rides = _saleService->GetSaleItemsByInApp(inApp).Keys().Where(
        [](const auto& item) { return item->Type() == SaleItemType::premium_generator; });
    for (int index = rides.Count() - 1; index >= 0; --index) {
        if (_marketSystem->FindController(rides[index]->id).As<GeneratorControllerPremium>()) {
            _marketSystem->TryToLevelUpGenerator(rides[index]->id, /*shouldUpdateVisuals=*/index == 0,
                                                 /*setPrice=*/true, /*priceToSet=*/0);
        }
    }
}

void InAppGrantService::AddContents(const Ref<InAppStaticModel>& inApp, const OfferTakingResult& result) {
    _marketSystem->SetStatistic(MarkOf(result.order), 1, /*ignoreEvent=*/true);
    if (const Ref<GalvoraInAppStaticModel> pack = inApp.As<GalvoraInAppStaticModel>()) {
        AddCurrencies(*pack);
    }
    _localPrizes->AddLocalPrizes(result.prizes, ContextOf(*inApp));
    _gemsProgress->CheckGemsEarnInGacha(result.prizes, ContextOf(*inApp));
    _costRebalanceListener->OnPurchase();
}

void InAppGrantService::AddCurrencies(const GalvoraInAppStaticModel& inApp) {
    for (int index = 0; index < std::min(inApp.currencies.Count(), inApp.currencies_amount.Count()); ++index) {
        _currenciesSystem->Add(inApp.currencies[index], inApp.currencies_amount[index], ContextOf(inApp));
    }
}

void InAppGrantService::Settle(const std::string& order) {
    _saveSystem->Save(/*forceServerSave=*/true);
    StartRoutine(*this, FinishOnceSaved(order));
}

Routine InAppGrantService::FinishOnceSaved(std::string order) {
    co_await Until([this, mark = MarkOf(order)] {
        return _saveSystem->lastSaveModel && _saveSystem->lastSaveModel->statistics.Contains(mark) &&
               _saveSystem->IsLastSaveOnDevice();
    });
    _inAppSystem->Finish(order);
}

bool InAppGrantService::WasGranted(const std::string& order) const {
    return _marketSystem->GetStatistic(MarkOf(order)) > 0;
}

void InAppGrantService::RefreshPark(const Ref<InAppStaticModel>& inApp) {
    _premiumResearchSystem->RefreshAll();
    _marketSystem->RefreshMarketVisuals();
    for (const Ref<SaleItemStaticModel>& item : _saleService->GetSaleItemsByInApp(*inApp).Keys()) {
        if (const auto booster = _draftBoosterSystem->GetBoosterControllerById(item->id);
            booster && item->IsBooster()) {
            booster->OnBoosterPurchase();
        }
    }
}

List<std::string> InAppGrantService::ContextOf(const InAppStaticModel& inApp) {
    return {"IN_APPS", inApp.id};
}

} // namespace game
