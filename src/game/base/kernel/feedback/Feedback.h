#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace game {

/// The park pauses and resumes all tweens of this id together.
inline constexpr const char* GameplayTweenId = "Gameplay";

inline Sequence NewGameplaySequence() {
    return NewSequence().SetId(GameplayTweenId);
}

/// Turns something flat so that the main camera sees its front, if there is a camera.
void FaceAwayFromCamera(Node& node);

} // namespace game
