/*
 * Runs a stall through its phases, which are kept in the shared WCModel. Tick moves it through the
 * timed ones: a short wait before it is ready, and the service itself. It leaves READY only
 * through SetCustomer, and the wait for the visitor only through CustomerArrived. EndProducing
 * charges the visitor and starts the next search.
 */
#include "game/park/generators/toilets/WCController.h"

#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"

namespace game {

namespace {

using ePhase = WCModel::ePhase;

constexpr float LongestSearchSeconds = 0.5f;

} // namespace

DESCRIBE(WCController) {
    INJECT(_marketSystem);
}

WCController::WCController(const Ref<WCModel>& model, const Ref<GeneratorView>& generatorView,
                           const Ref<GeneratorModelCommon>& generatorModel)
    : _model(model),
      _generatorModel(generatorModel),
      _generatorView(generatorView),
      _view(generatorView, model->Index()) {}

void WCController::Tick(float deltaTime) {
    if (_model->phase == ePhase::PRODUCING) {
        StateProducing(deltaTime);
    } else if (_model->phase == ePhase::WAITING_TO_SEARCH) {
        StateWaitingToSearch();
    } else if (_model->phase == ePhase::NONE) {
        // This skips SearchCustomers, so a fresh stall keeps nextTimeSearch at 0 and becomes ready
        // on its next tick, without the random wait.
        _model->phase = ePhase::WAITING_TO_SEARCH;
    }
    _view.Tick(deltaTime);
}

void WCController::SearchCustomers() {
    _model->phase = ePhase::WAITING_TO_SEARCH;
    // A stall freed at 100 s becomes ready somewhere between 100 and 100.5 s, so stalls that
    // finish together do not all call visitors in the same frame.
    _model->nextTimeSearch = static_cast<float>(Time::SinceStart()) + Random::Range(0.0f, LongestSearchSeconds);
}

void WCController::StateWaitingToSearch() {
    if (Time::SinceStart() >= _model->nextTimeSearch) {
        _model->phase = ePhase::READY;
    }
}

void WCController::SetCustomer(const Ref<IPeopleController>& visitor) {
    _model->peopleDispatching = visitor;
    _model->phase = ePhase::WAIT_PEOPLE_TO_ARRIVE;
    _model->remainingCustomersToArrive = true;
    // Comes last, so that an arrival reported from inside this call would already find the phase
    // and the flag set.
    visitor->ComeToWC(*this, _generatorView->GetEmployeePosition(_model->Index()));
}

void WCController::CustomerArrived() {
    // Clearing the flag as it is read makes a repeated arrival harmless: it can't restart a
    // service that is already running.
    if (std::exchange(_model->remainingCustomersToArrive, false)) {
        StartProducing();
    }
}

void WCController::StartProducing() {
    _model->phase = ePhase::PRODUCING;
    // With a boost the time is 0, so the next tick in this phase ends the service.
    _model->timeToEndProduction = _generatorModel->IsBoosted() ? 0 : _generatorModel->CalculateWCDuration();
    _generatorView->StartProduction(_model->Index());
    _nextUpdateWidget.Restart();
    _view.StartWork();
}

void WCController::StateProducing(float deltaTime) {
    _model->timeToEndProduction -= deltaTime;
    if (_model->timeToEndProduction <= 0) {
        EndProducing();
    } else if (_nextUpdateWidget.Advance(deltaTime)) {
        const float partLeft = _model->timeToEndProduction / _generatorModel->CalculateWCDuration();
        _generatorView->UpdateProductionStatus(_model->Index(), partLeft);
    }
}

void WCController::EndProducing() {
    _view.StopWork();
    _generatorView->EndProduction(_model->Index());
    // The visitor is taken out of the model before the payment, so a second call finds none and
    // charges nobody.
    if (const Ref<IPeopleController> visitor = std::exchange(_model->peopleDispatching, nullptr)) {
        _marketSystem->PeopleDispatched(visitor->GetId(), _generatorModel->GetCurrentProduction(), true);
    }
    SearchCustomers();
}

void WCController::RefreshPeoplePoint() {
    if (_model->peopleDispatching) {
        _model->peopleDispatching->SetPositionTarget(_generatorView->GetEmployeePosition(_model->Index()));
    }
}

} // namespace game
