#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarView.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "support/CarsFromAbove.h"
#include "support/PlayTest.h"

namespace game {
namespace {

class TrafficTest : public support::PlayTest {};

TEST_F(TrafficTest, NoTwoCarsShareAPlaceHoweverManyComeAndGo) {
    Launch();
    MarketSystem& market = *Service<MarketSystem>();
    const Ref<ParkingController> parking = market.parkingController();
    market.DisableCarSpawn();
    for (int row = 1; row < 9; ++row) { // The ninth level opens the garage.
        market.CurrentIslandModel()->money = 1e12;
        market.BuyEmployeeToGenerator(parking->GetId());
    }

    constexpr int Cars = 100;
    constexpr double SecondsBetweenCars = 0.8;
    constexpr double StaySeconds = 12;
    List<Ref<CarController>> cars;
    std::set<std::string> collisions;
    int parked = 0;
    for (double second = 0; second < Cars * SecondsBetweenCars + 2 * StaySeconds; second += 0.1) {
        if (cars.Count() < Cars && second >= cars.Count() * SecondsBetweenCars) {
            cars.Add(market.CreateNormalCarWithPeople(1));
        }
        for (int index = 0; index < cars.Count(); ++index) {
            const bool isTimeToGo = second > index * SecondsBetweenCars + StaySeconds;
            if (isTimeToGo && cars[index]->Model() && cars[index]->IsCarParked()) {
                cars[index]->ExitParking();
                ++parked;
            }
        }
        player->Wait(0.1);
        collisions.merge(support::CarsInOnePlace());
    }
    EXPECT_THAT(collisions, testing::IsEmpty());
    EXPECT_GT(parked, Cars * 9 / 10) << "Traffic keeps the park's customers away";
}

} // namespace
} // namespace game
