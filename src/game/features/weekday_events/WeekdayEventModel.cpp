/*
 * Answers questions about goals and rewards for one run of a weekday event. The constructor puts
 * the static model's rewards in ascending order of goal, and the searches below rely on that
 * order. Progress is set from outside, while claims are asked of the dynamic model each time.
 * Without a static model the list is empty, so goals are 0 and rewards null.
 */
#include "game/features/weekday_events/WeekdayEventModel.h"

namespace game {
namespace {

double GoalOf(const Ref<IWeekdayEventRewardStaticModel>& reward) {
    return reward ? reward->Goal() : 0;
}

// The last entry is the highest goal only because the lists passed in are filtered from the sorted
// one.
double LastGoalOf(const List<Ref<IWeekdayEventRewardStaticModel>>& rewards) {
    return rewards.IsEmpty() ? 0 : rewards.Last()->Goal();
}

} // namespace

WeekdayEventModel::WeekdayEventModel(Ref<IWeekdayEventDynamicModel> dynamicModel,
                                     Ref<IWeekdayEventStaticModel> staticModel)
    : _dynamicModel(std::move(dynamicModel)), _staticModel(std::move(staticModel)) {
    if (_staticModel) {
        _inGoalOrder = _staticModel->Rewards();
        _inGoalOrder.SortBy(GoalOf);
    }
}

std::string WeekdayEventModel::Id() const {
    return _dynamicModel->Id();
}

Ref<IWeekdayEventDynamicModel> WeekdayEventModel::DynamicModel() const {
    return _dynamicModel;
}

Ref<IWeekdayEventStaticModel> WeekdayEventModel::StaticModel() const {
    return _staticModel;
}

double WeekdayEventModel::MaxProgress() const {
    return GoalOf(LastReward());
}

bool WeekdayEventModel::IsRewardClaimed(const std::string& rewardId) const {
    return _dynamicModel->RewardsClaimed().Contains(rewardId);
}

int WeekdayEventModel::GetRewardIndex(const std::string& rewardId) const {
    return _inGoalOrder.FindIndex([&](const auto& reward) { return reward->Id() == rewardId; });
}

// A goal that is just reached no longer counts as next. With goals 10, 20 and 30, progress 25 and
// cache 10, 15 points count and the next goal is 20; with cache 0 it is 30.
Ref<IWeekdayEventRewardStaticModel> WeekdayEventModel::GetNextReward(double cache) const {
    const auto next =
        _inGoalOrder.FindOrDefault([&](const auto& reward) { return _progress - cache < reward->Goal(); });
    return next ? next : LastReward();
}

// Progress plays no part: with 10 and 30 claimed, the reward for 20 is next.
Ref<IWeekdayEventRewardStaticModel> WeekdayEventModel::GetNextRewardToClaim() const {
    const auto next = _inGoalOrder.FindOrDefault([this](const auto& reward) { return !IsRewardClaimed(reward->Id()); });
    return next ? next : LastReward();
}

double WeekdayEventModel::GetNextGoal(double cache) const {
    return GoalOf(GetNextReward(cache));
}

double WeekdayEventModel::GetNextGoalToClaim() const {
    return GoalOf(GetNextRewardToClaim());
}

// The counterpart of GetNextReward, with goals equal to the points included: 15 counted points
// give 10, and 20 give 20.
double WeekdayEventModel::GetPrevGoal(double cache) const {
    return LastGoalOf(_inGoalOrder.Where([&](const auto& reward) { return reward->Goal() <= _progress - cache; }));
}

// Counts rewards, not distinct goals, so 10, 20, 20 gives 20.
double WeekdayEventModel::GetPenultimateGoal() const {
    return _inGoalOrder.Count() < 2 ? 0 : _inGoalOrder[_inGoalOrder.Count() - 2]->Goal();
}

double WeekdayEventModel::GetPrevGoalClaimed() const {
    return LastGoalOf(_inGoalOrder.Where([this](const auto& reward) { return IsRewardClaimed(reward->Id()); }));
}

Ref<IWeekdayEventRewardStaticModel> WeekdayEventModel::LastReward() const {
    return _inGoalOrder.IsEmpty() ? nullptr : _inGoalOrder.Last();
}

} // namespace game
