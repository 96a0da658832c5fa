#include "game/base/kernel/cameras/FaceActiveCamera.h"

#include "engine/render/Camera.h"

namespace game {

REGISTER(FaceActiveCamera);

void FaceActiveCamera::OnStart() {
    if (const Ref<Camera> camera = Camera::Main()) {
        GetNode().SetRotation(camera->GetNode().Rotation());
    }
}

} // namespace game
