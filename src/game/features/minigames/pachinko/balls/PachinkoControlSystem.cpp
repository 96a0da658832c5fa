/*
 * Forwards the start, the tick and the end of the ball simulation to the control system, adding no
 * state or logic of its own.
 */
#include "game/features/minigames/pachinko/balls/PachinkoControlSystem.h"

#include "game/features/minigames/pachinko/balls/ControlSystem.h"

namespace game {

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

} // namespace game
