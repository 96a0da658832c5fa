// The waiting popup and purchases for gems, on every path.

#include "backend/LocalServer.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/Errand.h"
#include "game/hud/header/Header.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/waiting/GemSpendingService.h"
#include "game/ui/waiting/WaitingService.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

class WaitingTest : public support::SavedParkTest {
protected:
    void SetUp() override { Launch(); }

    // Joins the menus without a separator, so an outcome heard with no menu open is the bare word
    // and two menus run together in one string.
    Action<> Note(const char* outcome) {
        return Unowned([this, outcome] { heard.Add(outcome + Join(player->Menus(), "")); });
    }

    // The refusal's text ends in a space to set it apart from the menu names that may follow.
    void Spend(int price) { Service<GemSpendingService>()->Spend(price, {"TEST"}, Note("paid"), Note("not paid ")); }

    void BuyGalleryLevels() { Market().TryToLevelUpGeneratorWithGemsToNextTier(Gallery, true, true, {}, {}); }

    List<std::string> heard; ///< Each outcome, followed by the menus that were open then.
};

TEST_F(WaitingTest, ThePopupGoesAfterAnAnswerSilenceOrAThrow) {
    // Three ways a wait can go: an answer within the call itself, no answer at all, and a throw.
    // The last two must both end in the fallback.
    const List<Action<const Waiting&>> askers{
        Unowned([this](const Waiting& waiting) { waiting.Then(Note("answer"))(); }),
        [] {},
        [] { throw Error("out of order"); },
    };
    for (const Action<const Waiting&>& ask : askers) {
        Service<WaitingService>()->While(ask, Note("none"));
        player->Wait(0.1);
        EXPECT_THAT(player->Menus(), ElementsAre("WaitingServerResponsePopup"));
        // Long enough for a wait without an answer to give up: 4.6 seconds after it began, its
        // popup has to be gone and its fallback called.
        player->Wait(4.5);
    }
    EXPECT_THAT(heard, ElementsAre("answer", "none", "none"));
    EXPECT_THAT(Faults::Take(), ElementsAre(HasSubstr("out of order")));
}

TEST_F(WaitingTest, ThePopupTakesTheTapsAtOnceAndShowsItselfLater) {
    Service<GalvoraUISystem>()->Popups->ShowLabelPopup("QUIT_TITLE", "QUIT_DESCRIPTION");
    player->Wait(1);
    const Canvas& header = *Service<GalvoraUISystem>()->GetHeader().GetComponent<Canvas>();
    const int headersPlace = header.SortingOrder();
    Service<WaitingService>()->While([] {});
    player->Wait(0.4);
    // After 0.4 seconds nothing can be tapped although nothing is to be seen yet and the header
    // keeps its place. The text appears by the end of the first second.
    EXPECT_THAT(player->Controls(), IsEmpty());
    EXPECT_FALSE(player->Shows("One moment"));
    EXPECT_EQ(header.SortingOrder(), headersPlace);
    player->Wait(0.6);
    EXPECT_TRUE(player->Shows("One moment"));
}

TEST_F(WaitingTest, TheHeaderStaysOverAMenuThatIsLeavingAsThePopupComes) {
    GalvoraUISystem& ui = *Service<GalvoraUISystem>();
    const Canvas& header = *ui.GetHeader().GetComponent<Canvas>();
    ui.ShowSettingsMenu();
    player->Wait(1);
    const Ref<MarketMenu> leaving = ui.CurrentMenu();
    ui.HideTopMostMenu();
    Service<WaitingService>()->While([] {});
    // Looks again every 0.02 seconds while the menu fades, since the header could slip behind it
    // for a moment that a single check would miss.
    for (player->Wait(0.02); leaving->IsVisible(); player->Wait(0.02)) {
        ASSERT_GT(header.SortingOrder(), leaving->SortingOrder());
    }
    player->Wait(0.2);
    EXPECT_LE(header.SortingOrder(), ui.CurrentMenu()->SortingOrder());
}

TEST_F(WaitingTest, TheHeaderCountsWhatComesUnlessThePopupStillHidesWhatWasWon) {
    const Node& counter = *Service<GalvoraUISystem>()->GetHeader().GetNode().FindDescendant("DiscoveryPoints");
    const auto win = [] { Service<ICurrenciesSystem>()->Add("discovery_points", 5, {"TEST"}); };
    const auto shown = [&] {
        player->Wait(0.5);
        return counter.GetComponentInChildren<Label>()->Text();
    };
    const Errand claim(eErrand::Answer); // Such as a quest's, during which the player goes on.
    win();
    EXPECT_EQ(shown(), "5");

    Action<> answer;
    Service<WaitingService>()->While(Unowned([&](const Waiting& waiting) {
        win();
        // The answer is kept instead of called, so the wait goes on and the second 5 points stay
        // off the header until it is given.
        answer = waiting.Then<>({});
    }));
    EXPECT_EQ(shown(), "5");
    answer();
    EXPECT_EQ(shown(), "10");
}

TEST_F(WaitingTest, ItClosesItsOwnPopupBelowAnotherMenuAndOnlyAfterTheLastWait) {
    List<Action<>> answers;
    // Both waits share one popup. The first answer must leave it open for the second, even though
    // a menu has been opened over it in between.
    for (const char* name : {"first ", "second "}) {
        Service<WaitingService>()->While(
            Unowned([&, name](const Waiting& waiting) { answers.Add(waiting.Then(Note(name))); }));
    }
    player->Wait(1);
    answers[0]();
    Service<GalvoraUISystem>()->ShowSettingsMenu();
    player->Wait(1);
    answers[1]();
    player->Wait(1);

    EXPECT_THAT(heard, ElementsAre("first SettingsMenuWaitingServerResponsePopup", "second SettingsMenu"));
    player->Back();
    player->Wait(1);
    EXPECT_TRUE(player->CanTap("SettingsButton"));
}

TEST_F(WaitingTest, GemsAreSpentOnceAndARefusalIsShown) {
    const int gems = Gems();
    Spend(5);
    // Comes while the first purchase is still under way, so it is dropped without either outcome.
    Spend(5);
    player->Wait(2);
    player->Server().RefuseNext("UsePremium", 1);
    Spend(5);
    player->Wait(2);
    player->Back();
    player->Wait(1);
    // Five gems are gone by now, so this asks for more than there is. It is turned down without a
    // request, which keeps the server's count at 2 for four attempts.
    Spend(gems);
    player->Wait(2);

    EXPECT_EQ(Gems(), gems - 5);
    EXPECT_THAT(heard, ElementsAre("paid", "not paid LabelPopup", HasSubstr("not paid")));
    EXPECT_EQ(player->Server().CountOf("UsePremium"), 2);
}

TEST_F(WaitingTest, WhatGemsHaveBoughtOutlastsAKillOrAQuitInMidPurchase) {
    BuyGalleryLevels();
    player->Wait(2);
    const int bought = LevelOf(Gallery);
    ASSERT_GT(bought, 1);
    // The first purchase had 2 seconds to finish before the crash; the one below is cut short by
    // an immediate relaunch. Both must keep the levels that the gems paid for.
    CrashFor(5);
    Launch();
    ASSERT_EQ(LevelOf(Gallery), bought);

    const int gems = Gems();
    BuyGalleryLevels();
    Relaunch();
    EXPECT_LT(Gems(), gems);
    EXPECT_GT(LevelOf(Gallery), bought);
}

TEST_F(WaitingTest, ARestartInMidPurchaseWaitsUntilItHasBeenDelivered) {
    Spend(5);
    // Asked for while the purchase is still open, so its outcome has to be heard before the park
    // goes.
    Service<RestartManager>()->Restart();
    AwaitOtherPark();
    EXPECT_THAT(heard, ElementsAre("paid"));
}

TEST_F(WaitingTest, AMenuThatIsLeavingAsTheGameStartsOverLeadsNowhere) {
    bool isParkThere = true;
    // Each round hides the menu one frame later after the restart, at 0, 1/60, 2/60 seconds and so
    // on, until the old interface is already gone. This covers every frame in which the menu's
    // follow-up could still fire.
    for (int frames = 0; isParkThere; ++frames) {
        const Ref<GalvoraUISystem> ui = Service<GalvoraUISystem>();
        ui->ShowSettingsMenu();
        player->Wait(1);
        Service<RestartManager>()->Restart();
        player->Wait(frames / 60.0);
        isParkThere = static_cast<bool>(ui);
        if (isParkThere) {
            ui->HideTopMostMenu({ui, &GalvoraUISystem::ShowStatsMenu});
        }
        // The old interface has to be gone as well, because the old park may still count as
        // playable just after the restart is asked for.
        ASSERT_TRUE(player->WaitUntil([&] { return !ui && drive::ParkProbe::IsPlayable(); }, 30));
    }
}

TEST_F(WaitingTest, AWelcomeThatAnotherMenuBeatsToItsFrameStillShows) {
    GalvoraUISystem& ui = *Service<GalvoraUISystem>();
    ui.ShowSettingsMenu();
    // Asked for in the same frame as the settings, which get there first. Both must end up open.
    ui.ShowWelcomeBackMenu(0, 3600, {}, {}, {});
    player->Wait(1);
    EXPECT_THAT(player->Menus(), ElementsAre("WelcomeBackMenu", "SettingsMenu"));
}

} // namespace
} // namespace game
