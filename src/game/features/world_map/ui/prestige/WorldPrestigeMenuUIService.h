#pragma once

#include "game/Game.h"

namespace game {

class IEvolutionUIService;
class MarketSystem;

/// The multipliers that an inauguration changes.
class IWorldPrestigeMenuUIModel : public virtual Object {
public:
    /// Of all the parks together, before and after.
    virtual double PrevMultiplierAmount() const = 0;
    virtual double MultiplierAmount() const = 0;
    /// Of the new evolution alone.
    virtual double PrestigeMultiplier() const = 0;
    /// Whether the island has never been open before.
    virtual bool IsIslandNew() const = 0;
};

class WorldPrestigeMenuUIModel : public IWorldPrestigeMenuUIModel {
public:
    static void Describe(Type<WorldPrestigeMenuUIModel>& type);

    double PrevMultiplierAmount() const override;
    double MultiplierAmount() const override;
    double PrestigeMultiplier() const override;
    bool IsIslandNew() const override;

private:
    Inject<MarketSystem> _marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
};

/// Serves the caption of an inauguration.
class IWorldPrestigeMenuUIService : public virtual Object {
public:
    virtual Ref<IWorldPrestigeMenuUIModel> GetMenuUIModel() const = 0;
};

class WorldPrestigeMenuUIService : public IWorldPrestigeMenuUIService {
public:
    static void Describe(Type<WorldPrestigeMenuUIService>& type);

    Ref<IWorldPrestigeMenuUIModel> GetMenuUIModel() const override;

private:
    Inject<Container> _container;
};

} // namespace game
