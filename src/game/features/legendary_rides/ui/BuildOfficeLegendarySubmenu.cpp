#include "game/features/legendary_rides/ui/BuildOfficeLegendarySubmenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(LegendarySubMenuBlockedContentWidget) {
    FIELDS(_descLabel, _icon, _marketButton, _blockedByEventContent, _blockedInfoContent);
}

void LegendarySubMenuBlockedContentWidget::SubscribeToEventsInternal() {
    Listen(_marketButton->onClick, {this, [this] { _listener->OnSearchButtonClicked(); }});
}

void LegendarySubMenuBlockedContentWidget::RefreshInternal() {
    const bool isOnEventIsland = _model->IsInsideEventIsland();
    GetNode().SetActive(isOnEventIsland || _model->State() == ILegendaryAssignSlotWidgetUIModel::eState::LOCKED);
    _blockedByEventContent->SetActive(isOnEventIsland);
    _blockedInfoContent->SetActive(!isOnEventIsland);
    _descLabel->SetText(Localization::GetFormatted("UI_LEGENDARY_SUBMENU_INFO_BLOCKED_DESC", _model->LockCondition()));
    _icon->SetSprite(_model->LockConditionIcon());
}

DESCRIBE(BuildOfficeLegendarySubmenu) {
    INJECT(_menuService);
    FIELDS(_scrollView, _insideEventScrollFill);
    PARTS(_legendaryAssignWidget, _buildLegendaryRideWidgetPool, _blockedContent);
}

void BuildOfficeLegendarySubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _legendaryAssignWidget->SetSlotListener(this);
    _buildLegendaryRideWidgetPool->SetListener(this);
    _blockedContent->SetListener(this);
}

void BuildOfficeLegendarySubmenu::SetDataInternal(const Ref<IBuildOfficeLegendarySubmenuUIModel>& model) {
    const List<Ref<ILegendaryAssignSlotWidgetUIModel>> slots = model->LegendaryAssignModel()->Slots();
    _legendaryAssignWidget->SetData(model->LegendaryAssignModel());
    _blockedContent->SetData(slots.IsEmpty() ? nullptr : slots.First());
}

void BuildOfficeLegendarySubmenu::RefreshInternal() {
    _legendaryAssignWidget->GetNode().SetActive(!_model->IsInsideEventIsland());
    _insideEventScrollFill->SetActive(_model->IsInsideEventIsland());
    _legendaryAssignWidget->Refresh();
    _buildLegendaryRideWidgetPool->ShowWidgets(_model->RideModels());
    _blockedContent->Refresh();
}

void BuildOfficeLegendarySubmenu::PreShow() {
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
