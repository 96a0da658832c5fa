/*
 * Drives one ball through its states: Preparing, Dropped, then Reward or Stuck, and back to
 * Preparing on a reset. Each state change sets the body's constraints or the stuck timer as needed
 * and tells the events emitter. Points gathered on the way are multiplied once, when a dropped
 * ball reaches a slot.
 */
#include "game/features/minigames/pachinko/balls/BallController.h"

#include "engine/physics/plane/Collider2D.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/render/sprites/SpriteRenderer.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/features/minigames/pachinko/balls/ControlConfigurationService.h"
#include "game/features/minigames/pachinko/balls/ControlEventsEmitter.h"
#include "game/features/minigames/pachinko/slots/PachinkoRewardModel.h"

namespace game {
namespace {

// While being prepared the ball can only slide sideways.
constexpr Constraints2D PrepareConstraints{.freezesY = true, .freezesRotation = true};
constexpr Constraints2D DropConstraints{.freezesRotation = true};
constexpr Constraints2D RewardConstraints{true, true, true};

} // namespace

DESCRIBE(BallView) {
    FIELDS(spriteRenderer, sprites);
}

void BallView::SetSprite(int multiplierIndex) {
    spriteRenderer->SetSprite(ArrayUtils::SafeGet(sprites, multiplierIndex));
}

DESCRIBE(BallController) {
    INJECT(_configurationService, _eventsEmitter, _pachinkoUseCases);
}

void BallController::Initialize() {
    // Recorded before ResetBall, which moves the node to this position.
    _initialPosition = GetNode().Position();
    _stuckTime = _configurationService->GetStuckTime();
    ResetBall();
}

void BallController::Dispose() {
    _initialPosition = {};
}

void BallController::Tick(float deltaTime) {
    // Only time at complete rest counts, and moving again does not clear it: with a limit of 2
    // seconds, rests of 1.5 and 0.6 seconds make the ball stuck.
    if (_currentState != eBallStates::Dropped || _body->velocity != Vec2(0)) {
        return;
    }
    _currentStuckTime += deltaTime;
    if (_currentStuckTime > _stuckTime) {
        // Set before the event, so that it is sent once and a ResetBall from its handler sees the
        // ball as stuck.
        _currentState = eBallStates::Stuck;
        _eventsEmitter->OnBallStuck(*this);
    }
}

void BallController::ShowBall() {
    GetNode().SetActive(true);
}

void BallController::HideBall() {
    GetNode().SetActive(false);
}

void BallController::ResetBall() {
    // Read first, because the reset below overwrites the state that decides which event is sent.
    const bool wasStuck = _currentState == eBallStates::Stuck;
    ResetPhysicsAndPosition();
    wasStuck ? _eventsEmitter->OnBallRestart(*this) : _eventsEmitter->OnBallPrepare(*this);
}

void BallController::DropBall() {
    GetComponent<BallView>()->SetSprite(_pachinkoUseCases->GetCurrentInitialMultiplierIndex());
    // Clears the sideways speed left from MoveBall and frees the vertical axis. It must precede
    // the impulse, so that the halt cannot cancel it.
    Halt(DropConstraints);
    _body->linearDamping = _initialDrag;
    _currentState = eBallStates::Dropped;
    const Vec2 direction = _configurationService->GetDropDirection();
    _body->AddForce(direction * _configurationService->GetDropBallImpulse(), ForceMode2D::Impulse);
    _body->AddTorque(_configurationService->GetBallDropAngularVelocity(), ForceMode2D::Impulse);
    _eventsEmitter->OnBallDrop(*this);
}

void BallController::SetRewardMode() {
    _currentState = eBallStates::Reward;
    Halt(RewardConstraints);
    _eventsEmitter->OnBallReward(*this);
}

void BallController::SetPosition(Vec3 position) {
    // Also becomes the place to which later resets return the ball.
    _initialPosition = position;
    GetNode().SetPosition(position);
}

void BallController::MoveBall(eBallMoveDirection direction) {
    if (_currentState == eBallStates::Preparing) {
        _body->AddForce(Vec2(direction == eBallMoveDirection::Left ? -1 : 1, 0) *
                        _configurationService->GetPrepareBallMove());
    }
}

void BallController::AddPoints(int points) {
    _accumulatedPoints += points;
}

void BallController::SetKinematic(bool isKinematic) {
    _body->isKinematic = isKinematic;
}

void BallController::OnRewardTrigger(const IPachinkoRewardModel& rewardModel) {
    if (_currentState == eBallStates::Dropped) {
        // Rounding comes before the product: 100 points at 2.5 become 200, not 250. SetRewardMode
        // then leaves the Dropped state, so a second trigger cannot multiply again.
        _accumulatedPoints *= FloorToInt(rewardModel.Multiplier());
        SetRewardMode();
    }
}

void BallController::OnCreate() {
    _body = GetComponent<Body2D>();
    // Has to be read before the first reset, which replaces the damping with the preparation
    // value; DropBall restores it.
    _initialDrag = _body->linearDamping;
}

void BallController::Halt(const Constraints2D& constraints) {
    _body->velocity = {};
    _body->constraints = constraints;
    _currentStuckTime = 0;
}

void BallController::ResetPhysicsAndPosition() {
    _accumulatedPoints = 0;
    _currentState = eBallStates::Preparing;
    Halt(PrepareConstraints);
    GetNode().SetPosition(_initialPosition);
    // Read from the configuration at every reset, so changed values apply from the next
    // preparation, unlike the stuck time, which is read once in Initialize.
    _body->mass = _configurationService->GetBallMass();
    _body->linearDamping = _configurationService->GetBallDrag();
    _body->angularDamping = _configurationService->GetBallAngularDrag();
    _body->gravityScale = _configurationService->GetBallGravityScale();
    Collider2D& surface = *GetComponent<Collider2D>();
    surface.friction = _configurationService->GetBallMaterialFriction();
    surface.bounciness = _configurationService->GetBallMaterialBounciness();
}

} // namespace game
