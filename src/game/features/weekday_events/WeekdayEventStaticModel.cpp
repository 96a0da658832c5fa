/*
 * Gives read-only access to an event's table row and its rewards, and builds two lookups on top of
 * the reward list. The wrappers keep their rows and read them at each call, so a row must not be
 * null. FindReward and Goals belong to the interface and go through the virtual Rewards, so they
 * work for any implementation of it.
 */
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

#include "game/features/weekday_events/WeekdayEventGameStaticModel.h"
#include "game/features/weekday_events/WeekdayEventRewardGameStaticModel.h"

namespace game {

// The first match wins should two rewards share an id.
Ref<IWeekdayEventRewardStaticModel> IWeekdayEventStaticModel::FindReward(const std::string& rewardId) const {
    return Rewards().FindOrDefault([&](const auto& reward) { return reward->Id() == rewardId; });
}

List<int> IWeekdayEventStaticModel::Goals() const {
    List<int> goals;
    for (const Ref<IWeekdayEventRewardStaticModel>& reward : Rewards()) {
        // Several rewards may share a goal, such as a free and a premium one. Rewards with goals
        // 20, 10, 20 give 20, 10: the first occurrence sets the place, and nothing is sorted.
        if (!goals.Contains(reward->Goal())) {
            goals.Add(reward->Goal());
        }
    }
    return goals;
}

WeekdayEventRewardStaticModel::WeekdayEventRewardStaticModel(Ref<WeekdayEventRewardGameStaticModel> record)
    : _record(std::move(record)) {}

std::string WeekdayEventRewardStaticModel::Id() const {
    return _record->id;
}

bool WeekdayEventRewardStaticModel::IsPremium() const {
    return _record->is_premium;
}

std::string WeekdayEventRewardStaticModel::Type() const {
    return _record->type;
}

int WeekdayEventRewardStaticModel::Goal() const {
    return _record->goal;
}

std::string WeekdayEventRewardStaticModel::Reward() const {
    return _record->reward;
}

int WeekdayEventRewardStaticModel::Amount() const {
    return _record->amount;
}

// The order of the rewards passed in is the order that Rewards and Goals give out.
WeekdayEventStaticModel::WeekdayEventStaticModel(Ref<WeekdayEventGameStaticModel> record,
                                                 List<Ref<IWeekdayEventRewardStaticModel>> rewards)
    : _record(std::move(record)), _rewards(std::move(rewards)) {}

std::string WeekdayEventStaticModel::Id() const {
    return _record->id;
}

std::string WeekdayEventStaticModel::Type() const {
    return _record->type;
}

std::string WeekdayEventStaticModel::PremiumPassInApp() const {
    return _record->premium_pass_inapp;
}

const List<Ref<IWeekdayEventRewardStaticModel>>& WeekdayEventStaticModel::Rewards() const {
    return _rewards;
}

std::string WeekdayEventStaticModel::Minigame() const {
    return _record->minigame;
}

} // namespace game
