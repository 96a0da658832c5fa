/*
 * Looks up a minigame's record in the static tables and wraps it in a model.
 */
#include "game/features/minigames/MinigamesStaticModelsRepository.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/MinigameGameStaticModel.h"
#include "game/features/minigames/MinigameModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(MinigamesStaticModelsRepository) {
    INJECT(_staticModel);
}

Ref<IMinigameStaticModel> MinigamesStaticModelsRepository::GetStaticModel(const std::string& minigameId) const {
    const Ref<MinigameGameStaticModel> record = _staticModel->minigames.GetOr(minigameId);
    if (!record) {
        Debug::LogError("STATIC MODEL for " + minigameId + " not found!");
        return nullptr;
    }
    // A new wrapper is made for each call, so two lookups of one id give distinct objects; compare
    // their ids.
    return New<MinigameStaticModel>(record);
}

} // namespace game
