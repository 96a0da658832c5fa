/*
 * Keeps the picture's size and safe area for the current run and tells listeners of changes.
 */
#include "engine/render/Screen.h"

#include "engine/core/Engine.h"
#include "engine/core/Error.h"

namespace engine {
namespace {

struct ScreenState {
    int width = Screen::DefaultWidth;
    int height = Screen::DefaultHeight;
    Rect safeArea{0, 0, Screen::DefaultWidth, Screen::DefaultHeight};
    Event<> changed;
};

} // namespace

int Screen::Width() {
    return PerRun<ScreenState>().width;
}

int Screen::Height() {
    return PerRun<ScreenState>().height;
}

Vec2 Screen::Size() {
    return Vec2(Width(), Height());
}

void Screen::SetSize(int width, int height) {
    if (width < 1 || height < 1) {
        throw Error("A screen cannot be {} x {} pixels", width, height);
    }
    ScreenState& state = PerRun<ScreenState>();
    // An unchanged size returns early, which raises no event and keeps a safe area that was set by
    // hand.
    if (width == state.width && height == state.height) {
        return;
    }
    state.width = width;
    state.height = height;
    // The new size must be stored first, because `Size` reads it here. Going through `SetSafeArea`
    // raises one event, when both values are already new.
    SetSafeArea(Rect::Between(Vec2(0), Size()));
}

Rect Screen::SafeArea() {
    return PerRun<ScreenState>().safeArea;
}

void Screen::SetSafeArea(Rect area) {
    PerRun<ScreenState>().safeArea = area;
    Changed().Invoke();
}

Event<>& Screen::Changed() {
    return PerRun<ScreenState>().changed;
}

} // namespace engine
