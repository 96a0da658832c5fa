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
    MinigameMenu::SetAllowClose(*_uiSystem, false);
    Pause();
}

void MinigamesEventsListener::OnMinigameClaimRewardFinished(IWeekdayEventController& event,
                                                            const IWeekdayEventRewardStaticModel& reward) {
    _uiService->SetIsClaimingReward(false);
    if (const Ref<MinigameMenu> menu = _uiSystem->FindVisibleMenu<MinigameMenu>()) {
        menu->Refresh();
        menu->RefreshProgressBar(!event.HasClaimedAllRewards(), false);
    }
    if (!_useCases->GetClaimableReward(false)) {
        Release();
    }
}

void MinigamesEventsListener::OnMinigameClaimRewardFailed() {
    _uiService->SetIsClaimingReward(false);
    Release();
}

void MinigamesEventsListener::OnMinigamePointsEffectStarted(double points) {
    MinigameMenu::SetAllowClose(*_uiSystem, false);
    if (_useCases->GetClaimableReward(false)) {
        Pause();
    }
}

void MinigamesEventsListener::OnMinigamePointsEffectFinished() {
    if (!_uiService->IsClaimingReward()) {
        Release();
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

void MinigamesEventsListener::Release() {
    MinigameMenu::SetAllowClose(*_uiSystem, true);
    Resume();
}

} // namespace game
