/*
 * Runs the state machine of an AnimatorController on a node. Play and ChooseTransition only note
 * the state to come in _next, and EnterNext alone makes it current, telling the behaviours and the
 * listeners. An Update enters what is waiting, plays the state for the time passed, and then looks
 * for a transition. Behaviours and clip events may give orders at any point of this, so the steps
 * check _state and _next again instead of relying on what held before. The values in _parameters
 * stand in the order of the controller's parameters.
 */
#include "engine/animation/Animator.h"

#include "engine/animation/AnimatorController.h"
#include "engine/animation/Puppet.h"
#include "engine/core/Log.h"
#include "engine/scene/Authored.h"

namespace engine {
namespace {

constexpr int OnlyLayer = 0;

// Each attribute other than the type is a field of the behaviour, set from its text. Errors are
// reported with the element's place.
Ref<StateBehaviour> MakeBehaviour(const XmlElement& element) {
    return WithPlace(element.place, [&] {
        const Ref<Object> behaviour = CreateSubclass(typeid(StateBehaviour), RequiredAttribute(element, "type"));
        for (const auto& [name, text] : element.attributes) {
            if (name != "type") {
                SetField(*behaviour, RequiredField(TypeInfo::Of(*behaviour), name), text);
            }
        }
        return behaviour.Cast<StateBehaviour>();
    });
}

} // namespace

DESCRIBE(Animator) {
    type.Property("controller", &Animator::Controller, &Animator::SetController);
    // A clip's event finds its method by such a description, so a clip can call these on the
    // animator of its own node.
    METHODS(SetTrigger, ResetTrigger, Rebind);
}

Animator::Animator() = default;

Animator::~Animator() = default;

// Reset takes the initial parameters from the controller, so the new one must be in place by then.
// The old behaviours belong to the old states; Behaviours makes new ones when they are needed.
void Animator::SetController(Ref<AnimatorController> controller) {
    _controller = std::move(controller);
    _behaviours.Clear();
    Reset();
}

void Animator::ResetAllTriggers() {
    // Without a controller there are no parameters, so the loop does not reach for it.
    for (int index = 0; index < _parameters.Count(); ++index) {
        if (_controller->Parameters()[index].isTrigger) {
            _parameters[index] = 0;
        }
    }
}

void Animator::SetFloat(const std::string& name, float value) {
    if (!HasParameter(name)) {
        WarnOfUnknown("parameter", name);
        return;
    }
    _parameters[_controller->IndexOfParameter(name)] = value;
}

float Animator::GetFloat(const std::string& name) const {
    if (!HasParameter(name)) {
        WarnOfUnknown("parameter", name);
        return 0;
    }
    return _parameters[_controller->IndexOfParameter(name)];
}

bool Animator::HasParameter(const std::string& name) const {
    return _controller && _controller->IndexOfParameter(name) >= 0;
}

// An empty name starts the current state over. The state changes with the next EnterNext, so of
// several orders before that the last one counts.
void Animator::Play(const std::string& state, float normalizedTime) {
    const std::string name = state.empty() ? CurrentState().name : state;
    if (!HasState(name)) {
        WarnOfUnknown("state", name);
        return;
    }
    _next = {_controller->IndexOfState(name), std::max(0.0f, normalizedTime)};
}

bool Animator::HasState(const std::string& state) const {
    return _controller && _controller->IndexOfState(state) >= 0;
}

AnimatorStateInfo Animator::CurrentState() const {
    if (!_controller) {
        return {};
    }
    // Before any state has been entered, this describes the first one, where Update starts unless
    // Play has asked for another.
    const AnimatorController::State& state = _controller->States()[std::max(_state, 0)];
    return {state.name, state.clip->Length(), NormalizedTime(), state.clip->IsLooping()};
}

void Animator::Rebind() {
    Reset();
    GetPuppet().Restore();
}

void Animator::Update(float seconds) {
    // A behaviour or a clip's event may call Update itself; such a nested call returns at once
    // instead of moving the state on twice.
    if (!_controller || std::exchange(_isUpdating, true)) {
        return;
    }
    Guarded("an animator", [&] {
        if (_state == NoState && _next.state == NoState) {
            _next = {0};
        }
        EnterNext();
        PlayState(seconds);
        ChooseTransition();
        // A state that was just chosen is posed in this same update, at its start. No further
        // transition is looked for, so an update follows one at most.
        if (EnterNext()) {
            PlayState(0);
        }
    });
    _isUpdating = false;
}

void Animator::OnDisable() {
    // Switching off the component alone keeps its state, and it goes on from there. Only when the
    // node itself is inactive does the animator forget its state and start over later, with its
    // parameters kept except for the triggers.
    if (GetNode().IsActiveInHierarchy()) {
        return;
    }
    Interrupt();
    ResetAllTriggers();
    _state = NoState;
    _next = {};
}

const List<List<Ref<StateBehaviour>>>& Animator::Behaviours() {
    // Made when first asked for, one list for each state in the controller's order, so that a
    // state's index fits both.
    if (_controller && _behaviours.IsEmpty()) {
        _behaviours = _controller->States().Select(
            [](const AnimatorController::State& state) { return state.behaviours.Select(MakeBehaviour); });
    }
    return _behaviours;
}

void Animator::Reset() {
    // Stops the remaining calls of a clip if one of its own events led here. The state is dropped
    // without OnStateExit.
    Interrupt();
    _state = NoState;
    _next = {};
    _time = 0;
    _parameters.Clear();
    if (_controller) {
        _parameters = _controller->Parameters().Select([](const auto& parameter) { return parameter.initial; });
    }
}

float Animator::NormalizedTime() const {
    if (_state == NoState) {
        return 0;
    }
    const float length = _controller->States()[_state].clip->Length();
    // Keeps counting through the loops: 5 seconds into a looping clip of 2 seconds is 2.5. A clip
    // without length counts as finished.
    return length > 0 ? static_cast<float>(_time / length) : 1;
}

bool Animator::EnterNext() {
    if (_next.state == NoState) {
        return false;
    }
    // Taken out before anyone is told, so that an order given by a hook or a listener stays in
    // _next for the next time instead of being wiped.
    const Entry entry = std::exchange(_next, {});
    if (_state != NoState) {
        Tell(&StateBehaviour::OnStateExit);
        stateExited.Invoke(CurrentState());
    }
    _state = entry.state;
    _time = static_cast<double>(entry.normalizedTime) * _controller->States()[_state].clip->Length();
    // Makes PlayState treat its next run as the first of this state.
    _isPosed = false;
    Tell(&StateBehaviour::OnStateEnter);
    stateEntered.Invoke(CurrentState());
    return true;
}

void Animator::PlayState(float seconds) {
    if (_state == NoState) {
        return;
    }
    const AnimatorController::State& state = _controller->States()[_state];
    const bool wasPosed = std::exchange(_isPosed, true);
    // On the first run from the very start, the span begins before the clip so that events at 0
    // are made. A state entered halfway, say at 1 second, leaves out the events up to and
    // including that moment.
    const double from = wasPosed || _time > 0 ? _time : BeforeClip;
    _time += seconds * Speed() * state.speed;

    // A state that has come to its end leaves its fields to the game's code.
    const bool isAtRest = wasPosed && !state.clip->IsLooping() && std::min(from, _time) >= state.clip->Length();
    // The step that reaches the end is still played: with a length of 1, going from 0.9 to 1.1
    // shows the last pose and makes the events at 1, and only the next step rests. Taking the
    // smaller time also poses the state again once a negative speed brings it back below its
    // length.
    if (!isAtRest) {
        PlaySpan(*state.clip, from, _time);
    }
    Tell(&StateBehaviour::OnStateUpdate);
}

void Animator::ChooseTransition() {
    // An event or a behaviour may just have reset the animator or asked for a state, and such an
    // order goes before the transitions.
    if (_state == NoState || _next.state != NoState) {
        return;
    }
    const AnimatorController::State& state = _controller->States()[_state];
    // The first transition that may be taken wins, so their order in the controller matters. One
    // with an after of 0.5 on a clip of 2 seconds is open from 1 second on, and stays open in
    // later loops because _time does not wrap.
    for (const AnimatorController::Transition& transition : state.transitions) {
        // Not by the normalised time, which rounds up to 1 a moment before an event at the clip's end is due.
        if (_time < static_cast<double>(transition.after) * state.clip->Length() ||
            !transition.conditions.All([this](const auto& condition) { return condition.Holds(_parameters); })) {
            continue;
        }
        bool isTriggered = false;
        for (const AnimatorController::Condition& condition : transition.conditions) {
            if (_controller->Parameters()[condition.parameter].isTrigger) {
                // Used up here, so that a trigger sets off one transition. A transition with a
                // trigger passes the check below in any case, so no trigger is spent without
                // effect.
                _parameters[condition.parameter] = 0;
                isTriggered = true;
            }
        }

        // A lasting condition would otherwise start its state over in every frame.
        if (transition.target != _state || isTriggered || transition.after > 0) {
            _next = {transition.target};
            return;
        }
    }
}

void Animator::Tell(Hook hook) {
    if (_state == NoState || _controller->States()[_state].behaviours.IsEmpty()) {
        return;
    }
    const AnimatorStateInfo info = CurrentState();
    // Goes through a copy of the list, because a hook may set another controller, which clears
    // _behaviours in the middle of the loop.
    for (const Ref<StateBehaviour>& behaviour : List(Behaviours()[_state])) {
        Guarded("a state's behaviour", [&] { (*behaviour.*hook)(*this, info, OnlyLayer); });
    }
}

void Animator::WarnOfUnknown(const char* kind, const std::string& name) const {
    Log::Warning(fmt::format("The animator of {} has no {} \"{}\"", GetNode().Path(), kind, name));
}

} // namespace engine
