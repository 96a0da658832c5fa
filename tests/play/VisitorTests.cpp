/*
 * Follows visitors through the park, from the tunnel and the car park to the rides and home again,
 * along with the vans and investors that bring money or gems. The fixture launches the game, stops
 * cars from coming by themselves and lets the park empty, so that later counts of people, cars and
 * bays come from what a test creates. Tests then drive the market, people and car systems
 * directly, run the engine for a while and read the models. Most sums are exact because the purse
 * is emptied after the first ride is built.
 */
#include "backend/LocalServer.h"
#include "engine/render/MeshRenderer.h"
#include "game/base/kernel/feedback/ParticlePooleable.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/toilets/ToiletController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/cars/CarController.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/parking/AutomaticDoor.h"
#include "game/park/visitors/parking/ParkingController.h"
#include "game/park/visitors/people/Man.h"
#include "game/park/visitors/people/PeopleController.h"
#include "game/park/visitors/people/PeopleParticleController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/people/PeopleView.h"
#include "game/park/visitors/vans/MoneyVanStaticModel.h"
#include "game/park/visitors/vans/MoneyVanSystem.h"
#include "game/park/visitors/vip/VIPHelicopter.h"
#include "game/park/visitors/vip/VIPSystem.h"
#include "support/PlayTest.h"

#include <set>

namespace game {
namespace {

using eStatus = PeopleModel::eStatus;

/// Starts from an empty park to which no car comes by itself.
class VisitorTest : public support::PlayTest {
protected:
    void SetUp() override {
        Launch();
        market = Service<MarketSystem>();
        people = Service<PeopleSystem>();
        cars = Service<CarSystem>();
        parking = market->parkingController();
        market->DisableCarSpawn();
        // Those already in the park need time to leave, which is given in steps of 5 seconds, up
        // to 200. Spawning is switched off first, or new cars would keep the count from reaching
        // zero.
        for (int waited = 0; waited < 200 && people->ActivePeopleCount() + cars->ActiveCarsCount() > 0; waited += 5) {
            Wait(5);
        }
        ASSERT_EQ(people->ActivePeopleCount() + cars->ActiveCarsCount(), 0);
    }

    static void Wait(double seconds) { Engine::Current().Run(seconds); }
    void GiveMoney() { market->CurrentIslandModel()->money = 1e12; }

    // Buys the first level of the first shop and empties the purse again, so that money seen
    // afterwards was earned during the test.
    Ref<GeneratorModelBase> BuildFirstRide() {
        const Ref<GeneratorModelBase> ride = market->CurrentIslandModel()->shops.First();
        GiveMoney();
        // EXPECT and not ASSERT, since a fatal assertion needs a function that returns void.
        EXPECT_TRUE(market->TryToLevelUpGenerator(ride->id));
        market->CurrentIslandModel()->money = 0;
        return ride;
    }

    Ref<MarketSystem> market;
    Ref<PeopleSystem> people;
    Ref<CarSystem> cars;
    Ref<ParkingController> parking;
};

TEST_F(VisitorTest, AFamilyParksPaysRidesAndGoesHome) {
    const Ref<GeneratorModelBase> ride = BuildFirstRide();
    const Ref<CarController> car = market->CreateNormalCarWithPeople(2);
    // Both models are taken while the two still sit in the car, with the driver first, so they can
    // be followed once they have got out.
    const Ref<PeopleModel> driver = car->Model()->peopleInside[0]->GetModel();
    const Ref<PeopleModel> passenger = car->Model()->peopleInside[1]->GetModel();

    std::set<eStatus> ofDriver;
    std::set<eStatus> ofPassenger;
    // Advances one step at a time, up to 60 * 180 = 10,800, so that a status held only briefly is
    // still seen. It ends early once the park is empty.
    for (int frame = 0; frame < 60 * 180 && people->ActivePeopleCount() + cars->ActiveCarsCount() > 0; ++frame) {
        Engine::Current().Step();
        ofDriver.insert(driver->status);
        ofPassenger.insert(passenger->status);
    }

    using enum eStatus;
    EXPECT_THAT(ofDriver, testing::IsSupersetOf({CHECKOUT, BUYING_TICKETS, WAY_TO_SHOP_QUEUE, WAY_TO_PARKING, EXIT}));
    EXPECT_THAT(ofPassenger, testing::Contains(EXIT_BRIDGE));
    // Equality rather than a bit test: the only ride that was built is also the only zone that may
    // have been visited.
    EXPECT_EQ(driver->visitedZonesORed, ride->BitId());
    // The purse started at zero, so two visitors have to bring in more than two basic tickets:
    // over 20 for a production of 10.
    EXPECT_GT(Money(), 2 * ride->GetCurrentProduction());
    EXPECT_EQ(people->ActivePeopleCount() + cars->ActiveCarsCount(), 0);
    EXPECT_EQ(parking->AvailableSlotsCount(), parking->TotalSlotsCount());
}

TEST_F(VisitorTest, AFigureIsTakenOutOfItsCabinBeforeAnotherVisitorGetsIt) {
    const Ref<IPeopleController> visitor = people->CreateNormalClient();
    const Ref<Node> figure = visitor.Cast<PeopleController>()->VisualObject();
    const Ref<PeopleView> view = figure->GetComponentInParent<PeopleView>();
    people->DeletePeople(visitor->GetId());
    // Moves the figure under another node between the request to delete its visitor and the
    // processing of it. Processing must bring the figure back under its own view, or the next
    // visitor would get a view without one.
    view->SetInSeat(market->View()->GetNode(), {}); // It was about to hop in.
    people->ProcessDeletedPeople();
    EXPECT_EQ(figure->GetComponentInParent<PeopleView>(), view);
}

TEST_F(VisitorTest, AFullCarParkMakesCarsQueueThenPassAndANewRowLetsThemIn) {
    const int bays = parking->TotalSlotsCount();
    List<Ref<CarController>> arrivals;
    // Fills the bays and then the queue, with one person to a car, so the number of people later
    // equals the number of arrivals.
    while (parking->HasAvailableSlot() || parking->HasAvailableQueueSlot()) {
        arrivals.Add(market->CreateNormalCarWithPeople(1));
    }
    const Ref<CarController> passing = market->CreateNormalCarWithPeople(3);

    Wait(17); // They come out of the tunnel one after another.
    EXPECT_EQ(parking->UsedSlots(), bays);
    EXPECT_EQ(arrivals.Last()->Model()->TravelPhase, CarTravelPhase::WaitingOnParkingQueue);
    // The car that found neither a bay nor a place in the queue has lost its model, and its three
    // people are missing from the count below.
    EXPECT_FALSE(passing->Model());
    EXPECT_EQ(people->ActivePeopleCount(), arrivals.Count());

    GiveMoney();
    market->BuyEmployeeToGenerator(parking->GetId());
    EXPECT_EQ(parking->TotalSlotsCount(), bays + ParkingController::SlotsPerLevel);
    BuildFirstRide();
    market->PopulateMarket();
    // The new row is free, yet the cars just created may not take it while others wait. The queue
    // moves up during the next 8 seconds.
    EXPECT_EQ(parking->UsedSlots(), bays) << "No car jumps the queue";
    Wait(8);
    EXPECT_FALSE(parking->HasCarsInQueue());
    EXPECT_TRUE(arrivals.Last()->IsCarParked());
}

TEST_F(VisitorTest, ThoseWhomTheEntranceHasNoRoomForLeaveAngryAndTheOthersFindTheToilets) {
    List<Ref<PeopleModel>> crowd;
    // Five people to a car in every open bay is more than the entrance can take, which is what
    // makes some of them angry.
    while (parking->HasAvailableSlot()) {
        for (const Ref<IPeopleController>& visitor : market->CreateNormalCarWithPeople(5)->Model()->peopleInside) {
            crowd.Add(visitor->GetModel());
        }
    }
    const auto isAnyoneAngry = [] {
        // Effects are recognised by how their node's name begins, so a suffix after the prefix
        // does no harm.
        return Scenes::FindComponents<ParticlePooleable>().Any([](const Ref<ParticlePooleable>& effect) {
            return effect->GetNode().Name().starts_with(PeopleParticleController::ANGRY_FX);
        });
    };
    ASSERT_TRUE(player->WaitUntil(isAnyoneAngry, 40));
    EXPECT_TRUE(crowd.Any([](const Ref<PeopleModel>& visitor) {
        const bool isLeaving = visitor->status == eStatus::WAY_TO_PARKING || visitor->status == eStatus::EXIT_BRIDGE ||
                               visitor->status == eStatus::EXIT;
        // On the way out without having visited a zone: this tells those who were turned away from
        // those who leave after a ride.
        return isLeaving && visitor->totalVisitedZones == 0;
    }));

    // The toilets need visitors who stay, so cars may come by themselves again for up to 240
    // seconds.
    market->EnableCarSpawn();
    const auto toilets = market->FindController("TOILET").Cast<ToiletController>();
    EXPECT_TRUE(player->WaitUntil([&] { return toilets->GetCurrentWCUsedCount() > 0; }, 240));
}

TEST_F(VisitorTest, FansAndPremiumCarsHaveLooksOfTheirOwn) {
    const auto isDrawn = [](const std::string& model) {
        // The mesh is checked first because a renderer may have none yet, and only the beginning
        // of its name has to match.
        return Scenes::FindComponents<MeshRenderer>().Any([&](const Ref<MeshRenderer>& renderer) {
            return renderer->GetMesh() && renderer->GetMesh()->Name().starts_with(model);
        });
    };
    market->CreatePremiumCarWithPeople("PREMIUM_CAR_CAMPER", 2);
    ASSERT_TRUE(player->WaitUntil([] { return !Scenes::FindComponents<Man>().IsEmpty(); }, 20));
    EXPECT_TRUE(isDrawn("car_camper"));

    Scenes::FindComponent<Man>()->RandomizeFanVisuals("STAR_CAROUSEL");
    EXPECT_TRUE(isDrawn("star_fan"));
}

TEST_F(VisitorTest, TheNinthLevelParksCarsUnderground) {
    GiveMoney();
    while (parking->Model()->TotalEmployees() < 9) {
        market->BuyEmployeeToGenerator(parking->GetId());
    }
    ASSERT_EQ(parking->UndergroundTotalSlotsCount(), 6);
    // The surface has to be full before the next car, or that car would park there and never reach
    // the barrier.
    while (parking->HasSurfaceParkingSlot()) {
        market->CreateNormalCarWithPeople(1);
    }

    const Ref<CarController> car = market->CreateNormalCarWithPeople(1);
    const Ref<AutomaticDoor> barrier = Scenes::FindComponent<AutomaticDoor>();
    EXPECT_TRUE(player->WaitUntil([&] { return barrier->IsOpen(); }, 40));
    Wait(4);
    EXPECT_EQ(car->Model()->TravelPhase, CarTravelPhase::ParkedUnderground);
    market->BuyEmployeeToGenerator(parking->GetId());
    // Of 6 bays one is taken, which leaves 5. The next level brings the total to 12, so 11 are
    // free.
    EXPECT_EQ(parking->UndergroundAvailableSlotsCount(), 11);

    // The one entrance cannot take such a crowd, and those whom it turns away drive home too.
    Wait(120);
    EXPECT_EQ(cars->ActiveCarsCount(), 0);
    EXPECT_EQ(parking->AvailableSlotsCount(), parking->TotalSlotsCount());
}

TEST_F(VisitorTest, AtTheLimitOfVisitorsAnEmptyCarLeavesAgain) {
    // Creation answers null once the limit is reached, which ends the loop.
    while (people->CreateNormalClient()) {
    }
    EXPECT_EQ(people->ActivePeopleCount(), PeopleSystem::MAX_SIMULATENOUS_PEOPLE);

    // The car comes, but none of its three people can be created. It must still leave and give its
    // bay back.
    market->CreateNormalCarWithPeople(3);
    Wait(20);
    EXPECT_EQ(cars->ActiveCarsCount(), 0);
    EXPECT_EQ(parking->AvailableSlotsCount(), parking->TotalSlotsCount());
}

TEST_F(VisitorTest, BonusesRaiseTheTicket) {
    const Ref<GeneratorModelBase> ride = BuildFirstRide();
    const Ref<IBonusesSystem> bonuses = Service<IBonusesSystem>();
    const Ref<PeopleController> visitor = people->CreateNormalClient().Cast<PeopleController>();
    const std::string owner = "PEOPLE_" + std::to_string(visitor->GetId());
    // Calculating a price also moves the visitor on to the next ticket, so the order and the
    // number of these calls matter. Dividing by the production leaves only the bonuses.
    const auto nextTicket = [&] { return visitor->CalculateTicketPrice(*ride) / ride->GetCurrentProduction(); };

    bonuses->UpdateLocalBonus(owner, "COMMITTED_CUSTOMERS_MULTIPLIER", "TEST", 0.5f);
    EXPECT_NEAR(nextTicket(), 1, 1e-6);
    EXPECT_NEAR(nextTicket(), 1.5, 1e-6);

    visitor->MarkHasVisited(4);
    visitor->MarkHasVisited(8);
    bonuses->UpdateGlobalBonus("ENTHUSIASTIC_CUSTOMERS_MULTIPLIER", "TEST", 0.1f);
    // The third ticket counts the 0.5 twice, 1 + 2 * 0.5 = 2, and the global bonus adds a factor
    // of 1.3, for 2.6 in all.
    EXPECT_NEAR(nextTicket(), 2 * 1.3, 1e-6);

    visitor->GetModel()->lastRideTicketPriceBought = 50;
    bonuses->UpdateLocalBonus(owner, "SATISFIED_CUSTOMERS_MULTIPLIER", "TEST", 0.2f);
    visitor->CheckSatisfiedClientsBonusReward();
    EXPECT_NEAR(Money(), 20, 1e-4);
}

TEST_F(VisitorTest, OneWhoStandsAtTheTicketOfficeAlreadyStillPays) {
    const Ref<GeneratorModelBase> ride = BuildFirstRide();
    const Ref<IPeopleController> visitor = people->CreateNormalClient();
    // Starts on the very spot it is then sent to, so there is no way to walk and the ticket must
    // be paid at once, with no time passing.
    visitor->StartFromTutorial({0, 0, 5});
    visitor->ComeToTicket(market->FindController(ride->id), ride, {0, 0, 5});
    EXPECT_DOUBLE_EQ(Money(), ride->GetCurrentProduction());
}

TEST_F(VisitorTest, AFanCountsOnceUntilItLeavesOrIsDeleted) {
    const Ref<GeneratorModelBase> ride = market->CurrentIslandModel()->shops.First();
    const int leaving = people->CreateNormalClient()->GetId();
    const int deleted = people->CreateNormalClient()->GetId();
    // One visitor is named twice on purpose: three calls have to give two fans.
    for (int id : {leaving, leaving, deleted}) {
        people->BecomeFan(id, ride);
    }
    EXPECT_EQ(people->FansInPark().At(ride->id), 2);

    people->GoToExit(leaving, ePersonExitState::NORMAL);
    EXPECT_EQ(people->FansInPark().At(ride->id), 1);
    people->DeleteAll();
    // The ride keeps its entry with a count of 0, which is why it can still be looked up.
    EXPECT_EQ(people->FansInPark().At(ride->id), 0);
}

TEST_F(VisitorTest, AVanPaysOnceAndOnlyWhenItHasParked) {
    BuildFirstRide();
    Service<IBonusesSystem>()->UpdateGlobalBonus("FOOD_INCOME_MULTIPLIER", "TEST", 0.2f);
    const Ref<MoneyVanSystem> vans = Service<MoneyVanSystem>();
    const Ref<MoneyVanView> van = vans->SpawnVan();
    const int id = van->Model()->Id;
    // Tapped before it has parked, the van pays nothing, and the tap must not use up its one
    // payment either.
    van->OnMouseDown();
    EXPECT_EQ(Money(), 0);

    Wait(7);
    // The last factor is the bonus of 0.2 set above: 10 a second with a multiplier of 60 would pay
    // 10 * 60 * 1.2 = 720.
    const double reward = market->CurrentIslandModel()->TotalProductionPerSecond() * van->Model()->Multiplier * 1.2;
    van->OnMouseDown();
    van->OnMouseDown();
    EXPECT_GT(reward, 0);
    EXPECT_NEAR(Money(), reward, 1e-3);
    Wait(7);
    EXPECT_FALSE(vans->FindView(id));
}

TEST(MoneyVanTierTest, ADrawPicksTheFirstTierThatReachesIt) {
    // The weights add up to the bounds 70, 95 and 100, each belonging to its own tier: 70 is still
    // the first and 70.5 the second. A draw beyond the sum, such as 90 for weights that reach 70,
    // falls to the last tier.
    EXPECT_EQ(MoneyVanSystem::TierOfDraw({70, 25, 5}, 70), 0);
    EXPECT_EQ(MoneyVanSystem::TierOfDraw({70, 25, 5}, 70.5f), 1);
    EXPECT_EQ(MoneyVanSystem::TierOfDraw({70, 25, 5}, 100), 2);
    EXPECT_EQ(MoneyVanSystem::TierOfDraw({50, 20}, 90), 1);
}

TEST_F(VisitorTest, AnInvestorsMoneyIsPaidOnceAndDividedWithoutAVideo) {
    BuildFirstRide();
    Service<MarketGameStaticModel>()->MoneyVans().At("VIP")->cashProbability = 100;
    const Ref<VIPSystem> investors = Service<VIPSystem>();
    investors->CreateHelicopter();
    Wait(8);

    const double reward = investors->GetCurrentHelicopterMoneyReward(true);
    // The claim without a video comes first and settles the matter; the full claim after it must
    // add nothing.
    investors->ClaimHelicopterReward(false);
    investors->ClaimHelicopterReward(true);
    EXPECT_GT(reward, 0);
    EXPECT_DOUBLE_EQ(Money(), reward / investors->NoVideoDivisor());
    Wait(11);
    EXPECT_TRUE(investors->IsVIPZoneAvailable());
}

TEST_F(VisitorTest, AnInvestorsGemsWaitForTheServerAndOutliveARefusedClaim) {
    Service<MarketGameStaticModel>()->MoneyVans().At("VIP")->cashProbability = -1;
    const Ref<VIPSystem> investors = Service<VIPSystem>();
    const int gemsBefore = Gems();
    investors->CreateHelicopter();
    const Ref<VIPHelicopter> helicopter = investors->CurrentHelicopter();
    // Too early, as the helicopter has not landed. The claim must be ignored and not spend the
    // reward, which the checks after the wait confirm.
    investors->ClaimHelicopterReward(true);
    Wait(8);
    ASSERT_TRUE(helicopter->CanBeClaimed());
    ASSERT_TRUE(helicopter->HasGemsAsReward());

    player->Server().RefuseNext("/User/DroneClaim", 1);
    investors->ClaimHelicopterReward(true);
    Wait(3);
    EXPECT_EQ(Gems(), gemsBefore);
    // The refusal must leave the reward open, or the second claim could not bring the gems.
    ASSERT_TRUE(helicopter->CanBeClaimed());

    investors->ClaimHelicopterReward(true);
    Wait(3);
    EXPECT_EQ(Gems(), gemsBefore + helicopter->GemsRewardAmount());
    EXPECT_TRUE(helicopter->IsLeaving());
}

} // namespace
} // namespace game
