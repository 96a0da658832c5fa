#include "UIFixture.h"
#include "engine/core/Log.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/graphics/Label.h"

namespace engine {

class LayoutTest : public UIFixture {};

TEST_F(LayoutTest, ShortFormsPlaceARectangleInAnyOrder) {
    const std::pair<std::string, std::string> cases[] = {
        {R"(size="200 100")", "440 910 200 100"},
        {R"(anchor="top" size="600 120" offset="0 -20")", "240 1780 600 120"},
        {R"(offset="0 -20" size="600 120" anchor="top")", "240 1780 600 120"},
        {R"(anchor="stretch" margin="20")", "20 20 1040 1880"},
        {R"(margin="10 20 30 40" anchor="stretch" pivot="top-left")", "10 40 1040 1860"},
        {R"(height="150" margin="20" anchor="bottom-stretch")", "20 20 1040 150"},
        {R"(anchor="middle-stretch" height="100")", "0 910 1080 100"},
        {R"(anchor="top-right" width="100" height="50" margin="10")", "970 1860 100 50"},
        {R"(pivot="center" anchor="top-right" size="100")", "1030 1870 100 100"},
        {R"(aspectRatio="2")", "0 690 1080 540"},
    };
    for (const auto& [attributes, place] : cases) {
        Build("<Node name=\"Box\" " + attributes + "/>");
        EXPECT_EQ(PlaceOf("Box"), place) << attributes;
    }
}

TEST_F(LayoutTest, AnUnknownAnchorIsAContentError) {
    Build(R"(<Node anchor="tpo"/>)");
    EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr("tpo")));
}

TEST_F(LayoutTest, TheCanvasFollowsTheScreenAndItsSafeArea) {
    Build(R"(<Node as="SafeAreaRect"><Node name="Bar" anchor="top-stretch" height="200"/></Node>)");
    Screen::SetSize(540, 1200);
    Screen::SetSafeArea({0, 0, 540, 1150});
    EXPECT_EQ(PlaceOf("Bar"), "0 1050 540 100");
    Screen::SetSize(1440, 1920);
    EXPECT_EQ(PlaceOf("Bar"), "0 1720 1440 200");
    canvas->AddComponent<CanvasScaler>()->SetMatchWidthOrHeight(0);
    EXPECT_EQ(PlaceOf("Bar"), "0 1653 1440 267");
}

TEST_F(LayoutTest, AMovedCopiedOrReparentedRectangleKeepsItsPlace) {
    Build(R"(<Node name="Box" anchor="top-left" size="100 50"/><Node name="Tray" anchor="bottom" size="300"/>)");
    Find("Box").SetLocalPosition(Find("Box").LocalPosition() + Vec3(30, -20, 0));
    EXPECT_EQ(Get<RectTransform>("Box").AnchoredPosition(), Vec2(30, -20));
    Screen::SetSize(1080, 2000);
    EXPECT_EQ(PlaceOf("Box"), "30 1930 100 50");

    Instantiate(Find("Box"), Find("Tray"))->SetName("Copy");
    EXPECT_EQ(PlaceOf("Copy"), "420 230 100 50");
    Find("Box").SetParent(Find("Tray"), Keep::World);
    EXPECT_EQ(PlaceOf("Box"), "30 1930 100 50");
    Find("Copy").SetParent(canvas, Keep::Local);
    EXPECT_EQ(PlaceOf("Copy"), "30 1930 100 50");
}

TEST_F(LayoutTest, ARowSharesSpareRoomAndSkipsHiddenChildren) {
    Build(R"(<Node as="HorizontalLayoutGroup" anchor="bottom-left" size="1000 200" padding="20" spacing="10">
               <Node name="Icon" size="100 80"/> <Node name="One" grow="1"/> <Node name="Three" grow="3"/>
               <Node name="Badge" ignoreLayout="true" anchor="top-right" size="40"/>
             </Node>)");
    EXPECT_EQ(PlaceOf("Icon"), "20 60 100 80");
    EXPECT_EQ(PlaceOf("One"), "130 20 210 160");
    EXPECT_EQ(PlaceOf("Three"), "350 20 630 160");
    EXPECT_EQ(PlaceOf("Badge"), "960 160 40 40");
    Find("One").SetActive(false);
    Step();
    EXPECT_EQ(PlaceOf("Three"), "130 20 850 160");
}

TEST_F(LayoutTest, ALackOfRoomIsTakenFromGrowersFirst) {
    Build(R"(<Node name="Row" as="HorizontalLayoutGroup" anchor="bottom-left" size="500 100">
               <Node name="Name" preferredWidth="400" minWidth="100" grow="1"/><Node name="Price" preferredWidth="200"/>
             </Node>)");
    EXPECT_EQ(PlaceOf("Price"), "300 0 200 100");
    Get<RectTransform>("Row").SetSize(AxisX, 250);
    Step();
    EXPECT_EQ(PlaceOf("Price"), "100 0 150 100");
}

TEST_F(LayoutTest, AFittedColumnGrowsWithItsGridAndItsWrappedText) {
    Build(R"(<Node name="Panel" as="VerticalLayoutGroup" anchor="top-left" width="330" fit="Height" spacing="10">
               <Node as="GridLayoutGroup" cellSize="100 50" spacing="10">
                 <Node size="1"/><Node size="1"/><Node size="1"/><Node name="Fourth" size="1"/>
               </Node>
               <Node name="Text" as="Label" text="Go"/>
             </Node>)");
    EXPECT_EQ(PlaceOf("Fourth"), "5 1810 100 50");
    const float line = Get<RectTransform>("Text").Height();
    EXPECT_FLOAT_EQ(Get<RectTransform>("Panel").Height(), 120 + line);

    Get<Label>("Text").SetText("A text that is much too long for a single line of this panel");
    Layout::RebuildNow(Find("Panel"));
    EXPECT_GT(Get<RectTransform>("Panel").Height(), 120 + 2 * line);
}

TEST_F(LayoutTest, AScrollViewIsAsHighAsItsContentUpToALimit) {
    Build(R"(<Node name="Panel" as="VerticalLayoutGroup" anchor="top-left" width="300" fit="Height">
               <Node name="View" as="ScrollRect" content="List" maxHeight="250">
                 <Node name="List" as="VerticalLayoutGroup" anchor="top-stretch" fit="Height">
                   <Node height="100"/><Node name="Second" height="100"/><Node name="Third" height="100" active="false"/>
                 </Node>
               </Node>
             </Node>)");
    EXPECT_FLOAT_EQ(Get<RectTransform>("Panel").Height(), 200);

    Find("Third").SetActive(true);
    Engine::Current().Run(0.2);
    EXPECT_FLOAT_EQ(Get<RectTransform>("Panel").Height(), 250);
}

TEST_F(LayoutTest, OnlyAChangeCostsLayout) {
    Build(R"(<Node name="Panel" as="VerticalLayoutGroup" fit="Both">
               <Node as="HorizontalLayoutGroup"><Node name="Text" as="Label" text="1"/></Node>
             </Node>)");
    const int settled = Layout::RebuildCount();
    Get<Label>("Text").SetText("1");
    Get<RectTransform>("Panel").SetAnchoredPosition({0, 50});
    Engine::Current().Run(0.2);
    EXPECT_EQ(Layout::RebuildCount(), settled);
    Get<Label>("Text").SetText("100");
    Engine::Current().Run(0.2);
    EXPECT_EQ(Layout::RebuildCount(), settled + 1);
}

TEST_F(LayoutTest, PointsConvertBetweenTheWorldTheScreenAndARectangle) {
    Build(R"(<Node name="Box" size="200" offset="100 0" rotation="0 0 90" scale="2"/>)");
    const Ref<Camera> camera = Node::Create("Camera")->AddComponent<Camera>();
    const Vec2 local = UISpace::WorldToLocal(Find("Box"), *camera, {0, 0, 10}).value();
    EXPECT_NEAR(glm::distance(local, Vec2(0, 50)), 0, 0.01);

    canvas->GetComponent<Canvas>()->SetWorldCamera(camera);
    EXPECT_NEAR(camera->WorldToScreenPoint(Find("Box").Position()).x, 640, 0.01);

    Find("Box").SetLocalScale(Vec3(0));
    EXPECT_FALSE(UISpace::ScreenToLocal(Find("Box"), {640, 960}));
}

} // namespace engine
