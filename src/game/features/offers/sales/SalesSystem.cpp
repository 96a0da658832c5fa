/*
 * Keeps the warehouse of sales in line with the dynamic model and carries out purchases. Answers
 * to a refresh and to a successful purchase both pass through TakeUpAnswer, which updates the
 * model and then rebuilds the warehouse from it. Purchases go to the in-app system, and their
 * outcome is stored in the last-error fields, reported to analytics and handed to the callbacks.
 * Those fields are shared by all operations, so they tell about the latest one only.
 */
#include "game/features/offers/sales/SalesSystem.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/sales/SalesCalls.h"
#include "game/base/data/user/FunnelSystem.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/store/InAppSystem.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

// Used both in analytics events and as an argument of InAppSystem::Take, so a change affects both.
constexpr const char* Category = "Sales";

} // namespace

DESCRIBE(SalesSystem) {
    INJECT(_salesWarehouse, _saleFactory, _dynamicModel, _inAppSystem, _callFactory, _serverTime, _funnelSystem,
           _analyticsProvider);
}

void SalesSystem::Refresh(const Action<>& onSuccess, const Action<>& onFailure) {
    const auto onRefreshed = [this, onSuccess](CallBase& call) {
        // Stored before the callback, so that the callback can already read LastServerErrorCode().
        // The operation error is left as it was.
        _lastServerErrorCode = call.errorCode;
        TakeUpAnswer(call.As<CallRefreshSales>().noSales);
        onSuccess();
    };
    const auto onRefused = [this, onFailure](CallBase& call) {
        _lastServerErrorCode = call.errorCode;
        onFailure();
    };
    _callFactory->Create<CallRefreshSales>()->Call({this, onRefreshed}, {this, onRefused});
}

void SalesSystem::TakeUpAnswer(bool noSales) {
    // The model is emptied before the rebuild, because RefreshWarehouses reads the sales from
    // there; in the other order the warehouse would keep them.
    if (noSales) {
        for (const std::string& id : _dynamicModel->Sales()) {
            _dynamicModel->RemoveSale(id);
        }
    }
    RefreshWarehouses();
}

void SalesSystem::RefreshWarehouses() {
    _salesWarehouse->Clear();
    for (const std::string& id : _dynamicModel->Sales()) {
        // An id without a record is skipped and gets neither a warehouse entry nor an event.
        if (const Ref<SaleDynamicModel> record = _dynamicModel->GetSale(id)) {
            const Ref<Sale> sale = _saleFactory->Create();
            sale->AssociateWith(record);
            _salesWarehouse->Register(id, sale);
            AssignSale(id);
        }
    }
    // Comes after the loop, when the whole set of sales is registered.
    _salesWarehouse->ResolvePending();
}

void SalesSystem::AssignSale(const std::string& saleId) {
    // Compares with the id stored last: if "a" is stored, "a" sends nothing, while "b" sends an
    // event and replaces it.
    if (platform::Preferences::GetString(CurrentSaleKey) != saleId) {
        _analyticsProvider->SendEvent(DesignEvent(saleId, {}, {Category, "Assigned"}));
        platform::Preferences::SetString(CurrentSaleKey, saleId);
    }
}

Ref<SaleDynamicModel> SalesSystem::FindFistAvailableSale() const {
    const int now = _serverTime->GetServerTimestamp();
    for (const std::string& id : _dynamicModel->Sales()) {
        const Ref<SaleDynamicModel> sale = _dynamicModel->GetSale(id);
        // Both ends belong to the period: a sale from 100 to 200 is found at 100 and at 200, but
        // not at 201. The order of Sales() decides between sales that overlap.
        if (sale && sale->start_time <= now && now <= sale->end_time) {
            return sale;
        }
    }
    return nullptr;
}

void SalesSystem::Purchase(const std::string& id, const OfferAction& onSuccess, const Action<>& onFailure) {
    // Only a sale registered in the warehouse can be bought by id; for others onFailure runs at
    // once and no purchase is started.
    if (const Ref<ISale> sale = _salesWarehouse->Find(id)) {
        Purchase(sale->Id(), sale->InApp(), onSuccess, onFailure);
    } else {
        onFailure();
    }
}

void SalesSystem::Purchase(const std::string& saleId, const Ref<InAppStaticModel>& saleInApp,
                           const OfferAction& onSuccess, const Action<>& onFailure) {
    // Clears the previous outcome, so that it isn't taken for this purchase's while that is under
    // way.
    _lastOperationError = eOfferError::NONE;
    _lastServerErrorCode = 0;

    const auto onEnded = [this, saleId, saleInApp, onSuccess, onFailure](const OfferTakingResult& result) {
        // Both codes are set before any callback, since onFailure takes no arguments and its
        // receiver has to ask for the reason.
        _lastOperationError = result.error;
        _lastServerErrorCode = result.serverErrorCode;
        if (!result.IsTaken()) {
            SendFailureAnalytics(saleId);
            onFailure();
            return;
        }
        // Runs before onSuccess, so the callback meets a warehouse that already reflects the
        // answer.
        TakeUpAnswer(result.noSales);
        SendPurchaseAnalytics(saleId, *saleInApp);
        onSuccess(result);
    };
    _inAppSystem->Take(saleInApp, Category, saleId, {this, onEnded});
}

void SalesSystem::SendPurchaseAnalytics(const std::string& saleId, const InAppStaticModel& inApp) {
    SendFunnelEvent(saleId, "Purchased");
    // Sends one event for each slot: a pack with three slots gives three, besides the funnel
    // event.
    for (int slot = 0; slot < inApp.GetResourcesCount(); ++slot) {
        _analyticsProvider->SendEvent(ResourceEvent(ResourceEvent::EType::Addition, inApp.code, inApp.id,
                                                    inApp.GetResourceAmount(slot), inApp.GetResourceType(slot)));
    }
}

void SalesSystem::SendFailureAnalytics(const std::string& saleId) {
    // A cancelled purchase is logged as a design event and returns here, so it doesn't show up
    // among the errors below.
    if (_lastOperationError == eOfferError::CANCELLED) {
        _analyticsProvider->SendEvent(DesignEvent(saleId, {}, {Category, "Canceled"}));
        SendFunnelEvent(saleId, "Canceled");
        return;
    }
    const std::string kind(EnumName(_lastOperationError));
    _analyticsProvider->SendEvent(
        ErrorEvent("SALE_ERROR_" + kind, ErrorEvent::ESeverity::Error, "Failed to purchase sale with error " + kind));
}

void SalesSystem::SendFunnelEvent(const std::string& saleId, const char* step) {
    // The funnel's id is part of the event, so nothing is sent while there is no funnel.
    if (_funnelSystem->HasFunnel()) {
        _analyticsProvider->SendEvent(DesignEvent(saleId, {}, {Category, _funnelSystem->FunnelId(), step}));
    }
}

} // namespace game
