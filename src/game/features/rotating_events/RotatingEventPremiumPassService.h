#pragma once

#include "game/Game.h"

namespace game {

class MarketGameDynamicModel;
class RotatingEventsService;

/// A pass counts only for the event that it was bought in.
class IRotatingEventPremiumPassService : public virtual Object {
public:
    virtual bool HasPremiumPass() const = 0;
};

/// The pass is a premium research that carries its event's id.
class RotatingEventPremiumPassService : public IRotatingEventPremiumPassService {
public:
    static void Describe(Type<RotatingEventPremiumPassService>& type);

    bool HasPremiumPass() const override;

private:
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<RotatingEventsService> _rotatingEvents;
};

} // namespace game
