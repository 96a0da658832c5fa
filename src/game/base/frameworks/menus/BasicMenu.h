#pragma once

#include "game/Game.h"

namespace game {

class IGameDynamicModel;
class MenuController;

/// A menu of the `MenuController`. The park's menus do not derive from it, but from `Menu`.
class BasicMenu : public Component {
public:
    static void Describe(Type<BasicMenu>& type);

    /// Injects and customises it, once.
    void Initialize();

    // It has no look of its own: a kind of menu gives it one.
    virtual void Show() {}
    virtual void Hide() {}
    virtual void ShowNow() {}
    virtual void HideNow() {}

    virtual void SetModel(const Ref<Object>& model) {}
    virtual Ref<Object> GetModel() const { return nullptr; }
    virtual void GetFocus() {}
    virtual void LoseFocus() {}

    void GoToLastMainMenu();
    /// Goes back, if it is the current menu.
    void OnCloseButtonClick();
    virtual void OnNativeBackButtonClick() { OnCloseButtonClick(); }

    int SortingOrder() const;

    bool isVisible = false;

protected:
    virtual void InitializeInternal() {}
    virtual void HandleApplicationQuit() {}
    void OnAppQuit() override;

    Inject<MenuController> _menuController;

private:
    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<Container> _container;
    bool _isInitialized = false;
};

/// Dims the screen just behind the controller's top popup, and passes its clicks on to that.
class PopupBackground : public BasicMenu {
public:
    static void Describe(Type<PopupBackground>& type);

    void Refresh();
    void SetSortingOrder(int order);

    /// Takes effect a frame later, so that the click which opened a popup does not reach it.
    void SetCallback(const Action<>& callback);
    void OnButtonClick() { _backgroundClick(); }
    void OnPopupBackgroundOutAnimationStart() { _backgroundClick = nullptr; }

private:
    Routine SetCallbackNextFrame(Action<> callback);

    RoutineHandle _pendingCallback;
    Action<> _backgroundClick;
};

namespace basic {

/// A popup of the `MenuController`. Its animations tell it when it comes and goes.
class PopupMenu : public BasicMenu {
public:
    static void Describe(Type<PopupMenu>& type);

    void OnPopupInAnimationStart();
    void OnPopupOutAnimationStart();
    virtual void OnPopupBackgroundClick() {}
    void OnNativeBackButtonClick() override { OnPopupBackgroundClick(); }

    bool showPopupBackground = true;

private:
    void RefreshBackground();

    Inject<PopupBackground> _popupBackground;
};

} // namespace basic
} // namespace game
