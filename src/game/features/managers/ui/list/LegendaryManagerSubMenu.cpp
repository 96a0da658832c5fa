/*
 * Shows the single legendary manager on a page of his own, with one of two panels depending on
 * whether a season pass is active. His card is made when the page gets its model, and a refresh
 * updates that same card. On the event island a notice is prepared before the page shows, raised
 * afterwards and hidden again on leaving.
 */
#include "game/features/managers/ui/list/LegendaryManagerSubMenu.h"

#include "game/features/managers/ui/list/EventAlertPopup.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(LegendaryManagerSubMenu) {
    INJECT(_menuService);
    FIELDS(_seasonPassInactive, _seasonPassActive);
    PARTS(_cardWidget, _goToSeasonPassButton, _eventAlertPopup);
}

void LegendaryManagerSubMenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    // Clicks on the card go directly to the menu service, not through this page.
    _cardWidget->SetListener(_menuService);
}

void LegendaryManagerSubMenu::SubscribeToEventsInternal() {
    Listen(_goToSeasonPassButton->onClick, {this, [this] { _menuService->OnGoToSeasonPassButtonClicked(); }});
}

void LegendaryManagerSubMenu::SetDataInternal(const Ref<ILegendaryManagerSubMenuUIModel>& model) {
    _cardWidget->SetData(model->LegendaryManager());
}

void LegendaryManagerSubMenu::RefreshInternal() {
    _seasonPassInactive->SetActive(!_model->IsSeasonPassActive());
    _seasonPassActive->SetActive(_model->IsSeasonPassActive());
    _cardWidget->Refresh();
    // Replaces the order that a list page may have left behind, so that the info popup holds this
    // manager alone.
    _menuService->SetManagersOrdered({IGeneratorManagersUIService::LEGENDARY_MANAGER_ID});
}

void LegendaryManagerSubMenu::PreShow() {
    // Put into its hidden state first, so that PostShow starts its appearance from there, even if
    // the page was last left midway.
    _eventAlertPopup->HideInstantly();
    _eventAlertPopup->GetNode().SetActive(_model->IsEventIsland()); // Unseen as yet, it keeps its place.
}

void LegendaryManagerSubMenu::PostShow() {
    if (_model->IsEventIsland()) {
        _eventAlertPopup->Show();
    }
}

void LegendaryManagerSubMenu::PreHide() {
    _eventAlertPopup->Hide();
}

} // namespace game
