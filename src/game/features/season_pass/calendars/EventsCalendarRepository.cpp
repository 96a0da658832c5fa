/*
 * Supplies repeating events from either the static tables or the developer settings, behind one
 * interface. A failed lookup is reported here but still returns to the caller, who has to test the
 * result before using it.
 */
#include "game/features/season_pass/calendars/EventsCalendarRepository.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(EventsCalendarRepository) {
    INJECT(_staticModel);
}

DESCRIBE(EventsCalendarGameSettings) {
    FIELDS(mustUseMockRepeatableEvents, mockRepeatableEvents);
}

DESCRIBE(MockEventsCalendarRepository) {
    INJECT(_settings);
}

List<Ref<RepeatableEventStaticModel>> EventsCalendarRepository::GetRepeatableEvents() const {
    return _staticModel->repeatableEvents.Values();
}

Ref<RepeatableEventStaticModel> EventsCalendarRepository::GetRepeatableEvent(const std::string& id) const {
    // An unknown id leaves this reference empty, which is what the test below detects.
    const Ref<RepeatableEventStaticModel> event = _staticModel->repeatableEvents.GetOr(id);
    if (!event) {
        Debug::LogError("No repeatableEvent with id " + id + " was found in the static mdoel");
    }
    return event;
}

List<Ref<RepeatableEventStaticModel>> MockEventsCalendarRepository::GetRepeatableEvents() const {
    return _settings->mockRepeatableEvents;
}

Ref<RepeatableEventStaticModel> MockEventsCalendarRepository::GetRepeatableEvent(const std::string& id) const {
    // The settings hold an array, not a map keyed by id, so the entries are compared one by one.
    const auto event = _settings->mockRepeatableEvents.FindOrDefault([&](const auto& mock) { return mock->id == id; });
    if (!event) {
        Debug::LogError("No repeatableEvent with id " + id + " was found in the settings");
    }
    return event;
}

} // namespace game
