/*
 * Steps the difficulty index up without a limit and down no further than 0.
 */
#include "game/features/minigames/GenericDifficultySubController.h"

namespace game {

void GenericDifficultySubController::IncreaseDifficulty() {
    ++_difficultyIndex;
}

void GenericDifficultySubController::ReduceDifficulty() {
    // From 2 this gives 1; from 0 it gives max(-1, 0), which is 0.
    _difficultyIndex = std::max(_difficultyIndex - 1, 0);
}

} // namespace game
