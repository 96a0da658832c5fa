#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Animator;
}

namespace game {

class CameraMovementController;

/// The hand that points at something in the park. Each callback comes a second after its order.
class WorldPointer : public Component {
public:
    static void Describe(Type<WorldPointer>& type);

    void Show(Vec3 point, const Action<>& onFinished);
    void Follow(Node& object, Vec3 offset, const Action<>& onFinished);
    void Hide(const Action<>& onFinished);

private:
    void OnUpdate() override;
    void Restart(const Action<>& firstStep, const Action<>& onFinished);
    void MoveToPosition(Vec3 point);

    Inject<CameraMovementController> _cameraMovementController;
    Ref<Animator> _animator;
    Sequence _sequence;
    Weak<Node> _followingObject;
    Vec3 _offset{0};
};

} // namespace game
