/*
 * Declares the system that owns the controllers and decides when the server is asked for more.
 * Controllers are kept by event id, so there is at most one run for each event, and a finished one
 * stays until a later run replaces it. The check time and the refreshing flag together hold back
 * repeated requests.
 */
#pragma once

#include "game/features/weekday_events/IWeekdayEventsSystem.h"

namespace game {

class IWeekdayEventController;
class IWeekdayEventScheduleStaticModel;
class IWeekdayEventStaticModel;
class IWeekdayEventsAvailabilityService;
class IWeekdayEventsFactory;
class IWeekdayEventsRepository;
class IWeekdayEventsTimeProvider;
class WeekdayEventController;
class WeekdayEventLeftovers;

/// Keeps a controller for each run that the server has named, and asks again when a schedule has none.
class WeekdayEventsSystem : public IWeekdayEventsSystem {
public:
    static void Describe(Type<WeekdayEventsSystem>& type);

    void Initialize() override;
    void Tick(float deltaTime) override;
    void Dispose() override;

    bool IsSystemAvailable() const override;
    // Includes finished runs that have not been replaced yet; use HasActiveEvent or a filter to
    // tell them apart.
    List<Ref<IWeekdayEventController>> Events() const override;
    bool HasActiveEvent() const override;
    Ref<IWeekdayEventController> Find(const std::string& eventId) const override;
    List<Ref<IWeekdayEventController>>
    Find(const std::function<bool(const IWeekdayEventController&)>& filter) const override;

    List<Ref<IWeekdayEventScheduleStaticModel>> ScheduleStaticModels() const override;
    Ref<IWeekdayEventScheduleStaticModel>
    GetWeekdayEventScheduleStaticModel(const std::string& scheduleId) const override;
    Ref<IWeekdayEventStaticModel> GetWeekdayEventStaticModel(const std::string& eventId) const override;
    // Gives 0 when the rule cannot be worked out, and the end is then counted from 0.
    int GetScheduleStartTimestamp(const IWeekdayEventScheduleStaticModel& schedule) const override;
    int GetScheduleEndTimestamp(const IWeekdayEventScheduleStaticModel& schedule) const override;

    Ref<WeekdayEventsSystemPersistentModel> GeneratePersistentData() const override;
    void LoadPersistentData(const Ref<WeekdayEventsSystemPersistentModel>& record) override;

private:
    /// Next week's run has the same id, and takes the place of the finished one.
    void AddMissingControllers();
    void RefreshIfDue();
    // True when the schedule's window is open and no unfinished run belongs to it.
    bool LacksItsEvent(const IWeekdayEventScheduleStaticModel& schedule) const;
    // Called for a failed refresh as well as a successful one.
    void EndRefresh();
    bool IsRunning(const WeekdayEventLeftover& leftover) const;

    Inject<IWeekdayEventsAvailabilityService> _availabilityService;
    Inject<IWeekdayEventsRepository> _repository;
    Inject<IWeekdayEventsFactory> _factory;
    Inject<IWeekdayEventsTimeProvider> _timeProvider;
    Inject<WeekdayEventLeftovers> _leftovers;
    Map<std::string, Ref<WeekdayEventController>> _controllers;
    // Keyed by schedule id and filled only by Initialize, so later table changes do not show here.
    Map<std::string, Ref<IWeekdayEventScheduleStaticModel>> _schedules;
    // In seconds of the server's clock; no check is made before it.
    int _nextCheckTime = 0;
    bool _isRefreshing = false;
};

} // namespace game
