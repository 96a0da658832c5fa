#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/UIComponent.h"

namespace engine {
class Button;
class Canvas;
class CanvasGroup;
} // namespace engine

namespace game {

class IGameDynamicModel;
class Menu;

using MenuEvent = Event<Menu&>;

/// Keeps a menu open for as long as anybody has it. See `Menu::Hold`.
using MenuHold = std::shared_ptr<const std::string>;

struct UIConstants {
    static constexpr const char* UI_SORT_ORDER_LAYER = "UI";
    /// The id of the menus' own sequences.
    static constexpr const char* SequenceId = "UI";
};

/// A screen of the game's interface, on a canvas of its own. It never pushes itself: the menu stack shows, hides,
/// focuses and ticks it. It is subscribed to its events exactly while it has focus.
class Menu : public UIComponent {
public:
    static void Describe(Type<Menu>& type);

    /// Prepares the menu; a second call does nothing.
    void Initialize();
    virtual void Dispose();

    /// Asked in the wrong state, these answer a sequence that does nothing.
    Sequence Show();
    Sequence Hide();
    void ShowInstantly();
    void HideInstantly();

    void GainFocus();
    void LoseFocus();
    void SubscribeToEvents();
    void UnSubscribeToEvents();

    /// Does nothing while it is hidden.
    void Tick(float deltaTime);

    /// The device's back key clicks the back button, or asks to close when there is none.
    virtual void OnAndroidBackButtonClicked();

    /// Asks the stack to close this menu, unless it may not close now.
    virtual void OnCloseButtonClicked();

    /// Whether it may close now. The X, the back key and the header ask this, and so does whatever closes menus that
    /// are not its own. An override adds what a menu has to see through to its end; the rest holds it.
    virtual bool CanClose() const;

    /// Keeps it open until the hold is dropped, or the menu is hidden all the same: `_ball = menu.Hold("a ball
    /// rolls")`.
    [[nodiscard]] MenuHold Hold(const std::string& reason);
    /// For whoever ends what it was held for.
    void EndHolds() { _holds.Clear(); }

    /// Keeps the canvases inside it at their distance.
    void ChangeSortOrder(const std::string& layerName, int order);
    int SortingOrder() const;
    virtual std::string UILayer() const { return UIConstants::UI_SORT_ORDER_LAYER; }

    bool IsInitialized() const { return _isInitialized; }
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }
    /// From the end of a show until the end of a hide.
    bool IsVisible() const { return _isVisible; }
    bool IsTransitioning() const { return _isTransitioning; }
    bool HasFocus() const { return _hasFocus; }

    MenuEvent onShow;
    MenuEvent onHide;
    MenuEvent onCloseButtonClicked;

protected:
    virtual void InitializeInternal() {}
    virtual void DisposeInternal() {}
    virtual void SubscribeToEventsInternal() {}
    virtual void UnSubscribeToEventsInternal() {}
    virtual Sequence ShowInternal() = 0;
    virtual Sequence HideInternal() = 0;
    virtual void ShowInstantlyInternal() = 0;
    virtual void HideInstantlyInternal() = 0;
    virtual void PreShow() {}
    virtual void PostShow() {}
    virtual void PreHide() {}
    virtual void PostHide() {}
    virtual void TickInternal(float deltaTime) {}
    virtual void GainFocusInternal() {}
    virtual void LoseFocusInternal() {}

    /// The seconds that it has been ticked since it was last shown.
    float VisibleElapsedTime() const { return _visibleElapsedTime; }

    Inject<IGameDynamicModel> _gameDynamicModel;
    Inject<Container> _container;
    Ref<Button> BackButton;
    Ref<Canvas> _surface;
    Ref<CanvasGroup> _surfaceGroup;

private:
    void BeginShow();
    void EndShow();
    void BeginHide();
    void EndHide();
    void Settle(bool isVisible);

    List<std::weak_ptr<const std::string>> _holds;
    float _visibleElapsedTime = 0;
    bool _isInitialized = false;
    bool _isSubscribedToEvents = false;
    bool _isVisible = false;
    bool _isTransitioning = false;
    bool _hasFocus = false;
};

} // namespace game
