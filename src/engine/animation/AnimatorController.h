#pragma once

#include "engine/animation/AnimationClip.h"
#include "engine/core/Content.h"

namespace engine {

/// An `<Animator>` file of content/animations: parameters, states and the transitions between them.
/// All animators that name the file share it.
class AnimatorController : public virtual Object {
public:
    struct Parameter {
        std::string name;
        float initial = 0;
        bool isTrigger = false;
    };

    struct Condition {
        enum class Test { Equal, Unequal, Less, Greater };

        bool Holds(const List<float>& parameterValues) const;

        int parameter = 0;
        Test test = Test::Unequal;
        float value = 0;
    };

    struct Transition {
        int target = 0;
        List<Condition> conditions;
        float after = 0; ///< The part of the state's clip that must have played.
    };

    struct State {
        std::string name;
        Ref<AnimationClip> clip;
        float speed = 1;
        List<Transition> transitions; ///< Those from any state first.
        List<XmlElement> behaviours;
    };

    static void Describe(Type<AnimatorController>& type);

    explicit AnimatorController(const XmlElement& root);

    const List<Parameter>& Parameters() const { return _parameters; }

    /// An animator starts in the first.
    const List<State>& States() const { return _states; }

    // Each answers -1 for an unknown name.
    int IndexOfParameter(std::string_view name) const;
    int IndexOfState(std::string_view name) const;

    /// Throws for an unknown state.
    Ref<AnimationClip> ClipOf(std::string_view state) const;

private:
    void AddParameter(const XmlElement& element);
    void AddState(const XmlElement& element);
    List<Transition> ReadTransitions(const XmlElement& parent) const;
    Condition ReadCondition(const std::string& text) const;
    int RequiredState(std::string_view name) const;

    List<Parameter> _parameters;
    List<State> _states;
};

} // namespace engine
