#include "game/base/kernel/feedback/Feedback.h"

#include "engine/render/Camera.h"

namespace game {

void FaceAwayFromCamera(Node& node) {
    const Ref<Camera> camera = Camera::Main();
    if (!camera) {
        return;
    }
    // The rays of an orthographic camera are parallel, so a turn towards its position would slant the picture.
    const Node& eye = camera->GetNode();
    const Vec3 sight = camera->IsOrthographic() ? eye.Forward() : node.Position() - eye.Position();
    if (sight != Vec3(0)) {
        node.SetRotation(LookRotation(sight));
    }
}

} // namespace game
