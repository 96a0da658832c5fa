/*
 * Places the hand in the park and reports back after a fixed time. Show, Follow and Hide all go
 * through Restart, which drops the followed object and replaces the running sequence, so the
 * latest order wins. OnUpdate moves the hand only while an object is followed.
 */
#include "game/features/tutorials/pointers/WorldPointer.h"

#include "engine/animation/Animator.h"
#include "engine/render/Camera.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/ui/menus/Menu.h"

namespace game {

namespace {

constexpr const char* IsVisible = "IsVisible";
constexpr float AnimationSeconds = 1;

} // namespace

DESCRIBE(WorldPointer) {
    INJECT(_cameraMovementController);
    FIELDS(_animator);
}

void WorldPointer::Show(Vec3 point, const Action<>& onFinished) {
    const auto appear = [this, point] {
        MoveToPosition(point);
        _animator->SetBool(IsVisible, true);
    };
    Restart({this, appear}, onFinished);
}

void WorldPointer::Follow(Node& object, Vec3 offset, const Action<>& onFinished) {
    Show(object.Position(), onFinished);
    // These must be set after Show, because its Restart clears both.
    _followingObject = object;
    _offset = offset;
}

void WorldPointer::Hide(const Action<>& onFinished) {
    Restart({this, [this] { _animator->SetBool(IsVisible, false); }}, onFinished);
}

void WorldPointer::OnUpdate() {
    if (_followingObject) {
        MoveToPosition(_followingObject->Position());
    }
}

void WorldPointer::Restart(const Action<>& firstStep, const Action<>& onFinished) {
    _followingObject = nullptr;
    _offset = Vec3(0);
    _sequence.Kill();
    _sequence = NewSequence()
                    .SetId(UIConstants::SequenceId)
                    .SetLink(*this)
                    .AppendCallback(firstStep)
                    .AppendInterval(AnimationSeconds)
                    .AppendCallback(onFinished);
}

// Steps back against the camera's view and takes off the offset. Point (10, 0, 5), forward (0, 0,
// 1) and offset (1, 0, 0) give (9, 0, 4).
void WorldPointer::MoveToPosition(Vec3 point) {
    GetNode().SetPosition(point - (_cameraMovementController->CurrentCamera()->GetNode().Forward() + _offset));
}

} // namespace game
