/*
 * Shows a figure's level, progress, bonus and token offer on a card, and handles the purchase
 * without a listener. SetResearch chooses the figure and fills the card; Refresh fills it again
 * for the same figure. Refresh also stores the quantity and price that it writes on the labels,
 * and a tap uses these stored numbers.
 */
#include "game/features/figures/ui/draft/PremiumResearchDraftWidget.h"

#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/data/user/UserController.h"
#include "game/features/figures/GalvoraPremiumResearchesDraftController.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ResearchProgress.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

DESCRIBE(PremiumResearchDraftWidget) {
    INJECT(_uiSystem, _gameDynamicModel, _draftController, _userController, _epicResearchesUIService,
           _conversorsUseCases);
    FIELDS(_figureWidget, _nameLabel, _currentProgressSlider, _bonusIcon, _bonusNameLabel, _levelLabel,
           _currentProgressLabel, _bonusLabel, _buildingLabel, _quantityLabel, _priceLabel, _buyButton);
}

void PremiumResearchDraftWidget::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &PremiumResearchDraftWidget::OnMainButtonClicked});
}

// The figure's picture is set here and not in Refresh, since it depends on the id alone, while the
// level, progress and price can change for the same figure.
void PremiumResearchDraftWidget::SetResearch(const Ref<PremiumResearchStaticModel>& research) {
    _researchStaticModel = research;
    _figureWidget->SetData(_epicResearchesUIService->GetFigureUIModel(research->id));
    Refresh();
}

// Reads the figure without a check, so it may run only after SetResearch and not after disposal,
// which clears it.
void PremiumResearchDraftWidget::Refresh() {
    const std::string& id = _researchStaticModel->id;
    // Combines the fixed data of the figure with the player's own state to get the level and the
    // progress towards the next one.
    const ResearchProgress progress(*_researchStaticModel, _gameDynamicModel->GetPremiumResearch(id));
    _levelLabel->SetText(std::to_string(progress.level));
    _currentProgressSlider->SetValue(progress.Fraction());
    _currentProgressLabel->SetText(progress.Formatted());

    const Ref<IEpicResearchWidgetUIModel> figure = _epicResearchesUIService->GetEpicResearchWidgetUIModel(id);
    _nameLabel->SetText(figure->NameLocalized());
    _bonusIcon->SetSprite(figure->BonusIcon());
    _bonusNameLabel->SetText(figure->BonusName());
    _bonusLabel->SetText(figure->BonusFormatted());
    _buildingLabel->SetText(figure->GeneratorName());

    // The quantity must come first, as the price is worked out from it. Both stay in members so
    // that the popup offers the same deal as the labels, even if the controller's amount has moved
    // on since.
    _quantity = _draftController->GetCandidateAmount(*_researchStaticModel);
    _price = _conversorsUseCases->CalculatePremiumResearchConvertPrize(id, _quantity);
    _quantityLabel->SetText(fmt::format("x{}", _quantity));
    _priceLabel->SetText(std::to_string(_price));
}

void PremiumResearchDraftWidget::OnMainButtonClicked() {
    // Having exactly the price is enough. With a price of 50, a player with 49 gems is offered
    // gems, and one with 50 gets the purchase popup. The gem popup receives the full 50, not the
    // one gem that is lacking.
    if (_userController->GetResourceAmount(CurrencyIds::Gems) < _price) {
        _uiSystem->Popups->ShowBuyTokensPopup(_price);
    } else {
        _uiSystem->Popups->ShowBuyPremiumResearchPopup(_researchStaticModel, _quantity, _price);
    }
}

} // namespace game
