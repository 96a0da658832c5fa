#pragma once

#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"

namespace game {

/// Is told of the levels that the game has asked for.
class ITokenEntitySystemEventsEmitter : public virtual Object {
public:
    virtual void OnEntityLevelUp(ITokenEntityController& entity) = 0;
};

/// Nothing in the park waits for a level: its rides read theirs as they go.
class TokenEntitySystemEventsEmitter : public ITokenEntitySystemEventsEmitter {
public:
    void OnEntityLevelUp(ITokenEntityController& entity) override;
};

} // namespace game
