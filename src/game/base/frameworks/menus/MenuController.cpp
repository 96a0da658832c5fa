/*
 * Switches main menus, keeps popups in drawing order, and tells menus and listeners when focus may
 * have moved. Animated and immediate requests share ChangeMainMenu and differ only in the hide and
 * show methods they hand it; Transition then makes the swap across a short wait. ChangeMainMenu
 * adds to the history and GoToLastMainMenu takes from it. The front menu is the top popup or, when
 * none is queued, the current main menu.
 */
#include "game/base/frameworks/menus/MenuController.h"

namespace game {
namespace {

// The immediate variant waits this long too, since it shares Transition.
constexpr float TransitionSeconds = 0.12f;

/// The popup that is drawn highest comes first.
int PopupQueueCompare(const Ref<basic::PopupMenu>& a, const Ref<basic::PopupMenu>& b) {
    // Orders 10 and 7 give 7 - 10 = -3, a negative result that puts the first popup ahead.
    return b->SortingOrder() - a->SortingOrder();
}

} // namespace

DESCRIBE(MenuModel) {
    FIELDS(menuName, sceneName);
}

DESCRIBE(UISettings) {
    FIELDS(menus, isLastMainMenuStackEnabled);
}

std::optional<MenuModel> UISettings::GetMenuByName(const std::string& menuName) const {
    const int index = menus.FindIndex([&](const MenuModel& menu) { return menu.menuName == menuName; });
    return index >= 0 ? std::optional(menus[index]) : std::nullopt;
}

DESCRIBE(MenuController) {
    INJECT(_uiSettings);
}

MenuController::MenuController() : _popupMenuQueue(PopupQueueCompare) {}

void MenuController::ShowMainMenu(const Ref<BasicMenu>& menu, bool shouldAddToStack) {
    ChangeMainMenu(menu, shouldAddToStack, &BasicMenu::Hide, &BasicMenu::Show);
}

void MenuController::ShowMainMenuNow(const Ref<BasicMenu>& menu, bool shouldAddToStack) {
    ChangeMainMenu(menu, shouldAddToStack, &BasicMenu::HideNow, &BasicMenu::ShowNow);
}

void MenuController::ChangeMainMenu(const Ref<BasicMenu>& menu, bool shouldAddToStack, Step hide, Step show) {
    lastTargetMenu = menu;
    if (_changingMenus || !menu || menu == currentMenu) {
        return;
    }
    if (_transitionToMenuCallback) {
        _transitionToMenuCallback();
        return;
    }
    if (!currentMenu) {
        // The first menu becomes current at once, so that Transition has something to hide. It is
        // hidden and then shown itself, and nothing enters the history.
        currentMenu = menu;
    } else if (shouldAddToStack && _uiSettings->isLastMainMenuStackEnabled) {
        // The model is saved along with the menu, because the menu may be given another one before
        // the player returns.
        _lastMainMenuStack.Add({currentMenu, currentMenu->GetModel()});
    }
    StartRoutine(Transition(menu, hide, show));
}

Routine MenuController::Transition(Ref<BasicMenu> menu, Step hide, Step show) {
    _changingMenus = true;
    menu->Initialize();
    (*currentMenu.*hide)();
    focusChangedEvent.Invoke();
    // Until the wait is over, currentMenu is still the menu being left, and ChangeMainMenu refuses
    // other requests.
    co_await Seconds(TransitionSeconds);
    currentMenu = menu;
    (*menu.*show)();
    _changingMenus = false;
}

void MenuController::GoToLastMainMenu() {
    if (_lastMainMenuStack.IsEmpty()) {
        return;
    }
    const LastMainMenuModel last = _lastMainMenuStack.TakeLast();
    last.menu->SetModel(last.model);
    // Not stacking the menu being left keeps repeated steps back from bouncing between two menus.
    ShowMainMenu(last.menu, false);
}

std::optional<LastMainMenuModel> MenuController::PeekLastMainMenu() const {
    return _lastMainMenuStack.IsEmpty() ? std::nullopt : std::optional(_lastMainMenuStack.Last());
}

void MenuController::AddPopup(basic::PopupMenu& popup) {
    // Read before the popup is queued, as afterwards the front may be the popup itself.
    const Ref<BasicMenu> previous = FrontMenu();
    _popupMenuQueue.Enqueue(popup);
    if (previous && PeekTopPopup() == &popup) {
        previous->LoseFocus();
    }
    focusChangedEvent.Invoke();
}

void MenuController::RemovePopup(const basic::PopupMenu& popup) {
    if (_popupMenuQueue.IsEmpty()) {
        return;
    }
    // Popups leave only from the top. With A over B, removing B while A is visible changes
    // nothing; removing A later takes B as well, if B is no longer visible.
    while (!_popupMenuQueue.IsEmpty() && (PeekTopPopup() == &popup || !PeekTopPopup()->isVisible)) {
        _popupMenuQueue.Dequeue();
    }
    if (const Ref<BasicMenu> front = FrontMenu()) {
        // The front may be the same menu as before, so GetFocus must tolerate repeated calls.
        front->GetFocus();
    }
    focusChangedEvent.Invoke();
}

Ref<basic::PopupMenu> MenuController::PeekTopPopup() const {
    return _popupMenuQueue.IsEmpty() ? nullptr : _popupMenuQueue.Peek();
}

Ref<BasicMenu> MenuController::FrontMenu() const {
    return _popupMenuQueue.IsEmpty() ? currentMenu : Ref<BasicMenu>(_popupMenuQueue.Peek());
}

void MenuController::CloseAllPopups(const Ref<basic::PopupMenu>& popupNotToClose) {
    EmptyPopupQueue(popupNotToClose, &BasicMenu::Hide);
    focusChangedEvent.Invoke();
}

void MenuController::CloseAllPopupsNow(const Ref<basic::PopupMenu>& popupNotToClose) {
    EmptyPopupQueue(popupNotToClose, &BasicMenu::HideNow);
    focusChangedEvent.Invoke();
}

void MenuController::EmptyPopupQueue(const Ref<basic::PopupMenu>& popupNotToClose, Step hide) {
    while (!_popupMenuQueue.IsEmpty()) {
        // The popup is off the queue before it is hidden, so hiding it can lead back into
        // RemovePopup without finding it on top.
        if (const Ref<basic::PopupMenu> popup = _popupMenuQueue.Dequeue(); popup != popupNotToClose) {
            (*popup.*hide)();
        }
    }
}

void MenuController::CloseAllWith(Step hide) {
    EmptyPopupQueue(nullptr, hide);
    if (currentMenu) {
        (*currentMenu.*hide)();
    }
    _lastMainMenuStack.Clear();
    currentMenu = nullptr;
    // Listeners are dropped without a call from here, and must subscribe again to hear of later
    // changes.
    focusChangedEvent.Clear();
}

} // namespace game
