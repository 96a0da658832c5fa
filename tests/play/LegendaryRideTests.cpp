/*
 * Plays through the life of a legendary ride: it is won as tokens, placed on a plot, raised by
 * further tokens, swapped and removed. Begin builds a park of a given evolution and writes the won
 * rides straight into the server's store, after which a test places them through the menus or
 * directly through the slot system. Results are read from three sides: which ride stands on which
 * plot, the bonuses and income it brings, and the menus and texts on the screen. Tests of the
 * older menus switch to them before the park is begun.
 */
#include "backend/LocalServer.h"
#include "backend/storage/PlayerStore.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/Camera.h"
#include "engine/render/Screen.h"
#include "engine/scene/Assets.h"
#include "engine/scene/Scene.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/cameras/CameraMovementController.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/features/legendary_rides/slots/TokenGeneratorSlotView.h"
#include "game/features/legendary_rides/ui/SpecialRideTokensBarWidget.h"
#include "game/features/rewards/spins/GalvoraSpinsAdapter.h"
#include "game/features/rewards/spins/LocalGachaPrizeModelService.h"
#include "game/hud/navigation/UINavigationSystem.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/generators/decorations/GeneratorDecorationView.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/park/view/MarketView.h"
#include "game/park/visitors/people/PeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"
#include "support/RotatingEventTest.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

// These ids serve as record keys on the server, as template ids and as the names expected on the
// plots, so they have to match the game's tables.
constexpr const char* Carousel = "STAR_CAROUSEL";
constexpr const char* Balloons = "BALLOON_RACE";
constexpr const char* Coaster = "RETRO_COASTER";
constexpr const char* Drop = "RAINBOW_DROP";
constexpr int LastLevel = 5;

class LegendaryRides : public support::RotatingEventTest {
protected:
    // The tokens are those gathered towards the next level, not a total. Level 4 with 45 tokens,
    // for example, needs 5 more where a level takes 50.
    struct Won {
        const char* ride;
        int level;
        int tokens = 0;
    };

    static ITokenGeneratorSlotSystem& Slots() { return *Service<ITokenGeneratorSlotSystem>(); }

    /// Of the island's one ordinary ride.
    static double Income() {
        const IslandModel& island = *Market().CurrentIslandModel();
        return island.GetRideProfit(island.shops.First());
    }

    // Gives one entry per plot in the order of the plots, so a comparison checks the number of
    // plots as well as the rides on them.
    static List<std::string> Placed() {
        return Slots().Controllers().Select([](const auto& slot) { return slot->GeneratorId(); });
    }

    // A decoration's view exists before its decoration is shown, so only views that have an
    // instance are counted.
    static int ShownDecorations() {
        return Market().View()->GeneratorDecorationViews().CountIf([](const auto& view) { return !!view->Instance(); });
    }

    /// A park of that evolution, whose player has won these rides.
    void Begin(int evolution, std::initializer_list<Won> rides) {
        // The player has to exist on the server before the record below can be found, hence a
        // first launch before anything is edited.
        Launch();
        // Evolutions are bought one after the other from 1 upwards, with a relaunch after each.
        // With evolution 0 the loop does nothing.
        for (int next = 1; next <= evolution; ++next) {
            Market().BuyEvolution(next, /*forceBuy=*/true);
            player->Wait(20);
            Relaunch();
        }
        backend::PlayerStore& store = player->Server().Server().Store();
        // This is a copy. Edits to it don't count until it is stored again below, and the running
        // game learns of them through the relaunch that follows.
        backend::Player stored = store.FindById(Service<UserModel>()->id_user).value();
        for (const Won& won : rides) {
            stored.EditRecord("tokenEntities", won.ride) =
                Json::MakeObject({{"templateId", won.ride}, {"level", won.level}, {"tokens", won.tokens}});
        }
        store.Store(stored);
        Relaunch();
        CloseMenus();
    }

    /// Drags the park to the east until the plot is in view.
    void TapPlot(const std::string& plot) {
        // Stops as soon as the plot can be tapped and gives up after 12 drags, so a plot that
        // never appears can't hang the test. The short wait lets the park come to rest before the
        // next look.
        for (int drags = 0; drags < 12 && !player->CanTap(plot); ++drags) {
            player->Drag({380, 400}, {250, 520});
            player->Wait(0.7);
        }
        Press(plot);
        player->Wait(1);
    }

    /// Wins ten of the coaster's tokens, and shows them.
    void WinTokens() {
        const auto show = [](const GalvoraSpinsAdapter::Prizes& prizes) {
            // Shows ten tokens of the coaster whatever the spin is called. The sums in the tests
            // below count on exactly this number.
            Service<LocalGachaPrizeModelService>()->ShowPrize("TOKEN_ENTITY", Coaster, 10, prizes);
        };
        Service<GalvoraSpinsAdapter>()->LaunchSpin("TUTORIAL_FREE_LEGENDARY_RIDE", Unowned(show), {});
    }
};

TEST_F(LegendaryRides, EachVisualHasThePlotsOfItsEvolution) {
    Launch();
    for (const auto& [id, evolution] : Service<MarketGameStaticModel>()->evolutions) {
        // Loads the island's asset by its variant, without playing up to that evolution, so each
        // row of the table can be checked in one launch.
        const Ref<Node> island = Assets::Load<Node>(fmt::format("Island_{}", evolution->variantIndex));
        // Plots may be inactive in the asset, and leaving those out would make the count too low.
        const auto plots = island->GetComponentsInChildren<TokenGeneratorSlotView>(Inactive::Include);
        ASSERT_EQ(plots.Count(), evolution->tokenSlots) << id;
        for (int index = 0; index < plots.Count(); ++index) {
            // The ids count from 1 in the order of the nodes: three plots have to be TOKEN_1,
            // TOKEN_2 and TOKEN_3.
            EXPECT_EQ(plots[index]->Id(), fmt::format("TOKEN_{}", index + 1)) << id;
        }
    }
}

TEST_F(LegendaryRides, WithoutAPlotTheOfficeLeadsToTheEvolutionThatBringsOne) {
    // The player owns a ride, but a park at evolution 0 has no plot for it, so the office can only
    // point the way to the next evolution.
    Begin(0, {{Balloons, 1}});
    Press("ManagementButton");
    Press("LegendaryTabButton");
    EXPECT_FALSE(player->CanTap("AssignRideButton"));
    Press("LegendaryGoButton");
    player->Wait(1);
    EXPECT_THAT(player->Menus(), ElementsAre("WorldMapMenu"));
}

TEST_F(LegendaryRides, ARideIsBuiltFromTheOfficeOnceItsTokensAreWon) {
    ASSERT_NO_FATAL_FAILURE(Enter());
    // Sets the progress directly in place of playing for it, far enough for the event's prize to
    // be ready.
    CurrentEvent().Progress->SetProgress(290);
    player->Wait(2);
    Press("EventPrizeReadyButton");
    player->Wait(2);
    Press("FreeTicket/TicketButton");
    CollectRewards();
    Reach("ManagementButton");
    Press("LegendaryTabButton");
    EXPECT_FALSE(player->CanTap("AssignRideButton")) << "The carnival has no plots.";
    Picture("OfficeAtTheCarnival");
    Reach("ExitEventButton");
    player->Wait(10);

    Reach("ManagementButton");
    Press("LegendaryTabButton");
    Press("AssignRideButton");
    // The ride won with the ticket at the carnival is still there at home, where it can be
    // assigned.
    EXPECT_TRUE(Slots().IsGeneratorActive(Carousel));
}

TEST_F(LegendaryRides, ARideIsUnlockedPlacedSwappedAndFollowsToTheNextIsland) {
    Begin(1, {{Balloons, 1}});
    // The income without a legendary ride, which the later sums are multiples of.
    const double bareIncome = Income();
    Press("ManagementButton");
    Press("LegendaryTabButton");
    Picture("OfficeFree");
    Press("AssignRideButton");
    TapPicture("Slots", "Picture");
    EXPECT_THAT(Placed(), ElementsAre(Balloons)) << "Only its cross removes it.";
    EXPECT_NEAR(Income(), 2 * bareIncome, 0.01) << "It doubles the first ride.";
    CloseMenus();

    // The player doesn't own the coaster yet; these ten tokens unlock it.
    WinTokens();
    CollectRewards();
    Press("ManagementButton");
    Press("LegendaryTabButton");
    Picture("OfficeFull");
    Press("AssignRideButton");
    // The one plot of this evolution is taken, so assigning a second ride has to ask which one
    // makes room.
    ASSERT_TRUE(IsOpen("LegendaryRideSwapMenu"));
    Picture("Swap");
    Press("SwapSlotButton");
    EXPECT_THAT(Placed(), ElementsAre(Coaster));
    EXPECT_THAT(player->Menus(), ElementsAre("BuildOfficeMenu"));
    // The coaster brings a tenth of the bare income. Had the balloons' doubling stayed behind
    // after the swap, this would be more than 2 times the bare income.
    EXPECT_NEAR(Income(), 1.1 * bareIncome, 0.01);
    Press("RideInfoButton");
    Picture("Info");
    CloseMenus();

    Market().PayIslandUnlockCost("water", /*forceBuy=*/true);
    Press("NewIslandMenu/NextButton");
    Press("NewIslandMenu/ContinueButton");
    Relaunch();
    CloseMenus();
    ASSERT_EQ(player->State()["island"], "water");
    // The next island has three plots. The placed ride has moved along to the first of them
    // without being assigned again.
    EXPECT_THAT(Placed(), ElementsAre(Coaster, "", ""));
    EXPECT_FLOAT_EQ(Service<IBonusesSystem>()->GetGlobalBonus("MAXIMUM_SPEED_MULTIPLIER"), 0.1f);

    TapPlot("TOKEN_1");
    EXPECT_THAT(player->Menus(), ElementsAre("RideMenu"));
    Picture("RideMenu");
    Press("RemoveRideButton");
    Press("AcceptButton");
    EXPECT_THAT(Placed(), ElementsAre("", "", ""));
    // Removing the ride must take its whole bonus away, so an exact 0 is expected.
    EXPECT_EQ(Service<IBonusesSystem>()->GetGlobalBonus("MAXIMUM_SPEED_MULTIPLIER"), 0);
    CloseMenus();
    Picture("EmptyPier");
}

TEST_F(LegendaryRides, ATapOnItsUpperHalfOpensIt) {
    Begin(1, {{Coaster, 1}});
    Slots().AssignGeneratorToSlot("TOKEN_1", Coaster);
    const Vec3 plot = Scenes::FindComponent<TokenGeneratorSlotView>()->GetNode().Position();
    // The camera arrives after 0.1 seconds. The wait of 0.5 makes sure that it stands still before
    // the point is projected, or the tap would miss.
    Service<CameraMovementController>()->FocusOnWorldPointAnimated(plot, 0.1f);
    player->Wait(0.5);
    const Vec2 upperHalf = Camera::Main()->WorldToScreenPoint(plot + Vec3(0, 5.5f, 0));
    // The camera measures height from the bottom of the screen and the tap from the top, so y is
    // turned round: on a screen 960 high, 600 becomes 360.
    player->Tap(Vec2(upperHalf.x, Screen::Size().y - upperHalf.y));
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("RemoveRideButton"));
}

TEST_F(LegendaryRides, AFanOfTheDropPaysMoreForItsFirstTwoRides) {
    Begin(1, {{Drop, 1}});
    Slots().AssignGeneratorToSlot("TOKEN_1", Drop);
    const Ref<IPeopleController> fan = Service<PeopleSystem>()->CreateNormalClient();
    // At this evolution there is one plot, so the first token ride is the one placed above.
    Service<PeopleSystem>()->BecomeFan(fan->GetId(), Market().CurrentIslandModel()->tokenGenerators.First());

    List<float> factors;
    // These are single bits, so they stand for three different rides. The factor is read before
    // each visit is marked, that is after 0, 1 and 2 visits: 1.25 for the first two rides, then 1.
    for (const int ride : {1, 2, 4}) {
        factors.Add(fan->GetModel()->GetBonusesTicketPriceMultiplier());
        fan->MarkHasVisited(ride);
    }
    EXPECT_THAT(factors, ElementsAre(1.25f, 1.25f, 1));
}

TEST_F(LegendaryRides, ALevelThatIsWonCountsAtOnceAndBringsItsDecoration) {
    // The coaster starts at level 2 with 25 tokens, so that the ten won below make 35 and lift it
    // to level 3.
    Begin(3, {{Coaster, 2, 25}, {Carousel, LastLevel}, {Drop, 4}});
    Slots().AssignGeneratorToSlot("TOKEN_1", Coaster);
    Slots().AssignGeneratorToSlot("TOKEN_2", Carousel);
    Slots().AssignGeneratorToSlot("TOKEN_3", Drop);
    EXPECT_EQ(ShownDecorations(), 3);

    WinTokens();
    CollectRewards();
    // The bonus rises while the ride stays on its plot; it doesn't have to be placed again or the
    // park reloaded.
    EXPECT_FLOAT_EQ(Service<IBonusesSystem>()->GetGlobalBonus("MAXIMUM_SPEED_MULTIPLIER"), 0.2f);
    EXPECT_EQ(ShownDecorations(), 4);
    // The new level must change the ride that is there, not add it a second time.
    EXPECT_EQ(Market().CurrentIslandModel()->tokenGenerators.Count(), 3);

    Press("StatsButtonWorld");
    player->Drag({270, 800}, {270, 300});
    player->Wait(1);
    Picture("Statistics");
    CloseMenus();
    TapPlot("TOKEN_1");
    Picture("RideMenuLevel3");
    CloseMenus();
    Picture("Pier");
}

TEST_F(LegendaryRides, TheArrowsLeadFromTheParksOwnRidesToThePlacedOne) {
    Begin(1, {{Coaster, 1}});
    Slots().AssignGeneratorToSlot("TOKEN_1", Coaster);
    Press("SHOOTING_GALLERY");
    Press("NextRideButton");
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("RemoveRideButton"));
    Press("PrevRideButton");
    player->Wait(1);
    const auto isUpgrade = [](const drive::Target& target) { return target.name == "UpgradeProductButton"; };
    // Remembers where the upgrade button of an ordinary ride is. The same point is tapped again on
    // the placed ride's page, as by a player who keeps tapping there.
    const Vec2 upgrade = player->Controls().Where(isUpgrade).First().point;
    Press("NextRideButton");
    player->Wait(1);
    player->Tap(upgrade);
    player->Wait(1);
    EXPECT_THAT(player->Menus(), ElementsAre("RideMenu")) << "Who goes on upgrading is not asked to remove the ride.";
    Press("RemoveRideButton");
    // The remove button only asks. The ride stays on its plot until the question is accepted.
    EXPECT_THAT(Placed(), ElementsAre(Coaster));
    Press("AcceptButton");
    EXPECT_THAT(Placed(), ElementsAre(""));
    EXPECT_THAT(player->Menus(), IsEmpty());
}

TEST_F(LegendaryRides, TokensThatReachOrPassTheLastLevelShowAFullBar) {
    UseOlderMenus();
    // One level below the last, with 45 of 50 tokens. The first ten reach 55 and win the level;
    // the next ten fall on a ride that can't rise further.
    Begin(0, {{Coaster, LastLevel - 1, 45}});
    for (const bool isLevelWon : {true, false}) {
        WinTokens();
        ASSERT_TRUE(player->WaitUntil([&] { return IsOpen("SpecialRideTokensMenu"); }, PatienceSeconds));
        const Ref<Label> bar =
            Scenes::FindComponent<SpecialRideTokensBarWidget>()->GetNode().GetComponentInChildren<Label>();
        const std::string maxed = Localization::Get("UI_MAX_REACHED");
        // Runs at each look while waiting, so the text is checked during the whole animation.
        // Counting towards 50 is allowed only in the round that wins the level; otherwise the bar
        // has to read full from the start.
        const auto watch = [&] {
            const std::string text = bar->PlainText();
            EXPECT_TRUE(text == maxed || (isLevelWon && text.ends_with("/50"))) << text;
            return player->CanTap("ContinueButton");
        };
        ASSERT_TRUE(player->WaitUntil(watch, PatienceSeconds));
        EXPECT_EQ(bar->PlainText(), maxed);
        EXPECT_EQ(player->Shows("Level 5!"), isLevelWon);
        player->Wait(0.3);
        Picture(isLevelWon ? "TokensLevelUp" : "TokensMaxed");
        Press("ContinueButton");
        EXPECT_THAT(player->Menus(), IsEmpty());
    }
}

TEST_F(LegendaryRides, TokensBeyondTheLastLevelBecomeGems) {
    Begin(0, {{Coaster, LastLevel, 0}});
    // Read before the tokens are won, so that any gems given for them are counted.
    const int gems = Gems();
    WinTokens();
    ASSERT_TRUE(player->WaitUntil([&] { return IsOpen("RewardsMenu"); }, PatienceSeconds));
    // Each step back leads one page further through the rewards. The limit of 30 ends the loop
    // even if the menu refuses to close.
    for (int taps = 0; taps < 30 && IsOpen("RewardsMenu"); ++taps) {
        Picture(fmt::format("LeftoverTokens{}", taps));
        player->Back();
        player->Wait(1);
    }
    // The ride can't use the ten tokens, so each of them turns into one gem.
    EXPECT_EQ(Gems(), gems + 10);
}

TEST_F(LegendaryRides, TheOlderMenusChooseARideAndPageThroughItsLevels) {
    UseOlderMenus();
    // Level 2 with 7 tokens. As 23 are said to be lacking further down, the next level takes 30.
    Begin(1, {{Drop, 2, 7}});
    TapPlot("TOKEN_1");
    Picture("Choice");
    Press("RideInfoButton");
    ASSERT_TRUE(IsOpen("SpecialRideLevelsInfoPopup"));
    // The popup opens at the level the ride has, 2, and the next page shows what level 3 would
    // bring.
    EXPECT_TRUE(player->Shows("-10%"));
    Press("NextLevelButton");
    player->Wait(1);
    EXPECT_TRUE(player->Shows("-15%"));
    EXPECT_THAT(player->Texts(), testing::Contains("23")) << "the tokens that are lacking";
    Picture("LevelsNext");
    Press("NextLevelButton");
    player->Wait(1);
    // Level 4 is two above the player's own, and its figure is kept hidden.
    EXPECT_FALSE(player->Shows("-20%"));
    Picture("LevelsSecret");
    Press("NextLevelButton");
    // Three steps from level 2 lead to level 5, the last one, so there is nothing to page on to.
    EXPECT_FALSE(player->CanTap("NextLevelButton"));
    Press("BackButton");

    // The path picks the info button of a ride that isn't won yet, since the owned ride has a
    // button of the same name.
    Press("NotAvailable/RideInfoButton");
    ASSERT_TRUE(IsOpen("SpecialRideLockedPopup"));
    Picture("Locked");
    Press("BackButton");
    Press("SelectRideButton");
    EXPECT_THAT(Placed(), ElementsAre(Drop));
    EXPECT_THAT(player->Menus(), IsEmpty());
}

TEST_F(LegendaryRides, TheOlderMenuShowsEachRidesOwnFiguresAndRemovesItWhenAQuestOpenedIt) {
    UseOlderMenus();
    Begin(2, {{Carousel, 3}, {Coaster, 1}});
    Slots().AssignGeneratorToSlot("TOKEN_1", Carousel);
    Slots().AssignGeneratorToSlot("TOKEN_2", Coaster);
    TapPlot("TOKEN_1");
    ASSERT_TRUE(IsOpen("TokenRideMenu"));
    Picture("TokenRideMenu");
    EXPECT_THAT(player->Texts(), testing::Contains("8")) << "its seats";
    CloseMenus();

    // Opens the menu for a ride by its id, without a tap on its plot, so the menu has to find the
    // right plot by itself.
    Service<UINavigationSystem>()->NavigateToQuestObjective(UINavigationSystem::GENERATOR_TOKEM_NAVIGATION, Coaster);
    ASSERT_TRUE(player->WaitUntil([&] { return IsOpen("TokenRideMenu"); }, PatienceSeconds));
    player->Wait(1);
    Picture("TokenRideMenu2");
    // 12 belongs to the coaster. The 8 must be gone, or the menu would still be showing the
    // carousel it was opened for before.
    EXPECT_THAT(player->Texts(), testing::AllOf(testing::Contains("12"), testing::Not(testing::Contains("8"))));

    Press("RemoveRideButton");
    Press("CancelButton");
    // Cancelling leaves both plots as they were.
    EXPECT_THAT(Placed(), ElementsAre(Carousel, Coaster));
    Press("RemoveRideButton");
    Press("AcceptButton");
    player->Wait(1);
    // Only the coaster's plot is cleared, although the carousel's menu was the first one opened.
    EXPECT_THAT(Placed(), ElementsAre(Carousel, ""));
    EXPECT_THAT(player->Menus(), IsEmpty());
}

} // namespace
} // namespace game
