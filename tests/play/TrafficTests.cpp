/*
 * Sends a hundred cars through the enlarged car park while a bus is called in, and looks after
 * every tenth of a second for vehicles in one place. At the end no car may have been turned away
 * and no slot may still be taken.
 */
#include "game/features/boosters/BusBoosterSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "support/CarsFromAbove.h"
#include "support/PlayTest.h"

namespace game {
namespace {

class TrafficTest : public support::PlayTest {};

TEST_F(TrafficTest, NeitherCarsNorBusesShareAPlaceHoweverManyComeAndGo) {
    Launch();
    MarketSystem& market = *Service<MarketSystem>();
    const Ref<ParkingController> parking = market.parkingController();
    // Only the cars made below may come, or the count of those turned away would include others.
    market.DisableCarSpawn();
    for (int row = 1; row < 9; ++row) { // The ninth level opens the garage.
        // Filled up before each purchase, so that the price of the one before does not matter.
        market.CurrentIslandModel()->money = 1e12;
        market.BuyEmployeeToGenerator(parking->GetId());
    }

    constexpr int Cars = 100;
    constexpr double SecondsBetweenCars = 0.8;
    constexpr double LastDriveSeconds = 30;
    Service<IBusBoosterSystem>()->ForceBus("BUS_BOOSTER_NORMAL");
    int turnedAway = 0;
    // A set, because the same collision is seen in many samples and should be listed once.
    std::set<std::string> collisions;
    for (int car = 0; car < Cars; ++car) {
        const Ref<CarController> arrival = market.CreateNormalCarWithPeople(0); // It leaves as soon as it has parked.
        turnedAway += arrival->Model()->TravelPhase == CarTravelPhase::DrivingBy;
        // The last car gets 30 seconds in place of 0.8, so that all can drive off before the slots
        // are counted.
        for (double second = 0; second < (car == Cars - 1 ? LastDriveSeconds : SecondsBetweenCars); second += 0.1) {
            player->Wait(0.1);
            collisions.merge(support::CarsInOnePlace());
        }
    }
    EXPECT_THAT(collisions, testing::IsEmpty());
    EXPECT_EQ(turnedAway, 0) << "Traffic keeps the park's customers away";
    EXPECT_EQ(parking->AvailableSlotsCount(), parking->TotalSlotsCount()) << "A car is stuck";
}

} // namespace
} // namespace game
