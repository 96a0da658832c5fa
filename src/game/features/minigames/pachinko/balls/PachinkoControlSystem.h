#pragma once

#include "game/Game.h"

namespace game {

class IControlSystem;

/// How the game system and the scene's tasks reach the balls.
class IPachinkoControlSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void Tick(float deltaTime) = 0;
};

class PachinkoControlSystem : public IPachinkoControlSystem {
public:
    static void Describe(Type<PachinkoControlSystem>& type);

    void Initialize() override;
    void Dispose() override;
    void Tick(float deltaTime) override;

private:
    Inject<IControlSystem> _controlSystem;
};

} // namespace game
