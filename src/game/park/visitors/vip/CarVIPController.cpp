/*
 * Brings an investor's car to its bay and turns a tap there into the offer popup. The view starts
 * the drive with the glow off and lights it on arrival. The controller takes the passengers from
 * the car's model, checks each tap against arrival and claim state, and sends the car away once
 * the offer is settled.
 */
#include "game/park/visitors/vip/CarVIPController.h"

#include "engine/render/particles/ParticleSystem.h"
#include "game/features/videos/ui/WatchVIPVideoPopup.h"
#include "game/park/visitors/cars/CarMovementView.h"
#include "game/park/visitors/cars/VehicleTaps.h"
#include "game/park/visitors/vip/PeopleVIPController.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(CarVIPView) {
    FIELDS(_glowParticles);
}

bool CarVIPView::TryToEnterParking() {
    goingToParking = true;
    StopGlow();
    car->GoToVipParkingSlot({this, &CarVIPView::OnVIPSlotReached});
    return true;
}

void CarVIPView::OnVIPSlotReached() {
    goingToParking = false;
    ShowGlow();
}

void CarVIPView::ShowGlow() {
    _glowParticles->Play();
}

void CarVIPView::StopGlow() {
    _glowParticles->Stop();
}

void CarVIPView::ExitParking() {
    hasArrivedToZone = false;
    car->LeaveParkingFromVipSlot({this, &CarVIPView::OnLeaveParkingFinished});
}

// Cuts short the drive or the parking and then runs the arrival by hand, so that the glow comes
// on. Other phases are left to the base class.
void CarVIPView::ForcePark() {
    const CarTravelPhase phase = model->TravelPhase;
    if (phase == CarTravelPhase::TravelingToVipSlot || phase == CarTravelPhase::ParkingIn) {
        car->FinishCurrentTravelInstantly();
        car->ParkInVipSlotInstantly();
        OnVIPSlotReached();
    } else {
        CarView::ForcePark();
    }
}

DESCRIBE(CarVIPController) {
    INJECT(_uiSystem);
}

CarVIPController::CarVIPController(const Ref<CarModel>& model, const Ref<CarVIPView>& view)
    : CarController(model, view) {
    model->isVIP = true;
}

// Without a model the list is empty, and CanBeClaimed then refuses the offer.
List<Ref<PeopleVIPController>> CarVIPController::Passengers() const {
    List<Ref<PeopleVIPController>> investors;
    if (Model()) {
        for (const Ref<IPeopleController>& passenger : Model()->peopleInside) {
            investors.Add(passenger.Cast<PeopleVIPController>());
        }
    }
    return investors;
}

void CarVIPController::OnClickedEvent() {
    // TakeTap stands last because it uses up the one tap; a tap refused earlier leaves the offer
    // open.
    if (HasArrived() && IsVehicleTapAllowed(View()->GetNode()) && TakeTap()) {
        VIPView().StopGlow();
        WatchVIPVideoPopup::Open(*_uiSystem, this);
    }
}

void CarVIPController::Leave() {
    if (Model() && !IsLeaving()) {
        VIPView().StopGlow();
        ExitParking();
    }
}

} // namespace game
