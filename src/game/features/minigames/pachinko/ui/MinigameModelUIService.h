#pragma once

#include "game/Game.h"

namespace game {

/// A shield against bombs, which the pachinko does not have.
class IMinigameModelUIService : public virtual Object {
public:
    virtual void SetSafeguardInUse() = 0;
    virtual void SetSafeguardAsSpent() = 0;
    virtual void ClearFailuresFromAchievedRewards() = 0;
};

class MinigameModelUIService : public IMinigameModelUIService {
public:
    void SetSafeguardInUse() override {}
    void SetSafeguardAsSpent() override {}
    void ClearFailuresFromAchievedRewards() override {}
};

} // namespace game
