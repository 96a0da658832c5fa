#pragma once

#include "engine/animation/AnimationClip.h"
#include "engine/scene/Component.h"

#include <memory>

namespace engine {

class Puppet;

/// What `Animator` and `ClipPlayer` share: a place in the frame, a speed, and the posing of their nodes by clips.
class Animated : public Component {
public:
    static void Describe(Type<Animated>& type);

    Animated();
    ~Animated() override;

    float Speed() const { return _speed; }
    void SetSpeed(float speed) { _speed = speed; }

    /// Moves on and poses the nodes now. The frame does this by itself; 0 seconds shows what was just asked for.
    virtual void Update(float seconds) = 0;

protected:
    /// The `from` of a span that includes the calls at a clip's very start.
    static constexpr double BeforeClip = -1;

    void OnEnable() override;

    /// Poses the nodes as at `to` seconds after the clip's start, and makes the calls that lie after `from`.
    void PlaySpan(const AnimationClip& clip, double from, double to);

    /// Ends a `PlaySpan` that is under way, for an order that one of its calls gives.
    void Interrupt() { ++_interruptions; }
    Puppet& GetPuppet();

private:
    friend class AnimationService;

    void MakeCall(const AnimationClip::Call& call);

    std::unique_ptr<Puppet> _puppet;
    float _speed = 1;
    int _interruptions = 0;
    bool _isUnscaled = false;
    bool _isListed = false;
};

} // namespace engine
