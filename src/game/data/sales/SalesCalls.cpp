/*
 * Describes the calls about sales and clears the incremental ones when an answer says that there
 * are none, from both the dynamic model and the warehouse.
 */
#include "game/data/sales/SalesCalls.h"

#include "game/data/model/IGameDynamicModel.h"
#include "game/data/sales/IncrementalSale.h"

namespace game::data {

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
    // The base ends the call last, so what it sets off finds the sales already cleared.
    CallBase::OnTerminatedOk();
}

DESCRIBE(CallPurchaseIncrementalSale) {
    FIELDS(characters_created, items_created);
}

} // namespace game::data
