#pragma once

#include "game/park/generators/model/GeneratorProductionMultipliersConfig.h"
#include "game/park/model/MarketProductionSimulationModel.h"
#include "game/park/tables/IslandStaticModel.h"

namespace game {

class GeneratorControllerBase;
class GeneratorModelBase;
class GeneratorModelCommon;
class ParkingController;
class PeopleModel;
class PrestigeModel;

/// The live state of one island: its money, its generators and visitors, and what it earns.
class IslandModel : public virtual Object {
public:
    using Multipliers = GeneratorProductionMultipliersConfig;

    explicit IslandModel(const Ref<IslandStaticModel>& staticModel) : staticModel(staticModel) {}

    // Progress.

    int MaxEvolutionLevel() const { return staticModel->evolutions.Count() - 1; }
    bool LastEvolutionReached() const { return evolution >= MaxEvolutionLevel(); }

    /// The share of all its levels that has been bought, from 0 to 1. Premium rides do not count.
    float CalculateIslandProgress() const;
    bool IsMaxed() const { return CalculateIslandProgress() >= 1; }
    bool HasIslandFinishReward() const { return !staticModel->finish_spin.empty(); }
    bool CanClaimIslandFinishReward() const;

    // The car park and the entrances.

    Ref<GeneratorModelCommon> ParkingModel() const;
    void SetParkingModel(const Ref<GeneratorModelCommon>& parking);
    Ref<ParkingController> parkingController() const;
    int MaxCashiers() const;

    // The rides, called shops here, in the order of their arenas.

    void CreateShopsCache();
    int ShopsBuiltCount() const;
    int GetIndexOfShop(const std::string& shopId) const;
    Ref<GeneratorModelBase> GetShop(int index) const;

    /// The index is clamped; the id is empty when there is no such ride at all.
    std::string GetShopIdByIndex(int index, bool includePremium = true) const;

    /// A ride's place among those that are built, or -1.
    int GetBuiltIndexOfGenerator(const std::string& generatorId) const;
    Ref<GeneratorModelBase> GetNextBuiltShop(int index) const;
    Ref<GeneratorModelBase> GetNextBuiltShop(const Ref<GeneratorModelBase>& shop) const;
    Ref<GeneratorModelBase> GetPreviousBuiltShop(int index) const;
    Ref<GeneratorModelBase> GetPreviousBuiltShop(const Ref<GeneratorModelBase>& shop) const;

    // Income at full capacity; by the minute unless it says otherwise.

    double TotalProductionPerMinute() const { return CalculateIslandProductionPerMinute(); }
    double TotalProductionPerSecond() const;
    double TotalProductionPerMinuteWithoutDraftBoosters() const;
    double TotalProductionPerMinuteWithoutDraftBoostersWithoutVideo() const;
    double TotalProductionPerMinuteNoBonusAtAll() const;
    double TotalProductionPerMinuteNoBonusAtAllWithEvolution() const;
    double CalculateIslandProductionPerMinute(const Multipliers& config = {}) const;
    double CalculateParkingProfits(const Multipliers& config = {}) const;
    double CalculateEntryProfits(const Multipliers& config = {}) const;
    double CalculateRidesProfits(const Multipliers& config = {}) const;

    /// Of any generator; for an entrance, that of all the entrances.
    double GetShopProfit(const Ref<GeneratorModelBase>& generator, const Multipliers& config = {}) const;
    double GetRideProfit(const Ref<GeneratorModelBase>& generator, const Multipliers& config = {}) const;
    double GetTokenRideProfit(const Ref<GeneratorModelBase>& generator, const Multipliers& config = {}) const;

    // State that is saved.

    std::string id = "main";
    int evolution = 0;
    double evolutionMultiplier = 1; ///< The product of those of its evolutions so far.
    int currentArena = 0;           ///< The highest among the generators that have been bought.
    int lastTimeVisited = 0;
    double money = 0;
    double recordMoney = 0;      ///< The most that it has held at once.
    double accumulatedMoney = 0; ///< All that it has earned.
    int customersServed = 0;
    int shopsBuilded = 0;
    bool claimedFinishReward = false;
    Ref<PrestigeModel> prestigeModel;
    Map<std::string, Ref<GeneratorModelBase>> zones;

    // State of the running park.

    const Ref<IslandStaticModel> staticModel;
    bool readyToEvolve = false; ///< An evolution has been bought, and the main loop has yet to play it.
    double costMultiplier = 1;
    MarketProductionSimulationModelList moneyPending; ///< Earned while the player was away, and not yet paid.
    List<Ref<GeneratorModelBase>> shops;
    List<Ref<GeneratorModelBase>> tokenGenerators;
    Map<std::string, Ref<GeneratorControllerBase>> generatorControllers;

    // The visitors, and the ids of those who wait for something, in order of arrival.

    Map<int, Ref<PeopleModel>> people;
    int InParkingCounter = 0;
    List<int> queueCheckout;
    List<int> queueNextZone;
    List<int> toiletUsersID;
};

} // namespace game
