#pragma once

#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/ui/menus/Menu.h"

namespace game {

class GalvoraUISystem;
class IBallController;
class IMinigamesSystem;

/// How the pachinko's scene reaches the minigame. While none is played, nothing happens and all figures are 0.
class PachinkoUseCases : public virtual Object {
public:
    static void Describe(Type<PachinkoUseCases>& type);

    Ref<PachinkoMinigameController> GetPachinkoMinigameController() const;

    int GetCurrentInitialMultiplierIndex() const;
    int GetCurrentInitialMultiplier() const;
    int GetCurrentPoints() const;
    int GetPachinkoDifficulty() const;
    int GetPowerupCost() const;
    float GetRewardForIndex(int index) const;

    void TryPayment(const Action<>& onSuccess, const Action<>& onFail);
    void TryActivatePowerup(const Action<>& onSuccess, const Action<>& onFail);
    void TryReloadBalls();
    void SetInitialMultiplier(int index);
    /// The player cannot leave until its points have been counted, which is for the machine to say.
    void AddBall(IBallController& ball);
    void RemoveBallAndAddPoints(IBallController& ball);
    void ReleasePlayer() { _ballInPlay.reset(); }
    void AdvanceRound();
    void LevelCompletedProcess(bool victory);

    void AddPowerupListener(PachinkoMinigameController::PowerupListener& listener);
    void RemovePowerupListener(PachinkoMinigameController::PowerupListener& listener);
    void AddPauseListener(PachinkoMinigameController::PauseListener& listener);
    void RemovePauseListener(PachinkoMinigameController::PauseListener& listener);

private:
    Ref<PachinkoMinigameController> Game() const;

    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<GalvoraUISystem> _uiSystem;
    MenuHold _ballInPlay;
};

} // namespace game
