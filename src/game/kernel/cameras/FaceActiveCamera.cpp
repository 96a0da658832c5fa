/*
 * Copies the main camera's rotation once, at start; later camera turns are not followed.
 */
#include "game/kernel/cameras/FaceActiveCamera.h"

#include "engine/render/Camera.h"

namespace game::kernel {

REGISTER(FaceActiveCamera);

void FaceActiveCamera::OnStart() {
    if (const Ref<Camera> camera = Camera::Main()) {
        GetNode().SetRotation(camera->GetNode().Rotation());
    }
}

} // namespace game::kernel
