/*
 * Wraps the rows of the level table in level models and gathers them into one static model, built
 * anew on each call.
 */
#include "game/features/minigames/pirates/PiratesRepository.h"

#include "game/features/minigames/pirates/PiratesMinigameGameStaticModel.h"
#include "game/features/minigames/pirates/PiratesStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(PiratesRepository) {
    INJECT(_staticModel);
}

Ref<IPiratesStaticModel> PiratesRepository::GetStaticModel() const {
    return New<PiratesStaticModel>(GetChestLevelStaticModels());
}

List<Ref<IPiratesLevelGameStaticModel>> PiratesRepository::GetChestLevelStaticModels() const {
    List<Ref<IPiratesLevelGameStaticModel>> levels;
    // The list keeps the table's iteration order, and PiratesStaticModel finds a level by its
    // position, so level 1 must come first.
    for (const auto& [id, row] : _staticModel->piratesMinigame) {
        levels.Add(New<PiratesLevelGameStaticModel>(row));
    }
    return levels;
}

} // namespace game
