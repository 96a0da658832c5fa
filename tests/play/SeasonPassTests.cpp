/*
 * Plays the season pass as a player meets it: prizes, quests, tracks, offers, the shop, and the
 * change from one season to the next. TieredPassTest covers the tiered menu, SeasonsEnd runs one
 * of its cases at two moments, and ClassicPassTest covers the classic menu that appears without
 * server variables. Points are mostly added straight to the running pass, time is moved by
 * relaunching, and purchases go through a button press followed by Pay() and CollectRewards(). The
 * outcome is read from the pass model, the services, the menu stack with its top menu first, and
 * the texts on screen.
 */
#include "backend/LocalServer.h"
#include "drive/library/FollowTheHand.h"
#include "engine/core/locale/Localization.h"
#include "engine/scene/Assets.h"
#include "engine/ui/graphics/Image.h"
#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/features/quests/MarketQuestsHelper.h"
#include "game/features/season_pass/SeasonPassOfferController.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/features/season_pass/quests/SeasonPassQuestsUseCases.h"
#include "game/features/season_pass/rewards/IUISeasonPassRewardsService.h"
#include "game/features/season_pass/ui/SeasonPassVideoRewardWidget.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/common/ParkEvents.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/SeasonPassTest.h"

#include <gmock/gmock.h>

namespace {

using namespace game;
using testing::ElementsAre;
using testing::IsEmpty;

class TieredPassTest : public support::SeasonPassTest {
protected:
    /// With prizes left in it.
    void ComeBackForASeasonsLastSeconds() {
        LaunchWithPass();
        // These points reach several prizes that nobody claims, which is what the end of the
        // season then has to pay.
        Pass()->AddPoints(100, "TEST");
        Relaunch(Pass()->GetTimeLeftActive() - 30);
        // Greetings can follow one another, so the menus are closed twice. The two waits use 6 of
        // the 30 seconds, and the season is still running when the helper returns.
        for (int greetings = 0; greetings < 2; ++greetings) {
            player->Wait(3);
            CloseMenus();
        }
    }

    static bool AllAskForSomethingElse() {
        const auto& slots = Service<ISeasonPassQuestsService>()->QuestSlots();
        // The inner count includes the slot itself, so 1 means that no other slot has the same
        // goal.
        return slots.All([&](const auto& slot) {
            return slots.CountIf([&](const auto& other) { return other->Goal() == slot->Goal(); }) == 1;
        });
    }

    void OpenPass() {
        Press("SeasonPassButton");
        player->Wait(1.5);
    }

    // Searches the top menu, so the pass must be in front. The name finds the lock images and the
    // path tells which track they belong to.
    int PadlocksOf(const char* track) {
        const auto isPadlock = [&](const Ref<Image>& image) {
            return image->GetNode().Name() == "Lock" && Contains(image->GetNode().Path(), track);
        };
        const Node& menu = Service<GalvoraUISystem>()->CurrentMenu()->GetNode();
        return menu.GetComponentsInChildren<Image>().CountIf(isPadlock);
    }
};

TEST_F(TieredPassTest, ComesWithTheFirstEvolutionAndPaysItsFirstPrizeOnce) {
    Launch();
    player->Wait(2);
    // Without an evolution there is no pass, even after a while; the next line supplies the
    // missing condition.
    EXPECT_FALSE(Pass());
    Service<MarketSystem>()->CurrentIslandModel()->evolution = 1;
    Relaunch();
    AwaitPass();

    const int gems = Gems();
    OpenPass();
    Picture("pass_first");
    Press("ClaimButtonSeasonPass");
    player->Wait(2);
    EXPECT_EQ(Gems(), gems + 10);
    EXPECT_THAT(player->Menus(), ElementsAre("NewSeasonPassMenu"));

    // The claim must have been saved, and with no points earned there is no second prize to take.
    Relaunch();
    EXPECT_TRUE(Pass()->HasClaimedAnyReward());
    EXPECT_FALSE(Pass()->HasAnyUnclaimedRewards());
}

TEST_F(TieredPassTest, AClaimedQuestFillsTheBarAndIsReplaced) {
    LaunchWithPass();
    Pass()->AddPoints(30, "TEST");
    const List<std::string> before = SlottedQuests();
    CompleteQuest(0);
    OpenPass();
    Press("QuestsTab");
    Picture("pass_quests");
    Press("ClaimQuestButton");
    player->Wait(1.5);
    EXPECT_EQ(Points(), 50);
    // The 30 points were added directly, while the 20 from the quest wait in the cache until the
    // prizes tab has shown them. That is why the cache reads 20 here and 0 after the tab was
    // opened.
    EXPECT_EQ(Service<SeasonPassPointsUseCases>()->GetPointsInCache(), 20);
    EXPECT_FALSE(before.Contains(Slot(0).QuestId()));
    // Claiming slot 0 must leave the neighbouring quest alone.
    EXPECT_EQ(Slot(1).QuestId(), before[1]);
    EXPECT_TRUE(AllAskForSomethingElse());

    Press("PrizesTab");
    player->Wait(2);
    EXPECT_TRUE(player->Shows("Level 2"));
    EXPECT_EQ(Service<SeasonPassPointsUseCases>()->GetPointsInCache(), 0);

    const List<std::string> after = SlottedQuests();
    Relaunch();
    AwaitPass();
    EXPECT_EQ(SlottedQuests(), after);
    EXPECT_EQ(Points(), 50);
}

TEST_F(TieredPassTest, TheBubbleOnTheHudPaysItsPointsForAVideo) {
    options.variables = {"free_vips=0"};
    LaunchWithPass();
    // The bubble is built from its prefab and placed on the HUD by hand, so it does not depend on
    // when the game would show it.
    const Ref<Node> original = Assets::ParsePrefab("<SeasonPassVideoRewardWidget/>");
    const Ref<Node> placed = Instantiate(*original, Ui().UIContainer().GetNode(), &drive::ParkProbe::ParkContainer());
    SeasonPassVideoRewardWidget& bubble = *placed->GetComponent<SeasonPassVideoRewardWidget>();
    bubble.Initialize();
    bubble.SubscribeToEvents();
    bubble.MakeVisible();
    // Read before the tap, because the bubble can no longer be tapped once it has paid.
    const int offered = bubble.RewardAmount();
    player->Wait(1);
    Picture("pass_bubble");
    Press("SeasonPassVideoButton");
    Picture("pass_bubble_video");
    // Long enough for the video to run to its end and for the points to arrive.
    player->Wait(18);
    Picture("pass_bubble_paid");
    EXPECT_GT(offered, 0);
    EXPECT_EQ(Points(), offered);
    EXPECT_FALSE(player->CanTap("SeasonPassVideoButton"));
    // The test placed this node and subscribed it to events, so the test also removes it.
    DestroyNow(*placed);
}

TEST_F(TieredPassTest, PointsClaimsAndSlotsOutlastAnEvolutionAndAJourney) {
    LaunchWithPass();
    // 55 points reach the first two free prizes. The second is claimed and the first left, so both
    // a lost claim and a claim too many would change the list of unclaimed prizes.
    Pass()->AddPoints(55, "TEST");
    Pass()->ClaimReward("PASS_FREE_2", {}, {});
    player->Wait(1);
    const List<std::string> quests = SlottedQuests();
    const auto expectAllKept = [&] {
        // Gives the evolution or the journey time to finish before the pass is compared.
        player->Wait(15);
        EXPECT_EQ(Points(), 55);
        EXPECT_THAT(Pass()->GetUnclaimedRewards("Free"), ElementsAre("PASS_FREE_1"));
        EXPECT_EQ(SlottedQuests(), quests);
    };

    Service<MarketSystem>()->BuyEvolution(2, /*forceBuy=*/true);
    expectAllKept();
    EXPECT_EQ(player->State()["evolution"].AsInt(), 2);

    Service<MarketSystem>()->PayIslandUnlockCost("water", /*forceBuy=*/true);
    Service<MarketSystem>()->ChangeIsland("water");
    expectAllKept();
    EXPECT_EQ(player->State()["island"].AsText(), "water");
    // A quest dealt on the old island must still be able to finish on the new one.
    CompleteQuest(0);
    EXPECT_TRUE(Service<ISeasonPassQuestsService>()->HasQuestToClaim());
}

TEST_F(TieredPassTest, TiersAreBoughtClaimedWholeAndSkippedForGems) {
    LaunchWithPass();
    Pass()->AddPoints(160, "TEST");
    // This slot belongs to a track that is not bought yet. Its finished quest is counted once the
    // elite track is paid, which the check for claimable + 1 relies on.
    CompleteQuest(5);
    OpenPass();
    Picture("pass_locked");
    EXPECT_GT(PadlocksOf("PremiumTrack"), 0);
    Press("PremiumTicket/TicketButton");
    Pay();
    CollectRewards();
    EXPECT_TRUE(Pass()->Model()->HasPremium());
    // The 160 points already reach elite prizes, but they do not count while the track is locked.
    // After the purchase the same call gives 4.
    EXPECT_EQ(Pass()->GetUnclaimedRewardsCount("Elite"), 0);

    // Once the track is owned, its ticket no longer sells but claims the prizes reached on that
    // track. The free prize must stay unclaimed.
    Press("PremiumTicket/TicketButton");
    CollectRewards();
    EXPECT_TRUE(Pass()->Model()->IsRewardClaimed("PASS_PREMIUM_4"));
    EXPECT_FALSE(Pass()->Model()->IsRewardClaimed("PASS_FREE_1"));
    Picture("pass_premium");
    EXPECT_EQ(PadlocksOf("PremiumTrack"), 0);
    EXPECT_GT(PadlocksOf("EliteTrack"), 0);

    // Taken just before the purchase, so the difference comes from the elite track alone.
    const int claimable = Service<ISeasonPassQuestsService>()->QuestToClaimAmount();
    Press("EliteTicket/TicketButton");
    Pay();
    CollectRewards();
    EXPECT_EQ(Pass()->GetUnclaimedRewardsCount("Elite"), 4);
    EXPECT_EQ(Service<ISeasonPassQuestsService>()->QuestToClaimAmount(), claimable + 1);

    const int gems = Gems();
    Press("PassLevelUpButton");
    Picture("pass_skip");
    Press("SkipLevelButton");
    player->Wait(1.5);
    EXPECT_LT(Gems(), gems);
    EXPECT_TRUE(player->Shows("Level 5"));
    EXPECT_THAT(player->Menus(), ElementsAre("NewSeasonPassMenu"));
}

TEST_F(TieredPassTest, ItAndTheLegendaryManagerLeadToEachOther) {
    LaunchWithPass();
    OpenPass();
    Press("LegendaryManagerButton");
    player->Wait(1.5);
    Picture("pass_manager");
    EXPECT_THAT(player->Menus(), ElementsAre("GeneratorManagersMenu", "NewSeasonPassMenu"));
    Press("GoToSeasonPassButton");
    player->Wait(1.5);
    // The way back must uncover the pass that is already open and not put a second one on top.
    EXPECT_THAT(player->Menus(), ElementsAre("NewSeasonPassMenu"));
}

TEST_F(TieredPassTest, ItsLastPrizeIsACarToWhichTheCarParkLeads) {
    LaunchWithPass();
    const auto showVehicles = [this] {
        Service<GalvoraUISystem>()->ShowParkingMenu(*Service<MarketSystem>()->parkingController());
        Press("VehiclesTab");
        player->Wait(0.5);
    };
    showVehicles();
    Picture("pass_vehicles");
    Press("GoNewSeasonButton");
    player->Wait(1.5);
    EXPECT_EQ(player->Menus().First(), "NewSeasonPassMenu");

    // The goal of the last prize counts from zero, and the pass has no points yet, so this fills
    // it exactly.
    Pass()->AddPoints(Pass()->Model()->RewardControllers().Last()->Goal(), "TEST");
    player->Wait(1);
    Press("FreeTicket/TicketButton");
    CollectRewards();
    Press("BackButton", 3); // Visitors pay meanwhile, which refreshes the page.
    Picture("pass_vehicle_won");
    const std::string mark = Localization::Get("UI_FACILITY_NEW");
    EXPECT_TRUE(player->Shows(mark));
    CloseMenus();
    // The first visit showed the new car with its mark. Having been seen, it must be listed at
    // level 1 without the mark on the second visit.
    showVehicles();
    EXPECT_TRUE(player->Shows("Level 1"));
    EXPECT_FALSE(player->Shows(mark));
}

TEST_F(TieredPassTest, TheOffersComeInTheirTimeAndGoWhenBought) {
    LaunchWithPass();
    EXPECT_FALSE(player->CanTap("SeasonPassOfferButton"));
    // Progress and not time brings the first offer: at 0 points its button is missing, at 270 it
    // is there.
    Pass()->AddPoints(270, "TEST");
    player->Wait(1.5);
    Picture("pass_hud");
    OpenPass();
    Picture("pass_on_sale");
    EXPECT_FALSE(player->Shows("$9.99")) << "The track's own tag has the offer's price.";
    player->Back();
    player->Wait(1.5);
    Press("SeasonPassOfferButton");
    Picture("pass_offer");
    Press("BuyPassOfferButton");
    Pay();
    CollectRewards();
    EXPECT_TRUE(Pass()->Model()->HasPremium());
    EXPECT_THAT(player->Menus(), IsEmpty());
    EXPECT_FALSE(Pass()->HasAnyOfferAvailable());

    // Near the end of the season another offer appears, which fills the pass. Buying it completes
    // the steps and takes the offer away, as nothing is left to fill.
    Relaunch(28 * Day);
    AwaitPass();
    OpenPass();
    Picture("pass_end_offer");
    Press("BuyPassOfferButton");
    Pay();
    EXPECT_TRUE(Pass()->Model()->HasCompletedAllSteps());
    EXPECT_FALSE(player->CanTap("BuyPassOfferButton"));
    Picture("pass_completed");
}

TEST_F(TieredPassTest, TheOfferThatFillsAnEndingPassEndsNoSale) {
    LaunchWithPass();
    Relaunch(26 * Day);
    AwaitPass();
    // Starts the sale of the track on day 26. It still runs on day 27.5, when the end offer has
    // come too, and it is over on day 28.5.
    Pass()->AddPoints(270, "TEST");
    player->Wait(1);

    Relaunch(1.5 * Day);
    AwaitPass();
    OpenPass();
    // The end offer becomes the one on show, yet the track must keep its sale price of $5.99. The
    // usual $9.99 comes back when the sale itself runs out.
    EXPECT_EQ(Pass()->GetAvailableOffer(), Pass()->GetEndOfferController());
    EXPECT_TRUE(player->Shows("$5.99"));

    Relaunch(Day);
    AwaitPass();
    OpenPass();
    EXPECT_TRUE(player->Shows("$9.99"));
}

TEST_F(TieredPassTest, TheShopSellsTheRunningOfferAndThenTheNextTrack) {
    LaunchWithPass();
    Press("ShopButton");
    player->Wait(1);
    ScrollTo("PremiumOffer/BuyPassButton");
    Picture("pass_shop_premium");
    EXPECT_TRUE(player->CanTap("PremiumOffer/BuyPassButton"));
    player->Back();
    player->Wait(1);

    Pass()->AddPoints(270, "TEST");
    Press("ShopButton");
    player->Wait(1);
    ScrollTo("EngagedOffer/BuyPassOfferButton");
    Picture("pass_shop_offer");
    // While the offer runs it replaces the plain card, so the same track is not sold at two
    // prices.
    EXPECT_FALSE(player->CanTap("BuyPassButton"));
    Press("EngagedOffer/BuyPassOfferButton");
    Pay();
    CollectRewards();
    EXPECT_TRUE(Pass()->Model()->HasPremium());

    player->Wait(1);
    Picture("pass_shop_elite");
    // The elite card follows once premium is owned. After that purchase no track is left, and the
    // plain buy button is gone.
    Press("EliteOffer/BuyPassButton");
    Pay();
    CollectRewards();
    EXPECT_TRUE(Pass()->Model()->HasElite());
    EXPECT_FALSE(player->CanTap("BuyPassButton"));
}

TEST_F(TieredPassTest, TheShopSellsTheOfferThatFillsAnEndingPass) {
    LaunchWithPass();
    Relaunch(28 * Day);
    AwaitPass();
    Picture("pass_hud_end_offer");
    Press("ShopButton");
    player->Wait(1);
    ScrollTo("EndOffer/BuyPassOfferButton");
    Picture("pass_shop_end_offer");
    Press("EndOffer/BuyPassOfferButton");
    Pay();
    EXPECT_TRUE(Pass()->Model()->HasCompletedAllSteps());
    // The end offer fills the steps but does not buy a track, so premium must stay on sale.
    EXPECT_TRUE(player->CanTap("PremiumOffer/BuyPassButton"));

    // A crash soon after the payment must not cost the player the steps that were paid for.
    CrashFor(5);
    Launch();
    EXPECT_TRUE(Pass()->Model()->HasCompletedAllSteps());
}

TEST_F(TieredPassTest, TheOfferThatFillsAPassCostsLessThanTheGemsForHalfOfItsLevels) {
    LaunchWithPass();
    const auto priceOf = [](const std::string& id) { return Service<IInAppsUIService>()->GetInAppPriceValue(id); };
    // Starting values above the real prices, so that the first pack in the loop replaces them.
    // Packs that the shop does not show are left out, because a player cannot choose them.
    float smallestPack = 1000;
    float cheapestGem = 1000;
    for (const auto& [id, pack] : Service<IGameStaticModel>()->inApps) {
        if (pack->show_in_shop) {
            smallestPack = std::min(smallestPack, priceOf(id));
            cheapestGem = std::min(cheapestGem, priceOf(id) / static_cast<float>(pack->amount1));
        }
    }
    for (const Ref<ISeasonPassEventController>& pass : Service<ISeasonPassEventSystem>()->EventControllers()) {
        const List<int> goals = pass->Model()->RewardStepsByGoal().Keys();
        int gems = 0;
        // Adds up the gems for the upper half of the levels. With 10 goals the loop runs from 6 to
        // 9 and pays the way from goals[5] to goals[9]. Each step is converted on its own, as it
        // would be when levels are skipped one by one.
        for (int level = goals.Count() / 2 + 1; level < goals.Count(); ++level) {
            gems += Service<ConversorsUseCases>()->CalculateResourceConvertPrize("gems", "SEASON_PASS_PROGRESS",
                                                                                 goals[level] - goals[level - 1]);
        }
        const ISeasonPassOfferController& offer = *pass->GetEndOfferController();
        const float price = priceOf(offer.GetInAppId());
        EXPECT_LT(price, static_cast<float>(gems) * cheapestGem) << pass->Model()->Id();
        // Dividing by what the discount leaves gives back the full price: 6 at a discount of 0.4
        // was 10 before.
        EXPECT_LE(price / (1 - offer.GetDiscount()), smallestPack)
            << "Nobody gets the gems for less than the old price.";
    }
}

TEST_F(TieredPassTest, TheOpenShopSellsNoPassOnceItsSeasonIsOver) {
    LaunchWithPass();
    Pass()->AddPoints(270, "TEST");
    Press("ShopButton");
    ScrollTo("EngagedOffer/BuyPassOfferButton");
    Press("EngagedOffer/BuyPassOfferButton");
    Pay();
    CollectRewards();
    // Far more points than a season needs. With the steps reached, no end offer takes part and the
    // elite card is what remains for sale.
    Pass()->AddPoints(1e6, "TEST");

    // Forty seconds leave room to open the shop and find the card, which the assertion below
    // confirms before the season runs out.
    Relaunch(Pass()->GetTimeLeftActive() - 40);
    AwaitPass();
    Press("ShopButton");
    player->Wait(1);
    ScrollTo("EliteOffer/BuyPassButton");
    ASSERT_TRUE(player->CanTap("EliteOffer/BuyPassButton"));
    // The shop is not reopened, so its card has to disappear by itself while the menu stays.
    player->Wait(Pass()->GetTimeLeftActive() + 2);
    EXPECT_THAT(player->Menus(), ElementsAre("ShopMenu"));
    EXPECT_FALSE(player->CanTap("BuyPassButton"));
}

TEST_F(TieredPassTest, SeasonsTakeTurnsAndBeginFromNothing) {
    LaunchWithPass();
    const std::string first = Pass()->Model()->Id();
    Pass()->AddPoints(100, "TEST");
    OpenPass();
    Press("ClaimButtonSeasonPass");
    player->Wait(1);

    Relaunch(Pass()->GetTimeLeftActive() - 20);
    AwaitPass();
    // The menu is open when the season ends, so it has to close without the player doing anything.
    OpenPass();
    ASSERT_TRUE(player->WaitUntil([] { return !Pass(); }, 30));
    player->Wait(2);
    EXPECT_THAT(player->Menus(), testing::Each(testing::Not(testing::HasSubstr("SeasonPass"))));
    CloseMenus();
    EXPECT_FALSE(player->CanTap("SeasonPassButton"));

    const int passes = Service<ISeasonPassEventSystem>()->EventControllers().Count();
    for (int turn = 1; turn <= passes; ++turn) {
        // The pauses differ on purpose. Even after a year away the turn moves on by one season and
        // does not skip ahead.
        const int days = turn == 1 ? 1 : turn == 2 ? 365 : 31;
        Relaunch(days * Day + 10);
        AwaitPass();
        // Compares two conditions, so it fails both when the first season returns early and when
        // it does not return on the last turn. With three passes, turns 1 and 2 must bring others
        // and turn 3 the first.
        EXPECT_EQ(Pass()->Model()->Id() == first, turn == passes);
        EXPECT_EQ(Points(), 0);
        EXPECT_FALSE(Pass()->HasClaimedAnyReward());
        OpenPass();
        Picture(fmt::format("pass_after_{}", days));
    }
}

class SeasonsEnd : public TieredPassTest, public testing::WithParamInterface<int> {};

// A whole day after the end: the season is already over when the game starts.
INSTANTIATE_TEST_SUITE_P(AtTheNextStart, SeasonsEnd, testing::Values(86400));
// Minus 30 starts the game half a minute before the end, so the season runs out while the park is
// open.
INSTANTIATE_TEST_SUITE_P(InAParkThatStaysOpen, SeasonsEnd, testing::Values(-30));

/// The player comes back so many seconds after it.
TEST_P(SeasonsEnd, PaysThePrizesThatWereLeft) {
    LaunchWithPass();
    const std::string ended = Pass()->Model()->Id();
    Pass()->AddPoints(100, "TEST");
    // More than one prize must be left, so that paying just one of them would not pass.
    ASSERT_GT(Pass()->UnclaimedRewardsAmount(), 1);
    const int gems = Gems();

    Relaunch(Pass()->GetTimeLeftActive() + GetParam());
    // Finds the ended season by its id, since another may be running by now. Other seasons count
    // as paid, and so does one that is no longer listed.
    const auto isPaid = [&] {
        return Service<ISeasonPassEventSystem>()->EventControllers().All(
            [&](const auto& pass) { return pass->Model()->Id() != ended || !pass->HasAnyUnclaimedRewards(); });
    };
    // Menus are closed in every round because greetings and rewards come one after another. The
    // loop stops as soon as the prizes are paid and gives up after 30 rounds.
    for (int greetings = 0; greetings < 30 && !isPaid(); ++greetings) {
        player->Wait(1);
        CloseMenus();
    }
    EXPECT_TRUE(isPaid());
    EXPECT_GT(Gems(), gems);
}

TEST_F(TieredPassTest, ASeasonThatCannotBePaidNowSaysSoOnceAndIsPaidAtTheNextStart) {
    ComeBackForASeasonsLastSeconds();
    const int gems = Gems();
    // With the server down the prizes cannot be paid. The player first sees the popup about the
    // season and then the error, and must close both.
    player->Server().SetDown(true);
    for (const std::string popup : {"GenericPopup", "LabelPopup"}) {
        ASSERT_TRUE(player->WaitUntil([&] { return IsOpen(popup); }, 60)) << popup;
        player->Wait(1);
        player->Back();
    }
    // Half a minute without a menu shows that the failure is not announced again and again.
    player->Wait(30);
    EXPECT_THAT(player->Menus(), testing::IsEmpty());

    player->Server().SetDown(false);
    Relaunch();
    ASSERT_TRUE(player->WaitUntil([&] { return IsOpen("GenericPopup"); }, PatienceSeconds));
    CloseMenus();
    EXPECT_GT(Gems(), gems);
}

TEST_F(TieredPassTest, ALessonThatBeginsJustBeforeTheLastPrizesIsOverBeforeTheyCome) {
    ComeBackForASeasonsLastSeconds();
    const int gems = Gems();
    ASSERT_TRUE(player->WaitUntil([&] { return IsOpen("GenericPopup"); }, 60));
    player->Wait(1);
    TutorialSystem& tutorials = *Service<TutorialSystem>();
    // std::exchange hands back the old flag and clears it, so the first settled event starts the
    // lesson and later ones do nothing. Without it, each menu that closes would start the lesson
    // again.
    const auto beginOnce = [&tutorials, isFirst = true]() mutable {
        if (std::exchange(isFirst, false)) {
            tutorials.StartTutorial(ETutorial::FreeLegendaryRideEvent);
        }
    };
    // Subscribed before going back, because closing this popup is what settles the menus. The
    // lesson thus slips in between the announcement and the prizes.
    Service<IMessageBus>()->Subscribe<MenusSettledEvent>({&tutorials, beginOnce});
    player->Back();
    ASSERT_TRUE(player->WaitUntil([&] { return tutorials.IsAnyTutorialRunning(); }, 2));

    const auto isAtPeace = [&] { return drive::ParkProbe::Tutorial().empty() && player->Menus().IsEmpty(); };
    // A quiet screen is not enough to stop, as there may be a calm moment between the lesson and
    // the prizes. The gems must have arrived as well.
    for (int taps = 0; taps < 40 && !(isAtPeace() && Gems() > gems); ++taps) {
        drive::FollowTheHand(*player);
        player->Wait(0.5);
    }
    EXPECT_TRUE(isAtPeace());
    EXPECT_GT(Gems(), gems);
}

TEST_F(TieredPassTest, AnExpansionOrAJourneyThatBeginsJustBeforeTheLastPrizesIsOverBeforeTheyCome) {
    for (const bool isJourney : {false, true}) {
        SCOPED_TRACE(isJourney);
        ComeBackForASeasonsLastSeconds();
        ASSERT_TRUE(player->WaitUntil([&] { return IsOpen("GenericPopup"); }, 60));
        player->Wait(1);
        MarketSystem& park = *Service<MarketSystem>();
        isJourney ? park.PayIslandUnlockCost("water", /*forceBuy=*/true) : park.BuyEvolution(2, /*forceBuy=*/true);

        // Taps through whatever the new island or the evolution shows until the prizes come, for
        // at most 60 rounds.
        for (int taps = 0; taps < 60 && !IsOpen("RewardsMenu"); ++taps) {
            player->TapFirstOf({"NextButton", "ContinueButton"});
            player->Wait(0.5);
        }
        EXPECT_TRUE(IsOpen("RewardsMenu"));
        EXPECT_EQ(player->State()["island"], isJourney ? "water" : "main");
        // The evolution belongs to the current island, so it reads 0 after the journey and 2 after
        // the expansion.
        EXPECT_EQ(player->State()["evolution"], isJourney ? 0 : 2);
        const GameplaySystem& game = *Service<GameplaySystem>();
        // Checked while the rewards are open: they must have waited for the animation or the
        // journey to finish.
        EXPECT_FALSE(game.IsEvolutionAnimationActive() || game.IsTravelling());
        // The game is quit before its folder is deleted, so that it no longer uses the data. The
        // second round then starts as a new player.
        QuitFor(5);
        std::filesystem::remove_all(options.dataFolder);
    }
}

TEST_F(TieredPassTest, TheOfferOfTheNextLevelEndsWithItsSeason) {
    LaunchWithPass();
    Relaunch(Pass()->GetTimeLeftActive() - 120);
    AwaitPass();
    OpenPass();
    Press("PassLevelUpButton");
    ASSERT_THAT(player->Menus(), ElementsAre("SkipEventLevelMenu", "NewSeasonPassMenu"));
    player->Wait(Pass()->GetTimeLeftActive() + 5);
    // Looks for this one menu and not for an empty stack, as the end of the season may bring
    // popups of its own.
    EXPECT_FALSE(player->Menus().Contains("SkipEventLevelMenu"));
}

TEST_F(TieredPassTest, AQuestThatIsLeftForADayIsReplaced) {
    LaunchWithPass();
    const List<std::string> before = SlottedQuests();
    // Twenty seconds short of a day the quests must still be the same; the wait below carries them
    // past the limit.
    Relaunch(Day - 20);
    AwaitPass();
    EXPECT_EQ(SlottedQuests(), before);
    player->Wait(20);
    for (int slot = 0; slot < before.Count(); ++slot) {
        EXPECT_FALSE(before.Contains(Slot(slot).QuestId()));
        // The replacement has to come from the variant its slot asks for, not just be a different
        // quest.
        EXPECT_EQ(Slot(slot).StaticModel->variant, Slot(slot).Variant);
    }
}

TEST_F(TieredPassTest, AFinishedQuestKeepsItsRideOnTheNextIslandAndWaitsForItsPlayer) {
    LaunchWithPass();
    // Gives one template a variant of its own and asks slot 0 for it, so the slot can be dealt no
    // other quest and the ride in its goal is known.
    Service<MarketQuestsHelper>()->GetQuestStaticModel("DAILY_FIRST_RIDE")->variant = "ONLY";
    Slot(0).Variant = "ONLY";
    Slot(0).Clear();
    ASSERT_TRUE(player->WaitUntil([] { return Slot(0).IsValid(); }, 45));
    const std::string quest = Slot(0).QuestId();
    ASSERT_EQ(Slot(0).Goal(), "ATTENDEDCUSTOMERS_SHOOTING_GALLERY");
    CompleteQuest(0);

    Service<MarketSystem>()->PayIslandUnlockCost("water", /*forceBuy=*/true);
    Press("NewIslandMenu/NextButton");
    Press("NewIslandMenu/ContinueButton");
    ASSERT_EQ(player->State()["island"].AsText(), "water");
    // More than a day has passed, which would replace an unfinished quest. This one is finished
    // and must wait for its claim, with the ride of the first island still in its goal.
    Relaunch(Day + 60);
    AwaitPass();

    ASSERT_EQ(Slot(0).QuestId(), quest);
    EXPECT_EQ(Slot(0).Goal(), "ATTENDEDCUSTOMERS_SHOOTING_GALLERY");
    OpenPass();
    Press("QuestsTab");
    player->Wait(1);
    Picture("pass_quest_of_yesterday");
    Press("ClaimQuestButton");
    player->Wait(2);
    EXPECT_EQ(Points(), 20);
    EXPECT_NE(Slot(0).QuestId(), quest);
}

TEST_F(TieredPassTest, AQuestThatWasFinishedWithItsSeasonIsPaidInTheNext) {
    LaunchWithPass();
    const std::string quest = Slot(0).QuestId();
    CompleteQuest(0);
    // A day after the end the next season is running. It starts at 0 points, but the finished
    // quest is still in its slot, and claiming it pays into the new season.
    Relaunch(Pass()->GetTimeLeftActive() + Day);
    AwaitPass();
    ASSERT_EQ(Points(), 0);
    ASSERT_EQ(Slot(0).QuestId(), quest);

    Service<SeasonPassQuestsUseCases>()->ClaimQuest(quest, {});
    player->Wait(2);
    EXPECT_EQ(Points(), 20);
    EXPECT_FALSE(SlottedQuests().Contains(quest));
}

class ClassicPassTest : public support::SeasonPassTest {
protected:
    // Without server variables the game shows the classic menu, which these tests need. The option
    // has to be set before the launch, hence the constructor.
    ClassicPassTest() { options.startsWithoutVariables = true; }
};

TEST_F(ClassicPassTest, PrizesAreClaimedAndThePremiumOnesLeadToTheOffers) {
    LaunchWithPass();
    Pass()->AddPoints(60, "TEST");
    Press("TemporaryQuestButton");
    player->Wait(1);
    Picture("classic_rewards");
    Press("ClaimButtonSeasonPass");
    player->Wait(2);
    EXPECT_TRUE(Pass()->HasClaimedAnyReward());

    Press("Premium/RewardButton");
    Picture("classic_offers");
    Press("Booster/BuyButton");
    Pay();
    Picture("classic_booster");
    CollectRewards();
    Press("Premium/BuyButton");
    Pay();
    // Booster and premium are both owned now, so the offers menu must have closed itself.
    EXPECT_FALSE(IsOpen("SeasonPassOffersMenu")) << "Nothing is left to sell";
    CollectRewards();
    EXPECT_THAT(player->Menus(), ElementsAre("SeasonPassMenu"));
    EXPECT_TRUE(Pass()->Model()->HasAllPremiumPurchases());

    CompleteQuest(0);
    Press("QuestsTab");
    Press("ClaimQuestButton");
    player->Wait(1.5);
    // The booster doubles the 20 points of the quest: 60 + 2 * 20 = 100. The 60 from before the
    // purchase stay as they were.
    EXPECT_EQ(Points(), 60 + 2 * 20);
}

TEST_F(ClassicPassTest, TheBadgeCountsNoPrizeOfATrackThatIsNotShown) {
    LaunchWithPass();
    Pass()->Model()->DynamicModel()->elite = true; // It was bought before the server went back to this menu.
    Pass()->AddPoints(60, "TEST");
    // The pass itself counts the elite prizes too and finds 4. The service behind the badge leaves
    // them out, as this menu has no place to claim them, and finds 2.
    EXPECT_EQ(Pass()->UnclaimedRewardsAmount(), 4);
    EXPECT_EQ(Service<IUISeasonPassRewardsService>()->UnclaimedRewardsAmount(), 2);
}

TEST_F(ClassicPassTest, AFinishedQuestWaitsForItsPlayerInEachOpenSlot) {
    LaunchWithPass();
    // Elite slots are open here although nothing was bought; the assertion below makes sure that
    // the list really holds one.
    const auto isOpen = [](const Ref<SeasonPassQuestSlot>& slot) { return !slot->IsPremium; };
    const auto slots = Service<ISeasonPassQuestsService>()->QuestSlots().Where(isOpen);
    ASSERT_TRUE(slots.Any([](const auto& slot) { return slot->IsElite; }));
    List<std::string> finished;
    for (const Ref<SeasonPassQuestSlot>& slot : slots) {
        // The filter drops slots, so a position in this list is not the slot's number; Index is.
        CompleteQuest(slot->Index);
        finished.Add(slot->QuestId());
    }
    EXPECT_EQ(Service<ISeasonPassQuestsService>()->QuestToClaimAmount(), finished.Count());

    // Three days are well past the one after which unfinished quests are replaced.
    Relaunch(3 * Day);
    AwaitPass();
    for (const std::string& questId : finished) {
        EXPECT_TRUE(SlottedQuests().Contains(questId)) << questId;
    }
}

TEST_F(ClassicPassTest, AnOpenCardFollowsItsPrice) {
    LaunchWithPass();
    Press("TemporaryQuestButton");
    Press("Premium/RewardButton");
    // The price is changed under the open card, which must show it without being opened again. A
    // value of 77 is displayed as $76.99.
    Service<IGameStaticModel>()->GetInApp("season_pass_booster")->pseudoprice = 77;
    player->Wait(0.2);
    EXPECT_TRUE(player->Shows("$76.99"));
}

TEST_F(ClassicPassTest, AQuestIsSwappedForGems) {
    LaunchWithPass();
    const std::string quest = Slot(0).QuestId();
    const int gems = Gems();
    Press("TemporaryQuestButton");
    Press("QuestsTab");
    Picture("classic_quests");
    Press("RemoveQuestButton");
    Picture("classic_remove");
    Press("AcceptButton");
    player->Wait(2.5);
    // The swap costs 10 gems and must replace the quest in the slot, with the confirmation closed
    // and the pass still open.
    EXPECT_EQ(Gems(), gems - 10);
    EXPECT_NE(Slot(0).QuestId(), quest);
    EXPECT_THAT(player->Menus(), ElementsAre("SeasonPassMenu"));
}

} // namespace
