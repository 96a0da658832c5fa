/*
 * Keeps nodes turned the same way as a camera. Both classes copy the camera's rotation and do not
 * aim at its position; without a camera the node keeps its last rotation.
 */
#include "game/ui/core/utils/Billboards.h"

#include "engine/render/Camera.h"
#include "game/modules/shared/world_globe/IWorldGlobeSystem.h"

namespace game::ui {

DESCRIBE(AlwaysFaceMainCamera) {
    FIELDS(_rotationOffset);
}

void AlwaysFaceMainCamera::OnLateUpdate() {
    if (const Ref<Camera> camera = Camera::Main()) {
        // The offset is multiplied on the right, so it turns the node about the camera's axes and
        // not the world's.
        GetNode().SetRotation(camera->GetNode().Rotation() * FromEuler(_rotationOffset));
    }
}

DESCRIBE(AlwaysFaceWorldGlobeCamera) {
    INJECT(_globeSystem);
}

void AlwaysFaceWorldGlobeCamera::OnLateUpdate() {
    if (const Ref<Camera> camera = _globeSystem->GameCamera()) {
        GetNode().SetRotation(camera->GetNode().Rotation());
    }
}

} // namespace game::ui
