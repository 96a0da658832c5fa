#pragma once

#include "engine/tween/Tween.h"
#include "game/park/visitors/walking/UnitWalkController.h"

namespace engine {
class AnimationClip;
class ClipPlayer;
class Mesh;
class MeshRenderer;
} // namespace engine

namespace game {

class IAnalyticsProvider;
class MarketSystem;
class PeopleTierService;
class RotatingEventsService;

/// The looks of one token ride's fans.
struct ManMeshCollection {
    static void Describe(Type<ManMeshCollection>& type);

    const std::string& Id() const { return _id; }

    std::string _id;
    Array<Ref<Mesh>> meshCollection;
};

/// A visitor's figure: its look, its size and its walk.
class Man : public Component, public IUnitWalkEvents {
public:
    static void Describe(Type<Man>& type);

    void Initialize();
    void Dispose();

    /// Goes back under the node that it had when it was initialised, out of whatever seat it is in.
    void ResetToParent();

    // Walking. A new walk replaces the finish action of the one before it.

    float MovementSpeed() const { return _walkController->speedForPath; }
    void SetMovementSpeed(float speed) { _walkController->speedForPath = speed; }
    bool IsMoving() const;
    void SetIsMoving(bool isMoving);
    bool HasFinishedPath() const { return _hasFinishedPath; }

    void CalculatePath(Vec3 start, Vec3 end, const UnitWalkController::PathCallback& onCalculated);

    /// The first point is taken to be where it stands.
    void MoveThrough(List<Vec3> points, const Action<>& onFinished);
    void WalkFromParkingToMarketEntry(int slot, const Action<>& onFinished);
    void WalkFromUndergroundParkingToMarketEntry(const Action<>& onFinished);
    void WalkToCarInParking(int slot, const Action<>& onFinished);
    void WalkToCarInUndergroundParking(const Action<>& onFinished);
    void WalkToVIPCar(const Action<>& onFinished);
    void WalkFromBusStopToMarket(const Action<>& onFinished);
    void WalkOutOfMap(const Action<>& onFinished);

    /// Also drops a path that it is still waiting for.
    void StopWalking();
    void CancelTweens();

    void Teleport(Vec3 point, Vec3 lookDirection = {});
    Sequence Jump(Vec3 point, Vec3 lookDirection);

    /// Draws it left of, on or right of its path, by turns, so that those who walk together are not one clump.
    void StepAside(int turn);
    void StepIntoLine();

    /// Shows the way into the seat that it already hangs in, as a leap from where it stood.
    void HopIntoSeat(Vec3 from);

    /// Where a member of a group walks when its leader, who is 0, is at the point.
    static Vec3 CalculateRandomPointForFollower(int followerIndex, Vec3 point);

    void OnSegmentCompleted(Vec3 newDirection) override;
    void OnPathCompleted() override;
    void OnPathError(const std::string& errorLog) override { OnPathCompleted(); }

    // Looks. One that it does not have changes nothing.

    void RandomizeVisuals();
    void RandomizeFanVisuals(const std::string& rideId);
    void ForceVisual(const std::string& name);
    void ForceManagerEventSpecialVisual();
    void SelectRandomSize();

private:
    static float GetRandom(float min, float max) { return Random::Range(min, max); }

    void SelectRandomAnimationSpeed();
    void WalkOn(const List<Vec3>& path, const Action<>& onFinished);
    bool IsOnEventIsland() const;

    Inject<UnitWalkSystem> _unitWalkSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<PeopleTierService> _peopleTierService;
    Inject<RotatingEventsService> _rotatingEventsService;

    int index = 0; ///< Its place in a group.

    // These only vary the pace of its steps: the view sets the speed of every walk.
    float _minMovementSpeed = 5;
    float _maxMovementSpeed = 5.5f;

    // Width and height.
    Vec2 _minSize{1};
    Vec2 _maxSize{1};

    Ref<ClipPlayer> _animation;
    Ref<AnimationClip> _idleClip;
    Ref<AnimationClip> _walkClip;
    Ref<MeshRenderer> _meshFilter;
    Ref<UnitWalkController> _walkController;
    Array<Ref<Mesh>> _visualMeshes;
    Array<Ref<Mesh>> _visualMeshesWater;
    Ref<Mesh> _managerEventSpecialVisual;
    Map<std::string, ManMeshCollection> _fanVisualMeshes;

    Weak<Node> parentTransform;
    Map<std::string, Ref<Mesh>> _meshDictionary;
    bool _hasFinishedPath = true;
    Action<> _onPathFinished;
    Tween _lastTween;
};

} // namespace game
