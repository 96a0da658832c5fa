// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

void GalvoraUISystem::ShowQuestRotatingEventProgressMenu(eSubmenuType submenuType) {}

void GalvoraUISystem::ShowQuestRotatingEventHubMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventInfoMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventVipOfferMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventVipOfferMiniMenu() {}

// There is no menu whose closing could call onHide later, so it runs here, before the method
// returns. Without this call, a caller that continues its own flow from onHide would wait forever.
// Callers must be ready for it to run inside their call.
void GalvoraUISystem::ShowNewQuestRotatingEventMenu(const Action<>& onHide) {
    onHide();
}

void GalvoraUISystem::ShowRotatingEventScoreboardMenu() {}

void GalvoraUISystem::TryShowFinishRotatingEventMenu() {}

void GalvoraUISystem::ShowQuestRotatingEventEndPopup() {}

void PopupsSystem::ShowQuestRotatingEventEntryPopup() {}

void PopupsSystem::ShowQuestRotatingEventEndPopup() {}

void GalvoraUISystem::RefreshEventRideBanner() {}

} // namespace game
