/*
 * Matches running weekday events with minigames by going through the system's events and comparing
 * their minigame controllers. The lookup by id first turns the id into a current minigame and then
 * takes the same path. Both give null when no event matches.
 */
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"

#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/features/weekday_events/MinigameEventController.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"

namespace game {

DESCRIBE(WeekdayEventMinigameUseCases) {
    INJECT(_weekdayEventsSystem, _minigamesSystem);
}

Ref<MinigameEventController>
WeekdayEventMinigameUseCases::GetWeekdayEventControllerForMinigame(const Ref<IMinigameController>& minigame) const {
    for (const Ref<IWeekdayEventController>& each : _weekdayEventsSystem->Events()) {
        const auto event = each.As<MinigameEventController>();
        // An empty minigame must match nothing, or it would equal the empty controller of an event
        // that has none. Events of other kinds fail the cast and are passed over.
        if (minigame && event && event->MinigameController() == minigame) {
            return event;
        }
    }
    return nullptr;
}

Ref<MinigameEventController>
WeekdayEventMinigameUseCases::GetWeekdayEventControllerForMinigame(const std::string& minigameId) const {
    return GetWeekdayEventControllerForMinigame(_minigamesSystem->CurrentMinigames().GetOr(minigameId));
}

// Accepts a null event and answers false.
bool WeekdayEventMinigameUseCases::IsMinigameEvent(const IWeekdayEventController* event) {
    return event && event->Model()->StaticModel()->Type() == WeekdayEventsConstants::MINIGAMES_EVENT_TYPE;
}

} // namespace game
