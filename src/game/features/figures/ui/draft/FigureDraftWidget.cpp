/*
 * Fills a card with a figure, the amount of its tokens, their price and the building it belongs
 * to, reading all of it from the card's model. A tap on the buy button goes to the listener with
 * the figure's id, so the card itself spends nothing.
 */
#include "game/features/figures/ui/draft/FigureDraftWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/figures/ui/EpicResearchWidgetNew.h"
#include "game/features/figures/ui/EpicResearchWidgetUIModel.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(FigureDraftWidget) {
    FIELDS(_draftAmount, _priceLabel, _generatorName, _generatorIcon);
    PARTS(_figureWidget, _buyButton);
}

void FigureDraftWidget::SubscribeToEventsInternal() {
    // The model is read at the tap, not when subscribing, so a card that has been given another
    // figure reports the new id.
    Listen(_buyButton->onClick, {this, [this] { _listener->OnBuyButtonClicked(_model->ResearchModel()->Id()); }});
}

void FigureDraftWidget::RefreshInternal() {
    const Ref<IEpicResearchWidgetUIModel> research = _model->ResearchModel();
    GetNode().SetName(research->Id());
    ShowModel(*_figureWidget, research);
    _draftAmount->SetText("x" + _model->DraftAmount());
    _priceLabel->SetText(_model->Price());
    _generatorName->SetText(research->GeneratorName());
    _generatorIcon->SetSprite(research->GeneratorIcon());
    // A figure without a generator icon hides the whole icon node instead of showing an empty
    // image.
    _generatorIcon->GetNode().SetActive(research->GeneratorIcon() != nullptr);
}

} // namespace game
