#pragma once

#include "engine/animation/ClipPlayer.h"
#include "game/Game.h"

namespace game {

/// Plays a clip again and again, with a random pause after each time.
class AnimationLoopWithRandomDelay : public Component {
public:
    static void Describe(Type<AnimationLoopWithRandomDelay>& type);

    /// Runs once; by itself at the start.
    void Initialize();
    void ActivateLoop();
    void StopLoop() { _loop.Stop(); }

protected:
    void OnStart() override { Initialize(); }

private:
    Routine Loop();

    Ref<ClipPlayer> _animation;
    float _minTimeDelay = 0; ///< In seconds.
    float _maxTimeDelay = 0;
    bool _activationAutomatically = false;
    float _animationDuration = 0;
    bool _isInitialized = false;
    RoutineHandle _loop;
};

} // namespace game
