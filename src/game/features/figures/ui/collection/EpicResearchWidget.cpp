/*
 * Adds a figure picture, a material for owned or not owned, and a click to the base widget. The
 * base class calls the overrides: SetStaticModelInternal when a record is taken up, then the
 * colours and RefreshData when the widget is drawn.
 */
#include "game/features/figures/ui/collection/EpicResearchWidget.h"

#include "engine/render/Material.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

DESCRIBE(EpicResearchWidget) {
    INJECT(_epicResearchesUIService);
    FIELDS(_figureWidget, _grayMaterial, _uiMaterial, _openButton);
}

void EpicResearchWidget::SubscribeToEventsInternal() {
    // The id is read at the click, so the widget can be given another research without subscribing
    // again.
    Listen(_openButton->onClick, {this, [this] { _onPurchaseCompleted(_staticModel->id); }});
}

void EpicResearchWidget::RefreshData() {
    EpicResearchWidgetBase::RefreshData();
    _bonusLabel->SetText(_staticModel->GetBonusValueFormatted(Level()));
}

void EpicResearchWidget::SetColorsAsNotPurchased() {
    EpicResearchWidgetBase::SetColorsAsNotPurchased();
    _figureWidget->SetMaterial(_grayMaterial);
}

void EpicResearchWidget::SetColorsAsPurchased() {
    EpicResearchWidgetBase::SetColorsAsPurchased();
    _figureWidget->SetMaterial(_uiMaterial);
}

// Runs only once _staticModel has been found, so it needs no check of its own.
void EpicResearchWidget::SetStaticModelInternal() {
    GetNode().SetName(_staticModel->id);
    _figureWidget->SetData(_epicResearchesUIService->GetFigureUIModel(_staticModel->id));
}

} // namespace game
