/*
 * Decides where a car goes and keeps the model's slot indexes, while CarMovementView does the
 * driving. TryToEnterParking picks a bay, an underground place, the queue or a drive past, and a
 * queued car comes through it again to move on. Arrival in a bay reports the parking and brings
 * out a person; ExitParking starts the way out, at whose end the car is hidden. ForcePark instead
 * carries a car straight to the end of whatever its phase had begun.
 */
#include "game/park/visitors/cars/CarView.h"

#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarMovementView.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/parking/ParkingLane.h"
#include "game/park/visitors/walking/Paths.h"

namespace game {

DESCRIBE(CarView) {
    INJECT(marketSystem);
    FIELDS(car);
}

// The model is set before Id and the movement view's Initialize, which both need it. The car stays
// hidden until SpawnCar.
void CarView::Initialize(const Ref<CarModel>& carModel) {
    goingToParking = false;
    model = carModel;
    VisualObject()->SetActive(false);
    VisualObject()->SetPosition(Parking().CarSpawnPoint());
    VisualObject()->SetName(Id());
    car->Initialize(*this, model);
    car->OnClicked = Action<>(this, &CarView::OnClickedEvent).Weakly();
}

void CarView::Dispose() {
    // A spawn still pending would bring out a person for a car that is gone.
    _personSpawn.Kill();
    OnParkInSlotFinished = nullptr;
    OnClicked = nullptr;
    car->Dispose();
}

void CarView::SetVisuals(const CarVisualSetup& setup) {
    car->SetVisuals(setup);
}

void CarView::RandomizeVisuals() {
    car->RandomizeVisuals();
}

void CarView::SpawnCar() {
    VisualObject()->SetPosition(Parking().CarSpawnPoint());
    VisualObject()->SetActive(true);
}

Ref<Node> CarView::VisualObject() const {
    return car->GetNode();
}

Vec3 CarView::VisualWorldPoint() const {
    return car->VisualWorldPoint();
}

float CarView::CalculateTotalDistance(const List<Vec3>& path) const {
    return Paths::TotalDistance(GetNode().Position(), path);
}

ParkingController& CarView::Parking() const {
    return *marketSystem->parkingController();
}

// Answers false only when the car drives past. A car already waiting in the queue gets true even
// if it cannot move up.
bool CarView::TryToEnterParking() {
    goingToParking = true;
    ParkingController& parking = Parking();
    const Ref<ParkingSlot> slot = parking.GetRandomAvailableParkingSlot();
    if (model->TravelPhase == CarTravelPhase::WaitingOnParkingQueue) {
        LeaveQueueOrAdvance(slot);
        return true;
    }

    // Newcomers may not overtake: with cars in the queue, even a free bay sends them to the queue,
    // or past the park when that is full.
    const bool isFirstInLine = !parking.HasCarsInQueue();
    if (isFirstInLine && slot) {
        GoToParkingSlot(*slot);
    } else if (isFirstInLine && parking.HasAvailableUndergroundParkingSlot()) {
        GoToUndergroundParking();
    } else if (parking.HasAvailableQueueSlot()) {
        GoToEntryQueue();
    } else {
        DriveBy();
        return false;
    }
    return true;
}

void CarView::LeaveQueueOrAdvance(const Ref<ParkingSlot>& freeSlot) {
    if (freeSlot) {
        GoToParkingSlotFromQueue(*freeSlot, model->QueueSlotIndex);
    } else if (Parking().HasAvailableUndergroundParkingSlot()) {
        GoToUndergroundParkingFromQueue(model->QueueSlotIndex);
    } else {
        TryAdvanceInQueue();
    }
}

void CarView::GoToParkingSlot(ParkingSlot& slot) {
    car->GoToParkingSlot(slot, {this, &CarView::OnCarParkInFinished});
    // ForcePark finds the bay again through this index.
    model->parkingSlotIndex = slot.GlobalIndex;
}

void CarView::GoToParkingSlotFromQueue(ParkingSlot& slot, int queueSlotIndex) {
    car->GoToParkingSlotFromQueue(slot, queueSlotIndex, {this, &CarView::OnCarParkInFinished});
    model->parkingSlotIndex = slot.GlobalIndex;
}

// Call only after checking that a place is available. The index must be stored before the drive,
// since the movement view uses it on arrival and again on leaving.
void CarView::ReserveUndergroundPlace() {
    model->parkingSlotIndex = CarModel::PARKING_SLOT_UNDERGROUND;
    model->undergroundParkingSlotIndex = Parking().GetRandomAvailableUndergroundParkingSlot();
    Parking().OnCarStartsGoingToUndergroundSlot(model->undergroundParkingSlotIndex);
}

void CarView::GoToUndergroundParking() {
    ReserveUndergroundPlace();
    car->GoToUndergroundParking({this, &CarView::OnCarParkUndergroundFinished});
}

void CarView::GoToUndergroundParkingFromQueue(int queueSlotIndex) {
    ReserveUndergroundPlace();
    car->GoToUndergroundParkingFromQueue(queueSlotIndex, {this, &CarView::OnCarParkUndergroundFinished});
}

void CarView::GoToEntryQueue() {
    model->parkingSlotIndex = CarModel::NO_PARKING_SLOT_INDEX;
    // No callback is given; the car stays in its waiting phase until TryToEnterParking is called
    // again.
    car->GoToParkingQueueSlot(Parking().GetAvailableQueueSlotIndex());
}

bool CarView::TryAdvanceInQueue() {
    return car->TryAdvanceInQueue();
}

void CarView::DriveBy() {
    // A repeated call would start the path afresh, so a car already driving past is left alone.
    // Its goingToParking stays true until the drive ends.
    if (model->TravelPhase == CarTravelPhase::DrivingBy) {
        return;
    }
    model->parkingSlotIndex = CarModel::NO_PARKING_SLOT_INDEX;
    car->DriveBy({this, [this] { goingToParking = false; }});
}

void CarView::OnCarParkInFinished() {
    OnParkInSlotFinished();
    // Kept in _personSpawn so that Dispose can stop it.
    _personSpawn = NewSequence().SetId("Gameplay").SetLink(*this).AppendCallback({this, &CarView::SpawnPerson});
}

// Starts a drive only from Parked or ParkedUnderground; in other phases it just clears
// hasArrivedToZone.
void CarView::ExitParking() {
    hasArrivedToZone = false;
    if (model->TravelPhase == CarTravelPhase::ParkedUnderground) {
        // The car must be visible again before it drives up from underground.
        VisualObject()->SetActive(true);
        car->LeaveParkingFromUndergroundParking({this, &CarView::OnLeaveParkingFinished});
    } else if (model->TravelPhase == CarTravelPhase::Parked) {
        car->LeaveParking({this, &CarView::OnLeaveParkingFinished});
    }
}

void CarView::OnLeaveParkingFinished() {
    hasArrivedToZone = true;
    VisualObject()->SetActive(false);
}

// Phases without a case, such as ParkedUnderground and DrivingBy, are left untouched.
void CarView::ForcePark() {
    switch (model->TravelPhase) {
    case CarTravelPhase::TravelingToParking:
    case CarTravelPhase::ParkingIn: {
        ParkingSlot& slot = *Parking().GetSlot(model->parkingSlotIndex);
        car->FinishCurrentTravelInstantly();
        // Gives ParkInstantly a path to finish, and replaces the old callback with an empty one,
        // so that OnCarParkInFinished runs once, from here.
        car->GoToParkingSlot(slot);
        car->ParkInstantly(slot);
        OnCarParkInFinished();
        break;
    }
    case CarTravelPhase::Parked:
        // Already reported as parked, so it is only put back in place and brings out no second
        // person.
        car->PlaceParkedInSlot(*Parking().GetSlot(model->parkingSlotIndex));
        break;
    case CarTravelPhase::ParkingOut:
    case CarTravelPhase::TravelingOutOfParking:
        car->FinishCurrentTravelInstantly();
        car->PlaceOutsideParking();
        OnLeaveParkingFinished();
        break;
    case CarTravelPhase::TravelingToParkingQueue:
    case CarTravelPhase::WaitingOnParkingQueue:
        car->PlaceWaitingInQueue(model->QueueSlotIndex);
        break;
    case CarTravelPhase::TravelingToUndergroundParking:
        car->FinishCurrentTravelInstantly();
        // Called on the movement view directly, since this class's own method would reserve a
        // second place. The index reserved earlier is used again.
        car->GoToUndergroundParking();
        car->ParkUndergroundInstantly();
        OnCarParkInFinished();
        break;
    default:
        break;
    }
}

} // namespace game
