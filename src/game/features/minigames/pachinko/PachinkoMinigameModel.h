#pragma once

#include "game/features/minigames/MinigameModel.h"

namespace game {

class IBallController;

/// The level that is being played: the balls in the air and the points of those that have settled.
class PachinkoMinigameModel : public MinigameModel {
public:
    using MinigameModel::MinigameModel;

    /// With those that the falling balls carry.
    int Points() const;
    int TicketsInTheAir() const;

    int InitialMultiplierIndex = 0;
    int InitialMultiplier = 1; ///< Of a drop's cost.
    bool IsPowerupActive = false;
    bool isPowerupUnused = false; ///< No ball has fallen with it yet.
    int points = 0;
    Map<Ref<IBallController>, int> balls; ///< With the tickets that each has cost.
};

} // namespace game
