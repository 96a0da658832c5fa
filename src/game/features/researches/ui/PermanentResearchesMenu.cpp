/*
 * Opens the menu of permanent researches and makes its rows ready each time, before it is shown.
 */
#include "game/features/researches/ui/PermanentResearchesMenu.h"

#include "engine/ui/controls/ScrollRect.h"
#include "game/features/researches/ui/PermanentResearchesMenuController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

void GalvoraUISystem::ShowPermanentUpgradesMenu() {
    ShowMenu(GetMenu<PermanentResearchesMenu>());
}

DESCRIBE(PermanentResearchesMenu) {
    FIELDS(_controller, _list);
}

void PermanentResearchesMenu::PreShow() {
    MarketMenu::PreShow();
    // The rows get their models here, and the refresh after it reads them, so the two calls cannot
    // change places.
    _controller->RebuildWidgets();
    _controller->RefreshWidgets();
    _list->SetVerticalNormalizedPosition(1);
}

} // namespace game
