#pragma once

#include "game/base/frameworks/menus/BasicMenu.h"
#include "game/base/kernel/collections/PriorityQueue.h"

namespace game {

/// A menu, and the scene that it stands in.
struct MenuModel {
    static void Describe(Type<MenuModel>& type);

    std::string menuName;
    std::string sceneName;
};

/// The settings of the `MenuController`.
class UISettings : public virtual Object {
public:
    static void Describe(Type<UISettings>& type);

    std::optional<MenuModel> GetMenuByName(const std::string& menuName) const;

    List<MenuModel> menus;
    bool isLastMainMenuStackEnabled = false;
};

/// A main menu that was left, and what it showed.
struct LastMainMenuModel {
    Ref<BasicMenu> menu;
    Ref<Object> model;
};

/// Keeps the current main menu, the history of those before it, and the queue of popups. Of the operations that come in
/// pairs, the one that ends in `Now` does without animation.
class MenuController : public Component {
public:
    static void Describe(Type<MenuController>& type);

    MenuController();

    /// Refused while a change of menu runs.
    void ShowMainMenu(const Ref<BasicMenu>& menu, bool shouldAddToStack);
    void ShowMainMenuNow(const Ref<BasicMenu>& menu, bool shouldAddToStack);
    void GoToLastMainMenu();
    std::optional<LastMainMenuModel> PeekLastMainMenu() const;
    Ref<BasicMenu> CurrentMenu() const { return currentMenu; }

    /// While one is set, it is called in place of every change of menu.
    void SetTransitionToMenuCallback(const Action<>& callback) { _transitionToMenuCallback = callback.Weakly(); }

    void AddPopup(basic::PopupMenu& popup);
    /// A popup that lies under a visible one stays queued until that has gone.
    void RemovePopup(const basic::PopupMenu& popup);
    Ref<basic::PopupMenu> PeekTopPopup() const;

    /// The one that is not to be closed leaves the queue too.
    void CloseAllPopups(const Ref<basic::PopupMenu>& popupNotToClose);
    void CloseAllPopupsNow(const Ref<basic::PopupMenu>& popupNotToClose);

    /// Forgets the popups, the current menu, the history and the listeners.
    void CloseAll() { CloseAllWith(&BasicMenu::Hide); }
    void CloseAllNow() { CloseAllWith(&BasicMenu::HideNow); }

    Ref<BasicMenu> lastTargetMenu; ///< Even if the request was refused.
    Event<> focusChangedEvent;

private:
    using Step = void (BasicMenu::*)();

    void ChangeMainMenu(const Ref<BasicMenu>& menu, bool shouldAddToStack, Step hide, Step show);
    Routine Transition(Ref<BasicMenu> menu, Step hide, Step show);
    void EmptyPopupQueue(const Ref<basic::PopupMenu>& popupNotToClose, Step hide);
    void CloseAllWith(Step hide);
    Ref<BasicMenu> FrontMenu() const;

    Inject<UISettings> _uiSettings;
    Ref<BasicMenu> currentMenu;
    PriorityQueue<Ref<basic::PopupMenu>> _popupMenuQueue;
    List<LastMainMenuModel> _lastMainMenuStack;
    Action<> _transitionToMenuCallback;
    bool _changingMenus = false;
};

} // namespace game
