/*
 * Passes changes of the prestige on to those that show or count them, and holds no state of its
 * own.
 */
#include "game/features/prestige/PrestigeEventsEmitter.h"

#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/hud/MainMenu.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(PrestigeEventsEmitter) {
    INJECT(_rotatingEvents, _uiSystem);
}

void PrestigeEventsEmitter::OnPrestigePointsAdded(double points) {
    // Without a ranking the points are simply not reported there, and the button is still
    // refreshed.
    if (const Ref<IFakeRankingController> ranking = _rotatingEvents->rankingController()) {
        ranking->AddPoints(points);
    }
    _uiSystem->GetMainMenu().RefreshPrestigeButton();
}

void PrestigeEventsEmitter::OnPrestigePointsProgressRefreshed() {
    // Progress changes no points, so the ranking is left alone.
    _uiSystem->RefreshStellarPrestigeMenu();
    _uiSystem->GetMainMenu().RefreshPrestigeButton();
}

} // namespace game
