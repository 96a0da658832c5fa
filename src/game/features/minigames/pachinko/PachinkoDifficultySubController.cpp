/*
 * Draws the board index at random from the settings' board count whenever the difficulty is reset.
 */
#include "game/features/minigames/pachinko/PachinkoDifficultySubController.h"

namespace game {

DESCRIBE(PachinkoDifficultySubController) {
    INJECT(_boardSettings);
}

void PachinkoDifficultySubController::ResetDifficulty() {
    _difficultyIndex = Random::Range(0, _boardSettings->BoardCount());
}

} // namespace game
