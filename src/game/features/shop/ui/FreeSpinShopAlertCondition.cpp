/*
 * Decides whether the free box earns a badge. The island picks which box is asked about, and the
 * tutorial is checked first, so the video state is not queried before that tutorial is completed.
 */
#include "game/features/shop/ui/FreeSpinShopAlertCondition.h"

#include "game/features/offers/super_video/VideoDailyCounterSpinUseCases.h"
#include "game/features/tutorials/ETutorial.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(FreeSpinShopAlertCondition) {
    INJECT(_marketSystem, _tutorialSystem, _spinUseCases);
}

bool FreeSpinShopAlertCondition::ShouldBadgeBeVisible() {
    const char* spinId = _marketSystem->IsCurrentIslandEventIsland() ? "EVENT_BASIC_MANAGER_BOX" : "BASIC_MANAGER_BOX";
    return _tutorialSystem->IsCompleted(ETutorial::ManagerV4Reward) && _spinUseCases->IsSpinVideoEnabled(spinId);
}

} // namespace game
