/*
 * Carries a reward of a minigame event from the first check to the prizes on screen. A claim sets
 * the claiming flag, lets the listener pause play, waits for the menus to settle, asks the event
 * for the prizes and then reports, stores and shows them. It ends in the listener's finish or
 * failure call, which clears the flag and decides whether play resumes. One claim handles one
 * reward; a further one needs a new call.
 */
#include "game/features/minigames/MinigamesUseCases.h"

#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/minigames/ui/MinigamesFinalRewardMenu.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/features/weekday_events/WeekdayEventsUseCases.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/common/GalvoraSounds.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(MinigamesUseCases) {
    INJECT(_minigamesSystem, _eventsListener, _uiService, _eventUseCases, _resourcesCache, _uiSystem, _waitingService,
           _localPrizes, _rewardsUIService, _gemsProgress, _gameEvents, _audioSystem);
}

bool MinigamesUseCases::TryClaimRewardForPlayingMinigame(const Action<>& onRewardClaimed) {
    return TryClaimRewardForMinigame(_minigamesSystem->PlayingMinigame(), onRewardClaimed);
}

bool MinigamesUseCases::TryClaimRewardForMinigame(const Ref<IMinigameController>& minigame,
                                                  const Action<>& onRewardClaimed) {
    return TryClaimRewardForMinigameEvent(_eventUseCases->GetWeekdayEventControllerForMinigame(minigame),
                                          onRewardClaimed);
}

// True means that a claim has begun, not that it succeeded; onRewardClaimed runs after the prizes
// have been shown and is not called on failure.
bool MinigamesUseCases::TryClaimRewardForMinigameEvent(const Ref<MinigameEventController>& event,
                                                       const Action<>& onRewardClaimed) {
    if (!event) {
        return false;
    }
    const Ref<IWeekdayEventRewardStaticModel> reward = GetClaimableReward(true);
    if (!reward) {
        if (const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>()) {
            // Nothing can be claimed, so the menu is merely brought up to date.
            menu->Refresh();
        }
        return false;
    }
    // The flag comes first: points that land from now on find it set in
    // OnMinigamePointsEffectFinished and leave play paused.
    _uiService->SetIsClaimingReward(true);
    _eventsListener->OnMinigameClaimRewardsStarted();
    StartRoutine(*this, AnnounceAndClaim(event, reward, onRewardClaimed));
    return true;
}

Ref<IWeekdayEventRewardStaticModel> MinigamesUseCases::GetClaimableReward(bool synchronisedWithCache) const {
    const auto event = _eventUseCases->GetWeekdayEventControllerForMinigame(_minigamesSystem->PlayingMinigame());
    if (!event) {
        return nullptr;
    }
    // The offset is the cached amount of progress, or 0. The start of a claim uses the cached
    // amount, while the listener asks with 0 to learn whether a reward is due at all.
    const double offset = synchronisedWithCache ? _resourcesCache->GetCachedAmount(MinigamesConstants::ProgressKey) : 0;
    // The first match in the order of the list wins: if the second and third rewards can be
    // claimed, the second is returned. Null when none can.
    return event->Model()->StaticModel()->Rewards().FindOrDefault(
        [&](const auto& reward) { return event->CanClaimReward(reward->Id(), offset); });
}

// Event, reward and callback are taken by value, because the routine outlives the call that starts
// it.
Routine MinigamesUseCases::AnnounceAndClaim(Ref<MinigameEventController> event,
                                            Ref<IWeekdayEventRewardStaticModel> reward, Action<> onRewardClaimed) {
    co_await Until([this] { return !_uiSystem->IsMenuTransitioning(); });
    if (reward == event->Model()->StaticModel()->Rewards().Last()) {
        _uiSystem->ShowMinigamesFinalRewardMenu();
        const MinigamesFinalRewardMenu& menu = _uiSystem->GetMenu<MinigamesFinalRewardMenu>();
        // The claim goes on once the final menu has left the stack and is out of sight.
        co_await Until([&] { return !_uiSystem->IsInStack(menu) && !menu.IsVisible(); });
    }
    ClaimReward(event, reward, onRewardClaimed);
}

void MinigamesUseCases::ClaimReward(const Ref<MinigameEventController>& event,
                                    const Ref<IWeekdayEventRewardStaticModel>& reward,
                                    const Action<>& onRewardClaimed) {
    const auto onAnswer = [this, event, reward, onRewardClaimed](const std::optional<GachaPrizes>& prizes) {
        // A missing answer and an empty one are treated alike: play is released and no prize is
        // reported.
        if (!prizes || prizes->IsEmpty()) {
            _eventsListener->OnMinigameClaimRewardFailed();
            return;
        }
        ReportClaim(*event->Model(), *reward, *prizes);
        ClaimPrizes(event, *prizes, reward, onRewardClaimed);
        _audioSystem->Play(GalvoraSounds::MINIGAME_CLAIM_REWARD, AudioSystem::eCategory::Minigame);
    };
    const auto ask = [this, event, reward, onAnswer](const Waiting& waiting) {
        event->ClaimReward(reward->Id(), waiting.Then<const std::optional<GachaPrizes>&>({this, onAnswer}));
    };
    // The failure call is handed over as well; without it the claiming flag could stay set and
    // play paused.
    _waitingService->While({this, ask}, {_eventsListener, &IMinigamesEventsListener::OnMinigameClaimRewardFailed});
}

void MinigamesUseCases::ReportClaim(const IWeekdayEventModel& event, const IWeekdayEventRewardStaticModel& reward,
                                    const GachaPrizes& prizes) {
    const double tier = event.GetRewardIndex(reward.Id());
    _gameEvents->EnqueueUniqueObjectiveEvent(MinigamesConstants::MINIGAME_REWARD_CLAIMED_KEY, {tier},
                                             {event.StaticModel()->Minigame(), reward.Id()});
    _gemsProgress->CheckGemsEarnInGacha(prizes, {WeekdayEventsUseCases::Context});
}

void MinigamesUseCases::ClaimPrizes(const Ref<MinigameEventController>& event, const GachaPrizes& prizes,
                                    const Ref<IWeekdayEventRewardStaticModel>& reward,
                                    const Action<>& onRewardClaimed) {
    TryAddLocalPrizes(prizes, *reward, event->Model()->StaticModel()->Id());
    const auto onShown = [this, event, reward, onRewardClaimed] {
        // The listener goes first, so the claiming flag is already cleared when the callback runs
        // and may start the next claim.
        _eventsListener->OnMinigameClaimRewardFinished(*event, *reward);
        onRewardClaimed();
    };
    _rewardsUIService->ShowRewards(prizes, {this, onShown});
}

void MinigamesUseCases::TryAddLocalPrizes(const GachaPrizes& prizes, const IWeekdayEventRewardStaticModel& reward,
                                          const std::string& eventId) {
    // The context, event id and reward id together mark where the prizes came from.
    _localPrizes->AddLocalPrizes(prizes, {WeekdayEventsUseCases::Context, eventId, reward.Id()});
}

} // namespace game
