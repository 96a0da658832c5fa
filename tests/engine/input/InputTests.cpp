/*
 * Feeds touches, wheel turns and keys to the input system and checks which gestures come out.
 * SetUp subscribes to the gesture events, and each listener appends a short entry to heard, so one
 * string holds the kind, order and figure of what was recognised. The fingers helpers play a touch
 * step by step, while the Feed calls followed by Step give control over what falls within a single
 * frame.
 */
#include "engine/input/Gestures.h"
#include "engine/render/Screen.h"
#include "engine/scene/Assets.h"
#include "support/Fingers.h"

#include <gtest/gtest.h>

namespace engine {

class InputTest : public testing::Test {
protected:
    void SetUp() override {
        Gestures& gestures = Gestures::Current();
        Listen(gestures.simpleTap, "tap");
        Listen(gestures.swipeStart, "start");
        Listen(gestures.swipe, "swipe");
        Listen(gestures.swipeEnd, "end");
        Listen(gestures.pinchIn, "in");
        Listen(gestures.pinchOut, "out");
        Listen(gestures.pinchEnd, "pinched");
    }

    /// Notes a gesture with its x, or for a pinch its amount.
    void Listen(Event<const Gesture&>& event, std::string name) {
        event.Add(Unowned([this, name](const Gesture& gesture) {
            // A pinch that ends has no positive deltaPinch, so it is noted by its x like a tap or
            // a swipe.
            const float figure = gesture.deltaPinch > 0 ? gesture.deltaPinch : gesture.position.x;
            heard += fmt::format("{} {}{};", name, figure, gesture.isOverUI ? " on UI" : "");
        }));
    }

    std::string heard;
};

TEST_F(InputTest, TouchesFedBetweenTwoFramesAreAllSeen) {
    // Both touches use finger 0 and are over before the first frame, so reading just the latest
    // state would lose them. The taps are noted where the finger was lifted, 3 pixels further on.
    for (const float x : {100.0f, 200.0f}) {
        Input::FeedTouchDown(0, {x, 100});
        Input::FeedTouchUp(0, {x + 3, 100});
    }
    Engine::Current().Step();
    EXPECT_TRUE(Input::WasPressed());
    Engine::Current().Run(0.1);
    EXPECT_EQ(heard, "tap 103;tap 203;");
    EXPECT_EQ(Input::TouchCount(), 0);
}

TEST_F(InputTest, ASwipeOrACancelledTouchIsNoTap) {
    // Three steps of 6 pixels: 106 is still too near for a swipe, and 112 starts one, reported
    // from where the finger went down. Coming back to 100 does not turn it into a tap again.
    fingers::Slide({100, 100}, {118, 100}, 3);
    fingers::Move({100, 100});
    fingers::Up({100, 100});
    fingers::Down({100, 100});
    Input::FeedCancel();
    Engine::Current().Step();
    EXPECT_EQ(heard, "start 100;swipe 112;swipe 118;swipe 100;end 100;");
}

TEST_F(InputTest, AFingerMayTrembleByMorePixelsOnADenseScreen) {
    const auto tremble = [](float pixels) {
        fingers::Slide({100, 100}, {100 + pixels, 100}, 1);
        fingers::Up({100 + pixels, 100});
    };
    tremble(9);
    // At four times the default size the limit grows fourfold too: 39 pixels still make a tap and
    // 40 make a swipe.
    Screen::SetSize(4 * Screen::DefaultWidth, 4 * Screen::DefaultHeight);
    tremble(39);
    tremble(40);
    EXPECT_EQ(heard, "tap 109;tap 139;start 100;swipe 140;end 140;");
}

TEST_F(InputTest, ASwipeEndsAtThePaceOfTheFingerThatIsLifted) {
    float pace = 0;
    Gestures::Current().swipeEnd.Add(Unowned([&](const Gesture& gesture) { pace = gesture.deltaPosition.x; }));
    // 200 pixels in 10 steps make 20 a frame, the pace expected at the end. One frame without
    // movement must not wipe it out, but a rest of 0.3 seconds must.
    fingers::Slide({100, 100}, {300, 100}, 10);
    fingers::Up({300, 100});
    EXPECT_NEAR(pace, 20, 0.5);

    fingers::Slide({100, 100}, {300, 100}, 10);
    fingers::Move({300, 100}); // The screen has told nothing new by this frame.
    fingers::Up({300, 100});
    EXPECT_GT(pace, 10);

    fingers::Slide({100, 100}, {300, 100}, 10);
    Engine::Current().Run(0.3);
    fingers::Up({300, 100});
    EXPECT_NEAR(pace, 0, 0.01);
}

TEST_F(InputTest, ASecondFingerTurnsASwipeIntoAPinch) {
    fingers::Slide({100, 100}, {150, 100}, 1);
    fingers::Down({300, 100}, 1);
    // The fingers stood 150 apart. At 340 they are 190 apart, which gives out 40, and at 250 they
    // are 100 apart, which gives in 90. The pinch ends at their middle, (150 + 250) / 2 = 200.
    fingers::Move({340, 100}, 1);
    fingers::Move({250, 100}, 1);
    fingers::Up({250, 100}, 1);
    fingers::Up({150, 100});
    EXPECT_EQ(heard, "start 100;swipe 150;end 150;out 40;in 90;pinched 200;");
}

TEST_F(InputTest, TheWheelPinchesAndTheBackKeyLastsOneFrame) {
    Input::FeedWheel(-2, {50, 50});
    Input::FeedKey(Key::Back);
    Engine::Current().Step();
    EXPECT_TRUE(Input::WasBackPressed());
    Engine::Current().Step();
    EXPECT_FALSE(Input::WasBackPressed());
    EXPECT_EQ(heard, "in 120;pinched 50;");
}

TEST_F(InputTest, AGestureThatBeganOnTheUIStaysOnIt) {
    const Ref<Node> canvas = Instantiate(*Assets::ParsePrefab(R"(<Node as="Canvas Graphic"/>)"));
    fingers::Down({100, 100});
    // The canvas goes away while the finger is down, yet the tap still counts as on the UI,
    // because that is settled where the touch begins.
    canvas->SetActive(false);
    fingers::Up({100, 100});
    fingers::Tap({100, 100});
    EXPECT_EQ(heard, "tap 100 on UI;tap 100;");
}

} // namespace engine
