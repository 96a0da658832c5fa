/*
 * Moves a fairy along a computed path, turns it at each segment and switches between its idle and
 * walking clips. Initialize must come first, as it sets up the walk controller that the other
 * calls use. The controller reports back through the OnSegmentCompleted and OnPath methods, and
 * the end of a path is passed on to whoever started the walk.
 */
#include "game/features/rotating_events/props/Fairy.h"

#include "engine/animation/AnimationClip.h"
#include "engine/animation/ClipPlayer.h"
#include "engine/tween/Tweens.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"

namespace game {
namespace {

constexpr float TurnSeconds = 0.2f;

// How fast the slowest fairy beats its wings, and how much faster for each unit of speed.
constexpr float SlowestClipSpeed = 0.8f;
constexpr float ClipSpeedPerUnit = 0.2f;

} // namespace

DESCRIBE(Fairy) {
    INJECT(_unitWalkSystem);
    FIELDS(_walkController, _animation, _idleClip, _walkClip);
}

void Fairy::Initialize() {
    const int speed = Random::Range(MIN_MOVEMENT_SPEED, MAX_MOVEMENT_SPEED);
    _walkController->speedForPath = static_cast<float>(speed);
    _walkController->Initialize(*_unitWalkSystem, GetNode(), *this, /*enableCurves=*/false);

    // Ties the wing beat to the drawn speed: speed 2 gives 0.8, speed 3 gives 0.8 + 0.2 * 1 = 1.0.
    const float clipSpeed = SlowestClipSpeed + ClipSpeedPerUnit * static_cast<float>(speed - MIN_MOVEMENT_SPEED);
    _animation->SetClipSpeed(_idleClip->Name(), clipSpeed);
    _animation->SetClipSpeed(_walkClip->Name(), clipSpeed);
}

void Fairy::Dispose() {
    // Cleared first, so that nothing during the teardown can start another flight through it.
    _onPathFinished = nullptr;
    _walkController->CancelPathCalculation();
    StopWalking();
    Tweens::Kill(GetNode());
}

void Fairy::Teleport(Vec3 point) {
    StopWalking();
    GetNode().SetPosition(point);
}

void Fairy::CalculatePath(Vec3 start, Vec3 end, const UnitWalkController::PathCallback& callback) {
    _walkController->CalculatePath(start, end, callback);
}

void Fairy::MoveThrough(const List<Vec3>& path, const Action<Fairy&>& onPathFinished) {
    _hasFinishedPath = false;
    SetIsMoving(true);
    // Held weakly because FairyView owns this fairy and passes an action bound to itself. A strong
    // hold would make a cycle.
    _onPathFinished = onPathFinished.Weakly();
    _walkController->MoveWithPath(path);
}

void Fairy::StopWalking() {
    _walkController->ForceStopWalk();
    _hasFinishedPath = true;
}

bool Fairy::IsMoving() const {
    return _animation->IsPlaying(_walkClip->Name());
}

void Fairy::SetIsMoving(bool isMoving) {
    _animation->Play(isMoving ? _walkClip : _idleClip);
}

void Fairy::OnSegmentCompleted(Vec3 newDirection) {
    // Height is dropped so that the fairy turns without tilting. A purely vertical segment leaves
    // no direction, and the fairy keeps its heading.
    const Vec3 ahead(newDirection.x, 0, newDirection.z);
    if (ahead != Vec3(0)) {
        // Ends a turn still in progress, which would otherwise compete with the new one for the
        // rotation.
        Tweens::Kill(GetNode());
        Tweens::Rotate(GetNode(), LookRotation(ahead), TurnSeconds);
    }
}

void Fairy::OnPathCompleted() {
    _hasFinishedPath = true;
    SetIsMoving(false);
    // The callback may start the next walk at once through MoveThrough. The field is therefore
    // emptied before the call, and the idle clip is set earlier, so that neither overwrites the
    // new walk's callback or clip.
    std::exchange(_onPathFinished, nullptr)(*this);
}

} // namespace game
