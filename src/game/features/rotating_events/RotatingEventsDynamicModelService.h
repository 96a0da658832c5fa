#pragma once

#include "game/Game.h"

namespace game {

class MarketGameDynamicModel;
class RotatingEventDynamicModel;

/// Knows which event the server has sent, if any.
class IRotatingEventsDynamicModelService : public virtual Object {
public:
    virtual Ref<RotatingEventDynamicModel> Find() const = 0;
};

/// Reads what came with the login.
class RotatingEventsDynamicModelService : public IRotatingEventsDynamicModelService {
public:
    static void Describe(Type<RotatingEventsDynamicModelService>& type);

    Ref<RotatingEventDynamicModel> Find() const override;

private:
    Inject<MarketGameDynamicModel> _dynamicModel;
};

} // namespace game
