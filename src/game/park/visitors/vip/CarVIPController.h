#pragma once

#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/vip/InvestorVehicle.h"

namespace engine {
class ParticleSystem;
}

namespace game {

class GalvoraUISystem;

/// An investor's car. It has a bay of its own, where it glows until it is tapped.
class CarVIPView : public CarView {
public:
    static void Describe(Type<CarVIPView>& type);

    void ExitParking() override;
    void ForcePark() override;
    void ShowGlow();
    void StopGlow();

protected:
    bool TryToEnterParking() override;

private:
    void OnVIPSlotReached();

    Ref<ParticleSystem> _glowParticles;
};

/// Keeps an investor's car in its bay with its passengers inside, and makes their offer when it is tapped.
class CarVIPController : public CarController, public InvestorVehicle {
public:
    using Factory = engine::Factory<CarVIPController>;

    static void Describe(Type<CarVIPController>& type);

    CarVIPController(const Ref<CarModel>& model, const Ref<CarVIPView>& view);

    List<Ref<PeopleVIPController>> Passengers() const override;
    void Leave() override;
    bool IsLeaving() const override { return Status() == eStatus::EXITTING; }

protected:
    void StateGoingToParking() override {}
    void OnClickedEvent() override;
    bool HasArrived() const override { return View()->IsParkingFinished(); }
    void ShowOffer() override { VIPView().ShowGlow(); }

private:
    CarVIPView& VIPView() const { return *View().Cast<CarVIPView>(); }

    Inject<GalvoraUISystem> _uiSystem;
};

} // namespace game
