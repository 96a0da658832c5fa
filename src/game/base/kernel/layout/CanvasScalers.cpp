/*
 * Picks whether a canvas scales by width or by height. Enabling starts a routine that waits for a
 * main camera, lets the subclass adjust its scaler, and then marks the setup as done.
 */
#include "game/base/kernel/layout/CanvasScalers.h"

#include "engine/render/Camera.h"
#include "engine/render/Screen.h"

namespace game {

namespace {

constexpr float WidestPhoneAspect = 0.6f;   // Width to height.
constexpr float TallestNormalPhone = 2.17f; // Height to width.

} // namespace

void CanvasMatchChooser::OnEnable() {
    if (!_isSetup) {
        StartRoutine(SetUp());
    }
}

Routine CanvasMatchChooser::SetUp() {
    // One of the subclasses reads the camera's aspect in `Adjust`, so there must be a camera
    // first.
    co_await Until([] { return static_cast<bool>(Camera::Main()); });
    Adjust();
    _isSetup = true;
}

DESCRIBE(iPadCanvasScaler) {
    FIELDS(canvasScaler);
}

bool iPadCanvasScaler::IsMobileAspectRatio() {
    return Camera::Main()->Aspect() < WidestPhoneAspect;
}

bool iPadCanvasScaler::HasScreen(int width, int height) {
    return Screen::Width() == width && Screen::Height() == height;
}

void iPadCanvasScaler::Adjust() {
    const bool isKnownPhone = IsiPhoneX() || IsGalaxy9();
    const bool isKnownTablet = IsiPadPro12() || IsiPadPro11() || IsiPadAir2() || IsAndroidTablet() || IsiPadAir5();
    // The listed sizes outrank the aspect. Another screen, say 1080 by 1920 with a camera aspect
    // of 0.5625, is below 0.6 and counts as a phone.
    if (isKnownPhone || (!isKnownTablet && IsMobileAspectRatio())) {
        AdjustForMobile();
    } else {
        AdjustForTablet();
    }
}

DESCRIBE(NarrowPhoneCanvasScaler) {
    FIELDS(_canvasScaler);
}

void NarrowPhoneCanvasScaler::Adjust() {
    // 1080 by 2400 is about 2.22 and narrow; 1080 by 1920 is about 1.78 and normal.
    if (Screen::Size().y / Screen::Size().x > TallestNormalPhone) {
        AdjustForNarrowPhone();
    } else {
        AdjustForNormalPhone();
    }
}

} // namespace game
