/*
 * Plays the park's progression through its services: building and levelling rides, managers,
 * researches, token rides, prestige, video upgrades and goal reports. A test launches the game,
 * grants what it needs, calls the market or a feature service and compares levels, balances or
 * income. Many tests then relaunch and check again, so that what was saved is tested as well as
 * what was in memory. Services are mostly fetched anew at each call, through small lambdas or
 * static helpers, because a relaunch may come between the checks.
 */
#include "backend/LocalServer.h"
#include "backend/storage/PlayerStore.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/tokens/ITokenEntitySystem.h"
#include "game/features/managers/GeneratorManagerView.h"
#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/prestige/PrestigeUseCases.h"
#include "game/features/researches/IResearchesSystem.h"
#include "game/features/videos/upgrades/AdsUpgradeLevelsService.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/construction/ConstructionTimeUseCases.h"
#include "game/park/construction/IConstructionTimeSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/progress_goals/GalvoraProgressGoalsAdapter.h"
#include "game/park/progress_goals/IProgressGoalsExtraDataSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/PlayTest.h"

namespace {

using namespace game;

constexpr const char* Gallery = "SHOOTING_GALLERY";
constexpr const char* Wheel = "FERRIS_WHEEL";
constexpr const char* Coaster = "ROLLER_COASTER";
constexpr const char* Carousel = "STAR_CAROUSEL";
constexpr const char* Slot = "TOKEN_1";
constexpr const char* Points = "discovery_points";

class Progression : public support::PlayTest {
protected:
    static MarketSystem& Market() { return *Service<MarketSystem>(); }
    static void Give(const char* currency, double amount) { Service<ICurrenciesSystem>()->Add(currency, amount, {}); }
    static double AmountOf(const char* currency) { return Service<ICurrenciesSystem>()->GetAmount(currency); }
    static double IncomeOf(const char* zone) { return Market().GetGeneratorModel(zone)->GetCurrentProduction(); }

    // Writes the ride into the server's stored player and relaunches, so that the client loads it
    // with the rest of the save. Objects fetched from services before the call belong to the
    // earlier run and should be fetched again afterwards.
    void GrantTokenRide(int level, int tokens) {
        backend::PlayerStore& store = player->Server().Server().Store();
        backend::Player stored = store.FindById(Service<UserModel>()->id_user).value();
        stored.EditRecord("tokenEntities", Carousel) =
            Json::MakeObject({{"templateId", Carousel}, {"level", level}, {"tokens", tokens}});
        store.Store(stored);
        Relaunch();
    }

    /// As far as it can be bought.
    static void Raise(const char* zone, int level) {
        // Ends at the level asked for or at the first refusal, whichever comes first, and doesn't
        // tell which. A call for level 30 can therefore stop at 24, where a milestone waits.
        while (Market().GetGeneratorLevel(zone) < level && Market().TryToLevelUpGenerator(zone)) {
        }
    }
};

TEST_F(Progression, AFirstBuildCountsDownAlsoWhileThePlayerIsAway) {
    Launch();
    EXPECT_FALSE(Market().TryToPurchaseStartConstruction(Wheel));
    Give("money", 10'000);
    // Money alone isn't enough: at level 0 the ride has to be constructed before it can be
    // levelled.
    EXPECT_FALSE(Market().TryToLevelUpGenerator(Wheel));

    const double money = Money();
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(Wheel));
    EXPECT_EQ(Money(), money - Market().GetGeneratorModel(Wheel)->BuildCost());
    EXPECT_FALSE(Market().TryToPurchaseStartConstruction(Wheel));
    // Read right after the start, this is the basis for the later bound: 2 seconds played and 3
    // away leave at most seconds - 5.
    const int seconds = Market().GetConstructionRemainingTime(Wheel);
    player->Wait(2);

    Relaunch(3);
    EXPECT_EQ(LevelOf(Wheel), 0);
    EXPECT_THAT(Market().GetConstructionRemainingTime(Wheel), testing::AllOf(testing::Gt(0), testing::Le(seconds - 5)));

    // Being away for the whole original time outlasts what is left, and one more second of play
    // lets the finished construction be applied.
    Relaunch(seconds);
    player->Wait(1);
    EXPECT_EQ(LevelOf(Wheel), 1);
    EXPECT_FALSE(Market().IsAnyConstructionInProgress(Wheel));
}

TEST_F(Progression, EachOfTwoConstructionsHasABubbleAlsoWhenTheSecondBeginsUnderAMenu) {
    const auto hasBubble = [](const char* zone) {
        const Ref<GeneratorControllerBase> ride = Market().CurrentIslandModel()->generatorControllers.At(zone);
        const Ref<Node> pivot = ride->View()->GetUnderConstructionPivot();
        return pivot->Children().Any([](const Ref<Node>& child) { return child->IsActiveSelf(); });
    };
    Launch();
    Give("money", 1e12);
    Give(Points, 1000);
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(Coaster));
    player->Wait(2);
    EXPECT_TRUE(hasBubble(Coaster));

    // The open menu hides the bubble that is already there, and the second construction starts
    // while it is hidden, so closing the menus has to bring up both.
    Service<GalvoraUISystem>()->ShowRideMenu(*Market().GetGeneratorModel(Gallery));
    player->Wait(2);
    EXPECT_FALSE(hasBubble(Coaster));
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(Wheel));
    player->Wait(1);
    CloseMenus();
    EXPECT_TRUE(hasBubble(Coaster));
    EXPECT_TRUE(hasBubble(Wheel));
    Picture("TwoConstructions");
}

TEST_F(Progression, AMilestoneBlocksLevellingUntilItIsPaidAndGemsFinishIt) {
    Launch();
    Give("money", 1e12);
    // 30 is out of reach here: levelling halts at 24, one short of the milestone at 25.
    Raise(Gallery, 30);
    EXPECT_EQ(LevelOf(Gallery), 24);
    EXPECT_FALSE(Market().TryToPurchaseStartConstruction(Gallery));

    Give(Points, Market().GetGeneratorModel(Gallery)->staticModel->construction_milestone_research_token_costs[0]);
    ASSERT_TRUE(Market().TryToPurchaseStartConstruction(Gallery));
    EXPECT_EQ(AmountOf(Points), 0);
    EXPECT_FALSE(Market().TryToLevelUpGenerator(Gallery));

    Relaunch();
    EXPECT_TRUE(Market().IsAnyConstructionInProgress(Gallery));
    EXPECT_FALSE(Market().TryToLevelUpGenerator(Gallery));

    const int gems = Gems();
    const int price = Market().GetConstructionGemsCost(Gallery);
    EXPECT_GT(price, 0);
    int failures = 0;
    // The server turns down the next request of this kind, so the first attempt to finish must
    // call the failure callback once and leave the level at 24.
    player->Server().RefuseNext("Premium", 802);
    Market().FinishConstructionWithGems(Gallery, {}, Unowned([&] { ++failures; }));
    player->Wait(2);
    EXPECT_EQ(failures, 1);
    EXPECT_EQ(LevelOf(Gallery), 24);

    Market().FinishConstructionWithGems(Gallery);
    player->Wait(2);
    EXPECT_EQ(LevelOf(Gallery), 25);
    // Two attempts were made but only one price is gone, so the refused one cost nothing.
    EXPECT_EQ(Gems(), gems - price);
    EXPECT_EQ(player->Menus().Count(), 1) << "the refusal is still shown";
    player->Back();
    player->Wait(1);

    Relaunch();
    EXPECT_EQ(Gems(), gems - price);
    Raise(Gallery, 30);
    EXPECT_EQ(LevelOf(Gallery), 30);
}

TEST_F(Progression, AHiredManagerStandsAtTheRideAndRaisesItsIncome) {
    constexpr const char* Id = "MANAGER_NATE_NUTS";
    const auto manager = [] { return Service<IGeneratorManagersSystem>()->Find(Id); };
    Launch();
    const double income = IncomeOf(Gallery);
    const Ref<GeneratorManagersUseCases> office = Service<GeneratorManagersUseCases>();
    EXPECT_GT(office->GetGemsCostToLevelUp(Id), 0);

    // One fragment more than the cost is given, and that one must be left over after the level-up.
    // The first attempt still fails, because the discovery points are missing.
    manager()->AddFragments(ToInt(manager()->Model()->FragmentsLevelUpCost()) + 1);
    office->LevelUpManager(Id);
    EXPECT_FALSE(manager()->IsSpawned());

    Give(Points, manager()->Model()->DiscoveryPointsLevelUpCost());
    // The gems price covers what the player lacks, so it falls to 0 once fragments and points are
    // both in hand.
    EXPECT_EQ(office->GetGemsCostToLevelUp(Id), 0);
    office->LevelUpManager(Id);
    EXPECT_EQ(AmountOf(Points), 0);
    EXPECT_EQ(Market().GetStatistic("MANAGER_NATE_NUTS_REACH_LEVEL"), 1);

    // Run before and after a relaunch, so the manager's place, leftover fragment and bonus have to
    // come back from the save. With a bonus of 0.5, say, an income of 100 would have to become
    // 150.
    const auto expectAtWork = [&] {
        player->Wait(1);
        EXPECT_EQ(manager()->Model()->Fragments(), 1);
        ASSERT_TRUE(manager()->IsSpawned());
        EXPECT_EQ(manager()->View()->GetNode().Position(),
                  Market().FindView(Gallery)->GetGeneratorManagerPivot()->Position());
        EXPECT_GT(IncomeOf(Gallery), income);
        EXPECT_NEAR(IncomeOf(Gallery), income * (1 + manager()->Model()->BonusValue()), 0.5);
    };
    expectAtWork();
    Relaunch();
    expectAtWork();
}

TEST_F(Progression, AnIndependentManagerRaisesTheWholePark) {
    const auto director = [] { return Service<IGeneratorManagersSystem>()->Find("MANAGER_MAXIMUS_JR"); };
    Launch();
    director()->LevelUp();
    director()->LevelUp();
    Relaunch();
    EXPECT_TRUE(director()->IsSpawned());
    EXPECT_EQ(Service<IBonusesSystem>()->GetGlobalBonus("GLOBAL_MANAGER_MONEY_BOOSTER"),
              director()->Model()->GetBonusValue(2));
}

TEST_F(Progression, ATapOnTheLegendaryManagerOpensHisPage) {
    const auto director = [] { return Service<IGeneratorManagersSystem>()->Find("MANAGER_MAXIMUS_JR"); };
    Launch();
    director()->LevelUp();
    Relaunch();
    player->Wait(1);
    // The camera has to reach the manager before the tap, so the wait of a second outlasts the 0.1
    // second move.
    Service<CameraMovementController>()->FocusOnWorldPointAnimated(director()->View()->GetNode().Position(), 0.1f);
    player->Wait(1);
    player->Tap("ManagerMaximusJr");
    player->Wait(1);
    EXPECT_TRUE(player->Shows("Maximus Jr."));
    EXPECT_THAT(player->Menus(), testing::Contains("GeneratorManagersMenu"));
}

TEST_F(Progression, AResearchCostsGemsOnceAndUnlocksTheNext) {
    constexpr const char* First = ResearchesConstants::BONUS_CLIENT_SPEED;
    constexpr const char* Second = ResearchesConstants::BONUS_PAID_REST;
    Launch();
    Ref<IResearchesSystem> researches = Service<IResearchesSystem>();
    EXPECT_FALSE(researches->LevelUpResearch(First, {}, {}));
    Market().SetStatistic("BUILD_ROLLER_COASTER", 1);
    EXPECT_FALSE(researches->LevelUpResearch(Second, {}, {}));

    player->Server().RefuseNext("Premium", 802);
    // True means that the request was started, not that it was granted: the server refuses it and
    // the bonus stays at 0.
    EXPECT_TRUE(researches->LevelUpResearch(First, {}, {}));
    player->Wait(1);
    EXPECT_EQ(researches->GetResearchBonus(First), 0);

    // The price is taken before the purchase, since afterwards the cost may be that of the next
    // level.
    const double gemsLeft = Gems() - researches->Find(First)->GetLevelUpCost();
    EXPECT_TRUE(researches->LevelUpResearch(First, {}, {}));
    EXPECT_FALSE(researches->LevelUpResearch(First, {}, {})) << "a second tap before the reply";
    player->Wait(1);

    Relaunch();
    researches = Service<IResearchesSystem>();
    EXPECT_EQ(Gems(), gemsLeft);
    EXPECT_EQ(researches->Find(First)->Model()->Level(), 1);
    EXPECT_GT(researches->GetResearchBonus(First), 0);
    EXPECT_TRUE(researches->IsRequirementFulfilled(Second));

    const Ref<ResearchesPersistentModel> saved = researches->GeneratePersistentData();
    // A saved level beyond the range is cut down to the maximum on loading.
    saved->researches.At(First).level = 99;
    researches->LoadPersistentData(saved);
    EXPECT_EQ(researches->Find(First)->Model()->Level(), researches->Find(First)->Model()->MaxLevel());
}

TEST_F(Progression, APlacedTokenRideRaisesTheIncomeByItsLevel) {
    const auto slots = [] { return Service<ITokenGeneratorSlotSystem>(); };
    const auto income = [] { return IncomeOf(Gallery); };
    Launch();
    Market().BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(20);
    Relaunch();
    const double bareIncome = income();
    // The player doesn't own the ride yet, so the slot must stay empty.
    slots()->AssignGeneratorToSlot(Slot, Carousel);
    EXPECT_FALSE(slots()->IsAnySlotAssigned());

    GrantTokenRide(2, 5);
    const Ref<ITokenEntityController> entity = Service<ITokenEntitySystem>()->Get(Carousel);
    EXPECT_EQ(entity->Model()->TokensNeededToReach(3), 25);
    // Holding 5 tokens and lacking 25 makes the step to level 3 cost 30, so progress is 5 / 30.
    EXPECT_FLOAT_EQ(entity->Model()->GetCurrentProgress(), 1 - 25 / 30.0f);
    int level = 0;
    int tokens = 0;
    // Works back to the state before the given number of tokens was gained. Taking 25 from level 2
    // with 5 tokens uses up those 5 and the 20 that level 2 cost, which leaves level 1 with 0.
    // Taking 40 goes 15 further, past the 10 of level 1, and ends at level 0 with -5, so the count
    // may go below zero.
    entity->CalculatePreviousData(25, level, tokens);
    EXPECT_EQ(std::pair(level, tokens), std::pair(1, 0));
    entity->CalculatePreviousData(40, level, tokens);
    EXPECT_EQ(std::pair(level, tokens), std::pair(0, -5));

    slots()->AssignGeneratorToSlot(Slot, Carousel);
    Relaunch();
    ASSERT_TRUE(slots()->IsGeneratorActive(Carousel));
    EXPECT_NEAR(income(), bareIncome * 1.2, 0.01);

    const double raisedIncome = income();
    slots()->RemoveGeneratorFromSlot(Slot);
    player->Wait(1);
    EXPECT_NEAR(income() * 1.2, raisedIncome, 0.01);
}

TEST_F(Progression, PrestigeRestartsTheIslandWithItsEvolutionAndMultipliesTheIncome) {
    Launch();
    Market().BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(20);
    GrantTokenRide(1, 0);
    Market().GetIslandStaticModel("main")->allows_prestige = true;
    Service<ITokenGeneratorSlotSystem>()->AssignGeneratorToSlot(Slot, Carousel);
    Service<IGeneratorManagersSystem>()->Find("MANAGER_NATE_NUTS")->LevelUp();
    const double income = IncomeOf(Gallery);
    const Ref<IPrestigeService> prestige = Service<IPrestigeService>();
    EXPECT_EQ(prestige->GetPrestigePointsForMoneyAccumulated(99e9), 314);

    // Tops up the accumulated money to exactly 90.5 million. The figures checked here fit points
    // that grow with the square root of the millions: 81 gives 9, 100 gives 10, and 90.5 lies
    // halfway between.
    Give("money", 90.5e6 - prestige->Model()->MoneyAccumulated());
    EXPECT_FALSE(prestige->CanApplyPrestige());
    EXPECT_FLOAT_EQ(prestige->GetCurrentPrestigePointProgress(), 0.5f);
    Give("money", 9.5e6);
    EXPECT_TRUE(prestige->CanApplyPrestige());
    EXPECT_NEAR(prestige->GetBonusToObtain(), 0.5, 1e-6);

    // Brings the total to 400 million, hence 20 points, a bonus of 1 and twice the income after
    // the restart.
    Give("money", 300e6);
    Raise(Gallery, 10);
    Service<IGeneratorManagersSystem>()->Find("MANAGER_FERRIS_WHEEL")->AddFragments(3);
    Service<PrestigeUseCases>()->ResetToIncreasePrestigePoints();
    // An immediate second call must not count again: the points still have to be 20.
    Service<PrestigeUseCases>()->ResetToIncreasePrestigePoints();
    player->Wait(5);

    const auto expectRestarted = [&] {
        EXPECT_TRUE(Service<GameplaySystem>()->IsRunning());
        EXPECT_EQ(player->State()["evolution"], 1);
        EXPECT_EQ(LevelOf(Gallery), 1);
        EXPECT_LT(Money(), 1e6);
        EXPECT_EQ(Service<IPrestigeService>()->GetCurrentPrestigePoints(), 20);
        EXPECT_NEAR(IncomeOf(Gallery), 2 * income, 0.5);
        EXPECT_TRUE(Service<IGeneratorManagersSystem>()->Find("MANAGER_NATE_NUTS")->IsSpawned());
        EXPECT_EQ(Service<IGeneratorManagersSystem>()->CurrentFragmentsAmount("COMMON"), 3);
    };
    expectRestarted();
    Relaunch();
    expectRestarted();
}

TEST_F(Progression, VideoUpgradesStopAtTheDailyLimitUntilMidnight) {
    constexpr const char* Row = IAdsUpgradeLevelsSystem::UPGRADE_LEVELS;
    constexpr int Day = 24 * 60 * 60;
    const auto videos = [] { return Service<AdsUpgradeLevelsService>(); };
    // Starts the clock on a whole number of days, so that the videos fit into day 20,000 and the
    // next midnight is at 20,001 days.
    options.steppedClockStart = 20'000.0 * Day;
    Launch();
    for (int video = 1; video <= videos()->GetMaxDailyVideos(Row); ++video) {
        Relaunch(videos()->GetCooldown(Row) + 5);
        EXPECT_TRUE(videos()->HasVideoAvailableForId(Gallery, Row));
        videos()->StartCooldown(Gallery, Row);
        // Repeated at once, the call must not count a second video.
        videos()->StartCooldown(Gallery, Row);
        EXPECT_EQ(videos()->GetWatchedDailyVideosForId(Gallery), video);
        EXPECT_FALSE(videos()->HasVideoAvailableForId(Gallery, Row));
    }
    // After the last allowed video the cooldown runs until midnight instead of its usual length.
    EXPECT_NEAR(videos()->GetRemainingCooldownForId(Gallery), 20'001.0 * Day - Time::UnixNow(), 1);
    Relaunch(Day);
    EXPECT_EQ(videos()->GetWatchedDailyVideosForId(Gallery), 0);
}

TEST_F(Progression, AGoalCarriesTheFiguresSinceTheLastOne) {
    const auto report = [&] {
        Service<GalvoraProgressGoalsAdapter>()->SendEvolutionCompleted(12, 3);
        player->Wait(1);
        const Json call = player->Server().LastParametersOf("ProgressGoalReached");
        EXPECT_EQ(call["goal"], "ISLE_012_EVOLUTION_003");
        // The body travels as JSON text inside the JSON parameters, so it needs a second parse.
        return Json::Parse(call["extra_body"].AsText());
    };
    Launch();
    Service<IProgressGoalsExtraDataSystem>()->AddVideoRewardId(eVideoType::CINEMA, 2);
    Relaunch();
    const Json figures = report();
    EXPECT_EQ(figures["videoRewardId"]["CINEMA"], 2);
    EXPECT_EQ(figures["sessions"], 2);
    EXPECT_EQ(figures["ridesLevel"][Gallery], 1);
    // Sending a goal clears the video counts, so the second report lacks them.
    EXPECT_FALSE(report()["videoRewardId"].Has("CINEMA"));
}

} // namespace
