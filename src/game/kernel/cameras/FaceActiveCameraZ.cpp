/*
 * Turns the node towards the main camera's position on each late update, after the ordinary
 * updates have run.
 */
#include "game/kernel/cameras/FaceActiveCameraZ.h"

#include "engine/render/Camera.h"

namespace game::kernel {

REGISTER(FaceActiveCameraZ);

void FaceActiveCameraZ::OnLateUpdate() {
    if (const Ref<Camera> currentCamera = Camera::Main()) {
        GetNode().LookAt(currentCamera->GetNode().Position());
    }
}

} // namespace game::kernel
