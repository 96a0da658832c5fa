/*
 * Carries a slot's payout through to the menu, the effects and the end of the level.
 * OnRewardTriggered hands the model to the rewards system, which calls back into the prize or the
 * bomb handler. Both wait until no ball is active: a prize then plays the reward animation and
 * ends the level, while a bomb frees the player and tries to reload balls.
 */
#include "game/features/minigames/pachinko/slots/RewardsEventsEmitter.h"

#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/balls/ControlSystem.h"
#include "game/features/minigames/pachinko/slots/PachinkoRewardModel.h"
#include "game/features/minigames/pachinko/slots/RewardView.h"
#include "game/features/minigames/pachinko/slots/RewardViewsManager.h"
#include "game/features/minigames/pachinko/slots/RewardsSystem.h"
#include "game/features/minigames/pachinko/ui/MinigameModelUIService.h"
#include "game/features/minigames/pachinko/ui/PachinkoMainMenu.h"
#include "game/features/minigames/pachinko/ui/PachinkoUISystem.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/tutorials/TutorialsController.h"

namespace game {

DESCRIBE(RewardsEventsEmitter) {
    INJECT(_controlSystem, _uiSystem, _rewardsSystem, _tutorialSystem, _viewsManager, _minigameModelUIService,
           _pachinkoUseCases, _minigamesListener);
}

void RewardsEventsEmitter::OnRewardTriggered(const Ref<IPachinkoRewardModel>& model) {
    _minigameModelUIService->SetSafeguardAsSpent();
    // The prize or bomb handler runs inside this call, so the tutorial event below comes after it.
    _rewardsSystem->SetRewardAsAchieved(model);
    if (_tutorialSystem->IsAnyTutorialRunning()) {
        _tutorialSystem->Controller()->SendEventToController(TutorialRewardEvent);
    }
}

void RewardsEventsEmitter::OnRewardPrizeObtained(const Ref<IPachinkoRewardModel>& model) {
    ShowPrizeFX(model->RewardIndex());
    _uiSystem->GetPachinkoMainMenu().RefreshRoundPointsAndPlayParticles();
    // While other balls are active the level stays open, and EndLevel runs only as the callback of
    // the animation.
    if (!_controlSystem->HasActiveBalls()) {
        _uiSystem->ShowRewardAnimation({this, &RewardsEventsEmitter::EndLevel});
    }
}

void RewardsEventsEmitter::OnRewardBombObtained(const Ref<IPachinkoRewardModel>& model) {
    ShowBombFX(model->RewardIndex());
    if (!_controlSystem->HasActiveBalls()) {
        FreeThePlayer();
        _pachinkoUseCases->TryReloadBalls();
    }
    // Comes last, so the menu is drawn after any reload.
    _uiSystem->GetPachinkoMainMenu().Refresh();
}

void RewardsEventsEmitter::ShowPrizeFX(int index) {
    // The manager returns null for an index without a slot, and the effect is then skipped.
    if (const Ref<RewardView> slot = _viewsManager->GetRewardView(index)) {
        slot->PlayPrizeFX();
    }
}

void RewardsEventsEmitter::ShowBombFX(int index) {
    if (const Ref<RewardView> slot = _viewsManager->GetRewardView(index)) {
        slot->PlayBombFX();
    }
}

void RewardsEventsEmitter::EndLevel() {
    if (_controlSystem->HasActiveBalls()) {
        return; // One was dropped during the animation, and takes the level on.
    }
    // Read before LevelCompletedProcess, so the choice below rests on the points as they stood
    // before the level was closed.
    const bool willPointsFly = _pachinkoUseCases->GetCurrentPoints() > 0;
    _pachinkoUseCases->LevelCompletedProcess(true);
    _pachinkoUseCases->ReleasePlayer();
    _uiSystem->GetPachinkoMainMenu().Refresh();
    // With no points there is no flight whose landing could report the finish, so it is reported
    // here.
    if (!willPointsFly) {
        FreeThePlayer();
    }
}

void RewardsEventsEmitter::FreeThePlayer() {
    _pachinkoUseCases->ReleasePlayer();
    _minigamesListener->OnMinigamePointsEffectFinished();
}

} // namespace game
