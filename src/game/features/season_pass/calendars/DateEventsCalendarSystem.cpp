/*
 * Keeps a controller for each yearly event, drives them on every tick and carries their states to
 * and from the save. Table rows come through the repository; each becomes a model dated by the
 * current year, then a controller filed under the row's id. Initialize has to run before
 * LoadPersistentData, which restores only events already in the map, and a save has to be
 * generated before Dispose empties it.
 */
#include "game/features/season_pass/calendars/DateEventController.h"
#include "game/features/season_pass/calendars/DateEventStaticModel.h"
#include "game/features/season_pass/calendars/IDateEventsCalendarSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

class IDateEventsRepository : public virtual Object {
public:
    virtual List<Ref<DateEventStaticModel>> GetDateEventsCalendarStatics() const = 0;
    virtual Ref<DateEventStaticModel> GetDateEventsCalendarStatic(const std::string& id) const = 0;
};

class DateEventsRepository : public IDateEventsRepository {
public:
    static void Describe(Type<DateEventsRepository>& type) { INJECT(_staticModel); }

    List<Ref<DateEventStaticModel>> GetDateEventsCalendarStatics() const override {
        return _staticModel->dateEvents.Values();
    }

    Ref<DateEventStaticModel> GetDateEventsCalendarStatic(const std::string& id) const override {
        return _staticModel->GetDateEventStaticModel(id);
    }

private:
    Inject<MarketGameStaticModel> _staticModel;
};

class DateEventsCalendarSystem : public IDateEventsCalendarSystem {
public:
    static void Describe(Type<DateEventsCalendarSystem>& type) { INJECT(_repository, _timeProvider, _container); }

    void Initialize() override {
        // Clearing first lets Initialize run again without keeping events that the table has
        // dropped. The new controllers start at NONE until a save is loaded.
        _dateEventsCalendar.Clear();
        for (const Ref<DateEventStaticModel>& event : _repository->GetDateEventsCalendarStatics()) {
            const DateEventModel model(*event, _timeProvider->GetCurrentTimeStamp());
            _dateEventsCalendar.Set(event->id, _container->Create<DateEventController>(model));
        }
    }

    void Tick(float deltaTime) override {
        for (const auto& [id, event] : _dateEventsCalendar) {
            event->Tick();
        }
    }

    void Dispose() override { _dateEventsCalendar.Clear(); }

    Ref<IDateEventController> GetDateEventCalendar(const std::string& id) const override {
        return _dateEventsCalendar.GetOr(id);
    }

    Ref<DateEventsCalendarPersistentModel> GeneratePersistentData() override {
        const Ref<DateEventsCalendarPersistentModel> record = New<DateEventsCalendarPersistentModel>();
        for (const auto& [id, event] : _dateEventsCalendar) {
            record->events.Add(event->GeneratePersitentData());
        }
        return record;
    }

    void LoadPersistentData(const Ref<DateEventsCalendarPersistentModel>& record) override {
        if (!record) {
            return;
        }
        // Counted once, before the loop rewrites any state. With three ACTIVE records, a count
        // repeated inside the loop would fall to two after the first rewrite, and the other two
        // would pass as valid.
        const bool isValid = CheckPersistenceValidity(*record);
        for (const Ref<DateEventPersistentModel>& saved : record->events) {
            if (!isValid) {
                // One ACTIVE record too many discredits the whole save: every state becomes
                // INACTIVE, in the caller's record too. Later ticks can reopen the events whose
                // window is still running.
                saved->state = EnumName(EventState::INACTIVE);
            }
            // An id that the table no longer has is skipped, and the next generated save leaves it
            // out.
            if (const Ref<IDateEventController> event = GetDateEventCalendar(saved->id)) {
                event->LoadPersistentData(*saved);
            }
        }
    }

private:
    static bool CheckPersistenceValidity(const DateEventsCalendarPersistentModel& record) {
        constexpr int MostActiveAtOnce = 2;
        const auto isActive = [](const auto& saved) { return saved->state == EnumName(EventState::ACTIVE); };
        return record.events.CountIf(isActive) <= MostActiveAtOnce;
    }

    Inject<IDateEventsRepository> _repository;
    Inject<IEventsCalendarTimeProvider> _timeProvider;
    Inject<Container> _container;
    Map<std::string, Ref<IDateEventController>> _dateEventsCalendar;
};

} // namespace

REGISTER(DateEventsRepository);
REGISTER(DateEventsCalendarSystem);

DESCRIBE(DateEventPersistentModel) {
    FIELDS(id, state, startActiveTimestamp);
}

DESCRIBE(DateEventsCalendarPersistentModel) {
    FIELDS(events);
}

void DateEventsInstaller::InstallBindings(Container& container) {
    // The clock that the system and its controllers inject is not bound here, so another installer
    // must supply it to the container.
    container.Bind<IDateEventsCalendarSystem>().To<DateEventsCalendarSystem>();
    container.Bind<IDateEventsRepository>().To<DateEventsRepository>();
}

} // namespace game
