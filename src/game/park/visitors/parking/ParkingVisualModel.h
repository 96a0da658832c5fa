#pragma once

#include "game/park/visitors/parking/ParkingLane.h"
#include "game/park/visitors/parking/ParkingUndergroundLane.h"

namespace engine {
class ParticleSystem;
}

namespace game {

class CarMovementView;
class ParkingUsageDisplayer;
class PremiumResearchesBackup;

/// A place in the queue of cars on the road.
class ParkingQueueSlot : public Component {
public:
    void Use(CarMovementView& car);
    void Free();
    Vec3 Position() const { return GetNode().Position(); }

    bool IsUsed = false;
    int Index = 0; ///< 0 is the front.
    Weak<CarMovementView> Car;
};

/// A figure that takes the place of a tree once the player owns a premium research.
struct FigureInstantiationSetup {
    static void Describe(Type<FigureInstantiationSetup>& type);

    std::string Name; ///< The research's id.
    Ref<Node> Parent;
    Ref<Node> Tree;
    Ref<Node> Figure;
};

/// The lanes and points of the car park at one level.
class ParkingVisualModel : public Component {
public:
    static void Describe(Type<ParkingVisualModel>& type);

    /// Finds its lanes and queue places, and numbers the latter.
    void Initialize();
    void RefreshFigures(const PremiumResearchesBackup& backup);

    // What is only reserved still looks available.
    int TotalSurfaceSlots() const;
    int AvailableSurfaceSlots() const;
    int VisuallyAvailableSurfaceSlots() const;
    int TotalUndergroundSlotsCount() const;
    int AvailableUndergroundSlotsCount() const;
    int VisuallyAvailableUndergroundSlotsCount() const;
    int UsedUndergroundSlotsCount() const;
    int TotalSlots() const { return TotalSurfaceSlots() + TotalUndergroundSlotsCount(); }
    int TotalAvailableSlots() const { return AvailableSurfaceSlots() + AvailableUndergroundSlotsCount(); }
    int VisuallyAvailableSlots() const;
    int QueueSlotsCount() const { return QueueSlots.Count(); }
    int AvailableQueueSlotsCount() const;

    // For cars.
    Ref<Node> CarSpawnPoint;
    Array<Ref<Node>> EntryPath;
    Ref<Node> CarDespawnPoint;
    Array<Ref<Node>> ExitPath;
    Ref<Node> BusPoint;
    Ref<Node> VipPoint;

    // For walkers. The children of a container are its points.
    Ref<Node> OnFootEntryPathContainer;
    Array<Ref<Node>> OnFootExitPathContainers;
    Ref<Node> VipClientPoint;

    Ref<ParkingUsageDisplayer> UsageDisplayer;
    Ref<Node> SecurityCameras;
    Ref<Node> SecurityGuards;
    Ref<Node> ParkingCenter;
    Ref<Node> zoomPoint;
    Ref<Node> zoomExitPoint;
    Ref<ParticleSystem> updateVisualParticle;
    List<FigureInstantiationSetup> figurePairs;

    List<Ref<ParkingLane>> Lanes;
    List<Ref<ParkingQueueSlot>> QueueSlots;
    Ref<ParkingUndergroundLane> UndergroundParking; ///< May be empty.

private:
    int SumOverLanes(int (ParkingLane::*count)() const) const;

    Map<std::string, Ref<Node>> figuresInstantiated;
};

} // namespace game
