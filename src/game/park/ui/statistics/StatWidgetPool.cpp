/*
 * Fills the rows of the general figures and folds or unfolds their table. Spawning stripes the
 * rows and then folds them, so the table starts short each time its rows are spawned. The button
 * flips the stored flag through SetIsExpanded, which keeps rows and arrows in step with it.
 */
#include "game/park/ui/statistics/StatWidgetPool.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {
namespace {

constexpr int CompressedRows = 3;

} // namespace

namespace statistics {

DESCRIBE(StatWidget) {
    FIELDS(_background, _icon, _label, _value);
}

void StatWidget::RefreshInternal() {
    _icon->SetSprite(_model->Icon());
    _label->SetText(_model->Label());
    _value->SetText(_model->Value());
}

} // namespace statistics

DESCRIBE(StatWidgetPool) {
    FIELDS(_arrowUp, _arrowDown);
    PARTS(_expandButton);
}

void StatWidgetPool::SubscribeToEventsInternal() {
    Listen(_expandButton->onClick, {this, &StatWidgetPool::OnExpandButtonClicked});
}

void StatWidgetPool::SpawnWidgetsInternal() {
    for (int row = 0; row < _widgets.Count(); ++row) {
        // Even rows, counted from zero, get a background: rows 0, 2 and 4 of six.
        _widgets[row]->SetIsBackgroundVisible(row % 2 == 0);
    }
    Compress();
}

void StatWidgetPool::SetIsExpanded(bool isExpanded) {
    _isExpanded = isExpanded;
    // Rows 0 to 2 are never touched. With six rows, 3, 4 and 5 are toggled; with three or fewer
    // the loop does nothing and only the arrows change.
    for (int row = CompressedRows; row < _widgets.Count(); ++row) {
        _widgets[row]->GetNode().SetActive(isExpanded);
    }
    _arrowUp->SetActive(isExpanded);
    _arrowDown->SetActive(!isExpanded);
}

} // namespace game
