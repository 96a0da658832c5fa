/*
 * Routes each ball event to the parts that must react. A drop reaches the menu and the use cases,
 * a stuck or looping ball goes back to the control system for another drop, and a reward settles
 * the points before the ball is removed.
 */
#include "game/features/minigames/pachinko/balls/ControlEventsEmitter.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/balls/BallController.h"
#include "game/features/minigames/pachinko/balls/ControlSystem.h"
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"

namespace game {

DESCRIBE(ControlEventsEmitter) {
    INJECT(_uiSystem, _controlSystem, _pachinkoUseCases);
}

void ControlEventsEmitter::OnBallDrop(IBallController& ball) {
    _uiSystem->PlayDropAnimations();
    _pachinkoUseCases->AddBall(ball);
}

void ControlEventsEmitter::OnBallStuck(IBallController& ball) {
    Debug::Log("#PACHINKO# Ball stuck. Reseting round.");
    _controlSystem->ResetBallAndTimer(ball);
}

void ControlEventsEmitter::OnBallLoop(IBallController& ball) {
    Debug::Log("#PACHINKO# Max round time reached. Reseting round.");
    _controlSystem->ResetBallAndTimer(ball);
}

void ControlEventsEmitter::OnBallReward(IBallController& ball) {
    Debug::Log("#PACHINKO# Ball fell into a reward.");
    // The points are settled while the ball is still in play, before it is queued for its return
    // to the pool.
    _pachinkoUseCases->RemoveBallAndAddPoints(ball);
    _controlSystem->RemoveBall(ball);
}

} // namespace game
