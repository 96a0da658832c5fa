#pragma once

#include "game/base/server/CallBase.h"

namespace game {

class IGameDynamicModel;
class IIncrementalSale;
template <class T>
class IWarehouse;

/// Asks for the user's current sales.
class CallRefreshSales : public CallBase {
public:
    static void Describe(Type<CallRefreshSales>& type);

    CallRefreshSales() : CallBase("Sales/Refresh", Session::WhenMade, FillsPlayerAndDynamicData) {}

    bool noSales = false;
};

/// A call whose reply can say that the user has no incremental sales left; the game then forgets those that it knew.
class IncrementalSalesCall : public CallBase {
public:
    static void Describe(Type<IncrementalSalesCall>& type);

    bool noIncrementalSales = false;

protected:
    explicit IncrementalSalesCall(std::string command)
        : CallBase(std::move(command), Session::WhenMade, FillsPlayerAndDynamicData | MovesValue) {}

    void OnTerminatedOk() override;

private:
    Inject<IGameDynamicModel> _dynamicModel;
    Inject<IWarehouse<IIncrementalSale>> _incrementalSalesWarehouse;
};

/// Asks for the user's current incremental sales.
class CallRefreshIncrementalSales : public IncrementalSalesCall {
public:
    CallRefreshIncrementalSales() : IncrementalSalesCall("IncrementalSales/Refresh") {}
};

/// Buys an incremental sale once.
class CallPurchaseIncrementalSale : public IncrementalSalesCall {
public:
    static void Describe(Type<CallPurchaseIncrementalSale>& type);

    CallPurchaseIncrementalSale() : IncrementalSalesCall("IncrementalSales/Purchase") {}

    void SetIncrementalSaleId(const std::string& id) { AddParameter("incrementalSaleId", id); }

    Map<std::string, Json> characters_created;
    Map<std::string, Json> items_created;
};

} // namespace game
