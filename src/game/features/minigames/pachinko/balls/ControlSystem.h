#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

class BallController;
class IBallController;
class IBallControllerService;
class IControlEventsEmitter;
class IRoundTimerController;

/// Puts balls into play and takes them out. One that is stuck, or falls for too long, is dropped again for free.
class IControlSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;

    virtual void DropBall(Vec3 position) = 0;
    /// At the end of the next tick.
    virtual void RemoveBall(IBallController& ball) = 0;
    virtual bool HasActiveBalls() const = 0;
    virtual void ResetBallAndTimer(IBallController& ball) = 0;
};

class ControlSystem : public IControlSystem {
public:
    static void Describe(Type<ControlSystem>& type);

    void Initialize() override;
    void Dispose() override;
    void Tick(float deltaTime) override;

    void DropBall(Vec3 position) override;
    void RemoveBall(IBallController& ball) override;
    bool HasActiveBalls() const override;
    void ResetBallAndTimer(IBallController& ball) override;

private:
    Inject<IBallControllerService> _ballControllerService;
    Inject<IControlEventsEmitter> _eventsEmitter;
    Inject<Container> _container;
    Map<Ref<IBallController>, Ref<IRoundTimerController>> _ballTimers;
    List<Ref<IBallController>> _ballsToRemove;
};

/// Binds the balls.
class ControlModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<ControlModuleInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<BallController> ballInstance;
    Ref<Node> ballContainer;
};

} // namespace game
