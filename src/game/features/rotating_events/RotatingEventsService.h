#pragma once

#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventSaveModel.h"

namespace game {

class IFakeRankingController;
class IFakeRankingSystem;
class IMessageBus;
class IRotatingEventQuestsSystem;
class IRotatingEventsControllerFactory;
class IRotatingEventsDynamicModelService;
class IRotatingEventsEnableService;
class IRotatingEventsEventListener;
class IRotatingEventsStaticModelService;
class ITimeProvider;
class MarketGameDynamicModel;

/// The events that take turns on an island of their own. The server names one at each login; this owns it, notices its
/// start and its finish, and remembers one that has ended until the player has seen its end.
class RotatingEventsService : public virtual Object {
public:
    static void Describe(Type<RotatingEventsService>& type);

    void Initialize();

    /// Restores the event, or retires the one that the record is of.
    void Load(const Ref<RotatingEventSaveModel>& savedModel);
    Ref<RotatingEventSaveModel> GetSaveModel() const;
    void Tick(float deltaTime);
    void Dispose() { _eventController = nullptr; }

    // The event after one that has ended while the park stayed open.
    bool IsOver() const;
    bool HasNextEvent() const; ///< The server has named it, and the one before is over.
    void TakeUpNextEvent();

    // The current event, which may be announced, running or finished.
    bool hasEvent() const;
    bool isEventActive() const { return hasEvent() && _eventController->isActive(); }
    bool IsQuestEvent() const { return hasEvent() && _eventController->model->Type == eRotatingEventType::QUEST; }
    bool meetRequirements() const;
    /// The end of an event means nothing to those who have not.
    bool HasTakenPart() const;
    bool CanEnter() const { return meetRequirements() && _eventController->timeToFinish() > 0; }
    Ref<RotatingEventBaseController> eventController() const { return _eventController; }
    /// It counts also when the event has ended while the payment was under way.
    void AddPaidProgress(double amount);

    /// Whether the save was of this event, so that its island goes on.
    bool shouldLoadEventIsland() const { return _shouldLoadEventIsland; }
    void SetShouldLoadEventIsland(bool shouldLoad) { _shouldLoadEventIsland = shouldLoad; }

    /// The rivals of the event whose end is owed, or else of the current one. May be empty.
    Ref<IFakeRankingController> rankingController() const;

    // An ended event whose end has not been shown.
    bool HasAnyUnclaimedEvent() const { return !_unclaimedEvents.IsEmpty(); }
    Ref<RotatingEventsUnclaimedEventData> UnclaimedEventData() const;
    void OnUnclaimedEventDataProcessed();

    // The run and the template of the event that `rankingController` is of.
    std::string RankedEventId() const;
    std::string RankedEventStaticId() const;

    // The shop's offers for this event.
    void SetInAppPurchased(const std::string& id) { _inAppsPurchased.Add(id); }
    bool IsInAppPurchased(const std::string& id) const { return _inAppsPurchased.Contains(id); }
    bool hasBoughAllInApps() const;

    /// Announces a new event on the bus, once.
    void CheckAnalytics();

    // For developers. The server knows nothing of these events, and pays nothing for them.
    void ReplaceRotatingEvent(const std::string& eventID, int eventDuration, MarketGameDynamicModel& dynamicModel);
    void HackDynamicModel(Ref<RotatingEventDynamicModel>& record) const;
    void HackStaticModel(Ref<RotatingEventStaticModel>& record) const;

private:
    void CreateEvent(const Ref<RotatingEventDynamicModel>& record);
    void Restore(const RotatingEventSaveModel& saved);
    void Retire(const RotatingEventSaveModel& saved);
    void KeepUnclaimed(const RotatingEventSaveModel& ended);
    void KeepUnclaimed(const Ref<RotatingEventsUnclaimedEventData>& ended);
    void DeleteOldRankings();
    void Finish();

    Inject<IRotatingEventsStaticModelService> _staticModelService;
    Inject<IRotatingEventsDynamicModelService> _dynamicModelService;
    Inject<IRotatingEventsEnableService> _enableService;
    Inject<IRotatingEventsEventListener> _listener;
    Inject<IRotatingEventsControllerFactory> _controllerFactory;
    Inject<IMessageBus> _messageBus;
    Inject<ITimeProvider> _timeProvider;
    Inject<IFakeRankingSystem> _fakeRankingSystem;
    Inject<IRotatingEventQuestsSystem> _quests;

    Ref<RotatingEventBaseController> _eventController;
    List<Ref<RotatingEventsUnclaimedEventData>> _unclaimedEvents;
    List<std::string> _inAppsPurchased;
    bool _shouldLoadEventIsland = false;
    bool _newEventAnalyticReady = false;
    bool _hasLoaded = false;
};

/// Binds the rotating events.
struct RotatingEventsInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
