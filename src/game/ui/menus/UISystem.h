#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class RectTransform;
}
namespace game {

class FilteredInputModule;
class Menu;

/// The stack of open menus, over a HUD that is never on it. Only the top menu has focus, ticks and can be hidden, and
/// no touch gets through while one comes or goes. What it refuses is logged, and still answers a sequence that ends.
///
/// A button often closes its menu to open another. So one that has left counts as moving until it is certain that none
/// takes its place; only then is the moment quiet, and `OnMenusSettled` tells whoever waits for it.
class UISystem : public Component {
public:
    static void Describe(Type<UISystem>& type);

    /// Leaves the HUD initialised and hidden.
    void Initialize();
    virtual void Dispose();
    void Tick(float deltaTime);

    /// Initialises a menu that is shown for the first time. Only one menu a frame is accepted.
    Sequence ShowMenu(Menu& menu);
    void ShowMenuInstantly(Menu& menu);

    Sequence HideMenu(Menu& menu);
    void HideMenuInstantly(Menu& menu);

    /// Closes this menu wherever it lies in the stack, as soon as it may close and has stopped moving. Nothing happens
    /// if it is not open. This is how a timer or an answer closes its menu.
    Routine CloseMenu(Ref<Menu> menu);
    /// The same for the one that the menu waits for, and so without asking.
    Routine DismissMenu(Ref<Menu> menu);

    /// Whether all open menus may close now. Whoever clears the screen asks this first.
    bool CanCloseMenus() const;

    /// Calls back also when there was nothing to hide.
    virtual Sequence HideTopMostMenu(const Action<>& onMenuHided = {});

    virtual void ShowMainMenu(const Action<>& onFinished = {});
    void HideMainMenu(const Action<>& onFinished = {});

    bool HasMenuInStack() const { return !_menusStack.IsEmpty(); }
    bool IsMenuTransitioning() const { return _lastToLeave || IsMenuComing(); }
    bool IsInStack(const Menu& menu) const { return _menusStack.Contains(&menu); }
    /// Top first.
    List<Ref<Menu>> MenusInStack() const;
    Ref<Menu> TopMostMenu() const;

    /// The root of the interface, in which what flies over it is placed.
    RectTransform& UIContainer() const;

protected:
    virtual void InitializeInternal() {}
    virtual void DisposeInternal() {}
    virtual void TickInternal(float deltaTime) {}
    virtual void OnMenuShowStarted(Menu& menu) {}
    virtual void OnMenuShowFinished(Menu& menu) {}
    virtual void OnMenuHideStarted(Menu& menu) {}
    virtual void OnMenuHideFinished(Menu& menu) {}
    /// `closed` has left, and no other menu has come since.
    virtual void OnMenusSettled(Menu& closed) {}

    bool IsMenuComing() const;

    /// The back key went down in this frame, and nothing holds the player to another control.
    bool IsBackKeyPressed() const;

    Inject<FilteredInputModule> InputModule;
    Ref<RectTransform> _uiContainer;
    Ref<RectTransform> _menusContainer;
    Ref<Menu> _mainMenu;

private:
    /// Answers the menu's sorting order.
    int Push(Menu& menu);
    void BeginShow(Menu& menu, int order);
    void BeginHide(Menu& menu);
    void EndHide(Menu& menu);
    Routine AwaitSuccessor(Ref<Menu> closed);
    void FocusIfOnTop(Menu& menu);
    void FocusMainMenu();
    /// Empty when the menu may be hidden.
    std::string HideRefusal(const Menu& menu) const;
    bool IsOpen(const Menu& menu) const;
    void OnMenuCloseButtonClicked(Menu& menu);

    int _menusInitialSortOrder = 101;
    List<Ref<Menu>> _menusStack; ///< The top is last.
    Ref<Menu> _lastToLeave;      ///< Until the menus have settled, or another has come.
    bool _isShowingAnyMenu = false;
    int _lastMenuShownFrame = -1;
};

} // namespace game
