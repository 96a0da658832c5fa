#pragma once

#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/visitors/parking/ParkingVisualModel.h"

namespace game {

class CarSystem;
class GeneratorModelCommon;
class VIPSystem;

/// Shows the car park, and hands out its places. It remembers which are taken when a new level replaces the layout.
class ParkingView : public GeneratorViewBase {
public:
    static constexpr int MAX_PARKING_SLOTS = 256;
    static constexpr int SLOTS_PER_LEVEL = 6;

    /// The levels above this one add their places below ground.
    static constexpr int LastSurfaceLevel = 8;

    static void Describe(Type<ParkingView>& type);

    void Init(const Ref<GeneratorModelBase>& model) override;
    void RefreshUsage() override;
    void PlayLevelUpParticles() override;

    void Reset() override;
    void RefreshSecurity(const GeneratorModelCommon& model);

    /// The lanes, points and counts of the current level.
    const Ref<game::ParkingVisualModel>& ParkingVisualModel() const { return parkingVisualModel; }

    /// In the first tutorial cars start at the car park's gate, to spare the player the wait.
    Vec3 CarSpawnPoint() const;
    Vec3 UndergroundAccessPoint() const;

    // The surface. Taking or freeing a slot that is in no lane answers false.
    int AvailableSurfaceSlotsCount() const { return parkingVisualModel->AvailableSurfaceSlots(); }
    int TotalSurfaceSlotsCount() const { return parkingVisualModel->TotalSurfaceSlots(); }
    Ref<ParkingLane> GetLane(int index) const;
    Ref<ParkingSlot> GetSlot(int globalIndex) const;
    Ref<ParkingLane> FindParentLane(const Ref<ParkingSlot>& slot) const;

    /// No lane comes twice before every lane with room has come once.
    Ref<ParkingLane> GetRandomAvailableLane();
    Ref<ParkingSlot> GetRandomAvailableSlot();
    bool ReserveSlot(const Ref<ParkingSlot>& slot);
    bool UseSlot(const Ref<ParkingSlot>& slot);
    bool FreeSlot(const Ref<ParkingSlot>& slot);

    // Below ground.
    Ref<ParkingUndergroundLane> UndergroundLane() const { return parkingVisualModel->UndergroundParking; }
    int UndergroundAvailableSlots() const { return parkingVisualModel->AvailableUndergroundSlotsCount(); }
    int UndergroundVisuallyAvailableSlots() const {
        return parkingVisualModel->VisuallyAvailableUndergroundSlotsCount();
    }
    bool HasUndergroundSlot() const { return UndergroundAvailableSlots() > 0; }
    bool ReserveUndergroundSlot(int index);
    bool UseUndergroundSlot(int index);
    bool FreeUndergroundSlot(int index);

    // The queue.
    Ref<ParkingQueueSlot> GetQueueSlot(int index) const;

    /// The place behind the last waiting car, or -1.
    int GetFirstAvailableQueueSlotIndex() const;
    bool IsQueueSlotAvailable(int index) const;
    bool UseQueueSlot(int index, CarMovementView& car);
    bool FreeQueueSlot(int index);

    // Footpaths.
    List<Vec3> CreatePathFromSlotToMarket(const Ref<ParkingSlot>& slot) const;
    List<Vec3> CreatePathFromMarketToSlot(const Ref<ParkingSlot>& slot) const;
    List<Vec3> SelectRandomOnFootEntryPath() const;
    List<Vec3> SelectRandomOnFootExitPath() const;

protected:
    void OnAfterVisualRefresh(const Ref<Node>& visualObject, bool firstLoad) override;

private:
    void InitializeLanes();
    void RestoreSurface();
    void RestoreUnderground();
    void RefreshSign();
    bool CheckUndergroundIndex(int index, const std::string& purpose) const;

    Inject<CarSystem> carSystem;
    Inject<TutorialSystem> _tutorials;
    Inject<VIPSystem> _vipSystem;
    Inject<PremiumResearchesBackup> researchesBackup;

    Ref<game::ParkingVisualModel> parkingVisualModel;
    List<bool> usedPositions;
    List<bool> reservedPositions;
    List<bool> undergroundReserved;
    List<bool> undergroundUsed;
    IndexBag availableIndexes;
};

} // namespace game
