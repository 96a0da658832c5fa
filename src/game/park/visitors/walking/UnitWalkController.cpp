/*
 * Plans a walk as timed segments, keeps them in a ring and hands them one at a time to the walk
 * system. `MoveWithPath` plans, appends and starts; from then on the system calls
 * `OnSegmentCompleted` at the end of each segment, which passes on the next one or ends the walk.
 * The owner hears of each new direction and of the arrival. `Initialize` has to come first, since
 * planning and starting both go through the walk system.
 */
#include "game/park/visitors/walking/UnitWalkController.h"

#include "engine/navigation/PathSeeker.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/visitors/walking/Paths.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"

namespace game {
namespace {

constexpr float AngleToSetAsCurveDegrees = 5;

/// How far before a corner a curve begins, and how far after it it ends.
constexpr float CurveTurnDistance = 1.4f;

} // namespace

UnitWalkSegment UnitWalkModel::Current() const {
    return Segments.HasIndex(CurrentReadSegment) ? Segments[CurrentReadSegment] : UnitWalkSegment();
}

void UnitWalkModel::Append(const UnitWalkSegment& segment) {
    // The list grows by one slot at a time until the ring has gone round once; after that, slots
    // are written over.
    if (!Segments.HasIndex(CurrentWriterSegment)) {
        Segments.Resize(CurrentWriterSegment + 1);
    }
    Segments[CurrentWriterSegment] = segment;
    CurrentWriterSegment = (CurrentWriterSegment + 1) % MAX_SEGMENTS;
    // After slot 249 the writer returns to 0. The indices meet here when a 250th segment is still
    // unread, so 249 is the most that can wait without an error.
    if (CurrentWriterSegment == CurrentReadSegment) {
        Debug::LogError("A walk has more segments than its unit can hold");
    }
}

void UnitWalkModel::Advance() {
    if (Segments.HasIndex(CurrentReadSegment)) {
        // A cleared slot is what ends the walk: `Current` then finds nothing in use there.
        // Otherwise the reader would walk old segments again on its next round.
        Segments[CurrentReadSegment] = {};
    }
    CurrentReadSegment = (CurrentReadSegment + 1) % MAX_SEGMENTS;
}

void UnitWalkModel::ResetSegments() {
    Segments.Clear();
    CurrentReadSegment = CurrentWriterSegment = 0;
}

DESCRIBE(UnitWalkController) {
    FIELDS(speedForPath);
    OPTIONAL_FIELDS(_seeker);
}

void UnitWalkController::Initialize(UnitWalkSystem& unitWalkSystem, Node& visualUnit, IUnitWalkEvents& eventReceiver,
                                    bool enableCurves) {
    _unitWalkSystem = unitWalkSystem;
    _visualUnit = visualUnit;
    _eventReceiver = eventReceiver;
    // The handle has to exist before the reset below, which writes to the slot that it names.
    if (_myJobHandle == NoHandle) {
        _myJobHandle = unitWalkSystem.AddNewUnit(visualUnit);
    }
    ResetPathfinding();
    _model.useCurves |= enableCurves;
}

void UnitWalkController::ResetPathfinding() {
    CancelPathCalculation();
    ForceStopWalk();
}

void UnitWalkController::CalculatePath(Vec3 startPoint, Vec3 endPoint, const PathCallback& callback) {
    _seeker->RequestPath(startPoint, endPoint, callback);
}

void UnitWalkController::CancelPathCalculation() {
    if (_seeker) {
        _seeker->CancelRequest();
    }
}

void UnitWalkController::MoveWithPath(const List<Vec3>& points, float waitSeconds) {
    CancelPathCalculation();
    ResolvePath(points, waitSeconds);
    StartWalk();
}

void UnitWalkController::ResolvePath(const List<Vec3>& points, float waitSeconds) {
    // Nothing is appended, but `MoveWithPath` still starts the walk. An idle unit then gets an
    // unused segment, and the next event pass that finds the clock above 0 reports the path as
    // completed.
    if (points.Count() < 2) {
        return;
    }
    GetNode().SetPosition(points.First());
    for (const UnitWalkSegment& segment : PlanWalk(points, waitSeconds)) {
        _model.Append(segment);
    }
    _lastPointInPath = points.Last();
    _lastDirectionInPath = Normalized(points.Last() - points[points.Count() - 2]);
}

List<UnitWalkSegment> UnitWalkController::PlanWalk(const List<Vec3>& points, float waitSeconds) const {
    List<UnitWalkSegment> walk;
    if (points.Count() < 2) {
        return walk;
    }
    // The wait only moves the start time. Until then the segment answers its start point, so the
    // unit stands still.
    double time = _unitWalkSystem->CurrentTime() + waitSeconds;
    Vec3 cursor = points.First();
    const auto goTo = [&](Vec3 next) -> UnitWalkSegment& {
        // At speed 2, a distance of 6 takes 3 seconds. Each segment starts at the time and place
        // where the last one ended.
        const double duration = glm::distance(cursor, next) / speedForPath;
        UnitWalkSegment& segment = walk.Add(UnitWalkSegment::Straight(time, cursor, next, duration));
        time = segment.EndTime;
        cursor = next;
        return segment;
    };

    for (int index = 1; index < points.Count(); ++index) {
        const Vec3 corner = points[index];
        const Vec3 wayIn = corner - cursor;
        const Vec3 wayOut = points.HasIndex(index + 1) ? points[index + 1] - corner : Vec3(0);
        // The points (0,0,0), (10,0,0), (10,0,10) give three segments: straight to x = 8.6, a
        // curve to z = 1.4, then straight to the end. The last point has a zero way out, so it is
        // never curved.
        if (_model.useCurves && Paths::AngleBetween(wayIn, wayOut) > AngleToSetAsCurveDegrees) {
            goTo(corner - Normalized(wayIn) * CurveTurnDistance);
            UnitWalkSegment& curve = goTo(corner + Normalized(wayOut) * CurveTurnDistance);
            curve.isCurve = true;
            curve.curvePivotPoint = corner;
        } else {
            goTo(corner);
        }
    }
    return walk;
}

void UnitWalkController::StartWalk() {
    const UnitWalkSegment segment = _model.Current();
    _unitWalkSystem->SetSegment(_myJobHandle, segment);
    _unitWalkSystem->AddUnitActive(*this);
    _eventReceiver->OnSegmentCompleted(segment.Direction);
}

void UnitWalkController::OnSegmentCompleted() {
    _model.Advance();
    const UnitWalkSegment segment = _model.Current();

    // The slot is written before the owner is told, who may start the next walk at once.
    if (segment.inUse) {
        _unitWalkSystem->SetSegment(_myJobHandle, segment);
    } else {
        // The segment is a local copy, so clearing the ring leaves the checks below as they were.
        ForceStopWalk();
    }

    if (!_eventReceiver) {
        Debug::LogError("A walking unit has no owner to tell of its progress");
    } else if (segment.inUse) {
        _eventReceiver->OnSegmentCompleted(segment.Direction);
    } else {
        _eventReceiver->OnPathCompleted();
    }
}

void UnitWalkController::ForceStopWalk() {
    _model.ResetSegments();
    if (_unitWalkSystem) {
        _unitWalkSystem->RemoveUnitActive(*this);
        // The job skips an unused segment, so the unit stays where it was last placed.
        _unitWalkSystem->SetSegment(_myJobHandle, {});
    }
}

void UnitWalkController::FinishInstantly(bool fireEvents) {
    _visualUnit->SetPosition(_lastPointInPath);
    // Without the stop, the next job would put the unit back on its old segment.
    ForceStopWalk();
    if (!_eventReceiver) {
        Debug::LogError("A walking unit has no owner to tell of its arrival");
        return;
    }

    // The final direction is reported even when `fireEvents` is false; the flag only holds back
    // the arrival.
    _eventReceiver->OnSegmentCompleted(_lastDirectionInPath);
    if (fireEvents) {
        _eventReceiver->OnPathCompleted();
    }
}

} // namespace game
