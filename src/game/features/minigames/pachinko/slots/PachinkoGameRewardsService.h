#pragma once

#include "game/Game.h"

namespace game {

class IRewardsSystem;

/// How the game system and the scene's tasks reach the slots.
class IPachinkoGameRewardsService : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;
    virtual void LoadRewards() = 0;
};

class PachinkoGameRewardsService : public IPachinkoGameRewardsService {
public:
    static void Describe(Type<PachinkoGameRewardsService>& type);

    void Initialize() override;
    void Dispose() override;
    void LoadRewards() override;

private:
    Inject<IRewardsSystem> _rewardsSystem;
};

} // namespace game
