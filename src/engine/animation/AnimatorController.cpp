/*
 * Turns the XML of an animator into parameters, states and transitions that refer to one another
 * by index, so they can be tested and followed without looking up names. The constructor reads in
 * two passes, parameters and states before transitions, because targets and conditions need the
 * complete lists. An unknown name or a malformed condition throws while reading. Nothing here
 * changes the lists after construction, which lets several animators share one controller.
 */
#include "engine/animation/AnimatorController.h"

#include "engine/core/Text.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Authored.h"

namespace engine {
namespace {

using Test = AnimatorController::Condition::Test;

Test ParseTest(const std::string& sign) {
    static const Map<std::string, Test> Signs{
        {"is", Test::Equal}, {"not", Test::Unequal}, {"below", Test::Less}, {"above", Test::Greater}};
    if (!Signs.Contains(sign)) {
        throw Error("\"{}\" is none of: {}", sign, Join(Signs.Keys(), ", "));
    }
    return Signs.At(sign);
}

} // namespace

DESCRIBE(AnimatorController) {
    type.LoadWith([](const std::string& address) -> Ref<Object> {
        return New<AnimatorController>(ReadAuthored("animations", address));
    });
}

// `parameterValues` must follow the order of `Parameters()` and be as long, since `parameter`
// indexes straight into it. Comparison is exact: that suits triggers and bools, held as 0 or 1,
// while a Number tested with "is" must match to the last digit.
bool AnimatorController::Condition::Holds(const List<float>& parameterValues) const {
    const float actual = parameterValues[parameter];
    switch (test) {
    case Test::Equal:
        return actual == value;
    case Test::Unequal:
        return actual != value;
    case Test::Less:
        return actual < value;
    case Test::Greater:
        return actual > value;
    }
    return false;
}

AnimatorController::AnimatorController(const XmlElement& root) {
    if (root.tag != "Animator") {
        throw ContentError(root.place, "an <Animator> was asked for");
    }
    for (const XmlElement& child : root.children) {
        if (child.tag == "State") {
            AddState(child);
        } else if (child.tag == "Trigger" || child.tag == "Bool" || child.tag == "Number") {
            AddParameter(child);
        } else if (child.tag != "To") {
            RefuseElement(child);
        }
    }
    if (_states.IsEmpty()) {
        throw ContentError(root.place, "an animator needs a state");
    }

    // Names are resolved after the first pass, so a transition may lead to a state further down
    // the file.
    const List<Transition> fromAnyState = ReadTransitions(root);
    int index = 0;
    for (const XmlElement& child : root.children) {
        if (child.tag == "State") {
            // The first pass added states in the order of their elements, so counting State
            // children again finds the matching one.
            State& state = _states[index++];
            // Each state gets a copy of the root's transitions, including the state they lead to.
            state.transitions = fromAnyState;
            state.transitions.AddRange(ReadTransitions(child));
        }
    }
}

int AnimatorController::IndexOfParameter(std::string_view name) const {
    return _parameters.FindIndex([name](const Parameter& parameter) { return parameter.name == name; });
}

int AnimatorController::IndexOfState(std::string_view name) const {
    return _states.FindIndex([name](const State& state) { return state.name == name; });
}

Ref<AnimationClip> AnimatorController::ClipOf(std::string_view state) const {
    return _states[RequiredState(state)].clip;
}

void AnimatorController::AddParameter(const XmlElement& element) {
    AllowAttributes(element, "name value");
    const float initial =
        element.tag == "Number" ? AttributeOr(element, "value", 0.0f) : AttributeOr(element, "value", false);
    _parameters.Add({RequiredAttribute(element, "name"), initial, element.tag == "Trigger"});
}

void AnimatorController::AddState(const XmlElement& element) {
    // A state either names a clip or describes its own in place. Length and loop belong to the
    // clip, so they are accepted only in the second case, as are the Track and Event children
    // below.
    AllowAttributes(element, element.Find("clip") ? "name speed clip" : "name speed length loop");
    State state{RequiredAttribute(element, "name")};
    if (IndexOfState(state.name) >= 0) {
        throw ContentError(element.place, fmt::format("there is a state \"{}\" already", state.name));
    }
    const std::string* address = element.Find("clip");
    state.clip = address ? Assets::Load<AnimationClip>(*address) : New<AnimationClip>(state.name, element);
    state.speed = AttributeOr(element, "speed", 1.0f);
    for (const XmlElement& child : element.children) {
        const bool isOfOwnClip = !address && (child.tag == "Track" || child.tag == "Event");
        if (child.tag == "Behaviour") {
            state.behaviours.Add(child);
        } else if (child.tag != "To" && !isOfOwnClip) {
            RefuseElement(child);
        }
    }
    _states.Add(std::move(state));
}

List<AnimatorController::Transition> AnimatorController::ReadTransitions(const XmlElement& parent) const {
    List<Transition> transitions;
    for (const XmlElement& element : parent.children) {
        if (element.tag != "To") {
            continue;
        }
        AllowAttributes(element, "state when after");
        // `RequiredState` and `ReadCondition` throw errors that hold no place, so they run where
        // the element's place is at hand.
        WithPlace(element.place, [&] {
            Transition& transition = transitions.Add({RequiredState(RequiredAttribute(element, "state"))});
            for (const std::string& text : SplitWords(element.GetOr("when"), ",")) {
                transition.conditions.Add(ReadCondition(text));
            }
            // Without conditions the default is 1, so a bare transition waits for the clip's end.
            // With when="Open" it is 0, and the condition alone decides.
            transition.after = AttributeOr(element, "after", transition.conditions.IsEmpty() ? 1.0f : 0.0f);
        });
    }
    return transitions;
}

/// "Open", "!Open" or "Direction above 0".
AnimatorController::Condition AnimatorController::ReadCondition(const std::string& text) const {
    const bool isNegated = text.starts_with('!');
    const List<std::string> words = SplitWords(text.substr(isNegated ? 1 : 0));
    // One word may be negated but three may not: "!Direction above 0" is refused, and so are two
    // words.
    if (words.Count() != 1 && (words.Count() != 3 || isNegated)) {
        throw Error("\"{}\" is not a condition", text);
    }
    const int parameter = IndexOfParameter(words[0]);
    if (parameter < 0) {
        throw Error("there is no parameter \"{}\"", words[0]);
    }
    if (words.Count() == 1) {
        // `value` stays 0, so "Open" tests for anything but 0 and "!Open" for 0 itself.
        return {parameter, isNegated ? Test::Equal : Test::Unequal};
    }
    return {parameter, ParseTest(words[1]), Json(words[2]).AsFloat()};
}

int AnimatorController::RequiredState(std::string_view name) const {
    const int index = IndexOfState(name);
    if (index < 0) {
        throw Error("there is no state \"{}\"", name);
    }
    return index;
}

} // namespace engine
