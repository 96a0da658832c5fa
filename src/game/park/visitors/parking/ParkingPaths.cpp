// The points of the car park, and the ways of cars and walkers through it.

#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/parking/ParkingView.h"
#include "game/park/visitors/walking/Paths.h"

namespace game {
namespace {

/// From the lane in which cars queue to the one in which they pass.
const Vec3 PassingLaneOffset(0, 0, 2.5f);

} // namespace

Vec3 ParkingController::CarSpawnPoint() const {
    // The view decides, since the point is another one during the basic tutorial.
    return _parkingView->CarSpawnPoint();
}

Vec3 ParkingController::CarDespawnPoint() const {
    return Layout().CarDespawnPoint->Position();
}

Vec3 ParkingController::ParkingEntryInitialPoint() const {
    return Layout().EntryPath.First()->Position();
}

Vec3 ParkingController::ParkingExitFinalPoint() const {
    return Layout().ExitPath.Last()->Position();
}

Vec3 ParkingController::VipParkingPoint() const {
    return Layout().VipPoint->Position();
}

Vec3 ParkingController::VipClientPoint() const {
    return Layout().VipClientPoint->Position();
}

Vec3 ParkingController::UndergroundAccessPoint() const {
    return _parkingView->UndergroundAccessPoint();
}

Ref<ParkingUsageDisplayer> ParkingController::UsageDisplayer() const {
    return Layout().UsageDisplayer;
}

// Every way in has the same order: the start, the shared entry path, then the points beyond it.
// The callers differ only in where the car starts and in what they pass as inside.
List<Vec3> ParkingController::CreatePathIn(Vec3 start, const List<Vec3>& inside) const {
    return Paths::Concat({{start}, Paths::Through(Layout().EntryPath), inside});
}

// The mirror of CreatePathIn: first the points inside, then the shared exit path, and last the
// point where cars leave the map.
List<Vec3> ParkingController::CreatePathOut(const List<Vec3>& inside) const {
    return Paths::Concat({inside, Paths::Through(Layout().ExitPath), {CarDespawnPoint()}});
}

List<Vec3> ParkingController::CreatePathToSlot(Vec3 start, const Ref<ParkingSlot>& slot) const {
    const Ref<ParkingLane> lane = FindParentParkingLane(slot);
    // The lane's own entry comes before the bay's, so that the car turns into the row first and
    // into the bay from there.
    return lane ? CreatePathIn(start, {lane->InPoint(), slot->InPoint()}) : List<Vec3>();
}

List<Vec3> ParkingController::CreatePathUnderground(Vec3 start) const {
    // Needs a layout that has an underground lane, so callers must first have found a place there.
    return CreatePathIn(start, Paths::Through(Layout().UndergroundParking->EntryPath));
}

List<Vec3> ParkingController::CreatePathToEnterParkingSlot(const Ref<ParkingSlot>& slot) const {
    return CreatePathToSlot(CarSpawnPoint(), slot);
}

List<Vec3> ParkingController::CreatePathToEnterParkingSlotFromQueue(const Ref<ParkingSlot>& slot,
                                                                    int queueIndex) const {
    // The car sets out from its place in the queue instead of the spawn point. The index must be
    // that of an existing queue place.
    return CreatePathToSlot(GetQueueSlot(queueIndex)->Position(), slot);
}

List<Vec3> ParkingController::CreatePathToExitParkingFromSlot(const Ref<ParkingSlot>& slot) const {
    const Ref<ParkingLane> lane = FindParentParkingLane(slot);
    return lane ? CreatePathOut({slot->InPoint(), lane->OutPoint()}) : List<Vec3>();
}

List<Vec3> ParkingController::CreatePathToVipParkingSlot() const {
    // The VIP place belongs to no lane, so a single point follows the entry path.
    return CreatePathIn(CarSpawnPoint(), {VipParkingPoint()});
}

List<Vec3> ParkingController::CreatePathToLeaveVipParkingSlot() const {
    // The VIP car drives through the last lane, from its way in to its way out, to reach the exit
    // path. The layout must have at least one lane.
    const ParkingLane& lastLane = *Layout().Lanes.Last();
    return CreatePathOut({VipParkingPoint(), lastLane.InPoint(), lastLane.OutPoint()});
}

List<Vec3> ParkingController::CreatePathToDriveBy() const {
    // Both ends are shifted by the same offset, so the car keeps 2.5 units beside the straight
    // line from spawn to despawn for the whole drive.
    return {CarSpawnPoint() + PassingLaneOffset, CarDespawnPoint() + PassingLaneOffset};
}

List<Vec3> ParkingController::CreatePathToQueueSlot(int index) const {
    return {CarSpawnPoint(), GetQueueSlot(index)->Position()};
}

List<Vec3> ParkingController::CreatePathToMoveInQueue(int current, int next) const {
    // Both indexes must be those of existing queue places.
    return {GetQueueSlot(current)->Position(), GetQueueSlot(next)->Position()};
}

List<Vec3> ParkingController::CreatePathToEnterUndergroundParking() const {
    return CreatePathUnderground(CarSpawnPoint());
}

List<Vec3> ParkingController::CreatePathToEnterUndergroundParkingFromQueue(int queueSlotIndex) const {
    return CreatePathUnderground(GetQueueSlot(queueSlotIndex)->Position());
}

List<Vec3> ParkingController::CreatePathToExitUndergroundParking() const {
    return CreatePathOut(Paths::Through(Layout().UndergroundParking->ExitPath));
}

List<Vec3> ParkingController::CreatePathForBusEntry() const {
    // Without a view there are no points to read, and the path is empty.
    return _parkingView ? List<Vec3>{CarSpawnPoint(), Layout().BusPoint->Position()} : List<Vec3>();
}

List<Vec3> ParkingController::CreatePathForBusExit() const {
    return {Layout().BusPoint->Position(), CarDespawnPoint()};
}

Vec3 ParkingController::GetSlotStartManPosition(int slotGlobalIndex) const {
    // The walk to the park is the reverse of the walk to the bay, so its first point is the bay's
    // own walk point. The whole path is built to get it.
    return CreatePathFromSlotToMarket(slotGlobalIndex).First();
}

List<Vec3> ParkingController::CreatePathFromSlotToMarket(int slotGlobalIndex) const {
    return CreatePathFromSlotToMarket(GetSlot(slotGlobalIndex));
}

List<Vec3> ParkingController::CreatePathFromSlotToMarket(const Ref<ParkingSlot>& slot) const {
    // The slot must be one of the present layout, as the view looks for its lane there.
    return _parkingView->CreatePathFromSlotToMarket(slot);
}

List<Vec3> ParkingController::CreatePathFromMarketToSlot(int slotGlobalIndex) const {
    return CreatePathFromMarketToSlot(GetSlot(slotGlobalIndex));
}

List<Vec3> ParkingController::CreatePathFromMarketToSlot(const Ref<ParkingSlot>& slot) const {
    return _parkingView->CreatePathFromMarketToSlot(slot);
}

List<Vec3> ParkingController::CreatePathToMoveFromUndergroundToMarket() const {
    // Starts at the node that gives UndergroundAccessPoint() its position, so a visitor placed
    // there is already on the path.
    return Paths::Through(Layout().UndergroundParking->Walkway);
}

List<Vec3> ParkingController::CreatePathToMoveFromMarketToUndergroundParking() const {
    // Derived from the way up, so a change to the walkway applies to both directions.
    return Paths::Reversed(CreatePathToMoveFromUndergroundToMarket());
}

List<Vec3> ParkingController::CreatePathFromBusToMarket() const {
    // Bus passengers share the entry path of those who come on foot.
    return _parkingView->SelectRandomOnFootEntryPath();
}

List<Vec3> ParkingController::CreatePathFromMarketToOutOfMap() const {
    return _parkingView->SelectRandomOnFootExitPath();
}

List<Vec3> ParkingController::CreatePathFromMarketToVIPCar() const {
    // Just two points: the market's exit and the spot where the client meets the car.
    return {_marketSystem->GetExitTransform()->Position(), VipClientPoint()};
}

} // namespace game
