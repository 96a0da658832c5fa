#pragma once

#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;
class MarketEvolutionModel;
class MarketSystem;

/// The evolution on which an island opens: the next one where the player stands, and elsewhere the one that is reached.
class IWorldGlobeDefaultEvolutionService : public virtual Object {
public:
    virtual std::string GetDefaultEvolutionId(const std::string& islandId) const = 0;
    virtual int GetDefaultEvolutionIndex(const std::string& islandId) const = 0;
};

class WorldGlobeDefaultEvolutionService : public IWorldGlobeDefaultEvolutionService {
public:
    static void Describe(Type<WorldGlobeDefaultEvolutionService>& type);

    std::string GetDefaultEvolutionId(const std::string& islandId) const override;
    int GetDefaultEvolutionIndex(const std::string& islandId) const override;

private:
    Ref<MarketEvolutionModel> DefaultEvolution(const std::string& islandId) const;

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
};

} // namespace game
