/*
 * Checks the immediate-mode editor widgets and two helpers behind the overlay: the shortcut
 * service and the entry that records a server call. The widget tests register a page that is drawn
 * again as the engine runs. They act on the controls the page produced, then run the engine so
 * that the next drawing returns the new value to the test's variable. The remaining tests need no
 * surface and call their objects directly.
 */
#include "engine/scene/Assets.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/InputField.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/immediate/GuiSurface.h"
#include "game/base/frameworks/overlay/EditorShortcutService.h"
#include "game/base/frameworks/overlay/GameEditorUI.h"
#include "game/base/server/ServerCallDebugModel.h"

#include <gmock/gmock.h>

namespace game {
namespace {

class GameEditorUITest : public testing::Test {
protected:
    // The page is copied into the surface's handler, but what it captures by reference is not. The
    // test's variables must therefore outlive each later run of the engine, including those in
    // Enter and Click.
    void Draw(const std::function<void()>& page) {
        surface->GetComponent<GuiSurface>()->onGui.Add(Unowned([page] {
            Gui::BeginArea({0, 0}, {300, 600});
            page();
            Gui::End();
        }));
        Engine::Current().Run(0.1);
    }

    // Fields are addressed by their position on the page, so reordering the page's calls changes
    // what an index means.
    void Enter(int fieldIndex, const std::string& text) {
        surface->GetComponentsInChildren<InputField>()[fieldIndex]->SetText(text);
        Engine::Current().Run(0.1);
    }

    void Click(const std::string& caption) {
        surface->FindDescendant(caption)->GetComponent<Button>()->onClick.Invoke();
        Engine::Current().Run(0.1);
    }

    Ref<Node> surface = Instantiate(Assets::Load<Node>("GuiSurface"));
};

TEST_F(GameEditorUITest, NumberFieldsSkipWhatIsNoPartOfANumber) {
    int whole = 7;
    float real = 0.25f;
    Draw([&] {
        whole = GameEditorUI::IntField("Whole", whole);
        real = GameEditorUI::FloatField("Real", real);
    });
    EXPECT_EQ(real, 0.25f);

    // The cases build on each other, as a rejected text keeps the previous value. The empty text
    // leaves 7, "1a2" loses its letter and gives 12, and both a lone minus and a number too big
    // for an int leave that 12.
    for (const auto& [text, value] : {std::pair("", 7), {"-12", -12}, {"1a2", 12}, {"-", 12}, {"99999999999", 12}}) {
        Enter(0, text);
        EXPECT_EQ(whole, value) << text;
    }
    // Unlike IntField, FloatField takes no sign: the minus is dropped and 1.5 remains.
    Enter(1, "-1.5");
    EXPECT_EQ(real, 1.5f);
}

TEST_F(GameEditorUITest, APickerOpensOnTheFirstNameAndClosesOnAChoice) {
    std::string name = "none of them";
    bool isOpen = false;
    // The caller owns both the choice and the open state. A name that is not in the list is
    // replaced by the first one, and while the picker is closed just the current name has a
    // button.
    Draw([&] { name = GameEditorUI::ListPicker("Kart", name, {"Red", "Blue"}, isOpen); });
    EXPECT_EQ(name, "Red");
    EXPECT_FALSE(surface->FindDescendant("Blue"));

    Click("Red");
    Click("Blue");
    EXPECT_EQ(name, "Blue");
    EXPECT_FALSE(surface->FindDescendant("Red"));
}

TEST_F(GameEditorUITest, ASliderFollowsItsValueAndTheFinger) {
    float speed = 15;
    Draw([&] { speed = Gui::HorizontalSlider(speed, 10, 30); });
    Slider& slider = *surface->GetComponentInChildren<Slider>();
    // 15 lies a quarter of the way from 10 to 30: (15 - 10) / 20 = 0.25. Moving the handle to 0.5
    // gives 10 + 0.5 * 20 = 20.
    EXPECT_EQ(slider.NormalizedValue(), 0.25f);

    slider.SetNormalizedValue(0.5f);
    Engine::Current().Run(0.1);
    EXPECT_EQ(speed, 20);
}

TEST(EditorShortcutService, SortsItsChildrenAndDropsTheHandlersThatDoNothing) {
    const Ref<Node> node = Instantiate(Assets::ParsePrefab(R"(
        <Node as="EditorShortcutService"><Node name="b"/><Node name="C"/><Node name="a"/></Node>)"));
    const Ref<EditorShortcutService> service = node->GetComponent<EditorShortcutService>();
    service->ReorderShortcuts();
    // Names are sorted without regard to case. By character code, "C" would come before "a".
    EXPECT_THAT(node->Children().Select([](const Ref<Node>& child) { return child->Name(); }),
                testing::ElementsAre("a", "b", "C"));

    // The handlers are reached through the type's description by field name, so renaming the field
    // breaks this lookup at run time and not at compile time.
    const Field& field = *TypeInfo::Of(typeid(EditorShortcutService)).FindField("_shortcutHandlers");
    auto& handlers = *static_cast<List<EditorShortcutHandler>*>(field.In(&*service));
    // "Keyless" has no key and the third handler has no method, so both are dropped. "First" and
    // "Last" stay in their order, which puts "Last" at index 1.
    for (const auto& [keyCount, method] : {std::pair(1, "First"), {0, "Keyless"}, {1, ""}, {2, "Last"}}) {
        EditorShortcutHandler handler;
        for (int key = 0; key < keyCount; ++key) {
            handler.keys.Add(KeyCode{});
        }
        handler.callback.Wires().push_back({service, method});
        handlers.Add(handler);
    }
    service->CleanShortcutHandlers();
    ASSERT_EQ(handlers.Count(), 2);
    EXPECT_EQ(handlers[1].callback.Wires().front().method, "Last");
}

TEST(ServerCallDebugEntry, TakesTheCodesThatItsResponseHas) {
    // A number in quotes is still read, so "1007" gives 1007. A code that is no number becomes
    // -99, and a response that is not JSON gives -99 for both.
    const std::tuple<const char*, int, int> cases[] = {
        {R"({"result": 0, "errorCode": "1007"})", 0, 1007},
        {R"({"result": 1, "errorCode": "none"})", 1, -99},
        {"<html>", -99, -99},
    };
    for (const auto& [response, result, error] : cases) {
        ServerCallDebugEntry entry;
        entry.SetResponse(response);
        EXPECT_EQ(std::pair(entry.resultCode, entry.errorCode), std::pair(result, error)) << response;
    }
}

} // namespace
} // namespace game
