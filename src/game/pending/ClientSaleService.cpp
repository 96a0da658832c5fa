#include "game/modules/offers/sales/ClientSaleService.h"

namespace game::modules {

List<Ref<SaleStaticModel>> ClientSaleService::GetActiveClientSales() const {
    return {};
}

} // namespace game::modules
