#pragma once

#include "game/Game.h"

namespace game {

/// The places below ground, which nobody sees, and the ways to them. An index out of range is ignored.
class ParkingUndergroundLane : public Component {
public:
    static void Describe(Type<ParkingUndergroundLane>& type);

    void Initialize() { Resize(Capacity); }

    /// The first places keep their cars.
    void Resize(int capacity);

    int TotalSlotsCount() const { return Capacity; }
    int ReservedSlotsCount() const;
    int UsedSlotsCount() const;
    int AvailableSlotsCount() const { return Capacity - ReservedSlotsCount(); }
    int VisuallyAvailableSlotsCount() const { return Capacity - UsedSlotsCount(); }
    bool HasSlotAvailable() const { return AvailableSlotsCount() > 0; }

    bool IsSlotReserved(int index) const { return isReserved.HasIndex(index) && isReserved[index]; }
    bool IsCarParked(int index) const { return isCarParked.HasIndex(index) && isCarParked[index]; }
    bool IsFree(int index) const { return isReserved.HasIndex(index) && !IsSlotReserved(index) && !IsCarParked(index); }

    /// The lowest that is not reserved, or -1.
    int SelectAvailableSlotIndex() const { return isReserved.IndexOf(false); }
    void ReserveSlot(int index);
    void UseSlot(int index);
    void FreeSlot(int index);

    Array<Ref<Node>> EntryPath;
    Array<Ref<Node>> ExitPath;
    Array<Ref<Node>> Walkway; ///< From where the visitors come up to the park.

private:
    int Capacity = 0;
    List<bool> isCarParked;
    List<bool> isReserved;
};

} // namespace game
