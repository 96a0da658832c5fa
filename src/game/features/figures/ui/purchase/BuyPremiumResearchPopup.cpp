/*
 * Fills a purchase popup with a figure's tokens and bonus, and pays for them in gems. SetData
 * keeps the research, quantity and price that Buy needs later. Buy hands the price and the
 * conversion to the gem spending service, and OnBought then renews the draft and reports the
 * spending.
 */
#include "game/features/figures/ui/purchase/BuyPremiumResearchPopup.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/boosters/drafts/GalvoraDraftSystem.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/shop/ui/ShopAnalytics.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/GemSpendingService.h"

namespace game {

void PopupsSystem::ShowBuyPremiumResearchPopup(const Ref<PremiumResearchStaticModel>& premiumResearchStaticModel,
                                               int quantity, int price) {
    auto& popup = _uiSystem->GetMenu<BuyPremiumResearchPopup>();
    // Set before showing, so the popup never appears with the offer of an earlier card.
    popup.SetData(premiumResearchStaticModel, quantity, price);
    ShowPopup(popup);
}

DESCRIBE(BuyPremiumResearchPopup) {
    INJECT(_conversorsUseCases, _draftSystem, _gemSpending, _epicResearchesUIService);
    FIELDS(_descriptionLabel, _quantityLabel, _bonusIcon, _bonusNameLabel, _bonusLabel);
}

void BuyPremiumResearchPopup::SetData(const Ref<PremiumResearchStaticModel>& research, int quantity, int price) {
    _premiumResearchStaticModel = research;
    _draftElementId = research->id;
    _quantity = quantity;
    _price = price;
    const Ref<IEpicResearchWidgetUIModel> figure =
        _epicResearchesUIService->GetEpicResearchWidgetUIModel(_draftElementId);
    _descriptionLabel->SetText(figure->NameLocalized());
    _quantityLabel->SetText(fmt::format("x{}", quantity));
    const Ref<Sprite> rideIcon = figure->GeneratorIcon();
    // The icon of the ride wins where the figure has one; otherwise the general bonus icon is
    // used.
    _bonusIcon->SetSprite(rideIcon ? rideIcon : figure->BonusIcon());
    _bonusNameLabel->SetText(figure->BonusName());
    _bonusLabel->SetText(figure->BonusFormatted());
    ShowOffer(research->icon, price);
}

void BuyPremiumResearchPopup::Buy() {
    // The conversion is passed as an action and not run here, so the spending service controls
    // when it starts and receives its yes or no through onAnswer.
    const auto pay = [this](const Action<bool>& onAnswer) {
        _conversorsUseCases->ConvertPremiumResearch(_draftElementId, _quantity, onAnswer);
    };
    _gemSpending->Pay(_price, {this, pay}, {this, &BuyPremiumResearchPopup::OnBought});
}

void BuyPremiumResearchPopup::OnBought() {
    // The reroll comes before the refresh, so the shop redraws the draft as the reroll left it. In
    // the other order the bought card would stay on screen.
    _draftSystem->RerollPremiumResearch(*_premiumResearchStaticModel);
    UiSystem->RefreshShopDrafts();
    _shopAnalytics->SendGemsSpent(_price, _draftElementId);
}

} // namespace game
