/*
 * Shows how a weekday event ended: the event's id is stored first, then PreShow asks the service
 * for its model and fills in the text, the icons and one of two contents.
 */
#include "game/features/minigames/ui/MinigameFinishedMenu.h"

#include "engine/core/locale/Localization.h"
#include "engine/tween/Tween.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/ui/MinigamesFinishedUIService.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(MinigameFinishedMenu) {
    INJECT(_menuService);
    FIELDS(_completedDescLabel, _eventIcons, _completedContent, _timesUpContent);
}

// Does not call the base handler; hiding all menus takes its place.
void MinigameFinishedMenu::OnCloseButtonClicked() {
    UiSystem->HideAllMenus();
}

void MinigameFinishedMenu::PreShow() {
    PopupMenu::PreShow();
    const Ref<IMinigamesFinishedUIModel> model = _menuService->GetUIModel(_weekdayEventId);
    _completedDescLabel->SetText(Localization::GetFormatted("UI_MINIGAME_WIN_DESC", model->EventName()));
    for (const Ref<Image>& icon : _eventIcons) {
        icon->SetSprite(model->EventIcon());
    }
    // Both contents follow the same answer with opposite signs, so one is shown and the other
    // hidden.
    _completedContent->SetActive(model->IsEventCompleted());
    _timesUpContent->SetActive(!model->IsEventCompleted());
}

Sequence GalvoraUISystem::ShowMinigameFinishedMenu(const std::string& weekdayEventId) {
    // The id must be set before ShowMenu, because PreShow looks up the model by it.
    MinigameFinishedMenu& menu = GetMenu<MinigameFinishedMenu>();
    menu.SetData(weekdayEventId);
    return ShowMenu(menu);
}

} // namespace game
