// Not built yet: the sales that the server offers. None is ever active.

#include "game/modules/offers/sales/SaleService.h"

#include "game/modules/offers/sales/ClientSaleService.h"
#include "game/modules/offers/sales/GalvoraSalesSystem.h"

namespace game::modules {

// The map is empty for each purchase, so a loop over its items does nothing.
Map<Ref<SaleItemStaticModel>, int> SaleService::GetSaleItemsByInApp(const InAppStaticModel& inApp) const {
    return {};
}

void SaleService::SendGemsAnalytics(const std::string& inAppId, const GachaPrizes& prizes) {}

// The three services are bound under their own types, so callers ask for the classes themselves
// and not for interfaces.
void GalvoraSaleInstaller::InstallBindings(Container& container) {
    container.Bind<SaleService>();
    container.Bind<GalvoraSalesSystem>();
    container.Bind<ClientSaleService>();
}

// Null means that no sale is running, so callers must check it before they read the sale.
Ref<SaleDynamicModel> SaleService::GetCurrentActiveSale() const {
    return nullptr;
}

Ref<SaleInfoStaticModel> SaleService::GetSaleInfo(const std::string& saleId) const {
    return nullptr;
}

} // namespace game::modules
