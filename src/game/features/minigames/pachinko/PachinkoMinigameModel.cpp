#include "game/features/minigames/pachinko/PachinkoMinigameModel.h"

#include "game/features/minigames/pachinko/balls/BallController.h"

namespace game {

int PachinkoMinigameModel::Points() const {
    int sum = points;
    for (const Weak<IBallController>& ball : balls) {
        sum += ball ? ball->GetPoints() : 0;
    }
    return sum;
}

} // namespace game
