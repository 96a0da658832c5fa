#pragma once

#include "game/Game.h"

namespace game {

class ParkingLane;

/// Draws indexes at random, none twice until all have been drawn.
class IndexBag {
public:
    static constexpr int None = -1;

    /// An empty bag is first filled with those of the indexes below `count` that have room. One that has lost its room
    /// since then is passed over.
    int Draw(int count, const std::function<bool(int)>& hasRoom);
    void Remove(int index) { _indexes.Remove(index); }
    void Clear() { _indexes.Clear(); }

private:
    List<int> _indexes;
};

/// One bay on the surface.
class ParkingSlot : public Component {
public:
    static void Describe(Type<ParkingSlot>& type);

    void AssociateWith(ParkingLane& lane);
    bool IsUsed() const { return IsReserved || IsCarParked; }
    std::string ToString() const;

    // In the world: where the car turns in, stands and leaves, and where its visitors walk.
    Vec3 InPoint() const { return GetNode().TransformPoint(_inPoint); }
    Vec3 ParkedPoint() const { return GetNode().Position(); }
    Vec3 OutPoint() const { return GetNode().TransformPoint(_outPoint); }
    Vec3 WalkPoint() const { return GetNode().TransformPoint(_walkPoint); }

    bool IsReserved = false; ///< A car is driving to it or stands in it.
    bool IsCarParked = false;
    int GlobalIndex = 0; ///< Runs on from lane to lane, and is the same in every larger layout.
    Weak<ParkingLane> Lane;

private:
    Vec3 _inPoint{};
    Vec3 _outPoint{};
    Vec3 _walkPoint{};
};

/// The footpath of a lane. Its children are its points, from the park to the first bay.
class ParkingLaneWalkway : public Component {
public:
    void Initialize(ParkingLane& lane);

    Vec3 GetSlotWalkPoint(int slotIndex) const;
    List<Vec3> CreatePathToWalkFromMarketToSlot(int slotIndex) const;
    List<Vec3> CreatePathToWalkFromSlotToMarket(int slotIndex) const;

    Weak<ParkingLane> Lane;

private:
    List<Ref<Node>> walkwayPath;
};

/// A row of bays, with its way in and out for cars and its footpath.
class ParkingLane : public Component {
public:
    static void Describe(Type<ParkingLane>& type);

    void Initialize(int firstSlotGlobalIndex);
    void ResetRandomGenerator() { availableIndexes.Clear(); }

    Vec3 InPoint() const { return _inPoint->Position(); }
    Vec3 OutPoint() const { return _outPoint->Position(); }

    const List<Ref<ParkingSlot>>& Slots() const { return slots; }
    int SlotsCount() const { return slots.Count(); }
    int AvailableSlotsCount() const;

    /// Counts those that a car is only driving to.
    int VisuallyAvailableSlotsCount() const;
    bool HasSlotAvailable() const { return AvailableSlotsCount() > 0; }

    Ref<ParkingSlot> GetSlot(int index) const { return slots.HasIndex(index) ? slots[index] : nullptr; }
    int IndexOf(const Ref<ParkingSlot>& slot) const { return slots.IndexOf(slot); }
    bool HasSlot(const Ref<ParkingSlot>& slot) const { return slots.Contains(slot); }

    Ref<ParkingSlot> GetRandomAvailableSlot();
    void ReserveSlot(ParkingSlot& slot);
    void UseSlot(ParkingSlot& slot) { slot.IsCarParked = true; }
    void FreeSlot(ParkingSlot& slot) { slot.IsReserved = slot.IsCarParked = false; }

    List<Vec3> CreatePathFromSlotToMarket(int slotIndex) const;
    List<Vec3> CreatePathFromMarketToSlot(int slotIndex) const;

private:
    Ref<Node> _inPoint;
    Ref<Node> _outPoint;

    Ref<ParkingLaneWalkway> walkway;
    List<Ref<ParkingSlot>> slots;
    IndexBag availableIndexes;
};

} // namespace game
