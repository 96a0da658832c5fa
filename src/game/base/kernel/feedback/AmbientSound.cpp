/*
 * Draws the clip, volume and wait for the next sound in advance, then counts time in `OnUpdate`
 * until the wait is over, plays it and draws again.
 */
#include "game/base/kernel/feedback/AmbientSound.h"

#include "engine/audio/AudioClip.h"
#include "game/base/kernel/utils/RandomUtils.h"

namespace game {

DESCRIBE(AmbientSound) {
    type.Requires<AudioPlayer>();
    FIELDS(_clips, _delay, _volume, _loop);
}

void AmbientSound::OnStart() {
    _source = GetComponent<AudioPlayer>();
    _source->isLooping = _loop;
    PrepareNextSound();
}

void AmbientSound::OnUpdate() {
    _timeSinceLastSound += Time::DeltaTime();
    if (_nextSound && _timeSinceLastSound >= _timeForNextSound) {
        PlayNextSound();
        PrepareNextSound();
    }
}

void AmbientSound::PrepareNextSound() {
    _timeSinceLastSound = 0;
    // Here `_nextSound` is still the clip that has just been played, or null the first time.
    // Adding its length makes the delay count from its end: a 3 second clip and a draw of 5 give 8
    // seconds. The new clip must therefore be picked after this line.
    _timeForNextSound = Random::Range(_delay.x, _delay.y) + (_nextSound ? _nextSound->Length() : 0);
    _volumeNextSound = Random::Range(_volume.x, _volume.y);
    _nextSound = IEnumerableUtils::GetRandomElement(_clips);
}

void AmbientSound::PlayNextSound() {
    _source->clip = _nextSound;
    _source->volume = _volumeNextSound;
    if (_loop) {
        _source->Play();
    } else {
        _source->PlayOneShot(_nextSound);
    }
}

} // namespace game
