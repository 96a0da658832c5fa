/*
 * Sets the anchors of its RectTransform so that it covers the screen's safe area, on creation and
 * again at each screen change. SafeArea first widens the area to the ignored edges,
 * WithMirroredNotch may then narrow or shift it for symmetry, and the offset is applied last. All
 * of this is in pixels until FitToSafeArea turns it into fractions of the screen.
 */
#include "game/ui/safe_area/SafeAreaFitter.h"

#include "engine/render/Screen.h"
#include "engine/ui/graphics/Label.h"

namespace game {

DESCRIBE(OrientationData) {
    FIELDS(orientation, SafeArea);
}

DESCRIBE(SimulatedDeviceData) {
    FIELDS(deviceName, orientationData, notes);
}

DESCRIBE(SafeAreaFitter) {
    // FitToSafeArea uses this component without checking for it.
    type.Requires<RectTransform>();
    FIELDS(_ensureNotchSymmetry, _ignoreVerticalSafeArea, _ignoreTopSafeArea, _ignoreBottomSafeArea, _applyOffset,
           _offset);
    OPTIONAL_FIELDS(_debugInfo, _debugLabel);
}

void SafeAreaFitter::OnCreate() {
    FitToSafeArea();
    Screen::Changed().Add({this, &SafeAreaFitter::OnScreenChanged});
    if (_debugInfo) {
        _debugInfo->SetActive(false);
    }
}

Rect SafeAreaFitter::SafeArea() const {
    Vec2 min = Screen::SafeArea().Min();
    Vec2 max = Screen::SafeArea().Max();
    // The vertical flag must be set along with the flag of the edge. Y grows upwards, so 0 is the
    // bottom of the screen.
    if (_ignoreVerticalSafeArea && _ignoreBottomSafeArea) {
        min.y = 0;
    }
    if (_ignoreVerticalSafeArea && _ignoreTopSafeArea) {
        max.y = Screen::Size().y;
    }
    return Rect::Between(min, max);
}

bool SafeAreaFitter::IsPortraitScreen() const {
    return Screen::Height() >= Screen::Width();
}

ScreenOrientation SafeAreaFitter::Orientation() const {
    if (IsPortraitScreen()) {
        return ScreenOrientation::Portrait;
    }
    const Rect area = Screen::SafeArea();
    // Compares the gaps on both sides: on a screen 2400 wide with a safe area from 0 to 2300, the
    // right gap of 100 beats the left one of 0. Equal gaps count as LandscapeLeft.
    const bool hasNotchOnTheRight = Screen::Size().x - area.Max().x > area.x;
    return hasNotchOnTheRight ? ScreenOrientation::LandscapeRight : ScreenOrientation::LandscapeLeft;
}

void SafeAreaFitter::FitToSafeArea() {
    const Rect area = _ensureNotchSymmetry ? WithMirroredNotch(SafeArea()) : SafeArea();
    const Vec2 inset = _applyOffset ? _offset : Vec2(0);
    // Anchors run from 0 to 1, so pixel 240 of 2400 becomes 0.1. The clamp keeps an offset from
    // pushing them off the screen.
    const auto toAnchor = [](Vec2 pixels) { return glm::clamp(pixels / Screen::Size(), 0.0f, 1.0f); };
    GetComponent<RectTransform>()->SetAnchors(toAnchor(area.Min() + inset), toAnchor(area.Max() - inset));
    ShowDebugText();
}

Rect SafeAreaFitter::WithMirroredNotch(const Rect& area) const {
    Vec2 min = area.Min();
    Vec2 max = area.Max();
    switch (Orientation()) {
    case ScreenOrientation::Portrait:
        // Gives the bottom the same gap as the top: with a height of 2400 and a top edge at 2300,
        // the bottom edge moves to 100.
        min.y = Screen::Size().y - max.y;
        break;
    case ScreenOrientation::PortraitUpsideDown:
        max.y = Screen::Size().y - min.y;
        break;
    case ScreenOrientation::LandscapeLeft:
        max.x = Screen::Size().x - min.x;
        break;
    case ScreenOrientation::LandscapeRight:
        min.x = Screen::Size().x - max.x;
        break;
    }
    return Rect::Between(min, max);
}

void SafeAreaFitter::ShowDebugText() const {
    if (_debugLabel) {
        // Shows the area as the screen reports it, before ignored edges, mirroring and offset.
        const Rect area = Screen::SafeArea();
        _debugLabel->SetText(fmt::format("Device SafeArea Position: ({}, {})\n Device SafeArea Size: ({}, {})", area.x,
                                         area.y, area.width, area.height));
    }
}

} // namespace game
