#pragma once

#include "engine/graphs/StateGraph.h"
#include "engine/scene/Component.h"

namespace engine {

/// Runs a graph: `<Node as="StateMachine" graph="BuildAnimation"/>`. Each time that it is enabled it starts over at its
/// next update or event, so whoever enables it can still inject its actions and fill its variables.
class StateMachine : public Component {
public:
    static void Describe(Type<StateMachine>& type);

    const std::string& GraphName() const { return _graphName; }
    void SetGraphName(std::string name);

    /// The actions of all states.
    List<Ref<StateAction>> Actions();

    const List<StateGraph::State>& States() { return Graph().states; }

    /// Goes to one of `States`, wherever it is. Ignored while the machine is disabled.
    void SwitchTo(int state);

    /// A variable by name and kind, or null: `FindVariable<GraphNode>("RideView")`.
    template <class Variable>
    const Variable* FindVariable(const std::string& name) {
        return std::get_if<Variable>(Graph().variables.Find(name));
    }

    /// Takes the event's transition, of the active state or else of the graph, at once; from inside an action, as soon
    /// as that returns. Ignored when there is none, or the machine is disabled.
    void SendEvent(const std::string& event);

    /// Empty while it is not running.
    std::string ActiveStateName() const;

protected:
    void OnDisable() override;

private:
    friend class StateAction;

    void OnUpdate() override;

    StateGraph& Graph();
    void Settle();
    bool TakeOneStep();
    int TargetOf(const std::string& event) const;
    void Enter(int state);
    void Leave();
    void RunHook(StateAction& action, void (StateAction::*hook)());

    std::string _graphName;
    std::optional<StateGraph> _graph;
    List<std::string> _events;
    int _state = StateGraph::NoState;
    int _enteredActions = 0;
    bool _isBusy = false;
};

} // namespace engine
