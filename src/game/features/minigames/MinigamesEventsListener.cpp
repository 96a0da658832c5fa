/*
 * Stops and restarts play around effects and claims by forwarding to whichever minigame is being
 * played; with none, pausing and resuming do nothing. Two holds on the menu can overlap: one spans
 * the flight of points, the other a claim. The claiming flag in the UI service decides which of
 * the two endings resumes play, so MinigamesUseCases sets it before it reports the start of a
 * claim.
 */
#include "game/features/minigames/MinigamesEventsListener.h"

#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigamesEventsEmitter.h"
#include "game/features/minigames/MinigamesUseCases.h"
#include "game/features/minigames/ui/MinigameMenu.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(MinigamesEventsListener) {
    INJECT(_minigamesSystem, _emitter, _uiService, _useCases, _uiSystem);
}

void MinigamesEventsListener::MinigameLevelCompleted(bool victory) {
    if (const Ref<IMinigameController> minigame = _minigamesSystem->PlayingMinigame()) {
        _emitter->OnMinigameLevelEnds(*minigame, victory);
    }
}

void MinigamesEventsListener::OnMinigameClaimRewardsStarted() {
    _claim = HoldMenu("a reward is claimed");
    Pause();
}

void MinigamesEventsListener::OnMinigameClaimRewardFinished(IWeekdayEventController& event,
                                                            const IWeekdayEventRewardStaticModel& reward) {
    // Cleared first, because points that land later resume play only if the flag is off.
    _uiService->SetIsClaimingReward(false);
    if (const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>()) {
        menu->Refresh();
        menu->RefreshProgressBar(!event.HasClaimedAllRewards(), false);
    }
    // If a further reward is due, _claim and the pause stay in place for the next claim.
    if (!_useCases->GetClaimableReward(false)) {
        FinishClaim();
    }
}

void MinigamesEventsListener::OnMinigameClaimRewardFailed() {
    _uiService->SetIsClaimingReward(false);
    FinishClaim();
}

void MinigamesEventsListener::OnMinigamePointsEffectStarted(double points) {
    _flyingPoints = HoldMenu("points fly");
    // Play stops at take-off when a reward is already due; otherwise it goes on while the points
    // fly.
    if (_useCases->GetClaimableReward(false)) {
        Pause();
    }
}

void MinigamesEventsListener::OnMinigamePointsEffectFinished() {
    _flyingPoints.reset();
    // During a claim the resume is left to its finish or failure.
    if (!_uiService->IsClaimingReward()) {
        FinishClaim();
    }
}

void MinigamesEventsListener::OnMinigameInfoMenuShown() {
    Pause();
}

void MinigamesEventsListener::OnMinigameInfoMenuClosed() {
    Resume();
}

void MinigamesEventsListener::Pause() {
    if (const Ref<IMinigameController> minigame = _minigamesSystem->PlayingMinigame()) {
        minigame->PauseMinigame();
    }
}

void MinigamesEventsListener::Resume() {
    if (const Ref<IMinigameController> minigame = _minigamesSystem->PlayingMinigame()) {
        minigame->ResumeMinigame();
    }
}

MenuHold MinigamesEventsListener::HoldMenu(const std::string& reason) const {
    return _uiSystem->GetMenu<MinigameMenu>().Hold(reason);
}

// Also runs after points that led to no claim, so _claim may be empty here.
void MinigamesEventsListener::FinishClaim() {
    _claim.reset();
    Resume();
}

} // namespace game
