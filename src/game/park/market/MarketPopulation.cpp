// A park that has just loaded should not look empty.

#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/toilets/ToiletController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/checkouts/CheckoutController.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

namespace {

constexpr float TakenSlotsShare = 0.8f;
constexpr float QueuedVisitorsPerCar = 0.6f;
constexpr int ToiletPercent = 20;
constexpr int EntrancePercent = 40;
constexpr int VisitorsPerIdleCar = 2;

// Rolls anew on each call, so a toilet turned down in one pass of PopulateQueues may be accepted
// in the next.
bool Chance(int percent) {
    return Random::Range(0, 100) < percent;
}

/// While cars wait at the barrier, a new one joins them, even if a bay has just come free.
bool CanParkAtOnce(const ParkingController& parking) {
    return parking.HasAvailableSlot() && !parking.HasCarsInQueue();
}

bool WantsVisitors(const GeneratorModelBase& generator) {
    if (!generator.IsBuilt()) {
        return false;
    }
    // A toilet has its own queue limit and must also win the roll; the tests for attraction and
    // construction below apply to rides only.
    if (generator.IsToilet()) {
        return generator.peopleQueue.Count() < generator.MaxQueue() && Chance(ToiletPercent);
    }
    return generator.IsAttractionRide() && generator.ShouldAttractsCustomers() &&
           !generator.IsConstructionInProgress() &&
           generator.peopleQueue.Count() < generator.AttractionQueueMaxLength();
}

} // namespace

void MarketSystem::PopulateMarket() {
    const ParkingController& parking = *parkingController();
    const int cars = FloorToInt(static_cast<float>(parking.TotalSlotsCount()) * TakenSlotsShare);
    // With 50 bays the target is 40 cars, but if only 30 bays are free it drops to 30.
    PopulateMarket(Clamp(cars, 0, parking.AvailableSlotsCount()), true);
}

void MarketSystem::PopulateMarket(int carsToPlace, bool populateParking) {
    // The queues are filled first, and the cars they used come off the total. For 40 cars the aim
    // is 24 queued visitors; if 9 cars bring them, 31 are left for the parking.
    const int carsPlaced = PopulateQueues(FloorToInt(static_cast<float>(carsToPlace) * QueuedVisitorsPerCar));
    // Disabled car spawning stops only the idle cars; the queues above are filled regardless.
    if (populateParking && IsCarSpawnEnabled()) {
        PopulateParking(carsToPlace - carsPlaced);
    }
}

// Goes round the zones, one car to each willing generator, so that queues grow side by side. It
// ends when the visitors are placed, no car can park at once, or a whole pass brings no car. The
// budget is checked before each car, so the last one may exceed it slightly.
int MarketSystem::PopulateQueues(int peopleToPlace) {
    int cars = 0;
    int carsBeforePass = 0;
    do {
        carsBeforePass = cars;
        for (const auto& [zone, generator] : CurrentIslandModel()->zones) {
            if (peopleToPlace <= 0 || !CanParkAtOnce(*parkingController())) {
                return cars;
            }
            // BringCarToQueue uses the controller without testing it again, so a zone without one
            // has to be passed over here.
            if (FindController(zone) && WantsVisitors(*generator)) {
                peopleToPlace -= BringCarToQueue(*generator);
                ++cars;
            }
        }
    } while (cars > carsBeforePass);
    return cars;
}

int MarketSystem::BringCarToQueue(const GeneratorModelBase& generator) {
    const Ref<GeneratorControllerBase> controller = FindController(generator.id);
    const int room = generator.AttractionQueueMaxLength() - generator.peopleQueue.Count();
    // The car carries no more people than the queue has room for: a random 4 with room for 2
    // becomes 2.
    const auto visitors =
        CreateNewCarWithPeopleParked(std::min(parkingController()->CalculateRandomPeopleAmount(), room));
    for (const Ref<IPeopleController>& visitor : visitors) {
        if (const Ref<ToiletController> toilet = controller.As<ToiletController>()) {
            toilet->ComeToQueueNow(visitor);
        } else {
            controller->GoToAttractionRideNow(visitor);
        }
    }
    return visitors.Count();
}

void MarketSystem::PopulateParking(int carsToPlace) {
    List<Ref<CheckoutController>> entrances;
    for (const auto& [zone, generator] : CurrentIslandModel()->zones) {
        // The cast gives null for a controller of another kind, which leaves only built checkouts
        // in the list.
        if (const auto entrance = FindController(zone).As<CheckoutController>(); entrance && generator->IsBuilt()) {
            entrances.Add(entrance);
        }
    }

    for (int car = 0; car < carsToPlace && CanParkAtOnce(*parkingController()); ++car) {
        // Cars take the entrances in turn: with three, cars 0 to 3 go to 0, 1, 2 and 0. With none,
        // the visitors all go to the waiting zone.
        const Ref<CheckoutController> entrance = entrances.IsEmpty() ? nullptr : entrances[car % entrances.Count()];
        for (const Ref<IPeopleController>& visitor : CreateNewCarWithPeopleParked(VisitorsPerIdleCar)) {
            // Room is asked for each visitor, since the one before may have taken the last place;
            // whoever fails a test waits instead.
            if (entrance && visitor->GetZonesVisited() == 0 && Chance(EntrancePercent) && entrance->CanPlaceNew()) {
                entrance->SetPeopleOnQueue(visitor);
            } else {
                _peopleSystem->SetInWaitingZone(visitor->GetId());
                visitor->TeleportToWaitZone();
            }
        }
    }
}

} // namespace game
