#pragma once

#include "engine/animation/Animated.h"

namespace engine {

/// Plays one clip at a time, chosen by name: for walkers, rides and props that need no states.
class ClipPlayer : public Animated {
public:
    static void Describe(Type<ClipPlayer>& type);

    /// The clip that `Play()` plays; may be empty.
    const Ref<AnimationClip>& Clip() const { return _clip; }

    /// Any of its clips, by name.
    Ref<AnimationClip> FindClip(const std::string& name) const;

    /// A factor on the player's speed while that clip plays.
    void SetClipSpeed(const std::string& name, float speed);

    /// Starts a clip from its beginning, unless it is playing already. False when there is no such clip.
    bool Play();
    bool Play(const std::string& name);
    bool Play(const Ref<AnimationClip>& clip);

    /// Leaves the nodes as they stand.
    void Stop();

    /// Puts what is playing, or else `Clip()`, at its beginning and shows that.
    void Rewind();

    bool IsPlaying() const { return static_cast<bool>(_playing); }
    bool IsPlaying(const std::string& name) const { return _playing && _playing->Name() == name; }

    void Update(float seconds) override;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Ref<AnimationClip> _clip;
    List<Ref<AnimationClip>> _clips;
    bool _playsOnEnable = true;

    Map<std::string, float> _clipSpeeds;
    Ref<AnimationClip> _playing;
    float _playingSpeed = 1;
    double _time = 0;
    bool _isAtStart = true;
};

} // namespace engine
