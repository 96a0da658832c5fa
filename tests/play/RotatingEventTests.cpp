/*
 * Plays an event while it is announced, running and visited: its introduction, quests, prizes,
 * pass, shop, boosters, fairies and ranking. Most steps go through buttons and menus as a player
 * would take them, while money, points and levels are often set directly in the models to reach a
 * state quickly. After such a change a test looks at the screen, the models or both, and a
 * Relaunch() shows what was saved. Enter() puts the player on the event island, so tests about the
 * time before the visit use Launch() or LaunchEvolved() instead.
 */
#include "backend/LocalServer.h"
#include "backend/storage/PlayerStore.h"
#include "drive/library/FollowTheHand.h"
#include "engine/core/calendar/DateTime.h"
#include "engine/core/locale/Format.h"
#include "engine/render/MeshRenderer.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/boosters/drafts/DraftBoosterSystem.h"
#include "game/features/prestige/IPrestigeService.h"
#include "game/features/rotating_events/props/CentralStatueLeveling.h"
#include "game/features/rotating_events/props/FairySystem.h"
#include "game/features/rotating_events/props/FairyView.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestGroupRewardService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/RotatingEventsUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/analytics/MarketAnalytics.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/model/GeneratorModelCommon.h"
#include "game/park/presentation/MarketLocalNotificationGenerator.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/people/PeopleTierService.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/widgets/notifications/INotificationsUIService.h"
#include "platform/device/Preferences.h"
#include "support/RotatingEventTest.h"

namespace game {
namespace {

// The ride that the tests level up themselves. Quests for other rides are left out where
// statistics are checked.
constexpr const char* FirstRide = "FIREFLY_SPIN";

// Adds shortcuts for money, rank, statue and prestige. They look up the running game at each call,
// so they can be used again after a relaunch.
class RotatingEventPlay : public support::RotatingEventTest {
protected:
    // Names the event island by its id, so the money goes there whichever island is open.
    static void Earn(double money) { Market().AddMoneyAmount(money, "eventQuest", {"TEST"}); }
    // Counts from 1 for the first place. Needs the newer menus, since the older ones have no
    // ranking controller.
    static int Place() { return Events().rankingController()->Model()->GetLocalUserPosition(); }
    // The name of the mesh stands for the stage of the statue, so a test can compare it before and
    // after progress without knowing the stages.
    static std::string Statue() {
        return Market().View()->CentralStatue()->GetComponent<MeshRenderer>()->GetMesh()->Name();
    }

    // Prestiges through the menus and waits long enough for the island to come back. The caller
    // has to provide the money first, and checks the outcome itself.
    void Prestige() {
        player->Wait(2);
        Press("StellarPrestigeWidgetButton");
        Press("PrestigeButton");
        Press("ConfirmPrestigeButton");
        player->Wait(12);
    }
};

TEST_F(RotatingEventPlay, AnEventCountsDownIsIntroducedOnceAndItsIslandIsVisited) {
    Launch();
    player->Wait(2);
    EXPECT_FALSE(player->CanTap("EventButton")) << "before the first evolution";
    QuitFor(5);
    LaunchEvolved();
    // Two flags that differ in what they belong to: the next launch must drop the one of a past
    // event and keep the one of an evolution.
    const std::string flagOfPastEvent = MarketAnalytics::PROGRESS_START_INDEX + std::string("OLD-OLD_1745481600PARK");
    const std::string flagOfEvolution = MarketAnalytics::PROGRESS_START_INDEX + std::string("MAIN_1PARK");
    platform::Preferences::SetInt(flagOfPastEvent, 1);
    platform::Preferences::SetInt(flagOfEvolution, 1);
    const std::string missedEvent = "NEW_EVENT_OLD_1745481600";
    platform::Preferences::SetInt(missedEvent, 1);
    // Starts three quarters of a Moment before the event. The steps up to Away(Moment) have to fit
    // into that time, and the absence then surely reaches past the start.
    Relaunch(CurrentEvent().timeToStart() - Moment * 3 / 4);
    CloseGreetings();
    EXPECT_FALSE(platform::Preferences::HasKey(flagOfPastEvent));
    EXPECT_TRUE(platform::Preferences::HasKey(flagOfEvolution));
    Press("EventButton");
    Picture("EventAnnounced");
    EXPECT_TRUE(player->Shows("Starts in"));
    EXPECT_FALSE(player->CanTap("EnterEventButton"));
    player->Back();
    player->Wait(1);

    player->Away(Moment); // No frame runs in the second of the start.
    ASSERT_NO_FATAL_FAILURE(Await("NewQuestRotatingEventMenu"));
    // The mark of an event that was missed goes when the new one is introduced.
    EXPECT_FALSE(platform::Preferences::HasKey(missedEvent));
    // The introduction has been shown, so a new launch must not show it again.
    Relaunch();
    player->Wait(4);
    EXPECT_FALSE(IsOpen("NewQuestRotatingEventMenu"));

    Reach("EventButton");
    ASSERT_NO_FATAL_FAILURE(TravelToTheEvent());
    ASSERT_NO_FATAL_FAILURE(Await("NickMenu"));
    player->Type("Marta");
    Press("ConfirmButton");
    Picture("EventIslandFresh");
    // Counted before the new ride is built, because building it has to bring further kinds of
    // visitors.
    const int kindsOfVisitors = Service<PeopleTierService>()->GetUnlockedPeople().Count();
    Earn(1e9);
    Press("ManagementButton");
    Press("BuildMOON_SWINGButton");
    player->Wait(6);
    EXPECT_EQ(LevelOf("MOON_SWING"), 1);
    EXPECT_GT(Service<PeopleTierService>()->GetUnlockedPeople().Count(), kindsOfVisitors);

    Reach("ExitEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    // The second visit finds the ride as it was left and does not ask for a name again.
    Reach("EventButton");
    ASSERT_NO_FATAL_FAILURE(TravelToTheEvent());
    EXPECT_EQ(LevelOf("MOON_SWING"), 1);
    EXPECT_FALSE(IsOpen("NickMenu"));
}

TEST_F(RotatingEventPlay, TheFirstEvolutionIntroducesTheEventThatIsRunning) {
    Launch();
    // The event is running by now, but without an evolution it has not been introduced.
    Relaunch(2 * Hour);
    CloseGreetings();
    Market().BuyEvolution(1, /*forceBuy=*/true);
    // Taps through the screens that follow the evolution until the introduction appears. A screen
    // with neither button just takes another 1.5 seconds, up to 30 rounds.
    for (int screens = 0; screens < 30 && !IsOpen("NewQuestRotatingEventMenu"); ++screens) {
        for (const char* button : {"NextButton", "ContinueButton"}) {
            if (player->CanTap(button)) {
                player->Tap(button);
            }
        }
        player->Wait(1.5);
    }
    Press("SeeEventButton");
    TravelToTheEvent();
}

TEST_F(RotatingEventPlay, AnEventThatEndsAsItIsIntroducedLeavesTheParkToThePlayer) {
    LaunchEvolved();
    Relaunch(Hour + 60);
    ASSERT_NO_FATAL_FAILURE(RelaunchJustBeforeTheFinish());
    const std::string id = CurrentEvent().model->data->id;
    // The key marks the event as introduced. Without it TryShowMenu() agrees to show the
    // introduction again, this time right before the finish.
    platform::Preferences::DeleteKey(Format(RotatingEventsUIService::KEY_FORMAT, id));
    ASSERT_TRUE(Service<INewQuestRotatingEventMenuService>()->TryShowMenu());
    player->Away(Moment);
    player->Wait(3);
    // No menu may be left over, there must be something to tap, and the camera must move again. A
    // leftover lock would leave the player in a park that does not react.
    EXPECT_THAT(player->Menus(), testing::IsEmpty());
    EXPECT_THAT(player->Objects(), testing::Not(testing::IsEmpty()));
    EXPECT_FALSE(Ui().WorldCameraMovement().IsLocked());
}

TEST_F(RotatingEventPlay, TheReminderOfItsEndIsDroppedWhereTheNightWouldPutItOffPastThat) {
    // Has to be set before Enter(), which launches the game with these options. The assertion
    // below confirms that this start puts the finish between 7 and 8 in the morning, shortly after
    // the night.
    options.steppedClockStart = DateTime(2027, 1, 14, 7, 30, 0).ToUnixSeconds();
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_EQ(DateTime::Now().AddSeconds(CurrentEvent().timeToFinish()).Hour(), 7);
    const auto generator = Market().GetNode().Root().GetComponentInChildren<MarketLocalNotificationGenerator>();
    for (const PendingNotification& reminder : generator->GenerateNotifications()) {
        EXPECT_NE(reminder.trackingType, "ROTATING_EVENT_ENDING");
    }
}

TEST_F(RotatingEventPlay, TheCarnivalWaitsForThePlayerOnlyUntilItLeaves) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    const auto generator = Market().GetNode().Root().GetComponentInChildren<MarketLocalNotificationGenerator>();
    // Generates the notifications anew at each call, so the later check sees the changed finish.
    const auto reminder = [&] {
        return generator->GenerateNotifications().Where(
            [](const auto& each) { return each.subTitle == "Your carnival is waiting for you"; });
    };
    ASSERT_EQ(reminder().Count(), 1);
    EXPECT_EQ(reminder().First().endDate->ToUnixSeconds(), CurrentEvent().model->data->finishTimestamp);

    // Leaves exactly one hour: with 50 hours to go, 49 are taken off. The reminder would then come
    // too late and has to be dropped.
    CurrentEvent().model->data->finishTimestamp -= CurrentEvent().timeToFinish() - Hour;
    EXPECT_TRUE(reminder().IsEmpty());
}

TEST_F(RotatingEventPlay, WhoeverHasBeenThereIsNotToldThatTheEventIsNew) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Press("ExitEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    // A tutorial leads there without the introduction, which would leave this key.
    const std::string key = Format(RotatingEventsUIService::KEY_FORMAT, CurrentEvent().model->data->id);
    // Deleted after the visit, so the launch has to decide from the visit alone. Showing the
    // introduction would write the key again, which is why its absence proves that none was shown.
    platform::Preferences::DeleteKey(key);
    Relaunch();
    CloseGreetings();
    EXPECT_FALSE(platform::Preferences::HasKey(key));
}

TEST_F(RotatingEventPlay, ItsPrizesAreExplainedAlsoWhenTheQuestsAreFinished) {
    constexpr ETutorial Lesson = ETutorial::SelectRewardCarnivalRevampEvent;
    ASSERT_NO_FATAL_FAILURE(Enter());
    CompleteOpenQuests();
    // Removes the saved progress and loads the lesson again, so that it counts as not yet done and
    // can start.
    platform::Preferences::DeleteKey(EnumName(Lesson));
    TutorialSystem& tutorials = *Service<TutorialSystem>();
    tutorials.LoadFromDisk(Lesson);
    ASSERT_TRUE(tutorials.TryStartTutorial(Lesson));
    // The work is done in the condition: each turn follows the hand once, until there is nothing
    // left to follow or 400 turns are over.
    for (int turns = 0; turns < 400 && drive::FollowTheHand(*player); ++turns) {
    }
    EXPECT_FALSE(tutorials.IsAnyTutorialRunning());
    EXPECT_TRUE(IsOpen("QuestRotatingEventHubMenu"));
}

TEST_F(RotatingEventPlay, WhatTheQuestsAskForIsCountedOnTheIsland) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Earn(1e15);
    Market().TryToLevelUpGenerator(FirstRide, true, true, 0, 1);
    const auto enlargeCarPark = [] { Market().TryToLevelUpGenerator(Market().GetParkingModel()->id); };
    enlargeCarPark();
    // Time for the island to run and for its statistics to grow.
    player->Wait(90);
    Prestige();
    // The prestige has reset this count, so the car park is enlarged a second time for the quest
    // check below to find it above 0.
    EXPECT_EQ(Market().GetStatistic("EVENT_REACHPARKING_LEVEL_EVENTQUEST"), 0) << "its quests lead there once more";
    Earn(1e9);
    enlargeCarPark();

    const List<std::string>& zones = CurrentEvent().model->staticModel->availableZones;
    for (const auto& quest : Quests().Quests()) {
        const std::string& statistic = quest->Model()->QuestData().goalParameter;
        // Just FirstRide was levelled here, so a statistic that ends in the id of another zone may
        // still be 0. The rest must have counted something.
        const bool needsAnotherRide =
            zones.Any([&](const auto& zone) { return zone != FirstRide && statistic.ends_with(zone); });
        EXPECT_TRUE(needsAnotherRide || Market().GetStatistic(statistic) > 0) << statistic;
    }
}

TEST_F(RotatingEventPlay, EveryButtonOfTheHubLeadsSomewhereAndBack) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Press("EventPrizesButton");
    for (const char* button : {"EventInfoButton", "RideInfoButton", "QuestsTab", "UnlockTierButton", "PrizesTab"}) {
        Press(button);
        // Tabs change the page within the hub, while the other buttons open a second menu on top,
        // which has to be closed before the next button.
        if (!std::string_view(button).ends_with("Tab")) {
            EXPECT_EQ(player->Menus().Count(), 2) << button;
            player->Back();
            player->Wait(1);
        }
        EXPECT_TRUE(player->Shows("/min")) << "the header stays after " << button;
    }

    const int gems = Gems();
    Press("EventLevelUpButton");
    Picture("SkipEventLevel");
    Press("SkipLevelButton");
    player->Wait(3);
    EXPECT_LT(Gems(), gems);
    // Skipping lifts the player from no points to exactly the first goal, not beyond it.
    EXPECT_EQ(Points(), CurrentEvent().model->staticModel->rewardGoals.First());
    EXPECT_TRUE(player->Shows("Level 1"));

    CloseGreetings();
    EXPECT_TRUE(player->Shows("/min"));
}

TEST_F(RotatingEventPlay, AQuestForStarsLeadsToThePrestige) {
    ASSERT_NO_FATAL_FAILURE(Enter());

    // The quest is found by where it leads rather than by its id, so the order of the quests does
    // not matter.
    const auto leadsToPrestige = [](const auto& quest) {
        return quest->Model()->QuestData().navigationType == "PRESTIGE";
    };
    Service<IQuestRelatedRotatingEventUIService>()->NavigateToQuest(
        Quests().Quests().FindOrDefault(leadsToPrestige)->Model()->Id());
    Await("StellarPrestigeRevampMenu");
}

TEST_F(RotatingEventPlay, AQuestLeadsToItsRideAndASetOfThemPaysAPack) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    // Kept as a model, so that its completion can be watched while the ride is upgraded and its
    // claim checked by id after the relaunch.
    const Ref<IRotatingEventQuestModel> first = Quests().Quests().First()->Model();
    Earn(1e9);
    Press("GoToQuestButton");
    EXPECT_FALSE(player->Shows("Upgrades")) << "a tab that leads nowhere";
    // Upgrades until the quest is completed; the limit of 40 ends the loop if it does not
    // progress.
    for (int taps = 0; taps < 40 && !first->IsCompleted(); ++taps) {
        Press("UpgradeProductButton");
    }
    EXPECT_GT(LevelOf(FirstRide), 1);
    Reach("ClaimQuestButton");
    Picture("EventQuestClaimed");
    EXPECT_EQ(Points(), first->QuestData().pointsReward);
    // Quests of the pass are left out, because the claimed quest must be replaced among the free
    // ones.
    const auto isOpen = [](const auto& quest) { return quest->Model()->IsActive() && !quest->Model()->IsPremium(); };
    EXPECT_EQ(Quests().Quests().CountIf(isOpen), 3) << "the next takes its place";

    // Completes and claims round after round, as a single round may not fill the set.
    while (!Quests().GroupRewards()->CanClaimQuestGroupReward()) {
        CompleteOpenQuests();
        Press("ClaimAllQuestsButton");
    }
    Press("ClaimSetPreviewButton");
    CollectRewards();
    EXPECT_FALSE(Quests().GroupRewards()->CanClaimQuestGroupReward());

    const double points = Points();
    // Claiming a set can leave progress towards the next one, and that has to survive the relaunch
    // as the points do.
    const int towardsNextSet = Quests().GroupRewards()->QuestGroupRewardProgress();
    Relaunch();
    EXPECT_EQ(Points(), points);
    EXPECT_EQ(Quests().GroupRewards()->QuestGroupRewardProgress(), towardsNextSet);
    EXPECT_TRUE(Quests().Find(first->Id())->Model()->IsClaimed());
}

TEST_F(RotatingEventPlay, PrizesBringFairiesAndThePassOpensTheSecondTrackForThisEventOnly) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    const std::string plinth = Statue();
    // Index 3 is the fourth goal, so the first four prizes of the track are reached at once.
    CurrentEvent().Progress->SetProgress(CurrentEvent().model->staticModel->rewardGoals[3]);
    EXPECT_NE(Statue(), plinth);

    const int gems = Gems();
    Press("EventPrizeReadyButton");
    player->Wait(2);
    Picture("HubPrizes");
    Press("ClaimButtonEventPrize");
    player->Wait(3);
    // Claims a single prize first, so its exact amount can be checked before the ticket button
    // takes the others.
    EXPECT_EQ(Gems(), gems + CurrentEvent().model->rewards.First()->amount);
    Press("FreeTicket/TicketButton");
    CollectRewards();
    EXPECT_EQ(Service<FairySystem>()->IdCounter(), 4);
    player->Wait(2);
    EXPECT_TRUE(player->Shows("/min")) << "claimed gems fly to their counter";

    // The pass has not been bought, so this track has nothing to give. The call must return
    // without opening a menu that nobody could close.
    CurrentEvent().Rewards->ClaimTierRewards("Premium");
    player->Wait(0.2);
    EXPECT_EQ(player->Menus().Count(), 1) << "with nothing to claim there is nothing to wait for";

    // Taken before the pass pays out. Tokens can be used up by a level, so the later check accepts
    // a higher count or a level above 0.
    const int tokens = Tokens("STAR_CAROUSEL").Tokens();
    CompleteOpenQuests();
    Press("QuestsTab");
    Picture("HubQuests");
    Press("PrizesTab");
    Press("PremiumTicket/TicketButton");
    Press("BuyOfferButton");
    Pay();
    CollectRewards();
    Press("PremiumTicket/TicketButton");
    CollectRewards();
    Picture("HubPrizesClaimed");
    EXPECT_TRUE(Tokens("STAR_CAROUSEL").Level() > 0 || Tokens("STAR_CAROUSEL").Tokens() > tokens);
    EXPECT_FALSE(CurrentEvent().Rewards->HasUnclaimedRewards());
    const auto goldenEntrance = [] { return Market().GetGeneratorLevel("EVENT_SECURITY8"); };
    EXPECT_EQ(goldenEntrance(), 1);

    Relaunch();
    // The level comes with a prize and must be granted once; applying the prizes again at a launch
    // would make it 2.
    EXPECT_EQ(goldenEntrance(), 1) << "a refresh of the park gives no further level";
    EXPECT_TRUE(CurrentEvent().HasPremiumPass());
    EXPECT_EQ(Service<FairySystem>()->IdCounter(), 4);
    EXPECT_NE(Statue(), plinth);
    Relaunch(Week);
    EXPECT_FALSE(CurrentEvent().HasPremiumPass());
}

TEST_F(RotatingEventPlay, TheShopSellsThePassOnceAndNoBoostersAndItsBadgeLeadsToTheFreeBox) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    Reach("MultiplyButton");
    EXPECT_FALSE(player->CanTap("ToShopButton"));
    player->Back();
    player->Wait(1);
    Reach("ShopButton");
    // Opens the shop at the event's section directly, so the first offer to buy is the pass.
    Ui().ShowShopMenu(eShopSection::ROTATING_EVENTS);
    Await("ShopMenu");
    Press("BuyOfferButton");
    Pay();
    CollectRewards();
    EXPECT_TRUE(IsOpen("ShopMenu"));
    EXPECT_FALSE(player->CanTap("BuyOfferButton"));
    Press("EventManagersTab");
    EXPECT_TRUE(player->CanTap("FreePackButton"));
}

// Holds offers and boosters to the end of the event: on its island they say when they end and a
// booster stops there, while at home neither applies.
TEST_F(RotatingEventPlay, WhatLastsForTheEventSaysWhenThatEnds) {
    constexpr int SecondsLeft = 1200;
    const std::string Booster = "BOOSTER_X2_LONG";
    // Ways to open the offers whose effect depends on the island. The packs take their event
    // variant on the event island, so the same list serves both halves of the test.
    const List<std::function<void()>> offers = {
        [] { Ui().ShowQualitySealMenu(); }, [] { Ui().ShowGeneralManagerMenu(); },
        [] { Ui().ShowShopMenu(eShopSection::PERMANENT_UPGRADES); },
        [] { Ui().ShowBuyManagersPackMenu(IsOnEventIsland()); },
        [] {
            Ui().Popups->ShowManagersPackConfirmationPopup(IsOnEventIsland() ? "EVENT_EXPERT_MANAGER_BOX"
                                                                             : "EXPERT_MANAGER_BOX");
        }};
    // Opens the offers one after the other and counts those that show an end: the full number is
    // expected at the event, 0 at home.
    const auto sayWhenTheyEnd = [&] {
        return offers.CountIf([&](const auto& open) {
            open();
            player->Wait(1);
            const bool saysIt = player->Shows("Ends in");
            player->Back();
            player->Wait(1);
            return saysIt;
        });
    };
    ASSERT_NO_FATAL_FAILURE(Enter());
    backend::PlayerStore& store = player->Server().Server().Store();
    // A copy of the stored player. The booster reaches the game once the copy is stored again and
    // the relaunch loads it.
    backend::Player stored = store.FindById(Service<UserModel>()->id_user).value();
    stored.EditRecord("items", Booster) = Json::MakeObject({{"id", Booster}, {"templateId", Booster}, {"quantity", 1}});
    store.Store(stored);
    Relaunch(CurrentEvent().timeToFinish() - SecondsLeft);
    CloseGreetings();
    EXPECT_EQ(sayWhenTheyEnd(), offers.Count());
    const Ref<DraftBoosterSystem> boosters = Service<DraftBoosterSystem>();
    // Four hours are asked for, but with 1200 seconds left the booster may not run past the
    // finish.
    boosters->Lengthen(2, 4 * Hour);
    EXPECT_LE(boosters->GetMinimalBoosterRemainingTime(), SecondsLeft);
    Service<INotificationsUIService>()->ShowItemUsedNotification(Booster, 2);
    player->Wait(1);
    Picture("BoosterAtTheEventsEnd");
    // 1200 seconds are 20 minutes, and the seconds played since the launch bring that just below,
    // so whole minutes give 19.
    EXPECT_TRUE(player->Shows("Income x2 for 19 minutes"));
    Reach("MultiplyButton");
    Picture("BoosterTileAtTheEventsEnd");
    EXPECT_TRUE(player->Texts().Contains("19m"));
    // The booster already lasts until the finish, so using another would add nothing. The message
    // appears and the item must stay available.
    Press("UseButton");
    Picture("BoosterThatWouldAddNothing");
    EXPECT_TRUE(player->Shows("already runs until the carnival ends"));
    player->Back();
    player->Wait(1);
    EXPECT_TRUE(boosters->GetBoosterControllerById(Booster)->IsBoosterAvailable());
    player->Back();
    player->Wait(1);

    Reach("ExitEventButton");
    ASSERT_NO_FATAL_FAILURE(AwaitIsland(/*ofEvent=*/false));
    CloseGreetings();
    EXPECT_EQ(sayWhenTheyEnd(), 0);
    // The same call without the event's limit: four hours may now run well past 1200 seconds.
    boosters->Lengthen(2, 4 * Hour);
    EXPECT_GT(boosters->GetMinimalBoosterRemainingTime(), SecondsLeft);
}

TEST_F(RotatingEventPlay, AFairyWandersAndStaysPutWithNowhereElseToGo) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    CurrentEvent().Progress->SetProgress(CurrentEvent().Progress->NextGoal());
    CurrentEvent().Rewards->ClaimTierRewards("Free");
    player->Wait(3);
    FairyView& fairy = *Scenes::FindComponent<FairyView>();
    const Vec3 before = fairy.VisualWorldPosition();
    player->Wait(2);
    EXPECT_NE(fairy.VisualWorldPosition(), before);

    // Shortens the view's own list in place, because the fairies choose their spots from it. The
    // new list is built before the assignment, so the spot it takes from the old one stays valid.
    auto& spots = const_cast<List<Ref<Node>>&>(Market().View()->FairySpots());
    spots = {spots.First()};
    // Sets the fairies up again with the single spot. The view is then searched for anew, as the
    // earlier reference may belong to a fairy that is gone.
    Service<FairySystem>()->Initialize();
    player->Wait(2);
    EXPECT_EQ(Scenes::FindComponent<FairyView>()->VisualWorldPosition(), spots.First()->Position());
}

TEST_F(RotatingEventPlay, AQuestForRideLevelsLeadsPastARideThatIsFull) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    const Ref<GeneratorModelBase> ride = Market().GetGeneratorModel(FirstRide);
    // With the ride at its limit the quest cannot send the player there, and has to lead to the
    // next ride to build.
    ride->SetLevel(ride->MaxLevel());
    const auto quest = Quests().Quests().FindOrDefault(
        [](const auto& each) { return each->Model()->QuestData().goalParameter == "EVENT_LEVEL_UP_ANY_SHOP"; });
    ASSERT_TRUE(quest);
    Service<IQuestRelatedRotatingEventUIService>()->NavigateToQuest(quest->Model()->Id());
    player->Wait(2);
    EXPECT_TRUE(IsOpen("BuildOfficeMenu")) << "The next ride can be built.";
}

TEST_F(RotatingEventPlay, APrestigeKeepsThePointsAndLiftsThePlayerAmongTheRivals) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    // Few enough points to stay behind a rival, so that the first place after the prestige is a
    // real rise.
    CurrentEvent().Progress->SetProgress(20);
    EXPECT_GT(Place(), 1);
    Earn(1e15);
    Prestige();
    EXPECT_GT(Service<IPrestigeService>()->GetCurrentPrestigePoints(), 0);
    EXPECT_EQ(Points(), 20);
    // The points are still 20, so the better place comes from the prestige and not from the
    // quests.
    EXPECT_EQ(Place(), 1);

    Reach("RankingButton");
    player->Wait(1);
    Picture("HubRank");
    EXPECT_TRUE(player->Shows("Rank 1"));
    Press("Prize");
    Picture("PrizeExplained");
    EXPECT_TRUE(player->Shows("of the ride you choose"));
    // Dragging the list must put the explanation away; otherwise it would hang over a prize that
    // has moved.
    player->Drag({270, 700}, {270, 500});
    EXPECT_FALSE(player->Shows("of the ride you choose"));
}

TEST_F(RotatingEventPlay, WhatItsIslandEarnedAloneCountsOnceForStarsAlsoWhenTheGameEndsAtTheGreeting) {
    const auto counted = [] { return Service<IPrestigeService>()->Model()->MoneyAccumulated(); };
    Enter();
    Relaunch(Hour);
    ASSERT_TRUE(IsOpen("WelcomeBackMenu"));
    // Read while the greeting is open and the earnings are still pending. The game is then left
    // without an answer to the greeting.
    const double earned = Market().CurrentIslandModel()->moneyPending.GetTotalProduction();
    const double due = counted() + earned;

    Relaunch();
    // With 1000 earned the tolerance is 50. Losing the earnings or counting them twice would be
    // off by about 1000, while the little earned during the relaunch fits in.
    EXPECT_NEAR(counted(), due, earned / 20);
}

// Follows the event through the older menus, where quests, pass and prizes have their own buttons
// and no ranking takes part.
TEST_F(RotatingEventPlay, TheOlderMenusPlayTheSameEventWithoutRivals) {
    UseOlderMenus();
    ASSERT_NO_FATAL_FAILURE(Enter());
    Picture("OlderIsland");
    EXPECT_FALSE(Events().rankingController());
    EXPECT_FALSE(player->CanTap("RankingButton"));

    Press("EventTasksButton");
    Press("RideInfoButton");
    EXPECT_EQ(player->Menus().Count(), 2);
    player->Back();

    CompleteOpenQuests();
    player->Wait(0.5);
    Picture("OlderTasks");
    // Claims the three free quests. Those still completed belong to the pass, so the button must
    // be gone until it is bought.
    for (int free = 0; free < 3; ++free) {
        Press("ClaimQuestButton");
    }
    EXPECT_GT(Points(), 0);
    EXPECT_FALSE(player->CanTap("ClaimQuestButton")) << "the rest are the pass's";
    EXPECT_TRUE(player->Shows("New quests in"));

    Press("EventVipButton");
    Press("BuyEventPassButton");
    Pay();
    CollectRewards();
    EXPECT_FALSE(player->CanTap("EventVipButton"));
    // With the pass a further completed quest can be claimed, which was refused above.
    Press("ClaimQuestButton");

    const int gems = Gems();
    Press("RewardsTab");
    Press("FreeRewardButton");
    player->Wait(3);
    Picture("OlderRewards");
    EXPECT_EQ(Gems(), gems + CurrentEvent().model->rewards.First()->amount);
    Press("PremiumRewardButton");
    player->Wait(3);
    EXPECT_GT(Tokens("STAR_CAROUSEL").Tokens(), 0);

    const int claimed = Quests().Quests().CountIf([](const auto& quest) { return quest->Model()->IsClaimed(); });
    Relaunch(Quests().TimeUntilNextQuests());
    player->Wait(2);
    // Claimed quests do not become active again. If the four claims above are the ones counted, 6
    // quests are active after the refresh.
    EXPECT_EQ(Quests().Quests().CountIf([](const auto& quest) { return quest->Model()->IsActive(); }), 10 - claimed);
}

} // namespace

} // namespace game
