/*
 * Implements what the calendar of repeating events asks of the game: a source of events, a clock,
 * factories for models and controllers, and a listener that saves. The installer binds each to its
 * interface, so the calendar depends on none of the classes here. An event's static record comes
 * from the repository, the model factory wraps it in a model, and the controller factory builds a
 * controller around that model.
 */
#include "engine/scene/Assets.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/server/ServerTimeController.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/season_pass/calendars/EventsCalendarPorts.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

class EventsCalendarRepository : public IEventsCalendarRepository {
public:
    static void Describe(Type<EventsCalendarRepository>& type) { INJECT(_staticModel); }

    List<Ref<RepeatableEventStaticModel>> GetRepeatableEvents() const override {
        return _staticModel->repeatableEvents.Values();
    }

    Ref<RepeatableEventStaticModel> GetRepeatableEvent(const std::string& id) const override {
        const Ref<RepeatableEventStaticModel> event = _staticModel->repeatableEvents.GetOr(id);
        // The lookup does not fail on an unknown id, so the error is logged here, and the caller
        // still receives the empty reference and has to test it.
        if (!event) {
            Debug::LogError("No repeatableEvent with id " + id + " was found in the static mdoel");
        }
        return event;
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};

// Stands in for the table when the settings say so, and keeps the same contract: an unknown id is
// logged and returned as an empty reference.
class MockEventsCalendarRepository : public IEventsCalendarRepository {
public:
    static void Describe(Type<MockEventsCalendarRepository>& type) { INJECT(_settings); }

    List<Ref<RepeatableEventStaticModel>> GetRepeatableEvents() const override {
        return _settings->mockRepeatableEvents;
    }

    Ref<RepeatableEventStaticModel> GetRepeatableEvent(const std::string& id) const override {
        // Searches entry by entry, because the mock events are an array with no index by id.
        const auto event =
            _settings->mockRepeatableEvents.FindOrDefault([&](const auto& mock) { return mock->id == id; });
        if (!event) {
            Debug::LogError("No repeatableEvent with id " + id + " was found in the settings");
        }
        return event;
    }

private:
    Inject<EventsCalendarGameSettings> _settings;
};

// Gives the calendars their time through one interface, so they do not depend on the server time
// controller itself.
class EventsCalendarTimeProvider : public IEventsCalendarTimeProvider {
public:
    static void Describe(Type<EventsCalendarTimeProvider>& type) { INJECT(_serverTime); }

    int GetCurrentTimeStamp() const override { return _serverTime->GetServerTimestamp(); }

private:
    Inject<ServerTimeController> _serverTime;
};

class RepeatableEventModelFactory : public IRepeatableEventModelFactory {
public:
    Ref<RepeatableEventModel> Create(const Ref<RepeatableEventStaticModel>& staticModel) override {
        // Each call makes a new model, so two calls with the same static record give separate
        // models. No container is needed, since the static record is the only argument.
        return New<RepeatableEventModel>(staticModel);
    }
};

class RepeatableEventControllerFactory : public IRepeatableEventControllerFactory {
public:
    static void Describe(Type<RepeatableEventControllerFactory>& type) { INJECT(_container); }

    Ref<RepeatableEventController> Create(const Ref<RepeatableEventModel>& model) override {
        // Made by the container and not by New, so that the controller's dependencies can be
        // injected. The model is passed along as the constructor's argument.
        return _container->Create<RepeatableEventController>(model);
    }

private:
    Inject<Container> _container;
};

// Asks for a save as soon as an event changes phase, so that the change does not have to wait for
// some later save. The three handlers act alike and ignore which event it was.
class EventsCalendarEventsListener : public IEventsCalendarEventsListener {
public:
    static void Describe(Type<EventsCalendarEventsListener>& type) { INJECT(_saveSystem); }

    void OnPreviewStarted(IRepeatableEventController& event) override { _saveSystem->Save(); }
    void OnActiveStarted(IRepeatableEventController& event) override { _saveSystem->Save(); }
    void OnInactiveStarted(IRepeatableEventController& event) override { _saveSystem->Save(); }

private:
    Inject<SaveSystem> _saveSystem;
};

} // namespace

REGISTER(EventsCalendarRepository);
REGISTER(MockEventsCalendarRepository);
REGISTER(EventsCalendarTimeProvider);
REGISTER(RepeatableEventControllerFactory);
REGISTER(EventsCalendarEventsListener);

DESCRIBE(EventsCalendarGameSettings) {
    FIELDS(mustUseMockRepeatableEvents, mockRepeatableEvents);
}

void EventsCalendarGameInstaller::InstallBindings(Container& container) {
    const Ref<EventsCalendarGameSettings> settings = Assets::Settings<EventsCalendarGameSettings>();
    // Bound as an instance so that the mock repository, which injects the settings, reads the same
    // object as the test below.
    container.BindInstance(settings);
    // Read once, at installation: changing the flag afterwards does not change the binding. The
    // two sources exclude each other, so mock events are never added to those of the table.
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
