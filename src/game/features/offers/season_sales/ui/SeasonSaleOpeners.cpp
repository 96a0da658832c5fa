/*
 * Passes the opening, running and ending of a season sale on to the UI service, the main menu's
 * button and the menu controller. It keeps no state of its own: each call resolves what it needs
 * from the container.
 */
#include "game/features/offers/season_sales/SeasonSaleCoreAdapter.h"
#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/SeasonSaleSystem.h"
#include "game/features/offers/season_sales/ui/SeasonSaleMenuController.h"
#include "game/features/offers/season_sales/ui/SeasonSaleUIService.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

// How the menus follow the season sales.

void GalvoraUISystem::InitializeSeasonSales() {
    _container->Resolve<SeasonSaleCoreAdapter>()->Initialize();
}

void GalvoraUISystem::RefreshSeasonSales() {
    _container->Resolve<SeasonSaleCoreAdapter>()->Initialize().Refresh();
}

void GalvoraUISystem::ShowSeasonSale(const Ref<SeasonSaleModel>& sale) {
    // A sale without a menu stops here, so neither the shop's service nor the main menu hears of
    // it.
    if (_container->Resolve<SeasonSaleMenuController>()->DoesMenuExist(*sale)) {
        _container->Resolve<ISeasonSaleUIService>()->SetSale(sale);
        GetMainMenu().SetupSeasonSale(sale);
        _container->Resolve<SeasonSaleMenuController>()->SetModel(sale);
    }
}

void GalvoraUISystem::RefreshSeasonSale(const Ref<SeasonSaleModel>& sale) {
    // The sale passed in is not used: both timers read the models they were given when the sale
    // was shown.
    _container->Resolve<SeasonSaleMenuController>()->RefreshMenuTimer();
    GetMainMenu().RefreshSeasonSaleTimer();
}

void GalvoraUISystem::HideSeasonSale(const Ref<SeasonSaleModel>& sale) {
    // The service gets the ended sale before RefreshShop runs last, so that the shop is redrawn
    // from the new state.
    _container->Resolve<ISeasonSaleUIService>()->SetSale(sale);
    _container->Resolve<SeasonSaleMenuController>()->HideSaleMenu(sale->visual_id);
    GetMainMenu().SetupSeasonSale(sale);
    RefreshShop();
}

bool GalvoraUISystem::HasSeasonalSaleToShow() const {
    return _container->Resolve<SeasonSaleMenuController>()->HasSaleToShow();
}

bool GalvoraUISystem::TryShowSeasonSaleMenu() {
    if (!HasSeasonalSaleToShow()) {
        return false;
    }
    _container->Resolve<SeasonSaleMenuController>()->ShowCurrentSaleMenu();
    return true;
}

} // namespace game
