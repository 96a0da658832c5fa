#include "game/base/kernel/cameras/FaceActiveCamera.h"

#include "engine/render/Camera.h"

namespace game {

REGISTER(FaceActiveCamera);

void FaceActiveCamera::OnStart() {
    StartLastingRoutine(Turn());
}

/// A menu that covers the park switches its camera off.
Routine FaceActiveCamera::Turn() {
    co_await Until([] { return Camera::Main() != nullptr; });
    GetNode().SetRotation(Camera::Main()->GetNode().Rotation());
}

} // namespace game
