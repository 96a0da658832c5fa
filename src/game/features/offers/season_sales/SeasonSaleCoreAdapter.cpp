/*
 * Owns the season sale system, builds it on first use and feeds purchases into it, both direct
 * ones and those recovered later over the message bus.
 */
#include "game/features/offers/season_sales/SeasonSaleCoreAdapter.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/offers/season_sales/SeasonSaleSystem.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(SeasonSaleCoreAdapter) {
    INJECT(_timeReader, _staticData, _persistentData, _listener, _parametersChecker, _inAppValidator, _marketSystem,
           _messageBus);
}

SeasonSaleSystem& SeasonSaleCoreAdapter::Initialize() {
    if (!_system) {
        // Stored before its Initialize runs, since that already calls the listener; a call back
        // into this method then finds the system and does not build another.
        _system = New<SeasonSaleSystem>();
        _system->Initialize(
            {_timeReader, _staticData, _persistentData, _listener, _parametersChecker, _inAppValidator});
        _messageBus->SubscribeAll(this, &SeasonSaleCoreAdapter::OnInAppRecovered);
    }
    return *_system;
}

void SeasonSaleCoreAdapter::RecordPurchase(const std::string& saleId, const std::string& inAppId, int paidAt) {
    // Builds the system if need be, so _system can be used below.
    Initialize().Purchased(inAppId, paidAt);
    _system->Refresh();
    _marketSystem->AddToStatistic(saleId, 1, /*ignoreEvent=*/true);
}

void SeasonSaleCoreAdapter::OnInAppRecovered(const InAppRecoveredEvent& event) {
    // A pack listed by two sales is recorded for both.
    for (const Ref<SeasonSaleStaticModel>& sale : _staticData->GetSeasonSaleStaticModelList()) {
        if (sale->in_apps.Contains(event.inAppId)) {
            RecordPurchase(sale->id, event.inAppId, event.paidAt);
        }
    }
}

} // namespace game
