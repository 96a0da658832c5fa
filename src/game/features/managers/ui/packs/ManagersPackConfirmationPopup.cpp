/*
 * Offers a pack singly or as a bundle, with the texts, icons and prices of a model looked up by
 * the pack's spin id. The model has to be set before events are subscribed to, as each button's
 * purchase is tied to an id read from it then. A click, or a lack of resources, hands that id to
 * the popup service, which does the buying.
 */
#include "game/features/managers/ui/packs/ManagersPackConfirmationPopup.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/packs/ManagersPackConfirmationPopupService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

DESCRIBE(ManagersPackConfirmationPopup) {
    INJECT(_popupService);
    FIELDS(_packImage, _titleLabel, _eventEnd, _singleOffer, _packDiscount, _packDiscountLabel, _singleRangeLabel,
           _packRangeLabel, _packImageSingle, _packImageMultiple);
    PARTS(_singleManagerBuyButton, _multipleManagersBuyButton);
}

void ManagersPackConfirmationPopup::SetData(const Ref<IManagersPackConfirmationUIModel>& model) {
    _model = model;
    _titleLabel->SetText(model->Title());
    _packImage->SetSprite(model->ManagerPackIcon());
    _singleRangeLabel->SetText(model->SingleAmountRange());
    _packRangeLabel->SetText(model->PackAmountRange());
    _packImageSingle->SetSprite(model->ManagerPackIconSingle());
    _packImageMultiple->SetSprite(model->ManagerPackIconMultiple());
    _packDiscountLabel->SetText(model->DiscountAmount());
    _eventEnd->SetActive(model->IsForEvent());
    // A single cost of zero means that the pack is not sold singly. The single offer and the
    // discount are then both hidden, leaving only the bundle.
    const bool isSoldSingly = model->CostSingleManager()->Amount() > 0;
    _singleOffer->SetActive(isSoldSingly);
    _packDiscount->SetActive(isSoldSingly);
    // Filled in even when the single offer is hidden, so the button never keeps the price of an
    // earlier pack.
    ShowPrice(*_singleManagerBuyButton, model->CostSingleManager(), 1);
    ShowPrice(*_multipleManagersBuyButton, model->CostMultipleManagers(), model->AmountMultiplePack());
}

void ManagersPackConfirmationPopup::SetSpin(const std::string& spinId) {
    SetData(_popupService->GetPopupModel(spinId));
}

void ManagersPackConfirmationPopup::ShowPrice(BuyButtonBasic& button, const Ref<IResourceUIModel>& cost, int packs) {
    button.SetResources({cost});
    // The popup is reused for other packs, so the button is made pressable again with each new
    // price.
    button.SetInteractable(true);
    button.SetInfo(Localization::GetFormatted("UI_OPEN_AMOUNT_FORMAT", packs));
}

void ManagersPackConfirmationPopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    // Reads the ids from the model at the time of subscribing, so a model set later does not
    // change what the buttons buy.
    Sell(*_singleManagerBuyButton, _model->SingleManagerSpinId());
    Sell(*_multipleManagersBuyButton, _model->MultipleManagersSpinId());
}

void ManagersPackConfirmationPopup::Sell(BuyButtonBasic& button, const std::string& spinId) {
    // The id is copied into the action, which outlives this call. One action serves both a normal
    // click and the case of too few resources, so either way the same purchase is requested.
    const Action<> purchase(this, [this, spinId] { _popupService->PurchaseManagerPack(spinId); });
    Listen(button.onClick, purchase);
    button.SetNoResourcesAction(purchase);
}

void PopupsSystem::ShowManagersPackConfirmationPopup(const std::string& managerPackSpinId) {
    ManagersPackConfirmationPopup& popup = _uiSystem->GetMenu<ManagersPackConfirmationPopup>();
    // The model must be in place before the popup is shown, since subscribing to its buttons
    // dereferences it.
    popup.SetSpin(managerPackSpinId);
    ShowPopup(popup);
}

} // namespace game
