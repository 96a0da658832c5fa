/*
 * Turns the event's progress into what the HUD card shows. The slider, the badge and the milestone
 * count all start from `DisplayedPoints`, which leaves out points that are still held back, so the
 * three agree with each other. The list of rewards has to be in ascending order of goal, because
 * the slider takes the last reached reward and the first one beyond it as its ends.
 */
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidgetUIModel.h"

#include "game/features/managers_event/ManagerEventProgressFxUseCases.h"
#include "game/features/managers_event/PerkRewards.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventMainMenuWidgetUIModel) {
    INJECT(_resourcesCache);
}

WeekdayEventMainMenuWidgetUIModel::WeekdayEventMainMenuWidgetUIModel(Ref<IWeekdayEventController> event)
    : _event(std::move(event)) {}

bool WeekdayEventMainMenuWidgetUIModel::IsEventActive() const {
    // Accepts a missing event, which counts as inactive. The other queries need one.
    return _event && _event->Model()->HasStarted();
}

int WeekdayEventMainMenuWidgetUIModel::TimeToStartEvent() const {
    return _event->TimeToStart();
}

int WeekdayEventMainMenuWidgetUIModel::TimeToFinishEvent() const {
    return _event->TimeLeft();
}

int WeekdayEventMainMenuWidgetUIModel::ClaimableRewardsAmount() const {
    // Starts from the displayed points, so a reward whose points are still held back is not
    // counted, even if the event would already let it be claimed.
    return ReachedRewards().CountIf(
        [this](const auto& reward) { return reward->Type() != "NONE" && _event->CanClaimReward(reward->Id()); });
}

float WeekdayEventMainMenuWidgetUIModel::MilestoneProgress() const {
    const double points = DisplayedPoints();
    const auto reached = ReachedRewards();
    const auto next = _event->Model()->StaticModel()->Rewards().FindOrDefault(
        [&](const auto& reward) { return reward->Goal() > points; });
    // With no reward left ahead, or none reached to measure from, the bar is full.
    if (reached.IsEmpty() || !next) {
        return 1;
    }
    const int previousGoal = reached.Last()->Goal();
    // The share of the way between two goals: 150 points between 100 and 300 give 50 / 200 = 0.25.
    // The divisor is above zero, since the next goal is beyond the points and the previous one is
    // not.
    return static_cast<float>((points - previousGoal) / (next->Goal() - previousGoal));
}

int WeekdayEventMainMenuWidgetUIModel::CurrentMilestone() const {
    // Premium and perk rewards are left out, so a goal that also offers those does not count more
    // than once for them.
    return ReachedRewards().CountIf(
        [](const auto& reward) { return !reward->IsPremium() && !PerkRewards::IsPerk(*reward); });
}

double WeekdayEventMainMenuWidgetUIModel::DisplayedPoints() const {
    const double points = _event->Model()->Progress();
    // At the maximum, held points are no longer taken off: with a maximum of 500 and 40 held, 500
    // points show as 500, while 480 show as 440.
    if (points >= _event->Model()->MaxProgress()) {
        return points;
    }
    return points - ToInt(_resourcesCache->GetCachedAmount(ManagerEventProgressFxUseCases::HeldPointsKey));
}

List<Ref<IWeekdayEventRewardStaticModel>> WeekdayEventMainMenuWidgetUIModel::ReachedRewards() const {
    const double points = DisplayedPoints();
    return _event->Model()->StaticModel()->Rewards().Where(
        [&](const auto& reward) { return reward->Goal() <= points; });
}

} // namespace game
