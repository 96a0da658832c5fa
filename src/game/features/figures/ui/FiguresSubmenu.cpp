/*
 * Runs the figures page of a building. The model turns a category and a ride into research ids;
 * the page hands them to its card group when the data is set, and a refresh updates the button,
 * the notice and the cards. One sale check serves both model and page.
 */
#include "game/features/figures/ui/FiguresSubmenu.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/figures/ui/EpicResearchMenuGroupNew.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {

bool AreFiguresOnSale(const GalvoraUISystem& uiSystem) {
    return uiSystem.IsShopSectionAvailable(eShopSection::PREMIUM_GENERATORS);
}

} // namespace

DESCRIBE(FiguresSubMenuModel) {
    INJECT(_epicResearchesUIService, _uiSystem);
}

List<std::string> FiguresSubMenuModel::ResearchesIds() const {
    return _epicResearchesUIService->GetResearchIDsByCategory(_category, _generatorId);
}

bool FiguresSubMenuModel::IsWorthShowing() const {
    // The sale check comes first, so the ids are not fetched while the section is closed.
    return AreFiguresOnSale(*_uiSystem) && !ResearchesIds().IsEmpty();
}

DESCRIBE(FiguresSubmenu) {
    INJECT(_uiSystem, _marketSystem);
    FIELDS(_eventNotice);
    PARTS(_purchaseButton, _epicResearchMenuGroup);
}

void FiguresSubmenu::SubscribeToEventsInternal() {
    Listen(_purchaseButton->onClick, {this, [this] { _uiSystem->ShowFiguresPurchaseMenu(); }});
}

void FiguresSubmenu::SetDataInternal(const Ref<IFiguresSubMenuModel>& model) {
    _epicResearchMenuGroup->SetData(model->ResearchesIds());
}

void FiguresSubmenu::RefreshInternal() {
    // The new FTUE variant hides the button even while figures are on sale.
    _purchaseButton->GetNode().SetActive(AreFiguresOnSale(*_uiSystem) && !TestABUtils::NewFTUE());
    _eventNotice->SetActive(_marketSystem->IsCurrentIslandEventIsland());
    _epicResearchMenuGroup->Refresh();
}

} // namespace game
