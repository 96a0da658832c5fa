/*
 * Carries out a visitor's orders on its figure: walks, seats, exits, looks, sounds and particles.
 * Walks are handed to _man, and their end is noted in _model, whose targetReached,
 * hasArrivedToZone and walkingOut flags tell how far the visitor has come. Paths, jumps into a
 * seat and exits from a cabin may finish after the call that began them, so newer orders and
 * Dispose cancel or ignore what is still pending. Initialize has to come first, because it sets
 * the model that the other methods read.
 */
#include "game/park/visitors/people/PeopleView.h"

#include "engine/audio/AudioPlayer.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/park/generators/employees/EmployeeController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/Man.h"
#include "game/park/visitors/people/PeopleModel.h"
#include "game/park/visitors/people/PeopleParticleController.h"
#include "game/park/visitors/walking/Paths.h"

namespace game {
namespace {

constexpr float DefaultSpeed = 2.5f;
constexpr float TeleportHeight = 0.1f;

/// How long before it sits a visitor kicks up a puff of dust.
constexpr float PuffSeconds = 0.1f;

constexpr int HappyClientPercent = 6;
constexpr int PaySoundVariants = 4;

/// What the tills of the whole park share.
struct Tills {
    static constexpr double ShortestGapSeconds = 0.6;

    // Measured on the clock of Time::SinceStart(); the 0 lets the first ring through.
    double nextRing = 0;
};

} // namespace

DESCRIBE(PeopleView) {
    INJECT(_marketSystem, StaticModel, _audioSystem, _researchesSystem, _analyticsProvider);
    FIELDS(_man, _visualMan, _peopleParticleController, _paySounds, _audio);
}

// The model is stored first, because Id() reads it for StepAside.
void PeopleView::Initialize(const Ref<PeopleModel>& model) {
    _model = model;
    _man->Initialize();
    _man->RandomizeVisuals();
    _man->StepAside(Id());
    _peopleParticleController->Initialize();
    Hide();
}

// Both routines are stopped before the figure is given back, since either would otherwise go on to
// move it and call its callback.
void PeopleView::Dispose() {
    waitAndJumpRoutine.Stop();
    _leaveCabinRoutine.Stop();
    // A path requested earlier may still come back after this; OnPathCalculated then drops it.
    IsDisposeCalculatingPath = true;
    if (_man) {
        _peopleParticleController->Dispose();
        _man->Dispose();
        _man->ResetToParent(); // The cabin that it sat in may be gone before the next visitor gets this figure.
    }
}

int PeopleView::Id() const {
    return _model->id;
}

bool PeopleView::IsVIP() const {
    return _model->isVIP;
}

bool PeopleView::TargetReached() const {
    return _model->targetReached;
}

bool PeopleView::hasArrivedToZone() const {
    return _model->hasArrivedToZone;
}

int PeopleView::parkingSlotIndex() const {
    return _model->parkingSlot();
}

Ref<Node> PeopleView::VisualObject() const {
    return _visualMan;
}

Vec3 PeopleView::VisualWorldPosition() const {
    return _visualMan->Position();
}

// Compares the full positions, height included, whereas TryToArriveWithoutWalking flattens the
// difference first.
bool PeopleView::IsInTargetPosition() const {
    return Paths::IsZero(VisualWorldPosition() - _model->targetPosition);
}

float PeopleView::CalculateTotalDistance(const List<Vec3>& points) const {
    return Paths::TotalDistance(VisualWorldPosition(), points);
}

void PeopleView::SpawnPerson() {
    const Ref<ParkingController> parking = _marketSystem->parkingController();
    SpawnAt(_model->IsCarParkedUnderground() ? parking->GetUndergroundStartManPosition()
                                             : parking->GetSlotStartManPosition(parkingSlotIndex()));
}

void PeopleView::SpawnAt(Vec3 point) {
    _visualMan->SetPosition(point);
    _visualMan->SetActive(true);
}

void PeopleView::Hide() {
    _man->StopWalking();
    _visualMan->SetActive(false);
}

void PeopleView::GoToMarketSidewalk(const Action<>& onArrived) {
    OnWalkTaskStarted();
    if (_model->IsCarParkedUnderground()) {
        _man->WalkFromUndergroundParkingToMarketEntry(ArrivalAction(onArrived));
    } else {
        _man->WalkFromParkingToMarketEntry(parkingSlotIndex(), ArrivalAction(onArrived));
    }
}

void PeopleView::GoFromBusToMarket(const Action<>& onArrived) {
    OnWalkTaskStarted();
    _man->WalkFromBusStopToMarket(ArrivalAction(onArrived));
}

// The research bonus is a fraction added to the base speed, and the model's multiplier then scales
// the sum. With the default 2.5, a bonus of 0.2 and a multiplier of 1.5, the result is (2.5 + 0.5)
// * 1.5 = 4.5.
float PeopleView::MovementSpeed() const {
    const Ref<MarketConfigurationStaticModel> configuration = StaticModel->GetConfiguration();
    const float speed = configuration ? configuration->clientSpeed() : DefaultSpeed;
    const float researchBonus = _researchesSystem->GetResearchBonus(ResearchesConstants::BONUS_CLIENT_SPEED);
    return (speed + speed * researchBonus) * _model->GetBonusesSpeedMultiplier();
}

// The speed is set once as a walk task starts, so this class applies a changed bonus from the next
// task on.
void PeopleView::OnWalkTaskStarted() {
    _man->SetMovementSpeed(MovementSpeed());
}

Action<> PeopleView::ArrivalAction(const Action<>& onArrived) {
    return {this, [this, onArrived] {
                // Set before the callback, which may order the next walk: that order resets the
                // flag, and setting it afterwards would mark the new walk as finished.
                _model->targetReached = true;
                onArrived();
            }};
}

void PeopleView::MoveToTargetPosition(const Action<>& onArrived) {
    if (!_man) {
        return;
    }
    _man->StopWalking();
    // One who is close enough needs no path, and its callback runs inside this call.
    if (TryToArriveWithoutWalking(onArrived)) {
        return;
    }

    // An exception raised here goes no further: it is reported and sent to analytics, and the
    // caller is not told.
    try {
        OnWalkTaskStarted();
        // Clears what Dispose set, so that the path requested now is accepted.
        IsDisposeCalculatingPath = false;
        _man->CalculatePath(VisualWorldPosition(), _model->targetPosition,
                            {this, [this, onArrived](const List<Vec3>& path) { OnPathCalculated(path, onArrived); }});
    } catch (const std::exception& error) {
        Faults::Report("PeopleView::MoveToTargetPosition", error);
        const std::string message = "PeopleView::MoveToTargetPosition null -> NULL _man=NoNULL _model=No Exception ";
        _analyticsProvider->SendEvent(ErrorEvent("CATCH", ErrorEvent::ESeverity::Debug, message + error.what()));
    }
}

// Things may have changed while the path was being worked out, so they are checked again. The
// order matters: TryToArriveWithoutWalking writes targetReached and may call onArrived, which must
// not happen for a visitor that is disposed or already walking out.
void PeopleView::OnPathCalculated(const List<Vec3>& path, const Action<>& onArrived) {
    if (IsDisposeCalculatingPath || _model->walkingOut || TryToArriveWithoutWalking(onArrived)) {
        return;
    }
    _man->MoveThrough(path, ArrivalAction(onArrived));
}

// Writes targetReached either way, so a walk that is about to start begins with it false. The
// limit is a squared distance, 0.01 for 0.1 units: an offset of 0.06 along both ground axes gives
// 0.0072 and counts as there, while 0.08 along both gives 0.0128 and has to be walked.
bool PeopleView::TryToArriveWithoutWalking(const Action<>& onArrived) {
    const Vec3 way = Paths::Flattened(_model->targetPosition - VisualWorldPosition());
    const bool isThere = Paths::SquaredLength(way) < DISTANCE_TO_DIFFERENTIATE;
    _model->targetReached = isThere;
    if (isThere) {
        onArrived();
    }
    return isThere;
}

// Counts as an arrival for targetReached, but no callback is run. The point is raised by
// TeleportHeight before the figure is put there.
void PeopleView::TeleportToPosition(Vec3 point) {
    _man->Teleport(point + Vec3(0, TeleportHeight, 0));
    _model->targetReached = true;
}

void PeopleView::StopWalking() {
    _man->StopWalking();
}

void PeopleView::CancelPersonAnimation() {
    if (!_man) {
        Debug::LogError("_man is null on CancelPersonAnimation");
        return;
    }
    _man->CancelTweens();
}

// One jump can be pending at a time: a new one replaces it, and the replaced jump's onSeated is
// not called.
void PeopleView::JumpToPosition(const Ref<Node>& seat, const SeatAction& onSeated, float waitTime) {
    _man->StopWalking();
    waitAndJumpRoutine.Stop();
    waitAndJumpRoutine = StartRoutine(WaitAndJump(seat, onSeated, waitTime));
}

// The parameters are taken by value because the routine outlives the call that started it. The
// seat is held weakly, so it may be gone by the end of the wait; the visitor is then handled as
// one without a seat.
Routine PeopleView::WaitAndJump(Weak<Node> seat, SeatAction onSeated, float waitTime) {
    // The puff comes out of the wait and is not added to it: a waitTime of 1 gives 0.9 seconds,
    // the dust, then another 0.1.
    co_await Seconds(waitTime - PuffSeconds);
    _peopleParticleController->PlayParticle(PeopleParticleController::RESPAWN_FROM_CABIN_FX);
    co_await Seconds(PuffSeconds);

    // Read before TakeSeat moves the figure, since the hop has to start from the old place.
    const Vec3 placeInQueue = VisualWorldPosition();
    TakeSeat(seat, onSeated);
    if (seat) {
        _man->HopIntoSeat(placeInQueue);
    }
}

// Seats the visitor at once, without the hop, if its jump is still pending. After the jump has
// ended this does nothing, so onSeated does not run twice.
void PeopleView::ForceTerminateJumpToPosition(const Ref<Node>& seat, const SeatAction& onSeated) {
    if (waitAndJumpRoutine.IsRunning()) {
        waitAndJumpRoutine.Stop();
        TakeSeat(seat, onSeated);
    }
}

void PeopleView::TakeSeat(const Ref<Node>& seat, const SeatAction& onSeated) {
    // The handle is emptied before onSeated runs, so that code called from there finds no jump
    // pending.
    waitAndJumpRoutine = {};
    SetInSeat(seat, onSeated);
    if (_model->targetEmployee) {
        _model->targetEmployee->CustomerArrivedToSeat();
    }
}

// Places the figure at once, with or without a seat. Both cases set targetReached and call
// onSeated, so the callback has to accept an empty seat.
void PeopleView::SetInSeat(const Ref<Node>& seat, const SeatAction& onSeated) {
    _man->StopWalking();
    _man->CancelTweens();
    if (seat) {
        _man->StepIntoLine();
        // The parent comes first, because the local rotation and position below are relative to
        // it; zero is then the seat itself.
        _visualMan->SetParent(seat);
        _visualMan->SetLocalRotation(NoRotation);
        _visualMan->SetLocalPosition(Vec3(0));
    } else {
        // Detached from any earlier seat, and then kept far away from the park.
        _man->ResetToParent();
        _visualMan->SetPosition(VeryFarPosition);
    }
    _peopleParticleController->Dispose();
    _model->targetReached = true;
    onSeated(seat);
}

void PeopleView::LeaveCabin(float waitTime, Vec3 point, const Action<bool>& onLeft, bool goToWC) {
    if (!_man) {
        Debug::LogError("Man was null on LeaveCabin");
        return;
    }

    // One who is sent away before it has sat down must not sit down afterwards.
    waitAndJumpRoutine.Stop();
    _leaveCabinRoutine.Stop();
    _man->StopWalking();
    // Without a wait the visitor steps out inside this call, so onLeft has already run when it
    // returns.
    if (waitTime > 0) {
        _leaveCabinRoutine = StartRoutine(WaitAndLeaveCabin(waitTime, point, onLeft, goToWC));
    } else {
        StepOutOfCabin(point, onLeft, goToWC);
    }
}

Routine PeopleView::WaitAndLeaveCabin(float waitTime, Vec3 point, Action<bool> onLeft, bool goToWC) {
    co_await Seconds(waitTime);
    StepOutOfCabin(point, onLeft, goToWC);
}

// Ends the wait early and passes false for goToWC, whatever LeaveCabin had been told. If no exit
// is pending, nothing happens.
void PeopleView::ForceTerminateLeaveCabin(Vec3 point, const Action<bool>& onLeft) {
    if (_leaveCabinRoutine.IsRunning()) {
        _leaveCabinRoutine.Stop();
        StepOutOfCabin(point, onLeft, false);
    }
}

void PeopleView::StepOutOfCabin(Vec3 point, const Action<bool>& onLeft, bool goToWC) {
    _leaveCabinRoutine = {};
    if (!_man) {
        Debug::LogError("Man was null on WaitAndLeaveCabin");
        return;
    }

    // Taken off the seat before scale and position are set, so that the seat's own transform no
    // longer affects them. The position is set before onLeft, which therefore finds the visitor at
    // the exit point.
    _man->ResetToParent();
    _man->StepAside(Id());
    GetNode().SetLocalScale(Vec3(1));
    _visualMan->SetLocalScale(Vec3(1));
    _visualMan->SetPosition(point);
    _peopleParticleController->PlayParticle(PeopleParticleController::RESPAWN_FROM_CABIN_FX);
    onLeft(goToWC);
    _visualMan->SetRotation(NoRotation);
}

void PeopleView::ExitMarket() {
    CancelPersonAnimation();
    _model->hasArrivedToZone = false;
    WalkToCar();
}

void PeopleView::ExitWalkingOutOfMap() {
    CancelPersonAnimation();
    _model->hasArrivedToZone = false;
    // From here on OnPathCalculated ignores any path that comes back late, so it can't turn the
    // visitor around.
    _model->walkingOut = true;
    OnWalkTaskStarted();
    _man->WalkOutOfMap({this, &PeopleView::OnWalkedOut});
}

void PeopleView::WalkToCar() {
    _model->walkingOut = true;
    OnWalkTaskStarted();

    const Action<> onArrived(this, &PeopleView::OnWalkedOut);
    // Parking underground is checked before VIP, so a VIP whose car is there takes the underground
    // way.
    if (_model->IsCarParkedUnderground()) {
        _man->WalkToCarInUndergroundParking(onArrived);
    } else if (IsVIP()) {
        _man->WalkToVIPCar(onArrived);
    } else {
        _man->WalkToCarInParking(parkingSlotIndex(), onArrived);
    }
}

// Leaving has no callback for the caller; its end shows in these two flags, of which
// hasArrivedToZone was cleared when the exit began.
void PeopleView::OnWalkedOut() {
    Hide();
    _model->hasArrivedToZone = true;
    _model->targetReached = true;
}

void PeopleView::ForceVisual(const std::string& name) {
    _man->ForceVisual(name);
}

void PeopleView::RandomizeFanVisual(const std::string& rideId) {
    _man->RandomizeFanVisuals(rideId);
}

void PeopleView::ForceManagerEventSpecialVisual() {
    _man->ForceManagerEventSpecialVisual();
}

Ref<AudioClip> PeopleView::PickPaySound(AudioSystem& audioSystem) {
    // A draw of 5 picks the happy client and a draw of 6 the cash register; the variant is then
    // appended, as in "cash_register_3".
    const std::string kind = Random::Range(0, 100) < HappyClientPercent ? "happy_client_" : "cash_register_";
    const int variant = Random::Range(1, PaySoundVariants + 1);
    return audioSystem.FindClip(kind + std::to_string(variant), AudioSystem::eCategory::Ambient);
}

// The gap is shared through PerRun by all visitors, and a ring that comes too soon is dropped, not
// put off. A ring at 10.0 seconds sets nextRing to 10.6, so a call at 10.3 stays silent and leaves
// that time unchanged.
void PeopleView::RingTill(AudioPlayer& till, const Ref<AudioClip>& sound) {
    if (double& nextRing = PerRun<Tills>().nextRing; Time::SinceStart() >= nextRing) {
        nextRing = Time::SinceStart() + Tills::ShortestGapSeconds;
        till.PlayOneShot(sound);
    }
}

void PeopleView::PlayPaySound() {
    const Ref<AudioClip> clip = PickPaySound(*_audioSystem);
    if (!clip) {
        Debug::LogError("Clip is null on PlayPaySound");
        return;
    }
    RingTill(*_audio, clip);
    // Shown even when RingTill kept silent, so the payment can still be seen.
    _peopleParticleController->PlayParticle(PeopleParticleController::PAY_FX);
}

void PeopleView::ShowPayInCheckoutFeedback(double amount) {
    RingTill(*_audio, IEnumerableUtils::GetRandomElement(_paySounds));
    _peopleParticleController->PlayParticle(PeopleParticleController::PAY_FX);
}

void PeopleView::Angry() {
    _peopleParticleController->PlayParticle(PeopleParticleController::ANGRY_FX);
}

void PeopleView::ShowGoToCheckoutAngry() {
    _peopleParticleController->PlayParticle(PeopleParticleController::ANGRY_OF_WAITING_FX);
}

void PeopleView::Sick() {
    _peopleParticleController->PlayParticle(PeopleParticleController::SICK_FX);
}

} // namespace game
