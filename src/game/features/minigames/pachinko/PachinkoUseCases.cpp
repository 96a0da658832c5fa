/*
 * Passes calls from the pachinko scene on to the controller of the minigame being played. Each
 * call looks the controller up anew through Game(), so nothing here goes stale when the minigame
 * changes. Without a pachinko game, queries return a fallback, requests with callbacks report
 * failure and the other calls that need the controller do nothing. The only state kept here is the
 * menu hold that AddBall takes and ReleasePlayer drops.
 */
#include "game/features/minigames/pachinko/PachinkoUseCases.h"

#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/pachinko/PachinkoMinigameModel.h"
#include "game/features/minigames/pachinko/balls/BallController.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PachinkoUseCases) {
    INJECT(_minigamesSystem, _uiSystem);
}

// The cast leaves the result empty when another kind of minigame is being played, which callers
// treat like no game at all.
Ref<PachinkoMinigameController> PachinkoUseCases::GetPachinkoMinigameController() const {
    return _minigamesSystem->PlayingMinigame().As<PachinkoMinigameController>();
}

int PachinkoUseCases::GetCurrentInitialMultiplierIndex() const {
    return Game() ? Game()->PachinkoModel().InitialMultiplierIndex : 0;
}

int PachinkoUseCases::GetCurrentInitialMultiplier() const {
    return Game() ? Game()->PachinkoModel().InitialMultiplier : 0;
}

int PachinkoUseCases::GetCurrentPoints() const {
    return Game() ? Game()->GetCurrentPoints() : 0;
}

int PachinkoUseCases::GetPachinkoDifficulty() const {
    return Game() ? Game()->DifficultySubController().DifficultyIndex() : 0;
}

// Falls back to the same constant that the controller returns when no power-up is for sale, so
// callers have one case to handle.
int PachinkoUseCases::GetPowerupCost() const {
    return Game() ? Game()->GetPowerupCost() : MinigamesConstants::NoPowerupCost;
}

float PachinkoUseCases::GetRewardForIndex(int index) const {
    return Game() ? Game()->GetRewardForIndex(index) : 0;
}

void PachinkoUseCases::TryPayment(const Action<>& onSuccess, const Action<>& onFail) {
    // The failure callback still runs without a game, so a caller waiting for an answer gets one.
    Game() ? Game()->TryPayment(onSuccess, onFail) : onFail();
}

void PachinkoUseCases::TryActivatePowerup(const Action<>& onSuccess, const Action<>& onFail) {
    Game() ? Game()->TryActivatePowerup(onSuccess, onFail) : onFail();
}

void PachinkoUseCases::TryReloadBalls() {
    if (Game()) {
        Game()->TryReloadBalls();
    }
}

void PachinkoUseCases::SetInitialMultiplier(int index) {
    if (Game()) {
        // Not forced, so the player's choice has no effect while the power-up is active.
        Game()->SetInitialMultiplier(index, false);
    }
}

void PachinkoUseCases::AddBall(IBallController& ball) {
    if (Game()) {
        // The new hold is taken before the assignment replaces the old one, so dropping another
        // ball leaves no gap in which the menu is free.
        _ballInPlay = _uiSystem->GetMenu<MinigameMenu>().Hold("a ball is in play");
        Game()->AddBall(ball);
    }
}

void PachinkoUseCases::RemoveBallAndAddPoints(IBallController& ball) {
    if (Game()) {
        Game()->RemoveBallAndAddPoints(ball);
        // The ball's points are read again here, so they must not be reset before this call.
        Game()->SendTicketUsedAnalytics(static_cast<float>(ball.GetPoints()));
    }
}

void PachinkoUseCases::AdvanceRound() {
    if (Game()) {
        Game()->AdvanceRound();
    }
}

void PachinkoUseCases::LevelCompletedProcess(bool victory) {
    if (Game()) {
        Game()->LevelCompletedProcess(victory);
    }
}

// Without a game the listener is dropped and not remembered, so register only once the pachinko is
// being played.
void PachinkoUseCases::AddPowerupListener(PachinkoMinigameController::PowerupListener& listener) {
    if (Game()) {
        Game()->AddPowerupListener(listener);
    }
}

void PachinkoUseCases::RemovePowerupListener(PachinkoMinigameController::PowerupListener& listener) {
    if (Game()) {
        Game()->RemovePowerupListener(listener);
    }
}

void PachinkoUseCases::AddPauseListener(PachinkoMinigameController::PauseListener& listener) {
    if (Game()) {
        Game()->AddPauseListener(listener);
    }
}

void PachinkoUseCases::RemovePauseListener(PachinkoMinigameController::PauseListener& listener) {
    if (Game()) {
        Game()->RemovePauseListener(listener);
    }
}

Ref<PachinkoMinigameController> PachinkoUseCases::Game() const {
    return GetPachinkoMinigameController();
}

} // namespace game
