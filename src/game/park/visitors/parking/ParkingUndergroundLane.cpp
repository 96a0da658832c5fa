/*
 * Keeps two flags for each place below ground, one for reserved and one for parked in. Resize sets
 * how many places there are and must come before any is reserved, or the call has no effect.
 */
#include "game/park/visitors/parking/ParkingUndergroundLane.h"

namespace game {

DESCRIBE(ParkingUndergroundLane) {
    FIELDS(Capacity, EntryPath, ExitPath, Walkway);
}

void ParkingUndergroundLane::Resize(int capacity) {
    Capacity = capacity;
    isCarParked.Resize(capacity);
    isReserved.Resize(capacity);
}

int ParkingUndergroundLane::ReservedSlotsCount() const {
    return isReserved.CountIf(std::identity());
}

int ParkingUndergroundLane::UsedSlotsCount() const {
    return isCarParked.CountIf(std::identity());
}

void ParkingUndergroundLane::ReserveSlot(int index) {
    if (isReserved.HasIndex(index)) {
        isReserved[index] = true;
    }
}

void ParkingUndergroundLane::UseSlot(int index) {
    if (isCarParked.HasIndex(index)) {
        isCarParked[index] = true;
    }
}

void ParkingUndergroundLane::FreeSlot(int index) {
    if (isReserved.HasIndex(index)) {
        // One check serves both lists, since Resize gives them the same length.
        isReserved[index] = isCarParked[index] = false;
    }
}

} // namespace game
