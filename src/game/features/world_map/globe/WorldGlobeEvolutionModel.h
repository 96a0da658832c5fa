/*
 * Declares the state and the multiplier of one node, whose island and evolution index are fixed at
 * construction. Both answers are worked out from the injected market on each call, so they follow
 * the game as it goes on.
 */
#pragma once

#include "game/features/world_map/IWorldGlobeSystem.h"

namespace game {

class GalvoraGameStaticModelProvider;
class MarketSystem;

/// How far the park is with the evolution of one node.
class IWorldGlobeEvolutionModel : public virtual Object {
public:
    virtual eWorldGlobeEvolutionState State() const = 0;
    virtual double GetMultiplier() const = 0;
};

class WorldGlobeEvolutionModel : public IWorldGlobeEvolutionModel {
public:
    static void Describe(Type<WorldGlobeEvolutionModel>& type);

    WorldGlobeEvolutionModel(std::string islandId, int evolutionIndex)
        : _islandId(std::move(islandId)), _evolutionIndex(evolutionIndex) {}

    eWorldGlobeEvolutionState State() const override;
    double GetMultiplier() const override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _galvoraGameStaticModelProvider;
    std::string _islandId;
    // Compared directly with the evolution of the IslandModel, so both must count from the same
    // start.
    int _evolutionIndex;
};

} // namespace game
