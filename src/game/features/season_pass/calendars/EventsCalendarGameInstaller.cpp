/*
 * Connects the calendars to the running game: the clock reads server time, the listener saves, and
 * the installer chooses where repeating events come from. That choice is made once, at install
 * time, and users of the repository interface need not know which source they got.
 */
#include "engine/scene/Assets.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/season_pass/calendars/EventsCalendarRepository.h"
#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/RepeatableEventController.h"

namespace game {

namespace {

class EventsCalendarTimeProvider : public IEventsCalendarTimeProvider {
public:
    static void Describe(Type<EventsCalendarTimeProvider>& type) { INJECT(_serverTime); }

    int GetCurrentTimeStamp() const override { return _serverTime->GetServerTimestamp(); }

private:
    Inject<ServerTimeController> _serverTime;
};

/// Saves the park at every change of phase, so that a restart repeats none.
class EventsCalendarEventsListener : public IEventsCalendarEventsListener {
public:
    static void Describe(Type<EventsCalendarEventsListener>& type) { INJECT(_saveSystem); }

    // The event is not used in these three handlers, because Save takes no argument and is the
    // same whichever event changed.
    void OnPreviewStarted(IRepeatableEventController& event) override { _saveSystem->Save(); }
    void OnActiveStarted(IRepeatableEventController& event) override { _saveSystem->Save(); }
    void OnInactiveStarted(IRepeatableEventController& event) override { _saveSystem->Save(); }

private:
    Inject<SaveSystem> _saveSystem;
};

REGISTER(EventsCalendarTimeProvider);
REGISTER(EventsCalendarEventsListener);

} // namespace

void EventsCalendarGameInstaller::InstallBindings(Container& container) {
    const Ref<EventsCalendarGameSettings> settings = Assets::Settings<EventsCalendarGameSettings>();
    // The mock repository injects these settings to read its events, so it sees the same instance
    // that is tested below.
    container.BindInstance(settings);
    // The flag swaps the whole source: when it is set, the table's repeating events are not mixed
    // in with the mock ones.
    if (settings->mustUseMockRepeatableEvents) {
        container.Bind<IEventsCalendarRepository>().To<MockEventsCalendarRepository>();
    } else {
        container.Bind<IEventsCalendarRepository>().To<EventsCalendarRepository>();
    }
    container.Bind<IEventsCalendarTimeProvider>().To<EventsCalendarTimeProvider>();
    container.Bind<IRepeatableEventModelFactory>().To<RepeatableEventModelFactory>();
    container.Bind<IRepeatableEventControllerFactory>().To<RepeatableEventControllerFactory>();
    container.Bind<IEventsCalendarEventsListener>().To<EventsCalendarEventsListener>();
}

} // namespace game
