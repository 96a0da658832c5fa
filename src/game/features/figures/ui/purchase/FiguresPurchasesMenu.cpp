/*
 * Shows the machines and the figures on offer in one popup and routes their clicks. PreShow
 * fetches a model, Refresh feeds the children from it, and clicks return through the listener
 * methods to the machines or the draft service.
 */
#include "game/features/figures/ui/purchase/FiguresPurchasesMenu.h"

#include "game/features/figures/ui/draft/FiguresDraftUIService.h"
#include "game/features/figures/ui/machines/GachaMachinesWidget.h"
#include "game/features/figures/ui/purchase/FiguresPurchasesMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowFiguresPurchaseMenu() {
    ShowMenu(GetMenu<FiguresPurchasesMenu>());
}

DESCRIBE(FiguresPurchasesMenu) {
    INJECT(_uiService, _figuresDraftUIService);
    FIELDS(_onOffer);
    PARTS(_machines, _draftPool);
}

void FiguresPurchasesMenu::InitializeInternal() {
    PopupMenu::InitializeInternal();
    _machines->SetListener(this);
    _draftPool->SetListener(this);
}

void FiguresPurchasesMenu::PreShow() {
    PopupMenu::PreShow();
    // Has to be set before Refresh, which dereferences it. Gaining focus refreshes as well and
    // relies on the model fetched here.
    _model = _uiService->GetMenuUIModel();
    Refresh();
}

void FiguresPurchasesMenu::GainFocusInternal() {
    PopupMenu::GainFocusInternal();
    Refresh();
}

void FiguresPurchasesMenu::Refresh() {
    _machines->Refresh();
    _onOffer->SetActive(_figuresDraftUIService->HasFiguresOnOffer());
    // Asks for a draft model on each refresh instead of keeping one from an earlier refresh.
    _draftPool->SetData(_model->DraftModel());
}

void FiguresPurchasesMenu::OnSpinButtonClicked(const std::string& spinId) {
    _machines->OfferSpin(spinId);
}

void FiguresPurchasesMenu::OnRerollButtonClicked() {
    // The answer goes straight to the pool, so a reroll redraws the draft without refreshing the
    // machines.
    _figuresDraftUIService->RefreshDraft({_draftPool, &FiguresDraftWidgetPool::Refresh});
}

void FiguresPurchasesMenu::OnBuyButtonClicked(const std::string& figureId) {
    _figuresDraftUIService->PurchaseFigure(figureId, {_draftPool, &FiguresDraftWidgetPool::Refresh});
}

} // namespace game
