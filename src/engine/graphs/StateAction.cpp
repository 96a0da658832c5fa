/*
 * Passes an action's calls on to its machine.
 */
#include "engine/graphs/StateAction.h"

#include "engine/graphs/StateMachine.h"

namespace engine {

void StateAction::Finish() {
    // A repeated call, or one after `Leave` has cleared the flag, finds it false and never reaches
    // the machine.
    if (std::exchange(_isRunning, false) && _machine) {
        _machine->Settle();
    }
}

void StateAction::SendEvent(const GraphEvent& event) {
    if (_machine) {
        _machine->SendEvent(event);
    }
}

StateMachine& StateAction::Machine() const {
    return *_machine;
}

Node& StateAction::Owner() const {
    return _machine->GetNode();
}

} // namespace engine
