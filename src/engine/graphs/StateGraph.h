#pragma once

#include "engine/graphs/StateAction.h"

#include <variant>

namespace engine {

using GraphVariable = std::variant<GraphBool, GraphInt, GraphFloat, GraphText, GraphVec2, GraphVec3, GraphNode>;

/// The states and variables of a file in content/graphs, made for one owner.
struct StateGraph {
    static constexpr int NoState = -1;

    struct State {
        std::string name;
        List<Ref<StateAction>> actions;
        Map<std::string, int> transitions; ///< From an event to a state.
        int next = NoState;                ///< Once all actions have finished.
    };

    /// Throws a `ContentError` for a mistake in the file.
    static StateGraph Load(const std::string& name, Node& owner);

    List<State> states; ///< The graph starts in the first.
    Map<std::string, int> globalTransitions;
    Map<std::string, GraphVariable> variables;
};

} // namespace engine
