/*
 * Shows the list of minigames as a popup with one card each. Before the menu appears it fetches a
 * new model, hands the card models to a widget pool and resets the scroll position.
 */
#include "game/features/minigames/ui/MinigamesCollectionMenu.h"

#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(MinigameCollectionWidget) {
    FIELDS(_illustrationImage, _nameLabel, _descLabel);
}

void MinigameCollectionWidget::RefreshInternal() {
    _illustrationImage->SetSprite(_model->Illustration());
    _nameLabel->SetText(_model->Name());
    _descLabel->SetText(_model->Description());
}

REGISTER(MinigameCollectionWidgetPool);

DESCRIBE(MinigamesCollectionMenu) {
    INJECT(_menuService);
    FIELDS(_scrollRect);
    PARTS(_minigameCollectionWidgetPool);
}

void MinigamesCollectionMenu::Refresh() {
    // Reads the model without a check, so PreShow has to have run first.
    _minigameCollectionWidgetPool->ShowWidgets(_model->MinigameCollectionModels());
    // Set on every refresh, so the menu does not open where the player last left the list.
    _scrollRect->SetVerticalNormalizedPosition(1);
}

void MinigamesCollectionMenu::PreShow() {
    PopupMenu::PreShow();
    // Fetched at each showing, so the cards follow the minigame table as it is then.
    _model = _menuService->GetMenuUIModel();
    Refresh();
}

void GalvoraUISystem::ShowMinigamesCollectionMenu() {
    ShowMenu(GetMenu<MinigamesCollectionMenu>());
}

} // namespace game
