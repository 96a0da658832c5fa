/*
 * Reports no active sales, whether or not it has been initialised.
 */
#include "game/modules/offers/sales/ClientSaleService.h"

namespace game::modules {

List<Ref<SaleStaticModel>> ClientSaleService::GetActiveClientSales() const {
    return {};
}

void ClientSaleService::Initialize() {}

} // namespace game::modules
