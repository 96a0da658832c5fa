/*
 * Sets out what a tile shows as an interface, so that the widgets can draw an island without
 * knowing the services behind it. The implementation works out its answers on request from an id,
 * and the list model supplies one tile model per island. The tile's reached face reads the
 * progress and reward values only when ShouldShowProgress is true.
 */
#pragma once

#include "game/base/data/progress/Progress.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GalvoraGameStaticModelProvider;
class IEvolutionUIService;
class IWorldMapUIService;
class MarketSystem;
class WorldMapUISettings;

/// An island's tile.
class IWorldMapIslandWidgetUIModel : public virtual Object {
public:
    // UNLOCKED means that the player has reached the island, INAUGURABLE that it is unlocked but
    // not yet reached.
    enum class eState { LOCKED, UNLOCKED, INAUGURABLE };

    virtual std::string IslandId() const = 0;
    virtual eState State() const = 0;
    virtual Ref<Sprite> IslandIcon() const = 0;
    virtual std::string Name() const = 0;
    virtual Color NameTabColor() const = 0;
    virtual bool IsCurrentIsland() const = 0;
    /// Only an island that has been left behind is there to be completed.
    virtual bool ShouldShowProgress() const = 0;
    // From 0 to 1, as the world map service gives it.
    virtual float Progress() const = 0;
    virtual bool IsProgressCompleted() const = 0;
    // True once the finish reward has been claimed, which takes the reward off the tile.
    virtual bool HasClaimIslandCompletedReward() const = 0;
};
ENUM_NAMES(IWorldMapIslandWidgetUIModel::eState, LOCKED, UNLOCKED, INAUGURABLE);

class WorldMapIslandWidgetUIModel : public IWorldMapIslandWidgetUIModel {
public:
    static void Describe(Type<WorldMapIslandWidgetUIModel>& type);

    // Takes only the id; the members marked Inject are the container's to fill, so create it
    // through Container::Create.
    explicit WorldMapIslandWidgetUIModel(std::string islandId) : _islandId(std::move(islandId)) {}

    std::string IslandId() const override;
    eState State() const override;
    Ref<Sprite> IslandIcon() const override;
    std::string Name() const override;
    Color NameTabColor() const override;
    bool IsCurrentIsland() const override;
    bool ShouldShowProgress() const override;
    float Progress() const override;
    bool IsProgressCompleted() const override;
    bool HasClaimIslandCompletedReward() const override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<WorldMapUISettings> _settings;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<IWorldMapUIService> _worldMapUIService;
    // The one value it holds of its own; the rest is looked up by it.
    std::string _islandId;
};

/// The tiles of the chain of islands.
class IWorldMapIslandsWidgetUIModel : public virtual Object {
public:
    // The implementation creates the tile models anew at each call.
    virtual List<Ref<IWorldMapIslandWidgetUIModel>> IslandModels() const = 0;
};

class WorldMapIslandsWidgetUIModel : public IWorldMapIslandsWidgetUIModel {
public:
    static void Describe(Type<WorldMapIslandsWidgetUIModel>& type);

    List<Ref<IWorldMapIslandWidgetUIModel>> IslandModels() const override;

private:
    Inject<Container> _container;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
};

} // namespace game
