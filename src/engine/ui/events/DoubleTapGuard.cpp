#include "engine/ui/events/DoubleTapGuard.h"

#include "engine/core/Time.h"
#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/events/EventSystem.h"

namespace engine {

namespace {

/// What a tap brings up may have to wait for a server.
constexpr double WatchSeconds = 2;

/// From the end of one tap of a double tap to the next.
constexpr double SecondsBetweenTaps = 0.45;

/// How far apart the taps of a double tap may lie, in a canvas's units.
constexpr float SpotRadius = 0.08f * CanvasScaler::DesignSize.x;

Ref<Canvas> SurfaceOf(const Ref<Node>& graphic) {
    for (Ref<Node> node = graphic; node; node = node->Parent()) {
        if (const Ref<Canvas> canvas = node->GetComponent<Canvas>(); canvas && canvas->SortsItself()) {
            return canvas;
        }
    }
    return nullptr;
}

} // namespace

void DoubleTapGuard::Remember(Vec2 screenPoint, const Ref<Node>& graphic) {
    _spot = screenPoint;
    _surface = SurfaceOf(graphic);
    _tappedAt = Time::RealSinceStart();
    _changedAt = NoTime;
}

void DoubleTapGuard::Watch() {
    if (!IsWatching()) {
        return;
    }
    if (const Ref<Canvas> surface = SurfaceOf(EventSystem::Raycast(_spot)); surface != _surface) {
        _surface = surface;
        _changedAt = Time::RealSinceStart();
    }
}

bool DoubleTapGuard::Refuses(Vec2 screenPoint) const {
    const float pixelsPerUnit = CanvasScaler::ScaleToFit(CanvasScaler::DesignSize, Screen::Size());
    return Time::RealSinceStart() - _changedAt < SecondsToSee &&
           glm::distance(screenPoint, _spot) < SpotRadius * pixelsPerUnit;
}

bool DoubleTapGuard::TakeSecondTap() {
    const double now = Time::RealSinceStart();
    return now - std::exchange(_tappedAt, now) < SecondsBetweenTaps;
}

bool DoubleTapGuard::IsWatching() const {
    return Time::RealSinceStart() - std::max(_tappedAt, _changedAt) < WatchSeconds;
}

} // namespace engine
