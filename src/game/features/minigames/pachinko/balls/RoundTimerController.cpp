/*
 * Adds up the time of one fall while it is running and compares it with a limit read once in
 * Initialize.
 */
#include "game/features/minigames/pachinko/balls/RoundTimerController.h"

#include "game/features/minigames/pachinko/balls/ControlConfigurationService.h"

namespace game {

DESCRIBE(RoundTimerController) {
    INJECT(_configurationService);
}

void RoundTimerController::Initialize() {
    _maxRoundTime = _configurationService->GetRoundMaxTime();
}

void RoundTimerController::Tick(float deltaTime) {
    _currentTime += _isRunning ? deltaTime : 0;
}

bool RoundTimerController::Check() const {
    // Reaching the limit exactly counts: with a limit of 30, the check holds from 30 on.
    return _maxRoundTime <= _currentTime;
}

} // namespace game
