// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowGeneralManagerMenu() {}

void GalvoraUISystem::ShowPremiumPurchasePopup(const std::string& premiumBonusId) {}

void GalvoraUISystem::ShowNoAdsMenu() {}

void GalvoraUISystem::ShowQualitySealMenu() {}

void GalvoraUISystem::ShowNoAdsQualitySealMenu() {}

void GalvoraUISystem::ShowSuperVideoOfferMenu() {}

void GalvoraUISystem::ShowWeekendSaleOfferMenu() {}

void GalvoraUISystem::ShowMultiSaleOfferMenu(const std::string& saleId) {}

void GalvoraUISystem::ShowPremiumGeneratorMenu(const std::string& saleStaticId) {}

bool GalvoraUISystem::HasSeasonalSaleToShow() const {
    return false;
}

bool GalvoraUISystem::TryShowSeasonSaleMenu() {
    return false;
}

void GalvoraUISystem::ShowSeasonalSaleOfferMenu(const Ref<SeasonSaleModel>& saleModel) {}

void GalvoraUISystem::ShowSeasonSale(const Ref<SeasonSaleModel>& sale) {}

void GalvoraUISystem::RefreshSeasonSale(const Ref<SeasonSaleModel>& sale) {}

void GalvoraUISystem::HideSeasonSale(const Ref<SeasonSaleModel>& sale) {}

void GalvoraUISystem::InitializeSeasonSales() {}

void GalvoraUISystem::RefreshSeasonSales() {}

void PopupsSystem::ShowSalePopup(const Ref<SaleDynamicModel>& sale) {}

void PopupsSystem::ShowClientSalePopup(const Ref<SaleStaticModel>& sale) {}

void PopupsSystem::ShowNoAdsTemporaryInfoPopup() {}

} // namespace game
