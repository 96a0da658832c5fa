/*
 * Connects a minigame's frame to the systems behind it, mostly by passing calls on. Launching is
 * the path with several steps: the id is checked, the claiming flag is cleared, the UI service
 * loads the minigame, and a callback then claims a due reward or announces that the launch is
 * finished.
 */
#include "game/features/minigames/ui/MinigameMenuUIService.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/minigames/IMinigameController.h"
#include "game/features/minigames/IMinigamesSystem.h"
#include "game/features/minigames/MinigameMenuFinishLaunchEvent.h"
#include "game/features/minigames/MinigamesUseCases.h"
#include "game/features/minigames/ui/MinigameMenuUIModel.h"
#include "game/features/minigames/ui/MinigamesUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/features/weekday_events/WeekdayEventMinigameUseCases.h"
#include "game/ui/UIServices.h"
#include "platform/device/Preferences.h"

namespace game {

DESCRIBE(MinigameMenuUIService) {
    INJECT(_container, _uiService, _minigamesSystem, _useCases, _eventUseCases, _messageBus, _tutorialSystem);
}

bool MinigameMenuUIService::IsClaimingReward() const {
    return _uiService->IsClaimingReward();
}

Ref<IMinigameMenuUIModel> MinigameMenuUIService::GetMenuUIModel(const std::string& minigameId) const {
    return _container->Create<MinigameMenuUIModel>(_eventUseCases->GetWeekdayEventControllerForMinigame(minigameId));
}

void MinigameMenuUIService::LaunchMinigame(const std::string& minigameId, const Action<>& onMinigameLaunched) {
    // An id that is not among the current minigames ends here: nothing loads and the caller's
    // callback does not run.
    if (!_minigamesSystem->CurrentMinigames().Contains(minigameId)) {
        return;
    }
    // The id and the callback are captured by value, because loading goes on after this method has
    // returned and the caller's references may be gone.
    const auto onLoaded = [this, minigameId, onMinigameLaunched] {
        onMinigameLaunched();
        // The finish event goes out from here just when no reward was claimed.
        if (!_useCases->TryClaimRewardForPlayingMinigame()) {
            _messageBus->Notify(MinigameMenuFinishLaunchEvent{minigameId});
        }
    };
    // Cleared before loading starts, since TryClaimReward refuses to work while the flag is set.
    _uiService->SetIsClaimingReward(false);
    StartRoutine(*this, _uiService->LaunchMinigame(minigameId, {this, onLoaded}));
}

void MinigameMenuUIService::PreHideMinigame() {
    _uiService->PreHideMinigame();
}

void MinigameMenuUIService::CloseMinigame() {
    _uiService->CloseMinigame();
}

void MinigameMenuUIService::BuyPremiumBooster(const std::string& minigameId) {
    if (const Ref<IMinigameController> minigame = _minigamesSystem->CurrentMinigames().GetOr(minigameId)) {
        minigame->TryActivatePowerup({}, {});
    }
}

void MinigameMenuUIService::TryClaimReward() {
    if (!IsClaimingReward()) {
        _useCases->TryClaimRewardForPlayingMinigame();
    }
}

void MinigameMenuUIService::TryShowMinigameInfoMenu(const std::string& minigameId) {
    const std::string flag = "EVENT_INFO_SHOWN" + ToUpper(minigameId);
    // The flag is stored per minigame, so an id of "abc" uses the key "EVENT_INFO_SHOWNABC". A
    // running tutorial leaves it unset, and a later call can still show the rules.
    if (!platform::Preferences::GetBool(flag) && !_tutorialSystem->IsAnyTutorialRunning()) {
        platform::Preferences::SetBool(flag, true);
        _uiService->ShowInfo(minigameId);
    }
}

BIND_UI_SERVICE(IMinigameMenuUIService, MinigameMenuUIService);

} // namespace game
