/*
 * Draws two overlay pages that exercise the editor's controls. Enable prepares the first page, and
 * DrawEditor then runs for each drawing, handing every control its stored value and storing what
 * comes back. A button pushes the second page on top of the first, and that page has a back button
 * to return.
 */
#include "game/features/developer_tools/pages/TestUIGameEditorMenu.h"

#include "engine/scene/Scene.h"
#include "game/base/frameworks/overlay/GameEditor.h"
#include "game/base/frameworks/overlay/GameEditorUI.h"
#include "game/base/kernel/scenes/Kernel.h"
#include "game/base/kernel/scenes/KernelSettings.h"

namespace game {
namespace {

// Shared by the scroll views of both pages.
constexpr int HeadHeight = 100;

} // namespace

TestUIGameEditorMenu& TestUIGameEditorMenu::instance() {
    return TheGameEditorMenu<TestUIGameEditorMenu>();
}

void TestUIGameEditorMenu::Enable() {
    // Resolved from the active scene's container only while the weak reference is unset, and
    // needed before DrawEditor, which uses it unchecked.
    if (!kernel) {
        kernel = Scenes::Active().GetContainer().Resolve<Kernel>();
    }
    _scrollPosition = Vec2(0);
    // Only an empty choice gets the default "Value1", so a value picked earlier survives reopening
    // the page.
    if (_test6.empty()) {
        _test6 = _values.First();
    }
    _collapsibleOpen = _test5Open = _test6Open = false;
}

void TestUIGameEditorMenu::DrawEditor() {
    Gui::Box("Current SceneController");
    // Between scenes there may be no current one, and the label is then blank.
    Gui::Label(kernel->CurrentScene() ? kernel->CurrentScene()->sceneControllerName : "");
    Gui::Box("Test Settings");

    _scrollPosition = GameEditorUI::BeginPaneScrollView(_scrollPosition, HeadHeight);
    if (Gui::Button("TestUI2")) {
        GameEditor::instance()->PushMenu(TestUIGameEditorMenu2::instance().name());
    }
    DrawFields();
    DrawPickers();
    // Closes the scroll view. DrawFields ends its own boxed group, so the Begin and End calls stay
    // paired.
    Gui::End();
}

void TestUIGameEditorMenu::DrawFields() {
    Gui::BeginVertical(GuiGroup::Boxed);
    _test1 = GameEditorUI::Toggle("Toggle", _test1);
    GameEditorUI::SeparatorThin();
    _test2 = GameEditorUI::IntField("IntField", _test2);
    GameEditorUI::SeparatorMedium();
    _test3 = GameEditorUI::FloatField("FloatField", _test3);
    GameEditorUI::SeparatorWide();
    _test4 = GameEditorUI::TextField("TextField", _test4);
    Gui::End();
}

// Both pickers offer the same values, but one keeps an int and the other the text itself.
// EndCollapse is called whether or not the section is open, to match StartCollapse.
void TestUIGameEditorMenu::DrawPickers() {
    _collapsibleOpen = GameEditorUI::StartCollapse("Collapsible", _collapsibleOpen);
    if (_collapsibleOpen) {
        _test5 = GameEditorUI::ListPicker("ListPickerInt", _test5, _values, _test5Open);
        _test6 = GameEditorUI::ListPicker("ListPickerStr", _test6, _values, _test6Open);
    }
    GameEditorUI::EndCollapse();
}

TestUIGameEditorMenu2& TestUIGameEditorMenu2::instance() {
    return TheGameEditorMenu<TestUIGameEditorMenu2>();
}

void TestUIGameEditorMenu2::DrawEditor() {
    Gui::Box("Test Settings 2");
    _scrollPosition = GameEditorUI::BeginPaneScrollView(_scrollPosition, HeadHeight);
    _test1 = GameEditorUI::TextField("IntField", _test1);
    // Drawn before the End below, so the button scrolls with the rest of the pane.
    GameEditorUI::BackButton();
    Gui::End();
}

} // namespace game
