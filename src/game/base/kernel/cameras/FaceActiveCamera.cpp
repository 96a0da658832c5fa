#include "game/base/kernel/cameras/FaceActiveCamera.h"

#include "engine/render/Camera.h"

namespace game {

namespace {

/// A menu that covers the park switches its camera off, and the globe and the minigames look through their own.
bool IsParkCameraOn() {
    const Ref<Camera> camera = Camera::Main();
    return camera && camera->GetNode().Tag() == "MainCamera";
}

} // namespace

REGISTER(FaceActiveCamera);

void FaceActiveCamera::OnStart() {
    StartLastingRoutine(Turn());
}

Routine FaceActiveCamera::Turn() {
    co_await Until(IsParkCameraOn);
    GetNode().SetRotation(Camera::Main()->GetNode().Rotation());
}

} // namespace game
