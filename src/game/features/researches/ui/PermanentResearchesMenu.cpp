#include "game/features/researches/ui/PermanentResearchesMenu.h"

#include "game/features/researches/ui/PermanentResearchesMenuController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowPermanentUpgradesMenu() {
    ShowMenu(GetMenu<PermanentResearchesMenu>());
}

DESCRIBE(PermanentResearchesMenu) {
    FIELDS(_controller);
}

void PermanentResearchesMenu::PreShow() {
    MarketMenu::PreShow();
    _controller->RebuildWidgets();
    _controller->RefreshWidgets();
}

} // namespace game
