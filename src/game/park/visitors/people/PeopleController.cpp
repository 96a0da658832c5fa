/*
 * Swaps the state object that drives a visitor, and brings the visitor into the market and out
 * again. The starts from car, bus and tutorial all end in OnEnteredMarket, which hands the
 * visitor's id to the market system. Leaving runs through GoToExit, where the angry and sick exits
 * arrive after showing their mood. Tick only passes time to the current state, so what a visitor
 * does from frame to frame depends on the last status entered.
 */
#include "game/park/visitors/people/PeopleController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/people/Man.h"
#include "game/park/visitors/people/PeopleBonusesService.h"
#include "game/park/visitors/people/PeopleEventsEmitter.h"
#include "game/park/visitors/people/PeopleStates.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/people/PeopleView.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {

DESCRIBE(PeopleController) {
    INJECT(_marketSystem, _peopleSystem, _vipSystem, _bonusesServiceFactory, _bonusesSystem, _currenciesSystem,
           _eventsEmitter);
}

void PeopleController::Initialize() {
    _view->Initialize(_model);
    _bonusesService = _bonusesServiceFactory->Create(_model);
    // The model gets the same service object, so both work on one set of bonuses.
    _model->SetBonusService(_bonusesService);
}

void PeopleController::Tick(float deltaTime) {
    if (_lastStatus) {
        _lastStatus->Tick(deltaTime);
    }
}

Ref<Node> PeopleController::Dispose() {
    // The bonuses lie in the shared system under this visitor's id and would outlive it there.
    // They are removed before the check of the view, so this also happens when there is no view.
    _bonusesService->RemoveAllBonuses();
    if (!_view) {
        return nullptr;
    }
    _view->Dispose();
    return _view->GetNode();
}

void PeopleController::EnterStatus(eStatus status) {
    // A change asked for while the visitor is getting out of a cabin is dropped, not kept for
    // later.
    if (leavingCabin) {
        return;
    }

    if (_lastStatus) {
        // The old state leaves while the model still has the old status. The new status is written
        // before the new state enters, so Enter already finds it in the model.
        _lastStatus->Exit();
    }
    _model->status = status;
    _lastStatus = CreateState(status);
    if (_lastStatus) {
        // Attach gives the state its market, model and view, so it has to come before Enter.
        _lastStatus->Attach(_marketSystem, _model, _view);
        _lastStatus->Enter();
    }
}

Ref<PeopleStateBase> PeopleController::CreateState(eStatus status) const {
    switch (status) {
    // No state object means that Tick does nothing, unlike NONE, which gets a plain base state.
    case eStatus::PARKING:
        return nullptr;
    case eStatus::WAITING:
        return New<PeopleStateWaiting>();
    case eStatus::WAY_TO_SHOP_QUEUE:
        return New<PeopleStateWayToShop>();
    case eStatus::WAY_TO_EMPLOYEE:
        return New<PeopleStateWayToEmployee>();
    case eStatus::WAY_TO_CHECKOUT:
        return New<PeopleStateWayToCheckout>();
    case eStatus::CHECKOUT:
        return New<PeopleStateCheckout>();
    case eStatus::WAY_TO_PARKING:
        return New<PeopleStateWayToParking>();
    case eStatus::EXIT:
        return New<PeopleStateExit>(_peopleSystem);
    case eStatus::EXIT_BRIDGE:
        return New<PeopleStateExitBridge>(_peopleSystem);
    case eStatus::VIP_PATH:
        return New<PeopleStateMoveVIP>(_vipSystem, _currenciesSystem);
    case eStatus::WAY_TO_BUY_TICKETS:
        return New<PeopleStateWayToBuyTickets>();
    case eStatus::BUYING_TICKETS:
        return New<PeopleStateBuyingTickets>();
    case eStatus::WAY_TO_WC:
        return New<PeopleStateWayToWc>();
    case eStatus::WAITING_WC:
        return New<PeopleStateWaitingWC>();
    case eStatus::NONE:
        return New<PeopleStateBase>();
    }
    return nullptr;
}

// There is no default case, so a status missing from both lists is logged and counts as not
// purchasing. WAITING_WC counts as purchasing, but WAY_TO_WC does not.
bool PeopleController::IsPurchasingInMarket() const {
    switch (_model->status) {
    case eStatus::WAITING:
    case eStatus::WAY_TO_SHOP_QUEUE:
    case eStatus::WAY_TO_EMPLOYEE:
    case eStatus::WAY_TO_CHECKOUT:
    case eStatus::CHECKOUT:
    case eStatus::WAY_TO_BUY_TICKETS:
    case eStatus::BUYING_TICKETS:
    case eStatus::WAITING_WC:
        return true;
    case eStatus::PARKING:
    case eStatus::WAY_TO_PARKING:
    case eStatus::EXIT:
    case eStatus::EXIT_BRIDGE:
    case eStatus::VIP_PATH:
    case eStatus::WAY_TO_WC:
    case eStatus::NONE:
        return false;
    }
    Debug::LogError("IsPurchasingInMarket not defined for the status " + EnumName(_model->status));
    return false;
}

void PeopleController::BecomeFan(const GeneratorModelBase& tokenRide) {
    if (_model->IsManagerEventSpecialClient()) {
        return;
    }
    // The look is drawn only when the visitor first becomes a fan and stays the same after that,
    // while the model is told of each further token ride too.
    if (!_model->IsFan()) {
        _view->RandomizeFanVisual(tokenRide.id);
    }
    _model->BecomeFan(tokenRide);
}

void PeopleController::BeconeManagerEventSpecialClient() {
    // The check has to come before the model is changed, or the special look would never be set.
    if (!_model->IsManagerEventSpecialClient()) {
        _view->ForceManagerEventSpecialVisual();
    }
    _model->BeconeManagerEventSpecialClient();
}

Ref<Node> PeopleController::VisualObject() const {
    return _view ? _view->VisualObject() : nullptr;
}

Vec3 PeopleController::WorldPosition() const {
    return _view->VisualWorldPosition();
}

void PeopleController::ForceVisual(const std::string& look) {
    _view->ForceVisual(look);
}

// Does nothing when the visitor has no figure.
void PeopleController::ChangeManParentView() {
    if (const Ref<Node> figure = VisualObject()) {
        figure->GetComponent<Man>()->ResetToParent();
    }
}

void PeopleController::SetPositionTarget(Vec3 position) {
    WalkTo(position, {});
}

void PeopleController::WalkTo(Vec3 position, const Action<>& onArrived) {
    _model->targetPosition = position;
    _view->MoveToTargetPosition(onArrived);
}

// Uses the target position already in the model, so the caller has to set that first. The move
// that follows starts at its own target.
void PeopleController::TeleportToWaitZone() {
    _view->TeleportToPosition(_model->targetPosition);
    _view->MoveToTargetPosition();
}

void PeopleController::EnablePerson(int parkingSlot, const Ref<CarController>& car) {
    _model->car = car;
    car->AssociateWithParkingSlot(parkingSlot);
    _view->SpawnPerson();
}

void PeopleController::StartFromCar(int parkingSlot, const Ref<CarController>& car) {
    EnablePerson(parkingSlot, car);
    // The visitor joins the market only when the view reports the end of this walk.
    _view->GoToMarketSidewalk({this, &PeopleController::OnEnteredMarket});
}

void PeopleController::StartFromBus(Vec3 point) {
    // With no car in the model, ExitMarket later chooses the bridge.
    SetCarNull();
    _view->SpawnAt(point);
    _view->GoFromBusToMarket({this, &PeopleController::OnEnteredMarket});
}

void PeopleController::StartFromTutorial(Vec3 point) {
    SetCarNull();
    _view->SpawnAt(point);
    // There is no walk here, so the visitor enters the market within this call.
    OnEnteredMarket();
}

void PeopleController::OnEnteredMarket() {
    _marketSystem->EnterToMarket(GetId());
}

void PeopleController::GoToExit() {
    EnterStatus(eStatus::WAY_TO_PARKING);
    CheckSatisfiedClientsBonusReward();
}

void PeopleController::ExitMarketAngry() {
    _view->Angry();
    GoToExit();
}

void PeopleController::ExitMarketSick() {
    _view->Sick();
    GoToExit();
}

} // namespace game
