#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class IGalvoraInAppPurchaseAdapter;
class IWeekdayEventsRepository;
class IWeekdayEventsSystem;
class IWeekdayEventsTimeProvider;
class MarketGameStaticModel;
class MinigamesProgressParticlesUseCases;
class RestartManager;
class WeekdayEventsUseCases;

/// A run of an event to be forced. Its times are seconds.
struct QueuedEventData {
    static void Describe(Type<QueuedEventData>& type);

    std::string ScheduleId;
    std::string EventId;
    int DelayToStartFromNow = 0;
    int CountDownDuration = 0;
    int EventDuration = 3600;
};

/// A developer's handles on the weekday events.
class WeeekdayEventsShortcuts : public Component {
public:
    static void Describe(Type<WeeekdayEventsShortcuts>& type);

    void ClaimReward();
    void AddProgress();
    void PurchasePremiumPass();

    // These two restart the game when they are done.
    void ForceTestEvent();
    /// One after the other.
    void ForceQueuedEvents();

    void RefreshWeekdayEvents();
    void TestDates();

private:
    void Force(List<QueuedEventData> queue, int from);

    Inject<IWeekdayEventsSystem> _system;
    Inject<IWeekdayEventsRepository> _repository;
    Inject<IWeekdayEventsTimeProvider> _timeProvider;
    Inject<WeekdayEventsUseCases> _useCases;
    Inject<MinigamesProgressParticlesUseCases> _particles;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<CallFactory> _callFactory;
    Inject<RestartManager> _restartManager;

    std::string eventId;
    std::string rewardId;
    float progressToAdd = 5;
    QueuedEventData testEvent;
    List<QueuedEventData> queuedEvents;
};

} // namespace game
