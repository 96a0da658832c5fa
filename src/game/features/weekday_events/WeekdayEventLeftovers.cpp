/*
 * Collects the earned but unclaimed rewards of weekday event runs and claims them from the server,
 * one run at a time. Of builds a run's leftover, Add queues it, and Tick sends the first in the
 * queue once the park is idle and no tutorial is due. The reply then either takes the leftover off
 * the queue or leaves it there for a later try.
 */
#include "game/features/weekday_events/WeekdayEventLeftovers.h"

#include "engine/core/Time.h"
#include "game/base/server/CallFactory.h"
#include "game/boot/park/ParkActivity.h"
#include "game/features/managers_event/PerkRewards.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/weekday_events/WeekdayEventCalls.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {
namespace {

constexpr double SecondsBetweenTries = 60;

} // namespace

DESCRIBE(WeekdayEventLeftover) {
    FIELDS(scheduleId, startTime, rewards);
}

DESCRIBE(WeekdayEventLeftovers) {
    INJECT(_callFactory, _waitingService, _parkActivity, _tutorialSystem, _localPrizes, _gemsProgress,
           _rewardsUIService);
}

Ref<WeekdayEventLeftover> WeekdayEventLeftovers::Of(const IWeekdayEventController& event) {
    const Ref<IWeekdayEventModel> model = event.Model();
    const Ref<WeekdayEventLeftover> leftover = New<WeekdayEventLeftover>();
    leftover->scheduleId = model->DynamicModel()->ScheduleId();
    leftover->startTime = model->DynamicModel()->CreationTimeStamp();
    for (const Ref<IWeekdayEventRewardStaticModel>& reward : model->StaticModel()->Rewards()) {
        // A free reward with goal 0 is left out here, while a premium one with goal 0 still goes
        // on to the claim test.
        const bool isEarned = reward->Goal() > 0 || reward->IsPremium();
        if (isEarned && event.CanClaimReward(reward->Id(), -event.PointsInPlay()) && !PerkRewards::IsPerk(*reward)) {
            leftover->rewards.Add(reward->Id());
        }
    }
    return leftover;
}

void WeekdayEventLeftovers::Tick() {
    if (!_unpaid.IsEmpty() && Time::SinceStart() >= _nextTryTime && _parkActivity->IsIdle() &&
        !_tutorialSystem->ShouldStartAnyTutorial()) {
        // Set before Claim, since settling sets it back to 0 and a later write would undo that. It
        // also keeps Tick from sending the same leftover again for 60 seconds while the reply is
        // awaited.
        _nextTryTime = Time::SinceStart() + SecondsBetweenTries;
        Claim(_unpaid.First());
    }
}

void WeekdayEventLeftovers::Add(const Ref<WeekdayEventLeftover>& leftover) {
    if (!leftover->rewards.IsEmpty()) {
        _unpaid.Add(leftover);
    }
}

void WeekdayEventLeftovers::Claim(const Ref<WeekdayEventLeftover>& leftover) {
    const Ref<CallClaimWeekdayEventReward> call = _callFactory->Create<CallClaimWeekdayEventReward>();
    call->SetRewards(leftover->scheduleId, leftover->rewards);
    call->SetRun(leftover->startTime);

    // Holds its own Ref to the leftover, which must last until the reply. Zeroing the time lets
    // the next leftover go at the next idle Tick.
    const auto settle = [this, leftover] {
        _unpaid.Remove(leftover);
        _nextTryTime = 0;
    };
    const auto onClaimed = [this, settle](CallBase& reply) {
        // Settled before the prizes are looked at, so a reply without prizes also ends this
        // leftover.
        settle();
        OnClaimed(reply);
    };
    const auto onFailed = [settle](CallBase& reply) {
        // After a fatal error the leftover stays first in the queue and is tried again when the
        // wait is over; any other failure drops it.
        if (reply.result != RESULT_FATAL_ERROR) {
            settle();
        }
    };
    _waitingService->Call(call, {this, onClaimed}, {this, onFailed});
}

void WeekdayEventLeftovers::OnClaimed(CallBase& reply) {
    const GachaPrizes& prizes = reply.As<CallClaimWeekdayEventReward>().prizes;
    if (prizes.IsEmpty()) {
        return;
    }
    _localPrizes->AddLocalPrizes(prizes, {WeekdayEventsUseCases::Context});
    _gemsProgress->CheckGemsEarnInGacha(prizes, {WeekdayEventsUseCases::Context});
    _rewardsUIService->ShowRewards(prizes);
}

} // namespace game
