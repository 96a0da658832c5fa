/*
 * Declares the service through which the map menu reaches the globe and the market. The menu asks
 * it for models and ids, has it spawn the globe before selecting anything on it, and despawns the
 * globe on leaving. Requests to inaugurate return before the journey is over; its progress is seen
 * through IsAnimatingInauguration().
 */
#pragma once

#include "game/Game.h"

namespace game {

// Declared by name alone to keep the header light; the source file includes the full types it
// calls.
class FilteredInputModule;
class GalvoraGameStaticModelProvider;
class GalvoraUISystem;
class IWorldGlobeDefaultEvolutionService;
class IWorldGlobeSystem;
class IWorldMapEvolutionWidgetUIModel;
class IWorldMapMenuUIModel;
class MarketSystem;
class ParkExpansionUseCases;

/// Makes the map's models, steers its globe, and inaugurates evolutions and islands, which here costs nothing.
class IWorldMapMenuUIService : public virtual Object {
public:
    /// From the start of an inauguration until the market has carried it out.
    virtual bool IsAnimatingInauguration() const = 0;
    virtual Ref<IWorldMapMenuUIModel> GetMenuUIModel(const std::string& focusEvolutionId) const = 0;
    virtual Ref<IWorldMapEvolutionWidgetUIModel>
    GetWorldMapEvolutionModel(const std::string& focusEvolutionId) const = 0;
    // Leads from an evolution to its island, and GetLastEvolutionForIsland() from there to a page.
    // The menu chains the two when it opens.
    virtual std::string GetIslandFromEvolution(const std::string& evolutionId) const = 0;
    /// The page on which an island opens.
    virtual std::string GetLastEvolutionForIsland(const std::string& islandId) const = 0;
    // The callback receives whether the globe is there. The menu waits for it and selects an
    // island on true alone.
    virtual void SpawnWorldGlobe(const Action<bool>& onSpawn) = 0;
    virtual void DespawnWorldGlobe(const Action<>& onDespawn) = 0;
    virtual void SelectIsland(const std::string& islandId, bool instantly) = 0;
    /// Ignored during an inauguration.
    virtual void SelectEvolution(const std::string& evolutionId) = 0;
    virtual void EnterIsland(const std::string& islandId) = 0;
    // Takes no id: the target is derived from the market's current island, as the evolution after
    // the present one. InaugurateIsland() likewise goes to the park after the current one.
    virtual void InaugurateEvolution() = 0;
    virtual void InaugurateIsland() = 0;
};

class WorldMapMenuUIService : public IWorldMapMenuUIService {
public:
    static void Describe(Type<WorldMapMenuUIService>& type);

    bool IsAnimatingInauguration() const override;
    Ref<IWorldMapMenuUIModel> GetMenuUIModel(const std::string& focusEvolutionId) const override;
    Ref<IWorldMapEvolutionWidgetUIModel> GetWorldMapEvolutionModel(const std::string& focusEvolutionId) const override;
    std::string GetIslandFromEvolution(const std::string& evolutionId) const override;
    std::string GetLastEvolutionForIsland(const std::string& islandId) const override;
    void SpawnWorldGlobe(const Action<bool>& onSpawn) override;
    void DespawnWorldGlobe(const Action<>& onDespawn) override;
    void SelectIsland(const std::string& islandId, bool instantly) override;
    void SelectEvolution(const std::string& evolutionId) override;
    void EnterIsland(const std::string& islandId) override;
    void InaugurateEvolution() override;
    void InaugurateIsland() override;

private:
    // The steps of an island's inauguration, in order: FlyToNextIsland() calls BeginInauguration()
    // and starts the flight, whose end calls PresentIsland(). InaugurateEvolution() shares just
    // the middle one.
    void FlyToNextIsland();
    void BeginInauguration(int evolutionInView);
    void PresentIsland(int parkIndex);

    // Set in BeginInauguration() and cleared by the last callback of either journey. A new way to
    // end a journey has to clear it too, or the map can no longer be closed.
    bool _isAnimatingInauguration = false;

    Inject<IWorldGlobeSystem> _worldGlobeSystem;
    Inject<IWorldGlobeDefaultEvolutionService> _defaultEvolutionService;
    Inject<Container> _container;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<FilteredInputModule> _inputModule;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<ParkExpansionUseCases> _expansion;
};

} // namespace game
