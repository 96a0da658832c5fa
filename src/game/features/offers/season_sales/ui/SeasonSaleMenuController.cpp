/*
 * Maps the season named by a sale's visual_id to an entry in the settings, and from there to a
 * menu name. SetModel caches the season, the index and the sale together, and ShowCurrentSaleMenu
 * opens a menu from them. Queries by visual_id look the entry up afresh and do not depend on the
 * cached sale.
 */
#include "game/features/offers/season_sales/ui/SeasonSaleMenuController.h"

#include "game/features/offers/season_sales/SeasonSaleModel.h"
#include "game/features/offers/season_sales/ui/SeasonSaleMenu.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/menus/MarketMenu.h"

namespace game {

DESCRIBE(SeasonSaleMenuSetup) {
    FIELDS(assignedSale, assignedMenu);
}

DESCRIBE(SeasonSaleMenuSettings) {
    FIELDS(setup);
}

BIND_UI_SERVICE(SeasonSaleMenuController, SeasonSaleMenuController);

DESCRIBE(SeasonSaleMenuController) {
    INJECT(_uiSystem);
}

bool SeasonSaleMenuController::DoesMenuExist(const SeasonSaleModel& sale) const {
    const eSeasonSale kind = GetValueFromString(sale.visual_id);
    // NONE is ruled out first, since it is the default of assignedSale and an entry left unset
    // would match it.
    return kind != eSeasonSale::NONE && IsIndexValid(GetSeasonSaleMenuIndex(kind));
}

void SeasonSaleMenuController::SetModel(const Ref<SeasonSaleModel>& sale) {
    if (DoesMenuExist(*sale)) {
        _currentSale = GetValueFromString(sale->visual_id);
        _currentMenuIndex = GetSeasonSaleMenuIndex(_currentSale);
        _currentSaleModel = sale;
    }
}

bool SeasonSaleMenuController::HasSaleToShow() const {
    // The flag is read from the shared model, so the answer follows the sale without another
    // SetModel.
    return _currentSaleModel && _currentSaleModel->isActive;
}

void SeasonSaleMenuController::ShowCurrentSaleMenu() {
    if (!_currentSaleModel) {
        return;
    }
    const Ref<MarketMenu> assigned = _uiSystem->GetMenu(_settings->setup[_currentMenuIndex].assignedMenu);
    // The type of the assigned menu decides the route. A SeasonSaleMenu gets its model before its
    // season, because SetSale reads that model; any other menu type leads to the
    // SeasonalSaleOfferMenu.
    if (const Ref<SeasonSaleMenu> menu = assigned.As<SeasonSaleMenu>()) {
        menu->SetModel(_currentSaleModel);
        menu->SetSale(_currentSale);
        _uiSystem->ShowSeasonSaleMenu(*menu);
    } else {
        _uiSystem->ShowSeasonalSaleOfferMenu(_currentSaleModel);
    }
}

void SeasonSaleMenuController::RefreshMenuTimer() {
    // Only a SeasonSaleMenu needs this push, as the SeasonalSaleOfferMenu updates its time in its
    // own tick.
    if (const Ref<SeasonSaleMenu> menu = _uiSystem->FindVisibleMenu<SeasonSaleMenu>()) {
        menu->RefreshTimer();
    }
}

bool SeasonSaleMenuController::IsSaleMenuVisible(const std::string& visualId) const {
    return FindVisibleMenu(visualId) != nullptr;
}

void SeasonSaleMenuController::HideSaleMenu(const std::string& visualId) {
    CloseOfferMenu(*_uiSystem, FindVisibleMenu(visualId));
}

int SeasonSaleMenuController::GetSeasonSaleMenuIndex(eSeasonSale kind) const {
    return _settings->setup.FindIndex([&](const SeasonSaleMenuSetup& entry) { return entry.assignedSale == kind; });
}

Ref<MarketMenu> SeasonSaleMenuController::FindVisibleMenu(const std::string& visualId) const {
    const int index = GetSeasonSaleMenuIndex(GetValueFromString(visualId));
    return IsIndexValid(index) ? _uiSystem->FindVisibleMenu(_settings->setup[index].assignedMenu) : nullptr;
}

} // namespace game
