#pragma once

#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarView.h"

namespace engine {
class ParticleSystem;
}

namespace game {

class PopupsSystem;

/// An investor's car. It has a bay of its own, where it glows until it is tapped.
class CarVIPView : public CarView {
public:
    static void Describe(Type<CarVIPView>& type);

    void ExitParking() override;
    void ForcePark() override;
    void StopGlow();

protected:
    bool TryToEnterParking() override;

private:
    void OnVIPSlotReached();

    Ref<ParticleSystem> _glowParticles;
};

/// Keeps an investor's car in its bay, and makes its offer when it is tapped.
class CarVIPController : public CarController {
public:
    using Factory = engine::Factory<CarVIPController>;

    static void Describe(Type<CarVIPController>& type);

    CarVIPController(const Ref<CarModel>& model, const Ref<CarVIPView>& view);

protected:
    void StateGoingToParking() override {}
    void OnClickedEvent() override;

private:
    void ShowOffer();

    Inject<PopupsSystem> _popupsSystem;

    bool _isClicked = false;
};

} // namespace game
