#pragma once

#include "game/Game.h"

namespace engine {
class Animator;
}

namespace game {

/// The part of a state table that does not depend on the enumeration.
class StateAnimationDataBase : public Component {
public:
    static void Describe(Type<StateAnimationDataBase>& type);

    /// The layer to pass when any will do. Animators have only one.
    static constexpr int AnyLayer = -1;

    /// By default the one on this node.
    Ref<Animator> animator;
    bool ignoreTransitions = false;

protected:
    /// "InProgress" for IN_PROGRESS.
    static std::string ToPascalCase(const std::string& valueName);

    void PlayAnimatorState(const std::string& name, float normalizedTime);
    void SetAnimatorTrigger(const std::string& name);

private:
    Animator& GetAnimator();
};

/// Says which animator state shows each value of an enumeration, and which trigger animates a change between two.
/// A value without an entry plays the state that is named after it in Pascal case.
template <class State>
class StateAnimationData : public StateAnimationDataBase {
public:
    struct StateData {
        static void Describe(Type<StateData>& type) { FIELDS(state, animatorState); }

        State state{};
        std::string animatorState;
        RegisteredTemplate<StateData> registered;
    };

    struct StateTransitionData {
        static void Describe(Type<StateTransitionData>& type) { FIELDS(prevState, newState, animatorTrigger); }

        State prevState{};
        State newState{};
        std::string animatorTrigger;
        RegisteredTemplate<StateTransitionData> registered;
    };

    static void Describe(Type<StateAnimationData>& type) { FIELDS(statesData, transitionsData); }

    void Play(State state, int layer = AnyLayer, float normalizedTime = 0) {
        const int index = statesData.FindIndex([&](const StateData& entry) { return entry.state == state; });
        PlayAnimatorState(index >= 0 ? statesData[index].animatorState : NameOf(state), normalizedTime);
    }

    /// An id that names no value is taken for an animator state.
    void Play(const std::string& stateId, int layer = AnyLayer, float normalizedTime = 0) {
        if (const std::optional<State> state = ParseEnum<State>(stateId)) {
            Play(*state, layer, normalizedTime);
        } else {
            PlayAnimatorState(stateId, normalizedTime);
        }
    }

    /// Without a trigger for the pair, the new state is played directly.
    void PlayTransition(State prevState, State newState) {
        const int index = transitionsData.FindIndex([&](const StateTransitionData& entry) {
            return entry.prevState == prevState && entry.newState == newState;
        });
        if (index >= 0 && !ignoreTransitions) {
            SetAnimatorTrigger(transitionsData[index].animatorTrigger);
        } else {
            Play(newState);
        }
    }

    /// An id that names no value counts as the first value.
    void PlayTransition(const std::string& prevStateId, const std::string& newStateId) {
        PlayTransition(ParseEnum<State>(prevStateId).value_or(State()), ParseEnum<State>(newStateId).value_or(State()));
    }

    /// Names every entry after its values: "InProgress", "ToClaimableFromInProgress".
    void FillNames() {
        for (StateData& entry : statesData) {
            entry.animatorState = NameOf(entry.state);
        }
        for (StateTransitionData& entry : transitionsData) {
            entry.animatorTrigger = "To" + NameOf(entry.newState) + "From" + NameOf(entry.prevState);
        }
    }

    List<StateData> statesData;
    List<StateTransitionData> transitionsData;

private:
    static std::string NameOf(State state) { return ToPascalCase(EnumName(state)); }

    RegisteredTemplate<StateAnimationData> _registered;
};

} // namespace game
