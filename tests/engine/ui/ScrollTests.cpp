#include "UIFixture.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/controls/RecycledScroller.h"

namespace engine {

using testing::ElementsAre;

class ScrollTest : public UIFixture {
protected:
    void SetUp() override {
        Build(R"(<Node name="View" as="Graphic RectMask ScrollRect" anchor="bottom-left" size="1000">
                   <Node name="Content" field="content" as="VerticalLayoutGroup" anchor="top-stretch" fit="Height">
                     <Node name="Strip" as="Graphic ScrollRect" horizontal="true" vertical="false" height="300">
                       <Node name="Cards" field="content" anchor="left-stretch" width="3000"/>
                     </Node>
                     <Node name="Buy" as="Graphic Button" height="2700"/>
                   </Node>
                 </Node>)");
    }

    float Scrolled() const { return Get<RectTransform>("Content").AnchoredPosition().y; }
};

TEST_F(ScrollTest, ADragFromAButtonScrollsAndGlidesWithoutAClick) {
    int clicks = 0;
    Get<Button>("Buy").onClick.Add(Unowned([&] { ++clicks; }));
    fingers::Slide({500, 200}, {500, 400});
    EXPECT_NEAR(Scrolled(), 200, 0.01);
    fingers::Up({500, 400});
    Engine::Current().Run(0.3);
    EXPECT_GT(Scrolled(), 300);
    EXPECT_EQ(clicks, 0);

    fingers::Down({500, 400});
    const float caught = Scrolled();
    fingers::Up({503, 403});
    EXPECT_EQ(Scrolled(), caught);
    EXPECT_EQ(clicks, 1);
}

TEST_F(ScrollTest, ASlowFrameBeforeTheLiftDoesNotStopTheGlide) {
    fingers::Slide({500, 200}, {500, 400});
    Engine::Current().Step(0.07f);
    fingers::Up({500, 400});
    Engine::Current().Run(1);
    EXPECT_GT(Scrolled(), 230);
}

TEST_F(ScrollTest, ContentSpringsBackToItsEndsAndThenRests) {
    ScrollRect& view = Get<ScrollRect>("View");
    fingers::Slide({500, 600}, {500, 200});
    EXPECT_THAT(Scrolled(), testing::AllOf(testing::Lt(-50), testing::Gt(-400)));
    fingers::Up({500, 200});
    Engine::Current().Run(1.5);
    EXPECT_NEAR(view.VerticalNormalizedPosition(), 1, 1e-5);

    view.SetVerticalNormalizedPosition(0.02f);
    view.SetVerticalNormalizedPosition(NAN);
    Input::FeedWheel(-3, {500, 500});
    Step();
    EXPECT_NEAR(Scrolled(), 2000, 0.01);
    int changes = 0;
    view.onValueChanged.Add(Unowned([&] { ++changes; }));
    Engine::Current().Run(0.2);
    EXPECT_EQ(changes, 0);
}

TEST_F(ScrollTest, NestedViewsShareDragsByDirection) {
    fingers::Slide({800, 800}, {600, 820});
    EXPECT_NEAR(Get<RectTransform>("Cards").AnchoredPosition().x, -200, 0.01);
    EXPECT_EQ(Scrolled(), 0);
    fingers::Up({600, 820});
    fingers::Slide({500, 750}, {510, 950});
    EXPECT_NEAR(Scrolled(), 200, 0.01);
}

TEST_F(ScrollTest, TheWheelOverARowMovesTheListAroundItUnlessThatShowsAll) {
    const auto turn = [&](float notches) {
        Input::FeedWheel(notches, {800, 800});
        Step();
        return Vec2(Get<RectTransform>("Cards").AnchoredPosition().x, Scrolled());
    };
    EXPECT_EQ(turn(-1), Vec2(0, 140));
    EXPECT_EQ(turn(+1), Vec2(0, 0));
    EXPECT_EQ(turn(+1), Vec2(0, 0));

    Find("Buy").SetActive(false);
    Step();
    EXPECT_EQ(turn(-1), Vec2(-140, 0));
}

namespace {

/// Rows of 100 units, of which every tenth is a header of 200.
class Rows : public IScrollerDelegate {
public:
    int GetNumberOfCells(RecycledScroller&) override { return count; }
    float GetCellViewSize(RecycledScroller&, int index) override { return index % 10 == 0 ? 200 : 100; }
    Ref<ScrollerCellView> GetCellView(RecycledScroller& scroller, int index, int) override {
        return scroller.GetCellView(index % 10 == 0 ? header : row);
    }

    int count = 1000;
    Ref<ScrollerCellView> header;
    Ref<ScrollerCellView> row;
};

} // namespace

class RecycledScrollerTest : public UIFixture {
protected:
    void SetUp() override {
        Build(R"(<RecycledList name="List" cellSpacing="0" anchor="bottom-left" size="450"/>
                 <Node name="Header" as="ScrollerCellView" active="false"/>
                 <Node name="Row" as="ScrollerCellView" active="false"/>)");
        rows->header = Get<ScrollerCellView>("Header");
        rows->row = Get<ScrollerCellView>("Row");
        scroller = Get<RecycledScroller>("List");
        scroller->SetDelegate(rows);
    }

    List<int> InView() const {
        return scroller->ActiveCellViews().Select([](const Ref<ScrollerCellView>& cell) { return cell->DataIndex(); });
    }

    Rect PlaceOfItem(int index) const {
        return UISpace::ScreenRect(scroller->GetCellViewAtDataIndex(index)->GetRectTransform());
    }

    Ref<Rows> rows = New<Rows>();
    Ref<RecycledScroller> scroller;
};

TEST_F(RecycledScrollerTest, AFewCellsServeALongList) {
    Step();
    EXPECT_THAT(InView(), ElementsAre(0, 1, 2, 3));
    fingers::Slide({200, 50}, {200, 300});
    EXPECT_THAT(InView(), ElementsAre(1, 2, 3, 4, 5));
    EXPECT_EQ(PlaceOfItem(2), (Rect{0, 300, 450, 100}));
    fingers::Up({200, 300});

    bool hasArrived = false;
    scroller->JumpToDataIndex(500, {.seconds = 1, .onComplete = Unowned([&] { hasArrived = true; })});
    Engine::Current().Run(1.1);
    EXPECT_TRUE(hasArrived);
    EXPECT_NEAR(PlaceOfItem(500).Max().y, 450, 0.1);
    EXPECT_EQ(scroller->GetCellViewAtDataIndex(500)->GetNode().Name(), "Header");
    EXPECT_LE(Find("Content").Children().Count(), 7);

    scroller->JumpToDataIndex(999, {.scrollerOffset = 1, .cellOffset = 1});
    EXPECT_NEAR(PlaceOfItem(999).y, 0, 0.1);
    rows->count = 0;
    scroller->ReloadData();
    EXPECT_TRUE(InView().IsEmpty());
}

TEST_F(RecycledScrollerTest, ALoopHasNoEnds) {
    rows->count = 3;
    scroller->SetLoops(true);
    Step();
    fingers::Slide({200, 440}, {200, 440 - 4050}, 27);
    EXPECT_THAT(InView(), ElementsAre(2, 0, 1, 2));
    EXPECT_NEAR(PlaceOfItem(0).Max().y, 400, 0.1);
}

} // namespace engine
