/*
 * Offers a building's figures: a button that leads to their purchase and a group of researches.
 * The model looks up the research ids and decides whether the page is worth showing, while the
 * view hands those ids to the group. Model and view share one shop check, so they agree on whether
 * figures are on sale.
 */
#include "game/ui/facilities/figures/FiguresSubmenu.h"

#include "game/park/common/TestABUtils.h"
#include "game/ui/core/GalvoraUISystem.h"
#include "game/ui/core/buttons/GalvoraButton.h"
#include "game/ui/facilities/epic_researches/EpicResearchMenuGroupNew.h"
#include "game/ui/facilities/epic_researches/IEpicResearchesUIService.h"

namespace game::ui {
namespace {

bool AreFiguresOnSale(const GalvoraUISystem& uiSystem) {
    return uiSystem.IsShopSectionAvailable(static_cast<int>(eShopSection::PREMIUM_GENERATORS));
}

} // namespace

DESCRIBE(FiguresSubMenuModel) {
    INJECT(_epicResearchesUIService, _uiSystem);
}

List<std::string> FiguresSubMenuModel::ResearchesIds() const {
    return _epicResearchesUIService->GetResearchIDsByCategory(_category, _generatorId);
}

bool FiguresSubMenuModel::IsWorthShowing() const {
    // The shop is asked first, so a closed section spares the lookup of researches.
    return AreFiguresOnSale(*_uiSystem) && !ResearchesIds().IsEmpty();
}

DESCRIBE(FiguresSubmenu) {
    INJECT(_uiSystem);
    FIELDS(_purchaseButton, _epicResearchMenuGroup);
}

List<Ref<BaseWidget>> FiguresSubmenu::Parts() const {
    return {_purchaseButton, _epicResearchMenuGroup};
}

void FiguresSubmenu::SubscribeToEventsInternal() {
    WithParts::SubscribeToEventsInternal();
    _purchaseButton->onClick.Add({this, [this] { _uiSystem->ShowFiguresPurchaseMenu(); }});
}

void FiguresSubmenu::UnSubscribeToEventsInternal() {
    WithParts::UnSubscribeToEventsInternal();
    // Removes just the handlers registered under this object and leaves those of others.
    _purchaseButton->onClick.RemoveAllOf(this);
}

void FiguresSubmenu::SetDataInternal(const Ref<IFiguresSubMenuModel>& model) {
    // The ids are handed over here alone; a refresh does not ask the model for them again.
    _epicResearchMenuGroup->SetData(model->ResearchesIds());
}

void FiguresSubmenu::RefreshInternal() {
    // The new FTUE hides the button but does not affect IsWorthShowing, so the page can show its
    // researches without it.
    _purchaseButton->GetNode().SetActive(AreFiguresOnSale(*_uiSystem) && !TestABUtils::NewFTUE());
    _epicResearchMenuGroup->Refresh();
}

} // namespace game::ui
