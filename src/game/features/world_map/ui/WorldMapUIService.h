#pragma once

#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;
class IEvolutionUIService;
class IslandStaticModel;
class MarketSystem;

/// What the menus ask about the world map.
class IWorldMapUIService : public virtual Object {
public:
    /// How far an island has come through its last evolution, from 0 to 1.
    virtual float GetLastEvolutionProgress(const std::string& islandId) const = 0;
    /// What the player must do before a locked evolution opens.
    virtual std::string GetUnlockCondition(const std::string& islandId, const std::string& evolutionId) const = 0;
};

class WorldMapUIService : public IWorldMapUIService {
public:
    static void Describe(Type<WorldMapUIService>& type);

    float GetLastEvolutionProgress(const std::string& islandId) const override;
    std::string GetUnlockCondition(const std::string& islandId, const std::string& evolutionId) const override;

private:
    /// What an island asks of the player who has expanded the one before it to the last park.
    std::string GetUnlockCost(const IslandStaticModel& island) const;

    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<IEvolutionUIService> _evolutionUIService;
};

} // namespace game
