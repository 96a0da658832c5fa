/*
 * Gathers the lanes and queue places under its node and sums them into counts for the whole car
 * park. The counts are worked out anew on every call, so nothing here needs telling when a slot
 * changes. Initialize has to run first, because the lists it fills are what the counts read.
 * RefreshFigures stands apart and replaces trees with figures.
 */
#include "game/park/visitors/parking/ParkingVisualModel.h"

#include "engine/render/particles/ParticleSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/park/visitors/cars/CarMovementView.h"
#include "game/park/visitors/parking/ParkingUsageDisplayer.h"

namespace game {

REGISTER(ParkingQueueSlot);

// The car is held weakly while IsUsed is a plain flag, so a place stays taken until Free is
// called, even if its car is gone.
void ParkingQueueSlot::Use(CarMovementView& car) {
    IsUsed = true;
    Car = car;
}

void ParkingQueueSlot::Free() {
    IsUsed = false;
    Car = nullptr;
}

DESCRIBE(FigureInstantiationSetup) {
    FIELDS(Name, Parent, Tree, Figure);
}

DESCRIBE(ParkingVisualModel) {
    FIELDS(CarSpawnPoint, EntryPath, CarDespawnPoint, ExitPath, BusPoint, VipPoint, OnFootEntryPathContainer,
           OnFootExitPathContainers, VipClientPoint, UsageDisplayer, figurePairs);
    OPTIONAL_FIELDS(SecurityCameras, SecurityGuards, ParkingCenter, zoomPoint, zoomExitPoint, updateVisualParticle);
}

void ParkingVisualModel::Initialize() {
    Lanes = GetNode().GetComponentsInChildren<ParkingLane>();
    QueueSlots = GetNode().GetComponentsInChildren<ParkingQueueSlot>();
    // The numbers follow the order in which the search yields the nodes, so reordering the nodes
    // changes which place is the front.
    for (int index = 0; index < QueueSlots.Count(); ++index) {
        QueueSlots[index]->Index = index;
    }

    UndergroundParking = GetNode().GetComponentInChildren<ParkingUndergroundLane>();
    if (UndergroundParking) {
        UndergroundParking->Initialize();
    }
}

void ParkingVisualModel::RefreshFigures(const PremiumResearchesBackup& backup) {
    for (const FigureInstantiationSetup& setup : figurePairs) {
        // An empty parent means that the figure made earlier is gone. Forgetting it here lets the
        // code below make it again.
        if (setup.Parent->Children().IsEmpty()) {
            figuresInstantiated.Remove(setup.Name);
        }

        const Ref<PremiumResearchDynamicModel> research = backup.Get(setup.Name);
        // One token is enough, even at level 0. A research that the backup does not have counts as
        // not owned.
        const bool isOwned = research && (research->level >= 1 || research->tokens >= 1);
        if (!isOwned || figuresInstantiated.Contains(setup.Name)) {
            continue;
        }
        if (setup.Tree) {
            Destroy(*setup.Tree);
        }
        figuresInstantiated.Add(setup.Name, Instantiate(setup.Figure, setup.Parent));
    }
}

// The member pointer picks what is counted: lanes that answer 3 and 2 give 5, and no lanes give 0.
int ParkingVisualModel::SumOverLanes(int (ParkingLane::*count)() const) const {
    int sum = 0;
    for (const Ref<ParkingLane>& lane : Lanes) {
        sum += ((*lane).*count)();
    }
    return sum;
}

int ParkingVisualModel::TotalSurfaceSlots() const {
    return SumOverLanes(&ParkingLane::SlotsCount);
}

int ParkingVisualModel::AvailableSurfaceSlots() const {
    return SumOverLanes(&ParkingLane::AvailableSlotsCount);
}

int ParkingVisualModel::VisuallyAvailableSurfaceSlots() const {
    return SumOverLanes(&ParkingLane::VisuallyAvailableSlotsCount);
}

int ParkingVisualModel::TotalUndergroundSlotsCount() const {
    return UndergroundParking ? UndergroundParking->TotalSlotsCount() : 0;
}

int ParkingVisualModel::AvailableUndergroundSlotsCount() const {
    return UndergroundParking ? UndergroundParking->AvailableSlotsCount() : 0;
}

int ParkingVisualModel::VisuallyAvailableUndergroundSlotsCount() const {
    return UndergroundParking ? UndergroundParking->VisuallyAvailableSlotsCount() : 0;
}

int ParkingVisualModel::UsedUndergroundSlotsCount() const {
    return UndergroundParking ? UndergroundParking->UsedSlotsCount() : 0;
}

int ParkingVisualModel::VisuallyAvailableSlots() const {
    return VisuallyAvailableSurfaceSlots() + VisuallyAvailableUndergroundSlotsCount();
}

// Gaps between waiting cars count too: with places 0 and 2 of five in use, the answer is 3.
int ParkingVisualModel::AvailableQueueSlotsCount() const {
    return QueueSlots.CountIf([](const Ref<ParkingQueueSlot>& slot) { return !slot->IsUsed; });
}

} // namespace game
