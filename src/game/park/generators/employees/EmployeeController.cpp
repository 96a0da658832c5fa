/*
 * Runs one cabin through its cycle: it waits to search, becomes ready, loads a batch, produces,
 * lets the batch out and waits again. The model's phase says where it stands, and two counters
 * tell when a batch has sat down or got out. Visitors are handed this controller and report back
 * through it, which brings the counters down. The base class moves on when its methods are called,
 * while EmployeeIndividual drives the phases from its own Tick and starts the run once its last
 * visitor sits. A run ends with staggered exits or, when forced, with all exits at once.
 */
#include "game/park/generators/employees/EmployeeController.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

namespace {

using ePhase = EmployeeModel::ePhase;

// Visitors get in and out one after another, and each cabin begins later than the one before. In seconds.
constexpr float SitDelayPerCabin = 0.2f;
constexpr float ShortestSitGap = 0.08f;
constexpr float LongestSitGap = 0.12f;
constexpr float LeaveDelayPerCabin = 0.3f;
constexpr float LongestFirstLeaveDelay = 0.1f;
constexpr float ShortestLeaveGap = 0.2f;
constexpr float LongestLeaveGap = 0.4f;

constexpr float LongestSearchDelay = 0.5f;
constexpr float TimeLeftAfterForcedEnd = 0.1f;
constexpr float LeaveTimeAfterForcedEnd = 0.5f;
constexpr float SearchDelayAfterForcedEnd = 0.45f;

} // namespace

DESCRIBE(EmployeeController) {
    INJECT(_peopleSystem, _messageBus);
}

EmployeeController::EmployeeController(const Ref<EmployeeModel>& model, const Ref<GeneratorView>& generatorView,
                                       const Ref<GeneratorModelBase>& generatorModel)
    : _model(model),
      _generatorModel(generatorModel),
      _generatorView(generatorView),
      _view(generatorView, model->Index()) {
    // The batch list starts empty whatever the model brought along; its phase and counters stay as
    // they are.
    _model->peopleDispatching.Clear();
}

void EmployeeController::Tick(float deltaTime) {
    _view.Tick(deltaTime);
}

// Sets the game time of the next search to now plus waitTime plus a random part of up to half a
// second. A waitTime of 0.45 makes the cabin ready 0.45 to 0.95 seconds from now.
void EmployeeController::SearchCustomers(float waitTime) {
    _model->phase = ePhase::WAITING_TO_SEARCH;
    _model->nextTimeSearch =
        static_cast<float>(Time::SinceStart()) + Random::Range(0.0f, LongestSearchDelay) + waitTime;
}

void EmployeeController::StateWaitingToSearch() {
    if (Time::SinceStart() >= _model->nextTimeSearch) {
        _model->phase = ePhase::READY;
    }
}

// WAIT_PEOPLE_TO_ARRIVE still counts as waiting, so it is clientsAssigned that keeps a cabin from
// asking for a second batch.
bool EmployeeController::IsWaitingCustomer() const {
    return (_model->phase == ePhase::READY || _model->phase == ePhase::WAIT_PEOPLE_TO_ARRIVE) && !clientsAssigned;
}

void EmployeeController::SetCustomerInSeat(List<Ref<IPeopleController>> visitors) {
    _model->peopleDispatching = visitors;
    // Must be set before the first visitor is sent, because each arrival takes one off it.
    _model->customersWaitingToSit = visitors.Count();
    _model->remainingCustomersToArrive = true;
    _model->phase = ePhase::WAIT_PEOPLE_TO_ARRIVE;

    // Cabin 2 sends its first visitor with a delay of 0.4 seconds, and the second 0.08 to 0.12
    // seconds later.
    float delay = static_cast<float>(_model->Index()) * SitDelayPerCabin;
    for (int seat = 0; seat < visitors.Count(); ++seat) {
        IPeopleController& visitor = *visitors[seat];
        visitor.MarkHasVisited(_generatorModel->BitId());
        if (_generatorModel->IsGeneratorToken()) {
            _peopleSystem->BecomeFan(visitor.GetId(), _generatorModel);
        }
        visitor.SitOncabin(*this, _generatorView->TryGetCustomerSeat(_model->Index(), seat),
                           _generatorView->GetLeaveCabinPosition(), delay);
        delay += Random::Range(ShortestSitGap, LongestSitGap);
    }
}

void EmployeeController::ForceCustomersInSeat() {
    for (int seat = 0; seat < _model->peopleDispatching.Count(); ++seat) {
        _model->peopleDispatching[seat]->ForceTerminateSitOnCabin(
            _generatorView->TryGetCustomerSeat(_model->Index(), seat));
    }
}

void EmployeeController::RefreshPeoplePoint() {
    if (_model->phase != ePhase::WAIT_PEOPLE_TO_ARRIVE && _model->phase != ePhase::PRODUCING) {
        return;
    }
    for (const Ref<IPeopleController>& visitor : _model->peopleDispatching) {
        visitor->SetPositionTarget(_generatorView->GetCostumerPosition(_model->Index()));
    }
}

void EmployeeController::StartProducing() {
    _model->phase = ePhase::PRODUCING;
    // Copies the ride's remaining time, which must therefore be set before this call;
    // EmployeeIndividual does so in CustomerArrived.
    _model->timeToEndProduction = _generatorModel->remainingTimeToLeaveCabin;
    _generatorView->StartProduction(_model->Index());
    _nextUpdateWidget.Restart();
    _view.StartWork();
    _messageBus->Notify(PeopleBuyProductStartedEvent{});
}

void EmployeeController::StateProducing(float deltaTime) {
    _model->timeToEndProduction -= deltaTime;
    if (_model->timeToEndProduction <= 0) {
        EndProducing();
    } else if (_nextUpdateWidget.Advance(deltaTime)) {
        // With 3 seconds left of a 12-second animation the widget gets 0.25.
        const float partLeft = _model->timeToEndProduction / _generatorModel->amusementAnimationDuration;
        _generatorView->UpdateProductionStatus(_model->Index(), partLeft);
    }
}

void EmployeeController::EndProducing() {
    StopRun();
    // Empties the model's list for the next batch, while _peopleLeavingCabin keeps this one within
    // reach of ForceTerminateLeaveCabin.
    _peopleLeavingCabin = std::exchange(_model->peopleDispatching, {});
    _model->customersLeftToUnload = _peopleLeavingCabin.Count();

    float delay =
        Random::Range(0.0f, LongestFirstLeaveDelay) + static_cast<float>(_model->Index()) * LeaveDelayPerCabin;
    for (const Ref<IPeopleController>& visitor : _peopleLeavingCabin) {
        LetOut(*visitor, delay);
        delay += Random::Range(ShortestLeaveGap, LongestLeaveGap);
    }
    // By now delay lies one gap past the last exit, so the search starts after it. In cabin 2 with
    // two visitors, they leave after 0.6 to 0.7 and 0.8 to 1.1 seconds, and the wait is 1.0 to 1.5
    // seconds plus the random part.
    SearchCustomers(delay);
    _messageBus->Notify(PeopleBuyProductFinishedEvent{});
}

void EmployeeController::EndProducingNow() {
    StopRun();
    // SearchCustomers below ends the PRODUCING phase, so EmployeeIndividual::Tick does not count
    // this down.
    _model->timeToEndProduction = TimeLeftAfterForcedEnd;
    for (const Ref<IPeopleController>& visitor : std::exchange(_model->peopleDispatching, {})) {
        LetOut(*visitor, 0);
    }
    _generatorModel->remainingTimeToLeaveCabin = LeaveTimeAfterForcedEnd;
    SearchCustomers(SearchDelayAfterForcedEnd);
    _messageBus->Notify(PeopleBuyProductFinishedEvent{});
}

void EmployeeController::ForceTerminateLeaveCabin() {
    // Taking the list empties it on both paths, so a second call finds nobody to hurry.
    const List<Ref<IPeopleController>> lastBatch = std::exchange(_peopleLeavingCabin, {});
    // Once they are all out, they may be leaving some other ride.
    if (AllClientesLeftCabin()) {
        return;
    }
    for (const Ref<IPeopleController>& visitor : lastBatch) {
        visitor->ForceTerminateLeaveCabin();
    }
}

void EmployeeController::StopRun() {
    // This alone does not reopen the cabin: IsWaitingCustomer also needs the READY phase, which
    // comes after the search delay.
    clientsAssigned = false;
    _view.StopWork();
    _generatorView->EndProduction(_model->Index());
    _generatorView->UnactivateObjects(_model->Index());
}

void EmployeeController::LetOut(IPeopleController& visitor, float delay) {
    const bool needsToilet = Random::Fraction() < _generatorModel->WcChance();
    visitor.LeaveCabin(delay, needsToilet, *this);
}

void EmployeeIndividual::Tick(float deltaTime) {
    if (_model->phase == ePhase::PRODUCING) {
        StateProducing(deltaTime);
    } else if (_model->phase == ePhase::WAITING_TO_SEARCH) {
        StateWaitingToSearch();
    } else if (_model->phase == ePhase::NONE) {
        // nextTimeSearch begins at 0, so a fresh cabin is ready on its next tick unless
        // SearchCustomers has set a later time.
        _model->phase = ePhase::WAITING_TO_SEARCH;
    }
    EmployeeController::Tick(deltaTime);
}

void EmployeeIndividual::CustomerArrived() {
    // Only the first call for a batch starts the run; the flag then stays down until
    // SetCustomerInSeat raises it again.
    if (std::exchange(_model->remainingCustomersToArrive, false)) {
        _generatorModel->remainingTimeToLeaveCabin = _generatorModel->amusementAnimationDuration;
        StartProducing();
    }
}

void EmployeeIndividual::CustomerArrivedToSeat() {
    // The base takes this visitor off the count first, or the check below would miss the last one
    // to sit.
    EmployeeController::CustomerArrivedToSeat();
    if (GetAllCustomersInSeat()) {
        CustomerArrived();
    }
}

} // namespace game
