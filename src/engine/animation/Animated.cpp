/*
 * Drives whatever plays clips. OnEnable puts a component on the service's list, and in the
 * Animation phase of each frame the service calls Update on those that are active. An Update is
 * expected to use PlaySpan, which poses the nodes through the Puppet and then makes the clip's
 * calls that fell due. Such a call may run any game code, so the loops here allow for components
 * that appear, vanish or get new orders midway.
 */
#include "engine/animation/Animated.h"

#include "engine/animation/Puppet.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"

namespace engine {

/// Updates everything that is animated and enabled, once a frame.
class AnimationService final : public EngineService {
public:
    void Add(Animated& animated) {
        if (!std::exchange(animated._isListed, true)) {
            _listed.emplace_back(animated);
        }
    }

    void OnPhase(FramePhase phase) override {
        if (phase != FramePhase::Animation) {
            return;
        }
        const float scaled = Time::DeltaTime();
        const float unscaled = Time::UnscaledDeltaTime();

        // The list may grow: what a clip activates is posed in the same frame.
        for (size_t index = 0; index < _listed.size(); ++index) {
            Animated* animated = _listed[index].Get();
            if (animated && animated->IsActiveAndEnabled()) {
                Guarded("an animation", [&] { animated->Update(animated->_isUnscaled ? unscaled : scaled); });
            }
        }
        // Clearing _isListed matters as much as leaving the list: Add ignores a component whose
        // flag is still set, so it would not be animated after being enabled again.
        std::erase_if(_listed, [](const Weak<Animated>& animated) {
            if (animated) {
                animated->_isListed = animated->IsActiveAndEnabled();
            }
            return !animated || !animated->_isListed;
        });
    }

private:
    std::vector<Weak<Animated>> _listed;
};

DESCRIBE(Animated) {
    FIELD_AS(_speed, "speed");
    FIELD_AS(_isUnscaled, "unscaled");
}

Animated::Animated() = default;

Animated::~Animated() = default;

void Animated::OnEnable() {
    PerRun<AnimationService>().Add(*this);
}

void Animated::PlaySpan(const AnimationClip& clip, double from, double to) {
    // Interrupt changes the counter, so a difference later on means that one of the calls has
    // given a new order, and the rest of this span is dropped.
    const int interruptions = _interruptions;
    const double length = clip.Length();
    // A looping clip is longer than 0, which the clip's constructor sees to, so the division
    // holds. At 4.5 seconds a clip of 2 seconds is in loop 2 and is posed at 0.5.
    const int lastLoop = clip.IsLooping() ? FloorToInt(to / length) : 0;
    GetPuppet().Pose(clip, static_cast<float>(to - lastLoop * length));
    if (clip.Calls().IsEmpty()) {
        return;
    }

    // BeforeClip would give loop -1, hence the lower bound of 0.
    const int firstLoop = clip.IsLooping() ? std::max(FloorToInt(from / length), 0) : 0;
    for (int loop = firstLoop; loop <= lastLoop; ++loop) {
        for (const AnimationClip::Call& call : clip.Calls()) {
            const double time = loop * length + call.time;
            // The span excludes its start and includes its end, so spans that follow one another
            // make each call once. In a loop of 2 seconds, a call at 0.25 is due at 0.25, 2.25 and
            // 4.25; a span from 1.5 to 4.5 makes the last two.
            if (time > from && time <= to && interruptions == _interruptions && !IsDestroyed()) {
                Guarded(call.place, [&] { MakeCall(call); });
            }
        }
    }
}

// Made on first use and then kept for the component's life.
Puppet& Animated::GetPuppet() {
    if (!_puppet) {
        _puppet = std::make_unique<Puppet>(GetNode());
    }
    return *_puppet;
}

void Animated::MakeCall(const AnimationClip::Call& call) {
    // The receivers are gathered before the first call, so a component that one of the calls adds
    // is not called itself.
    const List<Ref<Component>> receivers = GetNode().Components().Where(
        [&](const Ref<Component>& component) { return TypeInfo::Of(*component).FindMethod(call.method); });
    if (receivers.IsEmpty()) {
        throw Error("no component of {} has a method \"{}\"", GetNode().Path(), call.method);
    }
    for (const Ref<Component>& receiver : receivers) {
        if (receiver) {
            CallMethod(*receiver, call.method, call.argument);
        }
    }
}

} // namespace engine
