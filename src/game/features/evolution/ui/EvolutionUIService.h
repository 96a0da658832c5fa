/*
 * Separates the questions that evolution screens ask from the market and table lookups that answer
 * them. The implementation holds only injected services, so its methods can be called in any
 * order, and the same question may get a new answer once the market changes. Unmet requirements
 * travel as an OpenRequirement, from which the non-virtual getters of the interface pick a single
 * field. Prices leave as currency amounts, which ToResourceModels converts for display.
 */
#pragma once

#include "game/park/currencies/CurrencyAmount.h"

namespace engine {
class Sprite;
}

namespace game {

class GalvoraGameStaticModelProvider;
class IAssetProvider;
class IQuestRelatedRotatingEventUIService;
class IResourcesUIService;
class IResourceUIModel;
class MarketEvolutionModel;
class MarketSystem;

/// A statistic that has yet to reach its goal. Without a name, nothing is missing.
struct OpenRequirement {
    // The key under which the market tracks the value. It can be the level prefix followed by a
    // ride's id.
    std::string statistic;
    // Index into the paired lists of unlock parameters and goals. It is 0 for the first
    // requirement and also when nothing is missing, so test the statistic first.
    int position = 0;
    float goal = 0;
    // The ride's level when the statistic leads to a ride, otherwise the value of the statistic
    // itself.
    double currentValue = 0;
};

/// How far the park has come, what its next step asks for, and the names and pictures of evolutions and islands.
/// An island index is a place in the chain of islands, which event islands are not in.
class IEvolutionUIService : public virtual Object {
public:
    // Counts from 0 within the current island.
    virtual int CurrentEvolutionIndex() const = 0;
    virtual int CurrentIslandIndex() const = 0;
    // The last valid index, not the number of islands; -1 if there are none.
    virtual int MaxIslandIndex() const = 0;
    // Follows the last island unlocked, whichever island the player is on now.
    virtual int MaxIslandReachedIndex() const = 0;
    virtual bool IsLastIsland() const = 0;
    // When true, the getters for the next cost, icon and requirement refer to the next island.
    virtual bool IsLastEvolutionFromCurrentPark() const = 0;
    // The market decides this; it is not derived from the requirement getters below.
    virtual bool IsNextEvolutionReady() const = 0;

    // Both wrap around.
    virtual int GetNextEvolutionIndex(int referenceIndex) const = 0;
    // From index 0 this goes to the island's last evolution.
    virtual int GetPrevEvolutionIndex(int referenceIndex) const = 0;

    // After an island's last evolution, what comes next is the next island.
    virtual List<CurrencyAmount> GetNextEvolutionCost() const = 0;
    virtual Ref<Sprite> GetNextEvolutionIcon() const = 0;
    virtual double GetNextEvolutionMultiplier() const = 0;

    // Names and pictures.
    virtual std::string GetEvolutionName(int evolutionIndex) const = 0;
    virtual std::string GetEvolutionName(const std::string& islandId, int evolutionIndex) const = 0;
    // On an event island this is the name of the event's ride, whatever the index.
    virtual std::string GetEvolutionIslandName(int evolutionIndex) const = 0;
    // Empty when the evolution brings no new ride, except on an event island.
    virtual std::string GetEvolutionDescription(int evolutionIndex) const = 0;
    // Falls back to GetEvolutionName when the evolution brings no ride.
    virtual std::string GetNewRideNameForEvolution(const std::string& islandId, int evolutionIndex) const = 0;
    // Null when the island is unknown or no picture is found. The index is clamped to the
    // evolutions of the given island.
    virtual Ref<Sprite> GetEvolutionIcon(const std::string& islandId, int evolutionIndex) const = 0;
    virtual Ref<Sprite> GetEvolutionIcon(int evolutionIndex) const = 0;
    virtual Ref<Sprite> GetEvolutionDioramaIcon(int evolutionIndex) const = 0;
    // Empty for an index outside the chain, whereas the name and illustration getters that take an
    // index clamp it.
    virtual std::string GetIslandId(int islandIndex) const = 0;
    virtual std::string GetIslandName(int islandIndex) const = 0;
    virtual std::string GetIslandName(const std::string& islandId) const = 0;
    virtual Ref<Sprite> GetIslandIllustration(int islandIndex) const = 0;
    virtual Ref<Sprite> GetIslandIllustration(const std::string& islandId) const = 0;
    virtual Ref<Sprite> GetIslandIcon(const std::string& islandId) const = 0;

    // The first unmet requirement of what comes next: 0 or empty when there is none.
    virtual int GetCurrentRequirementGoal() const = 0;
    virtual int GetCurrentRequirementProgressAmount() const = 0;
    // A fraction for a progress bar: 15 of 20 gives 0.75. It is 1 when nothing is missing.
    virtual float GetCurrentRequirementProgress() const = 0;
    // The raw statistic key, not a text for the player; GetNextRequirementGeneratorName gives the
    // translated one.
    virtual std::string GetNextRequirementToAccomplish() const = 0;
    virtual std::string GetNextRequirementGeneratorName() const = 0;

    // The same of any evolution of this island, and of any island.
    virtual OpenRequirement GetRequirementToUnlockEvolution(int evolutionIndex) const = 0;
    // Takes an index in the chain, so event islands cannot be asked about here.
    virtual OpenRequirement GetRequirementToUnlockIsland(int islandIndex) const = 0;
    // These four need no override: they call the virtual getters above and read one field. A goal
    // of 0 can mean that nothing is missing.
    float GetRequirementValueToUnlockEvolution(int evolutionIndex) const;
    double GetRequirementEvolutionCurrentValue(int evolutionIndex) const;
    float GetRequirementValueToUnlockIsland(int islandIndex) const;
    double GetRequirementIslandCurrentValue(int islandIndex) const;
};

/// Answers from the market and the tables, and keeps nothing.
class EvolutionUIService : public IEvolutionUIService {
public:
    static void Describe(Type<EvolutionUIService>& type);

    // The placeholder takes the ride's id in upper case: "wheel" would give "WHEEL_DESCRIPTION_0".
    static constexpr const char* EVOLUTION_DESC_FORMAT = "{0}_DESCRIPTION_0";
    // Goes before the upper-case evolution id to form the key of its title.
    static constexpr const char* TITLE_PREFIX = "TITLE_";
    static constexpr const char* PARK_ILLUSTRATION_PREFIX = "Galvora/Illustrations/Parks/illustration_";
    // Shared by evolutions and islands, whose keys are looked up in separate localization tables.
    static constexpr const char* WORLD_NAME_SUFFIX = "_WORLD_NAME";

    int CurrentEvolutionIndex() const override;
    int CurrentIslandIndex() const override;
    int MaxIslandIndex() const override;
    int MaxIslandReachedIndex() const override;
    bool IsLastIsland() const override;
    bool IsLastEvolutionFromCurrentPark() const override;
    bool IsNextEvolutionReady() const override;
    int GetNextEvolutionIndex(int referenceIndex) const override;
    int GetPrevEvolutionIndex(int referenceIndex) const override;
    List<CurrencyAmount> GetNextEvolutionCost() const override;
    Ref<Sprite> GetNextEvolutionIcon() const override;
    double GetNextEvolutionMultiplier() const override;
    std::string GetEvolutionName(int evolutionIndex) const override;
    std::string GetEvolutionName(const std::string& islandId, int evolutionIndex) const override;
    std::string GetEvolutionIslandName(int evolutionIndex) const override;
    std::string GetEvolutionDescription(int evolutionIndex) const override;
    std::string GetNewRideNameForEvolution(const std::string& islandId, int evolutionIndex) const override;
    Ref<Sprite> GetEvolutionIcon(const std::string& islandId, int evolutionIndex) const override;
    Ref<Sprite> GetEvolutionIcon(int evolutionIndex) const override;
    Ref<Sprite> GetEvolutionDioramaIcon(int evolutionIndex) const override;
    std::string GetIslandId(int islandIndex) const override;
    std::string GetIslandName(int islandIndex) const override;
    std::string GetIslandName(const std::string& islandId) const override;
    Ref<Sprite> GetIslandIllustration(int islandIndex) const override;
    Ref<Sprite> GetIslandIllustration(const std::string& islandId) const override;
    Ref<Sprite> GetIslandIcon(const std::string& islandId) const override;
    int GetCurrentRequirementGoal() const override;
    int GetCurrentRequirementProgressAmount() const override;
    float GetCurrentRequirementProgress() const override;
    std::string GetNextRequirementToAccomplish() const override;
    std::string GetNextRequirementGeneratorName() const override;
    OpenRequirement GetRequirementToUnlockEvolution(int evolutionIndex) const override;
    OpenRequirement GetRequirementToUnlockIsland(int islandIndex) const override;

private:
    std::string CurrentIslandId() const;
    std::string EventRideId() const;
    // Works on the current island only; for another island, clamp against that island's own
    // evolutions.
    Ref<MarketEvolutionModel> ClampedEvolution(int evolutionIndex) const;
    OpenRequirement NextRequirement() const;
    OpenRequirement FirstUnmet(const List<std::string>& statistics, const List<float>& goals) const;

    // Source of what changes during play: current island, evolution, statistics and costs.
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _marketStaticModelProvider;
    Inject<IAssetProvider> _assetProvider;
    // Consulted for event islands, whose ride is not named by the evolution tables.
    Inject<IQuestRelatedRotatingEventUIService> _questRelatedRotatingEventUIService;
};

/// A price, as the widgets show it.
List<Ref<IResourceUIModel>> ToResourceModels(const List<CurrencyAmount>& cost, const IResourcesUIService& resources);

} // namespace game
