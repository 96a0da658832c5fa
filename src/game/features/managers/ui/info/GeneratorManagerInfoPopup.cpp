/*
 * Shows one manager in a popup and pages through an ordered list of them. SetManager is the main
 * way in: it builds a model for the id, draws it, and then finds the id's place in the list to set
 * the arrows. An arrow click goes through Page back into SetManager, so paging and opening share
 * one path. A level-up or regained focus redraws the model already held.
 */
#include "game/features/managers/ui/info/GeneratorManagerInfoPopup.h"

#include "game/features/managers/ui/GeneratorManagerWidget.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/features/managers/ui/info/GeneratorManagerInfoPopupUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

void PopupsSystem::ShowGeneratorManagerInfoPopup(const std::string& managerId) {
    GeneratorManagerInfoPopup& popup = _uiSystem->GetMenu<GeneratorManagerInfoPopup>();
    popup.SetManager(managerId);
    ShowPopup(popup);
}

DESCRIBE(GeneratorManagerInfoPopup) {
    INJECT(_popupService, _listener, _managersService);
    FIELDS(_leftArrowButton, _rightArrowButton, _nextLevelAutomatizationPanels);
    PARTS(_managerWidget);
}

void GeneratorManagerInfoPopup::SetManager(const std::string& managerId) {
    SetData(_popupService->GetInfoPopupUIModel(managerId));
    _managerIndex = _managersOrdered.IndexOf(managerId);
    RefreshPagination(_managerIndex);
}

void GeneratorManagerInfoPopup::SetData(const Ref<IGeneratorManagerInfoPopupUIModel>& model) {
    _model = model;
    _managerWidget->ShowManager(model->GeneratorManagerWidgetModel());
    Refresh();
}

void GeneratorManagerInfoPopup::Refresh() {
    _managerWidget->Refresh();
    // The answer depends on the manager's present level, so it is asked again on each refresh and
    // not only when the manager changes.
    for (const Ref<Node>& panel : _nextLevelAutomatizationPanels) {
        panel->SetActive(_popupService->ShouldShowNextLevelAutomatizationPanel(_model->Id()));
    }
}

void GeneratorManagerInfoPopup::AnimateLevelUp() {
    // The subscription outlives a showing, so a level-up can arrive while the popup is hidden.
    if (IsVisible()) {
        // The new level is drawn first, and the animation then plays over it.
        Refresh();
        _managerWidget->PlayUpgradeAnimation();
    }
}

void GeneratorManagerInfoPopup::InitializeInternal() {
    PopupMenu::InitializeInternal();
    // Also while it is covered: a level may be bought from the menu above it.
    _managersService->onManagerLeveledUp.Add({this, &GeneratorManagerInfoPopup::AnimateLevelUp});
}

void GeneratorManagerInfoPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_leftArrowButton->onClick, {this, &GeneratorManagerInfoPopup::OnLeftArrowClicked});
    Listen(_rightArrowButton->onClick, {this, &GeneratorManagerInfoPopup::OnRightArrowClicked});
}

void GeneratorManagerInfoPopup::GainFocusInternal() {
    PopupMenu::GainFocusInternal();
    Refresh();
}

void GeneratorManagerInfoPopup::PreHide() {
    // Runs on every way of hiding the popup, not just on the close button.
    _listener->OnCloseButtonClicked();
    PopupMenu::PreHide();
}

void GeneratorManagerInfoPopup::Page(int step) {
    // At index 0 a step of -1 is clamped back to 0, so the same manager is shown again.
    SetManager(GetManagerFromIndex(_managerIndex + step));
}

void GeneratorManagerInfoPopup::RefreshPagination(int index) {
    // With three managers, index 0 shows only the right arrow, 1 shows both and 2 only the left. A
    // list of one shows neither.
    _leftArrowButton->GetNode().SetActive(index > 0);
    _rightArrowButton->GetNode().SetActive(index < _managersOrdered.Count() - 1);
}

std::string GeneratorManagerInfoPopup::GetManagerFromIndex(int index) const {
    // An empty list is handled first, since it has no valid index to clamp to.
    return _managersOrdered.IsEmpty() ? "" : _managersOrdered[Clamp(index, 0, _managersOrdered.Count() - 1)];
}

} // namespace game
