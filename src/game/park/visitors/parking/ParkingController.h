#pragma once

#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorProductionMultipliersConfig.h"

namespace game {

class CarModel;
class CarMovementView;
class DraftBoosterSystem;
class GeneratorModelCommon;
class ICurrenciesSystem;
class MarketGameStaticModel;
class ParkingLane;
class ParkingQueueSlot;
class ParkingSlot;
class ParkingUsageDisplayer;
class ParkingView;
class ParkingVisualModel;
class PremiumResearchController;
class PremiumResearchSystem;

/// Drives the car park, through which visitors arrive: it sends for cars, earns for those that stand in it, and tells
/// cars and walkers their ways. Its level is the number of its employees.
class ParkingController : public GeneratorControllerBase {
public:
    static constexpr int SlotsPerLevel = 6;
    static constexpr const char* IconName = "icon_parking";

    static void Describe(Type<ParkingController>& type);

    void Init(const Ref<GeneratorModelBase>& generatorModel, const Ref<GeneratorViewBase>& view) override;
    void SetView(const Ref<GeneratorViewBase>& view, bool force) override;
    void Tick(float deltaTime) override;
    void Reset() override;
    void SubscribeToEvents();
    void UnSubscribeToEvents();

    const Ref<GeneratorModelCommon>& Model() const { return model; }
    const Ref<game::ParkingView>& ParkingView() const { return _parkingView; }

    // Arrivals.

    /// Cars a minute.
    double GetProduction() const;
    double GetNextTimeToProduce() const;

    /// A normal one, or by chance one of the premium cars that the player owns.
    void CreateCar();
    List<Ref<PremiumResearchController>> GetUnlockedPremiumCars() const;

    /// From 2 to 4.
    int CalculateRandomPeopleAmount() const;

    /// Visitors a minute, as the statistics show it.
    double GetHumansMeanAmount(bool simulateNextMultiplier = false) const;

    // Income and upgrades.

    double GetGoldPerSec(const GeneratorProductionMultipliersConfig& config = {}) const;

    /// What one parked car earns in a second, without the draft boosters.
    double GetParkingPrice() const;
    float GetParkingRating() const;

    bool CanLevelUp() const;
    int GetMaxLevelParking() const;
    float GetLevelProgressValue() const;
    int GetParkingVisualLevel() const;
    double GetCostNextEmployee() const;
    double GetCostCameras() const;
    double GetCostSecurity() const;
    bool HashCameras() const;
    bool HasSecurity() const;
    std::string GetCamerasBonusLabel() const;
    std::string GetGuardsBonusLabel() const;
    void RefreshSecurityVisual();

    // Capacity. A place that a car is driving to is neither available nor used.

    int SurfaceAvailableSlotsCount() const;
    int SurfaceTotalSlotsCount() const;
    int UndergroundAvailableSlotsCount() const;
    int UndergroundTotalSlotsCount() const;
    int AvailableSlotsCount() const;
    int TotalSlotsCount() const;
    int UsedSlots() const;
    bool HasAvailableSlot() const { return AvailableSlotsCount() > 0; }
    bool HasSurfaceParkingSlot() const { return SurfaceAvailableSlotsCount() > 0; }
    bool HasAvailableUndergroundParkingSlot() const { return UndergroundAvailableSlotsCount() > 0; }
    int OccupancyValue() const { return TotalSlotsCount() - AvailableSlotsCount(); }
    float OccupancyRate() const;

    // Places, as cars take and leave them.

    Ref<ParkingSlot> GetSlot(int globalIndex) const;
    Ref<ParkingLane> FindParentParkingLane(const Ref<ParkingSlot>& slot) const;
    Ref<ParkingLane> GetRandomAvailableParkingLane();
    Ref<ParkingSlot> GetRandomAvailableParkingSlot();
    bool ReserveSurfaceSlot(const Ref<ParkingSlot>& slot);
    bool UseSurfaceSlot(const Ref<ParkingSlot>& slot);
    bool FreeSurfaceSlot(const Ref<ParkingSlot>& slot);
    void OnCarStarstGoingToSurfaceSlot(const CarModel& car);
    void OnCarParkInSurfaceSlotFinished(const CarModel& car);
    void OnCarStartsParkingOutOfSurfaceSlot(const CarModel& car);

    /// -1 when there is none.
    int GetRandomAvailableUndergroundParkingSlot() const;
    bool ReserveUndergroundSlot(int index);
    bool UseUndergroundSlot(int index);
    bool FreeUndergroundSlot(int index);
    void OnCarStartsGoingToUndergroundSlot(int index) { ReserveUndergroundSlot(index); }
    void OnCarEntersUndergroundParking(int index) { UseUndergroundSlot(index); }
    void OnCarLeavesUndergroundParking(int index) { FreeUndergroundSlot(index); }

    // The queue on the road.

    bool HasCarsInQueue() const;
    bool HasAvailableQueueSlot() const { return GetAvailableQueueSlotIndex() >= 0; }
    Ref<ParkingQueueSlot> GetQueueSlot(int index) const;
    int GetAvailableQueueSlotIndex() const;

    /// The frontmost place that a car at this one reaches without passing another.
    int GetNextAvailableQueueSlotIndex(int index) const;
    bool IsQueueSlotAvailable(int index) const;
    bool UseQueueSlot(int index, CarMovementView& car);
    bool FreeQueueSlot(int index);

    /// Lets each waiting car try again, front first. It happens every second.
    void TryAdvanceQueue();
    bool TryFirstInQueueEnterParking();

    // Points and paths in the world (ParkingPaths.cpp). The path of a slot that is in no lane is empty.

    Vec3 CarSpawnPoint() const;
    Vec3 CarDespawnPoint() const;
    Vec3 ParkingEntryInitialPoint() const;
    Vec3 ParkingExitFinalPoint() const;
    Vec3 VipParkingPoint() const;
    Vec3 VipClientPoint() const;
    Vec3 UndergroundAccessPoint() const;
    Ref<ParkingUsageDisplayer> UsageDisplayer() const;

    List<Vec3> CreatePathToEnterParkingSlot(const Ref<ParkingSlot>& slot) const;
    List<Vec3> CreatePathToEnterParkingSlotFromQueue(const Ref<ParkingSlot>& slot, int queueIndex) const;
    List<Vec3> CreatePathToExitParkingFromSlot(const Ref<ParkingSlot>& slot) const;
    List<Vec3> CreatePathToVipParkingSlot() const;
    List<Vec3> CreatePathToLeaveVipParkingSlot() const;
    List<Vec3> CreatePathToDriveBy() const;
    List<Vec3> CreatePathToQueueSlot(int index) const;
    List<Vec3> CreatePathToMoveInQueue(int current, int next) const;
    List<Vec3> CreatePathToEnterUndergroundParking() const;
    List<Vec3> CreatePathToEnterUndergroundParkingFromQueue(int queueSlotIndex) const;
    List<Vec3> CreatePathToExitUndergroundParking() const;
    List<Vec3> CreatePathForBusEntry() const;
    List<Vec3> CreatePathForBusExit() const;

    Vec3 GetSlotStartManPosition(int slotGlobalIndex) const;
    Vec3 GetUndergroundStartManPosition() const { return UndergroundAccessPoint(); }
    List<Vec3> CreatePathFromSlotToMarket(int slotGlobalIndex) const;
    List<Vec3> CreatePathFromSlotToMarket(const Ref<ParkingSlot>& slot) const;
    List<Vec3> CreatePathFromMarketToSlot(int slotGlobalIndex) const;
    List<Vec3> CreatePathFromMarketToSlot(const Ref<ParkingSlot>& slot) const;
    List<Vec3> CreatePathToMoveFromUndergroundToMarket() const;
    List<Vec3> CreatePathToMoveFromMarketToUndergroundParking() const;
    List<Vec3> CreatePathFromBusToMarket() const;
    List<Vec3> CreatePathFromMarketToOutOfMap() const;
    List<Vec3> CreatePathFromMarketToVIPCar() const;

private:
    const ParkingVisualModel& Layout() const;

    void CreateNewParking();
    void CreateNormalCar();
    void CreatePremiumCar(int randomNum, const Map<std::string, int>& carsWeight,
                          const List<Ref<PremiumResearchController>>& unlockedCars);
    double GetFamilyMultiplier(bool simulateNextLevel) const;
    double GetGoldPerSec(int cars, const GeneratorProductionMultipliersConfig& config) const;
    void GenerateGoldPerSec(float deltaTime);
    void OnSecondElapsed() { TryAdvanceQueue(); }
    bool OfferPlaceTo(const Ref<ParkingQueueSlot>& queueSlot);

    List<Vec3> CreatePathToSlot(Vec3 start, const Ref<ParkingSlot>& slot) const;
    List<Vec3> CreatePathUnderground(Vec3 start) const;
    List<Vec3> CreatePathIn(Vec3 start, const List<Vec3>& inside) const;
    List<Vec3> CreatePathOut(const List<Vec3>& inside) const;

    Inject<DraftBoosterSystem> draftBoosterSystem;
    Inject<PremiumResearchSystem> premiumResearchSystem;
    Inject<MarketGameStaticModel> gameStaticModel;
    Inject<ICurrenciesSystem> currenciesSystem;

    Ref<GeneratorModelCommon> model;
    Ref<game::ParkingView> _parkingView;
    double timeToProduce = 100; ///< Seconds from the last car to the next.
    bool isSubscribedToEvents = false;
    double accumulatedMoneyPerSec = 0; ///< Earned since the last payout.
    float accumulatedMoneyTimer = 0;
    GeneratorProductionMultipliersConfig perSecGenerationConfig;
};

} // namespace game
