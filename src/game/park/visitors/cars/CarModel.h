#pragma once

#include "game/Game.h"

namespace game {

class CarView;
class IPeopleController;
class ParkingSlot;

/// Where a car is on its way through the car park.
enum class CarTravelPhase {
    None,
    TravelingToParking,
    ParkingIn,
    Parked,
    ParkingOut,
    TravelingOutOfParking,
    DrivingBy,
    TravelingToParkingQueue,
    WaitingOnParkingQueue,
    TravelingToUndergroundParking,
    ParkedUnderground,
    TravelingToVipSlot,
    ParkedInVipSlot
};

/// The state of one car. None of it is saved.
class CarModel : public virtual Object {
public:
    static constexpr int PARKING_SLOT_UNDERGROUND = -1;
    static constexpr int NO_PARKING_SLOT_INDEX = -2;
    static constexpr int NO_QUEUE_SLOT_INDEX = -1;

    explicit CarModel(int id) : id(id) {}

    std::string Id() const { return "Car_" + std::to_string(id); }
    bool IsParked() const {
        return TravelPhase == CarTravelPhase::Parked || TravelPhase == CarTravelPhase::ParkedUnderground;
    }
    bool IsParkingSlotUnderground() const { return parkingSlotIndex == PARKING_SLOT_UNDERGROUND; }
    bool HasParkingSlot() const { return parkingSlotIndex != NO_PARKING_SLOT_INDEX; }

    int id = 0;
    bool isVIP = false;
    List<Ref<IPeopleController>> peopleInside; ///< Once they are out: those whom it waits for.
    int returnedPeopleCount = 0;

    int parkingSlotIndex = NO_PARKING_SLOT_INDEX; ///< The global index of its slot on the surface.
    int undergroundParkingSlotIndex = NO_PARKING_SLOT_INDEX;
    int QueueSlotIndex = NO_QUEUE_SLOT_INDEX;
    Weak<ParkingSlot> UsedSlot;
    Weak<CarView> Owner;
    bool IsParkedFacingRight = false;
    bool IsParkedFacingLeft = false;
    CarTravelPhase TravelPhase = CarTravelPhase::None;
};

} // namespace game
