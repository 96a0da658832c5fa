/*
 * Reduces the state of menus, animations, purchases, navigation and the park to yes-or-no answers,
 * from which concrete conditions build their own. The checks are layered: the basic requirements
 * add a main menu, no open menu and no inauguration to the idle check, which itself counts a
 * pending reload as busy. Answers are read from the injected systems at each call and not cached.
 */
#include "game/features/tutorials/conditions/TutorialConditions.h"

#include "game/boot/park/GameplaySystem.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/world_map/ui/WorldMapMenuUIService.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/waiting/WaitingService.h"

namespace game {

DESCRIBE(TutorialConditions) {
    INJECT(_tutorialSystem, _gameplaySystem, _marketSystem, _uiSystem, _inAppPurchaseAdapter, _uiNavigationSystem,
           _worldMapUIService);
}

bool TutorialConditions::CheckBasicTutorialRequirements() const {
    return _uiSystem->IsMainMenuEnabled() && !_uiSystem->CurrentMenu() && IsIdle() && !IsAnimatingInauguration();
}

// An inauguration is not tested here, so a caller that uses this check alone has to ask about it
// separately.
bool TutorialConditions::IsIdle() const {
    return !_gameplaySystem->IsGachaAnimationActive() && !IsAnyTutorialPlaying() &&
           !_marketSystem->IsBuildAnimationOn() && !_gameplaySystem->IsEvolutionAnimationActive() &&
           !_inAppPurchaseAdapter->IsPurchasing() && !WaitingService::IsWaiting() &&
           !_uiNavigationSystem->IsNavigationOngoing() && !IsAboutToReload();
}

bool TutorialConditions::IsAnimatingInauguration() const {
    return _worldMapUIService->IsAnimatingInauguration();
}

/// An evolution or a journey has been asked for, and the main loop has yet to notice.
bool TutorialConditions::IsAboutToReload() const {
    const MarketModel& park = *_marketSystem->Model();
    // With "main" as the current island and "water" as `islandToGo` this is true; it turns false
    // once the two agree.
    return park.currentIslandModel()->readyToEvolve || park.islandToGo != park.currentIslandId;
}

bool TutorialConditions::HasVisited(const std::string& islandId) const {
    // An island that has been reached but whose `lastTimeVisited` is still 0 does not count as
    // visited.
    return _marketSystem->HasReachedIsland(islandId) && _marketSystem->GetIslandModel(islandId)->lastTimeVisited > 0;
}

} // namespace game
