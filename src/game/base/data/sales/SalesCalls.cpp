/*
 * Describes the fields of the sales calls, and handles a reply that says there are no incremental
 * sales by removing them from the dynamic model and the warehouse.
 */
#include "game/base/data/sales/SalesCalls.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/sales/IncrementalSale.h"

namespace game {

DESCRIBE(CallRefreshSales) {
    FIELDS(noSales);
}

DESCRIBE(IncrementalSalesCall) {
    INJECT(_dynamicModel, _incrementalSalesWarehouse);
    FIELDS(noIncrementalSales);
}

void IncrementalSalesCall::OnTerminatedOk() {
    if (noIncrementalSales) {
        for (const std::string& id : _dynamicModel->IncrementalSales()) {
            _dynamicModel->RemoveIncrementalSale(id);
        }
        _incrementalSalesWarehouse->Clear();
    }
    // The base handler comes last, so that it runs after the local sales have been dealt with.
    CallBase::OnTerminatedOk();
}

DESCRIBE(CallPurchaseIncrementalSale) {
    FIELDS(characters_created, items_created);
}

} // namespace game
