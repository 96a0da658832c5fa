/*
 * Builds one reward model per slot view and hands each view its model, so that list position, view
 * index and the model's index argument agree.
 */
#include "game/features/minigames/pachinko/slots/RewardsTemplatesService.h"

#include "engine/render/models/Model.h"
#include "game/features/minigames/pachinko/slots/PachinkoRewardModel.h"
#include "game/features/minigames/pachinko/slots/RewardView.h"
#include "game/features/minigames/pachinko/slots/RewardViewsManager.h"

namespace game {

DESCRIBE(RewardsTemplatesService) {
    INJECT(_viewsManager, _container);
}

List<Ref<IPachinkoRewardModel>> RewardsTemplatesService::GenerateRewards() {
    List<Ref<IPachinkoRewardModel>> models;
    for (int index = 0; index < _viewsManager->GetRewardsAmount(); ++index) {
        // The list and the view get the same object; with three views the indices are 0, 1 and 2.
        _viewsManager->GetRewardView(index)->SetRewardModel(models.Add(_container->Create<PachinkoRewardModel>(index)));
    }
    return models;
}

} // namespace game
