#pragma once

#include "engine/tween/Tween.h"
#include "game/park/visitors/cars/CarModel.h"
#include "game/park/visitors/cars/CarVisuals.h"

namespace game {

class CarMovementView;
class MarketSystem;
class ParkingController;

/// A pooled car. It decides where the car goes when it reaches the car park, and has its movement view drive there.
class CarView : public Component {
public:
    static void Describe(Type<CarView>& type);

    /// Leaves the car hidden.
    virtual void Initialize(const Ref<CarModel>& carModel);
    virtual void Dispose();
    void SetVisuals(const CarVisualSetup& setup);
    void RandomizeVisuals();
    void SpawnCar();

    /// A bay on the surface, else underground, else the queue, and never past a waiting car. False when it drives by.
    /// A car in the queue calls this again to take a place or move up.
    virtual bool EnterParking() { return TryToEnterParking(); }
    virtual void ExitParking();

    /// Puts the car where it is heading, at once.
    virtual void ForcePark();

    std::string Id() const { return model->Id(); }
    bool IsParkingFinished() const { return !goingToParking; }
    bool IsCarParked() const { return model->IsParked(); }
    Ref<Node> VisualObject() const;
    Vec3 VisualWorldPoint() const;
    float CalculateTotalDistance(const List<Vec3>& path) const;

    bool hasArrivedToZone = false; ///< It has driven off the map.
    Action<> OnParkInSlotFinished;
    Action<CarView&> OnClicked;

protected:
    virtual bool TryToEnterParking();
    virtual void OnLeaveParkingFinished();
    virtual void SpawnPerson() { goingToParking = false; }

    Ref<CarMovementView> car;
    Ref<CarModel> model;
    bool goingToParking = false;

private:
    ParkingController& Parking() const;
    void LeaveQueueOrAdvance(const Ref<ParkingSlot>& freeSlot);
    void GoToParkingSlot(ParkingSlot& slot);
    void GoToParkingSlotFromQueue(ParkingSlot& slot, int queueSlotIndex);
    void ReserveUndergroundPlace();
    void GoToUndergroundParking();
    void GoToUndergroundParkingFromQueue(int queueSlotIndex);
    void GoToEntryQueue();
    bool TryAdvanceInQueue();
    void DriveBy();

    void OnCarParkInFinished();
    void OnCarParkUndergroundFinished() { OnCarParkInFinished(); }
    void OnClickedEvent() { OnClicked(*this); }

    Inject<MarketSystem> marketSystem;

    Tween _personSpawn;
};

} // namespace game
