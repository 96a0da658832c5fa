/*
 * Checks where a list stands after its rows change during a drag. A controller with bare row
 * heights feeds the scroller, and its Show swaps the heights and reloads while the finger stays
 * down.
 */
#include "engine/ui/UIFixture.h"
#include "game/ui/widgets/lists/WidgetScrollerController.h"

namespace game {
namespace {

/// Rows without widgets, of these heights.
class Planks : public WidgetScrollerController {
public:
    static void Describe(Type<Planks>& type) { FIELDS(_template); }

    void Show(const List<float>& heights) {
        // Stored before the reload, which needs the new count and sizes.
        _heights = heights;
        ReloadKeepingPosition();
    }

    int GetNumberOfCells(RecycledScroller&) override { return _heights.Count(); }
    float GetCellViewSize(RecycledScroller&, int index) override { return _heights[index]; }

private:
    Ref<ScrollerCellView> TemplateOf(int) const override { return _template; }
    void Fill(ScrollerCellView&, int) override {}

    Ref<ScrollerCellView> _template;
    List<float> _heights;
};

REGISTER(Planks);

class ScrollerTest : public UIFixture {};

TEST_F(ScrollerTest, AReloadUnderAFingerKeepsTheFirstRowInViewWhereItIs) {
    Build(R"(<Node as="Planks" _scroller="List" _template="Plank">
               <RecycledList name="List" cellSpacing="0" lookAhead="150 150" anchor="bottom-left" size="400"/>
               <Node name="Plank" as="ScrollerCellView" active="false"/>
             </Node>)");
    Planks& planks = *canvas->GetComponentsInChildren<Planks>().First();
    planks.Show({100, 100, 100, 100, 100, 100, 100, 100, 100, 100});
    // Moving up by 250 passes two rows of 100 and stops 50 into the third.
    fingers::Slide({200, 50}, {200, 300});
    ASSERT_EQ(planks.Scroller().ScrollPosition(), 250) << "in the third row";

    planks.Show({100, 180, 100, 100, 100, 100, 100, 100, 100, 100});
    // The second row grew by 80, so 250 becomes 330 and the third row stays put.
    EXPECT_EQ(planks.Scroller().ScrollPosition(), 330);
    fingers::Move({200, 310});
    // The drag goes on from the new position: 10 more, not a jump back.
    EXPECT_EQ(planks.Scroller().ScrollPosition(), 340);

    planks.Show({100, 100});
    // Two rows fill 200 of the 400 in view, which leaves nothing to scroll.
    EXPECT_EQ(planks.Scroller().ScrollPosition(), 0);
}

} // namespace
} // namespace game
