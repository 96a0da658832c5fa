/*
 * Puts two arrows and a level label on an index paginator. A page must be selected and the page
 * indicators in place before Refresh, which reads the selected index and the number of indicators.
 */
#include "game/features/legendary_rides/ui/older/GalvoraPaginatorWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(GalvoraPaginatorWidget) {
    FIELDS(_canvasGroup, _levelLabel);
    PARTS(_leftButton, _rightButton);
}

void GalvoraPaginatorWidget::SubscribeToEventsInternal() {
    IndexPaginatorWidget::SubscribeToEventsInternal();
    Listen(_leftButton->onClick, {this, [this] { SelectPrevPage(); }});
    Listen(_rightButton->onClick, {this, [this] { SelectNextPage(); }});
}

bool GalvoraPaginatorWidget::Interactable() const {
    // The canvas group itself holds the flag, so there is no copy here to keep in step.
    return _canvasGroup->BlocksRaycasts();
}

void GalvoraPaginatorWidget::SetInteractable(bool isInteractable) {
    _canvasGroup->SetBlocksRaycasts(isInteractable);
}

void GalvoraPaginatorWidget::Refresh() {
    RefreshLevel();
    RefreshButtonsVisibility();
}

void GalvoraPaginatorWidget::RefreshLevel() {
    // Indexes start at 0 and levels at 1, so page 0 is shown as level 1.
    _levelLabel->SetText(NumberUtils::ToReadableLevel(SelectedPage()->Index() + 1));
}

void GalvoraPaginatorWidget::RefreshButtonsVisibility() {
    const int pageIndex = SelectedPage()->Index();
    _leftButton->GetNode().SetActive(pageIndex > 0);
    // With 5 pages, index 3 gives 4 < 5 and shows the arrow, while index 4 hides it. A single page
    // hides both arrows.
    _rightButton->GetNode().SetActive(pageIndex + 1 < _pageIndicatorWidgetsPool->Widgets().Count());
}

} // namespace game
