/*
 * Draws a random force setting for each accelerator beneath a board's node, so bumpers on the same
 * board can differ.
 */
#include "game/features/minigames/pachinko/board/BoardPhysicsService.h"

#include "game/features/minigames/pachinko/board/BoardsTemplatesService.h"
#include "game/features/minigames/pachinko/board/PachinkoObstacleAccelerator.h"

namespace game {

void BoardPhysicsService::ApplyBoardPhysics(const Ref<IBoardController>& board) {
    if (const auto root = board.As<BoardController>()) {
        for (const auto& accelerator :
             root->GetNode().GetComponentsInChildren<PachinkoObstacleAccelerator>(Inactive::Include)) {
            accelerator->SetForceLerpValue(Random::Value());
        }
    }
}

} // namespace game
