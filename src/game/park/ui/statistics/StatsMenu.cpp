/*
 * Runs the statistics menu: each opening fetches a model and fills the total, the ride cards and
 * the general figures from it. Later refreshes go to the widgets already made, and a card's search
 * request ends in the navigation system.
 */
#include "game/park/ui/statistics/StatsMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/ui/statistics/RideStatsWidget.h"
#include "game/park/ui/statistics/StatWidgetPool.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowStatsMenu() {
    ShowMenu(GetMenu<StatsMenu>());
}

DESCRIBE(StatsMenu) {
    INJECT(_uiService, _navSystem);
    FIELDS(_totalIncomeLabel);
    PARTS(_ridesPool, _statsPool);
}

void StatsMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    _ridesPool->SetListener(this);
}

void StatsMenu::PreShow() {
    MarketMenu::PreShow();
    // The model must be fetched first, as the label and both pools are filled from it.
    _model = _uiService->GetMenuUIModel();
    _totalIncomeLabel->SetText(_model->TotalIncome());
    _ridesPool->ShowWidgets(_model->Rides());
    _statsPool->ShowWidgets(_model->Stats());
}

void StatsMenu::PostHide() {
    MarketMenu::PostHide();
    _ridesPool->DespawnWidgets();
}

void StatsMenu::Refresh() {
    MarketMenu::Refresh();
    // The model is not fetched again and the total's label is not rewritten, so the total keeps
    // the text that PreShow gave it.
    _ridesPool->RefreshWidgets();
    _statsPool->RefreshWidgets();
}

void StatsMenu::OnSearchButtonClicked(const std::string& navigationType, const std::string& id) {
    _navSystem->NavigateToQuestObjective(navigationType, id, {});
}

} // namespace game
