/*
 * Wraps a pool of balls so that a ball is initialized on its way out and disposed of on its way
 * back. Initialize must come before the first spawn, because it creates the pool that the other
 * calls use.
 */
#include "game/features/minigames/pachinko/balls/BallControllerService.h"

namespace game {
namespace {

constexpr int InitialBalls = 3;

} // namespace

DESCRIBE(BallControllerService) {
    INJECT(_container);
}

BallControllerService::BallControllerService(Ref<BallController> ballInstance, Ref<Node> ballContainer)
    : _ballInstance(std::move(ballInstance)), _ballContainer(std::move(ballContainer)) {}

void BallControllerService::Initialize() {
    // The pool is built here and not in the constructor because it needs the injected container.
    _ballPool = New<InternalPool<BallController>>(_ballInstance, _ballContainer, InitialBalls, _container);
}

void BallControllerService::Dispose() {
    _ballPool->Dispose();
}

Ref<IBallController> BallControllerService::SpawnBall() {
    const Ref<BallController> ball = _ballPool->Spawn();
    ball->Initialize();
    return ball;
}

void BallControllerService::DespawnBall(const Ref<IBallController>& ball) {
    // The ball cleans up before the pool gets it back and can lend it again.
    ball->Dispose();
    _ballPool->Despawn(ball.As<BallController>());
}

void BallControllerService::SetBallPosition(IBallController& ball, Vec3 position) {
    // Past the Preparing state the request is silently ignored, so a falling ball is not moved.
    if (ball.CurrentState() == eBallStates::Preparing) {
        ball.SetPosition(position);
    }
}

void BallControllerService::DropBall(IBallController& ball) {
    ball.ShowBall();
    ball.DropBall();
}

} // namespace game
