/*
 * Fills the build office's legendary page and passes its clicks on. Setup makes the page the
 * listener of its parts, setting data hands the models to the slot strip and the blocked content,
 * and each refresh redraws both and asks the model again for the rides. Clicks come back through
 * the listener methods, which leave the work to the menu service.
 */
#include "game/features/legendary_rides/ui/BuildOfficeLegendarySubmenu.h"

#include "engine/ui/controls/ScrollRect.h"

namespace game {

DESCRIBE(BuildOfficeLegendarySubmenu) {
    INJECT(_menuService);
    FIELDS(_scrollView, _insideEventScrollFill);
    PARTS(_legendaryAssignWidget, _buildLegendaryRideWidgetPool, _blockedContent);
}

void BuildOfficeLegendarySubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _legendaryAssignWidget->SetListener(this);
    // The strip's own listener and that of its slots are separate; remove clicks arrive through
    // this second one.
    _legendaryAssignWidget->SetSlotListener(this);
    _buildLegendaryRideWidgetPool->SetListener(this);
    _blockedContent->SetListener(this);
}

void BuildOfficeLegendarySubmenu::SetDataInternal(const Ref<IBuildOfficeLegendarySubmenuUIModel>& model) {
    const List<Ref<ILegendaryAssignSlotWidgetUIModel>> slots = model->LegendaryAssignModel()->Slots();
    _legendaryAssignWidget->SetData(model->LegendaryAssignModel());
    // The blocked content is given the first slot's model, or null when there are no slots.
    _blockedContent->SetData(slots.IsEmpty() ? nullptr : slots.First());
}

void BuildOfficeLegendarySubmenu::RefreshInternal() {
    // The strip and the scroll fill are opposites: on an event island the strip is hidden and the
    // fill is shown.
    _legendaryAssignWidget->GetNode().SetActive(!_model->IsInsideEventIsland());
    _insideEventScrollFill->SetActive(_model->IsInsideEventIsland());
    _legendaryAssignWidget->Refresh();
    _buildLegendaryRideWidgetPool->ShowWidgets(_model->RideModels());
    _blockedContent->Refresh();
}

void BuildOfficeLegendarySubmenu::PreShow() {
    // Puts the list at a fixed end, so that earlier scrolling does not carry over.
    _scrollView->SetVerticalNormalizedPosition(1);
}

void BuildOfficeLegendarySubmenu::OnLegendaryRemoveFromSlotButtonClicked(const std::string& slotId) {
    _menuService->RemoveLegendaryRideFromSlot(slotId);
}

void BuildOfficeLegendarySubmenu::OnLegendaryRideAssignButtonClicked(const std::string& rideId) {
    _menuService->TryAssignLegendaryRide(rideId);
}

void BuildOfficeLegendarySubmenu::OnLegendaryRideInfoButtonClicked(const std::string& rideId) {
    _menuService->OpenLegendaryRideInfo(rideId);
}

void BuildOfficeLegendarySubmenu::OnSearchButtonClicked() {
    _menuService->OpenEvolutionsMenu();
}

} // namespace game
