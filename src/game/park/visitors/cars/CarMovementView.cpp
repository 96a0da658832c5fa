/*
 * Moves one car through the car park by phases. A drive plans a walk, asks CarTraffic how long to
 * wait, records the new phase and hands the path to the walk controller. Arrival comes back
 * through OnPathCompleted, which runs the stored callback; that settles the final phase or starts
 * a parking animation, whose end is reported by the animator binder. The planned swing into or out
 * of a bay serves the traffic alone, while the animation makes the visible turn. Initialize must
 * come first, since phase, slot and queue place live in the shared CarModel.
 */
#include "game/park/visitors/cars/CarMovementView.h"

#include "engine/animation/Animator.h"
#include "engine/render/MeshRenderer.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarAnimatorBinder.h"
#include "game/park/visitors/cars/CarTraffic.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/parking/ParkingVisualModel.h"
#include "game/park/visitors/walking/Paths.h"
#include "game/park/visitors/walking/SplineMovable.h"
#include "game/park/visitors/walking/UnitWalkSystem.h"

#include <span>

namespace game {
namespace {

// The animator's parameters.
constexpr const char* ParkDirection = "ParkDirection";
constexpr const char* ParkInTrigger = "ParkIn";
constexpr const char* ParkOutTrigger = "ParkOut";
constexpr const char* ParkedInVIP = "ParkedInVIP";

constexpr float EndOfClip = 1;

/// One moment of a swing into a bay or out of it. Distances are from the bay's `InPoint`.
struct SwingMoment {
    // Counted from the start of the swing, so it must not decrease within one, or AddSwing would
    // make a segment of negative length.
    float seconds;
    float across; ///< As a share of the way to the parked car.
    float along;  ///< Up the aisle.
};

// What the animator "Car" does, in outline. At the end of the first, the others have noticed that the car has parked.
constexpr std::array SwingIn{SwingMoment{0.18f, 0.15f, 0.8f}, SwingMoment{0.52f, 0.85f, 1.2f},
                             SwingMoment{0.7f, 1, 1.2f}, SwingMoment{1, 1, 1.2f}};
// Ends back at the bay's InPoint after 1.3 seconds, which is when LeaveParking lets the planned
// exit path begin.
constexpr std::array SwingOut{SwingMoment{0.22f, 0.85f, 1.2f}, SwingMoment{0.68f, 0.15f, 1.65f},
                              SwingMoment{0.9f, 0, 2}, SwingMoment{1.1f, 0, 1.5f}, SwingMoment{1.3f, 0, 0}};

void AddSwing(List<UnitWalkSegment>& way, const ParkingSlot& slot, std::span<const SwingMoment> swing) {
    const double start = way.Last().EndTime;
    for (const SwingMoment& moment : swing) {
        const float across = (slot.ParkedPoint().x - slot.InPoint().x) * moment.across;
        const UnitWalkSegment& last = way.Last();
        way.Add(UnitWalkSegment::Straight(last.EndTime, last.End, slot.InPoint() + Vec3(across, 0, moment.along),
                                          start + moment.seconds - last.EndTime));
    }
}

} // namespace

DESCRIBE(CarMovementView) {
    INJECT(marketSystem, unitWalkSystem, traffic);
    FIELDS(movable, animatorBinder, bodyMeshFilter, wheelsMeshFilter, unitWalkController, visuals);
}

void CarMovementView::Initialize(CarView& owner, const Ref<CarModel>& carModel) {
    model = carModel;
    model->Owner = owner;
    model->UsedSlot = nullptr;
    model->QueueSlotIndex = NO_QUEUE_SLOT_INDEX;
    unitWalkController->Initialize(*unitWalkSystem, movable->GetNode(), *this, true);
    animatorBinder->OnClicked = Action<>(this, &CarMovementView::OnClickedEvent).Weakly();
}

// The animator returns to its start and the car leaves the traffic, so that nothing of this car
// remains when the view is given another model.
void CarMovementView::Dispose() {
    animatorBinder->Animator->Rebind();
    FinishCurrentTravelInstantly();
}

void CarMovementView::RandomizeVisuals() {
    SetVisuals(IEnumerableUtils::GetRandomElement(visuals));
}

void CarMovementView::SetVisuals(const VisualSetup& setup) {
    bodyMeshFilter->SetMesh(setup.Body);
    wheelsMeshFilter->SetMesh(setup.Wheels);
}

Ref<CarView> CarMovementView::Owner() const {
    return model->Owner;
}

bool CarMovementView::IsWaitingToEnterParking() const {
    return TravelPhase() == Phase::TravelingToParkingQueue || TravelPhase() == Phase::WaitingOnParkingQueue;
}

Vec3 CarMovementView::VisualWorldPoint() const {
    return animatorBinder->Animator->GetNode().Position();
}

ParkingController& CarMovementView::Parking() const {
    return *marketSystem->parkingController();
}

// Must be called while the model still holds the old phase, since that tells whether the car
// blocks others while it waits: a queued or parked car does, one in phase None or underground does
// not. An empty way gives 0 and is kept from Enter, which reads its first segment.
float CarMovementView::WaitFor(const List<UnitWalkSegment>& way, bool staysInTheWay) {
    // Those who arrive wait in the tunnel, and those underground in the garage.
    const bool waitsInTheWay = TravelPhase() != Phase::None && !IsUnderGround();
    return way.IsEmpty() ? 0 : traffic->Enter(model->id, way, {waitsInTheWay, staysInTheWay});
}

void CarMovementView::Drive(Phase phase, const List<Vec3>& path, const Action<>& onArrived) {
    // A car bound for the queue goes on blocking its place after arrival; after other drives it
    // stops counting when its way ends.
    const bool staysInTheWay = phase == Phase::TravelingToParkingQueue;
    // WaitFor runs as an argument, so it sees the old phase before DriveAfter overwrites it.
    DriveAfter(WaitFor(unitWalkController->PlanWalk(path), staysInTheWay), phase, path, onArrived);
}

// Starts a drive whose wait is already known, without asking the traffic. The callback is stored
// before the walk begins, so that even an arrival reported at once finds it.
void CarMovementView::DriveAfter(float waitSeconds, Phase phase, const List<Vec3>& path, const Action<>& onArrived) {
    model->TravelPhase = phase;
    onCompletePathFunction = onArrived.Weakly();
    CancelTravel();
    unitWalkController->MoveWithPath(path, waitSeconds);
}

void CarMovementView::Drive(Phase phase, const List<Vec3>& path, Phase phaseAtEnd, const Action<>& onFinished) {
    const auto finish = [this, phaseAtEnd, onFinished = onFinished.Weakly()] {
        // Set before the callback, which may read the phase or start another drive whose phase
        // must not be overwritten.
        model->TravelPhase = phaseAtEnd;
        onFinished();
    };
    Drive(phase, path, {this, finish});
}

void CarMovementView::OnSegmentCompleted(Vec3 newDirection) {
    // A zero direction gives nothing to look along, so the car keeps its heading.
    if (!Paths::IsZero(newDirection)) {
        movable->GetNode().SetRotation(LookRotation(newDirection));
    }
}

void CarMovementView::OnPathCompleted() {
    // The callback is taken out before it runs, since it may start a drive that stores its own;
    // clearing afterwards would lose that one. Path errors end here too, so a failed path still
    // completes the drive.
    std::exchange(onCompletePathFunction, nullptr)();
}

void CarMovementView::GoToParkingSlot(ParkingSlot& slot, const Action<>& onFinished) {
    DriveToSlot(slot, Parking().CreatePathToEnterParkingSlot(slot), onFinished);
}

void CarMovementView::GoToParkingSlotFromQueue(ParkingSlot& slot, int queueIndex, const Action<>& onFinished) {
    // This clears the model's index, but queueIndex is a copy and still names the place where the
    // path starts.
    LeaveQueue();
    DriveToSlot(slot, Parking().CreatePathToEnterParkingSlotFromQueue(slot, queueIndex), onFinished);
}

// Only the planned way gets the swing; the walk receives the bare path, and ParkIn plays the turn
// on arrival. The traffic thus counts the car until it is inside its bay.
void CarMovementView::DriveToSlot(ParkingSlot& slot, const List<Vec3>& path, const Action<>& onFinished) {
    TakeSlot(slot);
    OnGoToParkingFinished = onFinished.Weakly();
    List<UnitWalkSegment> way = unitWalkController->PlanWalk(path);
    if (!way.IsEmpty()) {
        AddSwing(way, slot, SwingIn);
    }
    DriveAfter(WaitFor(way), Phase::TravelingToParking, path, {this, &CarMovementView::ParkIn});
}

void CarMovementView::TakeSlot(ParkingSlot& slot) {
    model->UsedSlot = slot;
    model->QueueSlotIndex = NO_QUEUE_SLOT_INDEX;
    Parking().OnCarStarstGoingToSurfaceSlot(*model);
}

void CarMovementView::LeaveQueue() {
    Parking().FreeQueueSlot(std::exchange(model->QueueSlotIndex, NO_QUEUE_SLOT_INDEX));
}

void CarMovementView::GoToParkingQueueSlot(int queueSlotIndex, const Action<>& onFinished) {
    model->QueueSlotIndex = queueSlotIndex;
    Parking().UseQueueSlot(queueSlotIndex, *this);
    Drive(Phase::TravelingToParkingQueue, Parking().CreatePathToQueueSlot(queueSlotIndex), Phase::WaitingOnParkingQueue,
          onFinished);
}

// Moves up only to a lower index: from 3, a next of 2 is taken if it is available, while 3, 4 or a
// negative answer leaves the car where it is.
bool CarMovementView::TryAdvanceInQueue(const Action<>& onFinished) {
    ParkingController& parking = Parking();
    const int current = model->QueueSlotIndex;
    const int next = parking.GetNextAvailableQueueSlotIndex(current);
    if (next < 0 || next >= current || !parking.IsQueueSlotAvailable(next)) {
        onFinished();
        return false;
    }

    model->QueueSlotIndex = next;
    // The new place is claimed before the old one is freed, so the car holds a place throughout.
    parking.UseQueueSlot(next, *this);
    parking.FreeQueueSlot(current);
    Drive(Phase::TravelingToParkingQueue, parking.CreatePathToMoveInQueue(current, next), Phase::WaitingOnParkingQueue,
          onFinished);
    return true;
}

void CarMovementView::GoToUndergroundParking(const Action<>& onFinished) {
    DriveUnderground(Parking().CreatePathToEnterUndergroundParking(), onFinished);
}

void CarMovementView::GoToUndergroundParkingFromQueue(int queueSlotIndex, const Action<>& onFinished) {
    LeaveQueue();
    DriveUnderground(Parking().CreatePathToEnterUndergroundParkingFromQueue(queueSlotIndex), onFinished);
}

void CarMovementView::DriveUnderground(const List<Vec3>& path, const Action<>& onFinished) {
    OnGoToUndergroundParkingFinished = onFinished.Weakly();
    Drive(Phase::TravelingToUndergroundParking, path, {this, &CarMovementView::OnUndergroundSlotReached});
}

// Ends both the drive and the instant placement. The model's underground index must be chosen
// before, since it tells the controller which place has been reached.
void CarMovementView::OnUndergroundSlotReached() {
    model->TravelPhase = Phase::ParkedUnderground;
    Parking().OnCarEntersUndergroundParking(model->undergroundParkingSlotIndex);
    OnGoToUndergroundParkingFinished();
}

void CarMovementView::DriveBy(const Action<>& onFinished) {
    model->UsedSlot = nullptr;
    model->QueueSlotIndex = NO_QUEUE_SLOT_INDEX;
    Drive(Phase::DrivingBy, Parking().CreatePathToDriveBy(), Phase::None, onFinished);
}

// Compares x alone: a car at x 4 beside a bay at x 7 gives -1. A car level with the parked point,
// or exactly on it, passes neither comparison and gives 0.
float CarMovementView::SideOf(const ParkingSlot& slot) const {
    const float away = Normalized(movable->GetNode().Position() - slot.ParkedPoint()).x;
    return away > 0 ? 1 : away < 0 ? -1 : 0;
}

// Keeps the model and the animator in step; ParkOut later reads the side back from the model.
void CarMovementView::FaceSide(bool isRight) {
    model->IsParkedFacingRight = isRight;
    model->IsParkedFacingLeft = !isRight;
    animatorBinder->Animator->SetFloat(ParkDirection, isRight ? 1 : -1);
}

void CarMovementView::ParkIn() {
    model->TravelPhase = Phase::ParkingIn;
    animatorBinder->OnParkInFinished = Action<>(this, &CarMovementView::OnParkInFinished).Weakly();
    FaceSide(SideOf(*model->UsedSlot) > 0);
    animatorBinder->Animator->SetTrigger(ParkInTrigger);
}

void CarMovementView::OnParkInFinished() {
    // The end may be reported twice, by ParkInstantly and then by the animation. The second finds
    // the car parked and must not call back again.
    if (IsParked()) {
        return;
    }
    model->TravelPhase = Phase::Parked;
    OnGoToParkingFinished();
}

// Plans the swing and the exit path as one way, so that the car does all its waiting inside the
// bay. The phase is ParkingOut from the start of that wait, and FinishCurrentTravelInstantly can
// still cancel it through _departure.
void CarMovementView::LeaveParking(const Action<>& onFinished) {
    OnLeaveParkingFinished = onFinished.Weakly();

    const ParkingSlot& slot = *model->UsedSlot;
    const double now = unitWalkSystem->CurrentTime();
    // A segment of no length, there to give AddSwing an end to continue from.
    List<UnitWalkSegment> way{UnitWalkSegment::Straight(now, slot.ParkedPoint(), slot.ParkedPoint(), 0)};
    AddSwing(way, slot, SwingOut);
    const auto seconds = static_cast<float>(way.Last().EndTime - now);
    way.AddRange(unitWalkController->PlanWalk(Parking().CreatePathToExitParkingFromSlot(model->UsedSlot), seconds));
    const float waitSeconds = WaitFor(way);

    model->TravelPhase = Phase::ParkingOut;
    Parking().OnCarStartsParkingOutOfSurfaceSlot(*model);
    _departure = NewSequence()
                     .SetId("Gameplay")
                     .SetLink(*this)
                     .AppendInterval(waitSeconds)
                     .AppendCallback({this, &CarMovementView::ParkOut});
}

void CarMovementView::ParkOut() {
    // A car that was put in its bay at once may yet hear the end of its park-in, which must not park it again.
    animatorBinder->OnParkInFinished = nullptr;
    animatorBinder->OnParkOutFinished = Action<>(this, &CarMovementView::OnParkOutFinished).Weakly();
    // ParkInstantly may have left the direction at 0, so the side comes from the model again.
    animatorBinder->Animator->SetFloat(ParkDirection, model->IsParkedFacingRight ? 1 : -1);
    animatorBinder->Animator->SetTrigger(ParkOutTrigger);
}

void CarMovementView::OnParkOutFinished() {
    const auto finish = [this] {
        model->TravelPhase = Phase::None;
        OnLeaveParkingFinished();
    };
    // The wait is 0 because LeaveParking has already entered this path with the traffic and waited
    // for it.
    DriveAfter(0, Phase::TravelingOutOfParking, Parking().CreatePathToExitParkingFromSlot(model->UsedSlot),
               {this, finish});
}

void CarMovementView::LeaveParkingFromUndergroundParking(const Action<>& onFinished) {
    // The phase stays ParkedUnderground until Drive has asked the traffic, so the car waits out of
    // the others' way.
    Parking().OnCarLeavesUndergroundParking(model->undergroundParkingSlotIndex);
    Drive(Phase::TravelingOutOfParking, Parking().CreatePathToExitUndergroundParking(), Phase::None, onFinished);
}

void CarMovementView::GoToVipParkingSlot(const Action<>& onFinished) {
    OnGoToVipSlotFinishedAction = onFinished.Weakly();
    Drive(Phase::TravelingToVipSlot, Parking().CreatePathToVipParkingSlot(), {this, &CarMovementView::ParkInVipSlot});
}

// The VIP pose hangs on a bool instead of a trigger, so it holds until ParkOutVipSlot clears it.
void CarMovementView::ParkInVipSlot() {
    model->TravelPhase = Phase::ParkingIn;
    animatorBinder->OnParkInFinished = Action<>(this, &CarMovementView::OnParkInVipFinished).Weakly();
    animatorBinder->Animator->SetBool(ParkedInVIP, true);
}

void CarMovementView::LeaveParkingFromVipSlot(const Action<>& onFinished) {
    OnLeaveParkingFromVipSlotAction = onFinished.Weakly();
    ParkOutVipSlot();
}

void CarMovementView::ParkOutVipSlot() {
    model->TravelPhase = Phase::ParkingOut;
    animatorBinder->OnParkOutFinished = Action<>(this, &CarMovementView::OnParkOutVipFinished).Weakly();
    animatorBinder->Animator->SetBool(ParkedInVIP, false);
}

void CarMovementView::OnParkOutVipFinished() {
    Drive(Phase::TravelingOutOfParking, Parking().CreatePathToLeaveVipParkingSlot(), Phase::None,
          OnLeaveParkingFromVipSlotAction);
}

// Needs a path already handed to the walk, because the car jumps to its last node. SideOf comes
// after that jump, since it reads the car's position.
void CarMovementView::ParkInstantly(ParkingSlot& slot) {
    TakeSlot(slot);
    // Otherwise the trip would go on blocking the aisle for a car already in its bay.
    traffic->Leave(model->id);
    movable->TeleportToLastPathNode();
    unitWalkController->FinishInstantly(false);

    Animator& animator = *animatorBinder->Animator;
    const float side = SideOf(slot);
    // A trigger still pending could play the swing again after the jump to its end.
    animator.ResetTrigger(ParkInTrigger);
    if (side == 0) {
        animator.SetFloat(ParkDirection, 0);
        animator.Play("", EndOfClip);
    } else {
        FaceSide(side > 0);
        animator.Play(side > 0 ? PARK_IN_RIGHT_ANIMATION_STATE : PARK_IN_LEFT_ANIMATION_STATE, EndOfClip);
    }
    OnParkInFinished();
}

// The drive is started only to give ParkInstantly a path to finish. It keeps the current phase, so
// a car that is Parked stays so and OnParkInFinished reports no second arrival.
void CarMovementView::PlaceParkedInSlot(ParkingSlot& slot) {
    DriveAfter(0, TravelPhase(), Parking().CreatePathToEnterParkingSlot(slot), {});
    ParkInstantly(slot);
}

void CarMovementView::PlaceWaitingInQueue(int queueSlotIndex) {
    FinishCurrentTravelInstantly();
    model->QueueSlotIndex = queueSlotIndex;
    Teleport(Parking().GetQueueSlot(queueSlotIndex)->Position());
    Parking().UseQueueSlot(queueSlotIndex, *this);
    // Comes last, since FinishCurrentTravelInstantly has reset the phase to None.
    model->TravelPhase = Phase::WaitingOnParkingQueue;
}

void CarMovementView::ParkUndergroundInstantly() {
    model->UsedSlot = nullptr;
    model->QueueSlotIndex = NO_QUEUE_SLOT_INDEX;
    FinishCurrentTravelInstantly();
    OnUndergroundSlotReached();
}

void CarMovementView::ParkInVipSlotInstantly() {
    animatorBinder->Animator->Play(PARKED_IN_VIP_ANIATION_STATE, EndOfClip);
    animatorBinder->Animator->SetBool(ParkedInVIP, true);
    OnParkInFinished();
    // Must follow OnParkInFinished, which sets Parked.
    model->TravelPhase = Phase::ParkedInVipSlot;
}

void CarMovementView::PlaceOutsideParking() {
    Teleport(Parking().ParkingExitFinalPoint());
}

// Stops the walk first, lest it carry the car off again. Phase and traffic stay as they are.
void CarMovementView::Teleport(Vec3 position) {
    CancelTravel();
    movable->GetNode().SetPosition(position);
}

// Stops a departure still waiting in its bay as well as a walk. Callers that want a phase other
// than None must set it afterwards.
void CarMovementView::FinishCurrentTravelInstantly() {
    _departure.Kill();
    traffic->Leave(model->id);
    model->TravelPhase = Phase::None;
    unitWalkController->FinishInstantly(false);
}

} // namespace game
