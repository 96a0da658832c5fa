/*
 * Runs the ride cycle shared by all cabins: wait for visitors, load, run, unload, and wait again.
 * `GeneralTick` updates the base, the construction and the employees, then lets the current state
 * act once, so a change of state takes effect on the next tick. Visitors leave the model's queue
 * in batches, one per cabin, and the cycle advances only when the cabins as a whole are ready.
 */
#include "game/park/generators/controllers/GeneratorControllerCommon.h"

#include "game/park/generators/employees/EmployeeController.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/vault/GeneratorVaultSubController.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/visitors/people/IPeopleController.h"

namespace game {

DESCRIBE(GeneratorControllerCommon) {
    INJECT(_vaultFactory);
}

void GeneratorControllerCommon::Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) {
    // Must come first: it sets the model and view that the following steps use.
    GeneratorControllerBase::Init(model, view);
    RefreshGenerator();
    _generatorVaultSubController = _vaultFactory->CreateGeneratorVaultSubController(*this);
    _model->amusementAnimationDuration = _view->GetAmusementAnimationDuration();
    FollowConstruction();
}

// Cuts the current run short and sends the first cabin searching again, so the next run starts
// under the boost.
void GeneratorControllerCommon::OnBoostStarted() {
    _model->remainingTimeToLeaveCabin = -RIDE_FINISH_DELAY;
    ForceEndProducingNow(true);
}

// ---- The cycle ----

void GeneratorControllerCommon::GeneralTick(float deltaTime) {
    GeneratorControllerBase::Tick(deltaTime);
    TickConstruction(deltaTime);
    // The base and the construction tick even for an unbuilt building; the vault and the ride
    // cycle do not.
    if (!_model->IsBuilt()) {
        return;
    }
    TickToEmployees(deltaTime);
    _generatorVaultSubController->Tick(deltaTime);

    switch (_currentStatus) {
    case eGeneratorStatus::WAIT_LOAD_PEOPLE:
        return GeneratorStateWaitLoadPeople();
    case eGeneratorStatus::LOADING_PEOPLE:
        return GeneratorStateLoadingPeople();
    case eGeneratorStatus::RUNNING:
        return GeneratorStateRunning(deltaTime);
    case eGeneratorStatus::UNLOADING_PEOPLE:
        return GeneratorStateUnloadingPeople();
    }
}

void GeneratorControllerCommon::TickToEmployees(float deltaTime) {
    for (const Ref<EmployeeController>& employee : _employees) {
        employee->Tick(deltaTime);
    }
}

void GeneratorControllerCommon::GeneratorStateWaitLoadPeople() {
    if (TryLoadPeople()) {
        _currentStatus = eGeneratorStatus::LOADING_PEOPLE;
    }
}

void GeneratorControllerCommon::GeneratorStateLoadingPeople() {
    if (!IsAllPeopleLoaded()) {
        return;
    }
    // Sets the remaining time before the employees start producing, so they start with the time of
    // this run.
    PlayAmusementAnimation();
    StartAllEmployees();
    // Boarding has freed places, so those left behind move up.
    RefreshPeopleInQueue();
    _currentStatus = eGeneratorStatus::RUNNING;
}

void GeneratorControllerCommon::GeneratorStateRunning(float deltaTime) {
    _model->remainingTimeToLeaveCabin -= deltaTime;
    for (const Ref<EmployeeController>& employee : _employees) {
        // A cabin that was bought during the run waits for the next.
        if (employee->IsProcessingClient()) {
            employee->StateProducing(deltaTime);
        }
    }
    // Checked after the cabins have advanced, so unloading follows in the tick after the last one
    // finishes.
    if (!_employees.Any([](const Ref<EmployeeController>& employee) { return employee->IsProcessingClient(); })) {
        _currentStatus = eGeneratorStatus::UNLOADING_PEOPLE;
    }
}

void GeneratorControllerCommon::GeneratorStateUnloadingPeople() {
    // One cabin that is still emptying holds back the whole ride.
    if (!_employees.All([](const Ref<EmployeeController>& employee) { return employee->AllClientesLeftCabin(); })) {
        return;
    }
    if (_model->ResetAnimation()) {
        _view->ResetAnimations();
    }
    _currentStatus = eGeneratorStatus::WAIT_LOAD_PEOPLE;
}

// ---- Loading ----

bool GeneratorControllerCommon::TryLoadPeople() {
    if (_employees.IsEmpty()) {
        return false;
    }

    // The first cabin looks for visitors on behalf of all.
    EmployeeController& searcher = *_employees.First();
    // Until the search is over the first cabin only advances it, and no visitor is taken from the
    // queue.
    if (!searcher.IsWaitingCustomer()) {
        searcher.StateWaitingToSearch();
        return false;
    }
    if (!TryToFillCabins()) {
        // Starts the search over, so the attempt repeats on later ticks.
        searcher.SearchCustomers(0);
        return false;
    }
    return true;
}

bool GeneratorControllerCommon::TryToFillCabins() {
    const int coming = GetCountPeopleComingToQueue();
    const int arrived = _model->peopleQueue.Count() - coming;
    // It pays to wait only while somebody is on the way and seats remain. With 10 seats, 6 arrived
    // and 2 coming means wait, 10 arrived and 2 coming means go, and 1 arrived with nobody coming
    // also means go.
    const bool isWorthWaiting = coming > 0 && arrived < GetClientsCapacity();
    if (arrived == 0 || isWorthWaiting) {
        return false;
    }

    for (const Ref<EmployeeController>& employee : _employees) {
        // Cabins fill in order: with 4 seats each and 6 arrived, the first gets 4, the second 2
        // and a third none.
        List<Ref<IPeopleController>> batch = TakeFromQueue(GetCabinClientsCapacity(employee->Model()->Index()));
        if (batch.IsEmpty()) {
            // An empty cabin must count as seated too, because `IsAllPeopleLoaded` asks each one.
            employee->SetAllCustomersAsSit();
        } else {
            employee->SetCustomerInSeat(std::move(batch));
        }
    }
    return true;
}

List<Ref<IPeopleController>> GeneratorControllerCommon::TakeFromQueue(int most) {
    List<Ref<IPeopleController>> batch;
    while (batch.Count() < most) {
        const Ref<IPeopleController> visitor = GetFirstCustomerInQueue();
        if (!visitor) {
            break;
        }
        // Removed before the next lookup, which would otherwise find the same visitor again.
        _model->peopleQueue.Remove(visitor);
        batch.Add(visitor);
    }
    return batch;
}

int GeneratorControllerCommon::GetCountPeopleComingToQueue() const {
    return _model->peopleQueue.CountIf(
        [](const Ref<IPeopleController>& visitor) { return !visitor->IsArrivedToAttractionRideQueue(); });
}

bool GeneratorControllerCommon::IsAllPeopleLoaded() const {
    return _employees.All([](const Ref<EmployeeController>& employee) { return employee->GetAllCustomersInSeat(); });
}

} // namespace game
