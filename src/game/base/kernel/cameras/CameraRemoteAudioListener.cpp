/*
 * Puts the audio listener on the ground that the camera looks at, and finds the ground under a
 * given screen point.
 */
#include "game/base/kernel/cameras/CameraRemoteAudioListener.h"

#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/base/kernel/utils/MathUtil.h"

namespace game {

DESCRIBE(CameraRemoteAudioListener) {
    FIELDS(_audioListener, _camera);
}

void CameraRemoteAudioListener::Reposition() {
    _audioListener->SetPosition(CameraMovementController::CalculateFocusedPoint(*_camera));
}

Vec3 CameraRemoteAudioListener::GetGroundPoint(Vec2 screenPoint) const {
    // Like the focused point, but in screen coordinates.
    return MathUtil::CastOnGround(_camera->ScreenPointToRay(screenPoint));
}

} // namespace game
