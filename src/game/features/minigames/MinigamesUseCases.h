/*
 * Declares how minigame rewards are claimed. Callers enter with nothing, with a minigame or with
 * an event, and the private steps below announce, claim, report and hand out the prizes for one
 * event and one reward. The callback travels along the steps as a parameter instead of being kept
 * in a field, so the class declares no state of its own beyond its injected services.
 */
#pragma once

#include "game/base/server/GachaPrizesModel.h"

namespace game {

class AudioSystem;
class BiGameEventUseCases;
class GalvoraUISystem;
class GemsProgressUseCases;
class IMinigameController;
class IMinigamesEventsListener;
class IMinigamesSystem;
class IMinigamesUIService;
class IResourcesCacheService;
class IRewardsUIService;
class IWeekdayEventModel;
class IWeekdayEventRewardStaticModel;
class LocalGachaPrizeModelService;
class MinigameEventController;
class WaitingService;
class WeekdayEventMinigameUseCases;

/// Claims the rewards whose goals the minigame in play has reached.
class MinigamesUseCases : public virtual Object {
public:
    static void Describe(Type<MinigamesUseCases>& type);

    // Each answers whether a claim has started.
    bool TryClaimRewardForPlayingMinigame(const Action<>& onRewardClaimed = {});
    // Unlike the overload-like method above, this one gives the callback no default, so a caller
    // with nothing to do afterwards has to pass an empty action.
    bool TryClaimRewardForMinigame(const Ref<IMinigameController>& minigame, const Action<>& onRewardClaimed);
    /// The last reward is announced first.
    bool TryClaimRewardForMinigameEvent(const Ref<MinigameEventController>& event, const Action<>& onRewardClaimed);

    /// In step with the cache, the points that are still flying do not count.
    Ref<IWeekdayEventRewardStaticModel> GetClaimableReward(bool synchronisedWithCache) const;

private:
    // The arguments come by value, unlike in the steps below, because a routine can be suspended
    // and go on after its caller has returned. References to the caller's variables could dangle
    // by then.
    Routine AnnounceAndClaim(Ref<MinigameEventController> event, Ref<IWeekdayEventRewardStaticModel> reward,
                             Action<> onRewardClaimed);
    void ClaimReward(const Ref<MinigameEventController>& event, const Ref<IWeekdayEventRewardStaticModel>& reward,
                     const Action<>& onRewardClaimed);
    // Both models come as plain references, so the caller must have checked its Refs for null
    // before this step.
    void ReportClaim(const IWeekdayEventModel& event, const IWeekdayEventRewardStaticModel& reward,
                     const GachaPrizes& prizes);
    void ClaimPrizes(const Ref<MinigameEventController>& event, const GachaPrizes& prizes,
                     const Ref<IWeekdayEventRewardStaticModel>& reward, const Action<>& onRewardClaimed);
    void TryAddLocalPrizes(const GachaPrizes& prizes, const IWeekdayEventRewardStaticModel& reward,
                           const std::string& eventId);

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IMinigamesEventsListener> _eventsListener;
    Inject<IMinigamesUIService> _uiService;
    Inject<WeekdayEventMinigameUseCases> _eventUseCases;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<WaitingService> _waitingService;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<BiGameEventUseCases> _gameEvents;
    Inject<AudioSystem> _audioSystem;
};

} // namespace game
