#include "game/modules/offers/sales/SaleService.h"

#include "game/modules/offers/sales/ClientSaleService.h"

namespace game::modules {

Map<Ref<SaleItemStaticModel>, int> SaleService::GetSaleItemsByInApp(const InAppStaticModel& inApp) const {
    return {};
}

void GalvoraSaleInstaller::InstallBindings(Container& container) {
    container.Bind<SaleService>();
    container.Bind<ClientSaleService>();
}

} // namespace game::modules
