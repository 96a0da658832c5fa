/*
 * Keeps one current clip and a clock for it, and on each update hands the span of time just passed
 * to `PlaySpan`. The `Play` overloads end in the one that takes a clip, which resets the clock
 * through `Stop` before it switches. Disabling also stops, so enabling again starts the default
 * clip afresh if `_playsOnEnable` is set.
 */
#include "engine/animation/ClipPlayer.h"

#include "engine/animation/Puppet.h"

namespace engine {

DESCRIBE(ClipPlayer) {
    type.Field("clip", &ClipPlayer::_clip, false);
    type.Field("clips", &ClipPlayer::_clips, false);
    FIELD_AS(_playsOnEnable, "playsOnEnable");
    type.Method("Play", static_cast<bool (ClipPlayer::*)()>(&ClipPlayer::Play));
    METHODS(Stop, Rewind);
}

Ref<AnimationClip> ClipPlayer::FindClip(const std::string& name) const {
    const auto isNamed = [&](const Ref<AnimationClip>& clip) { return clip && clip->Name() == name; };
    return isNamed(_clip) ? _clip : _clips.FindOrDefault(isNamed);
}

// The speed is remembered for later plays and also applied at once if that clip is current.
void ClipPlayer::SetClipSpeed(const std::string& name, float speed) {
    _clipSpeeds.Set(name, speed);
    if (IsPlaying(name)) {
        _playingSpeed = speed;
    }
}

bool ClipPlayer::Play() {
    return Play(_clip);
}

bool ClipPlayer::Play(const std::string& name) {
    return Play(FindClip(name));
}

// A null clip answers false and leaves the current one playing; the current clip answers true
// without starting over.
bool ClipPlayer::Play(const Ref<AnimationClip>& clip) {
    if (clip && clip != _playing) {
        Stop();
        _playing = clip;
        _playingSpeed = _clipSpeeds.GetOr(clip->Name(), 1);
    }
    return static_cast<bool>(clip);
}

void ClipPlayer::Stop() {
    Interrupt();
    _playing = nullptr;
    _time = 0;
    _isAtStart = true;
}

void ClipPlayer::Rewind() {
    Interrupt();
    _time = 0;
    _isAtStart = true;
    if (const Ref<AnimationClip>& clip = _playing ? _playing : _clip) {
        GetPuppet().Pose(*clip, 0);
    }
}

void ClipPlayer::Update(float seconds) {
    if (!_playing) {
        return;
    }
    const AnimationClip& clip = *_playing;
    const bool isAtStart = std::exchange(_isAtStart, false);
    const double from = isAtStart ? BeforeClip : _time;

    // The first frame shows the very start, so that playing for one frame rewinds a ride.
    _time += isAtStart ? 0 : seconds * Speed() * _playingSpeed;
    const double to = _time;
    // Stopping comes before the last span is played, so a clip started during `PlaySpan` is not
    // stopped again here.
    if (!clip.IsLooping() && to >= clip.Length()) {
        Stop();
    }
    PlaySpan(clip, from, to);
}

void ClipPlayer::OnEnable() {
    Animated::OnEnable();
    if (_playsOnEnable && !_playing) {
        Play();
    }
}

void ClipPlayer::OnDisable() {
    Stop();
}

} // namespace engine
