/*
 * Combines the live state of six injected systems and the static WaitingService into two yes-or-no
 * answers, storing nothing, so each call reflects only its own moment.
 */
#include "game/boot/park/ParkActivity.h"

#include "game/boot/park/GameplaySystem.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(ParkActivity) {
    INJECT(_uiSystem, _gameplaySystem, _inAppPurchaseAdapter, _marketSystem, _tutorialSystem, _uiNavigationSystem);
}

bool ParkActivity::IsIdle() const {
    // The two are not opposites: with a menu open and nothing playing, both methods return false.
    return !IsBusy() && !_uiSystem->HasMenuVisible();
}

bool ParkActivity::IsBusy() const {
    // A park that is not running counts as busy, and the later checks are then skipped.
    return !_gameplaySystem->IsRunning() || _gameplaySystem->IsTravelling() ||
           _gameplaySystem->IsEvolutionAnimationActive() || _gameplaySystem->IsGachaAnimationActive() ||
           _marketSystem->IsBuildAnimationOn() || _tutorialSystem->IsAnyTutorialRunning() ||
           _uiNavigationSystem->IsNavigationOngoing() || !_uiSystem->IsMainMenuEnabled() ||
           _uiSystem->IsMenuTransitioning() || WaitingService::IsWaiting() || _inAppPurchaseAdapter->IsPurchasing();
}

} // namespace game
