#include "game/ui/utils/Billboards.h"

#include "engine/render/Camera.h"
#include "game/features/world_map/IWorldGlobeSystem.h"

namespace game {

DESCRIBE(AlwaysFaceMainCamera) {
    FIELDS(_rotationOffset);
}

void AlwaysFaceMainCamera::OnLateUpdate() {
    if (const Ref<Camera> camera = Camera::Main()) {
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

} // namespace game
