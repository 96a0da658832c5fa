/*
 * Keeps a controller for each repeating event, ticks them, and copies their models to and from the
 * save. Initialize takes the static records from the repository and builds a model and then a
 * controller for each, filed by id. It has to run before LoadPersistentData, which writes only
 * into models that already exist. A save has to be generated before Dispose, since an empty map
 * gives an empty record.
 */
#include "game/features/season_pass/calendars/EventsCalendarRepository.h"
#include "game/features/season_pass/calendars/IEventsCalendarSystem.h"
#include "game/features/season_pass/calendars/RepeatableEventController.h"

namespace game {

namespace {

class EventsCalendarSystem : public IEventsCalendarSystem {
public:
    static void Describe(Type<EventsCalendarSystem>& type) {
        INJECT(_repository, _modelFactory, _controllerFactory, _timeProvider);
    }

    void Initialize() override {
        _repeatableEvents.Clear();
        for (const Ref<RepeatableEventStaticModel>& event : _repository->GetRepeatableEvents()) {
            // The model is made first because the controller is built around it. Saving and
            // loading later reach that model through the controller's Model().
            _repeatableEvents.Set(event->id, _controllerFactory->Create(_modelFactory->Create(event)));
        }
    }

    void Tick(float deltaTime) override {
        for (const auto& [id, event] : _repeatableEvents) {
            event->Tick();
        }
    }

    void Dispose() override { _repeatableEvents.Clear(); }

    Ref<IRepeatableEventController> GetRepeatablevent(const std::string& id) const override {
        // An unknown id gives an empty reference without a log entry, and LoadPersistentData
        // relies on this to pass over it.
        return _repeatableEvents.GetOr(id);
    }

    Ref<EventsCalendarPersistentModel> GeneratePersistentData() override {
        const Ref<EventsCalendarPersistentModel> record = New<EventsCalendarPersistentModel>();
        for (const auto& [id, event] : _repeatableEvents) {
            record->events.Add(ToRecord(*event->Model()));
        }
        return record;
    }

    void LoadPersistentData(const Ref<EventsCalendarPersistentModel>& record) override {
        if (!record) {
            return;
        }
        for (const Ref<RepeatableEventPersistentModel>& saved : record->events) {
            // A saved event that the repository no longer offers is skipped and drops out of the
            // next save. An event that the save lacks keeps the state it was created with.
            if (const Ref<IRepeatableEventController> event = GetRepeatablevent(saved->id)) {
                Restore(*event->Model(), *saved);
            }
        }
    }

private:
    static Ref<RepeatableEventPersistentModel> ToRecord(const RepeatableEventModel& event) {
        const Ref<RepeatableEventPersistentModel> saved = New<RepeatableEventPersistentModel>();
        saved->id = event.Id();
        // Stored by name, so reordering the enum leaves old saves readable, while renaming a state
        // makes Restore fall back to NONE.
        saved->state = EnumName(event.State);
        saved->startPreviewTimestamp = event.StartPreviewTimestamp;
        saved->startActiveTimestamp = event.StartActiveTimestamp;
        saved->endedLastActiveTimestamp = event.EndedLastActiveTimestamp;
        saved->cachedFirstActivationTimestamp = event.CachedFirstActivationTimestamp;
        return saved;
    }

    void Restore(RepeatableEventModel& event, const RepeatableEventPersistentModel& saved) const {
        event.State = ParseEnum<EventState>(saved.state).value_or(EventState::NONE);
        event.StartPreviewTimestamp = saved.startPreviewTimestamp;
        event.StartActiveTimestamp = saved.startActiveTimestamp;
        event.EndedLastActiveTimestamp = saved.endedLastActiveTimestamp;
        event.CachedFirstActivationTimestamp = saved.cachedFirstActivationTimestamp;
        // A saved first activation that differs from the table's means the schedule was changed
        // after the save. With 1000 saved and 5000 in the table, the saved phase is not kept, and
        // SetInactive is given the current time. A record still at the default 0 also differs from
        // any nonzero table value.
        if (event.CachedFirstActivationTimestamp != event.StaticModel->firstActivationTimestamp) {
            // Comes after the copying, because the saved fields would otherwise overwrite whatever
            // this call sets.
            event.SetInactive(_timeProvider->GetCurrentTimeStamp());
        }
    }

    Inject<IEventsCalendarRepository> _repository;
    Inject<IRepeatableEventModelFactory> _modelFactory;
    Inject<IRepeatableEventControllerFactory> _controllerFactory;
    Inject<IEventsCalendarTimeProvider> _timeProvider;
    Map<std::string, Ref<IRepeatableEventController>> _repeatableEvents;
};

} // namespace

REGISTER(EventsCalendarSystem);

DESCRIBE(RepeatableEventPersistentModel) {
    FIELDS(id, state, startPreviewTimestamp, startActiveTimestamp, endedLastActiveTimestamp,
           cachedFirstActivationTimestamp);
}

DESCRIBE(EventsCalendarPersistentModel) {
    FIELDS(events);
}

void EventsCalendarModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IEventsCalendarSystem>().To<EventsCalendarSystem>();
    // Supplies the repository, factories and clock that the system injects, so installing this
    // module is enough to bind them too.
    container.Install<EventsCalendarGameInstaller>();
}

} // namespace game
