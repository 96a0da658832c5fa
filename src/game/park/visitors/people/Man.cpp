/*
 * Turns orders to walk, jump or change looks into work for the walk controller, the tweens and the
 * mesh. Routes from the parking controller or the market view pass through WalkOn and MoveThrough
 * to the walk controller, which reports back through OnSegmentCompleted and OnPathCompleted. One
 * finish action and one tween are kept at a time, so turning, jumping and hopping each cancel the
 * tween before them. Initialize comes first: it prepares the walk controller and fills the
 * dictionary that ForceVisual searches.
 */
#include "game/park/visitors/people/Man.h"

#include "engine/animation/ClipPlayer.h"
#include "engine/render/MeshRenderer.h"
#include "engine/tween/Tweens.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/PeopleTierService.h"
#include "game/park/visitors/walking/Paths.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"

#include <array>
#include <cmath>

namespace game {
namespace {

using IEnumerableUtils::GetRandomElement;

constexpr float TurnSeconds = 0.2f;
constexpr float JumpSeconds = 0.5f;
constexpr float JumpHeight = 1;
constexpr float HopSeconds = 0.7f; // A ride starts a little later than this.
constexpr float HopHeight = 1.6f;
constexpr std::array SideSteps{0.0f, -0.32f, 0.32f}; // Still between the ropes of a queue.
constexpr float SlowestAnimationSpeed = 0.8f;
constexpr float FastestAnimationSpeed = 1.2f;

// Degrees about the vertical axis, counted from z towards x: (0, 0, 1) gives 0 and (1, 0, 0) gives
// 90. Height plays no part.
float HeadingOf(Vec3 direction) {
    return std::atan2(direction.x, direction.z) / RadiansPerDegree;
}

} // namespace

DESCRIBE(ManMeshCollection) {
    FIELDS(_id, meshCollection);
}

DESCRIBE(Man) {
    INJECT(_unitWalkSystem, _marketSystem, _analyticsProvider, _peopleTierService, _rotatingEventsService);
    FIELDS(index, _minMovementSpeed, _maxMovementSpeed, _minSize, _maxSize, _idleClip, _walkClip, _meshFilter,
           _walkController, _visualMeshes, _visualMeshesWater, _fanVisualMeshes);
    OPTIONAL_FIELDS(_animation, _managerEventSpecialVisual);
}

void Man::Initialize() {
    if (!_unitWalkSystem) {
        _analyticsProvider->SendEvent(
            ErrorEvent("ERROR", ErrorEvent::ESeverity::Debug, "_unitWalkSystem NULL at Man::Initialize"));
        return;
    }

    parentTransform = GetNode().Parent();
    SetMovementSpeed(_maxMovementSpeed);
    _walkController->Initialize(*_unitWalkSystem, GetNode(), *this, false);
    SelectRandomAnimationSpeed();
    for (const Ref<Mesh>& mesh : _visualMeshes) {
        _meshDictionary.Set(mesh->Name(), mesh);
    }
}

// Draws a speed, finds where it lies in its range and maps that to the clip speeds. With 5 and
// 5.5, a draw of 5.25 lies halfway and gives 1. Equal bounds leave no range to measure in, so the
// clips then run at 1. The walking speed itself is not touched.
void Man::SelectRandomAnimationSpeed() {
    const float pace =
        InverseLerp(_minMovementSpeed, _maxMovementSpeed, GetRandom(_minMovementSpeed, _maxMovementSpeed));
    const float speed =
        _minMovementSpeed == _maxMovementSpeed ? 1 : Lerp(SlowestAnimationSpeed, FastestAnimationSpeed, pace);
    if (_animation) {
        _animation->SetClipSpeed(_walkClip->Name(), speed);
        _animation->SetClipSpeed(_idleClip->Name(), speed);
    }
}

void Man::Dispose() {
    StopWalking();
    CancelTweens();
    _onPathFinished = nullptr;
}

void Man::ResetToParent() {
    // The tween has to end before the parent changes: a hop moves in local space and would go on
    // pulling the figure to the origin of its new parent.
    if (parentTransform && GetNode().Parent() != parentTransform) {
        CancelTweens();
        GetNode().SetParent(parentTransform);
    }
}

bool Man::IsMoving() const {
    return _animation && _animation->Clip();
}

void Man::SetIsMoving(bool isMoving) {
    if (_animation) {
        _animation->Play(isMoving ? _walkClip : _idleClip);
    }
}

void Man::CalculatePath(Vec3 start, Vec3 end, const UnitWalkController::PathCallback& onCalculated) {
    _walkController->CalculatePath(start, end, onCalculated);
}

void Man::MoveThrough(List<Vec3> points, const Action<>& onFinished) {
    // The offset for its place in the group applies to the whole route: with index 1, (4, 0, 10)
    // becomes (4.5, 0, 9.5). The first point is then replaced by the real position, so that the
    // walk starts without a leap. A list of one point or none is passed on as it is.
    if (points.Count() >= 2) {
        for (Vec3& point : points) {
            point = CalculateRandomPointForFollower(index, point);
        }
        points.First() = GetNode().Position();
    }

    // Set before the walk starts, so that a path which ends within the last call still finds its
    // action, and its finished mark is not overwritten.
    _hasFinishedPath = false;
    SetIsMoving(true);
    _onPathFinished = onFinished;
    _walkController->ForceStopWalk();
    _walkController->MoveWithPath(points);
}

// Its own position goes in front because MoveThrough overwrites the first point. A route of A and
// B becomes position, A, B, and A is still visited.
void Man::WalkOn(const List<Vec3>& path, const Action<>& onFinished) {
    MoveThrough(Paths::Concat({{GetNode().Position()}, path}), onFinished);
}

void Man::WalkFromParkingToMarketEntry(int slot, const Action<>& onFinished) {
    WalkOn(_marketSystem->parkingController()->CreatePathFromSlotToMarket(slot), onFinished);
}

void Man::WalkFromUndergroundParkingToMarketEntry(const Action<>& onFinished) {
    WalkOn(_marketSystem->parkingController()->CreatePathToMoveFromUndergroundToMarket(), onFinished);
}

void Man::WalkToCarInParking(int slot, const Action<>& onFinished) {
    WalkOn(_marketSystem->parkingController()->CreatePathFromMarketToSlot(slot), onFinished);
}

void Man::WalkToCarInUndergroundParking(const Action<>& onFinished) {
    WalkOn(_marketSystem->parkingController()->CreatePathToMoveFromMarketToUndergroundParking(), onFinished);
}

void Man::WalkToVIPCar(const Action<>& onFinished) {
    WalkOn(_marketSystem->parkingController()->CreatePathFromMarketToVIPCar(), onFinished);
}

void Man::WalkFromBusStopToMarket(const Action<>& onFinished) {
    WalkOn(Paths::Through(_marketSystem->View()->BusOnFootEntryPath()), onFinished);
}

void Man::WalkOutOfMap(const Action<>& onFinished) {
    WalkOn(Paths::Through(_marketSystem->View()->BusOnFootExitPath()), onFinished);
}

// A pending calculation is cancelled too, since its callback could otherwise start a walk after
// the stop. The finished mark therefore means that no walk is under way, not that the figure
// arrived.
void Man::StopWalking() {
    _walkController->CancelPathCalculation();
    _walkController->ForceStopWalk();
    _hasFinishedPath = true;
    SetIsMoving(false);
}

void Man::CancelTweens() {
    _lastTween.Kill();
}

void Man::Teleport(Vec3 point, Vec3 lookDirection) {
    StopWalking();
    GetNode().SetPosition(point);
    // A zero direction has no heading, so the figure then keeps the rotation it has.
    if (!Paths::IsZero(lookDirection)) {
        CancelTweens();
        GetNode().SetRotation(LookRotation(lookDirection));
    }
}

Sequence Man::Jump(Vec3 point, Vec3 lookDirection) {
    // Without a direction nothing moves and the walk goes on, but the caller still gets a sequence
    // to build on.
    if (Paths::IsZero(lookDirection)) {
        return NewSequence();
    }

    CancelTweens();
    // The walk stops when the sequence begins to play, not when it is built. The turn is joined to
    // the jump and lasts as long, so the figure lands facing the new way.
    _lastTween = NewSequence()
                     .SetLink(*this)
                     .AppendCallback({this, &Man::StopWalking})
                     .Append(Tweens::Jump(GetNode(), point, JumpHeight, 1, JumpSeconds))
                     .Join(Tweens::Rotate(GetNode(), LookRotation(lookDirection), JumpSeconds));
    return _lastTween;
}

// The remainder repeats the three offsets: turns 0, 1, 2 and 3 give 0, -0.32, 0.32 and 0. They go
// on the mesh's node, so the points of the path stay as they are.
void Man::StepAside(int turn) {
    _meshFilter->GetNode().SetLocalPosition({SideSteps[static_cast<size_t>(turn) % SideSteps.size()], 0, 0});
}

void Man::StepIntoLine() {
    _meshFilter->GetNode().SetLocalPosition({});
}

// The start is a world position but the target is local zero, which is the seat only because the
// node already hangs there. Parent it before this call.
void Man::HopIntoSeat(Vec3 from) {
    CancelTweens();
    GetNode().SetPosition(from);
    _lastTween = Tweens::LocalJump(GetNode(), Vec3(0), HopHeight, 1, HopSeconds);
}

// The offsets are fixed along the world's axes and do not turn with the walk. Followers 1 and 2
// keep to either side, half a unit back, and 3 is a full unit back. Other numbers get the point
// itself.
Vec3 Man::CalculateRandomPointForFollower(int followerIndex, Vec3 point) {
    switch (followerIndex) {
    case 1:
        return point + Vec3(0.5f, 0, -0.5f);
    case 2:
        return point + Vec3(-0.5f, 0, -0.5f);
    case 3:
        return point + Vec3(0, 0, -1);
    default:
        return point;
    }
}

void Man::OnSegmentCompleted(Vec3 newDirection) {
    // A direction that is zero or straight up has no heading once flattened, so the figure keeps
    // facing as it did.
    if (Paths::IsZero(Paths::Flattened(newDirection))) {
        return;
    }
    CancelTweens();
    _lastTween = Tweens::Rotate(GetNode(), Vec3(0, HeadingOf(newDirection), 0), TurnSeconds);
}

// A path that failed ends here as well, through OnPathError, so whoever waits for the walk still
// hears of its end.
void Man::OnPathCompleted() {
    _hasFinishedPath = true;
    SetIsMoving(false);
    // The field is emptied before the call and the state is set before both, because the action
    // may start another walk. Clearing afterwards would wipe the new walk's action.
    std::exchange(_onPathFinished, nullptr)();
}

void Man::RandomizeVisuals() {
    const Array<Ref<Mesh>>& meshes =
        _marketSystem->Model()->currentIslandId == GlobalConstants::ISLAND_WATER ? _visualMeshesWater : _visualMeshes;
    _meshFilter->SetMesh(GetRandomElement(meshes));

    // The mesh chosen above stays if no kind is unlocked or if the kind drawn has no mesh in the
    // dictionary.
    if (IsOnEventIsland() && meshes.Count() >= 2) {
        const List<std::string> kinds = _peopleTierService->GetUnlockedPeople();
        if (!kinds.IsEmpty()) {
            ForceVisual(GetRandomElement(kinds));
        }
    }
    SelectRandomSize();
}

bool Man::IsOnEventIsland() const {
    // Whether there is an event is asked first, so that the controller is not reached for when
    // there is none.
    return _rotatingEventsService->hasEvent() &&
           _rotatingEventsService->eventController()->model->staticModel->islandID ==
               _marketSystem->Model()->currentIslandId;
}

void Man::RandomizeFanVisuals(const std::string& rideId) {
    const ManMeshCollection* looks = _fanVisualMeshes.Find(rideId);
    if (looks && !looks->meshCollection.IsEmpty()) {
        _meshFilter->SetMesh(GetRandomElement(looks->meshCollection));
    }
}

// The dictionary holds the names from _visualMeshes, so a mesh that is only in the water or fan
// lists is not found here.
void Man::ForceVisual(const std::string& name) {
    if (const Ref<Mesh> mesh = _meshDictionary.GetOr(name)) {
        _meshFilter->SetMesh(mesh);
    }
}

void Man::ForceManagerEventSpecialVisual() {
    if (_managerEventSpecialVisual) {
        _meshFilter->SetMesh(_managerEventSpecialVisual);
    }
}

// One width serves both x and z, which keeps the figure's footprint in proportion, while the
// height is drawn separately.
void Man::SelectRandomSize() {
    const float width = GetRandom(_minSize.x, _maxSize.x);
    const float height = GetRandom(_minSize.y, _maxSize.y);
    GetNode().SetLocalScale({width, height, width});
}

} // namespace game
