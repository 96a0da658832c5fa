#include "engine/navigation/Navigation.h"
#include "engine/render/Camera.h"
#include "engine/render/text/WorldLabel.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/boosters/BoostersSystem.h"
#include "game/features/boosters/BusBoosterSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerCommon.h"
#include "game/park/generators/employees/EmployeeModel.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/generators/toilets/ToiletController.h"
#include "game/park/generators/vault/GeneratorVaultSubController.h"
#include "game/park/generators/vault/GeneratorVaultUseCases.h"
#include "game/park/generators/views/GeneratorQueueVisualModel.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/generators/views/LevelTrim.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/cars/CarSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/Man.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "game/park/visitors/walking/Paths.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/ManagerCaps.h"
#include "support/PlayTest.h"

namespace {

using namespace game;
using Status = GeneratorControllerBase::eGeneratorStatus;
using Visitors = List<Ref<IPeopleController>>;

constexpr const char* Gallery = "SHOOTING_GALLERY";
constexpr const char* Wheel = "FERRIS_WHEEL";

/// A rich park to which no cars come, so that a test places every visitor itself.
class Rides : public support::PlayTest {
protected:
    void SetUp() override {
        options.variables = {"construction_time=false"};
        Launch();
        market = Service<MarketSystem>();
        market->DisableCarSpawn();
        market->AddMoneyAmount(1e15, "main", {});
    }

    Ref<GeneratorControllerBase> Raise(const std::string& zone, int level) {
        support::LiftManagersCap(*market->FindModel(zone), level);
        while (market->GetGeneratorLevel(zone) < level && market->TryToLevelUpGenerator(zone)) {
        }
        EXPECT_EQ(market->GetGeneratorLevel(zone), level);
        return market->FindController(zone);
    }

    Ref<GeneratorControllerBase> BuildWheel() {
        Raise(Gallery, 1);
        return Raise(Wheel, 1);
    }

    void TravelToLastEvolutionOf(const std::string& island) {
        if (island == market->CurrentIslandModel()->id) {
            market->BuyLastEvolution(/*forceBuy=*/true);
        } else {
            market->PayIslandUnlockCost(island, /*forceBuy=*/true, market->MaxEvolutionLevel());
            ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap("NextButton"); }, 20));
            player->Tap("NextButton");
        }
        ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap("ContinueButton"); }, 20));
        player->Tap("ContinueButton");
        market->DisableCarSpawn();
        Service<CarSystem>()->DeleteAll();
        Service<PeopleSystem>()->DeleteAll();
        market->CurrentIslandModel()->money = 1e40;
    }

    void BuyAllCabins(const GeneratorControllerBase& ride) {
        for (int cabin = 0; cabin < 6; ++cabin) {
            market->BuyEmployeeToGenerator(ride.Model()->id);
        }
    }

    static Visitors Queue(GeneratorControllerBase& ride, int count) {
        Visitors visitors;
        while (visitors.Count() < count) {
            ride.GoToAttractionRideNow(visitors.Add(Service<PeopleSystem>()->CreateNormalClient()));
        }
        return visitors;
    }

    static int Seated(const GeneratorControllerBase& ride) {
        return ride.View()->GetNode().GetComponentsInChildren<Man>(Inactive::Include).Count();
    }

    bool Reaches(const GeneratorControllerBase& ride, Status status) {
        return player->WaitUntil([&] { return ride.Status() == status; }, 40);
    }

    Ref<MarketSystem> market;
};

TEST_F(Rides, TakeTheFrontOfTheQueueForOneRunAtATime) {
    const auto wheel = BuildWheel();
    const Visitors visitors = Queue(*wheel, 5);

    ASSERT_TRUE(Reaches(*wheel, Status::RUNNING));
    const double start = Time::SinceStart();
    EXPECT_EQ(Seated(*wheel), 4);
    EXPECT_EQ(wheel->Model()->attractionEmployees[0]->peopleDispatching, (Visitors{visitors[0], visitors[1]}));
    EXPECT_EQ(wheel->Model()->peopleQueue.First(), visitors[4]);

    ASSERT_TRUE(Reaches(*wheel, Status::UNLOADING_PEOPLE));
    EXPECT_NEAR(Time::SinceStart() - start, wheel->GetRideDuration(false) + 1.45, 0.05);
    ASSERT_TRUE(Reaches(*wheel, Status::WAIT_LOAD_PEOPLE));
    EXPECT_EQ(Seated(*wheel), 0);
    EXPECT_TRUE(Reaches(*wheel, Status::RUNNING));
}

TEST_F(Rides, SpaceTheirQueueAlongItsLine) {
    const auto wheel = BuildWheel();
    const List<Ref<Node>>& corners = wheel->View()->GetCurrentQueue()->queuePoints;
    const auto distance = [&](int order, int corner) {
        return glm::distance(wheel->QueuePosition(order), corners[corner]->Position());
    };
    EXPECT_NEAR(distance(0, 0), 0, 0.001);
    EXPECT_NEAR(distance(8, 0), 7.2, 0.001);
    EXPECT_NEAR(distance(9, 1), 0.9, 0.001);
    EXPECT_GT(distance(40, 5), 10) << "the line goes on past its end";
}

TEST_F(Rides, OfEveryIslandLeadVisitorsInThroughTheirLanesAndOutBesideThem) {
    constexpr float WayThroughLanes = 22;
    for (const char* island : {"main", "water", "terror"}) {
        TravelToLastEvolutionOf(island);
        for (const Ref<GeneratorModelBase>& model : market->CurrentIslandModel()->shops) {
            const auto ride = Raise(model->id, 1);
            Navigation::Rescan();
            const Vec3 ticketOffice = ride->View()->GetCurrentQueue()->ticketPosition->Position();
            const Vec3 exit = ride->View()->GetLeaveCabinPosition();
            const auto way = [](Vec3 from, Vec3 to) {
                return Paths::TotalDistance(from, Navigation::FindPath(from, to));
            };
            EXPECT_NEAR(way(ticketOffice, ride->QueuePosition(0)), WayThroughLanes, 3) << model->id;
            EXPECT_GT(way(exit, ticketOffice), glm::distance(exit, ticketOffice) + 2) << model->id;
            EXPECT_GT(way(exit, ride->QueuePosition(0)), WayThroughLanes) << model->id;
        }
    }
}

TEST_F(Rides, ShowTheFactorOfAMilestoneAndTheTrimsOfTheirLevel) {
    const auto gallery = Raise(Gallery, 9);
    const auto shows = [&](const char* part) { return gallery->View()->GetNode().FindDescendant(part); };
    player->Wait(0.5);
    EXPECT_FALSE(shows("Factor")->IsActiveInHierarchy());

    Raise(Gallery, 10);
    player->Wait(0.5);
    EXPECT_TRUE(shows("Factor")->IsActiveInHierarchy());
    EXPECT_EQ(shows("Factor")->GetComponent<WorldLabel>()->Text(), "x2");
    player->Wait(3);
    EXPECT_FALSE(shows("Factor")->IsActiveInHierarchy());

    TravelToLastEvolutionOf("main");
    const auto trimsAt = [&](int level) {
        return Raise(Gallery, level)->View()->GetNode().GetComponentsInChildren<LevelTrim>().Count();
    };
    EXPECT_EQ(trimsAt(99), 0);
    EXPECT_EQ(trimsAt(100), 1);
    EXPECT_EQ(trimsAt(200), 3);
}

TEST_F(Rides, CelebrateTheirFirstBuild) {
    BuildWheel();
    EXPECT_TRUE(market->IsBuildAnimationOn());
    player->Wait(1.5);
    EXPECT_TRUE(player->Shows("Now open!"));
    EXPECT_TRUE(player->WaitUntil([&] { return !market->IsBuildAnimationOn(); }, 5));
    EXPECT_FALSE(player->Shows("Now open!"));
}

TEST_F(Rides, ThatOpenAreShownUnderAnyMenuButThatOfAnother) {
    GalvoraUISystem& ui = *Service<GalvoraUISystem>();
    const std::tuple<const char*, std::function<void()>, bool> cases[] = {
        {Wheel, [&] { ui.ShowShopMenu(); }, true},
        {"ROLLER_COASTER", [&] { ui.ShowRideMenu(*market->GetGeneratorModel(Gallery)); }, false},
        {"JUNGLE_RIDE", [&] { ui.ShowOrdersMenu(); }, false}};
    const Ref<Camera> camera = Service<CameraMovementController>()->CurrentCamera();
    for (const auto& [ride, openMenu, isShown] : cases) {
        SCOPED_TRACE(ride);
        openMenu();
        player->Wait(2);
        const Vec3 before = camera->GetNode().Position();
        const Vec3 spot = Raise(ride, 1)->View()->GetAnimationPosition()->Position();
        player->Wait(2);
        const Vec3 overRide = CameraMovementController::CalculateCameraPositionToFocusOnPoint(*camera, spot);
        EXPECT_LT(glm::distance(camera->GetNode().Position(), isShown ? overRide : before), 0.01f);
        CloseMenus();
    }
}

TEST_F(Rides, ThatOpenUnderAMenuAreAnnouncedOnceMore) {
    const std::pair<const char*, const char*> rides[] = {{Wheel, "Ferris Wheel"}, {"ROLLER_COASTER", "Roller Coaster"}};
    Service<GalvoraUISystem>()->ShowShopMenu();
    player->Wait(1);
    for (const auto& [zone, name] : rides) {
        Raise(zone, 1); // The second takes the place of the first.
    }
    player->Wait(6);
    CloseMenus();

    const Ref<Camera> camera = Service<CameraMovementController>()->CurrentCamera();
    const Vec3 view = camera->GetNode().Position();
    for (const auto& [zone, name] : rides) {
        EXPECT_TRUE(player->WaitUntil([&] { return player->Shows("Now open!") && player->Shows(name); }, 8)) << name;
        EXPECT_FALSE(market->IsBuildAnimationOn()) << "nothing waits for it";
    }
    EXPECT_EQ(camera->GetNode().Position(), view);
    EXPECT_TRUE(player->WaitUntil([&] { return !player->Shows("Now open!"); }, 5));
    EXPECT_FALSE(player->WaitUntil([&] { return player->Shows("Now open!"); }, 15));
}

TEST_F(Rides, LoseNobodyWhenANewStageComesAtAnyMomentOfLoading) {
    for (const char* zone : {Gallery, Wheel}) {
        const auto ride = Raise(zone, 24);
        const Ref<Node> oldStage = ride->View()->VisualElement();
        const Visitors visitors = Queue(*ride, 4);
        ASSERT_TRUE(player->WaitUntil([&] { return !ride->Model()->peopleQueue.Contains(visitors.Last()); }, 5));

        Raise(zone, 25);
        player->Wait(0.6);
        EXPECT_FALSE(oldStage);
        EXPECT_TRUE(player->WaitUntil([] { return Service<PeopleSystem>()->ActivePeopleCount() == 0; }, 240))
            << "somebody never goes home from " << zone;
        Queue(*ride, 4);
        EXPECT_TRUE(player->WaitUntil([&] { return Seated(*ride) == 4; }, 30)) << zone;
    }
}

TEST_F(Rides, RunTheStandsOfTheGalleryFromWhenTheirGroupsSit) {
    const auto gallery = Raise(Gallery, 1);
    const Ref<EmployeeModel> stand = gallery->Model()->attractionEmployees[0];
    const auto isRunning = [&] { return stand->phase == EmployeeModel::ePhase::PRODUCING; };
    Queue(*gallery, 6);

    for (int run = 0; run < 2; ++run) {
        ASSERT_TRUE(player->WaitUntil(isRunning, 15));
        const double start = Time::SinceStart();
        ASSERT_TRUE(player->WaitUntil([&] { return !isRunning(); }, 20));
        EXPECT_NEAR(Time::SinceStart() - start, gallery->GetRideDuration(false), 0.05);
        Queue(*gallery, 4);
    }
}

TEST_F(Rides, OfEveryIslandHaveASeatForEachRiderAtEveryStage) {
    for (const char* island : {"main", "water", "terror"}) {
        TravelToLastEvolutionOf(island);
        for (const Ref<GeneratorModelBase>& model : market->CurrentIslandModel()->shops) {
            if (model->id == "VIKING_RIDE") {
                continue; // It comes from the store, and has no levels to buy.
            }
            for (const int level : {1, 25, 75}) {
                const auto ride = Raise(model->id, level);
                BuyAllCabins(*ride);
                Service<PeopleSystem>()->DeleteAll();
                const int capacity = model->GetClientsCapacity();
                Queue(*ride, capacity);
                EXPECT_TRUE(player->WaitUntil([&] { return Seated(*ride) == capacity; }, 15))
                    << model->id << " at level " << level << " seats " << Seated(*ride) << " of " << capacity;
                player->WaitUntil([&] { return Seated(*ride) == 0; }, 30);
            }
        }
    }
}

TEST_F(Rides, ServeMoreWithEachCabinAndSpeedLevel) {
    const auto wheel = BuildWheel();
    const auto ridersInTwoMinutes = [&] {
        Visitors visitors;
        for (int second = 0; second < 120; ++second) {
            visitors.AddRange(
                Queue(*wheel, wheel->Model()->GetClientsCapacity() - wheel->Model()->peopleQueue.Count()));
            player->Wait(1);
        }
        return visitors.Count() - wheel->Model()->peopleQueue.Count();
    };
    Raise(Wheel, 75);
    const int plain = ridersInTwoMinutes();

    BuyAllCabins(*wheel);
    const int withCabins = ridersInTwoMinutes();
    EXPECT_GT(withCabins, 1.5 * plain);

    while (market->LevelUpSpeed(Wheel)) {
    }
    EXPECT_GT(ridersInTwoMinutes(), withCabins);
}

TEST_F(Rides, SendEverybodyAwayWhenAConstructionStarts) {
    const auto wheel = BuildWheel();
    Queue(*wheel, 6);
    ASSERT_TRUE(Reaches(*wheel, Status::RUNNING));

    wheel->OnConstructionStateChanged(true);
    player->Wait(3);
    EXPECT_EQ(Seated(*wheel), 0);
    EXPECT_TRUE(wheel->Model()->peopleQueue.IsEmpty());
    EXPECT_TRUE(wheel->Model()->peopleOnTicket.IsEmpty());

    wheel->OnConstructionStateChanged(false);
    market->EnableCarSpawn();
    EXPECT_TRUE(player->WaitUntil([&] { return Seated(*wheel) > 0; }, 120));
}

TEST_F(Rides, ToiletsChargeAVisitorOnTheWayOut) {
    BuildWheel();
    const auto toilets = Raise("TOILET", 1).Cast<ToiletController>();
    const Ref<PeopleSystem> people = Service<PeopleSystem>();
    const Ref<IPeopleController> visitor = people->CreateNormalClient();
    toilets->ComeToQueueNow(visitor);

    ASSERT_TRUE(player->WaitUntil([&] { return toilets->GetCurrentWCUsedCount() == 1; }, 10));
    EXPECT_EQ(people->GetValueFor(visitor->GetId()), 0);
    ASSERT_TRUE(player->WaitUntil([&] { return toilets->GetCurrentWCUsedCount() == 0; }, toilets->GetWcDuration() + 1));
    EXPECT_EQ(people->GetValueFor(visitor->GetId()), toilets->GetCurrentToiletCost());
}

TEST_F(Rides, RunTwiceAsFastWhileBoosted) {
    const auto wheel = BuildWheel();
    const auto boosters = Service<BoostersSystem>();
    const float usualSeconds = wheel->GetRideDuration(false);
    ASSERT_TRUE(boosters->HasFreeBooster(BoosterType::Attractions));

    boosters->WatchVideoForBooster(BoosterType::Attractions);
    EXPECT_FALSE(boosters->HasFreeBooster(BoosterType::Attractions));
    player->Wait(boosters->GetRemainingTime(BoosterType::Attractions) - 1);
    EXPECT_FLOAT_EQ(wheel->GetRideDuration(false), usualSeconds / 2);
    player->Wait(2);
    EXPECT_FLOAT_EQ(wheel->GetRideDuration(false), usualSeconds);
}

TEST_F(Rides, EntrancesLetVisitorsStraightInForAsLongAsTheTimerSays) {
    constexpr const char* FastLane = ResearchesConstants::BONUS_QUEUE_SPEED;
    const auto boosters = Service<BoostersSystem>();
    const auto secondsLeft = [&] { return boosters->GetRemainingTime(BoosterType::Entrances); };
    boosters->ClaimBoosterReward(BoosterType::Entrances);
    const float usualSeconds = secondsLeft();

    const Ref<ResearchesPersistentModel> researches = Service<IResearchesSystem>()->GeneratePersistentData();
    researches->researches.At(FastLane).level = 5;
    Service<IResearchesSystem>()->LoadPersistentData(researches);
    boosters->ClaimBoosterReward(BoosterType::Entrances);
    EXPECT_EQ(secondsLeft(), 2 * usualSeconds);

    const auto entrance = market->FindController("SECURITY1");
    player->Wait(secondsLeft() - 1);
    EXPECT_TRUE(entrance->Model()->IsBoosted());
    EXPECT_NEAR(entrance->Model()->boostRemainingTime, secondsLeft(), 0.1);
    player->Wait(2);
    EXPECT_FALSE(entrance->Model()->IsBoosted());
}

TEST_F(Rides, BusesComeOneAfterAnotherAndUnloadEverybody) {
    const auto buses = Service<IBusBoosterSystem>();
    const auto people = Service<PeopleSystem>();
    const int passengers = buses->NextBusOccupation();
    const int firstId = people->CreateNormalClient()->GetId();
    ASSERT_GT(passengers, 0);

    buses->SpawnBus();
    buses->Dismiss();
    buses->ForceBus("BUS_BOOSTER_NORMAL");
    ASSERT_TRUE(player->WaitUntil([&] { return !buses->IsBoosterActive(); }, 240));
    const int secondId = people->CreateNormalClient()->GetId();
    EXPECT_EQ(secondId - firstId - 1, passengers);

    player->Wait(120);
    EXPECT_GE(people->CreateNormalClient()->GetId() - secondId - 1, 16);
    EXPECT_TRUE(buses->NextBus());
}

TEST_F(Rides, ABusKeepsItsPassengersUntilTheOnlyEntranceCanTakeThemIn) {
    const auto buses = Service<IBusBoosterSystem>();
    const int passengers = buses->NextBusOccupation();
    buses->SpawnBus();
    ASSERT_TRUE(player->WaitUntil([&] { return !buses->IsBoosterActive(); }, 240));
    player->Wait(40);
    EXPECT_EQ(market->GetStatistic("CUSTOMERS_ENTERED"), passengers);
}

TEST_F(Rides, ABusBringsBackWhoeverWasAboardWhenThePlayerLeftItsIsland) {
    const auto aboard = [] { return Service<MarketSystem>()->GetStatistic("BUS_PASSENGERS_main"); };
    const auto isOfferTaken = [] { return Service<IBusBoosterSystem>()->IsBoosterActive(); };
    const auto letSomeOut = [&] { return player->WaitUntil([&, before = aboard()] { return aboard() < before; }, 60); };

    Service<IBusBoosterSystem>()->SpawnBus();
    ASSERT_TRUE(letSomeOut());
    double passengers = aboard();
    EXPECT_GT(passengers, 0);
    Relaunch();
    EXPECT_EQ(aboard(), passengers);
    EXPECT_FALSE(isOfferTaken()) << "They come in a bus of their own.";

    ASSERT_TRUE(letSomeOut());
    market = Service<MarketSystem>();
    market->ChangeIsland("water");
    passengers = aboard();
    player->Wait(5);
    EXPECT_EQ(aboard(), passengers) << "They wait on their own island.";
    market->ChangeIsland("main");
    player->Wait(2);
    Service<IBusBoosterSystem>()->SpawnBus();
    EXPECT_GT(aboard(), passengers) << "The next bus waits until theirs has left.";

    ASSERT_TRUE(player->WaitUntil([&] { return !isOfferTaken(); }, 900));
    EXPECT_EQ(aboard(), 0);
}

TEST_F(Rides, AFullVaultPaysOnce) {
    const auto wheel = BuildWheel().Cast<GeneratorControllerCommon>();
    const auto vaults = Service<GeneratorVaultUseCases>();
    EXPECT_EQ(wheel->VaultSubController()->Collect(), 0);
    wheel->VaultSubController()->SetRemainingTime(5);
    ASSERT_TRUE(player->WaitUntil([&] { return vaults->CanCollect(Wheel); }, 6));
    player->Wait(0.5);

    const double amount = wheel->VaultSubController()->GetGenerationAmount();
    const double before = Money();
    player->Tap("FERRIS_WHEEL/Vault");
    vaults->Collect(Wheel);
    EXPECT_GT(amount, 0);
    EXPECT_EQ(Money(), before + amount);
    EXPECT_EQ(market->GetStatistic("VAULTS_COLLECTED"), 1);
}

TEST_F(Rides, AManagersBonusLeavesThoseOfOtherSourcesAlone) {
    const auto wheel = BuildWheel();
    const auto bonuses = Service<IBonusesSystem>();
    ASSERT_TRUE(wheel->Manager()->ManagerController());
    bonuses->UpdateLocalBonus(Wheel, "SPEED_BONUS", "A_PERK", 0.5f);

    wheel->Manager()->RefreshManagerBonuses();
    EXPECT_EQ(bonuses->GetLocalBonus(Wheel, "SPEED_BONUS"), 0.5f);
}

} // namespace
