/*
 * Moves a physics body point by point along a path, or turns it on the spot, and passes its speeds
 * to an animator. Move and LookAt only set the target and the mode; the work is done in Tick,
 * which a binder calls on the fixed step. A moving tick either reaches the current point or takes
 * one step, scaled by the warm-up or the slowdown curve. MoveTowards and RotateTowards bypass this
 * state and act on the body directly. Initialize must come before any of them, since it fetches
 * the body.
 */
#include "game/park/visitors/walking/Movable.h"

#include "engine/animation/Animator.h"
#include "engine/physics/Collider.h"
#include "game/park/visitors/walking/Paths.h"

namespace game {
namespace {

constexpr float LookToleranceDegrees = 1;

/// Within this distance one that goes where it faces is drawn straight to its target, lest it circle it for ever.
constexpr float HomingDistance = 0.5f;

} // namespace

DESCRIBE(Movable) {
    type.Requires<RigidBody>();
    FIELDS(_warmpUpTime, _warmUpAcceleration, _movementSpeed, RotationSpeed, _rotationBasedMovement,
           _midPointsArrivalDistance, _arrivalDecelerationDistance, _arrivalDeceleration);
}

void Movable::Initialize() {
    // A second call must not replace a path that is under way.
    if (IsInitialized()) {
        return;
    }
    _body = GetComponent<RigidBody>();
    // Gives the ticks a valid target from the start. The body already stands there, so unless it
    // is sent elsewhere the first tick ends this path and fires OnMovementFinished.
    Move(_body->Position());
    _elapsedTime = 0;
}

// The path needs at least one point, as its first and last are read at once.
void Movable::Move(const List<Vec3>& path) {
    CurrentTargetPoint = path.First();
    FinalPathPoint = path.Last();
    CurrentPath = path;
    CurrentIndex = 0;
    _mode = EMode::Move;
    _hasFinishedPath = false;
}

void Movable::Stop() {
    // The point lies exactly where the slowdown begins, so its curve is run through from the
    // start, once any warm-up is over.
    Move(_body->Position() + GetNode().Forward() * _arrivalDecelerationDistance);
}

void Movable::LookAt(Vec3 point) {
    // Has to come first: it sets a target and the moving mode, which the lines below replace.
    Stop();
    // Taken at the body's own height, so that it turns without tilting.
    CurrentTargetPoint = {point.x, _body->Position().y, point.z};
    _mode = EMode::Look;
    _hasFinishedLooking = false;
}

void Movable::MoveTowards(Vec3 point) {
    Step(point, _movementSpeed * Time::DeltaTime(), RotationSpeed * Time::DeltaTime());
}

void Movable::RotateTowards(Vec3 direction) {
    Turn(direction, RotationSpeed * Time::DeltaTime());
}

bool Movable::IsLookingAtPoint(Vec3 point) const {
    return IsLookingInDirection(point - _body->Position());
}

bool Movable::IsLookingInDirection(Vec3 direction) const {
    // Both directions are laid flat, so a difference in height does not count.
    const float angle = Paths::AngleBetween(Paths::Flattened(direction), Paths::Flattened(GetNode().Forward()));
    return angle < LookToleranceDegrees;
}

void Movable::Tick(float deltaTime) {
    if (_mode == EMode::Look) {
        TickLook(deltaTime);
    } else if (!_hasFinishedPath) {
        TickMove(deltaTime);
    }
}

void Movable::TickLook(float deltaTime) {
    if (_hasFinishedLooking) {
        return;
    }
    _elapsedTime += deltaTime;
    _hasFinishedLooking = IsLookingAtPoint(CurrentTargetPoint);
    if (!_hasFinishedLooking) {
        Turn(Normalized(CurrentTargetPoint - _body->Position()), RotationSpeed);
    }
}

void Movable::TickMove(float deltaTime) {
    _elapsedTime += deltaTime;
    const float distance = glm::distance(_body->Position(), CurrentTargetPoint);
    // At full speed one step would reach or pass a point this close. Points on the way count as
    // reached earlier: speed 2 and a tick of 0.02 give 0.04, and an arrival distance of 0.3 makes
    // it 0.34, but on the last leg it stays 0.04.
    const float threshold = _movementSpeed * deltaTime + (IsOnLastLeg() ? 0 : _midPointsArrivalDistance);
    if (distance <= threshold) {
        OnPointReached();
        return;
    }

    const float factor = CalculateSpeedFactor(distance);
    CurrentMovementSpeed = _movementSpeed * factor;
    CurrentRotationSpeed = RotationSpeed * factor;
    Step(CurrentTargetPoint, CurrentMovementSpeed * deltaTime, CurrentRotationSpeed * deltaTime);
}

float Movable::CalculateSpeedFactor(float distance) const {
    // Warm-up goes before slowdown when a short path would call for both.
    if (IsWarmUpState()) {
        return _warmUpAcceleration.Evaluate(_elapsedTime / _warmpUpTime);
    }
    if (IsCooldownState(distance)) {
        // Runs from 0 where the slowdown begins to 1 at the target: at distance 1 of 4 the curve
        // is read at 0.75.
        return _arrivalDeceleration.Evaluate(1 - distance / _arrivalDecelerationDistance);
    }
    return 1;
}

void Movable::OnPointReached() {
    _elapsedTime = 0;
    if (!IsOnLastLeg()) {
        CurrentTargetPoint = CurrentPath[++CurrentIndex];
        return;
    }

    // Puts the body exactly on the last point, as it may still be up to a step away.
    _body->MovePosition(CurrentTargetPoint);
    CurrentMovementSpeed = CurrentRotationSpeed = 0;
    _hasFinishedPath = true;
    // Comes last, so that a handler may call Move and its new path is not marked as finished.
    OnMovementFinished();
}

void Movable::Step(Vec3 target, float length, float turnFactor) {
    const Vec3 position = _body->Position();
    const Vec3 direction = Normalized(target - position);
    Vec3 next = position + direction * length;

    if (_rotationBasedMovement) {
        const Vec3 facing = GetNode().Forward();
        // Sideways it follows its facing, but in height it follows the target, since turning is
        // level.
        const Vec3 ahead = position + Vec3(facing.x, direction.y, facing.z) * length;
        const float distance = glm::distance(position, target);
        // Close to the target, and a step ahead would bring it no closer.
        const bool isMissing = distance < HomingDistance && distance <= glm::distance(ahead, target);
        // The nearer it is, the more the straight step prevails: its share is 0.2 at distance 0.4
        // and 0.8 at distance 0.1.
        next = isMissing ? Lerp(ahead, next, 1 - distance / HomingDistance) : ahead;
    }

    _body->MovePosition(next);
    Turn(Paths::Flattened(direction), turnFactor);
}

void Movable::Turn(Vec3 direction, float factor) {
    if (!Paths::IsZero(direction)) {
        // The factor is a share of the turn that remains, not an angle: speed 5 over 0.02 seconds
        // gives 0.1, so 90 degrees shrink to 81. Turning therefore slows as it nears its aim.
        _body->MoveRotation(glm::slerp(_body->Rotation(), LookRotation(direction), Clamp01(factor)));
    }
}

REGISTER(MovableEngineBinder);

void MovableEngineBinder::OnCreate() {
    _movable = GetComponent<Movable>();
    // The ticks use the body without a check, so it has to be fetched before the first fixed step.
    _movable->Initialize();
}

DESCRIBE(MovableAnimatorBinder) {
    FIELDS(_speedParameter, _rotationParameter);
    OPTIONAL_FIELDS(_movable);
}

void MovableAnimatorBinder::Initialize() {
    if (!IsInitialized()) {
        _animator = GetComponent<Animator>();
    }
}

void MovableAnimatorBinder::Tick(float deltaTime) {
    if (!_movable || !_animator) {
        return;
    }
    if (!_speedParameter.empty()) {
        // Both speeds are divided by their full values, so half speed during warm-up gives 0.5.
        // They change in path ticks alone; MoveTowards and turning on the spot leave them as they
        // were.
        _animator->SetFloat(_speedParameter, _movable->CurrentMovementSpeed / _movable->MovementSpeed());
    }
    if (!_rotationParameter.empty()) {
        _animator->SetFloat(_rotationParameter, _movable->CurrentRotationSpeed / _movable->RotationSpeed);
    }
}

} // namespace game
