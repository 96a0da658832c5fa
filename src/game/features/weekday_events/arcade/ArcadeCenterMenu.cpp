/*
 * Runs the arcade menu, which shows either a card for each running minigame or one card for the
 * next, with a countdown. PreShow fetches a new model and refreshes, and everything after that
 * reads this model. The cards report their play button to the menu, which passes the id on to the
 * menu service.
 */
#include "game/features/weekday_events/arcade/ArcadeCenterMenu.h"

#include "engine/tween/Tween.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/weekday_events/arcade/ActiveMinigameWidgetUIModel.h"
#include "game/features/weekday_events/arcade/ArcadeCenterMenuUIService.h"
#include "game/features/weekday_events/arcade/ComingSoonMinigameWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(ArcadeCenterMenu) {
    INJECT(_menuService);
    FIELDS(_scrollView, _activeMinigameContent, _comingSoonContent, _nextMinigameTimeLeftLabel);
    PARTS(_infoButton, _minigamesButton, _backgroundPattern, _activeMinigameWidgetPool, _comingSoonMinigameWidget);
}

void ArcadeCenterMenu::Refresh() {
    // The list is fetched once and used for all the decisions below, since each call builds new
    // card models and could see other events.
    const List<Ref<IActiveMinigameWidgetUIModel>> minigames = _model->ActiveMinigames();
    _activeMinigameContent->SetActive(!minigames.IsEmpty());
    _comingSoonContent->SetActive(minigames.IsEmpty());
    // Called with an empty list too, so that cards from an earlier refresh go away and
    // HasActiveMinigame turns false.
    _activeMinigameWidgetPool->ShowWidgets(minigames);
    // A single card doesn't scroll; two or more do.
    _scrollView->SetIsVertical(minigames.Count() > 1);
    if (minigames.IsEmpty()) {
        ShowModel(*_comingSoonMinigameWidget, _model->ComingSoonModel());
        RefreshCountdown();
    }
}

bool ArcadeCenterMenu::HasActiveMinigame() const {
    return !_activeMinigameWidgetPool->Widgets().IsEmpty();
}

void ArcadeCenterMenu::PlayMinigame(const std::string& minigameId) {
    _menuService->PlayMinigame(minigameId);
}

void ArcadeCenterMenu::InitializeInternal() {
    MarketMenu::InitializeInternal();
    // Without this the cards would have no one to report their play button to.
    _activeMinigameWidgetPool->SetListener(this);
}

void ArcadeCenterMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    Listen(_infoButton->onClick, {UiSystem, &GalvoraUISystem::ShowMinigameGeneralInfoMenu});
    Listen(_minigamesButton->onClick, {UiSystem, &GalvoraUISystem::ShowMinigamesCollectionMenu});
}

void ArcadeCenterMenu::PreShow() {
    MarketMenu::PreShow();
    // Has to come before Refresh, which reads _model.
    _model = _menuService->GetMenuUIModel();
    Refresh();
    // Follows Refresh, so that the position applies to the new content.
    _scrollView->SetNormalizedPosition({0, 1});
}

void ArcadeCenterMenu::TickInternal(float deltaTime) {
    // Looks at the cards on screen rather than asking the model, which would create new card
    // models at each tick.
    if (!HasActiveMinigame()) {
        RefreshCountdown();
    }
}

void ArcadeCenterMenu::RefreshCountdown() {
    _nextMinigameTimeLeftLabel->SetText(ToCountdown(_model->NextMinigameTimeLeft()));
}

Sequence GalvoraUISystem::ShowArcadeCenterMenu() {
    return ShowMenu(GetMenu<ArcadeCenterMenu>());
}

} // namespace game
