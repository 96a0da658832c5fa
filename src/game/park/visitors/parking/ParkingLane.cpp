/*
 * Hands out the bays of a lane at random and builds the walks between the park and a bay.
 * ParkingLane::Initialize must run first: it finds the footpath and the bays, ties them to the
 * lane and numbers them. A draw passes over bays that are reserved or parked in, and reserving a
 * bay also takes it out of the bag.
 */
#include "game/park/visitors/parking/ParkingLane.h"

#include "game/park/visitors/walking/Paths.h"

namespace game {

int IndexBag::Draw(int count, const std::function<bool(int)>& hasRoom) {
    // Bays may have been taken since the bag was filled, so those go first. If bays 1 and 4 of 6
    // are taken when it is refilled, it holds 0, 2, 3 and 5.
    _indexes.RemoveAll([&](int index) { return !hasRoom(index); });
    if (_indexes.IsEmpty()) {
        for (int index = 0; index < count; ++index) {
            if (hasRoom(index)) {
                _indexes.Add(index);
            }
        }
    }
    return _indexes.IsEmpty() ? None : _indexes.TakeAt(Random::Range(0, _indexes.Count()));
}

DESCRIBE(ParkingSlot) {
    FIELDS(_inPoint, _outPoint, _walkPoint);
}

void ParkingSlot::AssociateWith(ParkingLane& lane) {
    Lane = lane;
}

std::string ParkingSlot::ToString() const {
    return GetNode().Name() + "@" + Lane->GetNode().Name();
}

REGISTER(ParkingLaneWalkway);

void ParkingLaneWalkway::Initialize(ParkingLane& lane) {
    Lane = lane;
    walkwayPath = GetNode().Children();
}

Vec3 ParkingLaneWalkway::GetSlotWalkPoint(int slotIndex) const {
    return Lane->Slots()[slotIndex]->WalkPoint();
}

List<Vec3> ParkingLaneWalkway::CreatePathToWalkFromMarketToSlot(int slotIndex) const {
    List<Vec3> path = Paths::Through(walkwayPath);
    // The walk passes the bays in front: for slotIndex 2 it goes by bays 0 and 1 and ends at 2.
    for (int passed = 0; passed < slotIndex; ++passed) {
        path.Add(GetSlotWalkPoint(passed));
    }
    path.Add(GetSlotWalkPoint(slotIndex));
    return path;
}

List<Vec3> ParkingLaneWalkway::CreatePathToWalkFromSlotToMarket(int slotIndex) const {
    return Paths::Reversed(CreatePathToWalkFromMarketToSlot(slotIndex));
}

DESCRIBE(ParkingLane) {
    FIELDS(_inPoint, _outPoint);
}

void ParkingLane::Initialize(int firstSlotGlobalIndex) {
    walkway = GetNode().GetComponentInChildren<ParkingLaneWalkway>();
    walkway->Initialize(*this);

    slots = GetNode().GetComponentsInChildren<ParkingSlot>();
    for (int index = 0; index < slots.Count(); ++index) {
        slots[index]->AssociateWith(*this);
        // In a lane that starts at 6, the third bay gets 8.
        slots[index]->GlobalIndex = firstSlotGlobalIndex + index;
    }
    ResetRandomGenerator();
}

int ParkingLane::AvailableSlotsCount() const {
    return slots.CountIf([](const Ref<ParkingSlot>& slot) { return !slot->IsUsed(); });
}

int ParkingLane::VisuallyAvailableSlotsCount() const {
    return slots.CountIf([](const Ref<ParkingSlot>& slot) { return !slot->IsCarParked; });
}

Ref<ParkingSlot> ParkingLane::GetRandomAvailableSlot() {
    // With every bay taken, Draw gives None, which GetSlot turns into null.
    return GetSlot(availableIndexes.Draw(slots.Count(), [this](int index) { return !slots[index]->IsUsed(); }));
}

void ParkingLane::ReserveSlot(ParkingSlot& slot) {
    slot.IsReserved = true;
    availableIndexes.Remove(IndexOf(slot));
}

List<Vec3> ParkingLane::CreatePathFromSlotToMarket(int slotIndex) const {
    return walkway->CreatePathToWalkFromSlotToMarket(slotIndex);
}

List<Vec3> ParkingLane::CreatePathFromMarketToSlot(int slotIndex) const {
    return walkway->CreatePathToWalkFromMarketToSlot(slotIndex);
}

} // namespace game
