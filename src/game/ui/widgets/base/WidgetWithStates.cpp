/*
 * Switches a widget between its collected states. SetState finds a state by its id and lets the
 * old one exit, then EnterNextState activates the new node and has the model handed over.
 * InitializeStates must run first; it resets the switch, and afterwards all states are subscribed
 * together but only the current one is ticked.
 */
#include "game/ui/widgets/base/WidgetWithStates.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

void StateSwitch::SetState(const std::string& newState) {
    if (!_hasCollectedStates) {
        Debug::LogError("WidgetWithStates " + SwitchNode().Name() + " has not been initialized");
        return;
    }
    const Ref<StateWidgetBase> state =
        _stateWidgets.FindOrDefault([&](const Ref<StateWidgetBase>& each) { return each->StateID() == newState; });
    if (!state) {
        Debug::LogError("WidgetState with name " + newState + " could not be found");
        return;
    }
    if (state == _currentState) {
        RefreshCurrentState();
        return;
    }

    _nextState = state;
    if (_currentState) {
        _currentState->OnStateExit();
    }
    EnterNextState();
}

void StateSwitch::EnterNextState() {
    // Going from A to B, the inner exchange yields B and clears _nextState, and the outer one
    // makes B current and yields A for _prevState. On a first switch _prevState stays null.
    _prevState = std::exchange(_currentState, std::exchange(_nextState, nullptr));
    // Covers all states, not just the previous one, since on a first switch there is none and
    // several nodes may be active.
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state->GetNode().SetActive(false);
    }
    _currentState->GetNode().SetActive(true);
    // Runs before the refresh below, so the state does not have the widget's latest model yet.
    _currentState->OnStateEnter();
    RefreshCurrentState();
    OnStateChanged();
}

void StateSwitch::InitializeStates(List<Ref<StateWidgetBase>> states) {
    ResetState();
    _stateWidgets = std::move(states);
    _hasCollectedStates = true;
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state->Initialize();
    }
}

void StateSwitch::DisposeStates() {
    ResetState();
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state->Dispose();
    }
}

void StateSwitch::SubscribeStates() {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state->SubscribeToEvents();
    }
}

void StateSwitch::UnSubscribeStates() {
    for (const Ref<StateWidgetBase>& state : _stateWidgets) {
        state->UnSubscribeToEvents();
    }
}

void StateSwitch::TickCurrentState(float deltaTime) {
    if (_currentState) {
        _currentState->Tick(deltaTime);
    }
}

// Runs no OnStateExit and leaves the nodes as they are. The next SetState enters its state afresh,
// even if it is the same one.
void StateSwitch::ResetState() {
    _currentState = nullptr;
    _nextState = nullptr;
    _prevState = nullptr;
}

} // namespace game
