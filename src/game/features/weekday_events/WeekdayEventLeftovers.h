#pragma once

#include "game/Game.h"

namespace game {

class CallBase;
class CallFactory;
class GemsProgressUseCases;
class IRewardsUIService;
class IWeekdayEventController;
class LocalGachaPrizeModelService;
class ParkActivity;
class TutorialSystem;
class WaitingService;

/// The rewards of one run whose goals were reached, and which have not been claimed.
class WeekdayEventLeftover : public virtual Object {
public:
    static void Describe(Type<WeekdayEventLeftover>& type);

    std::string scheduleId;
    int startTime = 0; ///< The run's creation, which tells it from next week's.
    List<std::string> rewards;
};

/// Pays what the player had reached in a weekday event and not claimed by its end, as soon as the park is idle.
class WeekdayEventLeftovers : public virtual Object {
public:
    static void Describe(Type<WeekdayEventLeftovers>& type);

    /// What this run would leave if it ended now. A perk is only good for the event itself, and a gift for whoever
    /// comes.
    static Ref<WeekdayEventLeftover> Of(const IWeekdayEventController& event);

    void Tick();

    void Add(const Ref<WeekdayEventLeftover>& leftover);
    const List<Ref<WeekdayEventLeftover>>& Unpaid() const { return _unpaid; }
    void Clear() { _unpaid.Clear(); }

private:
    void Claim(const Ref<WeekdayEventLeftover>& leftover);
    void OnClaimed(CallBase& reply);

    Inject<CallFactory> _callFactory;
    Inject<WaitingService> _waitingService;
    Inject<ParkActivity> _parkActivity;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<LocalGachaPrizeModelService> _localPrizes;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IRewardsUIService> _rewardsUIService;
    List<Ref<WeekdayEventLeftover>> _unpaid;
    double _nextTryTime = 0;
};

} // namespace game
