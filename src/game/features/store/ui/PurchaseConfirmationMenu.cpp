/*
 * Fills the confirmation menu and keeps it current while it is open. SetData must come before the
 * menu is shown, because the refresh in PreShow reads the model made there. After that, each tick
 * redraws only the parts for which the data brought a function. A confirmed purchase goes to the
 * menu service with the stored action.
 */
#include "game/features/store/ui/PurchaseConfirmationMenu.h"

#include "engine/ui/graphics/Label.h"
#include "game/features/store/ui/PurchaseConfirmationMenuUIService.h"
#include "game/features/store/ui/PurchasePreviewWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(PurchaseConfirmationMenu) {
    INJECT(_menuService);
    FIELDS(_titleLabel, _infoLabel);
    PARTS(_buyButton);
    PARTS(_previewWidgetPool);
}

void GalvoraUISystem::ShowPurchaseConfirmationMenu(const PurchaseConfirmationData& data, const Action<>& onConfirm) {
    auto& menu = GetMenu<PurchaseConfirmationMenu>();
    menu.SetData(data, onConfirm);
    ShowMenu(menu);
}

void PurchaseConfirmationMenu::SetData(const PurchaseConfirmationData& data, const Action<>& onConfirm) {
    // The data and the model are replaced together: the dynamic checks read the one, the labels
    // and the cost the other.
    _data = data;
    _model = _menuService->GetMenuUIModel(data);
    _onConfirm = onConfirm;
}

void PurchaseConfirmationMenu::DisposeInternal() {
    MarketMenu::DisposeInternal();
    // Lets go of whatever the feature's action has captured. The menu needs a new SetData before
    // it can confirm again.
    _onConfirm = {};
}

void PurchaseConfirmationMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &PurchaseConfirmationMenu::OnBuyButtonClicked});
    _buyButton->SetNoResourcesAction({this, &PurchaseConfirmationMenu::OnBuyWithoutResourcesButtonClicked});
}

void PurchaseConfirmationMenu::PreShow() {
    MarketMenu::PreShow();
    Refresh();
}

void PurchaseConfirmationMenu::TickInternal(float deltaTime) {
    MarketMenu::TickInternal(deltaTime);
    RefreshDynamicPreviewTitle();
    RefreshDynamicCost();
}

void PurchaseConfirmationMenu::Refresh() {
    MarketMenu::Refresh();
    RefreshTitle();
    RefreshInfo();
    RefreshPreviews();
    RefreshBuyButton();
}

void PurchaseConfirmationMenu::RefreshTitle() {
    _titleLabel->SetText(_model->Title());
}

void PurchaseConfirmationMenu::RefreshInfo() {
    _infoLabel->SetText(_model->Info());
}

void PurchaseConfirmationMenu::RefreshPreviews() {
    _previewWidgetPool->ShowWidgets(_model->PreviewModels());
    // Hides the whole pool when there are no previews, rather than leaving an empty area.
    _previewWidgetPool->GetNode().SetActive(!_previewWidgetPool->Widgets().IsEmpty());
}

void PurchaseConfirmationMenu::RefreshBuyButton() {
    _buyButton->SetCost(_model->Cost());
}

void PurchaseConfirmationMenu::RefreshDynamicPreviewTitle() {
    // The function is only tested, not called. The new text has to come from the preview models,
    // as CommonPurchasePreviewWidgetUIModel does with its own title function.
    if (HasDynamicPreviewTitle()) {
        _previewWidgetPool->RefreshWidgets();
    }
}

void PurchaseConfirmationMenu::RefreshDynamicCost() {
    if (HasDynamicCost()) {
        // Cost() builds a new model on each call, and so picks up the current value of GetCost.
        RefreshBuyButton();
    }
}

void PurchaseConfirmationMenu::OnBuyButtonClicked() {
    _menuService->OnPurchaseConfirmationButtonClicked(_onConfirm);
}

void PurchaseConfirmationMenu::OnBuyWithoutResourcesButtonClicked() {
    // Passes the whole cost, not the part that is lacking. It is asked for anew, so a dynamic cost
    // is the one of this moment.
    UiSystem->Popups->ShowBuyTokensPopup(ToInt(_model->Cost()->Amount()));
}

} // namespace game
