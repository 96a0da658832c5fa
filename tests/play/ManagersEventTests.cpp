/*
 * Plays the critics' event from its first points to its end, through menus, services and a server
 * that can refuse or delay. The points move the event's progress, the progress opens rewards and
 * perks, and the perks change how many points a visitor brings. ManagersEventTest offers short
 * ways to these parts, while ManagersEventOffTest leaves out the usual start. Several tests
 * relaunch or change parks midway, because progress, perks, offers and purchases have to outlast
 * both. Others shorten the event to a few seconds so that its end falls into an open menu or
 * purchase.
 */
#include "engine/tween/Tweens.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/PerkSelectionService.h"
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIService.h"
#include "game/features/managers_event/ui/WeekdayEventMenuService.h"
#include "game/features/managers_event/ui/hud/WeekdayEventMainMenuWidget.h"
#include "game/features/rewards/ui/IResourcesCacheService.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppSystem.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/features/weekday_events/WeekdayEventModel.h"
#include "game/features/weekday_events/WeekdayEventStaticModel.h"
#include "game/hud/MainMenu.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/visitors/people/PeopleController.h"
#include "game/park/visitors/people/PeopleEventsEmitter.h"
#include "game/park/visitors/people/PeopleModel.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "play/endurance/RandomPlayer.h"
#include "support/ManagersEventTest.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

class ManagersEventTest : public support::ManagersEventTest {
protected:
    static IManagersEventsService& Events() { return *Service<IManagersEventsService>(); }
    // Needs a current event, since the result is dereferenced without a check.
    static IWeekdayEventController& Event() { return *Events().CurrentEvent(); }
    static IPerksSystem& Perks() { return *Service<IPerksSystem>(); }
    static IPerkSelectionService& Selection() { return *Service<IPerkSelectionService>(); }
    // Lists each active perk once by id, however often it is held, so the amounts have to be read
    // elsewhere.
    static List<std::string> HeldPerks() {
        return Perks().ActivePerks().Select([](const auto& perk) { return perk->Model()->Id(); });
    }

    // One call is one level, free of charge, so calling it twice for the same manager gives level
    // 2.
    static void Hire(const std::string& managerId) { Service<IGeneratorManagersSystem>()->Find(managerId)->LevelUp(); }

    /// Has the island's ride of that number stand, and answers its zone.
    static std::string BuildRide(int index) {
        // The level is set on the model directly, so no money or construction time is needed.
        const Ref<GeneratorModelBase> ride = Service<MarketSystem>()->CurrentIslandModel()->GetShop(index);
        ride->SetLevel(1);
        return ride->id;
    }

    // A visitor has to come within 60 seconds, since the first of the list is taken afterwards.
    Ref<PeopleController> AwaitVisitor() {
        player->WaitUntil([] { return Service<PeopleSystem>()->ActivePeopleCount() > 0; }, 60);
        return Service<PeopleSystem>()->ActivePeople().First().Cast<PeopleController>();
    }

    void OpenEvent() {
        Press("ManagersEventButton");
        // The info menu comes up on the first visit and not on later ones, so a second without it
        // is accepted. This lets the method serve for both.
        if (player->WaitUntil([this] { return IsOpen("ManagerEventInfoMenu"); }, 1)) {
            Press("GotItButton");
        }
    }

    void PickAndConfirmAPerk() {
        Press("PerkCardButton");
        Press("ConfirmPerkButton");
        player->Wait(1);
    }
};

class ManagersEventOffTest : public support::ManagersEventTest {
    // Left empty so that the game is not started yet; the test has to set its variables before
    // Launch.
    void SetUp() override {}
};

TEST_F(ManagersEventOffTest, NoPlayerSeesItOrTheGachaponEvenWhenTheServerRunsOne) {
    options.variables = {"arcade_center_evolution=0"};
    Launch();
    EXPECT_FALSE(Service<IWeekdayEventsSystem>()->Find("MANAGERS_EVENT"));
    // The event is absent before this call and found after it, so the checks that follow concern a
    // running event that is hidden, not a missing one.
    ForceManagersEvent();
    Ui().ShowGachaponMenu();
    player->Wait(2);

    EXPECT_TRUE(Service<IWeekdayEventsSystem>()->Find("MANAGERS_EVENT"));
    EXPECT_FALSE(Service<IManagersEventsService>()->HasActiveEvent());
    EXPECT_FALSE(player->CanTap("ManagersEventButton"));
    EXPECT_FALSE(player->CanTap("GachaponButton"));
    EXPECT_THAT(player->Menus(), IsEmpty());
}

TEST_F(ManagersEventTest, ACriticsPointsFlyToTheCard) {
    Hire("MANAGER_NATE_NUTS");
    // Each poll turns all visitors present into critics, including those who came since the last
    // poll, until one of them brings points at the managed ride.
    const auto hasScored = [] {
        for (const auto& visitor : Service<PeopleSystem>()->ActivePeople()) {
            visitor.Cast<PeopleController>()->BeconeManagerEventSpecialClient();
        }
        return Event().Model()->Progress() > 0;
    };
    ASSERT_TRUE(player->WaitUntil(hasScored, 120));
    const auto card = Ui().GetMainMenu().GetWeekdayEventWidget().Model();
    const auto cache = Service<IResourcesCacheService>();
    // The points count in the model at once, while the card still shows 0. The 5 wait in the cache
    // until they have flown to the card, which the next wait looks for.
    EXPECT_EQ(Event().Model()->Progress(), 5);
    EXPECT_EQ(cache->GetCachedAmount("weekday_progress"), 5);
    EXPECT_EQ(card->MilestoneProgress(), 0);

    ASSERT_TRUE(player->WaitUntil([&] { return card->MilestoneProgress() > 0; }, 5));
    player->Wait(0.4);
    Picture("critics_hud");
    EXPECT_THAT(player->Texts(), testing::Contains("5"));
    EXPECT_EQ(card->ClaimableRewardsAmount(), 1);
}

TEST_F(ManagersEventTest, ThePlayerClaimsRewardsPicksAPerkAndBuysThePass) {
    // With 60 points the first free reward and the first perk are both open.
    Event().AddProgress(60);
    Press("ManagersEventButton");
    player->Wait(1);
    // On the first visit the explanation lies over the event's menu, and it must not appear again
    // after the relaunch below.
    EXPECT_THAT(player->Menus(), ElementsAre("ManagerEventInfoMenu", "WeekdayEventMenu"));
    Press("GotItButton");
    EXPECT_TRUE(player->Shows("Critics' Week"));
    EXPECT_FALSE(player->CanTap("PremiumRewardButton"));
    Press("FreeRewardButton");
    player->Wait(1);
    EXPECT_TRUE(Event().IsRewardClaimed("MANAGERS_FREE_1"));

    Press("PerkButton");
    const List<std::string> firstOffer = Selection().PerksToSelect();
    EXPECT_EQ(firstOffer.Count(), 3);
    Press("ReRollButton");
    // The new cards come for a video, so the test waits for its length before it compares the
    // offers.
    player->Wait(VideoSeconds);
    EXPECT_NE(Selection().PerksToSelect(), firstOffer);
    EXPECT_FALSE(player->CanTap("ReRollButton"));
    Press("PerkCardButton");
    Picture("critics_picked");
    // Returning the card takes back the choice, so there is nothing to confirm until another one
    // is picked.
    Press("ReturnPerkButton");
    EXPECT_FALSE(player->CanTap("ConfirmPerkButton"));
    PickAndConfirmAPerk();
    ASSERT_EQ(HeldPerks().Count(), 1);
    EXPECT_FALSE(player->CanTap("PerkButton"));

    Press("PerksDeckButton");
    Press("PerkCardButton");
    EXPECT_THAT(player->Menus(), ElementsAre("PerkInfoMenu", "PerksCollectionMenu", "WeekdayEventMenu"));
    Press("BackButton");
    Press("BackButton");

    // Read before the pass is bought, so the 20 gems can come from the premium reward that it
    // opens.
    const int gems = Gems();
    Press("EventVipButton");
    Press("BuyEventPassButton");
    Pay();
    Press("PremiumRewardButton");
    player->Wait(1);
    EXPECT_EQ(Gems(), gems + 20);
    EXPECT_THAT(player->Menus(), ElementsAre("WeekdayEventMenu"));
    EXPECT_FALSE(player->CanTap("EventVipButton"));
    Picture("critics_with_pass");

    // Kept to compare after the relaunch, when the perks come from the save.
    const List<std::string> held = HeldPerks();
    RelaunchIntoTheEvent();
    EXPECT_EQ(HeldPerks(), held);
    EXPECT_TRUE(Event().HasPremiumPass());
    Press("ManagersEventButton");
    player->Wait(1);
    EXPECT_THAT(player->Menus(), ElementsAre("WeekdayEventMenu"));
}

TEST_F(ManagersEventTest, PointsThatComeDuringATapDoNotSpoilIt) {
    Event().AddProgress(60);
    OpenEvent();
    for (const char* control : {"FreeRewardButton", "PerkButton"}) {
        // The point arrives after 0.1 seconds and the finger stays down for 0.2, so the card and
        // the menu change in the middle of the tap. Both taps must still reach their button.
        Tweens::After(0.1f, {&Event(), [] { Event().AddProgress(1, ManagerEventPointsData::Plain(1)); }});
        player->Hold(control, 0.2);
        player->Wait(1);
    }
    EXPECT_TRUE(Event().IsRewardClaimed("MANAGERS_FREE_1"));
    EXPECT_TRUE(IsOpen("EventPerkSelectionMenu"));
}

TEST_F(ManagersEventTest, ToiletPointsCrowdOnTheCardAndTheLatestMakesWay) {
    const Ref<PeopleController> critic = AwaitVisitor();
    critic->BeconeManagerEventSpecialClient();
    // With this perk a critic's visit to the toilet is worth points, and the 5 checked below come
    // from it.
    Perks().Find("PERK_FRESH_UP")->AddAmount();
    Service<IPeopleEventsEmitter>()->OnPeopleComeToWC(*critic, nullptr);
    EXPECT_EQ(Event().Model()->Progress(), 5);

    // These go to the widget alone, so the event's progress stays as it is. The four come at once,
    // without time for one to fade before the next.
    for (const int points : {101, 102, 103, 104}) {
        Ui().GetMainMenu().GetWeekdayEventWidget().AddProgress(points);
    }
    player->Wait(0.6);
    // When there is no more room, 104 takes the place of 103, while 101 and 102 stay. The one that
    // gives way is the latest, not the oldest.
    EXPECT_THAT(player->Texts(), testing::IsSupersetOf({"101", "102", "104"}));
    EXPECT_THAT(player->Texts(), testing::Not(testing::Contains("103")));
    player->Wait(1);
    EXPECT_THAT(player->Texts(), testing::Not(testing::Contains("104")));
}

TEST_F(ManagersEventTest, PointsAndPerksSurviveAnEvolutionAndAJourney) {
    Event().AddProgress(60);
    Perks().Find("PERK_WELCOME")->AddAmount();
    // An evolution rebuilds the park, and the points and the perk must both come through it before
    // the journey puts them to the same test.
    Service<MarketSystem>()->BuyEvolution(1, /*forceBuy=*/true);
    player->Wait(15);
    ASSERT_EQ(player->State()["evolution"], 1);
    EXPECT_THAT(HeldPerks(), ElementsAre("PERK_WELCOME"));
    EXPECT_EQ(Event().Model()->Progress(), 60);

    Service<MarketSystem>()->PayIslandUnlockCost("water", /*forceBuy=*/true);
    player->Wait(15);
    ASSERT_TRUE(support::RandomPlayer(1).ReturnToPark(*player));
    ASSERT_EQ(player->State()["island"], "water");
    EXPECT_THAT(HeldPerks(), ElementsAre("PERK_WELCOME"));
    OpenEvent();
    Picture("critics_on_water");
    EXPECT_TRUE(player->Shows("60"));
    EXPECT_TRUE(player->CanTap("PerkButton"));
}

TEST_F(ManagersEventTest, TheCardsAreNotOfferedAgainBeforeTheServerHasAnswered) {
    // 150 points open two perks, MANAGERS_PERK_2 and MANAGERS_PERK_3, which the test needs to
    // claim one right after the other.
    Event().AddProgress(150);
    OpenEvent();
    Selection().GenerateSelection(1);

    // Both claims go out without a wait between them. The second comes while the first is
    // unanswered, so it must not open the selection with the cards of the first.
    Service<IEventPerkSelectionMenuUIService>()->ClaimPerk("MANAGERS_EVENT", "MANAGERS_PERK_2",
                                                           Selection().PerksToSelect().First());
    Service<IWeekdayEventMenuService>()->ClaimPerk("MANAGERS_EVENT", "MANAGERS_PERK_3");
    player->Wait(1);
    EXPECT_THAT(player->Menus(), ElementsAre("WeekdayEventMenu"));

    Press("PerkButton");
    PickAndConfirmAPerk();
    const auto held = Perks().GeneratePersistentData()->perks;
    // The second pick may be another perk or the same one again, so either two perks or one with
    // an amount of 2 is right.
    EXPECT_TRUE(held.Count() == 2 || held.First().amount == 2);
}

TEST_F(ManagersEventTest, APassThatIsPaidAsTheEventEndsIsKeptForTheNextEvent) {
    // The event starts at once and lasts 12 seconds, which is enough to open the purchase but not
    // to finish it.
    ForceManagersEvent(/*countdownSeconds=*/0, /*playSeconds=*/12);
    OpenEvent();
    Press("EventVipButton");
    Press("BuyEventPassButton");
    // The purchase stays open while the event runs out, and the payment comes through after that.
    player->Wait(12);
    Pay();
    player->Wait(1);
    EXPECT_FALSE(Event().HasPremiumPass());
    EXPECT_THAT(player->Menus(), IsEmpty());

    Relaunch();
    player->Wait(2);
    EXPECT_THAT(player->Menus(), IsEmpty());
    // The relaunch must not send the purchase to the server a second time while no event can take
    // the pass.
    EXPECT_EQ(player->Server().CountOf("Buy/InApp"), 1);

    ForceManagersEvent();
    RelaunchIntoTheEvent();
    EXPECT_TRUE(Event().HasPremiumPass());
    // The receipt is settled once the new event has the pass; until then it is what keeps the
    // purchase.
    EXPECT_THAT(Service<InAppSystem>()->UnfinishedReceipts(), IsEmpty());
}

TEST_F(ManagersEventTest, AFailedClaimGrantsNoPerkAndKeepsTheCardsAlsoOverARestart) {
    Event().AddProgress(60);
    OpenEvent();
    Press("PerkButton");
    // Noted before the failure, to be compared with the offer after the restart.
    const List<std::string> offer = Selection().PerksToSelect();
    // The refusal hits the claim after the player has confirmed, when the perk seems to be taken
    // already.
    player->Server().RefuseNext("ScheduledEvents/ClaimRewards", 11);
    PickAndConfirmAPerk();
    EXPECT_THAT(HeldPerks(), IsEmpty());
    EXPECT_EQ(player->Menus().Count(), 2) << "the error shows over the event";

    RelaunchIntoTheEvent();
    OpenEvent();
    Press("PerkButton");
    // The same cards in the same order show that the offer is saved and not drawn again after a
    // failed claim or a restart.
    EXPECT_EQ(Selection().PerksToSelect(), offer);
    PickAndConfirmAPerk();
    EXPECT_EQ(HeldPerks().Count(), 1);
    EXPECT_TRUE(Event().IsRewardClaimed("MANAGERS_PERK_2"));
}

TEST_F(ManagersEventTest, TheCardCountsDownAndTheEndClosesTheMenuAndTakesThePerks) {
    // Five seconds of countdown and twelve of play let one test see the card before, during and
    // after the event.
    ForceManagersEvent(/*countdownSeconds=*/5, /*playSeconds=*/12);
    player->Wait(1.5);
    EXPECT_TRUE(player->Shows("Soon"));
    EXPECT_FALSE(player->CanTap("ManagersEventButton"));
    Picture("critics_soon");

    // The rest of the countdown has to pass here, since the button could not be tapped a moment
    // ago.
    OpenEvent();
    Perks().Find("PERK_WELCOME")->AddAmount();
    // The deck lies over the event's menu, so the end has to close both and not just the one on
    // top.
    Press("PerksDeckButton");
    ASSERT_TRUE(player->WaitUntil([this] { return player->Menus().IsEmpty(); }, 15));
    player->Wait(2);
    EXPECT_THAT(HeldPerks(), IsEmpty());
    EXPECT_FALSE(player->CanTap("ManagersEventButton"));
}

TEST_F(ManagersEventTest, EachKindOfPerkScoresByItsRule) {
    // Perks are named without their PERK_ prefix, and a name given twice means an amount of 2. The
    // multipliers are the expected list in its order, empty where points are merely added.
    struct Case {
        List<std::string> perks;
        float points;
        List<float> multipliers;
    };
    // Two rides, of which one has a common manager of level 2, who is worth 5 points. A legendary manager is hired too.
    const std::string managed = BuildRide(0);
    // MANAGER_NATE_NUTS appears twice because each hire is one level, and the base of 5 points
    // belongs to level 2.
    for (const char* manager : {"MANAGER_NATE_NUTS", "MANAGER_NATE_NUTS", "MANAGER_MAXIMUS_JR"}) {
        Hire(manager);
    }
    const Ref<PeopleController> critic = AwaitVisitor();
    const std::string unmanaged = BuildRide(1);
    critic->BeconeManagerEventSpecialClient();
    // Sets the critic's run of visits by hand, so that the perks that look at it have a known
    // value of 4.
    critic->GetModel()->managersConsecutivesData = {"COMMON", 4};
    const auto isCritic = [](const auto& visitor) { return visitor->GetModel()->IsManagerEventSpecialClient(); };
    // Some perks depend on how many critics are in the park. They are counted once here, and the
    // expected values below are built from that number.
    const auto critics = static_cast<float>(Service<PeopleSystem>()->ActivePeople().CountIf(isCritic));

    // Additions come first, then the multipliers, then what CROWD adds. In the last case two
    // WELCOME-free stars, SOLO and one WELCOME give 5 + 2 = 7, times 3 and 2 is 42, and a single
    // critic makes it 43. PROMOTION lifts the 1 of TEAMWORK to 2. With one critic BUZZ multiplies
    // by 1.25, which gives 6.25.
    const Case cases[] = {
        {{}, 5},
        {{"WELCOME", "WELCOME", "BADGE", "SOUVENIR"}, 5 + 4 + 3 + 1},
        {{"SENIORITY"}, 5 + 2},
        {{"TEAMWORK"}, 5 + 1},
        {{"TEAMWORK", "PROMOTION"}, 5 + 2},
        {{"FULL_STAFF", "FRESH_UP", "PRESS"}, 5},
        {{"CHORUS"}, 5},
        {{"CHORUS", "STREAK", "SOLO"}, 5 * 6.5f, {6.5f}},
        {{"SOLO", "PROMOTION"}, 5},
        {{"PAYROLL", "PROMOTION"}, 5 * 1.25f, {1.25f}},
        {{"UNDERSTAFFED"}, 5 * 1.5f, {1.5f}},
        {{"BUZZ"}, 5 * (1 + critics / 4), {1 + critics / 4}},
        {{"FIVE_STARS", "FIVE_STARS", "SOLO", "WELCOME", "CROWD"}, (5 + 2) * 3 * 2 + critics, {3, 2}},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(Join(each.perks, " "));
        // Each case starts without perks; what an earlier case added would otherwise count here
        // too.
        Perks().ResetPerks();
        for (const std::string& perk : each.perks) {
            Perks().Find("PERK_" + perk)->AddAmount();
        }
        const ManagerEventPointsData points = Events().GetPointsGenerated(critic->GetId(), managed);
        EXPECT_FLOAT_EQ(points.FinalPoints, each.points);
        // The factors are halves and quarters, which a float holds exactly, so the lists can be
        // compared without a tolerance.
        EXPECT_EQ(points.Multipliers, each.multipliers);
        // The same critic brings nothing at a ride without a manager, whatever the perks are.
        EXPECT_EQ(Events().GetPointsGenerated(critic->GetId(), unmanaged).FinalPoints, 0);
    }

    Perks().ResetPerks();
    Perks().Find("PERK_FULL_STAFF")->AddAmount();
    Perks().Find("PERK_PRESS")->AddAmount();
    // With this hire FULL_STAFF adds its 10 points, which it held back in the table above while a
    // ride was without a manager.
    Hire("MANAGER_FERRIS_WHEEL");
    EXPECT_EQ(Events().GetPointsGenerated(critic->GetId(), managed).FinalPoints, 5 + 10);
    EXPECT_FLOAT_EQ(Events().GetSpecialClientProbability(), 0.125f);
}

TEST_F(ManagersEventTest, ASelectionLeavesOutWhatIsFullBlockedOrOfAHigherTier) {
    // Sets the listed perks to zero and all others to their maximum, so that the selection can
    // draw from the listed ones alone.
    const auto fillAllBut = [](const List<std::string>& open) {
        for (const Ref<IPerkController>& perk : Perks().Perks()) {
            perk->Model()->SetAmount(open.Contains(perk->Model()->Id()) ? 0
                                                                        : perk->Model()->StaticModel()->MaxAmount());
        }
    };
    fillAllBut({"PERK_WELCOME", "PERK_CROWD", "PERK_SOLO", "PERK_BUZZ"});
    // Four perks have room, yet two are offered, fewer than the usual three. The other two are
    // ruled out by the rules of the selection and not by their amounts.
    Selection().GenerateSelection(2);
    EXPECT_THAT(Selection().PerksToSelect(), UnorderedElementsAre("PERK_WELCOME", "PERK_CROWD"));

    // A perk that is not among the cards is ignored, and the offer stays open for the next pick.
    Selection().SelectPerk("PERK_BUZZ");
    EXPECT_FALSE(Perks().Find("PERK_BUZZ")->Model()->IsActive());
    const std::string last = Selection().PerksToSelect().Last();
    // The index 7 lies beyond the two cards and is brought back to the last one. The pick also
    // uses up the offer.
    Selection().SelectPerk(7);
    EXPECT_EQ(Perks().Find(last)->Model()->Amount(), 1);
    EXPECT_FALSE(Selection().HasPerksToSelect());

    // A selection for 0 has no perks to give and leaves the offer empty.
    Selection().GenerateSelection(0);
    EXPECT_FALSE(Selection().HasPerksToSelect());
}

TEST_F(ManagersEventTest, APremiumIsSoldOnceAndOnlyForARunningEventOfItsType) {
    const auto buy = [this](const std::string& pack) {
        // Shared with the callback, which may still be held by the store after this lambda has
        // returned.
        const auto isGranted = std::make_shared<bool>(false);
        const auto store = Service<IGalvoraInAppPurchaseAdapter>();
        store->Purchase(pack, {"WEEKDAY_EVENT"}, {}, {store.Get(), [isGranted] { *isGranted = true; }});
        Pay();
        return *isGranted;
    };
    EXPECT_TRUE(buy("minigame_points_x2"));
    // The second purchase of the same pack is paid for in the same way but must not be granted.
    EXPECT_FALSE(buy("minigame_points_x2"));
    // Goes through all events, so it also shows that the premium did not land on one of another
    // type or one that has not started. The pass of the critics' event is a separate purchase and
    // stays absent throughout.
    for (const Ref<IWeekdayEventController>& event : Service<IWeekdayEventsSystem>()->Events()) {
        const bool isRunningGame = event->Model()->StaticModel()->Type() == "MINIGAMES" && event->Model()->HasStarted();
        EXPECT_EQ(event->HasPurchasedPremium("minigame_points_x2"), isRunningGame) << event->Model()->Id();
        EXPECT_FALSE(event->HasPremiumPass());
    }

    // With an hour of countdown the event exists but has not started, so its pass cannot be bought
    // yet.
    ForceManagersEvent(/*countdownSeconds=*/3600);
    EXPECT_FALSE(buy("event_managers_premium_pass"));
}

} // namespace
} // namespace game
