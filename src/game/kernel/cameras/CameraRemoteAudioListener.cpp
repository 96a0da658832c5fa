/*
 * Puts the audio listener at the point the camera focuses on, not at the camera itself, and casts
 * screen points onto the ground through the same camera.
 */
#include "game/kernel/cameras/CameraRemoteAudioListener.h"

#include "game/kernel/cameras/CameraMovementController.h"
#include "game/kernel/utils/MathUtil.h"

namespace game::kernel {

DESCRIBE(CameraRemoteAudioListener) {
    FIELDS(_audioListener, _camera);
}

void CameraRemoteAudioListener::Reposition() {
    _audioListener->SetPosition(CameraMovementController::CalculateFocusedPoint(*_camera));
}

Vec3 CameraRemoteAudioListener::GetGroundPoint(Vec2 screenPoint) const {
    return MathUtil::CastOnGround(_camera->ScreenPointToRay(screenPoint));
}

} // namespace game::kernel
