// The figures that these print are kept in docs/economy.md. GALVORA_WHOLE_GAME=1 measures every island at length.

#include "drive/library/IncomeMeter.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "support/PlayTest.h"

#include <map>
#include <set>

namespace {

using namespace game;

constexpr double LeastGain = 0.05;
// Passes before counting begins, so the figures come from a park already in use.
constexpr double WarmUpSeconds = 120;
constexpr int CoarseFramesPerSecond = 15;

/// What has been bought. The first lane and the first level of everything count as given.
struct Purchases {
    // An amount left at its default also stands for "not bought" in the comparison, so changing a
    // default moves the baseline of that kind.
    int rides = 1;
    int rideLevel = 1;
    int cabins = 0;
    int speedLevel = 1;
    int lanes = 1;
    int laneLevel = 1;
    int parkingLevel = 1;
    int guards = 0;
    int cameras = 0;
    int toiletLevel = 1; ///< Every fifth brings a stall.
    int managerLevel = 0;
};

// An island's first stage: at its start, a few minutes on, and towards its end.
constexpr Purchases YoungPark{.rides = 2, .rideLevel = 3, .lanes = 2, .parkingLevel = 4, .guards = 1, .cameras = 1};
constexpr Purchases GrowingPark{
    .rides = 2, .rideLevel = 15, .cabins = 1, .lanes = 2, .laneLevel = 10, .parkingLevel = 5, .toiletLevel = 5};
constexpr Purchases GrownPark{.rides = 3,
                              .rideLevel = 45,
                              .cabins = 4,
                              .speedLevel = 7,
                              .lanes = 3,
                              .laneLevel = 20,
                              .parkingLevel = 10,
                              .toiletLevel = 15,
                              .managerLevel = 1};

/// A kind of purchase, and a park in which a player would buy it.
struct Kind {
    const char* name;
    int Purchases::*amount;
    // Must be one of the three parks above, because its address is also the key under which the
    // full park's outcome is stored.
    const Purchases* park;
};

// A kind is paired with a park in which its amount differs from the default; otherwise both
// measurements would be of the same park. Guards and cameras, for instance, are 0 in GrownPark and
// so are tried in YoungPark.
constexpr std::array Kinds{
    Kind{"level", &Purchases::rideLevel, &GrownPark},        Kind{"seats", &Purchases::cabins, &GrownPark},
    Kind{"speed", &Purchases::speedLevel, &GrownPark},       Kind{"lane", &Purchases::lanes, &GrownPark},
    Kind{"lane level", &Purchases::laneLevel, &GrowingPark}, Kind{"parking", &Purchases::parkingLevel, &GrownPark},
    Kind{"guards", &Purchases::guards, &YoungPark},          Kind{"cameras", &Purchases::cameras, &YoungPark},
    Kind{"toilets", &Purchases::toiletLevel, &GrownPark},    Kind{"manager", &Purchases::managerLevel, &GrownPark}};

struct Outcome {
    double fares = 0;
    double visitors = 0;
    double toiletUsers = 0;
};

/// A new game for each measurement, in which everything is given rather than bought.
class GivenPark : support::PlayTest {
public:
    // The order matters: travelling comes before the money and the buildings, since these go to
    // whichever island is current.
    GivenPark(const std::string& island, int seed, const Purchases& purchases) {
        options.seed = seed;
        // Without construction times, Raise isn't held up by milestones on the way to level 45.
        options.variables = {"construction_time=false"};
        Launch();
        player->SetWaitingFramesPerSecond(CoarseFramesPerSecond);
        TravelTo(island);
        Market().CurrentIslandModel()->money = 1e30;
        BuildRides(purchases);
        BuildFacilities(purchases);
    }

    Outcome Measure(int seconds) {
        player->Wait(WarmUpSeconds);
        const double servedBefore = Market().CurrentIslandModel()->customersServed;
        // A visitor may be on the way during several of the samples taken once a second; a set of
        // ids counts each of them once.
        std::set<int> toiletUsers;
        drive::IncomeMeter meter;
        drive::Income income = meter.Read();
        for (int second = 0; second < seconds; ++second) {
            player->Wait(1);
            income += meter.Read();
            for (const Ref<IPeopleController>& visitor : Service<PeopleSystem>()->ActivePeople()) {
                if (visitor->GetModel()->status == PeopleModel::eStatus::WAY_TO_WC) {
                    toiletUsers.insert(visitor->GetId());
                }
            }
        }
        return {income.fares, Market().CurrentIslandModel()->customersServed - servedBefore,
                static_cast<double>(toiletUsers.size())};
    }

private:
    static MarketSystem& Market() { return *Service<MarketSystem>(); }

    // Googletest's base class leaves this pure, and an empty body lets the park be created as a
    // plain object inside another test.
    void TestBody() override {}

    static void Raise(const std::string& zone, int level) {
        while (Market().GetGeneratorLevel(zone) < level && Market().TryToLevelUpGenerator(zone)) {
        }
        // A refused purchase ends the loop early, and this makes the run fail, with the zone's
        // name, instead of quietly measuring a weaker park.
        EXPECT_EQ(Market().GetGeneratorLevel(zone), level) << zone;
    }

    void TravelTo(const std::string& island) {
        constexpr double UntilTheCarnivalSeconds = 3700;
        if (island == "eventQuest") {
            Market().CurrentIslandModel()->evolution = 1;
            Market().SetStatistic("REACH_EVOLUTION_MAIN", 1);
            Relaunch(UntilTheCarnivalSeconds);
            player->SetWaitingFramesPerSecond(CoarseFramesPerSecond);
            PressOn({"SeeEventButton", "EnterEventButton", "ContinueButton"}, island);
            player->Type("Robin");
        } else if (island != "main") {
            Market().PayIslandUnlockCost(island, /*forceBuy=*/true);
        }
        PressOn({"NextButton", "ContinueButton", "ConfirmButton"}, island);
    }

    void PressOn(const List<std::string>& buttons, const std::string& island) {
        constexpr int MostTaps = 40;
        const auto hasArrived = [&] {
            return drive::ParkProbe::IsPlayable() && Market().CurrentIslandModel()->id == island;
        };
        // Taps through whatever stands between the player and the island, one try a second and 40
        // at the most. With none of the buttons in reach, an open menu is closed by going back.
        for (int taps = 0; taps < MostTaps && !hasArrived(); ++taps) {
            player->Wait(1);
            if (!player->TapFirstOf(buttons) && !player->Menus().IsEmpty()) {
                player->Back();
            }
        }
        ASSERT_TRUE(hasArrived()) << island;
        player->Wait(1);
        player->TapFirstOf(buttons);
    }

    static void BuildRides(const Purchases& purchases) {
        for (int index = 0; index < purchases.rides; ++index) {
            const GeneratorModelBase& ride = *Market().CurrentIslandModel()->GetShop(index);
            const auto manager =
                Service<IGeneratorManagersSystem>()->Find(ride.StaticModel()->generator_manager_associated);
            while (manager->Model()->Level() < purchases.managerLevel) {
                manager->LevelUp();
            }
            Raise(ride.id, purchases.rideLevel);
            // The ride is a reference to the live model, so this loop and the next see the counts
            // change as they buy. They stop without complaint when nothing more can be bought,
            // unlike Raise.
            while (ride.employeesBought < purchases.cabins && ride.CanBuyEmployees()) {
                Market().BuyEmployeeToGenerator(ride.id);
            }
            while (ride.SpeedLevel() < purchases.speedLevel && Market().LevelUpSpeed(ride.id)) {
            }
        }
    }

    static void BuildFacilities(const Purchases& purchases) {
        const IslandStaticModel& island = *Market().CurrentIslandModel()->staticModel;
        for (int lane = 0; lane < purchases.lanes; ++lane) {
            Raise(island.security[lane], purchases.laneLevel);
        }
        Raise(island.parking, purchases.parkingLevel);
        Raise(island.toilet, purchases.toiletLevel);
        // Whole division gives one stall for every five levels: level 15 buys 3, level 5 buys 1
        // and level 1 buys none.
        for (int stall = 0; stall < purchases.toiletLevel / 5; ++stall) {
            Market().BuyEmployeeToGenerator(island.toilet);
        }
        // The purchase happens inside the check and is skipped at 0, so any other amount buys
        // once.
        EXPECT_TRUE(purchases.guards == 0 || Market().BuyParkingSecurity());
        EXPECT_TRUE(purchases.cameras == 0 || Market().BuyParkingCameras());
    }
};

Outcome Measure(const std::string& island, const Purchases& purchases, int seeds, int seconds) {
    Outcome sum;
    for (int seed = 1; seed <= seeds; ++seed) {
        // The park is a temporary that ends with this statement, so one game is gone before the
        // next is launched. Seeds run from 1 in every call, so the parks with and without a kind
        // meet the same seeds.
        const Outcome outcome = GivenPark(island, seed, purchases).Measure(seconds);
        sum.fares += outcome.fares;
        sum.visitors += outcome.visitors;
        sum.toiletUsers += outcome.toiletUsers;
    }
    return sum;
}

class PurchaseWorth : public testing::TestWithParam<const char*> {};

TEST_P(PurchaseWorth, EachKindRaisesWhatTheVisitorsPay) {
    const std::string island = GetParam();
    // Only the presence of the variable counts, whatever its value.
    const bool isLong = std::getenv("GALVORA_WHOLE_GAME");
    if (!isLong && island != "main") {
        GTEST_SKIP() << "Set GALVORA_WHOLE_GAME=1 to measure this island too";
    }
    const auto measure = [&](const Purchases& purchases) {
        return isLong ? Measure(island, purchases, 5, 600) : Measure(island, purchases, 1, 480);
    };
    // Each full park is measured once and shared by its kinds, so ten kinds take 3 + 10
    // measurements instead of 20.
    std::map<const Purchases*, Outcome> withAll;
    for (const Purchases* park : {&YoungPark, &GrowingPark, &GrownPark}) {
        withAll[park] = measure(*park);
    }
    for (const Kind& kind : Kinds) {
        Purchases without = *kind.park;
        // Takes back one kind only, to the value of a fresh Purchases, and leaves the rest of the
        // park as it was.
        without.*kind.amount = Purchases().*kind.amount;
        const Outcome none = measure(without);
        const Outcome& all = withAll[kind.park];

        // Toilets count by the share of the visitors who would have gone home for want of one.
        const bool isToilets = kind.amount == &Purchases::toiletLevel;
        // Fares of 1,200 against 1,000 would give 1.2 - 1 = 0.2. For toilets the shares are
        // subtracted instead: 30 users among 200 visitors against 10 among 200 would give 0.15 -
        // 0.05 = 0.1.
        const double gain =
            isToilets ? all.toiletUsers / all.visitors - none.toiletUsers / none.visitors : all.fares / none.fares - 1;
        fmt::print("{}, {}: {:+.0f} %\n", island, kind.name, 100 * gain);
        // Few visitors need one in a short run, so that only shows whether toilets help at all.
        EXPECT_GE(gain, isToilets && !isLong ? 0 : LeastGain) << kind.name;
    }
}

// The island's id becomes part of the test's name, so it may hold only letters, digits and
// underscores.
INSTANTIATE_TEST_SUITE_P(OnEveryIsland, PurchaseWorth, testing::Values("main", "water", "terror", "eventQuest"),
                         [](const auto& info) { return std::string(info.param); });

} // namespace
