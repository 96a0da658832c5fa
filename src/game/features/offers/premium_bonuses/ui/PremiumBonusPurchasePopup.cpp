/*
 * Fills the purchase popup from a bonus model and starts the purchase when the buy button is
 * clicked. The opener sets the data before it shows the menu, because Refresh reads the model. A
 * click swaps the button for the waiting tab and hands the id to the popup service, which deals
 * with the result.
 */
#include "game/features/offers/premium_bonuses/ui/PremiumBonusPurchasePopup.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/buttons/GemOffer.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

void GalvoraUISystem::ShowPremiumPurchasePopup(const std::string& premiumBonusId) {
    PremiumBonusPurchasePopup& popup = GetMenu<PremiumBonusPurchasePopup>();
    popup.SetData(premiumBonusId);
    ShowMenu(popup);
}

DESCRIBE(PremiumBonusPurchasePopup) {
    INJECT(_popupService);
    FIELDS(_nameLabel, _descriptionLabel, _icon, _statIcon, _statAmountLabel, _waitingTab);
    PARTS(_buyButton);
}

void PremiumBonusPurchasePopup::SetData(const Ref<IPremiumBonusWidgetUIModel>& model) {
    _model = model;
    _nameLabel->SetText(model->Name());
    _descriptionLabel->SetText(model->Description());
    _icon->SetSprite(model->BonusIcon());
    _statIcon->SetSprite(model->StatIcon());
    _statAmountLabel->SetText(model->StatTextValue());
    Refresh();
}

void PremiumBonusPurchasePopup::Refresh() {
    _buyButton->SetCost(_model->Cost());
    OfferGemsWhenShort(*_buyButton, *UiSystem);
    // Brings the button back, so a popup that is filled again after a purchase does not start in
    // the waiting state.
    ShowWaiting(false);
}

void PremiumBonusPurchasePopup::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &PremiumBonusPurchasePopup::OnBuyButtonClicked});
}

void PremiumBonusPurchasePopup::OnBuyButtonClicked() {
    // Comes before the service call, so the button is already hidden while the purchase runs and
    // cannot be clicked a second time.
    ShowWaiting(true);
    _popupService->OnPremiumPurchased(_model->Id());
}

void PremiumBonusPurchasePopup::ShowWaiting(bool isWaiting) {
    // The button and the waiting tab are opposites: one is active exactly when the other is not.
    _buyButton->GetNode().SetActive(!isWaiting);
    _waitingTab->SetActive(isWaiting);
}

} // namespace game
