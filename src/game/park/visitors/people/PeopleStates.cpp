/*
 * Gives each status of a visitor its behaviour through Enter, Tick and Exit. Attach must supply
 * the market, model and view before Enter, because the states use them unchecked. A walk starts
 * with a target in the model, the view moves the figure, and the model's arrival flags tell Tick
 * when to act. The states then report to the market, an employee, a toilet or the people system,
 * which decide what comes next.
 */
#include "game/park/visitors/people/PeopleStates.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/employees/EmployeeController.h"
#include "game/park/generators/toilets/WCController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/checkouts/CheckoutController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/people/PeopleView.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {
namespace {

constexpr float ShortestSlowWalkSeconds = 1;

} // namespace

void PeopleStateBase::Attach(const Ref<MarketSystem>& marketSystem, const Ref<PeopleModel>& model,
                             const Ref<PeopleView>& view) {
    _marketSystem = marketSystem;
    _model = model;
    _view = view;
}

void PeopleStateBase::WalkTo(Vec3 position) {
    _model->targetPosition = position;
    _view->MoveToTargetPosition();
}

void PeopleStateWaiting::Enter() {
    waitingTime = 0;
    // The limit is fixed on entry, so later changes to the extra time don't affect this stay.
    _patience = MaxWaitingTime();
    WalkTo(_marketSystem->GetRandomWaitingPosition());
}

void PeopleStateWaiting::Tick(float deltaTime) {
    waitingTime += deltaTime;
    // Patience is checked before arrival, so a visitor whose time is up isn't sent on another
    // stroll.
    if (waitingTime > _patience) {
        GiveUp();
    } else if (_model->targetReached) {
        WalkTo(_marketSystem->GetRandomWaitingPosition());
    }
}

void PeopleStateWaiting::Exit() {
    // The extra time is used up by one stay and must not lengthen the next.
    _model->extraTimeForNextWaitInZone = 0;
    _view->CancelPersonAnimation();
}

float PeopleStateWaiting::MaxWaitingTime() const {
    // A base of 30 seconds with 10 extra allows 40.
    return MarketConfigurationStaticModel::Tuning().maxTimeInWaitingZone + _model->extraTimeForNextWaitInZone;
}

void PeopleStateWaiting::GiveUp() {
    _marketSystem->ForceExitWaitingZone(_model->id);
}

float PeopleStateWaitingWC::MaxWaitingTime() const {
    // The extra time isn't added here, as it belongs to the wait for rides.
    return MarketConfigurationStaticModel::Tuning().maxTimeInWaitingWCZone;
}

void PeopleStateWaitingWC::GiveUp() {
    _marketSystem->ForceExitWaitingWCZone(_model->id);
}

void PeopleStateWalking::Enter() {
    informedZone = false;
    _view->MoveToTargetPosition();
}

void PeopleStateWalking::Tick(float deltaTime) {
    if (!informedZone && _model->targetReached) {
        Inform();
    }
}

void PeopleStateWalking::Inform() {
    // Set before the call, because OnArrived may lead to another Enter, whose reset of the flag
    // would otherwise be overwritten.
    informedZone = true;
    OnArrived();
}

// Leaves out the base Enter, which would start a walk. Clearing targetReached keeps the arrival at
// the office from counting again here.
void PeopleStateBuyingTickets::Enter() {
    informedZone = false;
    _model->targetReached = false;
    _view->StopWalking();
}

void PeopleStateWayToEmployee::Enter() {
    // A visitor already in place reports at once. Inform also sets the flag, so Tick doesn't
    // report a second time.
    if (_view->IsInTargetPosition()) {
        Inform();
    } else {
        PeopleStateWalking::Enter();
    }
}

void PeopleStateWayToEmployee::OnArrived() {
    // The target must be set, and still exist, when the visitor arrives.
    _model->targetEmployee->CustomerArrived();
}

void PeopleStateWayToWc::OnArrived() {
    _model->targetWc->CustomerArrived();
}

void PeopleStateSlowWalk::Enter() {
    timeToWait = ShortestSlowWalkSeconds;
    // The target has to be in the model before the base Enter, which starts the walk towards it.
    _model->targetPosition = ChooseTarget();
    PeopleStateWalking::Enter();
}

void PeopleStateSlowWalk::Tick(float deltaTime) {
    // The time is tested before it is reduced. With ticks of 0.4 seconds it falls from 1 to 0.6,
    // 0.2 and -0.2, so arrival is first looked at in the fourth tick.
    if (timeToWait <= 0) {
        PeopleStateWalking::Tick(deltaTime);
    }
    timeToWait -= deltaTime;
}

Vec3 PeopleStateWayToCheckout::ChooseTarget() const {
    return _marketSystem->GetRandomCheckoutWaitingPosition();
}

void PeopleStateWayToCheckout::OnArrived() {
    _marketSystem->AddToCheckoutQueue(_model->id);
}

void PeopleStateCheckout::Enter() {
    // The checkout must be assigned before this state is entered. The place is read once, so
    // moving up in the queue needs a new order from outside.
    WalkTo(_model->checkoutController->GetPositionInQueue(_model->id));
}

Vec3 PeopleStateWayToParking::ChooseTarget() const {
    const Ref<Node> exit = _marketSystem->GetExitTransform();
    if (!exit) {
        Debug::LogError("#ERROR# PeopleStateWayToParking exit transform is null");
        // Without an exit the visitor heads for the world origin and still leaves the market on
        // arrival there.
        return Vec3(0);
    }
    return exit->Position();
}

void PeopleStateWayToParking::OnArrived() {
    _marketSystem->ExitMarket(_model->id);
}

void PeopleStateExitBridge::Enter() {
    readyToDelete = false;
    WalkOut();
}

void PeopleStateExitBridge::Tick(float deltaTime) {
    if (readyToDelete || !_model->hasArrivedToZone) {
        return;
    }
    // Marks the end first, so that arrival and deletion are handled once even if this state is
    // ticked again.
    readyToDelete = true;
    OnArrived();
    _peopleSystem->DeletePeople(_model->id);
}

void PeopleStateExitBridge::WalkOut() {
    _view->ExitWalkingOutOfMap();
}

void PeopleStateExit::WalkOut() {
    _view->ExitMarket();
}

void PeopleStateExit::OnArrived() {
    // One who leaves on foot, or whose car is gone, has nobody to report to.
    if (_model->car) {
        _model->car->OnePeopleReturned();
    }
}

void PeopleStateMoveVIP::Enter() {
    // A gems reward with an amount of 0 takes the money path, like the other kinds of reward.
    const bool bringsGems = _model->reward == PeopleModel::RewardType::Gems && _model->vipRewardAmount > 0;
    points = bringsGems ? _marketSystem->GetVIPGemsPathPoints() : _marketSystem->GetVIPMoneyPathPoints();
    actualPoint = 0;
    GoToNextPoint();
}

void PeopleStateMoveVIP::Exit() {
    _view->CancelPersonAnimation();
}

void PeopleStateMoveVIP::GoToNextPoint() {
    if (points.HasIndex(actualPoint)) {
        // The index moves on after the point is read, so it names the next point to visit.
        WalkTo(points[actualPoint++]->Position());
        return;
    }

    Debug::LogError("No points defined in market for VIP path!");
    // With no point to walk to, the investor's cash is credited right away and it is sent out, so
    // it doesn't stay in the park for good.
    _currenciesSystem->Add(CurrencyIds::Money, _model->accumulatedCash, {"VIP"}, {}, false,
                           MarketSystem::VIP_MONEY_SOURCE);
    _vipSystem->ExitMarket(_model->id);
}

} // namespace game
