/*
 * Sets out what an evolution page's panel can ask, and the model that answers it. State() decides
 * which face the widget shows, and the other getters supply the costs, bars, icons and texts for
 * it. The model holds just the evolution id besides its injected services, so it has to be made
 * through the container before its getters can work.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class GalvoraGameStaticModelProvider;
class IEvolutionUIService;
class IProgressBarLabelModel;
class IResourcesUIService;
class IResourceUIModel;
class IslandStaticModel;
class IslandUISettings;
class MarketSystem;
class WorldMapUISettings;

/// What the player can do with the evolution of a page.
class IWorldMapEvolutionInfoWidgetUIModel : public virtual Object {
public:
    enum class eState {
        // Where the newest island stands now. Its apex gets this state only if another island is
        // active and the newest island isn't the last.
        NEWEST_EVOLUTION,
        PREV_ISLAND_APEX_EVOLUTION, ///< The last evolution of an island that nothing follows from.
        // Below the evolution its island has reached, or the reached one itself on an island that
        // is no longer the newest and hasn't come to its apex.
        COMPLETED_EVOLUTION,
        INAUGURABLE_EVOLUTION_IN_PROGRESS, ///< Only the money is missing.
        // The next evolution's parameter goals aren't met yet, so the bar follows the requirement
        // instead of money.
        INAUGURABLE_EVOLUTION_REQUIREMENT_IN_PROGRESS,
        // Possible just for the evolution right after the active island's current one, once
        // CanEvolveMarket() agrees.
        INAUGURABLE_EVOLUTION,
        // The next park is unlocked, but CanChangePark() still refuses.
        INAUGURABLE_ISLAND_IN_PROGRESS,
        // The next park isn't unlocked yet; the bar is the one that evolution requirements use.
        INAUGURABLE_ISLAND_REQUIREMENT_IN_PROGRESS,
        // Offered on the apex page of the active island, when that is the newest island and not
        // the last.
        INAUGURABLE_ISLAND,
        // Beyond the reached evolution: by two or more on the active island, by one or more on
        // another.
        EVOLUTION_LOCKED,
        // Takes precedence over the other states, as State() tests for it first.
        ISLAND_LOCKED
    };

    virtual eState State() const = 0;
    virtual std::string EvolutionId() const = 0;
    virtual std::string IslandId() const = 0;
    virtual bool IsEvolutionFromActiveIsland() const = 0;
    // Makes a new bar model on each call, of the kind that suits the state at that moment.
    virtual Ref<IProgressBarLabelModel> InaugurateEvolutionProgressBarModel() const = 0;
    virtual Ref<IResourceUIModel> CostInaugurateEvolution() const = 0;
    virtual double NextInaugurableEvolutionMultiplier() const = 0;
    virtual Ref<IProgressBarLabelModel> InaugurateIslandProgressBarModel() const = 0;
    virtual Ref<IResourceUIModel> CostInaugurateIsland() const = 0;
    virtual Color NextIslandBackgroundColor() const = 0;
    virtual Ref<Sprite> NextIslandIcon() const = 0;
    virtual bool HasClaimIslandCompletedReward() const = 0;
    virtual Ref<Sprite> NextEvolutionIcon() const = 0;
    virtual std::string NextEvolutionRequirementLocalized() const = 0;
};
// Repeats the enum's values, so a state added there needs its name here too.
ENUM_NAMES(IWorldMapEvolutionInfoWidgetUIModel::eState, NEWEST_EVOLUTION, PREV_ISLAND_APEX_EVOLUTION,
           COMPLETED_EVOLUTION, INAUGURABLE_EVOLUTION_IN_PROGRESS, INAUGURABLE_EVOLUTION_REQUIREMENT_IN_PROGRESS,
           INAUGURABLE_EVOLUTION, INAUGURABLE_ISLAND_IN_PROGRESS, INAUGURABLE_ISLAND_REQUIREMENT_IN_PROGRESS,
           INAUGURABLE_ISLAND, EVOLUTION_LOCKED, ISLAND_LOCKED);

class WorldMapEvolutionInfoWidgetUIModel : public IWorldMapEvolutionInfoWidgetUIModel {
public:
    static void Describe(Type<WorldMapEvolutionInfoWidgetUIModel>& type);

    explicit WorldMapEvolutionInfoWidgetUIModel(std::string evolutionId) : _evolutionId(std::move(evolutionId)) {}

    eState State() const override;
    std::string EvolutionId() const override;
    std::string IslandId() const override;
    bool IsEvolutionFromActiveIsland() const override;
    Ref<IProgressBarLabelModel> InaugurateEvolutionProgressBarModel() const override;
    Ref<IResourceUIModel> CostInaugurateEvolution() const override;
    double NextInaugurableEvolutionMultiplier() const override;
    Ref<IProgressBarLabelModel> InaugurateIslandProgressBarModel() const override;
    Ref<IResourceUIModel> CostInaugurateIsland() const override;
    Color NextIslandBackgroundColor() const override;
    Ref<Sprite> NextIslandIcon() const override;
    bool HasClaimIslandCompletedReward() const override;
    Ref<Sprite> NextEvolutionIcon() const override;
    std::string NextEvolutionRequirementLocalized() const override;

private:
    eState NextEvolutionState() const;
    eState NextIslandState() const;
    const IslandStaticModel& Island() const;
    int EvolutionIndex() const;
    const IslandUISettings& NextIslandLook() const;
    Ref<IResourceUIModel> Money(double amount) const;

    Inject<Container> _container;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<IEvolutionUIService> _evolutionUIService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<WorldMapUISettings> _settings;
    // Fixed at construction; the island and the index are both derived from it.
    std::string _evolutionId;
};

} // namespace game
