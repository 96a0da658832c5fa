#pragma once

#include "engine/audio/AudioPlayer.h"
#include "game/Game.h"

namespace game {

/// Now and then plays one of its clips, at a random volume.
class AmbientSound : public Component {
public:
    static void Describe(Type<AmbientSound>& type);

protected:
    void OnStart() override;

private:
    void OnUpdate() override;
    void PrepareNextSound();
    void PlayNextSound();

    Array<Ref<AudioClip>> _clips;
    Vec2 _delay{5, 15}; ///< The least and the most seconds between two sounds.
    Vec2 _volume{1, 1};
    bool _loop = false;

    Ref<AudioPlayer> _source;
    Ref<AudioClip> _nextSound;
    float _volumeNextSound = 1;
    float _timeForNextSound = 0;
    float _timeSinceLastSound = 0;
};

} // namespace game
