/*
 * Runs the menu that finishes the listed constructions for gems. Each opening fetches a model from
 * the service, and each tick reads rides and cost from it again, since constructions go on while
 * the menu is open. Clicks go back to the service, which decides on the purchase.
 */
#include "game/park/ui/construction/CompleteBuildingRidesMenu.h"

#include "game/park/ui/statistics/RideStatsWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"

namespace game {

DESCRIBE(CompleteBuildingRidesMenu) {
    INJECT(_menuService);
    PARTS(_completeButton);
    PARTS(_rideStatsWidgetPool);
}

void GalvoraUISystem::ShowCompleteBuildingRidesMenu() {
    ShowMenu(GetMenu<CompleteBuildingRidesMenu>());
}

void CompleteBuildingRidesMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // The same handler serves a click with too few gems, because the service itself chooses
    // between the purchase and the popup.
    _completeButton->SetNoResourcesAction({this, &CompleteBuildingRidesMenu::OnCompleteClicked});
    _rideStatsWidgetPool->SetListener(this);
}

void CompleteBuildingRidesMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_completeButton->onClick, {this, &CompleteBuildingRidesMenu::OnCompleteClicked});
}

void CompleteBuildingRidesMenu::PreShow() {
    _isClosing = false;
    _model = _menuService->GetMenuUIModel();
    Refresh();
}

void CompleteBuildingRidesMenu::PostHide() {
    MarketMenu::PostHide();
    _rideStatsWidgetPool->DespawnWidgets();
}

void CompleteBuildingRidesMenu::Refresh() {
    RefreshCost();
    _rideStatsWidgetPool->ShowWidgets(_model->Rides());
}

void CompleteBuildingRidesMenu::TickInternal(float deltaTime) {
    const List<Ref<IRideStatsWidgetUIModel>> rides = _model->Rides();
    if (rides.IsEmpty()) {
        // HideTopMostMenu would close whatever lies on top, hence the check for focus. It comes
        // first, so that an attempt without focus leaves the flag unset and a later tick can still
        // close the menu.
        if (HasFocus() && !std::exchange(_isClosing, true)) {
            UiSystem->HideTopMostMenu();
        }
        return;
    }
    // Only a changed number of rides lays the widgets out again; otherwise the existing ones are
    // refreshed in place.
    if (rides.Count() != _rideStatsWidgetPool->Widgets().Count()) {
        _rideStatsWidgetPool->ShowWidgets(rides);
    } else {
        _rideStatsWidgetPool->RefreshWidgets();
    }
    RefreshCost();
}

void CompleteBuildingRidesMenu::RefreshCost() {
    const int gems = _model->CompleteCost();
    _completeButton->SetCost(eResource::GEMS, gems);
    _completeButton->SetInteractable(gems > 0);
}

void CompleteBuildingRidesMenu::OnSearchButtonClicked(const std::string& navigationType, const std::string& id) {
    _menuService->NavigateToRide(navigationType, id);
}

} // namespace game
