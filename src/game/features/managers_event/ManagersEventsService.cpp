/*
 * Picks the managers event out of the weekday events and answers questions about it. Nearly
 * everything goes through CurrentEvent(), which checks availability, searches the list afresh and
 * reloads the cached record when the event has changed. Scoring is passed on to the points
 * service, together with that record.
 */
#include "game/features/managers_event/ManagersEventsService.h"

#include "game/features/managers_event/ManagersEventStaticModel.h"
#include "game/features/managers_event/ManagersEventsAvailabilityService.h"
#include "game/features/managers_event/ManagersEventsPointsService.h"
#include "game/features/managers_event/ManagersEventsRepository.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkEffects.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(ManagersEventsService) {
    INJECT(_availabilityService, _repository, _pointsService, _weekdayEventsSystem, _perksSystem);
}

Ref<IManagersEventStaticModel> ManagersEventsService::StaticModel() const {
    // The call to CurrentEvent() also refreshes _staticModel, so it has to come before the field
    // is read. Without an event, a record left from an earlier one is not handed out.
    return CurrentEvent() ? _staticModel : nullptr;
}

Ref<IWeekdayEventController> ManagersEventsService::CurrentEvent() const {
    if (!IsServiceAvailable()) {
        return nullptr;
    }
    const Ref<IWeekdayEventController> event = _weekdayEventsSystem->Events().FindOrDefault([](const auto& each) {
        return each->Model()->StaticModel()->Type() == WeekdayEventsConstants::MANAGERS_EVENT_TYPE;
    });
    // The table is read only when a different controller turns up, so repeated calls for the same
    // event share one record.
    if (event && event != _currentEvent) {
        _currentEvent = event;
        _staticModel = _repository->GetManagersEventStaticModel(event->Model()->StaticModel()->Id());
    }
    return event;
}

bool ManagersEventsService::HasActiveEvent() const {
    const Ref<IWeekdayEventController> event = CurrentEvent();
    return event && event->Model()->HasStarted() && !event->Model()->HasFinished();
}

bool ManagersEventsService::IsServiceAvailable() const {
    return _availabilityService->IsAvailable();
}

// The bonuses raise the base chance in proportion: a base of 0.1 with a total bonus of 0.5 gives
// 1.5 * 0.1 = 0.15. The result isn't capped at 1. StaticModel() must not be null, which takes a
// current event and a row for it, its own or the default.
float ManagersEventsService::GetSpecialClientProbability() const {
    const float bonus = PerkEffects::TotalValue(*_perksSystem, ePerkControllerType::BONUS_VISITORS);
    return (1 + bonus) * StaticModel()->SpecialClientBaseProbability();
}

ManagerEventPointsData ManagersEventsService::GetPointsGenerated(int visitorId, const std::string& zoneId) const {
    return _pointsService->GetPointsGenerated(visitorId, zoneId, *StaticModel());
}

// Drops both together. A later CurrentEvent() would find the event anew and load its record again.
void ManagersEventsService::Dispose() {
    _currentEvent = nullptr;
    _staticModel = nullptr;
}

} // namespace game
