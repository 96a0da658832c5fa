#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/no_ads/ui/TimedOfferMenu.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

/// The sale need not be running.
template <class Popup>
void ShowSaleIn(GalvoraUISystem& ui, const std::string& saleId) {
    ui.GetMenu<Popup>().SetSale(saleId);
    ui.ShowMenu(ui.GetMenu<Popup>());
}

MENU_OPENING(NewManagerPackOfferPopup,
             [](GalvoraUISystem& ui) { ShowSaleIn<NewManagerPackOfferPopup>(ui, "starter_manager_pack"); });
MENU_OPENING(VikingRideOfferMenu,
             [](GalvoraUISystem& ui) { ui.ShowPremiumGeneratorMenu("premium_generator_viking_ride_launch"); });
MENU_OPENING(MultiSaleOfferMenu, [](GalvoraUISystem& ui) { ui.ShowMultiSaleOfferMenu("midweek_sale"); });
MENU_OPENING(NoAdsMenu, [](GalvoraUISystem& ui) { ui.ShowNoAdsMenu(); });
MENU_OPENING(NewQualitySealMenu, [](GalvoraUISystem& ui) { ui.ShowQualitySealMenu(); });
MENU_OPENING(QualitySealMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<QualitySealMenu>()); });
MENU_OPENING(GeneralManagerNewMenu, [](GalvoraUISystem& ui) { ui.ShowGeneralManagerMenu(); });
MENU_OPENING(GeneralManagerMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<GeneralManagerMenu>()); });
MENU_OPENING(SuperVideoOfferMenu, [](GalvoraUISystem& ui) { ui.ShowSuperVideoOfferMenu(); });

} // namespace
} // namespace game
