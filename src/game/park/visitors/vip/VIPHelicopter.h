#pragma once

#include "game/base/kernel/feedback/AnimationReporters.h"
#include "game/park/visitors/vip/InvestorVehicle.h"

namespace engine {
class AudioPlayer;
class Collider;
class ParticleSystem;
} // namespace engine

namespace game {

class ClickDetector;
class GalvoraUISystem;
class VIPSystem;

/// An investor's helicopter. It makes its offer once it has landed and the reward is known.
class VIPHelicopter : public Component, public InvestorVehicle, public IAnimationFinishListener {
public:
    static void Describe(Type<VIPHelicopter>& type);

    void Initialize();
    void AddPassenger(const Ref<PeopleVIPController>& person) { _passengers.Add(person); }
    List<Ref<PeopleVIPController>> Passengers() const override { return _passengers; }
    List<Ref<PeopleVIPController>> TakePassengers() { return std::exchange(_passengers, {}); }
    Ref<Node> WorldVisualPoint() const;

    void OnClicked();
    void Leave() override;
    bool IsLeaving() const override { return _isLeaving; }

    // The flight.

    void PlayFlyInAnimation(const Action<>& onLanded = {});

    /// Its callback comes when it is surely out of sight.
    void PlayFlyOutAnimation(const Action<>& onGone = {});
    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;
    void OnHelicopterLanded();

    // For its clips.
    void ShowGlow();
    void HideGlow();
    void OnVIPSlotReached() { ShowGlow(); }
    void ForcePark();

protected:
    bool HasArrived() const override { return _hasLanded; }
    void ShowOffer() override;

private:
    void SetIsLeaving(bool isLeaving);
    Routine WaitUntilGone(Action<> onGone);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<VIPSystem> _vipSystem;

    Ref<Animator> _animator;
    Ref<ClickDetector> _clickDetector;
    Ref<ParticleSystem> _glowParticles;
    Ref<AudioPlayer> _landedSound;

    List<Ref<PeopleVIPController>> _passengers;
    Action<> _onAnimationFinished;
    bool _hasLanded = false;
    bool _isLeaving = false;
};

/// Takes the events of the helicopter's clips.
class VIPHelicopterAnimationEvents : public Component {
public:
    static void Describe(Type<VIPHelicopterAnimationEvents>& type);

    void EnableCollider();
    void DisableCollider();

private:
    Ref<Collider> _collider;
    Weak<VIPHelicopter> _helicopter;
};

} // namespace game
