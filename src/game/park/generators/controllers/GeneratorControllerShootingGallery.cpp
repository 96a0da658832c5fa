/*
 * Runs a ride whose stands each serve their own group, all filled from one queue. A tick advances
 * the base class and the construction, then, once the ride is built, the stands, the shared target
 * animation and the queue, in that order. A group chosen for a stand leaves the queue at once and
 * is held in _selectedPeople until WaitAndSit seats it. SettleCabins and Reset empty that map, and
 * a routine that finds no entry for its stand does nothing.
 */
#include "game/park/generators/controllers/GeneratorControllerShootingGallery.h"

#include "game/park/generators/employees/EmployeeController.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"

namespace game {

namespace {

// Between the groups that leave the queue in the same frame, in seconds.
constexpr float ShortestGroupGap = 0.14f;
constexpr float LongestGroupGap = 0.29f;

} // namespace

REGISTER(GeneratorControllerShootingGallery);

void GeneratorControllerShootingGallery::Init(const Ref<GeneratorModelBase>& model,
                                              const Ref<GeneratorViewBase>& view) {
    GeneratorControllerBase::Init(model, view);
    _model->amusementAnimationDuration = _view->GetAmusementAnimationDuration();
    RefreshGenerator();
    FollowConstruction();
}

void GeneratorControllerShootingGallery::Reset() {
    GeneratorControllerConstructible::Reset();
    _selectedPeople.Clear();
}

void GeneratorControllerShootingGallery::OnBoostStarted() {
    _model->remainingTimeToLeaveCabin = -RIDE_FINISH_DELAY;
    _view->StopAllAnimations();
    // Zero lets KeepTargetsMoving start the targets again as soon as a stand is in use, instead of
    // waiting out the run that was just stopped.
    _secondsUntilTargetsStop = 0;
    for (const Ref<EmployeeController>& stand : _employees) {
        if (stand->IsProcessingClient()) {
            stand->EndProducingNow();
        }
    }
}

Ref<EmployeeController>
GeneratorControllerShootingGallery::CreateNewEmployee(const Ref<EmployeeModel>& employeeModel,
                                                      const Ref<GeneratorView>& generatorView,
                                                      const Ref<GeneratorModelBase>& generatorModel) {
    return New<EmployeeIndividual>(employeeModel, generatorView, generatorModel);
}

void GeneratorControllerShootingGallery::ShootingGalleryTick(float deltaTime) {
    GeneratorControllerBase::Tick(deltaTime);
    TickConstruction(deltaTime);
    if (!_model->IsBuilt()) {
        return;
    }
    for (const Ref<EmployeeController>& stand : _employees) {
        stand->Tick(deltaTime);
    }
    _model->remainingTimeToLeaveCabin -= deltaTime;
    _model->amusementAnimationDuration = _view->GetAmusementAnimationDuration();

    _secondsUntilTargetsStop -= deltaTime;
    KeepTargetsMoving();
    if (FillFreeStands(PeopleComingToQueue())) {
        RefreshPeopleInQueue();
    }
}

void GeneratorControllerShootingGallery::KeepTargetsMoving() {
    const auto isInUse = [](const Ref<EmployeeController>& stand) { return stand->IsProcessingClient(); };
    // Stands start at different times, so the targets run as one shared loop, renewed while at
    // least one stand is in use. With none in use the last run simply ends and the timer falls
    // below zero.
    if (_secondsUntilTargetsStop <= 0 && _employees.Any(isInUse)) {
        _secondsUntilTargetsStop = _model->amusementAnimationDuration;
        _view->PlayAmusementAnimations(_secondsUntilTargetsStop);
    }
}

bool GeneratorControllerShootingGallery::PeopleComingToQueue() {
    Group& queue = _model->peopleQueue;
    // Pruning comes first because the later steps of the tick call the queued visitors without a
    // null check, and must not seat those who are now bound elsewhere.
    queue.RemoveAll([this](const Ref<IPeopleController>& visitor) {
        return !visitor || visitor->GetModel()->targetZone.Get() != this;
    });
    // A full queue counts as nobody coming: with room for 6 and 6 in it, a part group may go even
    // though someone is still walking up.
    return queue.Count() < _model->MaxQueue() &&
           queue.Any([](const Ref<IPeopleController>& visitor) { return !visitor->IsArrivedToAttractionRideQueue(); });
}

bool GeneratorControllerShootingGallery::FillFreeStands(bool isAnybodyComing) {
    bool hasFilledAny = false;
    float delay = 0;
    for (int index = 0; index < _employees.Count(); ++index) {
        EmployeeController& stand = *_employees[index];
        if (!stand.IsWaitingCustomer()) {
            continue;
        }
        if (_model->peopleQueue.IsEmpty()) {
            stand.SearchCustomers(0);
            continue;
        }
        const int seats = GetCabinClientsCapacity(index);
        const Group group = TryToSelectPeople(seats);
        // A part group waits while others are on their way: with 4 seats and 2 arrived, it goes
        // only once isAnybodyComing is false. Breaking off, rather than trying the next stand,
        // keeps the stands filling in index order.
        if (group.IsEmpty() || (group.Count() < seats && isAnybodyComing)) {
            break;
        }

        stand.clientsAssigned = true;
        // They leave the queue now, not when they sit down, so the next stand in this loop cannot
        // pick the same visitors.
        _model->peopleQueue.RemoveAll([&](const Ref<IPeopleController>& visitor) { return group.Contains(visitor); });
        _selectedPeople.Set(index, group);
        StartRoutine(WaitAndSit(index, delay));
        // Delays add up within one call: with draws of 0.2 and 0.25, three groups set off after 0,
        // 0.2 and 0.45 seconds.
        delay += Random::Range(ShortestGroupGap, LongestGroupGap);
        hasFilledAny = true;
    }
    return hasFilledAny;
}

GeneratorControllerShootingGallery::Group GeneratorControllerShootingGallery::TryToSelectPeople(int maximum) const {
    Group group;
    for (const Ref<IPeopleController>& visitor : _model->peopleQueue) {
        if (group.Count() < maximum && visitor->IsArrivedToAttractionRideQueue()) {
            group.Add(visitor);
        }
    }
    return group;
}

Routine GeneratorControllerShootingGallery::WaitAndSit(int standIndex, float delay) {
    co_await Seconds(delay);
    // The group may have been sent away during the wait. Looking it up first also means the stand
    // is not touched when there is nobody to seat.
    if (const Group* group = _selectedPeople.Find(standIndex)) {
        _employees[standIndex]->SetCustomerInSeat(*group);
        _selectedPeople.Remove(standIndex);
    }
}

void GeneratorControllerShootingGallery::SettleCabins() {
    // The exchange empties the map before the first visitor is moved, so a pending WaitAndSit can
    // no longer seat them.
    for (const Group& group : std::exchange(_selectedPeople, {}).Values()) {
        for (const Ref<IPeopleController>& visitor : group) {
            visitor->GoToWaitingZone();
        }
    }
    for (const Ref<EmployeeController>& stand : _employees) {
        stand->ForceCustomersInSeat();
        stand->ForceTerminateLeaveCabin();
    }
    _secondsUntilTargetsStop = 0;
}

} // namespace game
