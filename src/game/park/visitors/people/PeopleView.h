#pragma once

#include "game/Game.h"

namespace engine {
class AudioClip;
class AudioPlayer;
} // namespace engine

namespace game {

class AudioSystem;
class IAnalyticsProvider;
class IResearchesSystem;
class Man;
class MarketGameStaticModel;
class MarketSystem;
class PeopleModel;
class PeopleParticleController;

/// Turns a visitor's orders into walks, placements, sounds and particles, and notes its arrivals in its model.
class PeopleView : public Component {
public:
    /// Where a rider without a seat is kept.
    static inline const Vec3 VeryFarPosition{-1000000};

    /// Nearer than this (squared, and seen from above) a visitor is at its target.
    static constexpr float DISTANCE_TO_DIFFERENTIATE = 0.01f;

    static void Describe(Type<PeopleView>& type);

    /// Leaves the figure hidden.
    virtual void Initialize(const Ref<PeopleModel>& model);
    void Dispose();

    int Id() const;
    bool IsVIP() const;
    bool TargetReached() const;
    bool hasArrivedToZone() const;
    int parkingSlotIndex() const;
    Ref<Node> VisualObject() const;
    Vec3 VisualWorldPosition() const;
    Vec3 GetManWorldPosition() const { return VisualWorldPosition(); }
    bool IsInTargetPosition() const;
    float CalculateTotalDistance(const List<Vec3>& points) const;

    // Arriving.

    /// Shows the figure beside its car.
    virtual void SpawnPerson();
    void SpawnAt(Vec3 point);
    void Hide();
    void GoToMarketSidewalk(const Action<>& onArrived);
    void GoFromBusToMarket(const Action<>& onArrived);

    // In the park.

    /// In units a second.
    float MovementSpeed() const;

    /// Replaces the walk before it. One who is there already arrives at once.
    void MoveToTargetPosition(const Action<>& onArrived = {});
    void TeleportToPosition(Vec3 point);
    void StopWalking();
    void CancelPersonAnimation();

    // In a cabin.

    using SeatAction = Action<const Ref<Node>&>;

    void JumpToPosition(const Ref<Node>& seat, const SeatAction& onSeated, float waitTime);
    void ForceTerminateJumpToPosition(const Ref<Node>& seat, const SeatAction& onSeated);
    void SetInSeat(const Ref<Node>& seat, const SeatAction& onSeated);
    void LeaveCabin(float waitTime, Vec3 point, const Action<bool>& onLeft, bool goToWC);
    void ForceTerminateLeaveCabin(Vec3 point, const Action<bool>& onLeft);

    // Leaving.

    virtual void ExitMarket();
    virtual void ExitWalkingOutOfMap();
    virtual void WalkToCar();

    // Looks and feelings.

    void ForceVisual(const std::string& name);
    void RandomizeFanVisual(const std::string& rideId);
    void ForceManagerEventSpecialVisual();
    void PlayPaySound();
    void ShowPayInCheckoutFeedback(double amount);
    void Angry();
    void ShowGoToCheckoutAngry();
    void Sick();

    /// A till, or now and then a happy customer.
    static Ref<AudioClip> PickPaySound(AudioSystem& audioSystem);

    /// However many pay at once, the park's tills ring one after another.
    static void RingTill(AudioPlayer& till, const Ref<AudioClip>& sound);

protected:
    Inject<MarketSystem> _marketSystem;

private:
    void OnWalkTaskStarted();
    Action<> ArrivalAction(const Action<>& onArrived);
    void OnPathCalculated(const List<Vec3>& path, const Action<>& onArrived);
    bool TryToArriveWithoutWalking(const Action<>& onArrived);
    void OnWalkedOut();

    Routine WaitAndJump(Weak<Node> seat, SeatAction onSeated, float waitTime);
    void TakeSeat(const Ref<Node>& seat, const SeatAction& onSeated);
    Routine WaitAndLeaveCabin(float waitTime, Vec3 point, Action<bool> onLeft, bool goToWC);
    void StepOutOfCabin(Vec3 point, const Action<bool>& onLeft, bool goToWC);

    Inject<MarketGameStaticModel> StaticModel;
    Inject<AudioSystem> _audioSystem;
    Inject<IResearchesSystem> _researchesSystem;
    Inject<IAnalyticsProvider> _analyticsProvider;

    Ref<Man> _man;
    Ref<Node> _visualMan;
    Ref<PeopleParticleController> _peopleParticleController;
    Array<Ref<AudioClip>> _paySounds;
    Ref<AudioPlayer> _audio;

    Ref<PeopleModel> _model;
    RoutineHandle waitAndJumpRoutine;
    RoutineHandle _leaveCabinRoutine;
    bool IsDisposeCalculatingPath = false;
};

} // namespace game
