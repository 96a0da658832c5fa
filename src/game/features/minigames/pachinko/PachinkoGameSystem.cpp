#include "game/features/minigames/pachinko/PachinkoGameSystem.h"

#include "game/features/minigames/pachinko/PachinkoGameServices.h"
#include "game/features/minigames/pachinko/slots/RewardViewsManager.h"

namespace game {

DESCRIBE(PachinkoGameSystem) {
    INJECT(_uiService, _boardService, _rewardsService, _controlService, _rewardViewsManager);
}

void PachinkoGameSystem::Initialize() {
    if (std::exchange(_isInitialized, true)) {
        return;
    }
    _uiService->Initialize();
    _boardService->Initialize();
    _rewardsService->Initialize();
    _controlService->Initialize();
    _rewardViewsManager->Initialize();
}

void PachinkoGameSystem::Dispose() {
    if (!std::exchange(_isInitialized, false)) {
        return;
    }
    _rewardsService->Dispose();
    _controlService->Dispose();
    _boardService->Dispose();
    _uiService->Dispose();
    _rewardViewsManager->Dispose();
}

void PachinkoGameSystem::OnUpdate() {
    if (_isPlaying) {
        _controlService->Tick(Time::DeltaTime());
        _uiService->Tick(Time::DeltaTime());
    }
}

DESCRIBE(PachinkoGameInstaller) {
    FIELDS(_gameSystem);
}

void PachinkoGameInstaller::InstallBindings(Container& container) {
    container.BindInstance(_gameSystem);
    container.Bind<IPachinkoGameRewardsService>().To<PachinkoGameRewardsService>();
    container.Bind<IPachinkoGameUIService>().To<PachinkoGameUIService>();
    container.Bind<IPachinkoBoardService>().To<PachinkoBoardService>();
    container.Bind<IPachinkoControlSystem>().To<PachinkoControlSystem>();
}

} // namespace game
