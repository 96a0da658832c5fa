/*
 * Adds up the points and tickets of the balls in the air; an empty ball reference gives no points,
 * but its tickets still count.
 */
#include "game/features/minigames/pachinko/PachinkoMinigameModel.h"

#include "game/features/minigames/pachinko/balls/BallController.h"

namespace game {

int PachinkoMinigameModel::Points() const {
    int sum = points;
    for (const auto& [ball, tickets] : balls) {
        sum += ball ? ball->GetPoints() : 0;
    }
    return sum;
}

int PachinkoMinigameModel::TicketsInTheAir() const {
    int sum = 0;
    for (const auto& [ball, tickets] : balls) {
        sum += tickets;
    }
    return sum;
}

} // namespace game
