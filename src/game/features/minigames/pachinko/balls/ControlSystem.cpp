/*
 * Runs the balls in play, each paired with its own round timer in _ballTimers. DropBall creates
 * the pair, Tick advances it and reports a fall that lasts too long, and the emitter answers by
 * calling back into ResetBallAndTimer. Removal takes two steps: RemoveBall queues the ball, and
 * the end of Tick returns it to the pool and drops its timer. The file also holds the bindings for
 * these services.
 */
#include "game/features/minigames/pachinko/balls/ControlSystem.h"

#include "game/features/minigames/pachinko/balls/BallController.h"
#include "game/features/minigames/pachinko/balls/BallControllerService.h"
#include "game/features/minigames/pachinko/balls/ControlConfigurationService.h"
#include "game/features/minigames/pachinko/balls/ControlEventsEmitter.h"
#include "game/features/minigames/pachinko/balls/RoundTimerController.h"

namespace game {

DESCRIBE(ControlSystem) {
    INJECT(_ballControllerService, _eventsEmitter, _container);
}

void ControlSystem::Initialize() {
    _ballControllerService->Initialize();
}

void ControlSystem::Dispose() {
    _ballTimers.Clear();
    _ballsToRemove.Clear();
    _ballControllerService->Dispose();
}

void ControlSystem::Tick(float deltaTime) {
    for (const auto& [ball, timer] : _ballTimers) {
        ball->Tick(deltaTime);
        timer->Tick(deltaTime);
        // The timer stays expired until it is reset, so the state check keeps a ball that has
        // already reached its reward from being dropped again.
        if (timer->Check() && ball->CurrentState() == eBallStates::Dropped) {
            _eventsEmitter->OnBallLoop(*ball);
        }
    }
    // Removal waits until the loop above is done, because a ball can ask for it during its own
    // tick and the map must not change while it is being walked. The exchange empties the queue
    // first, so a ball queued during this loop waits for the next tick.
    for (const Ref<IBallController>& ball : std::exchange(_ballsToRemove, {})) {
        _ballControllerService->DespawnBall(ball);
        _ballTimers.Remove(ball);
    }
}

void ControlSystem::DropBall(Vec3 position) {
    const Ref<IBallController> ball = _ballControllerService->SpawnBall();
    // The pair is stored before the drop, so a reset requested during the drop already finds a
    // timer.
    const Ref<IRoundTimerController> timer = _ballTimers.Add(ball, _container->Resolve<IRoundTimerController>());
    timer->Initialize();
    timer->Start();
    // Must precede the drop, since the position is accepted only in the Preparing state.
    _ballControllerService->SetBallPosition(*ball, position);
    _ballControllerService->DropBall(*ball);
}

void ControlSystem::RemoveBall(IBallController& ball) {
    _ballsToRemove.Add(ball);
}

bool ControlSystem::HasActiveBalls() const {
    // A ball that waits for removal in the Reward state no longer counts, even though it is still
    // in the map.
    return _ballTimers.Keys().Any([](const auto& ball) { return ball->CurrentState() == eBallStates::Dropped; });
}

void ControlSystem::ResetBallAndTimer(IBallController& ball) {
    // A ball without a timer is not in play, and the request is ignored.
    if (const Ref<IRoundTimerController> timer = _ballTimers.GetOr(ball)) {
        // This clears the elapsed time but leaves the timer running, so the new fall gets the full
        // limit.
        timer->Reset();
        ball.ResetBall();
        ball.DropBall();
    }
}

DESCRIBE(ControlModuleInstaller) {
    FIELDS(ballInstance, ballContainer);
}

namespace {

struct ControlDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IControlSystem>().To<ControlSystem>();
        // Each resolve gives a new timer. With a shared one, resetting one ball would restart the
        // clock for all of them.
        container.Bind<IRoundTimerController>().To<RoundTimerController>().Transient();
    }
};

struct ControlServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IControlConfigurationService>().To<ControlConfigurationService>();
        container.Bind<IControlEventsEmitter>().To<ControlEventsEmitter>();
    }
};

} // namespace

void ControlModuleInstaller::InstallBindings(Container& container) {
    container.Install<ControlDomainInstaller>();
    container.Install<ControlServicesInstaller>();
    container.Bind<IBallControllerService>().ToResultOf(
        [this](Container&) { return New<BallControllerService>(ballInstance, ballContainer); });
}

} // namespace game
