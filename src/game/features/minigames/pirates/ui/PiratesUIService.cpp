/*
 * Turns the running pirates game into the figures that the panel shows. Points still held in the
 * resources cache are taken off, so the labels catch up only as the cache gives them up. The model
 * asks the game anew on each call, and the service creates one only while the pirates are being
 * played.
 */
#include "game/features/minigames/pirates/ui/PiratesUIService.h"

#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/pirates/PiratesConstants.h"
#include "game/features/minigames/pirates/PiratesGameController.h"
#include "game/features/minigames/pirates/PiratesMinigameController.h"
#include "game/features/minigames/pirates/ui/MapWidgetUIModel.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"

namespace game {

DESCRIBE(WithdrawWidgetUIModel) {
    INJECT(_resourcesCache);
}

WithdrawWidgetUIModel::WithdrawWidgetUIModel(PiratesGameController& game) : _game(game) {}

// With 50 points in the run and 20 still cached this gives 30. The floor covers a cache that holds
// more than the run does: 0 points with 20 cached gives 0, not -20.
int WithdrawWidgetUIModel::RiskPoints() const {
    return std::max(
        ToInt(_game->Model().Points() - _resourcesCache->GetCachedAmount(PiratesConstants::PIRATES_PROGRESS)), 0);
}

int WithdrawWidgetUIModel::SafePoints() const {
    return ToInt(_game->Model().LastGoalCheckPoints() -
                 _resourcesCache->GetCachedAmount(PiratesConstants::PIRATES_SAFE_PROGRESS));
}

int WithdrawWidgetUIModel::Level() const {
    return _game->Model().Level();
}

int WithdrawWidgetUIModel::Round() const {
    return Level();
}

// Both conditions must hold, so the first level never allows a withdrawal, even when a chest can
// be opened.
bool WithdrawWidgetUIModel::CanWithdraw() const {
    return _game->CanOpenChest() && Level() > 1;
}

Ref<IMapWidgetUIModel> WithdrawWidgetUIModel::MapModel() const {
    return New<MapWidgetUIModel>(_game->Model());
}

DESCRIBE(PiratesUIService) {
    INJECT(_container, _minigamesSystem);
}

Ref<IWithdrawWidgetUIModel> PiratesUIService::GetWithdrawModel() const {
    const auto pirates = _minigamesSystem->PlayingMinigame().As<PiratesMinigameController>();
    return pirates ? _container->Create<WithdrawWidgetUIModel>(*pirates->PiratesGame()) : nullptr;
}

} // namespace game
