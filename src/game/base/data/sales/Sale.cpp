/*
 * Joins each sale with its pack by looking up the pack's id in the static model.
 */
#include "game/base/data/sales/Sale.h"

#include "game/base/data/model/IGameStaticModel.h"

namespace game {

DESCRIBE(SalesWarehouse) {
    INJECT(_gameStaticModel);
}

bool SalesWarehouse::ResolveReferences(ISale& sale) {
    // A sale that names no pack has nothing to look up, so it counts as resolved.
    if (sale.InAppId().empty()) {
        return true;
    }
    sale.SetInApp(_gameStaticModel->GetInApp(sale.InAppId()));
    return sale.InApp() != nullptr;
}

} // namespace game
