/*
 * Moves a repeating event along whenever its owner calls Tick, and reports the phases it enters to
 * an injected listener and to subscribers. The progress is kept in the model, which callers share
 * through Model(), so IsActive() shows a change as soon as it is made. The controller itself
 * remembers only the checker and whether its answer is still awaited.
 */
#pragma once

#include "game/features/season_pass/calendars/RepeatableEventModel.h"

namespace game {

/// Takes a repeating event through its preview and its activation.
class IRepeatableEventController : public virtual Object {
public:
    virtual void Tick() = 0;
    /// There is one checker: the last.
    virtual void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) = 0;
    virtual Ref<RepeatableEventModel> Model() const = 0;
    bool IsActive() const { return Model()->State == EventState::ACTIVE; }

    // Raised after the listener has been told, with the state just entered.
    Event<EventState> onChangeState;
};

/// What the game does when an event enters a phase.
class IEventsCalendarEventsListener : public virtual Object {
public:
    virtual void OnPreviewStarted(IRepeatableEventController& event) = 0;
    virtual void OnActiveStarted(IRepeatableEventController& event) = 0;
    virtual void OnInactiveStarted(IRepeatableEventController& event) = 0;
};

class RepeatableEventController : public IRepeatableEventController {
public:
    static void Describe(Type<RepeatableEventController>& type);
    explicit RepeatableEventController(const Ref<RepeatableEventModel>& model) : _model(model) {}

    void Tick() override;
    void SetEventConditionsChecker(const Ref<IEventConditionsChecker>& checker) override {
        _eventConditionsChecker = checker;
    }
    Ref<RepeatableEventModel> Model() const override { return _model; }

private:
    void StartPreview();
    void TryStartActiveEvent();
    void StartActiveEvent();
    void EndActivation(int endTimestamp);

    Inject<IEventsCalendarTimeProvider> _timeProvider;
    Inject<IEventsCalendarEventsListener> _eventsCalendarEventsListener;
    Ref<RepeatableEventModel> _model;
    // Held weakly, so its owner must keep it alive. Without a checker the event starts as soon as
    // its time comes.
    Weak<IEventConditionsChecker> _eventConditionsChecker;
    // Blocks Tick between the question and the answer, so that the checker isn't asked again
    // meanwhile.
    bool _isWaitingResponse = false;
};

class IRepeatableEventControllerFactory : public virtual Object {
public:
    virtual Ref<RepeatableEventController> Create(const Ref<RepeatableEventModel>& model) = 0;
};

class RepeatableEventControllerFactory : public IRepeatableEventControllerFactory {
public:
    static void Describe(Type<RepeatableEventControllerFactory>& type);

    Ref<RepeatableEventController> Create(const Ref<RepeatableEventModel>& model) override;

private:
    Inject<Container> _container;
};

} // namespace game
