/*
 * Applies the stored music and sound switches to the audio system before it asks for a random
 * track, so that a player who turned music off starts out muted.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/base/services/audio/AudioSystem.h"

namespace game {

class TaskInitAudio : public Task {
public:
    static void Describe(Type<TaskInitAudio>& type);

protected:
    void DoStart() override {
        _audio->IsMusicEnabled() ? _audio->UnmuteMusic() : _audio->MuteMusic();
        _audio->IsSoundEnabled() ? _audio->UnmuteSound() : _audio->MuteSound();
        _audio->PlayRandomMusic(AudioSystem::ePlayMode::OneShot, AudioSystem::ePriority::Low);
        Complete();
    }

private:
    Inject<AudioSystem> _audio;
};

DESCRIBE(TaskInitAudio) {
    INJECT(_audio);
}

} // namespace game
