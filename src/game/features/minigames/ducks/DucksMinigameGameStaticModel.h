#pragma once

#include "game/features/minigames/ducks/IDucksStaticModel.h"

namespace game {

/// The scoring of the ducks minigame.
class DucksMinigameGameStaticModel : public IDucksStaticModel {
public:
    static void Describe(Type<DucksMinigameGameStaticModel>& type);

    const List<float>& PointsPerSlotSuccess() const override { return points_per_slot_success; }

    Array<float> points_per_slot_success;
};

} // namespace game
