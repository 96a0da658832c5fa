/*
 * Declares the interface for buying and refreshing sales, and the system behind it. The dynamic
 * model is the source and the warehouse is derived from it, so a change to the model's sales shows
 * in the warehouse only after RefreshWarehouses(). Purchases and refreshes report through
 * callbacks, and failure callbacks carry no data; the reason is read from the system's last-error
 * getters.
 */
#pragma once

#include "game/base/data/sales/Sale.h"
#include "game/features/store/OfferTakingResult.h"

namespace game {

class CallFactory;
class FunnelSystem;
class IAnalyticsProvider;
class IGameDynamicModel;
class InAppSystem;
class ServerTimeController;

/// The sales that the server offers to the user.
class ISalesSystem : public IInitializable {
public:
    virtual void Purchase(const std::string& id, const OfferAction& onSuccess, const Action<>& onFailure) = 0;
    virtual void Refresh(const Action<>& onSuccess, const Action<>& onFailure) = 0;

    /// Builds the warehouse of sales anew from the dynamic model.
    virtual void RefreshWarehouses() = 0;
};

/// Keeps the sales in their warehouse, and takes their offers.
class SalesSystem : public ISalesSystem {
public:
    // The preference that holds the id reported last by AssignSale. Under another key the stored
    // id would not be found, and the sale would be reported again.
    static constexpr const char* CurrentSaleKey = "CURRENT_SALE";

    static void Describe(Type<SalesSystem>& type);

    void Initialize() override { _lastOperationError = eOfferError::NONE; }
    void Refresh(const Action<>& onSuccess, const Action<>& onFailure) override;
    void RefreshWarehouses() override;

    /// The first sale that runs now, or nothing.
    Ref<SaleDynamicModel> FindFistAvailableSale() const;

    void Purchase(const std::string& id, const OfferAction& onSuccess, const Action<>& onFailure) override;
    // Takes the pack from the caller and doesn't look in the warehouse, so the sale need not be
    // registered.
    void Purchase(const std::string& saleId, const Ref<InAppStaticModel>& saleInApp, const OfferAction& onSuccess,
                  const Action<>& onFailure);
    // Belongs to the latest purchase; a refresh doesn't change it.
    eOfferError LastOperationError() const { return _lastOperationError; }
    // Written by purchases and refreshes alike, and set to 0 when a purchase starts.
    int LastServerErrorCode() const { return _lastServerErrorCode; }

private:
    void TakeUpAnswer(bool noSales);
    void AssignSale(const std::string& saleId);
    void SendPurchaseAnalytics(const std::string& saleId, const InAppStaticModel& inApp);
    // Reads _lastOperationError, which therefore has to be set before the call.
    void SendFailureAnalytics(const std::string& saleId);
    void SendFunnelEvent(const std::string& saleId, const char* step);

    Inject<IWarehouse<ISale>> _salesWarehouse;
    Inject<SaleFactory> _saleFactory;
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<InAppSystem> _inAppSystem;
    Inject<CallFactory> _callFactory;
    Inject<ServerTimeController> _serverTime;
    Inject<FunnelSystem> _funnelSystem;
    Inject<IAnalyticsProvider> _analyticsProvider;

    eOfferError _lastOperationError = eOfferError::NONE;
    int _lastServerErrorCode = 0;
};

} // namespace game
