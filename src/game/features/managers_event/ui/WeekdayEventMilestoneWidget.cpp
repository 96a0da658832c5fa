/*
 * Draws one milestone with its points and, where a perk belongs to it, a preview or a claim
 * button. The pool gives each spawned widget the perk with the same points, and a click reports
 * that perk's id to the listener.
 */
#include "game/features/managers_event/ui/WeekdayEventMilestoneWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers_event/ui/WeekdayEventPerkRewardUIModel.h"
#include "game/features/rotating_events/ui/QuestRotatingRewardWidget.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(WeekdayEventMilestoneWidget) {
    FIELDS(_fadeGroup, _pointsLabel, _reached, _notReached, _perkButton, _perkAhead);
}

void WeekdayEventMilestoneWidget::SetPerkReward(const Ref<IWeekdayEventPerkRewardUIModel>& perkReward) {
    _perkReward = perkReward;
}

CanvasGroup& WeekdayEventMilestoneWidget::FadeGroup() const {
    return *_fadeGroup;
}

void WeekdayEventMilestoneWidget::SubscribeToEventsInternal() {
    // The perk can be read here because the button is active only while there is one.
    Listen(_perkButton->onClick, {this, [this] { _listener->OnPerkRewardClicked(_perkReward->Id()); }});
}

void WeekdayEventMilestoneWidget::RefreshInternal() {
    const bool isReached = _model->IsReached();
    _pointsLabel->SetText(NumberUtils::ToReadableValue(_model->Points()));
    _reached->SetActive(isReached);
    _notReached->SetActive(!isReached);
    // The two never show together: a perk ahead has the preview, a reached and claimable one the
    // button, and a reached one in another state neither.
    _perkAhead->SetActive(_perkReward && !isReached);
    _perkButton->GetNode().SetActive(_perkReward && isReached &&
                                     _perkReward->State() == eQuestRotatingRewardState::CLAIMABLE);
}

DESCRIBE(WeekdayEventMilestoneWidgetsPool) {
    FIELDS(_hideFreeMilestone);
}

void WeekdayEventMilestoneWidgetsPool::SetRewards(const List<Ref<IWeekdayEventPerkRewardUIModel>>& perkRewards) {
    _perkRewards = perkRewards;
}

void WeekdayEventMilestoneWidgetsPool::SpawnWidgetInternal(WeekdayEventMilestoneWidget& spawnedWidget) {
    WidgetPool::SpawnWidgetInternal(spawnedWidget);
    const int points = spawnedWidget.Model()->Points();
    // With perks at 20 and 50, the milestone at 30 gets the default. Setting that too clears a
    // perk left on a reused widget.
    spawnedWidget.SetPerkReward(_perkRewards.FindOrDefault([&](const auto& perk) { return perk->Points() == points; }));
    spawnedWidget.FadeGroup().SetAlpha(_hideFreeMilestone && points <= 0 ? 0 : 1);
}

} // namespace game
