/*
 * Tests helpers that act on scene nodes: a floating amount of money, a decoration that can be
 * frozen, and a list with a limited height that scrolls to an item. Every scene is built from a
 * short prefab text and stepped once before use. Animations are then moved on by exact times, or
 * the engine is run a little longer than they last.
 */
#include "engine/scene/Assets.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/feedback/MoneyFeedback.h"
#include "game/base/kernel/feedback/MovableStatic.h"
#include "game/base/kernel/layout/LayoutPreferredSizeClamp.h"
#include "game/base/kernel/layout/UIExtensions.h"

namespace game {
namespace {

// The one engine step gives the new components a frame to start in before a test uses them.
Ref<Node> Make(std::string_view xml) {
    const Ref<Node> node = Instantiate(Assets::ParsePrefab(xml));
    Engine::Current().Step();
    return node;
}

TEST(KernelSceneHelperTest, MoneyFadesInAndOutWhileItRises) {
    const Ref<Node> node = Make(R"(
        <Node as="MoneyFeedback">
          <CanvasGroup field="_canvasGroup" alpha="0"><Label field="_label"/></CanvasGroup>
        </Node>)");
    const Ref<CanvasGroup> group = node->GetComponentInChildren<CanvasGroup>();
    const Sequence flight = node->GetComponent<MoneyFeedback>()->ShowAndHide(1234, {2, 1, 0}, {}, 1, 5, false, false);

    // The sequence is advanced by hand to 0.5, 0.7 and 1.01 seconds. The amount has faded out by
    // 0.7 but goes on rising until 1; the last step goes slightly past the end, so rounding cannot
    // leave it short.
    flight.Advance(0.5f);
    EXPECT_EQ(node->GetComponentInChildren<Label>()->Text(), "1,234");
    EXPECT_NEAR(group->Alpha(), 1, 0.001f);
    flight.Advance(0.2f);
    EXPECT_NEAR(group->Alpha(), 0, 0.001f);
    flight.Advance(0.31f);
    EXPECT_LT(glm::distance(group->GetNode().Position(), Vec3(2, 5, 0)), 0.001f);
}

// Both children have the same name and differ in their active state, so the state has to be
// remembered for each child and not by name.
TEST(KernelSceneHelperTest, AStaticDecorationGetsItsChildrenBackAsTheyWere) {
    const Ref<Node> node =
        Make(R"(<MovableStatic><Node name="Tree"/><Node name="Tree" active="false"/></MovableStatic>)");
    const Ref<MovableStatic> decoration = node->GetComponent<MovableStatic>();
    const auto activeChildren = [&] {
        return node->Children().Select([](const Ref<Node>& child) { return child->IsActiveSelf(); });
    };

    decoration->MakeStatic();
    // A second call must change nothing: there is still one added child, which stands in for the
    // two hidden ones.
    decoration->MakeStatic();
    EXPECT_THAT(activeChildren(), testing::ElementsAre(false, false, true));
    decoration->MakeMovable();
    EXPECT_THAT(activeChildren(), testing::ElementsAre(true, false));
}

TEST(KernelSceneHelperTest, ALongListIsCappedAndScrollsToAnItem) {
    const Ref<Node> canvas = Make(R"(
        <Canvas>
          <RectTransform name="List" as="ScrollRect LayoutPreferredSizeClamp" size="500 400" _useMinHeight="true" _minHeight="500">
            <RectTransform field="content" anchor="top" width="500" height="1400">
              <RectTransform name="Item" anchor="center" size="500 100"/>
            </RectTransform>
          </RectTransform>
        </Canvas>)");
    // The content is 1400 high and the minimum asks for 500, but both sizes are capped at the
    // list's own 400.
    const LayoutSizes height = canvas->GetComponentInChildren<LayoutPreferredSizeClamp>()->Measure(AxisY);
    EXPECT_EQ(height.min, 400);
    EXPECT_EQ(height.preferred, 400);

    ScrollRect& list = *canvas->GetComponentInChildren<ScrollRect>();
    const RectTransform& item = *canvas->FindDescendant("Item")->GetComponent<RectTransform>();
    // The list can scroll by 1400 - 400 = 1000. The item's centre lies 700 below the top, so
    // centring it scrolls by 700 - 200 = 500, which is half way.
    ScrollToCenter(list, item);
    EXPECT_NEAR(list.VerticalNormalizedPosition(), 0.5f, 0.001f);
    // The item's top edge is at 650, and the normalized position counts from the bottom: 1 - 650 /
    // 1000 = 0.35. This scroll takes 0.2 seconds, hence the run.
    ScrollToTop(list, item, 0.2f);
    Engine::Current().Run(0.3);
    EXPECT_NEAR(list.VerticalNormalizedPosition(), 0.35f, 0.001f);
}

} // namespace
} // namespace game
