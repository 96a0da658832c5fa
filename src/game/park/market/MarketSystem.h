#pragma once

#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/model/MarketModel.h"

namespace game {

class AudioSystem;
class BiGameEventUseCases;
class BuildAnimationController;
class CarController;
class CarSystem;
class CheckoutController;
class CheckoutSystem;
class ClientSaleService;
class ConstructionTimeUseCases;
class DraftBoosterSystem;
class GalvoraGameStaticModelProvider;
class GalvoraProgressGoalsAdapter;
class GalvoraSpinsAdapter;
class GalvoraUISystem;
class GemSpendingService;
class GeneratorControllerPremium;
class GeneratorModelFactory;
class GeneratorVaultUseCases;
class GeneratorViewBase;
class IAchievementSystem;
class IBonusesSystem;
class ICallUserController;
class IConstructionTimeSystem;
class IConversorsService;
class ICostRebalanceListener;
class ICostRebalanceService;
class ICurrenciesSystem;
class IEvolutionCostsMultiplierSystem;
class IGameAnalyticsCustomDimensionsService;
class IGoalsSystem;
class IMainMenuUIService;
class IMessageBus;
class IOrderSystem;
class IPeopleController;
class IProgressGoalsExtraDataSystem;
class IResearchesSystem;
class IReviewSystem;
class IRewardsUIService;
class IRotatingEventQuestsSystem;
class IStatisticsProvider;
class ITokenGeneratorSlotSystem;
class IVipCampaignService;
class MarketDecorationService;
class MarketEvolutionModel;
class MarketGameDynamicModel;
class MarketGameStaticModel;
class MarketQuestSystem;
class MarketView;
class MarketVisualFeedbackSystem;
class MoneyEventsEmitter;
class PathFindingSystem;
class PeopleSystem;
class PopupsSystem;
class PremiumResearchSystem;
class RotatingEventModel;
class RotatingEventRankingService;
class RotatingEventsService;
class SaleService;
class SaleStaticModel;
class SaveSystem;
class SceneObjectPool;
class ServerTimeController;
class ShopRatingSystem;
class TutorialSystem;
class UserModel;
struct OfflineIncomeGradient;

/// The park's economy and the island that the player stands on. Whatever reads or changes money, statistics,
/// generators, evolutions or islands goes through here. It is given its model, initialised, and then ticked.
///
/// Operations speak of the current island unless they name another, a zone is the id of a generator on it, and a shop
/// is a ride. A purchase that is refused changes nothing. Each group below has a source file of its own.
class MarketSystem : public Component {
public:
    /// Why money moved, for the analytics: a generator's id and "LEVEL", say.
    using Context = List<std::string>;

    /// A statistic that has not yet reached what an evolution or an island asks, and where the player can raise it.
    struct ConditionModel {
        std::string ParameterId;
        double RequiredValue = 0;
        std::string NavigationType;
        std::string NavigationId;
    };

    static constexpr const char* WELCOME_BACK_MONEY_SOURCE = "WELCOME_BACK";
    static constexpr const char* QUEST_MONEY_SOURCE = "QUEST";
    static constexpr const char* VIP_MONEY_SOURCE = "VIP";
    static constexpr int PREMIUM_GENERATOR_SALE_CATEGORY_INDEX = -2;

    // The seconds for which the park goes on earning without the player, with a general manager and without one.
    static constexpr int PRO_MANAGER_TIME = 36000;
    static constexpr int FREE_MANAGER_TIME = 7200;

    static constexpr int NoForcedEvolution = -1;

    static void Describe(Type<MarketSystem>& type);

    // ---- Life and lookups (MarketSystem.cpp) ----

    void SetModel(const Ref<MarketModel>& model) { _model = model; }
    const Ref<MarketModel>& GetModel() const { return _model; }
    const Ref<MarketModel>& Model() const { return _model; }

    /// Runs again after every evolution and island change, each time on a new model.
    void Initialize();
    void Tick(float deltaTime);

    void SubscribeToEvents() { _isSubscribedToEvents = true; }
    void UnSubscribeToEvents() { _isSubscribedToEvents = false; }
    bool IsSubscribedToEvents() const { return _isSubscribedToEvents; }

    void EnableCarSpawn() { _isCarSpawnEnabled = true; }
    void DisableCarSpawn() { _isCarSpawnEnabled = false; }
    bool IsCarSpawnEnabled() const { return _isCarSpawnEnabled; }

    /// Scans the walkways now.
    void RefreshPathfinding();

    /// Scans them if a purchase has put that off.
    void CheckRefreshPathfinding();

    const Ref<MarketView>& View() const { return _view; }
    const Ref<MarketVisualFeedbackSystem>& VisualFeedback() const { return _visualFeedback; }
    const Ref<game::ShopRatingSystem>& ShopRatingSystem() const { return _shopRatingSystem; }
    const Ref<MarketGameDynamicModel>& GameDynamicModel() const { return _gameDynamicModel; }
    const Ref<game::UserModel>& UserModel() const { return _userModel; }
    const Ref<IMessageBus>& MessageBus() const { return _messageBus; }
    bool IsBuildAnimationOn() const;
    /// A ride has opened, and the player has yet to see it.
    bool IsAnyOpeningUnseen() const;

    /// Empty until the park has been loaded.
    Ref<IslandModel> CurrentIslandModel() const { return _model ? _model->currentIslandModel() : nullptr; }
    bool HasReachedIsland(const std::string& islandId) const { return _model && _model->islands.Contains(islandId); }
    Ref<IslandModel> GetIslandModel(const std::string& islandId) const;
    Ref<IslandStaticModel> GetIslandStaticModel(const std::string& islandId) const;
    bool IsCurrentIslandEventIsland() const;
    bool IsEventIsland(const IslandModel& island) const;

    /// Also finds a token ride in its slot, which `FindModel` does not.
    Ref<GeneratorModelBase> GetGeneratorModel(const std::string& zone) const;
    Ref<GeneratorModelBase> FindModel(const std::string& id) const;

    /// Finds rides only.
    Ref<GeneratorModelBase> FindModel(const std::string& islandId, const std::string& generatorId) const;
    Ref<GeneratorControllerBase> FindController(const std::string& id) const;
    Ref<GeneratorViewBase> FindView(const std::string& id) const;
    Ref<GeneratorModelCommon> GetParkingModel() const { return CurrentIslandModel()->ParkingModel(); }
    Ref<ParkingController> parkingController() const { return CurrentIslandModel()->parkingController(); }

    /// What every evolution so far, on all the islands of the chain, multiplies the income by. On an event's island,
    /// its own alone.
    double GetMarketMultiplier(bool simulateResearchNextMultiplier = false) const;
    double GetMarketMultiplier(const IslandModel& island, bool simulateResearchNextMultiplier = false) const;

    /// The same before the current evolution.
    double GetPrevMarketMultiplier(bool simulateResearchNextMultiplier = false) const;

    /// Of one evolution alone.
    double GetEvolutionMultiplier(int level) const { return GetEvolutionMultiplier(_model->currentIslandId, level); }
    double GetEvolutionMultiplier(const std::string& islandId, int level) const;

    // ---- Money (MarketMoney.cpp). Other systems move it through the currencies module, which comes here. ----

    double GetMoney() const { return CurrentIslandModel()->money; }
    double GetRecordMoney() const { return CurrentIslandModel()->recordMoney; }
    double GetAccumulatedMoney() const { return CurrentIslandModel()->accumulatedMoney; }
    double GetMoney(const std::string& islandId) const;
    double GetRecordMoney(const std::string& islandId) const;
    double GetAccumulatedMoney(const std::string& islandId) const;

    void AddMoneyAmount(double money, const std::string& islandId, const Context& context,
                        bool skipEventProgressCheck = false, const std::string& source = "UNDEFINED");

    /// Does not look at the balance: the caller has.
    void SubstractMoneyAmonut(double money, const std::string& islandId, const Context& context);

    // These change the gems on the device only, and tell the server nothing.
    void AddGems(int amount);
    void SpendGems(int amount) { AddGems(-amount); }

    // ---- Statistics (MarketStatistics.cpp). On the event island they are written with "EVENT_" before them, but for
    // what the player has used up of something, which counts everywhere and ignores the event. ----

    /// Falls back on the server's statistics, and then on the default.
    double GetStatistic(const std::string& statName, double defaultValue = 0) const;
    void SetStatistic(const std::string& statName, double absoluteValue, bool ignoreEvent = false);
    void AddToStatistic(const std::string& statName, double newValue, bool ignoreEvent = false);

    /// Whether each statistic has reached the value at its place in the other list.
    bool UserMeetRequirements(const List<std::string>& requirements, const List<float>& requirementValues) const;

    /// The text of a requirement to build or to level a ride; empty for any other.
    std::string GetStatisticDescription(const std::string& statName, double defaultValue = 0) const;

    // ---- Builds and levels (MarketLevelUps.cpp) ----

    /// The price is that of one level, so a caller who buys several sets it.
    bool TryToLevelUpGenerator(const std::string& zone, bool shouldUpdateVisuals = true, bool setPrice = false,
                               double priceToSet = 0, int levelsAmount = 1, bool refreshPathfinding = true);

    /// Calls neither callback while another purchase for gems is being paid.
    void TryToLevelUpGeneratorWithGemsToNextTier(const std::string& zone, bool shouldUpdateVisuals = true,
                                                 bool refreshPathfinding = true, const Action<>& onSuccess = {},
                                                 const Action<>& onFail = {});

    // These two leave the price out.
    bool CanPerformLevelUp(const Ref<GeneratorModelBase>& generatorModel, int levelsAmount = 1,
                           const std::string& zone = {}) const;
    bool CanPerformLevelUpWithoutConstructionCheck(const Ref<GeneratorModelBase>& generatorModel,
                                                   int levelsAmount = 1) const;

    double GetPriceToLevelUpGenerator(bool setPrice, double priceToSet, const Ref<GeneratorModelBase>& generatorModel,
                                      int currentLevel) const;

    /// The balance that pays the next level, which for a build can be that of another island.
    double GetCurrentMoneyToCheck(const Ref<GeneratorModelBase>& generatorModel) const;

    bool CanBuildNewCommonGenerator() const;

    /// Whether the island's second ride is affordable, which the tutorial waits for.
    bool CanBuildBakery() const;
    bool IsGeneratorUnlocked(const std::string& shopId) const;
    bool IsShopBuilt(const std::string& shopId) const;

    /// Whether the island has got as far as its arena, in this evolution or an earlier one.
    bool HasShopBeenBuilded(const std::string& shopId) const;
    bool HasGeneratorEverBeenBuilt(const Ref<GeneratorModelBase>& generatorModel) const;
    List<Ref<GeneratorModelBase>> GetShopsBuilt() const;

    /// The number of rides that stand, by which the entrances set their prices.
    int GetAvaiableZones() const { return CurrentIslandModel()->shopsBuilded; }
    int MaxShops() const;
    void SendAchievementIfNotUnlocked(const std::string& id);

    // ---- Timed constructions (MarketConstructions.cpp). A zone without a generator answers false or 0. ----

    bool IsAnyConstructionInProgress(const std::string& zone) const;
    bool IsFirstBuildConstructionInProgress(const std::string& zone) const;
    bool IsConstructionMilestoneInProgress(const std::string& zone) const;
    bool RequiresFirstBuildConstruction(const std::string& zone) const;
    int GetGeneratorLevel(const std::string& zone) const;
    bool CanPurchaseStartConstruction(const std::string& zone) const;
    bool TryToPurchaseStartConstruction(const std::string& zone);
    int GetConstructionRemainingTime(const std::string& zone) const;
    int GetConstructionGemsCost(const std::string& zone) const;
    void FinishConstructionWithGems(const std::string& zone, const Action<>& onSuccess = {},
                                    const Action<>& onFail = {});

    // ---- Employees, queues, speed and the car park's extras (MarketUpgrades.cpp). Those by ads are free. ----

    /// Announces the employees even when the money falls short.
    void BuyEmployeeToGenerator(const std::string& zone);
    void BuyEmployeeToGeneratorByAds(const std::string& zone);

    // The next queue level.
    bool LevelUpResearch(const std::string& zone, bool refreshPathfinding = true);
    bool LevelUpResearchByAds(const std::string& zone, bool refreshPathfinding = true);

    bool LevelUpSpeed(const std::string& zone);
    bool BuyParkingCameras();
    bool BuyParkingSecurity();

    // ---- Evolutions (MarketEvolutions.cpp) ----

    int MaxEvolutionLevel() const { return CurrentIslandModel()->MaxEvolutionLevel(); }
    Ref<MarketEvolutionModel> CurrentEvolutionModel() const;

    /// The level is clamped to the island's evolutions.
    Ref<MarketEvolutionModel> GetEvolutionModelByLevel(int level) const;

    /// Empty past the last one.
    Ref<MarketEvolutionModel> GetEvolutionModel(int evolutionLevel) const;
    bool HasReachedEvolution(const std::string& evolutionId) const;
    List<std::string> GetNewGenerators(int evolutionLevel) const;
    Ref<GeneratorModelBase> GetGeneratorModelByEvolutionID(const std::string& islandId,
                                                           const std::string& evolutionId) const;

    // A condition on a statistic that was never written counts as met.
    List<ConditionModel> GetEvolutionPendingConditions(int evolutionLevel) const;
    bool EvolutionMeetParameterGoals(const Ref<MarketEvolutionModel>& model) const;
    bool NextEvolutionMeetParameterGoals() const;
    std::string GetEvolutionProgressGoalMessage(int evolutionLevel) const;

    List<CurrencyAmount> GetEvolutionCost(int evolutionLevel) const;
    bool CanPurchaseEvolution() const;
    bool CanEvolveMarket() const;

    /// Marks the island `readyToEvolve`, and the main loop does the rest. A forced one is free and unconditional.
    void BuyEvolution(int evolutionIndex, bool forceBuy = false, const std::string& islandID = {});
    void BuyLastEvolution(bool forceBuy = false) { BuyEvolution(MaxEvolutionLevel(), forceBuy); }

    // ---- Islands (MarketIslands.cpp). A park index is a place in the chain, which event islands are not in. ----

    int CurrentParkIndex() const { return GetCurrentIndexIslandPark(); }
    int GetCurrentIndexIslandPark() const { return GetNonEventIndexIslandPark(_model->currentIslandId); }
    int GetNonEventIndexIslandPark(const std::string& islandId) const;
    int MaxIslandPark() const;

    /// The index is clamped to the chain, here and in all that follow but `IsIslandUnlockedByIslandParkIndex`.
    std::string GetIslandParkId(int islandParkIndex) const;
    std::string GetIslandParkImage(int islandParkIndex) const;
    std::string GetIslandParkImage(const std::string& islandId) const;
    double GetMoneyByIslandParkIndex(int index) const { return GetMoney(GetIslandParkId(index)); }
    double GetRecordMoneyByIslandParkIndex(int index) const { return GetRecordMoney(GetIslandParkId(index)); }
    int GetStartEvolutionForIsland(const std::string& islandId) const;
    std::string GetLastNonEventIslandUnlockedId() const;

    /// Whether the chain has been opened up to that evolution of an island, or further. It does not matter where the
    /// player is.
    bool HasComeAsFarAs(const std::string& islandId, int evolution) const;

    /// The event island that was visited last; empty when none has been reached.
    std::string GetLastEventIslandUnlockedId() const;

    List<ConditionModel> GetIslandPendingConditions(const std::string& islandId) const;
    List<ConditionModel> GetIslandPendingConditions(int islandParkIndex) const;

    /// Whether its conditions are met, whether or not it has been bought.
    bool IsIslandUnlocked(const std::string& islandId) const { return GetIslandPendingConditions(islandId).IsEmpty(); }
    bool IsIslandUnlockedByIslandParkIndex(int index) const;

    /// The level of a ride that opens the island, or 0.
    int GetIslandParkMaxLevelRides(int islandParkIndex) const;
    List<CurrencyAmount> GetIslandParkCost(int islandParkIndex) const;

    /// Whether the next island can be bought now.
    bool CanChangePark() const;

    /// Buys an island and travels there.
    void PayIslandUnlockCost(const std::string& islandId, bool forceBuy = false,
                             int forcedEvolution = NoForcedEvolution);
    void PayIslandUnlockCostByIslandParkIndex(int index, bool forceBuy = false,
                                              int forcedEvolution = NoForcedEvolution);

    /// Sets the destination and saves, and the main loop does the rest.
    void ChangeIsland(const std::string& islandId, bool sameSession = true, int forcedEvolution = NoForcedEvolution);
    void TravelToCurrentNonEventIsland() { ChangeIsland(GetLastNonEventIslandUnlockedId()); }
    void CreateNewIsland(const std::string& islandId);

    /// Creates the event islands whose conditions have come to be met.
    void HandleEventsForIslandCreation();
    void SimulateEventsForIslandCreation();
    void TrySendRotatingEventEnterEvent(const std::string& islandId);
    void SetCurrentProgressGoal();
    void IncreaseManagerIslandProgressStatistic();

    bool CanClaimFinishRewardForIsland(const std::string& island) const;
    bool CanClaimFinishRewardForCurrentIsland() const { return CanClaimFinishRewardForIsland(_model->currentIslandId); }

    /// Succeeds when the player closes the menu with the prizes.
    void ClaimFinishRewardForIsland(const std::string& island, const Action<>& onSuccess = {},
                                    const Action<>& onError = {});
    void ClaimFinishRewardForCurrentIsland(const Action<>& onSuccess = {}, const Action<>& onError = {});

    // ---- Visitors and cars (MarketVisitors.cpp), in the order of a visit ----

    // At the limit of visitors a car carries fewer than were asked for.
    Ref<CarController> CreateNormalCarWithPeople(int peopleAmount);
    Ref<CarController> CreatePremiumCarWithPeople(const std::string& premiumCarId, int peopleAmount);
    Ref<CarController> CreateVIPCarWithPeople(int peopleAmount);
    List<Ref<IPeopleController>> CreateNewCarWithPeopleParked(int peopleAmount);

    /// Sends for one when none is on its way.
    Ref<CarController> GetCarGoingToParking();

    void EnterToParking(int newId, const Ref<IPeopleController>& controller, const Ref<PeopleModel>& peopleModel);
    void EnterVIPZone(const Ref<IPeopleController>& controller);
    void EnterToMarket(int id);
    void EnterMarket(int id) { EnterToMarket(id); }

    void AddToCheckoutQueue(int id);

    /// -1 when nobody waits.
    int GetNextCheckoutInQueue() const;
    void RemoveFirstCheckoutQueue();

    /// The visitor pays at an entrance, and goes in.
    void Checkout(int peopleId, const std::string& checkoutId);
    void PlayRandomCheckout();

    void EnterWaitZone(int id);
    void AddToWaitingZoneQueue(int id);
    void RemoveFromWaitingZone(int peopleId);

    /// Takes the first waiting visitor who has not been to the zone with this bit, if there is one.
    Ref<IPeopleController> GetCustomer(int zoneBit);

    /// A generator has served the visitor. `value` joins what it has been worth, but the entrance has already been
    /// paid.
    void PeopleDispatched(int id, double value, bool goToWaitingZone = true);

    void ForceExitWaitingZone(int id);
    void ForceExitWaitingWCZone(int id);
    void ExitMarket(int peopleId);
    void RemovePeople(int peopleId);

    List<Ref<PeopleModel>> GetPeopleList() const;
    int PeoplePurchasingInMarketCount() const;

    Ref<Node> GetExitTransform() const;
    Vec3 GetRandomWaitingPosition() const;
    Vec3 GetRandomCheckoutWaitingPosition() const;
    Ref<Node> VIPSpawnPoint() const;
    List<Ref<Node>> GetVIPGemsPathPoints() const;
    List<Ref<Node>> GetVIPMoneyPathPoints() const;

    // ---- Filling the park when it loads (MarketPopulation.cpp) ----

    void PopulateMarket();
    void PopulateMarket(int carsToPlace, bool populateParking);

    // ---- Controllers and visuals (MarketVisuals.cpp). What returns a flag tells whether the looks changed. ----

    bool RefreshMarketVisuals();

    /// Gives each zone that has a view its controller.
    void RefreshGeneratorControllers();
    void DeleteAllGenerators();
    void RefreshZoneVisuals(const std::string& zoneId);
    void RefreshZoneVisuals(const List<std::string>& zoneIds);
    bool RefreshGeneratorVisuals(const Ref<GeneratorControllerBase>& generator);

    /// Also scans the walkways when the looks changed.
    void RefresGeneratorVisual(const std::string& zone);
    void RefreshManagerViews();
    void RefreshArcadeCenter();
    void RefreshOrderBuilding();
    void ShowManagerNotification();
    void HideManagerNotification();
    void TryLoadDecorations(int evolution, const Action<>& onCompleted = {});

    /// False for what the running event leaves out of its island.
    bool IsShopAvailable(const Ref<GeneratorModelBase>& zoneModel) const;

    // ---- Earning while the player is away (MarketOfflineProduction.cpp). Times are the server's seconds. ----

    /// Books no money, but counts the visitors served and moves the rides' cycles on.
    List<MarketProductionSimulationModel>
    SimulateSegmentedMarketProduction(int startTimestamp, int endTimestamp,
                                      const OfflineIncomeGradient& incomeGradient);

    /// One segment of an absence that began at `originalStartTimestamp`.
    MarketProductionSimulationModel SimulateMarketProduction(int startTimestamp, int endTimestamp,
                                                             int originalStartTimestamp);

    /// One stretch of a segment. It uses up the visitors that are left for each zone.
    MarketProductionSimulationModel CalculateProduction(int timeToProduce, Map<std::string, int>& effectiveClientLeft,
                                                        bool videoActive);

    /// For how long the park goes on earning.
    int GeneralManagerTime() const { return GetGeneralManagerTime(_model->currentIslandId); }
    int GetGeneralManagerTime(const std::string& islandId) const;
    int MaxTimeNoManager() const { return CalculateManagedTime(FREE_MANAGER_TIME); }
    int MaxTimePremiumManager() const;
    double CalculateEarnedMoneyByDuration(double seconds) const;

    // ---- What store packs bring (MarketPremium.cpp) ----

    bool HasIslandGeneralManager(const std::string& island) const;
    bool HasGeneralManager() const { return HasIslandGeneralManager(_model->currentIslandId); }
    bool HasIslandGoldenGates(const std::string& islandId) const;
    bool HasCurrentIslandGates() const { return HasIslandGoldenGates(_model->currentIslandId); }
    List<Ref<GeneratorControllerPremium>> GetAllGeneratorsPremiumInCurrentIsland() const;
    List<Ref<GeneratorControllerPremium>> GetGeneratorsPremiumNotBuiltInCurrentIsland() const;

    /// The cheapest running sale of just this ride, or else its permanent one.
    Ref<SaleStaticModel> GetSaleForPremiumGenerator(const std::string& generatorId) const;

    /// The first of the generators that stands on the island, or else the first of all.
    std::string GetGeneratorIdOnIsland(const List<std::string>& generators) const;

    // ---- The park's stars (MarketRating.cpp) ----

    /// From 1 to 5: the mean of the car park, the entrances, and each ride and toilet block that is built.
    float GetGeneralRating() const;

private:
    /// A purchase of levels that has been accepted.
    struct LevelUp {
        std::string zone;
        Ref<GeneratorModelBase> generator;
        Ref<GeneratorControllerBase> controller;
        int previousLevel = 0;
        int levelsAmount = 1;
        double price = 0;
        bool wasBuiltBefore = false; ///< In any earlier play on this device.
        bool shouldUpdateVisuals = true;
        bool refreshPathfinding = true;

        int NewLevel() const { return previousLevel + levelsAmount; }
        bool IsBuild() const { return previousLevel == 0; }
    };

    double GetEvolutionsMultiplier(const IslandStaticModel& island, int lastEvolution) const;
    double GetIslandChainMultiplier() const;
    void RequestPathfinding(bool isImmediate);

    Ref<RotatingEventModel> GetRunningEvent() const;

    /// The running rotating event while the player stands on its island; otherwise empty.
    Ref<RotatingEventModel> GetEventOfCurrentIsland() const;

    void CheckEventProgress(double money, const std::string& islandId);
    void Pay(double price, const Context& context);

    std::string GetWrittenStatisticName(const std::string& statName, bool ignoreEvent) const;
    void RefreshQuestsProgress();
    List<ConditionModel> GetPendingConditions(const List<std::string>& parameters, const List<float>& goals,
                                              const List<std::string>& navigationTypes,
                                              const List<std::string>& navigationIds) const;

    void PurchaseLevelUpGenerator(const LevelUp& purchase);
    void OnPurchaseLevelUpGenerator(const LevelUp& purchase);
    void SendLevelUpGeneratorStatistics(const LevelUp& purchase);
    void SendRideBuiltStatistics(const LevelUp& purchase);
    void ShowLevelUp(const LevelUp& purchase);
    void OnBuildAnimationFinished();
    void SendMessageBusEventsOnLevelUpGenerator(const LevelUp& purchase);
    void SendLevelUpMilestones(const LevelUp& purchase);
    std::string GetPayingIslandId(const GeneratorModelBase& generator) const;

    void SendMessagesBus(GeneratorControllerBase& controller);
    void CountCabins(const GeneratorControllerBase& controller);
    bool ExpandQueue(GeneratorModelBase& generator, double price, bool refreshPathfinding);
    bool BuyParkingExtra(int& isBought, double price, const char* context);

    bool PayEvolution(const Ref<MarketEvolutionModel>& evolution, int evolutionIndex);
    void OnEvolutionBought(const IslandModel& island, const MarketEvolutionModel& evolution);

    List<Ref<IPeopleController>> SeatNormalClients(CarController& car, int peopleAmount);
    void AddCheckoutMoney(int peopleId, const std::string& checkoutId);

    /// Answers the cars that it took.
    int PopulateQueues(int peopleToPlace);

    /// Answers the visitors who came.
    int BringCarToQueue(const GeneratorModelBase& generator);
    void PopulateParking(int carsToPlace);

    void CreateGeneratorController(const Ref<GeneratorModelBase>& generator, const Ref<GeneratorViewBase>& view);

    /// Empty for a zone that the evolution or the running event keeps closed.
    Ref<GeneratorControllerBase> FindOpenController(const std::string& zone) const;

    int CalculateManagedTime(int baseSeconds) const;
    int CountClientsThatCanEnter(int seconds) const;
    MarketProductionSimulationModel SimulateStretches(int secondsWithVideo, int secondsWithoutVideo,
                                                      int clientsPerZone);
    float CalculateOfflineStars(int clients) const;

    bool OwnsAnyResearch(const List<std::string>& researchIds) const;
    Ref<SaleStaticModel> FindCheapestActiveSale(const std::string& generatorId) const;
    float GetEntranceRating() const;

    Ref<MarketModel> _model;
    Ref<MarketView> _view;
    Ref<game::ShopRatingSystem> _shopRatingSystem;
    bool _pendingPathfinding = false;
    bool _isCarSpawnEnabled = false;
    bool _isSubscribedToEvents = false;

    // Set in the scene.
    Ref<MarketVisualFeedbackSystem> _visualFeedback;
    Ref<BuildAnimationController> _buildAnimationController;
    Ref<Node> _timerDisplay;

    // Data.
    Inject<GemSpendingService> _gemSpending;
    Inject<Container> _container;
    Inject<IMessageBus> _messageBus;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<game::UserModel> _userModel;

    // Currencies and costs.
    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<MoneyEventsEmitter> _moneyEventsEmitter;
    Inject<ICostRebalanceService> _costRebalanceService;
    Inject<ICostRebalanceListener> _costRebalanceListener;
    Inject<IEvolutionCostsMultiplierSystem> _evolutionCostsMultiplierSystem;
    Inject<IConversorsService> _conversorsService;

    // The park.
    Inject<SceneObjectPool> _gameplayPool;
    Inject<GeneratorModelFactory> _generatorModelFactory;
    Inject<GeneratorVaultUseCases> _vaultUseCases;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<MarketDecorationService> _decorationService;
    Inject<PeopleSystem> _peopleSystem;
    Inject<CheckoutSystem> _checkoutSystem;
    Inject<CarSystem> _carSystem;
    Inject<PathFindingSystem> _pathFindingSystem;

    // Progression.
    Inject<IConstructionTimeSystem> _constructionTimeSystem;
    Inject<ConstructionTimeUseCases> _constructionTimeUseCases;
    Inject<ITokenGeneratorSlotSystem> _tokenGeneratorSlotSystem;
    Inject<IResearchesSystem> _researchesSystem;
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<IOrderSystem> _orderSystem;
    Inject<GalvoraProgressGoalsAdapter> _progressGoalsAdapter;
    Inject<IProgressGoalsExtraDataSystem> _progressGoalsExtraData;
    Inject<DraftBoosterSystem> _draftBoosterSystem;

    // Quests, events and offers.
    Inject<MarketQuestSystem> _marketQuestSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<RotatingEventRankingService> _rotatingEventRankingService;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    Inject<ClientSaleService> _clientSaleService;
    Inject<SaleService> _saleService;
    Inject<IVipCampaignService> _vipCampaignService;
    Inject<IReviewSystem> _reviewSystem;
    Inject<GalvoraSpinsAdapter> _spinsAdapter;

    // Menus.
    Inject<GalvoraUISystem> _uiSystem;
    Inject<PopupsSystem> _popupsSystem;
    Inject<IMainMenuUIService> _mainMenuUIService;
    Inject<IRewardsUIService> _rewardsUIService;

    // Services.
    Inject<SaveSystem> _saveSystem;
    Inject<ServerTimeController> _serverTime;
    Inject<ICallUserController> _callUserController;
    Inject<BiGameEventUseCases> _biGameEvents;
    Inject<IAchievementSystem> _achievementSystem;
    Inject<IStatisticsProvider> _statisticsProvider;
    Inject<IGoalsSystem> _goalsSystem;
    Inject<AudioSystem> _audioSystem;
    Inject<IGameAnalyticsCustomDimensionsService> _customDimensionsService;
};

} // namespace game
