/*
 * Shows the offers: client sales, server sales, season sales and the menus for single products.
 * The kinds of sale get their data in different ways. A client sale is started by storing its
 * start time, a server sale is built by hand, and a season sale is copied from the static tables
 * and given to its controller. In each case the sale is ready before its menu is shown. Menus that
 * need no sale are opened directly.
 */
#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/server/ServerTimeController.h"
#include "game/features/offers/no_ads/ui/GeneralManagerMenu.h"
#include "game/features/offers/no_ads/ui/NewManagerPackOfferPopup.h"
#include "game/features/offers/no_ads/ui/QualitySealMenu.h"
#include "game/features/offers/premium_rides/ui/PremiumGeneratorMenu.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/sales/ui/SaleMenu.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/SeasonSaleStaticModel.h"
#include "game/features/offers/season_sales/ui/SeasonSaleMenuController.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "platform/device/Preferences.h"
#include "support/MenuOpenings.h"

namespace game {
namespace {

using support::ParkService;

// 108000 seconds, a day and six hours, so a countdown starts with more than a day left.
constexpr int SaleSeconds = 30 * 3600;

// Start and end times both come from the server's clock, so the remaining time does not depend on
// the device's.
int Now() {
    return ParkService<ServerTimeController>().Time();
}

/// A client sale with all of its time left.
Ref<SaleStaticModel> StartedSale(const std::string& saleId) {
    // The key is the id with a suffix, such as "welcome_pack_start_time". It is written before the
    // service is asked for the sale, so the sale counts as started just now.
    support::Stage([&] { platform::Preferences::SetInt(saleId + "_start_time", Now()); });
    return ParkService<ClientSaleService>().GetClientSaleById(saleId);
}

void ShowClientSale(GalvoraUISystem& ui, const std::string& saleId) {
    ui.Popups->ShowClientSalePopup(StartedSale(saleId));
}

// Fills in only the id and the end. The model is handed straight to a menu and is not added to the
// game's own sales.
Ref<SaleDynamicModel> ServerSale(const std::string& saleId) {
    const auto sale = New<SaleDynamicModel>();
    sale->id = saleId;
    sale->end_time = Now() + SaleSeconds;
    return sale;
}

void ShowSeasonSale(const std::string& saleId) {
    // Copies the table's entry into a new model, so the id must exist in the static tables.
    const auto sale = New<SeasonSaleModel>(*ParkService<MarketGameStaticModel>().GetSeasonSale(saleId));
    // This is a length of time, while end_time of a server sale is a moment; hence no Now() here.
    sale->remainingTime = SaleSeconds;
    // Showing the menu takes no argument, so the controller must have its model first.
    ParkService<SeasonSaleMenuController>().SetModel(sale);
    ParkService<SeasonSaleMenuController>().ShowCurrentSaleMenu();
}

/// The sale need not be running.
template <class Popup>
void ShowSaleIn(GalvoraUISystem& ui, const std::string& saleId) {
    // The menu gets the id before it is shown, since ShowMenu passes on no sale.
    ui.GetMenu<Popup>().SetSale(saleId);
    ui.ShowMenu(ui.GetMenu<Popup>());
}

// Open has the signature of an opening itself, so no lambda is needed.
MENU_OPENING(NewManagerPackOfferPopup, NewManagerPackOfferPopup::Open);
MENU_OPENING(VikingRideOfferMenu,
             [](GalvoraUISystem& ui) { ui.ShowPremiumGeneratorMenu("premium_generator_viking_ride_launch"); });
MENU_OPENING(PremiumGeneratorMenu,
             [](GalvoraUISystem& ui) { ShowSaleIn<PremiumGeneratorMenu>(ui, "premium_generator_viking_ride"); });
// The openings through ShowClientSale make the same call and differ only in the id, so which popup
// appears follows from the sale. MultiSaleOfferMenu further down works the same way.
MENU_OPENING(WelcomePackSalePopup, [](GalvoraUISystem& ui) { ShowClientSale(ui, "welcome_pack"); });
MENU_OPENING(ClientSalePopup, [](GalvoraUISystem& ui) { ShowClientSale(ui, "builder_pack"); });
MENU_OPENING(OneTimeSalePopup, [](GalvoraUISystem& ui) { ShowClientSale(ui, "starter_manager_pack"); });
MENU_OPENING(SalePopup, [](GalvoraUISystem& ui) { ui.Popups->ShowSalePopup(ServerSale("treasure_sale")); });
MENU_OPENING(SaleMenu, [](GalvoraUISystem& ui) {
    ui.GetMenu<SaleMenu>().SetSale(ServerSale("gem_cart_sale"));
    ui.ShowMenu(ui.GetMenu<SaleMenu>());
});
MENU_OPENING(WeekendSaleOfferMenu, [](GalvoraUISystem& ui) {
    // The menu is shown without naming a sale, so the rotation service has to learn of the weekend
    // sale first.
    ParkService<ClientSaleViewRotationService>().OnClientSaleActivated(StartedSale("weekend_sale"));
    ui.ShowWeekendSaleOfferMenu();
});
MENU_OPENING(BlackFridaySale, [](GalvoraUISystem& ui) { ShowSeasonSale("black_friday"); });
MENU_OPENING(NewYearSale, [](GalvoraUISystem& ui) { ShowSeasonSale("chinese_new_year"); });
MENU_OPENING(ValentineSale, [](GalvoraUISystem& ui) { ShowSeasonSale("saint_valentine"); });
MENU_OPENING(FireworksSale, [](GalvoraUISystem& ui) { ShowSeasonSale("fireworks"); });
MENU_OPENING(SpringSale, [](GalvoraUISystem& ui) { ShowSeasonSale("spring"); });
MENU_OPENING(EasterSale, [](GalvoraUISystem& ui) { ShowSeasonSale("easter"); });
MENU_OPENING(SummerSale, [](GalvoraUISystem& ui) { ShowSeasonSale("summer"); });
MENU_OPENING(ChristmasSale, [](GalvoraUISystem& ui) { ShowSeasonSale("christmas"); });
// Fetched by its name instead of its type, so no header of the menu is needed.
MENU_OPENING(NewNoAdsMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu("NewNoAdsMenu")); });
MENU_OPENING(NoAdsTemporaryInfoPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowNoAdsTemporaryInfoPopup(); });
MENU_OPENING(PremiumBonusPurchasePopup,
             [](GalvoraUISystem& ui) { ui.ShowPremiumPurchasePopup("FERRIS_WHEEL_SPEED_BONUS"); });
MENU_OPENING(MultiSaleOfferMenu, [](GalvoraUISystem& ui) { ShowClientSale(ui, "midweek_sale"); });
MENU_OPENING(NoAdsMenu, [](GalvoraUISystem& ui) { ui.ShowNoAdsMenu(); });
MENU_OPENING(NewQualitySealMenu, [](GalvoraUISystem& ui) { ui.ShowQualitySealMenu(); });
// Fetched by type, to show this menu and not the one behind ShowQualitySealMenu.
// GeneralManagerMenu below does likewise.
MENU_OPENING(QualitySealMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<QualitySealMenu>()); });
MENU_OPENING(GeneralManagerNewMenu, [](GalvoraUISystem& ui) { ui.ShowGeneralManagerMenu(); });
MENU_OPENING(GeneralManagerMenu, [](GalvoraUISystem& ui) { ui.ShowMenu(ui.GetMenu<GeneralManagerMenu>()); });
MENU_OPENING(SuperVideoOfferMenu, [](GalvoraUISystem& ui) { ui.ShowSuperVideoOfferMenu(); });

} // namespace
} // namespace game
