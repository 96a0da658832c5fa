#pragma once

#include "game/features/developer_tools/ParkConfiguration.h"

namespace game {

class CallFactory;
class GalvoraGameStaticModelProvider;
class IGeneratorManagersSystem;
class MarketEvolutionModel;
class MarketGameStaticModel;
class MarketSystem;
class PremiumResearchSystem;

/// Puts a tester's park at an island and an evolution, for nothing, and with the levels of a prepared configuration.
class ParkEvolutionUtility : public virtual Object {
public:
    /// In the data folder. A file in it is named after the indexes of an island and an evolution: "1-2.json".
    static constexpr const char* ConfigurationsFolder = "Test_Configurations";

    using RideBonuses = Map<std::string, ParkConfiguration::RideBonus>;

    /// Ids of researches or of managers, each with its level.
    using Levels = List<std::pair<std::string, int>>;

    static void Describe(Type<ParkEvolutionUtility>& type);

    /// Goes there also when the configuration is missing, or the server refuses its researches.
    void GoToIsland(const std::string& islandId, const std::string& evolutionId, bool applyConfigs);

    /// Logs why, when there is none.
    std::optional<ParkConfiguration> LoadParkConfiguration(const std::string& islandId,
                                                           const std::string& evolutionId) const;

    void ApplyConfig(const ParkConfiguration& configuration, const Action<>& onComplete);

    /// Lowers no manager.
    void ApplyConfigForManagers(const ParkConfiguration& configuration);
    void ApplyConfigForPremiumResearches(const ParkConfiguration& configuration, const Action<>& onComplete = {});
    void PayNextIslandOrEvolution(const std::string& islandId, const MarketEvolutionModel& evolution);

    Levels GetAllRidePremiumResearchLevels(const RideBonuses& rideBonuses) const;
    static Levels GetGlobalBonusPremiumResearchLevels(const ParkConfiguration::GlobalBonus& bonus);
    Levels GetAllGeneratorManagerLevels(const RideBonuses& rideBonuses) const;

private:
    /// Logs the one that is missing.
    bool Exist(const std::string& islandId, const std::string& evolutionId) const;

    Inject<GalvoraGameStaticModelProvider> _marketStaticModelProvider;
    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _marketGameStaticModel;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<CallFactory> _callFactory;
    Inject<IGeneratorManagersSystem> _managersSystem;
};

} // namespace game
