#pragma once

#include "engine/core/Routine.h"
#include "engine/graphs/GraphValue.h"

namespace engine {

class StateMachine;

/// One thing that a state of a graph does. A graph names it by its class and sets its described fields.
/// It ends its part with `Finish` or by sending an event, at once or from a later callback.
class StateAction : public virtual Object {
public:
    /// Once all of a state's actions have finished, the graph goes to the state's `next`.
    /// Does nothing when the state has been left.
    void Finish();
    bool IsFinished() const { return !_isRunning; }

    void SendEvent(const GraphEvent& event);

    StateMachine& Machine() const;

    /// The node that carries the graph.
    Node& Owner() const;

protected:
    virtual void OnEnter() {}

    /// Every frame until it has finished.
    virtual void OnUpdate() {}

    /// Its state is left. The routines that the action owns stop then.
    virtual void OnExit() {}

private:
    friend class StateMachine;

    Weak<StateMachine> _machine;
    bool _isRunning = false;
    bool _isEntered = false;
};

} // namespace engine
