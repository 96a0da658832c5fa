/*
 * Declares two overlay pages whose fields hold the state of the controls between drawings. The
 * first is listed in the menu bar and opens the second, which is not. Opening either page resets
 * its scroll position, while the values entered stay.
 */
#pragma once

#include "game/base/frameworks/overlay/IGameEditorMenu.h"

namespace game {

class Kernel;

/// The overlay's page for trying out its controls.
class TestUIGameEditorMenu : public IGameEditorMenu {
public:
    static TestUIGameEditorMenu& instance();

    std::string name() const override { return "TestUI"; }
    bool showInMenuBar() const override { return true; }
    void Enable() override;
    void Disable() override {}
    void DrawEditor() override;
    void DrawGizmos() override {}

private:
    void DrawFields();
    void DrawPickers();

    // Weak, so the page does not keep the kernel alive.
    Weak<Kernel> kernel;
    List<std::string> _values{"Value1", "Value2", "Value3"};
    Vec2 _scrollPosition{0};
    bool _test1 = false;
    int _test2 = 0;
    float _test3 = 0;
    std::string _test4;
    int _test5 = 0;
    bool _test5Open = false;
    // Empty until Enable fills in the first of `_values`.
    std::string _test6;
    bool _test6Open = false;
    bool _collapsibleOpen = false;
};

/// The page behind it, for trying out the way back.
class TestUIGameEditorMenu2 : public IGameEditorMenu {
public:
    static TestUIGameEditorMenu2& instance();

    std::string name() const override { return "TestUI2"; }
    // Kept out of the menu bar, since the first page's button leads here.
    bool showInMenuBar() const override { return false; }
    void Enable() override { _scrollPosition = Vec2(0); }
    void Disable() override {}
    void DrawEditor() override;
    void DrawGizmos() override {}

private:
    Vec2 _scrollPosition{0};
    std::string _test1;
};

} // namespace game
