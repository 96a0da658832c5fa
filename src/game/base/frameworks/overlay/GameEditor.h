#pragma once

#include "game/base/frameworks/overlay/IGameEditorMenu.h"

namespace engine {
class GuiSurface;
}

namespace game {

class GameEditorSettings;

/// The developers' overlay: a bar of pages across the top of the screen, and the current page in a pane on the left.
/// In a development run, a long press shows and hides it.
class GameEditor : public Component {
public:
    static constexpr float TOGGLE_PRESS_TIME = 1;      ///< Seconds.
    static constexpr float MAX_PRESS_DISTANCE_SQR = 4; ///< Square pixels.

    static void Describe(Type<GameEditor>& type);

    /// The overlay that has started, if there is one.
    static Ref<GameEditor> instance();

    void OnInject() override;

    /// Does nothing before the overlay has started, and throws for a name that is taken.
    void RegisterMenu(IGameEditorMenu& menu);

    /// Hiding keeps the current page and the way back from it.
    bool isShown() const;
    void SetIsShown(bool isShown);
    void Toggle() { SetIsShown(!isShown()); }

    /// Whether a point of `Gui` lies on the overlay.
    bool InGameEditor(float x, float y) const;

    bool isMenuSelected() const { return !_currentMenuName.empty(); }
    bool isLeftPaneOpen() const { return isMenuSelected(); }
    Ref<IGameEditorMenu> GetCurrentMenu() const { return _menusDictionary.GetOr(_currentMenuName); }

    /// The empty name closes the pane. One that no page has throws, and changes nothing.
    void EnableMenu(const std::string& name);

    /// Opens a page, from which `PopMenu` comes back to the current one.
    void PushMenu(const std::string& name);
    void PopMenu();
    void GoBack() { PopMenu(); }
    void StartNewMenuStack(const std::string& name);
    void ClearMenu();

    Inject<GameEditorSettings> settings;

protected:
    void OnStart() override;

private:
    void OnUpdate() override;

    void WatchForLongPress();
    void OnGUI();
    void OnDrawGizmos();
    void ApplyGUIStyle();
    void DrawMenuBar();
    void DrawLeftPane();

    Ref<GuiSurface> _surface;
    Map<std::string, Ref<IGameEditorMenu>> _menusDictionary;
    List<Ref<IGameEditorMenu>> _menuBarMenusList;
    std::string _currentMenuName;
    List<std::string> _menuStack;
    bool _isGUIStyleApplied = false;

    float _pressTime = 0;
    Vec2 _startPressPosition{0};
    bool _pressHandled = false;
};

} // namespace game
