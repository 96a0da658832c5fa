/*
 * Feeds hand-made SDL touch and mouse events to platform::Fingers and checks which gestures and
 * touches the engine reports. The fixture's listeners append gesture names to one string, in the
 * order they are heard. Events go straight to Handle, and HeardBy then runs the engine and takes
 * the string, so a test feeds first and asks afterwards.
 */
#include "engine/core/Engine.h"
#include "engine/input/Gestures.h"
#include "engine/input/Input.h"
#include "engine/render/Screen.h"
#include "platform/window/Fingers.h"
#include "platform/window/GlWindow.h"

#include <SDL2/SDL.h>
#include <gmock/gmock.h>

using namespace engine;

namespace {

constexpr int FingerCanceled = 0x703; ///< Only in SDL 3.
constexpr SDL_TouchID Touchpad = 5;
constexpr SDL_TouchID TouchScreen = 6;
// Both ids have the same low 32 bits (1), so an id cut down to 32 bits would make the two fingers
// one.
constexpr SDL_FingerID Thumb = 0x1'0000'0001;
constexpr SDL_FingerID Forefinger = 0x2'0000'0001;

} // namespace

/// Stands in for the devices, which a test does not have.
extern "C" SDL_TouchDeviceType SDL_GetTouchDeviceType(SDL_TouchID device) {
    return device == Touchpad ? SDL_TOUCH_DEVICE_INDIRECT_RELATIVE : SDL_TOUCH_DEVICE_DIRECT;
}

namespace {

class FingersOnScreen : public testing::Test {
protected:
    FingersOnScreen() {
        const auto note = [this](const char* name) {
            return Unowned([this, name](const Gesture&) { heard += std::string(name) + ";"; });
        };
        Gestures::Current().simpleTap.Add(note("tap"));
        Gestures::Current().swipe.Add(note("swipe"));
        Gestures::Current().pinchOut.Add(note("pinch out"));
    }

    // The place is a fraction of the window, as SDL gives it for fingers, not pixels.
    void Feed(int type, SDL_FingerID finger, Vec2 place, SDL_TouchID device = TouchScreen) {
        SDL_Event event{};
        event.tfinger = {
            .type = static_cast<Uint32>(type), .touchId = device, .fingerId = finger, .x = place.x, .y = place.y};
        fingers.Handle(event);
    }

    // Pixel (50, 50) is the middle of the 100 by 100 window, the same spot as a finger at {0.5,
    // 0.5}.
    void FeedMouse(int type) {
        SDL_Event event{};
        event.button = {.type = static_cast<Uint32>(type), .button = SDL_BUTTON_LEFT, .x = 50, .y = 50};
        fingers.Handle(event);
    }

    std::string HeardBy(double seconds) {
        Engine::Current().Run(seconds);
        return std::exchange(heard, {});
    }

    // Has to be declared before fingers, which is built from its native handle.
    platform::GlWindow window{platform::GlWindow::Kind::Offscreen, "", 100, 100};
    platform::Fingers fingers{window.Native()};
    std::string heard;
};

TEST_F(FingersOnScreen, TwoPinchAndEachStaysWhereItIs) {
    Feed(SDL_FINGERDOWN, Thumb, {0.5f, 0.75f});
    Feed(SDL_FINGERDOWN, Forefinger, {0.5f, 0.5f});
    // The gap to the thumb grows from 0.25 to 0.5 of the height, which makes the pinch an outward
    // one.
    Feed(SDL_FINGERMOTION, Forefinger, {0.5f, 0.25f});
    EXPECT_EQ(HeardBy(0.1), "pinch out;");
    ASSERT_EQ(Input::TouchCount(), 2);
    EXPECT_EQ(Input::Touches()[0].position, Screen::Size() * Vec2(0.5f, 0.25f));
    EXPECT_EQ(Input::Touches()[1].position, Screen::Size() * Vec2(0.5f, 0.75f));
}

// All six events arrive before the engine runs, so a tap that begins and ends between two frames
// has to count too.
TEST_F(FingersOnScreen, QuickTapsOfSeveralAreStillTaps) {
    for (const SDL_FingerID finger : {Thumb, Forefinger, Thumb}) {
        Feed(SDL_FINGERDOWN, finger, {0.5f, 0.5f});
        Feed(SDL_FINGERUP, finger, {0.5f, 0.5f});
    }
    EXPECT_EQ(HeardBy(0.5), "tap;tap;tap;");
}

TEST_F(FingersOnScreen, NeitherATouchpadNorATouchThatIsTakenAwayCounts) {
    Feed(SDL_FINGERDOWN, Thumb, {0.5f, 0.5f}, Touchpad);
    Feed(SDL_FINGERUP, Thumb, {0.5f, 0.5f}, Touchpad);
    Feed(SDL_FINGERDOWN, Thumb, {0.5f, 0.5f});
    Feed(FingerCanceled, Thumb, {0.5f, 0.5f});
    // After the cancellation, neither this long move nor the lifting may still make a swipe or a
    // tap.
    Feed(SDL_FINGERMOTION, Thumb, {0.5f, 0.9f});
    Feed(SDL_FINGERUP, Thumb, {0.5f, 0.9f});
    EXPECT_EQ(HeardBy(0.5), "");
}

TEST_F(FingersOnScreen, TheFirstMayBeTheMouseTooAndTheMouseTakesOver) {
    FeedMouse(SDL_MOUSEBUTTONDOWN);
    Feed(SDL_FINGERDOWN, Thumb, {0.5f, 0.5f});
    FeedMouse(SDL_MOUSEBUTTONUP);
    Feed(SDL_FINGERUP, Thumb, {0.5f, 0.5f});
    EXPECT_EQ(HeardBy(0.5), "tap;");

    // This finger is never lifted. The mouse press has to end its touch, or TouchCount would stay
    // at 1.
    Feed(SDL_FINGERDOWN, Thumb, {0.5f, 0.5f});
    FeedMouse(SDL_MOUSEBUTTONDOWN);
    FeedMouse(SDL_MOUSEBUTTONUP);
    EXPECT_EQ(HeardBy(0.5), "tap;");
    EXPECT_EQ(Input::TouchCount(), 0);
}

} // namespace
