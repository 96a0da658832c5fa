/*
 * Holds the state of the level in play. The shots used are derived, not counted: five ducks with
 * three values left give two, and hits kept from earlier attempts are included.
 */
#include "game/features/minigames/ducks/DuckGameModel.h"

#include "game/features/minigames/ducks/IDucksStaticModel.h"

namespace game {

DuckGameModel::DuckGameModel(std::string minigameId, Ref<IDucksStaticModel> scoring)
    : StaticModel(std::move(scoring)), _minigameId(std::move(minigameId)) {}

Ref<DuckLineController> DuckGameModel::CurrentLine() const {
    return currentLine;
}

int DuckGameModel::BulletsUsed() const {
    return numberOfSlots - slotsValuesAvailable.Count();
}

} // namespace game
