#include "game/park/visitors/vip/CarVIPController.h"

#include "engine/render/particles/ParticleSystem.h"
#include "game/features/videos/ui/WatchVIPVideoPopup.h"
#include "game/park/visitors/cars/CarMovementView.h"
#include "game/park/visitors/cars/VehicleTaps.h"
#include "game/park/visitors/vip/PeopleVIPController.h"
#include "game/ui/PopupsSystem.h"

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
    ShowOffer();
}

void CarVIPController::ShowOffer() {
    int gems = 0;
    double moneyMultiplier = 0;
    for (const Ref<IPeopleController>& passenger : Model()->peopleInside) {
        if (const Ref<PeopleVIPController> investor = passenger.As<PeopleVIPController>()) {
            gems += investor->Gems();
            moneyMultiplier += investor->GetModel()->rewardVIPMoneyMultiplier;
        }
    }

    WatchVIPVideoPopup& popup = _popupsSystem->ShowWatchVIPVideoPopup();
    if (gems > 0) {
        popup.SetVideoRewardAsTokens(gems);
    } else {
        popup.SetVideoRewardAsMoney(moneyMultiplier);
    }
}

} // namespace game
