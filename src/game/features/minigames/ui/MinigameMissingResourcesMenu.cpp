/*
 * Fills and runs the popup that sells ticket packs. SetData stores the minigame's id, PreShow
 * turns it into a model, and Refresh copies that model into the widgets. After that each tick
 * renews the countdown alone, and a click on a pack goes through the listener to the menu service.
 */
#include "game/features/minigames/ui/MinigameMissingResourcesMenu.h"

#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/minigames/ui/MinigameMissingResourcesMenuUIService.h"
#include "game/features/minigames/ui/MinigameRankingListWidget.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(MinigameMissingResourcesMenu) {
    INJECT(_menuService);
    FIELDS(_timeLeftLabel, _minigameImage);
    PARTS(_inGameShopWidgetsPool, _rankingListWidget);
}

void MinigameMissingResourcesMenu::Refresh() {
    _inGameShopWidgetsPool->ShowWidgets(_model->InGameResourceModels());
    _rankingListWidget->GetNode().SetActive(_model->HasRanking());
    // The ranking model is requested just when there is a ranking to show; otherwise the widget
    // stays hidden with its old data.
    if (_model->HasRanking()) {
        _rankingListWidget->SetData(_model->RankingList());
        _rankingListWidget->Refresh();
    }
    _minigameImage->SetSprite(_model->MinigameIcon());
    RefreshTimeLeft();
}

void MinigameMissingResourcesMenu::OnBuyButtonClicked(const std::string& inGameId) {
    _menuService->PurchaseInGame(inGameId);
}

void MinigameMissingResourcesMenu::InitializeInternal() {
    PopupMenu::InitializeInternal();
    // Without this the pack widgets would have no route to OnBuyButtonClicked.
    _inGameShopWidgetsPool->SetListener(this);
}

void MinigameMissingResourcesMenu::PreShow() {
    PopupMenu::PreShow();
    _model = _menuService->GetMenuUIModel(_minigameId);
    Refresh();
}

void MinigameMissingResourcesMenu::TickInternal(float deltaTime) {
    RefreshTimeLeft();
}

void MinigameMissingResourcesMenu::RefreshTimeLeft() {
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));
}

void GalvoraUISystem::ShowMinigameMissingResourcesMenu(const std::string& minigameId) {
    MinigameMissingResourcesMenu& menu = GetMenu<MinigameMissingResourcesMenu>();
    // The id must be set before ShowMenu, because PreShow builds the model from it.
    menu.SetData(minigameId);
    ShowMenu(menu);
}

} // namespace game
