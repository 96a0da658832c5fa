#pragma once

#include "game/park/generators/model/GeneratorProductionMultipliersConfig.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/ui/ISubMenuUIModel.h"

namespace game {

class DraftBoosterSystem;
class EmployeeModel;
class IBonusesSystem;
class ICostRebalanceService;
class IGeneratorLevelUpPriceService;
class IGeneratorLockedService;
class IGeneratorMaxLevelService;
class IGeneratorSalaryPriceService;
class IGeneratorSpeedLevelUpPriceService;
class IPeopleController;
class IPremiumBonusesSystem;
class IPrestigeService;
class IVipCampaignService;
class IslandModel;
class MarketSystem;
class PeopleSystem;
class PremiumResearchSystem;
class ServerTimeController;
class TutorialSystem;
class WCModel;

/// One building that serves visitors (a ride, an entrance, the car park, the toilets): its state, and every number
/// that follows from it. The market changes it, its controller drives it, and views and menus read it. Its numbers are
/// those of its own island, wherever the player stands.
class GeneratorModelBase : public ISubMenuUIModel {
public:
    using Multipliers = GeneratorProductionMultipliersConfig;

    static constexpr int NoLevel = -1;

    /// The price of what has all been bought, which no balance covers.
    static constexpr double SoldOutPrice = std::numeric_limits<double>::max();

    static void Describe(Type<GeneratorModelBase>& type);

    GeneratorModelBase(const Ref<GeneratorStaticModelBase>& staticModel, const Ref<IslandModel>& island);

    // What it is.

    const Ref<GeneratorStaticModelBase>& StaticModel() const { return staticModel; }
    const std::string& TemplateId() const { return staticModel->id; }
    eGeneratorCategory Category() const { return _category; }
    bool IsAttractionRide() const { return _category == eGeneratorCategory::SHOP; }
    bool IsEntrance() const { return _category == eGeneratorCategory::CHECKOUT; }
    bool IsParking() const { return _category == eGeneratorCategory::PARKING; }
    bool IsToilet() const { return _category == eGeneratorCategory::TOILET; }
    bool IsGeneratorToken() const;
    bool IsGeneratorPremium() const;
    virtual bool ShouldAttractsCustomers() const { return true; }

    int BitId() const { return staticModel->id_zone; }
    int Arena() const { return staticModel->arena; }
    float WcChance() const { return staticModel->wc_chance; }
    const std::string& Controller() const { return staticModel->controller; }
    const std::string& OverrideIsland() const { return staticModel->override_island; }
    const std::string& OverrideId() const { return staticModel->override_id; }
    int MinEvolutionNeeded() const { return staticModel->min_evolution_needed; }
    int MaxQueue() const { return staticModel->max_queue; }
    bool ResetAnimation() const { return staticModel->reset_animation; }
    int GetPointsForMaxRating() const;

    // Levels. Level 0 is an empty plot.

    virtual int Level() const { return _level; }
    virtual void SetLevel(int level) { _level = level; }
    virtual int MaxLevel() const;
    bool IsBuilt() const { return Level() > 0; }
    bool CanLevelUp() const { return Level() < MaxLevel(); }
    bool ShouldBeHidden() const;
    bool IsLockedByEvolution() const;
    bool HasManagerAssociated() const;
    int LevelLockedByManager() const;
    int ManagerLevelNeededToLevelUp() const;

    // Tiers: at certain levels the production is multiplied and the looks change.

    int TierIndex() const { return _tierIndex; }
    void SetTierIndex(int tierIndex) { _tierIndex = tierIndex; }
    int TiersCount() const { return staticModel->bonus_at_level.Count(); }
    int FindTierIndexForLevel(int level) const;

    /// The index of the product that a level sells.
    virtual int FindIndexForLevel(int level) const = 0;
    bool HasChangedProduct(int previousLevel, int newLevel) const;

    int GetLevelRequiredForTier(int tier) const;
    int LevelForCurrentTier() const { return GetLevelRequiredForTier(_tierIndex); }

    /// `NoLevel` in the last tier.
    int LevelForNextTier() const;

    /// The tier that begins at exactly this level, or -1.
    int GetBonusIndexForLevel(int level) const { return staticModel->bonus_at_level.IndexOf(level); }
    float GetBonusParameter(int tier) const;
    float GetMultiplierForTier(int tier) const { return GetBonusParameter(tier); }

    /// The product of the multipliers of all the tiers that a level has reached.
    double GetBonusWithLevel(int level) const;

    // Speed.

    virtual int SpeedLevel() const { return speedLevel; }
    virtual void SetSpeedLevel(int level) { speedLevel = level; }
    int MaxSpeedLevel() const { return IsAttractionRide() ? staticModel->max_speed_level : 1; }
    int SpeedLevelLockedByManager() const;
    int ManagerLevelNeededToLevelUpSpeed() const;
    bool IsBoosted() const { return boostRemainingTime > 0; }
    float GetAnimationSpeed(bool simulateNextLevel = false) const;

    // Employees: the cabins of a ride, the stalls of the toilets, the levels of the car park.

    int TotalEmployees() const { return staticModel->initial_employees + employeesGifted + employeesBought; }
    int MaxBuyableEmployees() const { return staticModel->employee_price.Count(); }
    int MaxEmployees() const { return staticModel->initial_employees + employeesGifted + MaxBuyableEmployees(); }
    bool CanBuyEmployees() const { return employeesBought < MaxBuyableEmployees(); }
    int NextCapacityUpgradeRequiredLevel() const;
    bool HasLevelToBuyEmployee() const { return Level() >= NextCapacityUpgradeRequiredLevel(); }

    /// The visitors that one run of the ride takes.
    int GetClientsCapacity() const;

    // Queue levels.

    int MaxQueueLevel() const { return staticModel->QueueMaxLevel(); }
    int NextQueueUpgradeRequiredLevel() const;
    bool HasLevelToUpgradeQueue() const { return Level() >= NextQueueUpgradeRequiredLevel(); }

    /// A ride's queue length, the car park's cars a minute, or else the fraction by which service is faster.
    float CurrentQueueLevelBonus() const;
    int AttractionQueueMaxLength() const { return ToInt(CurrentQueueLevelBonus()); }

    /// The places that the next queue level adds; at the last one, those that it added.
    int NextLevelRideExtraQueue() const;

    // Production: the money that one visitor pays.

    virtual double GetCurrentProduction(const Multipliers& config = defaultProductionMultipliersConfig) const;
    double GetCurrentProductionWithVideo() const;
    double GetCurrentProductionWithNoVideo() const;
    double
    GetCurrentProductionForLevelWithBonifications(int level,
                                                  const Multipliers& config = defaultProductionMultipliersConfig) const;

    /// Without any multiplier.
    double GetCurrentProductionForLevel(int level) const;

    /// All the multipliers but the draft boosters and the premium bonus.
    double GetProductionBonification(const Multipliers& config = defaultProductionMultipliersConfig) const;

    /// The seconds that an employee needs for a visitor.
    double TimeToProduce() const;
    float ClientsPerMinute() const;
    double TotalProductionPerMinute() const { return GetCurrentProduction() * ClientsPerMinute(); }

    float GetGeneratorManagerBonusMultiplier() const;
    float GetGlobalGeneratorManagerBonusMultiplier() const;
    float GetChainedFanaticismBonusMultiplier() const;
    float GetLegendaryRidesBonusMultiplier() const;
    float GetSpeedBonusMultiplier() const;
    double GetCashierMultiplier(bool simulateNextLevel) const;

    bool IsPremiumBonusSpeedUnlocked() const;
    bool IsPremiumBonusIncomeUnlocked() const;
    bool IsPremiumBonusCapacityUnlocked() const;

    // Prices. That of a level is what it costs to leave it for the next.

    double BuildCost() const { return GetLevelUpPriceForLevel(0); }
    const std::string& BuildCostType() const { return staticModel->build_cost_type; }
    double GetLevelUpPrice() const { return GetLevelUpPriceForLevel(Level()); }
    double GetLevelUpPriceForLevel(int level, bool simulateNextResearch = false) const;
    double GetSpeedLevelUpPrice() const { return GetSpeedLevelUpPriceForLevel(SpeedLevel()); }
    double GetSpeedLevelUpPriceForLevel(int level, bool simulateNextResearch = false) const;

    /// What researches and bonuses leave of the prices of levels and speed.
    double GetLevelUpBonusMultiplicator(bool simulateNextResearch = false) const;

    double GetCostNextEmployee() const;

    /// Before the cost rebalancer's multiplier.
    double GetCostNextIncrementalEmployee() const;
    double GetCostNextDefaultEmployee(float incrementalMultiplier) const;
    double NextLevelQueueCost() const;

    // Timed constructions.

    bool RequiresFirstBuildConstruction() const;
    bool IsFirstBuildConstructionInProgress() const;
    bool IsConstructionMilestoneInProgress() const;
    bool IsConstructionInProgress() const;
    int GetFirstBuildConstructionRemainingTime() const;
    int GetConstructionMilestoneRemainingTime() const;
    bool IsConstructionMilestoneResearched(int level) const { return constructionMilestonesResearched.Contains(level); }
    bool TryGetConstructionMilestoneData(int level, int& researchCost, int& durationSeconds) const;

    /// The first milestone between the two levels, both included, that has not been researched; or `NoLevel`.
    int GetBlockingConstructionMilestoneLevel(int currentLevel, int targetLevel) const;

    /// Whatever is being built is lost; what has been researched stays.
    void AbandonConstruction();

    // Looks: the scene template, the keys of its texts and the names of its sprites.

    virtual std::string CurrentLevelTemplate() const = 0;
    virtual int CurrentIndexTemplate() const;
    int CurrentQueueIndexTemplate() const { return FindQueueIndexForLevel(queueLevel); }
    int FindQueueIndexForLevel(int level) const;
    int GetUIVisualIndex(int tier) const;

    std::string NameKey() const;
    std::string DescriptionKey() const;
    std::string MissingPreviousAttractionKey() const;
    std::string MissingPreviousEvolutionKey() const;
    std::string TierNameKey() const;
    std::string TierDescriptionKey() const;
    std::string IconName() const;
    std::string TierIconName() const { return GetIconNameForTier(_tierIndex); }
    std::string GetIconNameForTier(int tier) const;

    // State that is saved.

    std::string id; ///< Its zone.
    int employeesGifted = 0;
    int employeesBought = 0;
    int speedLevel = 1;
    int queueLevel = 0;
    double speedMultiplier = 1;
    double costMultiplier = 1;
    double productionMultiplier = 1; ///< Of the tiers reached; the controller keeps it up to date.
    std::string manager;

    bool firstBuildResearchCompleted = false;
    int firstBuildConstructionEndTimestamp = 0;
    List<int> constructionMilestonesResearched;
    int constructionMilestoneInProgressLevel = NoLevel;
    int constructionMilestoneEndTimestamp = 0;

    // State of the running park. Times are in seconds.

    List<Ref<EmployeeModel>> attractionEmployees; ///< Of a ride, one for each cabin that it can ever have.
    List<Ref<WCModel>> toiletWC;                  ///< Of the toilets, likewise.
    List<Ref<IPeopleController>> peopleOnTicket;
    List<Ref<IPeopleController>> peopleQueue;
    float boostRemainingTime = 0;
    float amusementAnimationDuration = 0;
    float remainingTimeToLeaveCabin = 0;

    const Ref<GeneratorStaticModelBase> staticModel;
    const Weak<IslandModel> island;
    static constexpr Multipliers defaultProductionMultipliersConfig{};

protected:
    /// Of its island.
    int Evolution() const;

    /// The number of the visual stage, before the record's table maps it to a template.
    int VisualStage() const;

    Inject<MarketSystem> _marketSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<DraftBoosterSystem> _draftBoosterSystem;
    Inject<IGeneratorSalaryPriceService> _salaryPriceService;

private:
    double CalculateTimeToProduce(double researchMultiplier) const;
    double GetProductionMultipliersByCategory(const GeneratorCategoryMultipliersConfig& config) const;
    double GetRideMultipliers(const GeneratorCategoryMultipliersConfig& config) const;
    double GetCommonProductionMultipliers(const GeneratorCommonMultipliersConfig& config) const;
    bool IsPremiumBonusUnlocked(const std::string& bonusId) const;

    const eGeneratorCategory _category;
    int _level = 0;
    int _tierIndex = 0;

    Inject<ServerTimeController> _serverTime;
    Inject<IGeneratorMaxLevelService> _maxLevelService;
    Inject<IGeneratorLockedService> _lockedService;
    Inject<IGeneratorLevelUpPriceService> _levelUpPriceService;
    Inject<IGeneratorSpeedLevelUpPriceService> _speedPriceService;
    Inject<ICostRebalanceService> _costRebalanceService;
    Inject<IPrestigeService> _prestigeService;
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<PeopleSystem> _peopleSystem;
    Inject<TutorialSystem> _tutorialSystem;
};

} // namespace game
