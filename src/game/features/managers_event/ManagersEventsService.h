/*
 * Declares the service that other code reaches through IManagersEventsService. It needs no setup
 * call, because the event and its record are looked up on first use and kept until the event
 * changes or Dispose() is called.
 */
#pragma once

#include "game/features/managers_event/IManagersEventsService.h"

namespace game {

class IManagersEventStaticModel;
class IManagersEventsAvailabilityService;
class IManagersEventsPointsService;
class IManagersEventsRepository;
class IPerksSystem;
class IWeekdayEventController;
class IWeekdayEventsSystem;

/// Finds the managers event among the weekday events, and keeps its record at hand.
class ManagersEventsService : public IManagersEventsService {
public:
    static void Describe(Type<ManagersEventsService>& type);

    Ref<IManagersEventStaticModel> StaticModel() const override;
    Ref<IWeekdayEventController> CurrentEvent() const override;
    bool HasActiveEvent() const override;
    bool IsServiceAvailable() const override;

    float GetSpecialClientProbability() const override;
    ManagerEventPointsData GetPointsGenerated(int visitorId, const std::string& zoneId) const override;

    void Initialize() override {}
    void Dispose() override;

private:
    Inject<IManagersEventsAvailabilityService> _availabilityService;
    Inject<IManagersEventsRepository> _repository;
    Inject<IManagersEventsPointsService> _pointsService;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
    Inject<IPerksSystem> _perksSystem;

    // Mutable because the const getters fill it. It is the event for which _staticModel was
    // loaded, so the two must change together.
    mutable Ref<IWeekdayEventController> _currentEvent;
    // Read it through StaticModel(), which brings it up to date first. It may be null even with an
    // event, when the table has no fitting row.
    mutable Ref<IManagersEventStaticModel> _staticModel;
};

} // namespace game
