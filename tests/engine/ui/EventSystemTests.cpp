/*
 * Checks where touches end up: on buttons, on what lies behind them, or in the world behind the
 * UI. BuildAndListen creates controls and records each press, release and click as text, and Heard
 * takes that text and empties it, so each expectation covers what happened since the last one. The
 * tests then vary what stands between finger and control, such as groups, masks, other canvases,
 * input modules and recent taps. The last two tests add a camera, for colliders and for a canvas
 * placed in the world.
 */
#include "UIFixture.h"
#include "engine/input/Gestures.h"
#include "engine/physics/Collider.h"
#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/controls/Button.h"
#include "engine/ui/events/EventSystem.h"

namespace engine {

using testing::ElementsAre;
using testing::IsEmpty;

namespace {

// Lets touches through to the nodes of one name, for every step of a touch alike. A test can
// change the name in the middle of a press.
class OnlyNamed : public InputModule {
public:
    bool Allows(const Node& target, Step step) const override { return target.Name() == name; }

    std::string name;
};

// Counts the clicks that reach a collider, to tell touches on the world from touches on the UI.
class ClickCounter : public Component, public IColliderPressHandler {
public:
    void OnColliderClick() override { ++clicks; }

    int clicks = 0;
};

} // namespace

class EventSystemTest : public UIFixture {
protected:
    void BuildAndListen(const std::string& children) {
        Build(children);
        for (const Ref<Button>& button : canvas->GetComponentsInChildren<Button>()) {
            // Copied into the callback, so that it does not depend on the button still being
            // there. Only a press writes the name; the release and click after it belong to the
            // same button.
            const std::string name = button->GetNode().Name();
            button->onPress.Add(Unowned([this, name] { heard += "press " + name + ";"; }));
            button->onRelease.Add(Unowned([this] { heard += "release;"; }));
            button->onClick.Add(Unowned([this] { heard += "click;"; }));
        }
    }

    std::string Heard() { return std::exchange(heard, {}); }

    static List<std::string> Pressable() {
        return EventSystem::PressableControls().Select(
            [](const PressableControl& found) { return found.node->Name(); });
    }

    // The centre of a 1080 x 1920 screen, where a node without anchor or offset is placed.
    const Vec2 middle{540, 960};
    // The button node draws nothing itself; Face covers it and catches the touch. At 200 units
    // around the middle it spans 440 to 640 and 860 to 1060.
    const std::string buyButton = R"(<Node name="Buy" as="CanvasGroup Button" size="200">
                                       <Node name="Face" field="face" as="Graphic" anchor="stretch"/></Node>)";
    std::string heard;
};

TEST_F(EventSystemTest, AButtonSinksAndClicksOnlyWhenReleasedOnIt) {
    BuildAndListen(buyButton);
    fingers::Down(middle);
    // While pressed the face sinks by 8, from 860 to 852.
    EXPECT_EQ(PlaceOf("Face"), "440 852 200 200");
    fingers::Up(middle);
    EXPECT_EQ(PlaceOf("Face"), "440 860 200 200");
    EXPECT_EQ(Heard(), "press Buy;release;click;");

    // Slide leaves the finger down, so an Up has to follow. Letting go elsewhere releases the
    // button without a click, and so does a touch that the system cancels.
    fingers::Slide(middle, {100, 100});
    fingers::Up({100, 100});
    EXPECT_EQ(Heard(), "press Buy;release;");

    fingers::Down(middle);
    Input::FeedCancel();
    Step();
    EXPECT_EQ(Heard(), "press Buy;release;");
}

TEST_F(EventSystemTest, APressSurvivesItsButtonBlinkingButNotItsEnd) {
    BuildAndListen(buyButton);
    fingers::Down(middle);
    // Off and on again without a step in between, so the press carries on to its click. Still
    // being off when the finger lifts costs the click but not the release.
    Find("Buy").SetActive(false);
    Find("Buy").SetActive(true);
    fingers::Up(middle);
    EXPECT_EQ(Heard(), "press Buy;release;click;");

    fingers::Down(middle);
    Find("Buy").SetActive(false);
    fingers::Up(middle);
    EXPECT_EQ(Heard(), "press Buy;release;");

    Find("Buy").SetActive(true);
    // Gives the button time to settle after its return; as the double-tap tests below show, a
    // touch too soon after a tap may go unheard.
    Engine::Current().Run(1);
    fingers::Down(middle);
    DestroyNow(Find("Buy"));
    fingers::Up(middle);
    // A destroyed button tells nobody of a release.
    EXPECT_EQ(Heard(), "press Buy;");
}

TEST_F(EventSystemTest, ADisabledButtonSwallowsTouchesUnlessItsGroupLetsThemThrough) {
    // Back fills the screen behind Buy, so any touch that Buy lets through is heard there.
    BuildAndListen(R"(<Node name="Back" as="Graphic Button" anchor="stretch"/>)" + buyButton);
    Get<Button>("Buy").SetIsInteractable(false);
    fingers::Tap(middle);
    EXPECT_TRUE(Get<Graphic>("Face").IsGrey());
    Get<Button>("Buy").SetIsInteractable(true);
    // Switching off the group stops the button as well but does not grey its face, unlike
    // switching off the button itself. In both cases the touch goes no further.
    Get<CanvasGroup>("Buy").SetIsInteractable(false);
    fingers::Tap(middle);
    EXPECT_FALSE(Get<Graphic>("Face").IsGrey());
    EXPECT_EQ(Heard(), "");

    Get<CanvasGroup>("Buy").SetBlocksRaycasts(false);
    fingers::Tap(middle);
    EXPECT_EQ(Heard(), "press Back;release;click;");
}

TEST_F(EventSystemTest, TouchesFollowTheDrawingOrder) {
    Build(R"(<Node name="Lifted" as="Canvas Graphic" overridesSorting="true" sortingOrder="1"/>
             <Node name="Sunk" as="Canvas Graphic" overridesSorting="true" sortingLayer="Background" sortingOrder="9"/>
             <Node name="Parent" as="Graphic"><Node name="Child" as="Graphic"/></Node>
             <Node name="Deaf" as="Graphic" raycastTarget="false"/>)");
    const auto names = EventSystem::RaycastAll(middle).Select([](const Ref<Node>& node) { return node->Name(); });
    // From front to back: Lifted is raised by its order, and a child lies over its parent. Sunk
    // comes last in spite of its order of 9, since the layer counts before the order. Deaf would
    // lie in front of Child but is not a raycast target.
    EXPECT_THAT(names, ElementsAre("Lifted", "Child", "Parent", "Sunk"));
}

TEST_F(EventSystemTest, AnInputModuleHoldsThePlayerToOneControl) {
    BuildAndListen(buyButton + R"(<Node name="Close" as="Graphic Button" anchor="top"/>)");
    const Ref<OnlyNamed> module = canvas->AddComponent<OnlyNamed>();
    module->name = "Close";
    EXPECT_THAT(Pressable(), ElementsAre("Close"));
    fingers::Tap(middle);
    fingers::Tap(CenterOf("Close"));
    EXPECT_EQ(Heard(), "press Close;release;click;");

    fingers::Down(CenterOf("Close"));
    // No node has this name, so the module forbids Close while it is held. The button is released
    // but must not click.
    module->name = "Nothing";
    fingers::Up(CenterOf("Close"));
    EXPECT_EQ(Heard(), "press Close;release;");
}

TEST_F(EventSystemTest, PressableControlsComeWithPointsThatPressThem) {
    // The plain Graphic covers heights 710 to 1210. Covered vanishes behind it, while Peeking,
    // centred at 1180, still shows above 1210. The mask ends at 300: Sliver, centred at 345,
    // reaches a little below that, and Clipped does not. So the points to press cannot simply be
    // the centres.
    BuildAndListen(R"(<Node name="Covered" as="Graphic Button"/>
                      <Node name="Peeking" as="Graphic Button" size="200" offset="0 220"/>
                      <Node as="Graphic" size="500"/>
                      <Node name="Off" as="Graphic Button" interactable="false" anchor="top"/>
                      <Node as="RectMask" anchor="bottom" size="300">
                        <Node name="Sliver" as="Graphic Button" offset="0 195"/>
                        <Node name="Clipped" as="Graphic Button" offset="0 300"/>
                      </Node>)");
    for (const PressableControl& control : EventSystem::PressableControls()) {
        fingers::Tap(control.point);
    }
    EXPECT_THAT(Pressable(), ElementsAre("Peeking", "Sliver"));
    EXPECT_EQ(Heard(), "press Peeking;release;click;press Sliver;release;click;");
}

TEST_F(EventSystemTest, TheSecondTapOfADoubleTapMissesWhatTheFirstHasBroughtUpOrUncovered) {
    BuildAndListen(buyButton + R"(<Canvas name="Store" overridesSorting="true" sortingOrder="5">
                                    <Graphic name="Pay" as="Button" size="300"/></Canvas>)");
    // Opening the store lays Pay over Buy, and closing it uncovers Buy again, so either click puts
    // a different button under the finger.
    const auto turnStore = [this] { Find("Store").SetActive(!Find("Store").IsActiveSelf()); };
    for (const char* name : {"Buy", "Pay"}) {
        Get<Button>(name).onClick.Add(Unowned(turnStore));
    }
    // The store is built open and has to be closed before the first tap can reach Buy.
    turnStore();
    for (const char* heardOnce : {"press Buy;release;click;", "press Pay;release;click;"}) {
        fingers::Tap(middle);
        // The button that has just come under the finger is not offered as pressable either, so a
        // caller that relies on the list will not tap in vain.
        EXPECT_THAT(Pressable(), IsEmpty());
        Engine::Current().Run(0.2);
        fingers::Tap(middle);
        EXPECT_EQ(Heard(), heardOnce);
        // Together with the 0.2 before, this is long enough for the next tap to count as a new
        // one.
        Engine::Current().Run(0.4);
    }
    fingers::Tap(middle);
    EXPECT_EQ(Heard(), "press Buy;release;click;");

    turnStore();
    Screen::SetSize(1920, 1080); // A finger's breadth is no larger in a wide window.
    Engine::Current().Run(1);
    fingers::Tap({960, 540});
    // This tap comes as quickly as a second tap would, but 70 pixels to the side it counts as one
    // of its own, so Pay hears it.
    fingers::Tap({1030, 540});
    EXPECT_EQ(Heard(), "press Buy;release;click;press Pay;release;click;");
}

TEST_F(EventSystemTest, TheSecondTapOfADoubleTapMissesTheWorldTooButMayBecomeADragOrAPinch) {
    BuildAndListen(buyButton);
    // The button hides on its click, so a second touch at the same spot meets the bare world.
    Get<Button>("Buy").onClick.Add(Unowned([this] { Find("Buy").SetActive(false); }));
    std::string inWorld;
    const auto listen = [&](Event<const Gesture&>& event, const char* name) {
        // Gestures over the UI add nothing, so the first tap, which lands on the button, leaves no
        // trace in the result.
        event.Add(Unowned([&inWorld, name](const Gesture& gesture) { inWorld += gesture.isOverUI ? "" : name; }));
    };
    listen(Gestures::Current().simpleTap, "tap");
    listen(Gestures::Current().swipeStart, "swipe");
    listen(Gestures::Current().pinch, "pinch");
    // Shows the button again, waits until earlier taps no longer matter, taps it, and makes the
    // given touch after the given time. The finger at the middle is lifted here, so a touch must
    // leave that one down.
    const auto tapTheButtonAnd = [&](double secondsLater, const std::function<void()>& touch) {
        Find("Buy").SetActive(true);
        Engine::Current().Run(1);
        fingers::Tap(middle);
        Engine::Current().Run(secondsLater);
        touch();
        fingers::Up(middle);
        return std::exchange(inWorld, {});
    };
    const auto comeDown = [&] { fingers::Down(middle); };
    const auto drag = [&] { fingers::Slide(middle, middle + Vec2(50, 0)); };
    const auto spreadTwoFingers = [&] {
        // The second finger moves away and is lifted again; the first stays for the caller to
        // lift.
        fingers::Down(middle);
        fingers::Down({100, 100}, 1);
        fingers::Move({50, 50}, 1);
        fingers::Up({50, 50}, 1);
    };
    // After 0.2 seconds a plain touch is still the rest of a double tap and is dropped, but one
    // that turns into a drag or a pinch is meant and gets through. After 0.5 seconds even the
    // plain one counts.
    EXPECT_EQ(tapTheButtonAnd(0.2, comeDown), "");
    EXPECT_EQ(tapTheButtonAnd(0.2, drag), "swipe");
    EXPECT_EQ(tapTheButtonAnd(0.2, spreadTwoFingers), "pinch");
    EXPECT_EQ(tapTheButtonAnd(0.5, comeDown), "tap");
}

TEST_F(EventSystemTest, TheWorldIsPressedOnlyWhereNoUICoversIt) {
    BuildAndListen(buyButton);
    Node::Create("Camera")->AddComponent<Camera>();
    // Large enough to lie behind both the button and the spot at height 700 below it.
    const Ref<Node> ride =
        Instantiate(*Assets::ParsePrefab(R"(<Node as="BoxCollider" position="0 0 20" scale="15"/>)"));
    const Ref<ClickCounter> counter = ride->AddComponent<ClickCounter>();
    // The button is in front here, so the collider hears nothing.
    fingers::Tap(middle);
    fingers::Slide({540, 700}, {600, 700});
    fingers::Up({600, 700});
    // Even a finger that returns to where it came down has moved too far for a click.
    fingers::Slide({540, 700}, {600, 700});
    fingers::Move({540, 700});
    fingers::Up({540, 700});
    EXPECT_EQ(counter->clicks, 0);
    fingers::Tap({540, 700});
    EXPECT_EQ(counter->clicks, 1);
}

TEST_F(EventSystemTest, ACanvasInTheWorldIsPressedThroughTheCamera) {
    Screen::SetSize(1080, 1920);
    Node::Create("Camera")->AddComponent<Camera>();
    canvas = Instantiate(*Assets::ParsePrefab(R"(<Node as="Canvas" mode="World" position="5 0 20" scale="0.02">
                                                   <Node name="Sign" as="Graphic Button"/></Node>)"));
    // The sign's centre is at 732 + 48 = 780, which is 240 right of the middle for 5 world units,
    // or 48 pixels a unit. Its width of 96 pixels is then 2 units, which at a scale of 0.02 makes
    // 100 on the canvas.
    EXPECT_EQ(PlaceOf("Sign"), "732 912 96 96");
    EXPECT_THAT(Pressable(), ElementsAre("Sign"));
}

} // namespace engine
