#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

enum class eWorldGlobeIslandState { LOCKED, UNLOCKED, CURRENT };

/// How far the park is with one island of the globe.
class IWorldGlobeIslandModel : public virtual Object {
public:
    virtual eWorldGlobeIslandState State() const = 0;
    // These speak of the island that the player stands on.
    virtual int CurrentEvolutionIndex() const = 0;
    virtual int MinEvolutionIndex() const = 0;
    virtual int MaxEvolutionIndex() const = 0;
};

class WorldGlobeIslandModel : public IWorldGlobeIslandModel {
public:
    static void Describe(Type<WorldGlobeIslandModel>& type);

    explicit WorldGlobeIslandModel(std::string islandId) : _islandId(std::move(islandId)) {}

    eWorldGlobeIslandState State() const override;
    int CurrentEvolutionIndex() const override;
    int MinEvolutionIndex() const override;
    int MaxEvolutionIndex() const override;

private:
    Inject<MarketSystem> _marketSystem;
    std::string _islandId;
};

} // namespace game
