/*
 * Draws the page of one evolution and passes on what the player does there. Data goes down: new
 * page data gives the inner panel a model of its own, and a refresh redraws names, picture, panel
 * and dots. Events go up: the arrows turn the paginator, and a page change becomes a request to
 * the listener to select another evolution. The page doesn't swap its own model.
 */
#include "game/features/world_map/ui/page/WorldMapEvolutionWidget.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionInfoWidget.h"
#include "game/features/world_map/ui/page/WorldMapEvolutionWidgetUIModel.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/widgets/paginators/PaginatorWidget.h"

namespace game {

DESCRIBE(WorldMapEvolutionPaginatorWidget) {
    PARTS(_leftArrowButton, _rightArrowButton);
}

void WorldMapEvolutionPaginatorWidget::RefreshButtonsVisibility() {
    // With no page selected this counts as page 0, which hides the left arrow.
    const int page = SelectedPage() ? SelectedPage()->Index() : 0;
    _leftArrowButton->GetNode().SetActive(page != 0);
    // With 5 dots, page 4 gives 4 + 1 = 5 and the right arrow goes. The dots have to be in place
    // before this runs.
    _rightArrowButton->GetNode().SetActive(page + 1 != _pageIndicatorWidgetsPool->Widgets().Count());
}

void WorldMapEvolutionPaginatorWidget::SubscribeToEventsInternal() {
    IndexPaginatorWidget::SubscribeToEventsInternal();
    Listen(_leftArrowButton->onClick, {this, &Paginator::SelectPrevPage});
    Listen(_rightArrowButton->onClick, {this, &Paginator::SelectNextPage});
}

DESCRIBE(WorldMapEvolutionWidget) {
    FIELDS(_islandNameLabel, _evolutionNameLabel, _parkImage);
    PARTS(_paginatorWidget, _worldMapEvolutionInfoWidget);
}

void WorldMapEvolutionWidget::OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) {
    const bool isForward = prevPageIndex && *prevPageIndex < newPageIndex;
    _listener->SelectEvolution(isForward ? _model->NextEvolutionId() : _model->PrevEvolutionId());
}

void WorldMapEvolutionWidget::InitializeInternal() {
    _paginatorWidget->SetListener(this);
}

void WorldMapEvolutionWidget::SetListenerInternal(const Ref<IWorldMapEvolutionWidgetEventsListener>& listener) {
    // The page's listener can serve the panel directly because its interface extends the panel's.
    _worldMapEvolutionInfoWidget->SetListener(listener);
}

void WorldMapEvolutionWidget::SetDataInternal(const Ref<IWorldMapEvolutionWidgetUIModel>& model) {
    // The panel gets its model here, once for each new page model; RefreshInfo() then just redraws
    // it.
    _worldMapEvolutionInfoWidget->SetData(model->EvolutionInfoModel());
}

void WorldMapEvolutionWidget::RefreshInternal() {
    RefreshNames();
    RefreshParkVisual();
    RefreshInfo();
    RefreshPaginator();
}

void WorldMapEvolutionWidget::RefreshNames() {
    _islandNameLabel->SetText(_model->IslandName());
    _evolutionNameLabel->SetText(_model->EvolutionName());
}

void WorldMapEvolutionWidget::RefreshParkVisual() {
    _parkImage->SetSprite(_model->ParkIcon());
}

void WorldMapEvolutionWidget::RefreshInfo() {
    _worldMapEvolutionInfoWidget->Refresh();
}

/// The dots are made anew on every gain of money, so the selected one must not grow again each time.
void WorldMapEvolutionWidget::RefreshPaginator() {
    _paginatorWidget->ResetSelectedPage();
    _paginatorWidget->ShowPageIndicators(_model->IslandLevels());
    _paginatorWidget->Select(_model->PageIndex(), false);
    // There may be no selected dot, so it is checked before use.
    if (const Ref<IPageIndicator> dot = _paginatorWidget->SelectedPage()) {
        dot->Select(true);
    }
    // Comes last, since the arrows depend on both the selection and the number of dots set above.
    _paginatorWidget->RefreshButtonsVisibility();
}

} // namespace game
