/*
 * Declares the lending of pooled balls and the few steps that bring one into play. A caller
 * initializes the service, spawns a ball, positions it while it is still preparing, drops it, and
 * later hands it back through DespawnBall.
 */
#pragma once

#include "game/base/frameworks/pools/InternalPool.h"
#include "game/features/minigames/pachinko/balls/BallController.h"

namespace game {

/// Lends out the balls.
class IBallControllerService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual Ref<IBallController> SpawnBall() = 0;
    // Takes a ball that came from SpawnBall, since the implementation converts it back to
    // BallController for its pool.
    virtual void DespawnBall(const Ref<IBallController>& ball) = 0;
    virtual void SetBallPosition(IBallController& ball, Vec3 position) = 0;
    virtual void DropBall(IBallController& ball) = 0;
};

class BallControllerService : public IBallControllerService {
public:
    static void Describe(Type<BallControllerService>& type);

    BallControllerService(Ref<BallController> ballInstance, Ref<Node> ballContainer);

    void Initialize() override;
    void Dispose() override;
    Ref<IBallController> SpawnBall() override;
    void DespawnBall(const Ref<IBallController>& ball) override;
    void SetBallPosition(IBallController& ball, Vec3 position) override;
    void DropBall(IBallController& ball) override;

private:
    Inject<Container> _container;
    // The pool is given this ball and the container node below, both supplied by the scene's
    // installer.
    Ref<BallController> _ballInstance;
    Ref<Node> _ballContainer;
    Ref<InternalPool<BallController>> _ballPool;
};

} // namespace game
