#pragma once

#include "game/park/visitors/walking/UnitWalkSegment.h"

namespace engine {
class PathSeeker;
}

namespace game {

class UnitWalkSystem;

/// What the owner of a walking unit is told.
class IUnitWalkEvents : public virtual Object {
public:
    /// The unit should now face this way, which may be the zero vector. Only on curves is it turned for its owner.
    virtual void OnSegmentCompleted(Vec3 newDirection) = 0;
    virtual void OnPathCompleted() = 0;
    virtual void OnPathError(const std::string& errorLog) = 0;
};

/// The segments that one unit has yet to walk, in a ring that takes memory only for the slots it comes to use.
struct UnitWalkModel {
    static constexpr int MAX_SEGMENTS = 250;

    /// One that is not in use when the walk is over.
    UnitWalkSegment Current() const;
    void Append(const UnitWalkSegment& segment);
    void Advance();
    void ResetSegments();

    bool useCurves = false;
    int CurrentReadSegment = 0;
    int CurrentWriterSegment = 0;
    List<UnitWalkSegment> Segments;
};

/// Turns a list of points into the timed segments along which the walk system moves one unit.
class UnitWalkController : public Component {
public:
    using PathCallback = Action<const List<Vec3>&>;

    static constexpr int NoHandle = -1;

    static void Describe(Type<UnitWalkController>& type);

    /// A pooled unit keeps its slot. Once curves are on, they stay on.
    void Initialize(UnitWalkSystem& unitWalkSystem, Node& visualUnit, IUnitWalkEvents& eventReceiver,
                    bool enableCurves);
    int JobHandle() const { return _myJobHandle; }

    /// Asks for a way over the walkways, in place of any earlier request. The walk does not start by itself.
    void CalculatePath(Vec3 startPoint, Vec3 endPoint, const PathCallback& callback);
    void CancelPathCalculation();

    /// During a walk the points are added behind it: call `ForceStopWalk` first for a fresh one. The unit stands at the
    /// first point until it sets off.
    void MoveWithPath(const List<Vec3>& points, float waitSeconds = 0);

    /// The walk that would begin now.
    List<UnitWalkSegment> PlanWalk(const List<Vec3>& points, float waitSeconds = 0) const;

    /// Stops where it is, and reports no arrival.
    void ForceStopWalk();

    /// Puts the unit at the end of its last path.
    void FinishInstantly(bool fireEvents);

    /// For the walk system: the current segment has ended.
    void OnSegmentCompleted();

    float speedForPath = 1; ///< Units a second, for the walks that are yet to start.

private:
    void ResetPathfinding();
    void ResolvePath(const List<Vec3>& points, float waitSeconds);
    void StartWalk();

    Ref<PathSeeker> _seeker;

    UnitWalkModel _model;
    int _myJobHandle = NoHandle;
    Weak<UnitWalkSystem> _unitWalkSystem;
    Weak<IUnitWalkEvents> _eventReceiver;
    Weak<Node> _visualUnit;
    Vec3 _lastPointInPath{};
    Vec3 _lastDirectionInPath{};
};

} // namespace game
