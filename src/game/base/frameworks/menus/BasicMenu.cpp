/*
 * Prepares a menu once, then sends its close, quit and popup events where they belong. A popup's
 * in and out animations add it to the controller's queue or remove it, then refresh the injected
 * background, which moves to just below whichever popup is now on top and takes over that popup's
 * click handler.
 */
#include "game/base/frameworks/menus/BasicMenu.h"

#include "engine/ui/Canvas.h"
#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/frameworks/menus/Customizers.h"
#include "game/base/frameworks/menus/MenuController.h"
#include "game/base/kernel/scenes/InjectionSystem.h"

namespace game {

DESCRIBE(BasicMenu) {
    type.Requires<Canvas>();
    INJECT(_menuController, _gameDynamicModel, _container);
    METHODS(GoToLastMainMenu, OnCloseButtonClick);
}

void BasicMenu::Initialize() {
    if (_isInitialized) {
        return;
    }
    // Raised before the work below, so a nested call to Initialize returns at once.
    _isInitialized = true;
    if (const Ref<Container> container = InjectionSystem::CurrentContainer()) {
        InjectSubtree(*container, GetNode());
    }
    // Comes after the injection, because CustomizeMenu needs both injected members and does
    // nothing when either is empty.
    CustomizeMenu(GetNode(), _gameDynamicModel, _container);
    InitializeInternal();
}

void BasicMenu::GoToLastMainMenu() {
    _menuController->GoToLastMainMenu();
}

void BasicMenu::OnCloseButtonClick() {
    // A menu that is not current ignores the click, so it cannot step back on another menu's
    // behalf.
    if (_menuController->CurrentMenu() == this) {
        GoToLastMainMenu();
    }
}

int BasicMenu::SortingOrder() const {
    return GetComponent<Canvas>()->SortingOrder();
}

void BasicMenu::OnAppQuit() {
    isVisible = false;
    HandleApplicationQuit();
}

DESCRIBE(PopupBackground) {
    METHODS(OnButtonClick, OnPopupBackgroundOutAnimationStart);
}

void PopupBackground::Refresh() {
    const Ref<basic::PopupMenu> top = _menuController->PeekTopPopup();
    if (top && top->showPopupBackground) {
        // A popup at order 10 puts the background at 9. With no popup, or one that wants no
        // background, order and callback stay as they were.
        SetSortingOrder(top->SortingOrder() - 1);
        SetCallback({top, &basic::PopupMenu::OnPopupBackgroundClick});
    }
}

void PopupBackground::SetSortingOrder(int order) {
    GetComponent<Canvas>()->SetSortingOrder(order);
}

void PopupBackground::SetCallback(const Action<>& callback) {
    // Stopping the earlier routine keeps a previous popup's callback from being installed after
    // this one.
    _pendingCallback.Stop();
    _backgroundClick = nullptr;
    _pendingCallback = StartRoutine(SetCallbackNextFrame(callback.Weakly()));
}

Routine PopupBackground::SetCallbackNextFrame(Action<> callback) {
    co_await NextFrame();
    _backgroundClick = callback;
}

namespace basic {

DESCRIBE(PopupMenu) {
    INJECT(_popupBackground);
    FIELDS(showPopupBackground);
    METHODS(OnPopupInAnimationStart, OnPopupOutAnimationStart);
}

void PopupMenu::OnPopupInAnimationStart() {
    // The queue has to change first, because Refresh reads its top popup.
    _menuController->AddPopup(*this);
    RefreshBackground();
}

void PopupMenu::OnPopupOutAnimationStart() {
    _menuController->RemovePopup(*this);
    RefreshBackground();
}

void PopupMenu::RefreshBackground() {
    if (showPopupBackground) {
        _popupBackground->Refresh();
    }
}

} // namespace basic
} // namespace game
