/*
 * Switches the node's camera on only for the length of an exposure: `TakeSnapshot` opens it, and
 * `OnUpdate` closes it once enough time has passed.
 */
#include "game/base/kernel/cameras/SnapshotCamera.h"

#include "engine/render/Screen.h"

namespace game {

DESCRIBE(SnapshotCamera) {
    type.Requires<Camera>();
    FIELDS(targetTexture, resolutionDownsampling, exposureTime);
}

void SnapshotCamera::TakeSnapshot() {
    _elapsedTime = 0;
    SetIsOpen(true);
}

void SnapshotCamera::OnCreate() {
    // A factor below 1 counts as 1, which rules out dividing by zero. A 1920 by 1080 screen with a
    // factor of 4 gives 480 by 270.
    const Vec2 size = Screen::Size() / static_cast<float>(std::max(resolutionDownsampling, 1));
    targetTexture->SetSize(RoundToInt(size.x), RoundToInt(size.y));
    GetComponent<Camera>()->SetTargetTexture(targetTexture);
    SetIsOpen(false);
}

void SnapshotCamera::OnUpdate() {
    if (!_isOpen) {
        return;
    }
    // Tested before this frame's time is added, so with a positive exposure even one long frame
    // leaves the camera on until the next update.
    if (_elapsedTime >= exposureTime) {
        SetIsOpen(false);
    } else {
        _elapsedTime += Time::DeltaTime();
    }
}

void SnapshotCamera::SetIsOpen(bool isOpen) {
    _isOpen = isOpen;
    GetComponent<Camera>()->SetComponentEnabled(isOpen);
}

} // namespace game
