/*
 * Plays one sound when a contact enters.
 */
#include "game/features/minigames/pachinko/board/PachinkoSoundOnHit.h"

#include "engine/audio/AudioClip.h"

namespace game {

DESCRIBE(PachinkoSoundOnHit) {
    INJECT(_audioSystem);
    FIELDS(clipId, category, playMode, priority, pitch);
    OPTIONAL_FIELDS(clip);
}

void PachinkoSoundOnHit::HandleEnterInternal(const Contact2D& contact) {
    // The clip's name comes first and clipId stands in without a clip; an empty name plays
    // nothing.
    if (const std::string name = clip ? clip->Name() : clipId; !name.empty()) {
        _audioSystem->Play(name, category, pitch, playMode, priority);
    }
}

} // namespace game
