/*
 * Drives a graph one small step at a time. Updates, events, finished actions and `SwitchTo` lead
 * to `Settle`, which repeats `TakeOneStep` until nothing is left to do. `_isBusy` marks that a
 * loop or a hook is running: a nested `Settle` then returns at once, and the outer one picks up
 * what the hook queued or finished. `Leave` undoes a state before another is entered.
 */
#include "engine/graphs/StateMachine.h"

#include "engine/core/Log.h"

namespace engine {
namespace {

/// More than this without a wait is a graph that runs in a circle.
constexpr int MostStepsAtOnce = 10'000;

constexpr int NoState = StateGraph::NoState;

} // namespace

DESCRIBE(StateMachine) {
    type.Property("graph", &StateMachine::GraphName, &StateMachine::SetGraphName);
    METHODS(SendEvent);
}

void StateMachine::SetGraphName(std::string name) {
    // Leaving comes first because the exit hooks belong to the old graph; the new one is read when
    // next asked for.
    Leave();
    _graphName = std::move(name);
    _graph.reset();
}

List<Ref<StateAction>> StateMachine::Actions() {
    List<Ref<StateAction>> actions;
    for (const StateGraph::State& state : Graph().states) {
        actions.AddRange(state.actions);
    }
    return actions;
}

void StateMachine::SendEvent(const std::string& event) {
    if (event.empty() || !IsActiveAndEnabled()) {
        return;
    }
    Settle(); // A machine that has only just been enabled starts first.
    _events.Add(event);
    Settle();
}

void StateMachine::SwitchTo(int state) {
    if (States().HasIndex(state)) {
        Enter(state);
        Settle();
    }
}

std::string StateMachine::ActiveStateName() const {
    return _state == NoState ? "" : _graph->states[_state].name;
}

void StateMachine::OnDisable() {
    Leave();
    _events.Clear();
}

void StateMachine::OnUpdate() {
    if (_state == NoState) {
        Settle();
        return;
    }
    // A copy, since a hook may replace the graph. An action that queues an event keeps those after
    // it from updating this frame.
    const List<Ref<StateAction>> actions = Graph().states[_state].actions;
    _isBusy = true;
    for (const Ref<StateAction>& action : actions) {
        if (action->_isRunning && _events.IsEmpty()) {
            RunHook(*action, &StateAction::OnUpdate);
        }
    }
    _isBusy = false;
    Settle();
}

StateGraph& StateMachine::Graph() {
    if (!_graph) {
        _graph.emplace(); // A file with a mistake is reported once, and leaves a graph without states.
        Guarded("a state graph", [this] { _graph = StateGraph::Load(_graphName, GetNode()); });
        // `Actions` calls `Graph` again, which does not load twice because `_graph` is already
        // set.
        for (const Ref<StateAction>& action : Actions()) {
            action->_machine = this;
        }
    }
    return *_graph;
}

void StateMachine::Settle() {
    if (std::exchange(_isBusy, true)) {
        return;
    }
    int steps = 0;
    while (!IsDestroyed() && IsActiveAndEnabled() && TakeOneStep()) {
        if (++steps == MostStepsAtOnce) {
            Faults::Report(fmt::format("The graph {} runs in a circle through \"{}\"", _graphName, ActiveStateName()));
            SetComponentEnabled(false);
        }
    }
    _isBusy = false;
}

bool StateMachine::TakeOneStep() {
    if (Graph().states.IsEmpty()) {
        _events.Clear();
        return false;
    }
    if (_state == NoState) {
        Enter(0);
        return true;
    }
    // Events go before further entering, so one sent from `OnEnter` can leave the state with its
    // later actions never entered. One without a transition is used up, and still counts as a
    // step.
    if (!_events.IsEmpty()) {
        if (const int target = TargetOf(_events.TakeAt(0)); target != NoState) {
            Enter(target);
        }
        return true;
    }

    const StateGraph::State& state = Graph().states[_state];
    if (_enteredActions < state.actions.Count()) {
        StateAction& action = *state.actions[_enteredActions++];
        // Set before the hook, or a `Finish` inside `OnEnter` would be lost.
        action._isEntered = action._isRunning = true;
        RunHook(action, &StateAction::OnEnter);
        return true;
    }
    if (state.next != NoState &&
        state.actions.All([](const Ref<StateAction>& action) { return action->IsFinished(); })) {
        Enter(state.next);
        return true;
    }
    return false;
}

int StateMachine::TargetOf(const std::string& event) const {
    return _graph->states[_state].transitions.GetOr(event, _graph->globalTransitions.GetOr(event, NoState));
}

void StateMachine::Enter(int state) {
    Leave();
    // An exit hook may have disabled the machine or dropped the graph.
    if (_graph && IsActiveAndEnabled()) {
        _state = state;
        _enteredActions = 0;
    }
}

void StateMachine::Leave() {
    if (_state == NoState) {
        return;
    }
    // The state is cleared first, so that a `Leave` from within a hook returns at once.
    const List<Ref<StateAction>> actions = Graph().states[std::exchange(_state, NoState)].actions;
    // Restored afterwards rather than cleared, because a step of `Settle` may be what called this.
    const bool wasBusy = std::exchange(_isBusy, true);
    for (const Ref<StateAction>& action : actions) {
        action->_isRunning = false;
        if (std::exchange(action->_isEntered, false)) {
            engine::StopAllRoutines(*action);
            RunHook(*action, &StateAction::OnExit);
        }
    }
    _isBusy = wasBusy;
}

void StateMachine::RunHook(StateAction& action, void (StateAction::*hook)()) {
    Guarded(_graphName, [&] { (action.*hook)(); });
}

} // namespace engine
