#pragma once

#include "game/base/kernel/feedback/AnimationReporters.h"

namespace engine {
class AudioPlayer;
class Collider;
class ParticleSystem;
} // namespace engine

namespace game {

class ClickDetector;
class GalvoraUISystem;
class PeopleVIPController;

/// An investor's helicopter. It makes its offer once it has landed and the reward is known.
class VIPHelicopter : public Component, public IAnimationFinishListener {
public:
    static void Describe(Type<VIPHelicopter>& type);

    void Initialize();
    void AddPassenger(const Ref<PeopleVIPController>& person) { _passengers.Add(person); }
    const List<Ref<PeopleVIPController>>& Passengers() const { return _passengers; }
    Ref<Node> WorldVisualPoint() const;

    // The reward.

    bool IsRewardKnown() const;
    bool HasGemsAsReward() const { return GemsRewardAmount() > 0; }
    int GemsRewardAmount() const;
    double MoneyRewardAmount() const;

    /// It is not leaving, and its reward is known and not being claimed.
    bool CanBeClaimed() const;
    void BeginClaim() { _isBeingClaimed = true; }

    /// Lets the player take the offer (again), as soon as the helicopter is down.
    void Offer();
    void OnClicked();

    // The flight.

    void PlayFlyInAnimation(const Action<>& onLanded = {});

    /// Its callback comes when it is surely out of sight.
    void PlayFlyOutAnimation(const Action<>& onGone = {});
    bool IsLeaving() const { return _isLeaving; }
    void OnAnimationFinished(Animator& animator, const AnimatorStateInfo& stateInfo, int layerIndex) override;
    void OnHelicopterLanded();

    // For its clips.
    void ShowGlow();
    void HideGlow();
    void OnVIPSlotReached() { ShowGlow(); }
    void ForcePark();

private:
    void SetIsLeaving(bool isLeaving);
    Routine WaitUntilGone(Action<> onGone);

    Inject<GalvoraUISystem> _uiSystem;

    Ref<Animator> _animator;
    Ref<ClickDetector> _clickDetector;
    Ref<ParticleSystem> _glowParticles;
    Ref<AudioPlayer> _landedSound;

    List<Ref<PeopleVIPController>> _passengers;
    Action<> _onAnimationFinished;
    bool _hasLanded = false;
    bool _isClicked = false;
    bool _isBeingClaimed = false;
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
