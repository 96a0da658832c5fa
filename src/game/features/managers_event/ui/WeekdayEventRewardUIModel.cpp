/*
 * Works out what the event's reward rows show. A row model holds the static data of a goal's two
 * rewards and makes a slot model for each on request. The slot model asks the event for the claim
 * state and the rewards service for the icon, and the premium slot checks for the pass before it
 * applies the shared rules.
 */
#include "game/features/managers_event/ui/WeekdayEventRewardUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/rotating_events/RotatingEventRewardType.h"
#include "game/features/rotating_events/ui/RotatingEventsRewardsUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventRewardUIModel) {
    INJECT(_weekdayEventsSystem, _rewardsUIService);
}

WeekdayEventRewardUIModel::WeekdayEventRewardUIModel(std::string eventId, Ref<IWeekdayEventRewardStaticModel> reward)
    : _reward(std::move(reward)), _eventId(std::move(eventId)) {}

std::string WeekdayEventRewardUIModel::Id() const {
    return _reward ? _reward->Id() : "";
}

eQuestRotatingRewardState WeekdayEventRewardUIModel::State() const {
    using enum eQuestRotatingRewardState;
    // Comes first, so that an empty slot answers without looking up the event.
    if (!_reward || ToRewardType(_reward->Type()) == RotatingEventRewardType::None) {
        return NONE;
    }
    if (WeekdayEvent().IsRewardClaimed(Id())) {
        return CLAIMED;
    }
    return WeekdayEvent().CanClaimReward(Id()) ? CLAIMABLE : NOT_REACHED;
}

Ref<Sprite> WeekdayEventRewardUIModel::RewardIcon() const {
    return _reward ? _rewardsUIService->GetRewardSprite(_reward->Type(), _reward->Reward()) : nullptr;
}

int WeekdayEventRewardUIModel::RewardAmount() const {
    return _reward ? _reward->Amount() : 0;
}

// Looks the event up at each call instead of holding it, so an event with this id must exist
// whenever a filled slot is asked for its state.
IWeekdayEventController& WeekdayEventRewardUIModel::WeekdayEvent() const {
    return *_weekdayEventsSystem->Find(_eventId);
}

REGISTER(WeekdayEventRewardRegularUIModel);
REGISTER(WeekdayEventRewardPremiumUIModel);

eQuestRotatingRewardState WeekdayEventRewardPremiumUIModel::State() const {
    // An empty premium slot is not locked: without the pass it still goes on to the shared rules
    // and gives NONE.
    const bool isLocked = _reward && !WeekdayEvent().HasPremiumPass();
    return isLocked ? eQuestRotatingRewardState::LOCKED : WeekdayEventRewardUIModel::State();
}

DESCRIBE(WeekdayEventRewardRowUIModel) {
    INJECT(_container);
}

WeekdayEventRewardRowUIModel::WeekdayEventRewardRowUIModel(std::string eventId, int goal,
                                                           Ref<IWeekdayEventRewardStaticModel> freeReward,
                                                           Ref<IWeekdayEventRewardStaticModel> premiumReward)
    : _eventId(std::move(eventId)),
      _goal(goal),
      _freeReward(std::move(freeReward)),
      _premiumReward(std::move(premiumReward)) {}

Ref<IQuestRotatingRewardRegularUIModel> WeekdayEventRewardRowUIModel::RewardRegular() const {
    // The container fills the services that the slot model needs. A missing reward still gives a
    // model, that of an empty slot, so callers get no null for it.
    return _container->Create<WeekdayEventRewardRegularUIModel>(_eventId, _freeReward);
}

Ref<IQuestRotatingRewardPremiumUIModel> WeekdayEventRewardRowUIModel::RewardPremium() const {
    return _container->Create<WeekdayEventRewardPremiumUIModel>(_eventId, _premiumReward);
}

} // namespace game
