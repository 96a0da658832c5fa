/*
 * Derives a slot's reward from its index, asking the use cases at each call and caching nothing.
 */
#include "game/features/minigames/pachinko/slots/PachinkoRewardModel.h"

#include "game/features/minigames/pachinko/PachinkoUseCases.h"

namespace game {

DESCRIBE(PachinkoRewardModel) {
    INJECT(_pachinkoUseCases);
}

PachinkoRewardModel::PachinkoRewardModel(int index) : _index(index) {}

std::string PachinkoRewardModel::Id() const {
    return std::to_string(_index);
}

bool PachinkoRewardModel::IsFailure() const {
    // Exactly 0 is a bomb; 0.5 would still be a prize.
    return Multiplier() == 0;
}

float PachinkoRewardModel::Multiplier() const {
    return _pachinkoUseCases->GetRewardForIndex(_index);
}

} // namespace game
