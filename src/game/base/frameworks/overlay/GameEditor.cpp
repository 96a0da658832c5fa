/*
 * Runs the developers' overlay from a map of pages by name, the name of the current page and a
 * stack of earlier names. Page changes go through EnableMenu, which disables the old page and
 * enables the new one. The overlay that starts first claims a slot for the run, and only that one
 * listens to the surface and accepts pages. Each GUI pass draws the bar and then the pane, while
 * the press watch switches the surface's node on and off.
 */
#include "game/base/frameworks/overlay/GameEditor.h"

#include "engine/input/Input.h"
#include "engine/ui/immediate/Gui.h"
#include "engine/ui/immediate/GuiSurface.h"
#include "game/base/frameworks/overlay/GameEditorSettings.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

using platform::Preferences;

struct StartedOverlay {
    Weak<GameEditor> overlay;
};

void DrawPreferenceButtons(GuiSize size) {
    if (Gui::Button("Delete Persistent Season Sales", size)) {
        Preferences::DeleteKey("PersistentSales");
    }
    if (Gui::Button("Delete NoAds Prefs", size)) {
        Preferences::DeleteKey("ADS_SEEN");
        Preferences::DeleteKey("NO_ADS_OFFER_SHOWN");
    }
}

} // namespace

DESCRIBE(GameEditor) {
    INJECT_OPTIONAL(settings);
    FIELDS(_surface);
}

Ref<GameEditor> GameEditor::instance() {
    return PerRun<StartedOverlay>().overlay;
}

void GameEditor::OnInject() {
    // The injection is optional, so the settings may be null here.
    if (settings) {
        settings->EnableMobileUI();
    }
}

void GameEditor::OnStart() {
    // A second overlay destroys its own node and returns before it claims the slot or listens to
    // the surface, so the first one stays in charge.
    if (instance()) {
        Destroy(GetNode());
        return;
    }
    PerRun<StartedOverlay>().overlay = this;
    _surface->onGui.Add({this, &GameEditor::OnGUI});
    _surface->onGizmos.Add({this, &GameEditor::OnDrawGizmos});
}

void GameEditor::RegisterMenu(IGameEditorMenu& menu) {
    if (instance().Get() != this) {
        return;
    }
    // Add comes first because it throws for a name that is taken; such a page then never reaches
    // the bar.
    _menusDictionary.Add(menu.name(), menu);
    if (menu.showInMenuBar()) {
        _menuBarMenusList.Add(menu);
    }
}

bool GameEditor::isShown() const {
    return _surface->GetNode().IsActiveSelf();
}

void GameEditor::SetIsShown(bool isShown) {
    _surface->GetNode().SetActive(isShown);
}

bool GameEditor::InGameEditor(float x, float y) const {
    if (!isShown()) {
        return false;
    }
    // With the default measures the bar's zone is y below 40 + 5 = 45 at any x, and an open pane
    // adds x below 250 + 5 = 255 at any y.
    return y < settings->menuY() || (isLeftPaneOpen() && x < settings->menuWidth() + settings->menuBarPadding());
}

void GameEditor::EnableMenu(const std::string& name) {
    // The lookup stands before any change because At throws for an unknown name, and the old page
    // must then still be enabled and current.
    const Ref<IGameEditorMenu> next = name.empty() ? nullptr : _menusDictionary.At(name);
    if (isMenuSelected()) {
        GetCurrentMenu()->Disable();
    }
    // The name changes before Enable runs, so code called from there already finds the new page as
    // the current one.
    _currentMenuName = name;
    if (next) {
        next->Enable();
    }
}

void GameEditor::PushMenu(const std::string& name) {
    if (isMenuSelected()) {
        _menuStack.Add(_currentMenuName);
    }
    EnableMenu(name);
}

void GameEditor::PopMenu() {
    if (!_menuStack.IsEmpty()) {
        // EnableMenu rather than PushMenu, so the page being left is not saved and repeated calls
        // walk back to the start.
        EnableMenu(_menuStack.TakeLast());
    }
}

void GameEditor::StartNewMenuStack(const std::string& name) {
    // PushMenu saves the open page after this clearing, so one step back remains: with A and B
    // stacked and C open, starting D leaves only C on the stack.
    _menuStack.Clear();
    PushMenu(name);
}

void GameEditor::ClearMenu() {
    _menuStack.Clear();
    EnableMenu("");
}

void GameEditor::OnUpdate() {
    if (Debug::IsDebugBuild()) {
        WatchForLongPress();
    }
}

void GameEditor::WatchForLongPress() {
    if (!Input::IsPressed()) {
        _pressHandled = false;
        _pressTime = 0;
        return;
    }
    // A time of zero marks the first frame of a press, the only one in which the start position is
    // taken.
    if (_pressTime == 0) {
        _startPressPosition = Input::PointerPosition();
    }
    _pressTime += Time::DeltaTime();
    if (_pressHandled || _pressTime < TOGGLE_PRESS_TIME) {
        return;
    }
    // Set before the distance test, so a press that has moved too far is spent as well, and
    // holding on cannot toggle again until release.
    _pressHandled = true;
    const Vec2 moved = Input::PointerPosition() - _startPressPosition;
    // Both sides are squared, so the limit is 2 pixels: a move of (1, 1) gives 2 and toggles,
    // while (2, 0) gives 4 and does not.
    if (glm::dot(moved, moved) < MAX_PRESS_DISTANCE_SQR) {
        Toggle();
    }
}

void GameEditor::OnGUI() {
    if (!std::exchange(_isGUIStyleApplied, true)) {
        ApplyGUIStyle();
    }
    DrawMenuBar();
    // Asked after the bar has been drawn, since a click there may just have opened or closed a
    // page.
    if (isLeftPaneOpen()) {
        DrawLeftPane();
    }
}

void GameEditor::OnDrawGizmos() {
    if (isMenuSelected()) {
        GetCurrentMenu()->DrawGizmos();
    }
}

void GameEditor::ApplyGUIStyle() {
    Gui::Skin().fontSize = static_cast<float>(settings->fontSize());
    Gui::Skin().togglePadding = static_cast<float>(settings->toggleSize());
}

void GameEditor::DrawMenuBar() {
    const auto padding = static_cast<float>(settings->menuBarPadding());
    const GuiSize buttonSize{.width = static_cast<float>(settings->menuBarButtonWidth())};
    Gui::BeginArea(Vec2(padding), {Gui::ScreenSize().x - 2 * padding, settings->menuBarHeight()});
    Gui::BeginHorizontal(GuiGroup::Boxed);
    for (const Ref<IGameEditorMenu>& menu : _menuBarMenusList) {
        if (Gui::Button(menu->name(), buttonSize)) {
            // The button of the current page closes it.
            menu->name() == _currentMenuName ? ClearMenu() : StartNewMenuStack(menu->name());
        }
    }
    DrawPreferenceButtons(buttonSize);
    Gui::End();
    Gui::End();
}

void GameEditor::DrawLeftPane() {
    Gui::BeginArea({settings->menuBarPadding(), settings->menuY()}, {settings->menuWidth(), settings->menuHeight()});
    Gui::BeginVertical(GuiGroup::Boxed);
    GetCurrentMenu()->DrawEditor();
    Gui::End();
    Gui::End();
}

} // namespace game
