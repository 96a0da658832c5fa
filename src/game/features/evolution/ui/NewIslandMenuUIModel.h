/*
 * Declares the read-only models from which a menu draws the current island and the rides presented
 * with it. The menu holds only the interfaces, whose methods are all const, and the concrete
 * classes do the lookups behind them. The island model has nothing but injected members, so it
 * stores no island of its own, while a ride model keeps the ride it was built for.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

// Forward declarations are enough because the header uses these types only inside Ref or Inject or
// as a reference; a source file that calls their members must include their headers.
class GeneratorStaticModelBase;
class IAssetProvider;
class IEvolutionUIService;
class IslandMenuSettings;
class MarketSystem;
class NewIslandMenuUISettings;

/// A ride that can be built on the new island.
class INewRideWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> RideDiorama() const = 0;
};

/// The island that the player has reached.
class INewIslandMenuUIModel : public virtual Object {
public:
    virtual List<Ref<INewRideWidgetUIModel>> NewRideWigetModels() const = 0;
    virtual Ref<Sprite> IslandIcon() const = 0;
    virtual Color IslandIconBackgroundColor() const = 0;
    virtual Ref<Sprite> IslandDiorama() const = 0;
    virtual std::string IslandName() const = 0;
    virtual std::string EvolutionName() const = 0;
    virtual Ref<Node> RayFx() const = 0;
    /// Lines beyond the island's colours take the last.
    virtual Color GetLineColor(int lineIndex) const = 0;
};

/// A ride of the tables.
class NewRideWidgetUIModel : public INewRideWidgetUIModel {
public:
    static void Describe(Type<NewRideWidgetUIModel>& type);

    // The ride comes as an argument and the asset provider by injection, so a usable object needs
    // both.
    explicit NewRideWidgetUIModel(Ref<GeneratorStaticModelBase> ride) : _ride(std::move(ride)) {}

    Ref<Sprite> RideDiorama() const override;

private:
    Inject<IAssetProvider> _assetProvider;
    Ref<GeneratorStaticModelBase> _ride;
};

/// The current island.
class NewIslandMenuUIModel : public INewIslandMenuUIModel {
public:
    static void Describe(Type<NewIslandMenuUIModel>& type);

    List<Ref<INewRideWidgetUIModel>> NewRideWigetModels() const override;
    Ref<Sprite> IslandIcon() const override;
    Color IslandIconBackgroundColor() const override;
    Ref<Sprite> IslandDiorama() const override;
    std::string IslandName() const override;
    std::string EvolutionName() const override;
    Ref<Node> RayFx() const override;
    Color GetLineColor(int lineIndex) const override;

private:
    // The returned reference does not keep the settings alive, so use it within the calling method
    // and do not store it.
    const IslandMenuSettings& Looks() const;

    Inject<Container> _diContainer;
    Inject<MarketSystem> _marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<NewIslandMenuUISettings> _settings;
};

} // namespace game
