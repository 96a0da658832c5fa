#pragma once

#include "game/Game.h"

namespace game {

class RotatingEventsService;

/// Knows whether the player has the running event's pass.
class IRotatingEventQuestsPremiumPassService : public virtual Object {
public:
    virtual bool HasPremiumPass() const = 0;
};

/// Asks the current event.
class RotatingEventQuestsPremiumPassService : public IRotatingEventQuestsPremiumPassService {
public:
    static void Describe(Type<RotatingEventQuestsPremiumPassService>& type);

    bool HasPremiumPass() const override;

private:
    Inject<RotatingEventsService> _rotatingEvents;
};

} // namespace game
