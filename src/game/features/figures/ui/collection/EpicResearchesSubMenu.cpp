/*
 * Fills one group of figure entries by type or by category and handles two optional buttons.
 * Choosing a type or category hands the ids to the group, which rebuilds its widgets and then
 * refreshes them. Showing the page starts with the premium cars; disposing of it returns the
 * widgets and forgets the ids.
 */
#include "game/features/figures/ui/collection/EpicResearchesSubMenu.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/figures/ui/IEpicResearchesUIService.h"
#include "game/features/figures/ui/collection/EpicResearchMenuGroup.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

DESCRIBE(EpicResearchesSubMenu) {
    INJECT(_epicResearchesUIService);
    FIELDS(_epicResearchMenuGroup);
    OPTIONAL_FIELDS(_getMoreFiguresButton, _figureCollectionButton);
}

void EpicResearchesSubMenu::InitializeInternal() {
    _epicResearchMenuGroup->Initialize();
}

void EpicResearchesSubMenu::SubscribeToEventsInternal() {
    if (_getMoreFiguresButton) {
        _getMoreFiguresButton->onClick.Add({this, &EpicResearchesSubMenu::OnGetMoreFiguresClicked});
    }
    if (_figureCollectionButton) {
        _figureCollectionButton->onClick.Add({this, &EpicResearchesSubMenu::OnFigureCollectionClicked});
    }
}

// Each removal names the same object and method as its Add, and the two lists have to stay in
// step.
void EpicResearchesSubMenu::UnSubscribeToEventsInternal() {
    if (_getMoreFiguresButton) {
        _getMoreFiguresButton->onClick.Remove({this, &EpicResearchesSubMenu::OnGetMoreFiguresClicked});
    }
    if (_figureCollectionButton) {
        _figureCollectionButton->onClick.Remove({this, &EpicResearchesSubMenu::OnFigureCollectionClicked});
    }
}

void EpicResearchesSubMenu::ResetResearchMenuGroupByType(eResearchType type) {
    _epicResearchMenuGroup->SetData(_epicResearchesUIService->GetResearchIDsByType(type));
    ResetResearches();
}

// The generator is read only for the SHOP category and must be set then; for other categories it
// may be empty.
void EpicResearchesSubMenu::ResetResearchMenuGroupByCategory(eResearchCategory category,
                                                             const Ref<GeneratorModelBase>& generator) {
    const std::string shopId = category == eResearchCategory::SHOP ? generator->id : std::string();
    _epicResearchMenuGroup->SetData(_epicResearchesUIService->GetResearchIDsByCategory(category, shopId));
    ResetResearches();
}

// Builds the list again from the ids already held. Creating the entries only gives them their
// records, so the refresh is what draws their figures' labels and colours. After UnloadWidgets
// there are no ids, and the list stays empty.
void EpicResearchesSubMenu::ResetResearches() {
    _epicResearchMenuGroup->ResetWidgets();
    _epicResearchMenuGroup->Refresh();
}

void EpicResearchesSubMenu::UnloadWidgets() {
    _epicResearchMenuGroup->UnloadWidgets();
}

// Redraws the entries in place. The button for more figures shows only while the shop section is
// available and NewFTUE is false; if either changes, it takes another refresh to show it.
void EpicResearchesSubMenu::Refresh() {
    _epicResearchMenuGroup->Refresh();
    if (_getMoreFiguresButton) {
        const bool areOnSale = _uiSystem->IsShopSectionAvailable(eShopSection::PREMIUM_GENERATORS);
        _getMoreFiguresButton->GetNode().SetActive(areOnSale && !TestABUtils::NewFTUE());
    }
}

void EpicResearchesSubMenu::OnGetMoreFiguresClicked() {
    _uiSystem->ShowShopGachaSection();
}

void EpicResearchesSubMenu::OnFigureCollectionClicked() {
    _uiSystem->ShowPremiumResearchesMenu();
}

} // namespace game
