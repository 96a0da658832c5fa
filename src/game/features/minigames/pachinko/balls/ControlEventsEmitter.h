/*
 * Declares the events in a ball's life and the class that passes them on. Senders depend on the
 * interface alone and need not know the menu, the control system or the use cases.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IBallController;
class IControlSystem;
class PachinkoUISystem;
class PachinkoUseCases;

/// Tells the machine, the menu and the minigame what happens to the balls.
class IControlEventsEmitter : public virtual Object {
public:
    virtual void OnBallPrepare(IBallController& ball) = 0;
    virtual void OnBallRestart(IBallController& ball) = 0;
    virtual void OnBallDrop(IBallController& ball) = 0;
    virtual void OnBallStuck(IBallController& ball) = 0;
    virtual void OnBallLoop(IBallController& ball) = 0;
    virtual void OnBallReward(IBallController& ball) = 0;
};

class ControlEventsEmitter : public IControlEventsEmitter {
public:
    static void Describe(Type<ControlEventsEmitter>& type);

    // Preparing and restarting a ball have no listeners here, so both events end in an empty body.
    void OnBallPrepare(IBallController& ball) override {}
    void OnBallRestart(IBallController& ball) override {}
    void OnBallDrop(IBallController& ball) override;
    void OnBallStuck(IBallController& ball) override;
    void OnBallLoop(IBallController& ball) override;
    void OnBallReward(IBallController& ball) override;

private:
    Inject<PachinkoUISystem> _uiSystem;
    // The control system injects this emitter in turn, so the two refer to each other through
    // their interfaces.
    Inject<IControlSystem> _controlSystem;
    Inject<PachinkoUseCases> _pachinkoUseCases;
};

} // namespace game
