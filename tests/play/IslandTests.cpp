// A ride, a quest and a price belong to their island, wherever the player stands.

#include "game/features/boosters/BoostersSystem.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/weekday_events/IWeekdayEventsSystem.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "support/RotatingEventTest.h"
#include "support/SavedParkTest.h"
#include "support/SlowTimeWarp.h"

namespace game {
namespace {

using testing::ElementsAre;

class Islands : public support::SavedParkTest {
protected:
    static MarketQuestSystem& Board() { return *Service<MarketQuestSystem>(); }

    void OpenSplashBay() {
        Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
        for (const char* button : {"NextButton", "ContinueButton"}) {
            ASSERT_TRUE(player->WaitUntil([&] { return player->CanTap(button); }, 30)) << button;
            player->Wait(1);
            player->Tap(button);
        }
        player->Wait(5);
    }

    void TravelTo(const std::string& island) {
        Market().ChangeIsland(island, /*sameSession=*/true);
        Settle();
        ASSERT_EQ(player->State()["island"].AsText(), island) << testing::PrintToString(player->Menus());
    }

    /// Waits for the other park, and closes what greets the player there.
    void Settle() {
        AwaitOtherPark();
        player->Wait(5);
        for (int tries = 0; tries < 8 && !player->Menus().IsEmpty(); ++tries) {
            player->Back();
            player->Wait(2);
        }
    }

    /// What the game says of Sunny Island's first ride, and of the island itself.
    static std::vector<double> FiguresOfSunnyIsland() {
        const IslandModel& island = *Market().GetIslandModel("main");
        const GeneratorModelBase& ride = *island.zones.At(Gallery);
        return {island.CalculateIslandProgress(),
                static_cast<double>(ride.MaxLevel()),
                static_cast<double>(ride.IsLockedByEvolution()),
                ride.GetLevelUpPrice(),
                ride.GetSpeedLevelUpPrice(),
                ride.GetCostNextEmployee(),
                ride.NextLevelQueueCost(),
                ride.GetCurrentProduction()};
    }
};

TEST_F(Islands, ARidesFiguresAreTheSameFromEveryIsland) {
    Launch();
    Market().BuyEvolution(2, /*forceBuy=*/true);
    Settle();
    OpenSplashBay();
    const std::vector<double> fromAfar = FiguresOfSunnyIsland();

    TravelTo("main");

    EXPECT_EQ(FiguresOfSunnyIsland(), fromAfar);
}

TEST_F(Islands, AQuestThatIsFinishedElsewhereIsPricedByItsOwnIsland) {
    constexpr const char* Riders = "ATTENDEDCUSTOMERS_SHOOTING_GALLERY";
    Launch();
    OpenSplashBay();
    const auto quest = [] {
        return Board().GetActiveQuests("INCREMENTAL_MAIN").FindOrDefault([](const Ref<CurrentQuestModel>& slot) {
            return slot && slot->statistic == Riders;
        });
    };
    ASSERT_TRUE(quest());

    Market().SetStatistic(Riders, 1000);
    EXPECT_LT(quest()->progress, 1);
    TravelTo("main");

    EXPECT_EQ(quest()->progress, 1);
    EXPECT_GT(quest()->moneyPrize, 0);
    EXPECT_LE(quest()->moneyPrize, Board().GetQuestRewardAmount(quest()->currentQuestId))
        << "The car park fills up after the arrival.";

    const double prizeOfAFullPark = quest()->moneyPrize * 2;
    quest()->moneyPrize = prizeOfAFullPark;
    TravelTo("water");
    TravelTo("main");
    EXPECT_EQ(quest()->moneyPrize, prizeOfAFullPark) << "A journey takes nothing from a prize that waits.";
}

TEST_F(Islands, GoLeadsToTheMapWhenTheRideStandsOnAnotherIsland) {
    Launch();
    OpenSplashBay();
    TravelTo("main");

    Service<UINavigationSystem>()->NavigateToQuestObjective("GENERATOR", "BUMPER_BOATS");
    player->Wait(4);

    EXPECT_THAT(player->Menus(), ElementsAre("WorldMapMenu"));
    player->Tap("EnterButton");
    AwaitOtherPark();
    EXPECT_EQ(player->State()["island"].AsText(), "water");
}

TEST_F(Islands, ALegendaryRidePromisesItsBonusToARideOfTheIslandAroundIt) {
    Launch();
    OpenSplashBay();
    const auto owner = [] {
        const auto ui = Service<IQuestRelatedRotatingEventUIService>();
        return ui->GetSpecialRideBonusUIModels("BALLOON_RACE", 0, 1)[1]->ScopeName();
    };
    EXPECT_EQ(owner(), "Bumper Boats");
    TravelTo("main");
    EXPECT_EQ(owner(), "Shooting Gallery");
}

TEST_F(Islands, WhatIsUnderWayArrivesOnItsIslandBeforeTheJourney) {
    constexpr double Pay = 1e12;
    Launch();
    OpenSplashBay();
    TravelTo("main");
    support::UseTimeWarpOnASlowLine(*player, Pay);
    TravelTo("water");

    EXPECT_LT(Money(), Pay);
    EXPECT_GE(Market().GetIslandModel("main")->money, Pay);
}

class CarnivalIsland : public support::RotatingEventTest {};

TEST_F(CarnivalIsland, NeitherOpensTheArcadeEarlyNorRefillsTheFreeBoosters) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_TRUE(IsOnEventIsland());
    EXPECT_FALSE(Service<IWeekdayEventsSystem>()->IsSystemAvailable());

    BoostersSystem& boosters = *Service<BoostersSystem>();
    ASSERT_TRUE(boosters.HasFreeBooster(BoosterType::Attractions));
    boosters.WatchVideoForBooster(BoosterType::Attractions);
    EXPECT_FALSE(boosters.HasFreeBooster(BoosterType::Attractions));
}

} // namespace
} // namespace game
