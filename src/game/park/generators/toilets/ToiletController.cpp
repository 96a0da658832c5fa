/*
 * Runs a toilet block: its stalls, the queue before them and the search for new users. A routine,
 * started once the block is built, pulls users into the queue at varied intervals; on each tick
 * the stalls that are ready take visitors from it, and the rest move up. The queue lives in the
 * model, and a visitor's index there decides where they stand.
 */
#include "game/park/generators/toilets/ToiletController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/time/TimeUtils.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/toilets/ToiletSystem.h"
#include "game/park/generators/toilets/WCController.h"
#include "game/park/generators/views/GeneratorView.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "game/park/visitors/people/IPeopleController.h"

namespace game {

namespace {

/// By how much the pause between two searches varies, so that several blocks take turns.
constexpr float SearchJitter = 0.2f;

} // namespace

DESCRIBE(ToiletController) {
    INJECT(_toiletSystem);
}

// The base is given the model and view first, since `RefreshStalls` works with `_model` and
// `_generatorView`.
void ToiletController::Init(const Ref<GeneratorModelBase>& model, const Ref<GeneratorViewBase>& view) {
    GeneratorControllerBase::Init(model, view);
    RefreshStalls();
}

void ToiletController::Tick(float deltaTime) {
    GeneratorControllerBase::Tick(deltaTime);

    // The queue moves up once after the loop, however many stalls took a visitor, so nobody is
    // sent to a place that is outdated within the same tick.
    bool hasQueueChanged = false;
    for (const Ref<WCController>& wc : _wcs) {
        wc->Tick(deltaTime);
        if (wc->IsReady() && TryToCallCustomer(*wc)) {
            hasQueueChanged = true;
        }
    }
    if (hasQueueChanged) {
        MoveQueueUp();
    }
}

void ToiletController::Reset() {
    GeneratorControllerBase::Reset();
    _wcs.Clear();
}

bool ToiletController::RefreshVisuals(bool changeVisuals, const Action<>&) {
    const bool hasChanged = GeneratorControllerBase::RefreshVisuals(changeVisuals);
    // Missing stalls are added before the loop, so that new ones have their people point refreshed
    // too.
    RefreshStalls();
    for (const Ref<WCController>& wc : _wcs) {
        wc->RefreshPeoplePoint();
    }
    return hasChanged;
}

Ref<GeneratorModelCommon> ToiletController::Model() const {
    return _model.As<GeneratorModelCommon>();
}

// The visitor joins first, so that `Count() - 1` is their own place at the back.
void ToiletController::ComeToQueueNow(const Ref<IPeopleController>& visitor) {
    AddClientToQueue(visitor);
    visitor->ComeToToiletNow(*this, QueuePosition(_model->peopleQueue.Count() - 1));
}

// Three stalls at 20 seconds a visit give 60 / 20 * 3 = 9. A duration of 0 cannot be divided by,
// so it is logged and answered with the number of stalls made negative.
float ToiletController::GetVisitorsPerMinute() const {
    const auto stalls = static_cast<float>(GetCurrentWCBuiltCount());
    const float duration = GetWcDuration();
    if (duration == 0) {
        Debug::LogError("WC duration was 0");
        return -stalls;
    }
    return TimeUtils::SECONDS_IN_MINUTE / duration * stalls;
}

float ToiletController::GetWcDuration() const {
    return Model()->CalculateWCDuration();
}

float ToiletController::GetWcDurationForNextLevel() const {
    return Model()->CalculateWCDurationForNextLevel();
}

float ToiletController::GetWcDurationForFirstLevel() const {
    return Model()->CalculateWCDurationForFirstLevel();
}

double ToiletController::GetCurrentToiletCost() const {
    return _model->GetCurrentProduction();
}

int ToiletController::GetCurrentWCUsedCount() const {
    return _wcs.CountIf([](const Ref<WCController>& wc) { return wc->IsInUse(); });
}

int ToiletController::GetTotalWCCount() const {
    return _model->MaxEmployees();
}

double ToiletController::GetNextWcBuildCost() const {
    return _model->GetCostNextEmployee();
}

void ToiletController::OnBoostStarted() {
    for (const Ref<WCController>& wc : _wcs) {
        if (wc->IsInUse()) {
            wc->EndProducing();
        }
    }
}

// Can be called repeatedly: it adds only what is missing, and does nothing until the block is
// built.
void ToiletController::RefreshStalls() {
    if (!_model->IsBuilt()) {
        return;
    }
    // `_wcs.Count()` is also the index of the next free place: with 2 stalls, 5 employees and 4
    // places, places 2 and 3 are filled. Stalls are not taken away here; `Reset` clears them.
    while (_wcs.Count() < std::min(_model->TotalEmployees(), _model->toiletWC.Count())) {
        _wcs.Add(_container->Create<WCController>(_model->toiletWC[_wcs.Count()], _generatorView, Model()));
        _wcs.Last()->SearchCustomers();
    }
    // Without this test each refresh would start another search beside the running one.
    if (!_usersToQueue.IsRunning()) {
        _usersToQueue = StartRoutine(GetToiletUsersToQueue());
    }
    MoveQueueUp();
}

Routine ToiletController::GetToiletUsersToQueue() {
    while (true) {
        const float searchEvery = MarketConfigurationStaticModel::Tuning().searchEvery;
        // The pause is drawn anew each round: a `searchEvery` of 5 gives 4 to 6 seconds.
        co_await Seconds(searchEvery * Random::Range(1 - SearchJitter, 1 + SearchJitter));
        if (_model->peopleQueue.Count() < _model->MaxQueue()) {
            QueueToiletUsers();
            MoveQueueUp();
        }
    }
}

void ToiletController::QueueToiletUsers() {
    // Those who find the queue full are not called again, and go home when their patience ends.
    for (const Ref<IPeopleController>& user : _toiletSystem->GetAllToiletUsers()) {
        // Tested again for each user, since each one added takes a place: with room for 10 and 8
        // waiting, two more join.
        if (_model->peopleQueue.Count() < _model->MaxQueue()) {
            AddClientToQueue(user);
            SendToPlace(_model->peopleQueue.Count() - 1);
        }
    }
}

// True only when a visitor has left the queue, which is what makes `Tick` move the others up.
bool ToiletController::TryToCallCustomer(WCController& wc) {
    if (_model->peopleQueue.IsEmpty()) {
        wc.SearchCustomers();
        return false;
    }
    const Ref<IPeopleController> visitor = GetFirstCustomerInQueue();
    // Nothing has changed, so a stall that stays ready asks again on the next tick.
    if (!visitor) {
        return false;
    }
    // Taken out of the queue at once, so that the next stall in the same tick cannot be given the
    // same visitor.
    _model->peopleQueue.Remove(visitor);
    wc.SetCustomer(visitor);
    return true;
}

void ToiletController::MoveQueueUp() {
    for (int order = 0; order < _model->peopleQueue.Count(); ++order) {
        const Ref<IPeopleController>& visitor = _model->peopleQueue[order];
        // Visitors who have not arrived yet are passed over until a later call finds them in the
        // queue.
        if (visitor && visitor->IsArrivedToAttractionRideQueue()) {
            SendToPlace(order);
        }
    }
}

// Needs a valid index with a visitor in it; empty entries are filtered out by `MoveQueueUp`, not
// here.
void ToiletController::SendToPlace(int queueOrder) {
    _model->peopleQueue[queueOrder]->ComeToToilet(*this, QueuePosition(queueOrder));
}

} // namespace game
