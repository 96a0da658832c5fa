/*
 * Declares the service that names the island to open on, as an interface for callers and an
 * implementation that needs only the injected market.
 */
#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

/// The island on which the globe opens.
class IWorldGlobeDefaultIslandService : public virtual Object {
public:
    virtual std::string GetDefaultIsland() const = 0;
};

class WorldGlobeDefaultIslandService : public IWorldGlobeDefaultIslandService {
public:
    static void Describe(Type<WorldGlobeDefaultIslandService>& type);

    std::string GetDefaultIsland() const override;

private:
    Inject<MarketSystem> _marketSystem;
};

} // namespace game
