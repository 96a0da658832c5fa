/*
 * Passes calls on to the UI, board, control and rewards systems, one service to each. The services
 * keep no state of their own and check nothing, so calls arrive just as often and in the same
 * order as they were made. Protection against a repeated Initialize or Dispose therefore sits in
 * PachinkoGameSystem.
 */
#include "game/features/minigames/pachinko/PachinkoGameServices.h"

#include "game/features/minigames/pachinko/balls/ControlSystem.h"
#include "game/features/minigames/pachinko/board/BoardSystem.h"
#include "game/features/minigames/pachinko/slots/RewardsSystem.h"
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"
#include "game/ui/menus/Menu.h"

namespace game {

DESCRIBE(PachinkoGameUIService) {
    INJECT(_uiSystem);
}

void PachinkoGameUIService::Initialize() {
    _uiSystem->Initialize();
}

void PachinkoGameUIService::Dispose() {
    _uiSystem->Dispose();
}

void PachinkoGameUIService::Tick(float deltaTime) {
    _uiSystem->Tick(deltaTime);
}

void PachinkoGameUIService::ShowMainMenu() {
    _uiSystem->ShowMainMenu();
}

void PachinkoGameUIService::HideMainMenu(const Action<>& onFinished) {
    _uiSystem->HideMainMenu(onFinished);
}

DESCRIBE(PachinkoBoardService) {
    INJECT(_boardSystem);
}

void PachinkoBoardService::Initialize() {
    _boardSystem->Initialize();
}

void PachinkoBoardService::Dispose() {
    _boardSystem->Dispose();
}

void PachinkoBoardService::LoadBoard() {
    _boardSystem->LoadBoard();
}

// Only a forwarder like the others, in spite of its name: the work is done behind IControlSystem.
DESCRIBE(PachinkoControlSystem) {
    INJECT(_controlSystem);
}

void PachinkoControlSystem::Initialize() {
    _controlSystem->Initialize();
}

void PachinkoControlSystem::Dispose() {
    _controlSystem->Dispose();
}

void PachinkoControlSystem::Tick(float deltaTime) {
    _controlSystem->Tick(deltaTime);
}

DESCRIBE(PachinkoGameRewardsService) {
    INJECT(_rewardsSystem);
}

void PachinkoGameRewardsService::Initialize() {
    _rewardsSystem->Initialize();
}

void PachinkoGameRewardsService::Dispose() {
    _rewardsSystem->Dispose();
}

void PachinkoGameRewardsService::LoadRewards() {
    // The one call that changes its name on the way: to load the rewards is to generate the
    // current ones.
    _rewardsSystem->GenerateCurrentRewards();
}

} // namespace game
