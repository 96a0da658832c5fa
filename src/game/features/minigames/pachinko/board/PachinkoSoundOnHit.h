#pragma once

#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/pachinko/board/PachinkoBallCollisionDetector.h"

namespace engine {
class AudioClip;
}

namespace game {

/// An obstacle that sounds when it is hit: its clip, or else the sound of its id.
class PachinkoSoundOnHit : public PachinkoBallCollisionDetector {
public:
    static void Describe(Type<PachinkoSoundOnHit>& type);

protected:
    void HandleEnterInternal(const Contact2D& contact) override;

private:
    Inject<AudioSystem> _audioSystem;
    Ref<AudioClip> clip;
    std::string clipId;
    AudioSystem::eCategory category = AudioSystem::eCategory::Minigame;
    AudioSystem::ePlayMode playMode = AudioSystem::ePlayMode::OneShot;
    AudioSystem::ePriority priority = AudioSystem::ePriority::High;
    float pitch = 1;
};

} // namespace game
