/*
 * Turns a static model into a controller that is ready for use. CreateOfKind compares the model's
 * id with the known templates and builds the matching model and controller, and Create then
 * initialises the result. The kinds differ in their extra data: the ducks' scoring comes from the
 * game's tables and the pirates' static model from a repository, while pachinko is given none
 * here. A new kind needs a branch of its own in CreateOfKind.
 */
#include "game/features/minigames/MinigamesControllerFactory.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/MinigameModel.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/ducks/DucksMinigameController.h"
#include "game/features/minigames/ducks/DucksMinigameGameStaticModel.h"
#include "game/features/minigames/ducks/IDucksStaticModel.h"
#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/features/minigames/pachinko/PachinkoMinigameModel.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/minigames/pirates/PiratesRepository.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(MinigamesControllerFactory) {
    INJECT(_container, _staticModel, _piratesRepository);
}

Ref<IMinigameController> MinigamesControllerFactory::Create(const Ref<IMinigameStaticModel>& staticModel,
                                                            const std::string& uniqueId) const {
    const Ref<IMinigameController> minigame = CreateOfKind(staticModel, uniqueId);
    // An unknown kind comes back as null and is passed on, so callers have to check the result.
    if (minigame) {
        // Done here for all kinds, so no controller leaves the factory without it. The base
        // version creates the difficulty counter that later calls read.
        minigame->Initialize();
    }
    return minigame;
}

Ref<IMinigameController> MinigamesControllerFactory::CreateOfKind(const Ref<IMinigameStaticModel>& staticModel,
                                                                  const std::string& uniqueId) const {
    const std::string kind = staticModel->Id();
    if (kind == MinigamesConstants::DUCKS_ID) {
        // The scoring is the value at index 0 of the ducks' table, whatever the static model says;
        // further entries are not looked at.
        const Ref<IDucksStaticModel> scoring = ArrayUtils::SafeGet(_staticModel->ducksMinigame.Values(), 0);
        // The model is made with plain New, because its arguments carry all that it is given here.
        // The controller goes through the container.
        return _container->Create<DucksMinigameController>(New<DuckMinigameModel>(uniqueId, staticModel, scoring));
    }
    if (kind == MinigamesConstants::PIRATES_ID) {
        return _container->Create<PiratesMinigameController>(
            _container->Create<PiratesMinigameModel>(uniqueId, staticModel, _piratesRepository->GetStaticModel()));
    }
    if (kind == MinigamesConstants::PACHINKO_ID) {
        return _container->Create<PachinkoMinigameController>(
            _container->Create<PachinkoMinigameModel>(uniqueId, staticModel));
    }
    // Reached when no branch has matched. GENERAL ends up here too, as it has no controller.
    Debug::LogError("No controller defined for minigame id " + kind);
    return nullptr;
}

} // namespace game
