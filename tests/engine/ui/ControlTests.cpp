/*
 * Checks the ready-made controls by building them from XML and touching them as a player would.
 * The fixture's Build, Get, Find and PlaceOf create the controls and look them up, and the fingers
 * functions play the touches. Most expectations concern what is seen, such as places, labels and
 * active nodes, and the values that controls report.
 */
#include "UIFixture.h"
#include "engine/ui/controls/Dropdown.h"
#include "engine/ui/controls/InputField.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/controls/Toggle.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/graphics/Label.h"

namespace engine {

class ControlTest : public UIFixture {};

TEST_F(ControlTest, AGroupKeepsExactlyOneToggleOn) {
    Build(R"(<Node as="ToggleGroup">
               <Node name="A" as="Graphic Toggle" isOn="true"/>
               <Node name="B" as="Graphic Toggle" offset="200 0"><Node name="Tick" field="whenOn"/></Node>
             </Node>)");
    List<bool> changesOfA;
    // Listens only after building, so the initial isOn of A is not recorded. The single false
    // comes from the first tap on B; the second tap may neither switch B off nor tell A again.
    Get<Toggle>("A").onValueChanged.Add(Unowned([&](bool isOn) { changesOfA.Add(isOn); }));
    EXPECT_FALSE(Find("Tick").IsActiveSelf());
    fingers::Tap(CenterOf("B"));
    fingers::Tap(CenterOf("B"));
    EXPECT_TRUE(Get<Toggle>("B").IsOn());
    EXPECT_TRUE(Find("Tick").IsActiveSelf());
    EXPECT_THAT(changesOfA, testing::ElementsAre(false));
}

TEST_F(ControlTest, ABarFillsInFourDirectionsAndSurvivesBadNumbers) {
    // A value of 2 out of 8 fills a quarter, which is 100 of the 400 units. A place reads as x, y,
    // width and height, with y counted from the bottom.
    Build(R"(<Node name="Bar" as="Graphic Slider" value="2" maxValue="8" anchor="bottom-left" size="400">
               <Node name="Fill" field="fill" anchor="stretch"/></Node>)");
    Slider& bar = Get<Slider>("Bar");
    const std::pair<SliderDirection, std::string> cases[] = {{SliderDirection::RightToLeft, "300 0 100 400"},
                                                             {SliderDirection::BottomToTop, "0 0 400 100"},
                                                             {SliderDirection::TopToBottom, "0 300 400 100"},
                                                             {SliderDirection::LeftToRight, "0 0 100 400"}};
    for (const auto& [direction, place] : cases) {
        // Spreads the fill over the whole bar again, so that no case inherits the anchors of the
        // one before. LeftToRight comes last because the check after the bad numbers relies on it.
        Get<RectTransform>("Fill").Stretch();
        bar.SetDirection(direction);
        EXPECT_EQ(PlaceOf("Fill"), place);
    }
    // A bar without a handle is for show and takes no presses.
    EXPECT_TRUE(EventSystem::PressableControls().IsEmpty());
    bar.SetValue(INFINITY);
    EXPECT_EQ(bar.Value(), 8);
    bar.SetValue(NAN);
    // With a range from 0 to 0 the filled share would be a division by zero; the fill has to come
    // out empty.
    bar.SetMaxValue(0);
    EXPECT_EQ(PlaceOf("Fill"), "0 0 0 400");
}

TEST_F(ControlTest, ASliderFollowsTheFinger) {
    Build(R"(<Node name="Volume" as="Graphic Slider" maxValue="10" wholeNumbers="true" anchor="left" size="1000 100">
               <Node name="Knob" field="handle" size="50"/></Node>)");
    // The finger ends far below the slider, which still follows it. At 720 of 1000 the value is
    // 7.2, rounded to 7, and the knob sits at 700, the place of the value and not of the finger.
    fingers::Slide({100, 960}, {720, 500});
    EXPECT_EQ(Get<Slider>("Volume").Value(), 7);
    EXPECT_NEAR(CenterOf("Knob").x, 700, 0.01);
}

TEST_F(ControlTest, AnInputFieldTakesWholeCharactersWhileFocused) {
    Build(R"(<InputField name="Name" characterLimit="4"/>)");
    InputField& field = Get<InputField>("Name");
    Input::FeedText("unheard");
    fingers::Tap(CenterOf("Name"));
    // The line break is dropped and the limit of 4 counts characters, not bytes, so the two-byte ñ
    // still fits. The tag shows as typed and is not obeyed.
    Input::FeedText("<b>\nñandú");
    Step();
    EXPECT_EQ(Get<Label>("Typed").PlainText(), "<b>ñ");
    EXPECT_FALSE(Find("Hint").IsActiveSelf());

    // The first backspace must remove both bytes of ñ, the second the closing bracket.
    Input::FeedKey(Key::Backspace);
    Input::FeedKey(Key::Backspace);
    Engine::Current().Run(0.1);
    EXPECT_EQ(field.Text(), "<b");
    fingers::Tap({10, 10});
    EXPECT_FALSE(field.IsFocused() || Input::WantsText());
}

TEST_F(ControlTest, ADropdownOpensOverEverythingAndClosesOnAChoiceOrBesideIt) {
    // The Graphic comes after the dropdown, so it would normally lie over it and catch touches in
    // the lower 900 units. The open list has to rise above it for its items to be tapped.
    Build(R"(<Dropdown name="Filter" options="All, Rare, Epic"/>
             <Node as="Graphic" anchor="bottom-stretch" height="900"/>)");
    fingers::Tap(CenterOf("Filter"));
    // Items count from 0, so this is Epic. Closing by a tap beside the list later leaves that
    // choice as it was.
    fingers::Tap(CenterOf("Item 2"));
    EXPECT_EQ(Get<Label>("Caption").Text(), "Epic");
    fingers::Tap(CenterOf("Filter"));
    EXPECT_TRUE(Get<Dropdown>("Filter").IsExpanded());
    fingers::Tap({10, 10});
    EXPECT_FALSE(Get<Dropdown>("Filter").IsExpanded());
    EXPECT_EQ(Get<Dropdown>("Filter").Value(), 2);
}

} // namespace engine
