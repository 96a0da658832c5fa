/*
 * Passes each call straight on to the pachinko's UI system, so callers that hold only the
 * interface can start, tick and stop the menus.
 */
#include "game/features/minigames/pachinko/ui/PachinkoGameUIService.h"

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
    // `onFinished` goes on untouched, so when it is called is up to the UI system.
    _uiSystem->HideMainMenu(onFinished);
}

} // namespace game
