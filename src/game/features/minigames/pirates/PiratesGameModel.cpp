/*
 * Looks up the data of the current level and asks the payment service about keys on each call, so
 * neither answer goes stale when the level or the keys change.
 */
#include "game/features/minigames/pirates/PiratesGameModel.h"

#include "game/features/minigames/pirates/PiratesActionsPaymentService.h"

namespace game {

DESCRIBE(PiratesGameModel) {
    INJECT(_paymentService);
}

PiratesGameModel::PiratesGameModel(std::string minigameId, Ref<IPiratesStaticModel> staticModel)
    : _minigameId(std::move(minigameId)), _staticModel(std::move(staticModel)) {}

Ref<IPiratesStaticModel> PiratesGameModel::StaticModel() const {
    return _staticModel;
}

Ref<IPiratesLevelGameStaticModel> PiratesGameModel::CurrentLevelGameStaticModel() const {
    // Follows the public level field; callers such as CreateChests allow for a null answer.
    return _staticModel->GetStaticLevelInfo(level);
}

bool PiratesGameModel::HasKeys() const {
    return _paymentService->HasKeys(_minigameId);
}

} // namespace game
