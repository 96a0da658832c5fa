// Not built yet: the sales that the game itself offers. None is ever active.

#include "game/features/offers/sales/ClientSaleService.h"

namespace game {

List<Ref<SaleStaticModel>> ClientSaleService::GetActiveClientSales() const {
    return {};
}

void ClientSaleService::Initialize() {}

int ClientSaleService::GetRemainingTime(const std::string& saleId) const {
    return 0;
}

} // namespace game
