#include "game/features/rotating_events/ui/entry/NewQuestRotatingEventMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

REGISTER(NewQuestRotatingEventMenuUIModel);

Ref<Sprite> NewQuestRotatingEventMenuUIModel::Icon() const {
    return _uiService->GetEventRideEntrySprite(CurrentRideId());
}

DESCRIBE(NewQuestRotatingEventMenu) {
    INJECT(_menuService);
    FIELDS(_icon);
    PARTS(_seeEventButton);
}

void NewQuestRotatingEventMenu::SubscribeToEventsInternal() {
    MarketMenu::SubscribeToEventsInternal();
    const auto accept = [this] {
        _wasAccepted = true;
        OnCloseButtonClicked();
    };
    Listen(_seeEventButton->onClick, {this, accept});
}

void NewQuestRotatingEventMenu::PreShow() {
    MarketMenu::PreShow();
    _wasAccepted = false;
    _icon->SetSprite(_menuService->GetNewQuestRotatingEventMenuModel()->Icon());
}

void NewQuestRotatingEventMenu::PostHide() {
    MarketMenu::PostHide();
    std::exchange(_onHide, nullptr)();
}

void GalvoraUISystem::ShowNewQuestRotatingEventMenu(const Action<>& onHide) {
    NewQuestRotatingEventMenu& menu = GetMenu<NewQuestRotatingEventMenu>();
    menu.SetOnHide(onHide);
    ShowMenu(menu);
}

} // namespace game
