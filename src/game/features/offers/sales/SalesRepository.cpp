/*
 * Finds sale records by id in the static tables. The three finders differ in table and log label
 * only and share one helper, so a miss is handled alike in each. Callers have to test for null, as
 * SaleService does for tiers and items.
 */
#include "game/features/offers/sales/SalesRepository.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/sales/SaleInfoStaticModel.h"
#include "game/features/offers/sales/SaleItemStaticModel.h"
#include "game/features/offers/sales/SaleTierStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {
namespace {

// Works on any record table; `kind` serves the log text alone and has no effect on the search.
template <class Record>
Ref<Record> FindOrLog(const RecordTable<Record>& table, const char* kind, const std::string& id) {
    const Ref<Record> record = table.GetOr(id);
    if (!record) {
        Debug::LogErrorFormat("No {} with id {} was found in the static mdoel", kind, id);
    }
    return record;
}

} // namespace

DESCRIBE(SalesRepository) {
    INJECT(_staticModel);
}

Ref<SaleInfoStaticModel> SalesRepository::FindSaleInfo(const std::string& id) const {
    return FindOrLog(_staticModel->salesInfo, "saleInfo", id);
}

Ref<SaleItemStaticModel> SalesRepository::FindSaleItem(const std::string& id) const {
    return FindOrLog(_staticModel->salesItems, "saleItem", id);
}

Ref<SaleTierStaticModel> SalesRepository::FindSaleTier(const std::string& id) const {
    return FindOrLog(_staticModel->saleTiers, "saleTier", id);
}

} // namespace game
