/*
 * Keeps one bus drawn ahead as the offer, and a queue of buses that make their trips in turn.
 * SpawnBus queues the offered bus, while ForceBus and BringBackPassengers queue others beside it.
 * The head of the queue is the one driving; when it reports OnLeavesMap it is taken off and the
 * one behind it sets out. Once the offered bus has gone, the next offer is drawn. The number of
 * people aboard the queued buses is kept in a statistic of the market, from which Initialize
 * brings them back.
 */
#include "game/features/boosters/BusBoosterSystem.h"

#include "game/base/kernel/bus/IMessageBus.h"
#include "game/features/boosters/BoosterEvents.h"
#include "game/features/boosters/BusBoosterController.h"
#include "game/features/boosters/BusBoosterRepository.h"
#include "game/features/boosters/BusBoosterView.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

namespace {

/// An entrance with this many in its queue has no use for more.
constexpr int FullEntranceQueue = 4;

/// Followed by an island's id: how many are still aboard the buses there.
constexpr const char* PassengersPrefix = "BUS_PASSENGERS_";

} // namespace

DESCRIBE(BusBoosterSystem) {
    INJECT(_repository, _modelFactory, _controllerFactory, _gameStaticModel, _peopleSystem);
}

void BusBoosterSystem::Initialize() {
    Dispose();
    // The records come first, since both the offer and the bus for returning passengers are drawn
    // from them.
    _records = _repository->GetBusBoosterStaticModels();
    PrepareForNextBoost();
    BringBackPassengers();
}

void BusBoosterSystem::Dispose() {
    // The offered bus may be in the queue and in _nextBus at once, and is then disposed of twice,
    // which it allows. This sets the buses' counts to 0 without saving them, so the statistic
    // still holds the passengers for BringBackPassengers.
    for (const Ref<BusBoosterController>& bus : std::exchange(_busQueue, {})) {
        bus->Dispose();
    }
    if (const Ref<BusBoosterController> bus = std::exchange(_nextBus, nullptr)) {
        bus->Dispose();
    }
    _isActive = false;
    StartWaiting(0);
}

// ---- The offer ----

Ref<BoosterStaticModel> BusBoosterSystem::BoosterStaticModel() const {
    return _nextBus ? _nextBus->Model().StaticModel : nullptr;
}

void BusBoosterSystem::Dismiss() {
    // A bus that has been taken makes its trip.
    if (!_isActive) {
        TimedBooster::Dismiss();
    }
}

int BusBoosterSystem::NextBusOccupation() const {
    return _nextBus ? _nextBus->Model().PeopleInsideCount : 0;
}

bool BusBoosterSystem::NextBusIsPremium() const {
    return _nextBus && !_gameStaticModel->FindIngamesByItemId(_nextBus->Model().Id()).IsEmpty();
}

int BusBoosterSystem::NextBusPremiumPrice() const {
    if (!_nextBus) {
        return 0;
    }
    const auto purchases = _gameStaticModel->FindIngamesByItemId(_nextBus->Model().Id());
    // Only a single match gives a price. With several the bus still counts as premium, but its
    // price is 0.
    return purchases.Count() == 1 ? purchases.First()->amount : 0;
}

bool BusBoosterSystem::CanSpawnBus(const std::string& busId) const {
    // A name waives the wait alone; room at the entrances and the statistic requirements are asked
    // of every bus.
    const bool isDue = !busId.empty() || TimeForNextBus() <= 0;
    return isDue && RoomAtEntrances() > 0 && MeetsStatisticRequirements();
}

int BusBoosterSystem::RoomAtEntrances() const {
    int room = 0;
    for (const auto& [zone, generator] : _marketSystem->CurrentIslandModel()->zones) {
        if (generator->IsEntrance() && generator->IsBuilt()) {
            const int waiting = generator.Cast<GeneratorModelCommon>()->entranceQueue.Count();
            // Queues of 1, 3 and 6 leave room for 3 + 1 + 0 = 4. Without the lower bound the
            // overfull entrance would take 2 away from the others.
            room += std::max(FullEntranceQueue - waiting, 0);
        }
    }
    return room;
}

void BusBoosterSystem::PrepareForNextBoost() {
    // The old bus returns its view before the new one asks the pool, so the same kind can be drawn
    // again with that view.
    if (_nextBus) {
        _nextBus->Dispose();
    }
    _nextBus = CreateBus(GetRandomBus());
    TimedBooster::PrepareForNextBoost();
}

// Draws by weight, adding up from the end of the list. With weights 50, 30 and 20, a draw of 15
// gives the last record, 45 the second (20 + 30) and 80 the first. No records give an empty
// result, which CreateBus passes on.
Ref<BoosterStaticModel> BusBoosterSystem::GetRandomBus() const {
    float totalWeight = 0;
    for (const auto& record : _records) {
        totalWeight += record->appear_probability;
    }

    const float draw = Random::Range(0.0f, totalWeight);
    float weight = 0;
    for (int index = _records.Count() - 1; index >= 0; --index) {
        weight += _records[index]->appear_probability;
        // The total was added up in the other order, so rounding may leave this sum just below the
        // draw. The first record then takes it.
        if (weight >= draw || index == 0) {
            return _records[index];
        }
    }
    return nullptr;
}

Ref<BusBoosterController> BusBoosterSystem::CreateBus(const Ref<game::BoosterStaticModel>& record) {
    if (!record) {
        return nullptr;
    }
    const auto bus = _controllerFactory->Create(_modelFactory->Create(record));
    bus->Initialize();
    return bus->IsInitialized() ? bus : nullptr;
}

// ---- Trips ----

void BusBoosterSystem::SpawnBus() {
    if (!_nextBus || _isActive) {
        return;
    }
    // Set before Enqueue, which may send the bus and announce the start at once; listeners then
    // find the booster active.
    _isActive = true;
    StartWaiting(DelayBetweenBoosts());
    Enqueue(_nextBus);
    SendAnalytics("Video Watched");
}

void BusBoosterSystem::ForceBus(const std::string& busId) {
    if (const Ref<BusBoosterController> bus = CreateBus(_repository->GetBusBoosterStaticModel(busId))) {
        Enqueue(bus);
    }
}

/// Whoever was still aboard when the player left the island comes in a bus of their own, and leaves the offer as it is.
void BusBoosterSystem::BringBackPassengers() {
    const int passengers = ToInt(_marketSystem->GetStatistic(PassengersStatistic()));
    if (passengers <= 0) {
        return;
    }
    if (const Ref<BusBoosterController> bus = CreateBus(GetRandomBus())) {
        // Replaces the number that Initialize drew, and does so before Enqueue saves the sum.
        bus->SetOccupation(passengers);
        Enqueue(bus);
    }
}

std::string BusBoosterSystem::PassengersStatistic() const {
    return PassengersPrefix + _marketSystem->CurrentIslandModel()->id;
}

// Only queued buses count. The passengers of an offer that nobody has taken are not owed to the
// player.
void BusBoosterSystem::RememberPassengers() {
    int passengers = 0;
    for (const Ref<BusBoosterController>& bus : _busQueue) {
        passengers += bus->Model().PeopleInsideCount;
    }
    _marketSystem->SetStatistic(PassengersStatistic(), passengers, /*ignoreEvent=*/true);
}

void BusBoosterSystem::Enqueue(const Ref<BusBoosterController>& bus) {
    bus->OnLeavesMap = Action<>(this, &BusBoosterSystem::OnBusLeavesMap).Weakly();
    _busQueue.Add(bus);
    RememberPassengers();
    // A count of 1 means that no other bus is under way. Otherwise this one waits until
    // OnBusLeavesMap sends it.
    if (_busQueue.Count() == 1) {
        SendFirstBus();
    }
}

void BusBoosterSystem::SendFirstBus() {
    _busQueue.First()->GoToMarket();
    // Only the offered bus is announced, and only when it sets out, which may be well after
    // SpawnBus if others are ahead of it.
    if (_busQueue.First() == _nextBus) {
        _messageBus->Notify(BoosterStartedEvent{BoosterType()});
    }
}

void BusBoosterSystem::OnBusLeavesMap() {
    // Compared before PrepareForNextBoost puts another bus into _nextBus. The finish is announced
    // last, when the new offer is in place and the booster is no longer active.
    const bool wasOffered = _busQueue.TakeAt(0) == _nextBus;
    if (!_busQueue.IsEmpty()) {
        SendFirstBus();
    }
    if (wasOffered) {
        PrepareForNextBoost();
        _isActive = false;
        _messageBus->Notify(BoosterFinishedEvent{BoosterType()});
    }
}

Vec3 BusBoosterSystem::PeopleSpawnPoint() const {
    return _marketSystem->View()->BusOnFootEntryPath().First()->Position();
}

Ref<IPeopleController> BusBoosterSystem::CreateClient() {
    // The controller has just lowered its count, so saving here keeps the statistic in step with
    // each passenger who gets out.
    RememberPassengers();
    return _peopleSystem->CreateNormalClient();
}

List<Vec3> BusBoosterSystem::CreatePathForBusEntry() const {
    return _marketSystem->parkingController()->CreatePathForBusEntry();
}

List<Vec3> BusBoosterSystem::CreatePathForBusExit() const {
    return _marketSystem->parkingController()->CreatePathForBusExit();
}

void BusBoosterInstaller::InstallBindings(Container& container) {
    container.Bind<IBusBoosterSystem>().To<BusBoosterSystem>();
    container.Bind<IBusBoosterRepository>().To<BusBoosterRepository>();
    container.Bind<IBusBoosterModelFactory>().To<BusBoosterModelFactory>();
    container.Bind<IBusBoosterControllerFactory>().To<BusBoosterControllerFactory>();
    container.Bind<IBusBoosterViewFactory>().To<BusBoosterViewFactory>();
}

} // namespace game
