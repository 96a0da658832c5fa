/*
 * Copies a camera's rotation to the node in the late update, and leaves the node as it is while
 * there is no camera or globe view.
 */
#include "game/ui/utils/Billboards.h"

#include "engine/render/Camera.h"
#include "game/features/world_map/IWorldGlobeSystem.h"

namespace game {

DESCRIBE(AlwaysFaceMainCamera) {
    FIELDS(_rotationOffset);
}

void AlwaysFaceMainCamera::OnLateUpdate() {
    if (const Ref<Camera> camera = Camera::Main()) {
        // With the offset on the right, it turns about the camera's own axes.
        GetNode().SetRotation(camera->GetNode().Rotation() * FromEuler(_rotationOffset));
    }
}

DESCRIBE(AlwaysFaceWorldGlobeCamera) {
    INJECT(_globeSystem);
}

void AlwaysFaceWorldGlobeCamera::OnLateUpdate() {
    if (const Ref<IWorldGlobeView> globe = _globeSystem->View()) {
        GetNode().SetRotation(globe->GameCamera()->GetNode().Rotation());
    }
}

} // namespace game
