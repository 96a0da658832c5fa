/*
 * Asks the player to confirm a purchase of a figure's tokens and reports the outcome to whoever
 * opened the menu. SetData builds the model, PreShow resets the buying state and draws it, and a
 * click sends the request. While the answer is awaited the loading tab replaces the buy button and
 * the menu refuses to close. OnAnswer then lifts that block, passes on the result and closes the
 * menu.
 */
#include "game/features/figures/ui/purchase/PremiumResearchConfirmationMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/figures/ui/purchase/PremiumResearchConfirmationMenuUIService.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/park/common/LanguageConstants.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/effects/FigureWidget.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

void GalvoraUISystem::ShowPremiumResearchConfirmationMenu(const std::string& premiumResearchId, int tokensAmount,
                                                          const Action<bool>& onPurchased) {
    auto& menu = GetMenu<PremiumResearchConfirmationMenu>();
    menu.SetData(premiumResearchId, tokensAmount, onPurchased);
    ShowMenu(menu);
}

DESCRIBE(PremiumResearchConfirmationMenu) {
    INJECT(_menuService);
    FIELDS(_figureWidget, _bonusIcon, _nameLabel, _bonusNameLabel, _bonusValueLabel, _nextBonusValueLabel,
           _tokensAmountLabel, _nextLevelTab, _loadingTab);
    PARTS(_buyButton);
}

void PremiumResearchConfirmationMenu::SetData(const std::string& premiumResearchId, int tokensAmount,
                                              const Action<bool>& onPurchased) {
    _model = _menuService->GetMenuUIModel(premiumResearchId, tokensAmount);
    // Kept weakly, so a menu that stays around after closing does not hold on to the caller.
    _onPurchased = onPurchased.Weakly();
}

void PremiumResearchConfirmationMenu::SubscribeToEventsInternal() {
    PopupMenu::SubscribeToEventsInternal();
    Listen(_buyButton->onClick, {this, &PremiumResearchConfirmationMenu::OnBuyButtonClicked});
}

void PremiumResearchConfirmationMenu::PreShow() {
    PopupMenu::PreShow();
    // Needed on each showing: OnAnswer clears only the flag, so after a purchase the loading tab
    // is still on and the buy button still off.
    SetIsBuying(false);
    Refresh();
}

void PremiumResearchConfirmationMenu::Refresh() {
    _nameLabel->SetText(Localization::Get(ToUpper(_model->PremiumResearchId()), LanguageConstants::SHEET_RESEARCHES));
    _tokensAmountLabel->SetText(NumberUtils::ToReadableValueNoDecimalsDelta(_model->TokensAmount()));
    _figureWidget->SetData(_model->FigureModel());
    const Ref<Sprite> rideIcon = _model->GeneratorIcon();
    _bonusIcon->SetSprite(rideIcon ? rideIcon : _model->BonusIcon());
    _bonusNameLabel->SetText(_model->BonusName());
    _bonusValueLabel->SetText(_model->BonusFormatted());
    _nextBonusValueLabel->SetText(_model->NextBonusFormatted());
    // Compares the texts and not the numbers, so a gain too small to show is left out. A level-up
    // from "5%" to "6%" shows the tab; one from "5%" to "5%" hides it.
    _nextLevelTab->SetActive(_model->LevelUp() && _model->NextBonusFormatted() != _model->BonusFormatted());
    _buyButton->SetCost(_model->Cost());
    _buyButton->SetNoResourcesAction({this, &PremiumResearchConfirmationMenu::OnBuyWithoutResourcesButtonClicked});
}

void PremiumResearchConfirmationMenu::SetIsBuying(bool isBuying) {
    _isBuying = isBuying;
    // Hiding the button prevents a second request while the first is unanswered.
    _buyButton->GetNode().SetActive(!isBuying);
    _loadingTab->SetActive(isBuying);
}

void PremiumResearchConfirmationMenu::OnBuyButtonClicked() {
    // Comes before the request, so the menu is already blocked if the answer arrives at once.
    SetIsBuying(true);
    _menuService->LevelUpPremiumResearch(_model->PremiumResearchId(), _model->TokensAmount(),
                                         {this, &PremiumResearchConfirmationMenu::OnAnswer});
}

void PremiumResearchConfirmationMenu::OnBuyWithoutResourcesButtonClicked() {
    // Passes the whole cost as an integer, not the amount the player is short of.
    UiSystem->Popups->ShowBuyTokensPopup(ToInt(_model->Cost()->Amount()));
}

void PremiumResearchConfirmationMenu::OnAnswer(bool isBought) {
    // Has to be cleared before closing, because CanClose refuses while it is set. Setting the flag
    // directly, without SetIsBuying, keeps the buy button from flashing back as the menu goes.
    _isBuying = false;
    // Called for a refusal as well as for a success; the menu closes in both cases.
    _onPurchased(isBought);
    CloseOfferMenu(*UiSystem, this);
}

} // namespace game
