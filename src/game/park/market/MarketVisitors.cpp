// The steps of a visit that go through the market: cars, queues and the payment at the entrance.

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/park/common/GlobalConstants.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"
#include "game/park/view/MarketVisualFeedbackSystem.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleModel.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

namespace {

constexpr float MoneyFeedbackRise = 3;
// Compared with a draw that starts at 0, so a draw of 5 plays a happy client and a draw of 6 a
// cash register.
constexpr int HappyClientPercent = 6;
constexpr int CheckoutSoundVariants = 4;

} // namespace

// Cars.

Ref<CarController> MarketSystem::CreateNormalCarWithPeople(int peopleAmount) {
    const Ref<CarController> car = _carSystem->CreateNormalCar();
    // Passengers are seated before StartParking, so the car already carries its people when
    // parking begins. The other car builders keep the same order.
    SeatNormalClients(*car, peopleAmount);
    car->StartParking();
    return car;
}

Ref<CarController> MarketSystem::CreatePremiumCarWithPeople(const std::string& premiumCarId, int peopleAmount) {
    const Ref<CarController> car = _carSystem->CreatePremiumCar(premiumCarId);
    SeatNormalClients(*car, peopleAmount);
    car->StartParking();
    return car;
}

Ref<CarController> MarketSystem::CreateVIPCarWithPeople(int peopleAmount) {
    const Ref<CarController> car = _carSystem->CreateVipCar();
    // VIP clients come from their own factory call, so this loop stands in for SeatNormalClients.
    for (int seat = 0; seat < peopleAmount; ++seat) {
        car->AddPeople(_peopleSystem->CreateVIPClient());
    }
    car->StartParking();
    return car;
}

List<Ref<IPeopleController>> MarketSystem::CreateNewCarWithPeopleParked(int peopleAmount) {
    const Ref<CarController> car = _carSystem->CreateNormalCar();
    // The list is kept because the caller gets the visitors back, not the car. It can be shorter
    // than peopleAmount.
    const List<Ref<IPeopleController>> visitors = SeatNormalClients(*car, peopleAmount);
    car->StartParking(); // This is what finds it a slot.
    car->ForceParked();
    return visitors;
}

List<Ref<IPeopleController>> MarketSystem::SeatNormalClients(CarController& car, int peopleAmount) {
    List<Ref<IPeopleController>> visitors;
    for (int seat = 0; seat < peopleAmount; ++seat) {
        // CreateNormalClient may return null. That seat is skipped, not retried: asking for 4 with
        // one failure gives 3 visitors, both in the car and in the list.
        if (const Ref<IPeopleController> visitor = _peopleSystem->CreateNormalClient()) {
            car.AddPeople(visitor);
            visitors.Add(visitor);
        }
    }
    return visitors;
}

Ref<CarController> MarketSystem::GetCarGoingToParking() {
    const Ref<CarController> car = _carSystem->GetCarGoingToParking();
    // With no car on its way, this creates one with a single visitor and starts it parking, so the
    // call can add to the traffic and is not a plain lookup.
    return car ? car : CreateNormalCarWithPeople(1);
}

// The way in.

void MarketSystem::EnterToParking(int newId, const Ref<IPeopleController>& controller,
                                  const Ref<PeopleModel>& peopleModel) {
    // The model is registered under its id before the controller enters, so GetPeopleList already
    // includes the visitor while EnterParking runs. RemovePeople takes the entry out again.
    CurrentIslandModel()->people.Set(newId, peopleModel);
    controller->EnterParking();
}

void MarketSystem::EnterVIPZone(const Ref<IPeopleController>& controller) {
    // Takes the same route as other visitors, with the id and model read from the controller
    // itself.
    EnterToParking(controller->GetId(), controller, controller->GetModel());
}

void MarketSystem::EnterToMarket(int id) {
    // The visitor stops counting as in the parking before being sent to the checkout.
    --CurrentIslandModel()->InParkingCounter;
    _peopleSystem->GoToCheckout(id);
}

void MarketSystem::AddToCheckoutQueue(int id) {
    CurrentIslandModel()->queueCheckout.Add(id);
}

int MarketSystem::GetNextCheckoutInQueue() const {
    const List<int>& queue = CurrentIslandModel()->queueCheckout;
    // An empty queue gives -1, so callers must test for it before using the result as an id. The
    // id stays in the queue until RemoveFirstCheckoutQueue is called.
    return queue.IsEmpty() ? -1 : queue.First();
}

void MarketSystem::RemoveFirstCheckoutQueue() {
    // Removes by position, not by id, so it drops whoever is at the front at that moment. The
    // queue must not be empty.
    CurrentIslandModel()->queueCheckout.RemoveAt(0);
}

void MarketSystem::Checkout(int peopleId, const std::string& checkoutId) {
    ++CurrentIslandModel()->customersServed;
    // The money is worked out and credited before PayInCheckout runs, so it rests on the value the
    // visitor has on arrival here. The move to the waiting zone comes last.
    AddCheckoutMoney(peopleId, checkoutId);
    _peopleSystem->PayInCheckout(peopleId);
    _peopleSystem->SetInWaitingZone(peopleId);
}

void MarketSystem::AddCheckoutMoney(int peopleId, const std::string& checkoutId) {
    // The booster multiplies the visitor's value once, and the same result is both credited and
    // shown: a value of 10 with a multiplier of 2 adds 20 and displays 20.
    const double amount = _peopleSystem->GetValueFor(peopleId) * _draftBoosterSystem->GetTotalBoosterMultiplier();
    _currenciesSystem->Add(CurrencyIds::Money, amount, {checkoutId, GlobalConstants::CHECKOUT_CONTEXT},
                           _model->currentIslandId, /*skipEventProgressCheck=*/false, checkoutId);
    // Feedback appears at the visitor's position and is silent.
    _visualFeedback->ShowCurrentMoneyFeedback(amount, _peopleSystem->GetWorldPosition(peopleId), MoneyFeedbackRise,
                                              /*delay=*/0, /*showBackground=*/false, /*playSound=*/false);
}

void MarketSystem::PlayRandomCheckout() {
    const char* sound = Random::Range(0, 100) < HappyClientPercent ? "happy_client_" : "cash_register_";
    // The upper bound is raised by one to bring the last variant into the range, so the number
    // added to the sound name runs from 1 to 4.
    _audioSystem->Play(sound + std::to_string(Random::Range(1, CheckoutSoundVariants + 1)));
}

// From ride to ride.

void MarketSystem::EnterWaitZone(int id) {
    _peopleSystem->SetInWaitingZone(id);
}

void MarketSystem::AddToWaitingZoneQueue(int id) {
    List<int>& queue = CurrentIslandModel()->queueNextZone;
    // An id may wait here only once. A duplicate is logged and dropped, and the visitor keeps the
    // earlier place in the queue.
    if (queue.Contains(id)) {
        Debug::LogErrorFormat("AddToWaitingZoneQueue already contains ID {}", id);
        return;
    }
    queue.Add(id);
}

void MarketSystem::RemoveFromWaitingZone(int peopleId) {
    CurrentIslandModel()->queueNextZone.Remove(peopleId);
}

Ref<IPeopleController> MarketSystem::GetCustomer(int zoneBit) {
    List<int>& queue = CurrentIslandModel()->queueNextZone;
    // Finds the first visitor in queue order who has not been to this zone. Ids without a
    // controller are passed over and stay in the queue.
    const int place = queue.FindIndex([&](int id) {
        const Ref<IPeopleController> visitor = _peopleSystem->GetControllerFor(id);
        return visitor && !visitor->HasVisited(zoneBit);
    });
    // TakeAt removes the chosen id as it returns it, so the same visitor is not handed to two
    // rides. With 4, 7 and 9 waiting and 4 already served by this zone, 7 is returned and 4 and 9
    // remain. Null means nobody suits.
    return place >= 0 ? _peopleSystem->GetControllerFor(queue.TakeAt(place)) : nullptr;
}

void MarketSystem::PeopleDispatched(int id, double value, bool goToWaitingZone) {
    // The value is added whether or not the visitor goes on to the waiting zone. It feeds the
    // amount that AddCheckoutMoney reads through GetValueFor.
    _peopleSystem->AddValueTo(id, value);
    if (goToWaitingZone) {
        _peopleSystem->SetInWaitingZone(id);
    }
}

List<Ref<PeopleModel>> MarketSystem::GetPeopleList() const {
    return CurrentIslandModel()->people.Values();
}

int MarketSystem::PeoplePurchasingInMarketCount() const {
    return _peopleSystem->PeoplePurchasingCount();
}

// The way out.

void MarketSystem::ForceExitWaitingZone(int id) {
    _peopleSystem->ForceExitWaiting(id);
}

void MarketSystem::ForceExitWaitingWCZone(int id) {
    _peopleSystem->ForceExitWaitingWC(id);
}

void MarketSystem::ExitMarket(int peopleId) {
    _peopleSystem->ExitMarket(peopleId);
}

void MarketSystem::RemovePeople(int peopleId) {
    // Having no current island is accepted here, and the call then does nothing.
    if (const Ref<IslandModel> island = CurrentIslandModel()) {
        island->people.Remove(peopleId);
    }
}

// Places.

Ref<Node> MarketSystem::GetExitTransform() const {
    return _view->GetExitTransform();
}

Vec3 MarketSystem::GetRandomWaitingPosition() const {
    return _view->GetRandomWaitingPosition();
}

Vec3 MarketSystem::GetRandomCheckoutWaitingPosition() const {
    return _view->GetRandomCheckoutWaitingPosition();
}

Ref<Node> MarketSystem::VIPSpawnPoint() const {
    return _view->VIPSpawnPoint();
}

List<Ref<Node>> MarketSystem::GetVIPGemsPathPoints() const {
    return _view->GetVIPGemsPathPoints();
}

List<Ref<Node>> MarketSystem::GetVIPMoneyPathPoints() const {
    return _view->GetVIPMoneyPathPoints();
}

} // namespace game
