/*
 * Turns the node towards the main camera's position on each late update, and leaves its rotation
 * alone while there is no main camera.
 */
#include "game/base/kernel/cameras/FaceActiveCameraZ.h"

#include "engine/render/Camera.h"

namespace game {

REGISTER(FaceActiveCameraZ);

void FaceActiveCameraZ::OnLateUpdate() {
    if (const Ref<Camera> currentCamera = Camera::Main()) {
        GetNode().LookAt(currentCamera->GetNode().Position());
    }
}

} // namespace game
