/*
 * Owns the visitors' controllers by id, creates them and passes on orders from the rest of the
 * park. Creation joins a model with a pooled view, or leaves the person to the VIP system. Removal
 * takes two steps: DeletePeople marks a visitor, and ProcessDeletedPeople later takes it out and
 * returns its view. Beside this it counts the fans of each ride, and BecomeFan and ReleaseFan must
 * keep that count in step with the record of who was counted.
 */
#include "game/park/visitors/people/PeopleSystem.h"

#include "game/base/kernel/pools/SceneObjectPool.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/toilets/ToiletSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameDynamicModel.h"
#include "game/park/visitors/people/ManagerEventPeopleService.h"
#include "game/park/visitors/people/PeopleEventsEmitter.h"
#include "game/park/visitors/vip/PeopleVIPController.h"
#include "game/park/visitors/vip/VIPSystem.h"

namespace game {
namespace {

// Used when the game's variables don't set FAN_PROBABILITY.
constexpr double DefaultFanProbability = 0.2;

} // namespace

DESCRIBE(PeopleSystem) {
    INJECT(_container, _marketSystem, _toiletSystem, _vipSystem, _managerEventPeopleService, _gameDynamicModel,
           _eventsEmitter);
    INJECT_ID(_gameplayPool, SceneObjectPool::GameplayId);
}

void PeopleSystem::Init() {
    IdCounter = 0;
    _activePeople.Clear();
    _peopleToDelete.Clear();
    // Visitors the market already knows get controllers directly, without the draws for special
    // client or fan that a new visitor goes through.
    for (const Ref<PeopleModel>& model : _marketSystem->GetPeopleList()) {
        CreateController(model);
    }
    _fansInPark.Clear();
    _countedFans.Clear();
}

void PeopleSystem::Tick(float deltaTime) {
    // A visitor may ask for its own deletion during its tick. DeletePeople leaves this map
    // unchanged, so the loop stays valid.
    for (const auto& [id, visitor] : _activePeople) {
        visitor->Tick(deltaTime);
    }
}

Ref<IPeopleController> PeopleSystem::CreateNormalClient() {
    // At the limit the caller gets null, and no id is used up.
    if (_activePeople.Count() + _peopleToDelete.Count() >= MAX_SIMULATENOUS_PEOPLE) {
        return nullptr;
    }

    const Ref<PeopleController> visitor = CreateController(New<PeopleModel>(IdCounter++));
    TryToBecomeSpecialClient(*visitor);
    TryToBecomeFan(visitor->GetId());
    return visitor;
}

Ref<IPeopleController> PeopleSystem::CreateVIPClient() {
    // Investors draw ids from the same counter as other visitors, since both share one map. The
    // limit on visitors isn't applied to them.
    const int id = IdCounter++;
    return _activePeople.Add(id, _vipSystem->CreatePerson(id));
}

Ref<PeopleController> PeopleSystem::CreateController(const Ref<PeopleModel>& model) {
    // The pool must be able to supply this view, as the result is used without a check.
    const Ref<PeopleView> view = _gameplayPool->getObject("PeopleView")->GetComponent<PeopleView>();
    const Ref<PeopleController> visitor = _container->Create<PeopleController>(model, view);
    visitor->Initialize();
    return _activePeople.Add(model->id, visitor);
}

void PeopleSystem::TryToBecomeSpecialClient(PeopleController& visitor) {
    const float draw = Random::Value();
    if (_managerEventPeopleService->IsManagerEventActive() &&
        _managerEventPeopleService->GetSpecialClientProbability() >= draw) {
        visitor.BeconeManagerEventSpecialClient();
    }
}

void PeopleSystem::TryToBecomeFan(int id) {
    const Ref<IslandModel> island = _marketSystem->CurrentIslandModel();
    if (!island) {
        return;
    }
    // The first success ends the loop, so chance makes a visitor a fan of one ride at most, and
    // earlier rides are favoured. At 0.2 the first ride has a chance of 0.2, the second 0.8 * 0.2
    // = 0.16 and the third 0.128.
    for (const Ref<GeneratorModelBase>& tokenRide : island->tokenGenerators) {
        if (_gameDynamicModel->GetVariableDouble("FAN_PROBABILITY", DefaultFanProbability) >= Random::Value()) {
            BecomeFan(id, tokenRide);
            return;
        }
    }
}

// First step of removal. The visitor stays in the active map until ProcessDeletedPeople runs, so
// it can still be found by id. Its fan counts are released now rather than then.
void PeopleSystem::DeletePeople(int id) {
    const Ref<PeopleController> visitor = _activePeople.GetOr(id);
    if (!visitor) {
        return;
    }
    visitor->ChangeManParentView();
    visitor->EnterNoneState();
    ReleaseFan(id);
    _peopleToDelete.Add(id);
    ForgetVIP(id);
}

void PeopleSystem::ProcessDeletedPeople() {
    // Takes the whole list and leaves an empty one, so ids added during the loop wait for the next
    // call. An id listed twice is harmless, because the second time no visitor is found.
    for (int id : std::exchange(_peopleToDelete, {})) {
        if (const Ref<PeopleController> visitor = _activePeople.GetOr(id)) {
            _activePeople.Remove(id);
            _marketSystem->RemovePeople(id);
            // The local reference keeps the controller alive after it has left the map, so it can
            // still hand over its view for the pool.
            if (const Ref<Node> view = visitor->Dispose()) {
                _gameplayPool->unloadObject(view);
            }
        }
        ForgetVIP(id);
    }
}

void PeopleSystem::ForgetVIP(int id) {
    // Removal calls this in both steps and for ordinary visitors too, so the id has to be checked
    // first.
    if (_vipSystem->IsVIPPerson(id)) {
        _vipSystem->RemovePerson(id);
    }
}

void PeopleSystem::DeleteAll() {
    for (int id : _activePeople.Keys()) {
        DeletePeople(id);
    }
    // Finishes at once instead of waiting for the next regular pass.
    ProcessDeletedPeople();
}

Ref<IPeopleController> PeopleSystem::GetControllerFor(int id) const {
    return _activePeople.GetOr(id);
}

List<Ref<IPeopleController>> PeopleSystem::ActivePeople() const {
    // The caller gets its own list, so it can delete visitors while going through it. Those marked
    // for deletion are still included.
    List<Ref<IPeopleController>> visitors;
    visitors.AddRange(_activePeople.Values());
    return visitors;
}

int PeopleSystem::PeoplePurchasingCount() const {
    return _activePeople.Values().CountIf(
        [](const Ref<PeopleController>& visitor) { return visitor->IsPurchasingInMarket(); });
}

Vec3 PeopleSystem::GetWorldPosition(int id) const {
    const Ref<PeopleController> visitor = _activePeople.GetOr(id);
    return visitor ? visitor->WorldPosition() : Vec3(0);
}

int PeopleSystem::GetVisitedZonesCount(int id) const {
    const Ref<PeopleController> visitor = _activePeople.GetOr(id);
    // An unknown id gives -1, which sets it apart from a visitor who has been nowhere yet.
    return visitor ? visitor->GetZonesVisited() : -1;
}

void PeopleSystem::GoToCheckout(int id) {
    if (const Ref<PeopleController> visitor = _activePeople.GetOr(id)) {
        visitor->GoToCheckout();
    }
}

void PeopleSystem::PayInCheckout(int id) {
    if (const Ref<PeopleController> visitor = _activePeople.GetOr(id)) {
        // Payment comes before the event, so listeners hear of it once it is done.
        visitor->PayInCheckout(visitor->GetValue());
        _eventsEmitter->OnPeoplePayCheckout(id);
    }
}

void PeopleSystem::SetInWaitingZone(int id) {
    const int rides =
        _marketSystem->GetShopsBuilt().CountIf([](const auto& ride) { return ride->ShouldAttractsCustomers(); });
    // With three rides attracting customers, a visitor with two visits waits for another and one
    // with three goes home. An unknown id counts as -1 and ends in GoToWaitingZone, which ignores
    // it.
    if (GetVisitedZonesCount(id) < rides) {
        GoToWaitingZone(id);
    } else {
        GoToExit(id, ePersonExitState::NORMAL);
    }
}

void PeopleSystem::GoToWaitingZone(int id) {
    if (const Ref<PeopleController> visitor = _activePeople.GetOr(id)) {
        // Queued only after the lookup, so the market never gets an id from here that has no
        // visitor.
        _marketSystem->AddToWaitingZoneQueue(id);
        visitor->GoToWaitingZone();
    }
}

void PeopleSystem::GoToWaitingWCZone(int id) {
    if (const Ref<PeopleController> visitor = _activePeople.GetOr(id)) {
        _toiletSystem->AddToToiletQueue(id);
        visitor->GoToWaitingWCZone();
    }
}

void PeopleSystem::ForceExitWaiting(int id) {
    _marketSystem->RemoveFromWaitingZone(id);
    // One who gives up before any ride leaves angry, while one who has had at least one leaves
    // normally.
    GoToExit(id, GetVisitedZonesCount(id) == 0 ? ePersonExitState::ANGRY : ePersonExitState::NORMAL);
}

void PeopleSystem::ForceExitWaitingWC(int id) {
    _toiletSystem->RemoveFromWaitingWC(id);
    GoToExit(id, ePersonExitState::SICK);
}

void PeopleSystem::GoToExit(int id, ePersonExitState exitState) {
    const Ref<PeopleController> visitor = _activePeople.GetOr(id);
    if (!visitor) {
        return;
    }

    switch (exitState) {
    case ePersonExitState::NORMAL:
        visitor->GoToExit();
        break;
    case ePersonExitState::ANGRY:
        visitor->ExitMarketAngry();
        break;
    case ePersonExitState::SICK:
        visitor->ExitMarketSick();
        break;
    }
    // A leaving visitor stops counting as a fan in the park here, though it is still walking out.
    // The later release in DeletePeople then finds nothing to undo.
    ReleaseFan(id);
}

void PeopleSystem::ExitMarket(int id) {
    if (const Ref<PeopleController> visitor = _activePeople.GetOr(id)) {
        visitor->ExitMarket();
    }
}

void PeopleSystem::AddValueTo(int id, double value) {
    if (const Ref<PeopleController> visitor = _activePeople.GetOr(id)) {
        visitor->AddValue(value);
    }
}

double PeopleSystem::GetValueFor(int id) const {
    const Ref<PeopleController> visitor = _activePeople.GetOr(id);
    return visitor ? visitor->GetValue() : 0;
}

double PeopleSystem::GetTotalAccumulatedValue() const {
    double total = 0;
    for (const auto& [id, visitor] : _activePeople) {
        // Visitors who aren't purchasing are left out, so the total can be lower than the sum over
        // everyone in the park.
        if (visitor->IsPurchasingInMarket()) {
            total += visitor->GetValue();
        }
    }
    return total;
}

void PeopleSystem::BecomeFan(int id, const Ref<GeneratorModelBase>& tokenRide) {
    const Ref<PeopleController> visitor = _activePeople.GetOr(id);
    if (!visitor) {
        return;
    }

    visitor->BecomeFan(*tokenRide);
    // The model must confirm the fan, and the record per visitor stops a repeated call from
    // counting the same ride twice.
    if (visitor->GetModel()->IsFan(tokenRide->id) && !_countedFans.GetOrAdd(id).Contains(tokenRide->id)) {
        _countedFans.At(id).Add(tokenRide->id);
        ++_fansInPark.GetOrAdd(tokenRide->id);
    }
}

void PeopleSystem::ReleaseFan(int id) {
    for (const std::string& rideId : _countedFans.GetOr(id)) {
        // The entry exists because BecomeFan adds to both maps together. Removing the record
        // afterwards makes a second release do nothing.
        --_fansInPark.At(rideId);
    }
    _countedFans.Remove(id);
}

} // namespace game
