#include "game/park/generators/views/AmusementAnimation.h"

#include "engine/animation/ClipPlayer.h"
#include "engine/render/models/ModelMover.h"

namespace game {

namespace {

constexpr float LongestRampSeconds = 1;
constexpr float LongestRampShare = 0.25f;

} // namespace

DESCRIBE(AmusementAnimation) {
    FIELDS(_turnSeconds);
}

float AmusementAnimation::Length() const {
    const Ref<ClipPlayer> player = GetComponent<ClipPlayer>();
    return player && player->Clip() ? player->Clip()->Length() : _turnSeconds;
}

void AmusementAnimation::Play(float speed, float seconds) {
    _startTurnSeconds = TurnSecondsNow();
    _speed = speed;
    _duration = seconds;
    _elapsed = 0;
    if (const Ref<ClipPlayer> player = GetComponent<ClipPlayer>()) {
        player->SetSpeed(speed);
        player->Play();
    }
}

void AmusementAnimation::StopAndRewind() {
    _startTurnSeconds = 0;
    _duration = 0;
    _elapsed = 0;
    if (const Ref<ClipPlayer> player = GetComponent<ClipPlayer>()) {
        player->Rewind();
    }
    Pose();
}

void AmusementAnimation::OnUpdate() {
    if (IsPlaying()) {
        _elapsed = std::min(_elapsed + Time::DeltaTime(), _duration);
        Pose();
    }
}

void AmusementAnimation::Pose() {
    if (const Ref<ModelMover> mover = GetComponent<ModelMover>()) {
        const float throttle = IsPlaying() ? std::min(_elapsed, _duration - _elapsed) / RampSeconds() : 0;
        mover->Steer(TurnSecondsNow(), std::min(throttle, 1.0f));
    }
    if (const Ref<ClipPlayer> player = GetComponent<ClipPlayer>(); player && !IsPlaying()) {
        player->Stop();
    }
}

double AmusementAnimation::TurnSecondsNow() const {
    if (_duration <= 0) {
        return _startTurnSeconds;
    }
    // The pace rises evenly, holds and falls evenly, and is so much higher in between as makes up for the two ramps.
    const double ramp = RampSeconds();
    const double rising = std::min<double>(_elapsed, ramp);
    const double falling = std::max(0.0, _elapsed - (_duration - ramp));
    const double covered = _elapsed - rising + (rising * rising - falling * falling) / (2 * ramp);
    return _startTurnSeconds + covered / (_duration - ramp) * _duration * _speed;
}

float AmusementAnimation::RampSeconds() const {
    return std::min(LongestRampSeconds, _duration * LongestRampShare);
}

} // namespace game
