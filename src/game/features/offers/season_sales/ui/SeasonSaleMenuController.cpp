#include "game/features/offers/season_sales/ui/SeasonSaleMenuController.h"

#include "engine/scene/Assets.h"
#include "game/features/offers/season_sales/SeasonSaleCoreAdapter.h"
#include "game/features/offers/season_sales/ui/SeasonSaleMenu.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

DESCRIBE(SeasonSaleMenuSettings) {
    FIELDS(menus);
}

BIND_UI_SERVICE(SeasonSaleMenuController, SeasonSaleMenuController);

DESCRIBE(SeasonSaleMenuController) {
    INJECT(_uiSystem);
}

eSeasonSale SeasonSaleMenuController::GetValueFromString(const std::string& visualId) {
    return ParseEnum<eSeasonSale>(ToUpper(visualId)).value_or(eSeasonSale::NONE);
}

std::string SeasonSaleMenuController::MenuNameOf(const std::string& visualId) {
    return Assets::Settings<SeasonSaleMenuSettings>()->menus.GetOr(GetValueFromString(visualId));
}

bool SeasonSaleMenuController::DoesMenuExist(const SeasonSaleModel& sale) {
    return !MenuNameOf(sale.visual_id).empty();
}

void SeasonSaleMenuController::SetModel(const Ref<SeasonSaleModel>& sale) {
    if (DoesMenuExist(*sale)) {
        _currentSaleModel = sale;
    }
}

bool SeasonSaleMenuController::HasSaleToShow() const {
    return _currentSaleModel && _currentSaleModel->isActive;
}

void SeasonSaleMenuController::ShowCurrentSaleMenu() {
    if (!_currentSaleModel) {
        return;
    }
    const std::string& visualId = _currentSaleModel->visual_id;
    if (const auto menu = Ref<MarketMenu>(_uiSystem->GetMenu(MenuNameOf(visualId))).As<SeasonSaleMenu>()) {
        menu->SetModel(_currentSaleModel);
        menu->SetSale(GetValueFromString(visualId));
        _uiSystem->ShowSeasonSaleMenu(*menu);
    } else {
        _uiSystem->ShowSeasonalSaleOfferMenu(_currentSaleModel);
    }
}

Ref<MarketMenu> SeasonSaleMenuController::FindVisibleMenu(const std::string& visualId) const {
    return _uiSystem->FindVisibleMenu(MenuNameOf(visualId));
}

void SeasonSaleMenuController::RefreshMenuTimer() {
    if (const Ref<SeasonSaleMenu> menu = _uiSystem->FindVisibleMenu<SeasonSaleMenu>()) {
        menu->RefreshTimer();
    }
}

/// Holds the sale.
class SeasonSaleUIService : public ISeasonSaleUIService {
public:
    Ref<SeasonSaleModel> SaleModel() const override { return _sale; }
    void SetSale(const Ref<SeasonSaleModel>& sale) override { _sale = sale; }
    bool IsSaleActive() const override { return _sale && _sale->isActive; }

private:
    Ref<SeasonSaleModel> _sale;
};

BIND_UI_SERVICE(ISeasonSaleUIService, SeasonSaleUIService);

// How the menus follow the season sales.

void GalvoraUISystem::InitializeSeasonSales() {
    _container->Resolve<SeasonSaleCoreAdapter>()->Initialize();
}

void GalvoraUISystem::RefreshSeasonSales() {
    _container->Resolve<SeasonSaleCoreAdapter>()->Initialize().Refresh();
}

void GalvoraUISystem::ShowSeasonSale(const Ref<SeasonSaleModel>& sale) {
    if (SeasonSaleMenuController::DoesMenuExist(*sale)) {
        _container->Resolve<ISeasonSaleUIService>()->SetSale(sale);
        GetMainMenu().SetupSeasonSale(sale);
        _container->Resolve<SeasonSaleMenuController>()->SetModel(sale);
    }
}

void GalvoraUISystem::RefreshSeasonSale(const Ref<SeasonSaleModel>& sale) {
    _container->Resolve<SeasonSaleMenuController>()->RefreshMenuTimer();
    GetMainMenu().RefreshSeasonSaleTimer();
}

void GalvoraUISystem::HideSeasonSale(const Ref<SeasonSaleModel>& sale) {
    _container->Resolve<ISeasonSaleUIService>()->SetSale(sale);
    CloseOfferMenu(*this, _container->Resolve<SeasonSaleMenuController>()->FindVisibleMenu(sale->visual_id));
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
