/*
 * Draws the level marks of the prize track and drives the bar's moving pattern. A mark takes its
 * number from the pool that spawned it and its reached state from its model, which switches
 * between two contents. The pattern has to be initialized with the bar before it is ticked.
 */
#include "game/features/season_pass/ui/tiered/NewSeasonPassMilestonesProgressBar.h"

#include "engine/ui/graphics/Label.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(NewSeasonPassMilestoneWidget) {
    FIELDS(_reachedContent, _notReachedContent, _numberLabels);
}

REGISTER(NewSeasonPassMilestoneWidgetPool);

DESCRIBE(NewSeasonPassMilestonesProgressBar) {
    FIELDS(_pattern);
}

void NewSeasonPassMilestoneWidget::RefreshInternal() {
    for (const Ref<Label>& label : _numberLabels) {
        label->SetText(NumberUtils::ToReadableValue(_number));
    }
    _reachedContent->SetActive(_model->IsReached());
    _notReachedContent->SetActive(!_model->IsReached());
}

void NewSeasonPassMilestonesProgressBar::InitializeInternal() {
    MilestonesProgressBarWidget::InitializeInternal();
    _pattern->Initialize();
}

void NewSeasonPassMilestonesProgressBar::TickInternal(float deltaTime) {
    _pattern->Tick(deltaTime);
}

} // namespace game
