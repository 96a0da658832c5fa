/*
 * Starts, ticks and stops the scene's modules, and binds the services it reaches them through. Two
 * independent flags steer it: _isInitialized pairs Initialize with Dispose, while _isPlaying only
 * lets the ticks through. The installer binds the component from its own field, so those who
 * inject the game system share the one in the scene.
 */
#include "game/features/minigames/pachinko/PachinkoGameSystem.h"

#include "game/features/minigames/pachinko/balls/PachinkoControlSystem.h"
#include "game/features/minigames/pachinko/board/PachinkoBoardService.h"
#include "game/features/minigames/pachinko/slots/PachinkoGameRewardsService.h"
#include "game/features/minigames/pachinko/slots/RewardViewsManager.h"
#include "game/features/minigames/pachinko/ui/PachinkoGameUIService.h"

namespace game {

DESCRIBE(PachinkoGameSystem) {
    INJECT(_uiService, _boardService, _rewardsService, _controlService, _rewardViewsManager);
}

void PachinkoGameSystem::Initialize() {
    // The flag is set before the modules start, so a call that comes back here from one of them
    // returns at once.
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
    // Clearing the flag also allows a later Initialize to start the modules again.
    if (!std::exchange(_isInitialized, false)) {
        return;
    }
    // This is not the starting order reversed: the rewards service goes first and the reward views
    // last.
    _rewardsService->Dispose();
    _controlService->Dispose();
    _boardService->Dispose();
    _uiService->Dispose();
    _rewardViewsManager->Dispose();
}

void PachinkoGameSystem::Tick(float deltaTime) {
    // _isInitialized isn't consulted, so StartGame belongs after Initialize, and Pause before
    // Dispose.
    if (_isPlaying) {
        _controlService->Tick(deltaTime);
        _uiService->Tick(deltaTime);
    }
}

DESCRIBE(PachinkoGameInstaller) {
    FIELDS(_gameSystem);
}

namespace {

struct PachinkoGameDomainInstaller {
    static void InstallBindings(Container& container, const Ref<PachinkoGameSystem>& gameSystem) {
        container.BindInstance(gameSystem);
    }
};

struct PachinkoGameServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IPachinkoGameRewardsService>().To<PachinkoGameRewardsService>();
        container.Bind<IPachinkoGameUIService>().To<PachinkoGameUIService>();
        container.Bind<IPachinkoBoardService>().To<PachinkoBoardService>();
        container.Bind<IPachinkoControlSystem>().To<PachinkoControlSystem>();
    }
};

} // namespace

void PachinkoGameInstaller::InstallBindings(Container& container) {
    PachinkoGameDomainInstaller::InstallBindings(container, _gameSystem);
    container.Install<PachinkoGameServicesInstaller>();
}

} // namespace game
