/*
 * Carries a building from purchase to running: it binds model and view, staffs cabins, calls
 * visitors and closes for timed constructions. Visitors move from `peopleOnTicket` to
 * `peopleQueue`, both held by the model, and the two lists together count against the length of
 * the queue. Waits run as routines, so closing and `Reset` stop them before they clear what those
 * routines work on. `Init` must come first, since nearly all the rest reads `_model` and `_view`,
 * and derived controllers move `_currentStatus` through the ride cycle.
 */
#include "game/park/generators/controllers/GeneratorControllerBase.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/generators/employees/EmployeeController.h"
#include "game/park/generators/events/GeneratorEventsEmitter.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorQueueVisualModel.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/generators/views/GeneratorVisualModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/view/MarketVisualFeedbackSystem.h"
#include "game/park/visitors/people/IPeopleController.h"

namespace game {

namespace {

constexpr float QueueSpacing = 0.9f;
// Below this a segment has no usable direction, and normalizing it would divide by almost zero.
constexpr float ShortestSegment = 0.00001f;
constexpr float TicketFeedbackHeight = 3;

// In seconds.
constexpr float TicketPaymentTime = 0.5f;
// Runs after the payment time, so a visitor joins the queue 0.5 + 0.1 = 0.6 seconds after paying.
constexpr float TicketLeaveTime = 0.1f;
constexpr float AnimationStartDelay = 0.95f;
constexpr float RunTimeAroundAnimation = 1.45f;

} // namespace

DESCRIBE(GeneratorControllerBase) {
    INJECT(_messageBus, _marketSystem, _container, _generatorManagerSubControllerFactory, _emitter, _boostersSystem);
}

// The model is set before the view, because `SetView` hands it on. The view is forced, so that one
// already held is still bound to the new model. The manager is created last, when the controller
// it receives has both.
void GeneratorControllerBase::Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) {
    _model = model;
    SetView(view, true);
    RebuildLevelBonus();
    _manager = _generatorManagerSubControllerFactory->CreateController(*this);
}

void GeneratorControllerBase::SetView(const Ref<GeneratorViewBase>& view, bool force) {
    if (!force && view == _view) {
        return;
    }
    _view = view;
    // Null when the view is of another class; `CreateNewEmployees` then logs an error and adds
    // nobody.
    _generatorView = view.As<GeneratorView>();
    // Injection comes before `Init`, so that the view has its services when it receives the model.
    _container->InjectInto(*view);
    view->Init(_model);
}

void GeneratorControllerBase::Tick(float deltaTime) {
    RefreshBoost(deltaTime);
    if (_view) {
        _view->Tick(deltaTime);
    }
}

void GeneratorControllerBase::Reset() {
    // A routine left waiting would wake up later and act on a building that has already been given
    // back.
    StopAllRoutines();
    if (_view) {
        _view->Reset();
    }

    // The pool hands it to another building next.
    _employees.Clear();
    _currentStatus = eGeneratorStatus::WAIT_LOAD_PEOPLE;
    _isClosedByConstruction = false;
}

const std::string& GeneratorControllerBase::GetId() const {
    return _model->id;
}

int GeneratorControllerBase::GetClientsCapacity() const {
    return _model->GetClientsCapacity();
}

// The cabin index is ignored: all cabins have the same number of seats.
int GeneratorControllerBase::GetCabinClientsCapacity(int) const {
    return _model->staticModel->seats_per_cabin;
}

float GeneratorControllerBase::GetRideDuration(bool withQueueDelay) const {
    return _view->GetAmusementAnimationDuration() + (withQueueDelay ? RIDE_QUEUE_DELAY : 0);
}

// ---- Purchases ----

bool GeneratorControllerBase::BuildOrLevelUp(bool changeVisuals) {
    // Read before the rebuild, or the ratio shown below would always be 1. Going from a multiplier
    // of 10 to one of 20 shows a milestone of 2.
    const double previousMultiplier = _model->productionMultiplier;
    RebuildLevelBonus();
    _model->SetTierIndex(_model->FindIndexForLevel(_model->Level()));

    const bool hasChanged = RefreshVisuals(changeVisuals);
    // Particles play only if the looks stayed the same, and no sooner than 0.2 seconds after the
    // last ones, so quick purchases in a row do not pile them up.
    if (!hasChanged && Time::SinceStart() - _timeLevelUpParticle > MAX_LEVEL_UP_PARTICLE_TIME) {
        _view->PlayLevelUpParticles();
        _timeLevelUpParticle = Time::SinceStart();
    }
    // The multiplier may be zero before this purchase, and then there is no ratio to show.
    if (_view->VisualModel() && previousMultiplier > 0) {
        _view->VisualModel()->ShowMilestone(_model->productionMultiplier / previousMultiplier);
    }

    _emitter->OnGeneratorLevelUp(GetId());
    if (_model->Level() == _model->LevelForCurrentTier()) {
        _emitter->OnGeneratorProductLevelUp(GetId());
    }
    if (hasChanged) {
        _emitter->OnGeneratorVisualsChanged(_model->TemplateId());
    }
    return hasChanged;
}

void GeneratorControllerBase::RebuildLevelBonus() {
    _model->productionMultiplier = _model->GetBonusWithLevel(_model->Level());
}

bool GeneratorControllerBase::RefreshVisuals(bool changeVisuals, const Action<>& beforeRefreshVisuals) {
    // A step of zero takes over the time of a running booster without letting any pass, so it
    // cannot finish the boost.
    RefreshBoost(0);
    const bool hasChanged = _view->RefreshVisuals(changeVisuals, beforeRefreshVisuals);
    // The manager does not exist until the end of `Init`, and the view may be refreshed before
    // that.
    if (hasChanged && _manager) {
        _manager->RefreshManagerView();
    }
    return hasChanged;
}

void GeneratorControllerBase::RefreshGenerator() {
    if (!_model) {
        Debug::LogError("Tried to refresh generator with null model " + GetNode().Name());
        return;
    }
    if (!_model->IsBuilt()) {
        return;
    }

    // Cabins are staffed even while construction closes the ride; their employees just do not
    // start searching.
    CreateNewEmployees();
    if (IsAttractionClosedByConstruction()) {
        StopCustomersQueueRoutine();
        return;
    }
    // Restarting it at every purchase would keep visitors out for as long as the player holds the button.
    if (_model->ShouldAttractsCustomers() && !_customersToQueue.IsRunning()) {
        StartCustomersQueueRoutine();
    }
    RefreshPeopleInQueue();
}

void GeneratorControllerBase::CreateNewEmployees() {
    if (!_generatorView) {
        Debug::LogErrorFormat("Null references on CreateNewEmployees employees {0} view {1} generatorView {2}",
                              _employees.Count(), static_cast<bool>(_view), false);
        return;
    }

    // The view limits the staff: with 5 employees in the model and room for 3 in the view, 3 are
    // wanted. The loop starts at the present count, so it adds only the missing ones and never
    // removes any.
    const int wanted = std::min(_model->TotalEmployees(), _view->GetMaxEmployees());
    for (int index = _employees.Count(); index < wanted; ++index) {
        if (!_model->attractionEmployees.HasIndex(index)) {
            Debug::LogErrorFormat(
                "Attraction employees length {0} is smaller than total employees {1} or max employees {2} in {3}",
                _model->attractionEmployees.Count(), _model->TotalEmployees(), _view->GetMaxEmployees(), GetId());
            return;
        }
        const Ref<EmployeeController> employee =
            _employees.Add(CreateNewEmployee(_model->attractionEmployees[index], _generatorView, _model));
        // Must precede `SearchCustomers`, which may already need the injected services.
        _container->InjectInto(*employee);
        if (!IsAttractionClosedByConstruction()) {
            employee->SearchCustomers(0);
        }
    }
}

Ref<EmployeeController> GeneratorControllerBase::CreateNewEmployee(const Ref<EmployeeModel>& employeeModel,
                                                                   const Ref<GeneratorView>& generatorView,
                                                                   const Ref<GeneratorModelBase>& generatorModel) {
    return New<EmployeeController>(employeeModel, generatorView, generatorModel);
}

void GeneratorControllerBase::RefreshEmployees() {
    if (_model->IsAttractionRide()) {
        return;
    }
    for (const Ref<EmployeeController>& employee : _employees) {
        employee->RefreshPeoplePoint();
    }
}

// ---- Boosts ----

void GeneratorControllerBase::StartBoost(float duration) {
    _model->boostRemainingTime = duration;
    _view->StartBoost();
    OnBoostStarted();
}

// While a shared booster runs, its remaining time overwrites the model's own on each call. Once it
// is no longer active, the last value taken over counts down here like a boost from `StartBoost`.
void GeneratorControllerBase::RefreshBoost(float deltaTime) {
    float& remaining = _model->boostRemainingTime;
    if (_model->IsAttractionRide() && _boostersSystem->IsBoosterActive(BoosterType::Attractions)) {
        remaining = _boostersSystem->GetRemainingTime(BoosterType::Attractions);
    } else if (_model->IsEntrance() && _boostersSystem->IsBoosterActive(BoosterType::Entrances)) {
        remaining = _boostersSystem->GetRemainingTime(BoosterType::Entrances);
    }

    // The boost finishes only on the step that crosses zero: 0.05 left and a step of 0.1 finish
    // it, and the stored zero keeps later calls from finishing it again.
    if (remaining > 0) {
        remaining -= deltaTime;
        if (remaining <= 0) {
            FinishBoost();
        }
    }
}

void GeneratorControllerBase::FinishBoost() {
    _model->boostRemainingTime = 0;
    _view->FinishBoost();
    OnBoostFinished();
}

// ---- The ticket office and the queue ----

void GeneratorControllerBase::StartCustomersQueueRoutine() {
    // Stopping the old routine first keeps two of them from calling visitors at the same time.
    StopCustomersQueueRoutine();
    _customersToQueue = StartRoutine(GetCustomersToQueue());
}

void GeneratorControllerBase::StopCustomersQueueRoutine() {
    _customersToQueue.Stop();
}

Routine GeneratorControllerBase::GetCustomersToQueue() {
    const float searchEvery = MarketConfigurationStaticModel::Tuning().searchEvery;
    // The pauses vary so that buildings do not all ask at the same moment; a `searchEvery` of 10
    // gives 8, 9, 10 or 11 seconds.
    const RandomWaitForSeconds pauses({0.8f * searchEvery, 0.9f * searchEvery, searchEvery, 1.1f * searchEvery});
    while (true) {
        // The wait comes first, so a restarted routine calls nobody until a full pause has passed.
        co_await pauses.GetRandom();
        if (HasRoomInQueue()) {
            if (const Ref<IPeopleController> visitor = _marketSystem->GetCustomer(_model->BitId())) {
                ComeToTicket(visitor);
            }
        }
        RefreshPeopleInQueue();
    }
}

bool GeneratorControllerBase::HasRoomInQueue() const {
    const float length = _model->CurrentQueueLevelBonus();
    // Those at the ticket office count too, as they will need a place: with a length of 5, 3 in
    // the queue and 2 at the office leave no room. An infinite or undefined length counts as no
    // room, since it cannot be turned into an integer.
    return std::isfinite(length) && _model->peopleQueue.Count() + _model->peopleOnTicket.Count() < ToInt(length);
}

void GeneratorControllerBase::ComeToTicket(const Ref<IPeopleController>& visitor) {
    // Listed before the walk starts, so that `HasRoomInQueue` counts the visitor at once.
    _model->peopleOnTicket.Add(visitor);
    if (const Ref<GeneratorQueueVisualModel> queue = _view->GetCurrentQueue()) {
        visitor->ComeToTicket(*this, _model, queue->ticketPosition->Position());
    }
}

void GeneratorControllerBase::ComeToQueueFromTicket(const Ref<IPeopleController>& visitor, double amount) {
    _messageBus->Notify(PeopleBuyTicketEvent{});
    StartRoutine(WaitAndGoToAttractionRide(visitor, amount));
}

// The visitor is taken by value, because the routine outlives the call that started it and a
// reference could dangle across the waits.
Routine GeneratorControllerBase::WaitAndGoToAttractionRide(Ref<IPeopleController> visitor, double amount) {
    co_await Seconds(TicketPaymentTime);
    if (const Ref<Node> figure = visitor ? visitor->VisualObject() : nullptr) {
        _marketSystem->VisualFeedback()->ShowFare(amount, figure->Position(), TicketFeedbackHeight);
    }

    co_await Seconds(TicketLeaveTime);
    // Leaves the office list on all paths, or the place would stay taken for `HasRoomInQueue`.
    RemoveClientFromTicket(visitor);
    if (!visitor) {
        Debug::LogError("newClient is null on WaitAndGoToAttractionRide");
    } else if (IsAttractionClosedByConstruction()) {
        visitor->GoToWaitingZone();
    } else {
        AddClientToQueue(visitor);
        // The visitor has just been added at the end, so the last index is their place.
        ComeToQueue(_model->peopleQueue.Count() - 1);
    }
}

void GeneratorControllerBase::WatchAndLeave(const Ref<IPeopleController>& visitor) {
    RemoveClientFromTicket(visitor);
}

void GeneratorControllerBase::GoToAttractionRideNow(const Ref<IPeopleController>& visitor) {
    AddClientToQueue(visitor);
    visitor->ComeToAttractionRideNow(*this, QueuePosition(_model->peopleQueue.Count() - 1));
}

void GeneratorControllerBase::RemoveClientFromTicket(const Ref<IPeopleController>& visitor) {
    _model->peopleOnTicket.Remove(visitor);
}

void GeneratorControllerBase::AddClientToQueue(const Ref<IPeopleController>& visitor) {
    _model->peopleQueue.Add(visitor);
}

void GeneratorControllerBase::RefreshPeopleInQueue() {
    for (int order = 0; order < _model->peopleQueue.Count(); ++order) {
        const Ref<IPeopleController>& visitor = _model->peopleQueue[order];
        // Those still walking keep their target, and those already chosen for a cabin must not be
        // called back into the line.
        if (visitor->IsArrivedToAttractionRideQueue() && !visitor->selectedToEnterCabin) {
            ComeToQueue(order);
        }
    }
}

void GeneratorControllerBase::ComeToQueue(int queueOrder) {
    _model->peopleQueue[queueOrder]->ComeToAttractionRide(*this, QueuePosition(queueOrder));
}

// The order of the queue decides, not the time of arrival: somebody still walking is passed over
// for the next one who is already there.
Ref<IPeopleController> GeneratorControllerBase::GetFirstCustomerInQueue() const {
    return _model->peopleQueue.FindOrDefault(
        [](const Ref<IPeopleController>& visitor) { return visitor && visitor->IsArrivedToAttractionRideQueue(); });
}

// Walks the line corner by corner, using up places on each segment. If the first segment is 4
// long, it holds 4 / 0.9, so 4 places: order 4 stands 3.6 along it, and order 6 has 2 left and
// stands 1.8 along the second. Without a queue or points the result is the zero vector.
Vec3 GeneratorControllerBase::QueuePosition(int queueOrder) const {
    const Ref<GeneratorQueueVisualModel> queue = _view ? _view->GetCurrentQueue() : nullptr;
    if (!queue || queue->queuePoints.IsEmpty()) {
        return {};
    }

    const List<Ref<Node>>& points = queue->queuePoints;
    int placesLeft = queueOrder;
    for (int corner = 1; corner < points.Count(); ++corner) {
        const Vec3 start = points[corner - 1]->Position();
        const Vec3 segment = points[corner]->Position() - start;
        const int places = ToInt(glm::length(segment) / QueueSpacing);
        // Those who find no place on the line go on straight past its end.
        if (placesLeft <= places || corner == points.Count() - 1) {
            // The direction is levelled, so visitors keep the height of the segment's start even
            // if its end lies higher or lower.
            const Vec3 level(segment.x, 0, segment.z);
            const float distance = static_cast<float>(placesLeft) * QueueSpacing;
            return glm::length(level) > ShortestSegment ? start + glm::normalize(level) * distance : start;
        }
        placesLeft -= places;
    }
    // Reached only with a single point, because the last segment always returns.
    return points.First()->Position();
}

// ---- Runs ----

void GeneratorControllerBase::PlayAmusementAnimation() {
    // A start still pending from an earlier run would otherwise play on top of this one.
    _animationStart.Stop();
    _animationStart = StartRoutine(WaitAndStartAnimation(AnimationStartDelay));
    _model->amusementAnimationDuration = _view->GetAmusementAnimationDuration();
    // An animation of 10 seconds gives a run of 11.45. It starts after 0.95 and ends at 10.95,
    // which leaves half a second before the count reaches zero.
    _model->remainingTimeToLeaveCabin = _model->amusementAnimationDuration + RunTimeAroundAnimation;
}

Routine GeneratorControllerBase::WaitAndStartAnimation(float waitTime) {
    co_await Seconds(waitTime);
    _view->PlayAmusementAnimations(_view->GetAmusementAnimationDuration());
}

void GeneratorControllerBase::StartAllEmployees() {
    for (const Ref<EmployeeController>& employee : _employees) {
        employee->StartProducing();
    }
}

void GeneratorControllerBase::ForceEndProducingNow(bool shouldSearchCustomers) {
    // Without this a pending start would move the ride after its cabins were emptied.
    _animationStart.Stop();
    _view->StopAllAnimations();
    for (const Ref<EmployeeController>& employee : _employees) {
        ForceEndProducingEmployee(*employee);
    }
    // Set after the loop, because `ForceEndProducingEmployee` reads the old status to choose what
    // to finish.
    _currentStatus = eGeneratorStatus::WAIT_LOAD_PEOPLE;
    if (shouldSearchCustomers && !_employees.IsEmpty()) {
        _employees.First()->SearchCustomers(0);
    }
}

// Loading and unloading are completed at once before production ends, so that no customer is left
// halfway into or out of a seat.
void GeneratorControllerBase::ForceEndProducingEmployee(EmployeeController& employee) {
    if (_currentStatus == eGeneratorStatus::LOADING_PEOPLE) {
        employee.ForceCustomersInSeat();
    } else if (_currentStatus == eGeneratorStatus::UNLOADING_PEOPLE) {
        employee.ForceTerminateLeaveCabin();
    }
    employee.EndProducingNow();
}

// ---- Timed constructions ----

bool GeneratorControllerBase::IsAttractionClosedByConstruction() const {
    return _model->IsAttractionRide() && _model->IsConstructionInProgress();
}

void GeneratorControllerBase::EnsureConstructionState() {
    OnConstructionStateChanged(_model->IsConstructionInProgress());
}

void GeneratorControllerBase::EnsureClosedByConstruction() {
    // Only the first call after opening does the work, so this may be called repeatedly while the
    // construction runs.
    if (std::exchange(_isClosedByConstruction, true)) {
        return;
    }
    // Also ends the waits of visitors who have paid; they are still on the office list, so the
    // last step sends them away too.
    StopAllRoutines();
    ForceEndProducingNow(false);
    SendQueuedPeopleToWaitingZone();
}

void GeneratorControllerBase::EnsureOpenAfterConstruction() {
    // Acts only if the building was closed before. The model must already report the construction
    // as over, or `RefreshGenerator` would stop the calling of visitors again.
    if (std::exchange(_isClosedByConstruction, false)) {
        RefreshGenerator();
        RefreshEmployees();
    }
}

void GeneratorControllerBase::SendQueuedPeopleToWaitingZone() {
    for (List<Ref<IPeopleController>>* visitors : {&_model->peopleOnTicket, &_model->peopleQueue}) {
        while (!visitors->IsEmpty()) {
            const Ref<IPeopleController> visitor = visitors->TakeLast();
            // Cleared because a visitor still marked as chosen would be passed over by
            // `RefreshPeopleInQueue` in a later queue.
            visitor->selectedToEnterCabin = false;
            visitor->GoToWaitingZone();
        }
    }
}

} // namespace game
