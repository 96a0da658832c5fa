#include "game/park/visitors/vip/CarVIPController.h"

#include "engine/render/particles/ParticleSystem.h"
#include "game/park/visitors/cars/CarMovementView.h"
#include "game/park/visitors/cars/VehicleTaps.h"
#include "game/ui/core/PopupsSystem.h"

namespace game::park {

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
    _glowParticles->Play();
}

void CarVIPView::StopGlow() {
    _glowParticles->Stop();
}

void CarVIPView::ExitParking() {
    hasArrivedToZone = false;
    car->LeaveParkingFromVipSlot({this, &CarVIPView::OnLeaveParkingFinished});
}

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
    INJECT(_popupsSystem);
}

CarVIPController::CarVIPController(const Ref<CarModel>& model, const Ref<CarVIPView>& view)
    : CarController(model, view) {
    model->isVIP = true;
}

void CarVIPController::OnClickedEvent() {
    if (_isClicked || !View()->IsParkingFinished() || !IsVehicleTapAllowed(View()->GetNode())) {
        return;
    }
    _isClicked = true;
    View().Cast<CarVIPView>()->StopGlow();
    _popupsSystem->ShowWatchVIPVideoPopup();
}

} // namespace game::park
