/*
 * Shows one page out of those placed under the menu, the one whose id matches the id it was given;
 * the pages are gathered at initialization and switched at each showing.
 */
#include "game/features/minigames/ui/MinigameInfoMenu.h"

#include "engine/tween/Tween.h"
#include "game/features/minigames/MinigamesConstants.h"
#include "game/features/minigames/MinigamesEventsListener.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(MinigameInfoMenuContent) {
    FIELDS(id);
}

DESCRIBE(MinigameInfoMenu) {
    INJECT(_eventsListener);
}

void MinigameInfoMenu::Refresh() {
    // An id that matches no page leaves them all hidden.
    for (const Ref<MinigameInfoMenuContent>& content : _gameContents) {
        content->GetNode().SetActive(content->id == _minigameId);
    }
}

void MinigameInfoMenu::OnCloseButtonClicked() {
    PopupMenu::OnCloseButtonClicked();
    // The listener hears of it after the base class has handled the click.
    _eventsListener->OnMinigameInfoMenuClosed();
}

void MinigameInfoMenu::InitializeInternal() {
    PopupMenu::InitializeInternal();
    // Inactive pages are included, since Refresh must reach those it has to switch on.
    _gameContents = GetNode().GetComponentsInChildren<MinigameInfoMenuContent>(Inactive::Include);
}

void MinigameInfoMenu::PreShow() {
    PopupMenu::PreShow();
    Refresh();
}

Sequence GalvoraUISystem::ShowMinigameInfoMenu(const std::string& minigameId) {
    MinigameInfoMenu& menu = GetMenu<MinigameInfoMenu>();
    menu.SetData(minigameId);
    return ShowMenu(menu);
}

Sequence GalvoraUISystem::ShowMinigameGeneralInfoMenu() {
    return ShowMinigameInfoMenu(MinigamesConstants::GENERAL_ID);
}

} // namespace game
