#pragma once

#include "game/Game.h"

namespace game {

/// The motion of a ride. It drives the moving parts of the model beside it, so that a run gathers pace, runs down, and
/// ends exactly after its turns; or else it plays the clip of a `ClipPlayer` there.
class AmusementAnimation : public Component {
public:
    static void Describe(Type<AmusementAnimation>& type);

    /// The seconds of one turn at speed 1.
    float Length() const;

    /// Starts a run from where the ride stands.
    void Play(float speed, float seconds);
    bool IsPlaying() const { return _elapsed < _duration; }
    void StopAndRewind();

protected:
    void OnStart() override { Pose(); }

private:
    void OnUpdate() override;
    void Pose();
    double TurnSecondsNow() const;
    float RampSeconds() const;

    float _turnSeconds = 10;

    double _startTurnSeconds = 0; ///< Where in its motion the ride stood when the run began.
    float _speed = 1;
    float _duration = 0;
    float _elapsed = 0;
};

} // namespace game
