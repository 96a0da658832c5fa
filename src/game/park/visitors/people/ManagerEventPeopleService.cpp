/*
 * Passes both questions on to the injected managers events service and keeps no state of its own,
 * so an answer holds only for the moment of the call.
 */
#include "game/park/visitors/people/ManagerEventPeopleService.h"

#include "game/features/managers_event/IManagersEventsService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {

DESCRIBE(ManagerEventPeopleService) {
    INJECT(_managersEventsService);
}

bool ManagerEventPeopleService::IsManagerEventActive() const {
    return _managersEventsService->HasActiveEvent();
}

float ManagerEventPeopleService::GetSpecialClientProbability() const {
    return IsManagerEventActive() ? _managersEventsService->GetSpecialClientProbability() : 0;
}

} // namespace game
