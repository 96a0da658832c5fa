#include "platform/window/Fingers.h"

#include "engine/input/Input.h"
#include "engine/render/Screen.h"

#include <SDL.h>

#include <algorithm>

using namespace engine;

namespace platform {
namespace {

constexpr std::pair<int64_t, int64_t> Mouse(SDL_TOUCH_MOUSEID, 0);
constexpr Uint32 FingerCanceled = SDL_FINGERMOTION + 1; ///< Only SDL 3 has a name for it.

/// A touchpad moves the mouse. Where its fingers lie says nothing about the window.
bool IsTouchpad(SDL_TouchID device) {
    const SDL_TouchDeviceType type = SDL_GetTouchDeviceType(device);
    return type == SDL_TOUCH_DEVICE_INDIRECT_ABSOLUTE || type == SDL_TOUCH_DEVICE_INDIRECT_RELATIVE;
}

Vec2 PlaceOf(const SDL_TouchFingerEvent& touch) {
    return Vec2(touch.x, 1 - touch.y) * Screen::Size();
}

} // namespace

void Fingers::Handle(const SDL_Event& event) {
    const SDL_TouchFingerEvent& touch = event.tfinger;
    const Finger finger(touch.touchId, touch.fingerId);
    if (event.type == SDL_FINGERDOWN && !IsTouchpad(touch.touchId)) {
        Press(finger, PlaceOf(touch));
    } else if (event.type == SDL_FINGERMOTION) {
        Move(finger, PlaceOf(touch));
    } else if (event.type == SDL_FINGERUP) {
        Lift(finger, PlaceOf(touch));
    } else if (event.type == FingerCanceled) {
        Cancel();
    } else if (event.type == SDL_MOUSEBUTTONDOWN && event.button.button == SDL_BUTTON_LEFT) {
        Press(Mouse, ToScreen(event.button.x, event.button.y));
    } else if (event.type == SDL_MOUSEMOTION) {
        Move(Mouse, ToScreen(event.motion.x, event.motion.y));
    } else if (event.type == SDL_MOUSEBUTTONUP && event.button.button == SDL_BUTTON_LEFT) {
        Lift(Mouse, ToScreen(event.button.x, event.button.y));
    } else if (event.type == SDL_MOUSEWHEEL) {
        Input::FeedWheel(event.wheel.preciseY, ToScreen(event.wheel.mouseX, event.wheel.mouseY));
    }
}

void Fingers::Cancel() {
    _numbers.clear();
    Input::FeedCancel();
}

/// Either the mouse touches the window or fingers do: whoever came last. Below X, SDL 3 tells of the first finger as
/// the mouse, too, so what the mouse has pressed passes to a finger that follows.
void Fingers::Press(Finger finger, Vec2 point) {
    const bool isMouseDown = _numbers.contains(Mouse);
    if (isMouseDown && finger != Mouse) {
        _numbers[finger] = _numbers.extract(Mouse).mapped();
        return Move(finger, point);
    }
    if (finger == Mouse && !isMouseDown && !_numbers.empty()) {
        Cancel();
    }
    Input::FeedTouchDown(_numbers.try_emplace(finger, FreeNumber()).first->second, point);
}

void Fingers::Move(Finger finger, Vec2 point) const {
    if (const auto known = _numbers.find(finger); known != _numbers.end()) {
        Input::FeedTouchMove(known->second, point);
    }
}

void Fingers::Lift(Finger finger, Vec2 point) {
    if (const auto known = _numbers.find(finger); known != _numbers.end()) {
        Input::FeedTouchUp(known->second, point);
        _numbers.erase(known);
    }
}

/// Quick taps share a number, so that the `Input` takes them one after the other.
int Fingers::FreeNumber() const {
    int number = 0;
    while (std::ranges::count(_numbers, number, &Numbers::value_type::second) > 0) {
        ++number;
    }
    return number;
}

Vec2 Fingers::ToScreen(int x, int y) const {
    glm::ivec2 size;
    SDL_GetWindowSize(_window, &size.x, &size.y);
    return Vec2(x + 0.5f, size.y - y - 0.5f) * Screen::Size() / Vec2(size);
}

} // namespace platform
