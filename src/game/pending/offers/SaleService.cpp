// Not built yet: the sales that the server offers. None is ever active.

#include "game/features/offers/sales/SaleService.h"

#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/GalvoraSalesSystem.h"

namespace game {

// The map is empty for any product, so a caller that loops over it simply does nothing.
Map<Ref<SaleItemStaticModel>, int> SaleService::GetSaleItemsByInApp(const InAppStaticModel& inApp) const {
    return {};
}

void SaleService::SendGemsAnalytics(const std::string& inAppId, const GachaPrizes& prizes) {}

void GalvoraSaleInstaller::InstallBindings(Container& container) {
    container.Bind<SaleService>();
    container.Bind<GalvoraSalesSystem>();
    container.Bind<ClientSaleService>();
}

// Null stands for no sale, so callers must test the result before they use it. GetSaleInfo does
// the same for any id.
Ref<SaleDynamicModel> SaleService::GetCurrentActiveSale() const {
    return nullptr;
}

Ref<SaleInfoStaticModel> SaleService::GetSaleInfo(const std::string& saleId) const {
    return nullptr;
}

} // namespace game
