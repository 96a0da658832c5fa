// The game under random inputs.

#include "game/base/server/Errand.h"
#include "game/base/server/WebCallJsonEngine.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/weekday_events/WeekdayEventController.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/conversion/ConversorsUseCases.h"
#include "play/endurance/BadLine.h"
#include "play/endurance/RandomPlayer.h"
#include "play/endurance/Scaled.h"
#include "support/ManagersEventTest.h"
#include "support/MenuOpenings.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

using drive::ParkProbe;
using support::BadLine;
using support::Scaled;
using support::Seed;
using testing::IsEmpty;

/// Where a random player starts from.
struct Outset {
    enum class Place { NewGame, LatePark, EventIsland, ManagersEvent };

    const char* name;
    Place place = Place::NewGame;
    bool hasTutorials = false;
    std::vector<std::string> variables;
    bool hasFickleServer = false; ///< It decides anew about each of the variables at every start.
};

// GoogleTest finds this by its name and uses it for the suffix of each test's name. So an outset's
// name must be unique and consist of letters, digits and underscores.
void PrintTo(const Outset& outset, std::ostream* out) {
    *out << outset.name;
}

/// The other form of every feature that has two.
const std::vector<std::string> OlderForms{"world_map=false",          "orders=false",         "carnival_revamp=false",
                                          "season_pass_revamp=false", "x2_menu_rework=false", "new_monetization=false",
                                          "new_welcome_pack=false",   "premium_bonuses=true", "no_ads_temporal=true",
                                          "new_no_ads=true"};

/// What a server can also do without.
const std::vector<std::string> Switches = [] {
    std::vector<std::string> switches{
        "generator_vault=false",     "construction_time=false",    "speed_upgrade=false", "roulette=false",
        "minigames=false",           "permanent_researches=false", "slots_premium=false", "super_videos=false",
        "golden_gates_promote=true", "show_special_quests=false"};
    // `OlderForms` must stay above this list. Within one file such objects are initialized from
    // top to bottom, and here it is already copied from.
    switches.insert(switches.end(), OlderForms.begin(), OlderForms.end());
    return switches;
}();

// The order matters: `BadLineTest` takes its two outsets by index, 1 for `LatePark` and 4 for
// `EventIsland`. Add new ones at the end.
const Outset Outsets[] = {
    {"NewGame", Outset::Place::NewGame, /*hasTutorials=*/true},
    {"LatePark", Outset::Place::LatePark},
    {"LateParkWithTutorials", Outset::Place::LatePark, /*hasTutorials=*/true},
    {"LateParkInOlderForms", Outset::Place::LatePark, /*hasTutorials=*/false, OlderForms},
    {"EventIsland", Outset::Place::EventIsland},
    {"EventIslandInOlderForms", Outset::Place::EventIsland, /*hasTutorials=*/false, OlderForms},
    {"ManagersEvent", Outset::Place::ManagersEvent},
    {"FickleServer", Outset::Place::LatePark, /*hasTutorials=*/false, Switches, /*hasFickleServer=*/true},
    {"EventIslandOfFickleServer", Outset::Place::EventIsland, /*hasTutorials=*/false, Switches,
     /*hasFickleServer=*/true},
};

// A test calls `SetOut` or `Enter` first, since both the player and the line exist only from then
// on. `SetOut` begins a new player. `Enter` starts the game again with what is in the data folder,
// and is also the way back in after the game has quit.
class EnduranceTest : public support::SavedParkTest, public testing::WithParamInterface<Outset> {
protected:
    static constexpr int FramesOfASlowPhone = 20;

    EnduranceTest() {
        options.seed = Seed();
        options.variables = GetParam().variables;
        showsSales = true;
    }

    /// Makes a new player, and takes that player to the outset.
    void SetOut() {
        // The absence is a little over an hour. It is spent after the evolution, so that the next
        // start finds the larger park with the time gone by.
        constexpr double SecondsUntilFirstEvent = 3700;
        std::filesystem::remove_all(options.dataFolder);
        options.skipsTutorials = !GetParam().hasTutorials;
        ASSERT_NO_FATAL_FAILURE(Enter());
        if (GetParam().place == Outset::Place::NewGame) {
            return;
        }
        // An evolution from 1 to 3. The statistic is set to the same number before the purchase,
        // so that the two agree.
        const int evolution = 1 + static_cast<int>(chance() % 3);
        ASSERT_NO_FATAL_FAILURE(ReturnToPark());
        Market().SetStatistic("REACH_EVOLUTION_MAIN", evolution);
        Market().BuyEvolution(evolution, /*forceBuy=*/true);
        AwaitOtherPark();
        QuitFor(SecondsUntilFirstEvent);
        ASSERT_NO_FATAL_FAILURE(Enter());
        // The other late outsets are reached by now. Only those on the event island make one more
        // journey, and within the same session.
        if (GetParam().place == Outset::Place::EventIsland) {
            ASSERT_NO_FATAL_FAILURE(ReturnToPark());
            Market().ChangeIsland("eventQuest", /*sameSession=*/true);
            AwaitOtherPark();
        }
    }

    void ReturnToPark() {
        // A game that has quit, or that shows the error screen on a bad line, counts as returned
        // here. The caller then has to look at `MustEnterAgain` and call `Enter`.
        ASSERT_TRUE(monkey.ReturnToPark(*player) || MustEnterAgain())
            << support::RandomPlayer::Obstacle(*player) << ". " << monkey.RecentInputs();
        // A rewards errand may stay open as long as `RewardsMenu` is on the screen, because the
        // player can still end it there. An exchange may not, and neither may a rewards errand
        // without that menu.
        const auto canRestart = [this] {
            return !Errand::IsExchangeUnderWay() &&
                   (!Errand::IsUnderWay(eErrand::Rewards) || player->Menus().Contains("RewardsMenu"));
        };
        ASSERT_TRUE(player->HasQuit() || player->WaitUntil(canRestart, 120))
            << "An errand that nobody ends would hold back every restart and journey. " << monkey.RecentInputs();
    }

    /// On a bad line the login may fail, and the player tries again.
    void Enter() {
        do {
            // A game from an earlier pass, or from before the call, is ended first and stays away
            // for 30 seconds.
            if (player) {
                QuitFor(30);
            }
            if (GetParam().hasFickleServer) {
                // The list is taken afresh from the outset before about half of it is dropped.
                // Dropping from what the last start had left would soon leave no variables at all.
                options.variables = GetParam().variables;
                std::erase_if(options.variables, [this](const auto&) { return chance() % 2 == 0; });
            }
            Start();
            player->SetWaitingFramesPerSecond(FramesOfASlowPhone);
            if (hasBadLine) {
                // The line belongs to the server of this one start, so it has to be installed
                // again after each `Start`. `GemsOnServer` reads from the newest one.
                line = BadLine::Install(player->Server().Server(), chance);
            }
            // The error screen ends the wait too. On a bad line it leads to another try; on a good
            // one the loop ends and the assertion below fails with the description of the boot.
            player->WaitUntil([] { return ParkProbe::IsPlayable() || ParkProbe::ErrorScreen(); }, 120);
        } while (MustEnterAgain());
        ASSERT_TRUE(ParkProbe::IsPlayable()) << ParkProbe::DescribeBoot();
    }

    bool MustEnterAgain() const { return player->HasQuit() || (hasBadLine && ParkProbe::ErrorScreen()); }

    /// A restart switches the event off and an absence ends it. Nothing in the park leads to the gachapon, so a player
    /// who is back there is sometimes taken to it.
    void KeepManagersEventGoing() {
        // The events last 30 seconds, two minutes or three days, so that some run out while the
        // player is in the midst of them and others stay.
        constexpr std::array PlaySeconds{30, 120, 3 * 86'400};
        constexpr int MostPointsGiven = 2000;
        constexpr int MostTicketsGiven = 4;
        constexpr int InputsBetweenVisits = 6;
        const Ref<IManagersEventsService> events = Service<IManagersEventsService>();
        if (!events->IsServiceAvailable()) {
            support::AllowManagersEvents();
        }
        // This acts at about one input in six, and not while something stands in the way, since a
        // menu opened on top would disturb what the random player is doing.
        if (chance() % InputsBetweenVisits != 0 || !support::RandomPlayer::Obstacle(*player).empty()) {
            return;
        }
        if (!events->HasActiveEvent()) {
            support::ForceManagersEvent(*player, /*countdownSeconds=*/0, PlaySeconds[chance() % PlaySeconds.size()]);
        } else if (chance() % 2 == 0) {
            events->CurrentEvent()->AddProgress(chance() % MostPointsGiven);
            Service<GalvoraUISystem>()->ShowWeekdayEventMenu();
        } else {
            // From none to three tickets, so the menu is also seen by a player who can't pay.
            Service<ICurrenciesSystem>()->SetAmount("gachapon_tickets", chance() % MostTicketsGiven);
            Service<GalvoraUISystem>()->ShowGachaponMenu();
        }
    }

    // Must be called with a game that has been entered. Every 100 inputs the player has to find
    // the way back to the park, which shows that nothing has shut him in. Every 3000 inputs a new
    // player begins, so a long run does not spend itself on one park.
    void PlayAtRandom(int inputs) {
        constexpr int InputsBetweenReturns = 100;
        constexpr int InputsOfOnePark = 3000;
        // Counting starts at 1, so that the first return comes after 100 inputs and not at once.
        for (int input = 1; input <= inputs; ++input) {
            if (GetParam().place == Outset::Place::ManagersEvent && ParkProbe::IsPlayable()) {
                KeepManagersEventGoing();
            }
            monkey.Act(*player);
            if (input % InputsBetweenReturns == 0) {
                ASSERT_NO_FATAL_FAILURE(ReturnToPark());
            }
            // The branches exclude each other, and the order counts. 3000 is also a multiple of
            // 100, so a new player must be tested for first. After that comes entering again,
            // which a fickle server does at every return to draw its variables anew. Only a game
            // that goes on may move to another place.
            if (input % InputsOfOnePark == 0) {
                QuitFor(30);
                ASSERT_NO_FATAL_FAILURE(SetOut());
            } else if (MustEnterAgain() || (GetParam().hasFickleServer && input % InputsBetweenReturns == 0)) {
                ASSERT_NO_FATAL_FAILURE(Enter());
            } else if (input % InputsBetweenReturns == 0) {
                monkey.MaybeMoveOn();
            }
            // Faults are taken after each input, so that the inputs in the message end with the
            // one that brought the fault out.
            ASSERT_THAT(Faults::Take(), IsEmpty()) << monkey.RecentInputs();
        }
        fmt::print("{}\n", monkey.Summary());
    }

    // Needs an `Enter` with `hasBadLine` set before, as `line` is null until then.
    int GemsOnServer() const { return line->PlayerState()["profile"]["resources"]["gems"].AsInt(); }

    // The length of the name is added so that the outsets don't all play the same series: 8 for
    // `LatePark`, 11 for `EventIsland`. `chance` must stay above `monkey`, whose seed is drawn
    // from it while the members are initialized in this order.
    std::mt19937 chance{Seed() + static_cast<unsigned>(std::strlen(GetParam().name))};
    support::RandomPlayer monkey{static_cast<unsigned>(chance())};
    bool hasBadLine = false;
    std::shared_ptr<BadLine> line;
};

INSTANTIATE_TEST_SUITE_P(From, EnduranceTest, testing::ValuesIn(Outsets), testing::PrintToStringParamName());

TEST_P(EnduranceTest, RandomInputsGiveNoFaultAndNeverShutThePlayerOut) {
    ASSERT_NO_FATAL_FAILURE(SetOut());
    PlayAtRandom(Scaled(300));
}

using BadLineTest = EnduranceTest;
INSTANTIATE_TEST_SUITE_P(From, BadLineTest, testing::Values(Outsets[1], Outsets[4]), testing::PrintToStringParamName());

TEST_P(BadLineTest, NothingHappensTwiceAndNoWaitingPopupStays) {
    ASSERT_NO_FATAL_FAILURE(SetOut());
    // The outset is reached on a good line. The bad one begins with the next start, because
    // `Enter` installs it.
    hasBadLine = true;
    ASSERT_NO_FATAL_FAILURE(Enter());
    ASSERT_NO_FATAL_FAILURE(PlayAtRandom(Scaled(200)));

    Enter();
    // The gems can be compared only when no call is under way, or one side would already count
    // what the other has yet to hear of.
    player->WaitUntil([] { return Service<IWebCallEngine>()->IsLazy(); }, 60);
    EXPECT_EQ(Gems(), GemsOnServer());
}

TEST_P(BadLineTest, EachPurchaseForGemsIsChargedAndGrantedOnceOrNotAtAll) {
    constexpr int Purchases = 40;
    constexpr const char* Points = "discovery_points"; // One costs a gem.
    hasBadLine = true;
    ASSERT_NO_FATAL_FAILURE(Enter());

    // The server's count is taken as the start, and at the end the park's own count is compared
    // with it.
    const int gems = GemsOnServer();
    const double points = Service<ICurrenciesSystem>()->GetAmount(Points);
    for (int purchase = 0; purchase < Purchases; ++purchase) {
        Service<ConversorsUseCases>()->Convert({}, {{eResource::DISCOVERY_POINTS, 1}}, {});
        ASSERT_TRUE(player->WaitUntil([] { return Service<IWebCallEngine>()->IsLazy(); }, 60));
        player->Wait(1);
        // Closes whatever the purchase has left open, so that the next one starts from the park.
        ASSERT_TRUE(support::RandomPlayer(purchase).ReturnToPark(*player));
    }
    const double bought = Service<ICurrenciesSystem>()->GetAmount(Points) - points;
    // More than 20 of the 40 must succeed. Without this the test would also pass if nothing was
    // ever bought.
    EXPECT_GT(bought, Purchases / 2);

    // A charge whose answers were all lost is taken back with the next start at the latest.
    hasBadLine = false;
    // A crash and a start on a good line. The points must then be the same as before, and the gems
    // spent must equal the points: 33 points bought means 33 gems fewer.
    CrashFor(5);
    ASSERT_NO_FATAL_FAILURE(Enter());
    EXPECT_EQ(Service<ICurrenciesSystem>()->GetAmount(Points) - points, bought);
    EXPECT_EQ(gems - Gems(), bought);
}

/// Chance alone does not find every menu, so the player is also led to each.
class LedPlayerTest : public support::SavedParkTest {
protected:
    /// Opens a menu in the park, plays on from there, and returns.
    void LeadTo(const support::MenuOpening& opening) {
        SCOPED_TRACE(opening.name);
        // The menu before this one may have ended in the game quitting. The old player is let go
        // before the next launch.
        if (!player || player->HasQuit()) {
            player.reset();
            Launch();
        }
        Guarded(opening.name, [&] { opening.open(*Service<GalvoraUISystem>()); });
        EXPECT_TRUE(player->WaitUntil([this] { return !player->Menus().IsEmpty(); }, 3));
        // Four looks, a quarter of a second apart, so that parts which appear with a delay are
        // seen too.
        for (double waited = 0; waited < 1; waited += 0.25) {
            monkey.LookAround(*player);
            player->Wait(0.25);
        }
        for (int input = 0; input < Scaled(8) && !player->HasQuit() && !player->Menus().IsEmpty(); ++input) {
            monkey.Act(*player);
        }
        EXPECT_TRUE(monkey.ReturnToPark(*player))
            << support::RandomPlayer::Obstacle(*player) << ". " << monkey.RecentInputs();
        EXPECT_THAT(Faults::Take(), IsEmpty()) << monkey.RecentInputs();
    }

    // One random player serves for all the menus, since `MenusNeverSeen` is asked about the whole
    // tour at the end.
    support::RandomPlayer monkey{Seed()};
};

TEST_F(LedPlayerTest, EveryMenuBearsRandomInputsAndCanBeLeft) {
    // These show a menu without what it waits for, claims or plays, only to have it looked at.
    const List<std::string> staged{"WaitingServerResponsePopup", "FinishIslandRewardMenu", "ArcadePiratesWithdraw"};
    for (const support::MenuOpening& opening : support::MenuOpening::All()) {
        if (!staged.Contains(opening.name)) {
            LeadTo(opening);
        }
    }

    // These are never on the stack, belong to an older form of their feature, or need an island or a game played whole.
    const List<std::string> excused{"PrestigeMenu",           "WorldPrestigeMenu",    "WatchX2VideoPopup",
                                    "FinishIslandRewardMenu", "PiratesWithdrawPopup", "MainMenu",
                                    "TokenRideMenu",          "StellarResetMenu",     "NoadsQualitySealMenu",
                                    "MinigamePlayAgainMenu",  "ParkWelcomeMenu"};
    // A menu that is new to the game fails here until it is opened above or excused. An excused
    // one may still be seen, as the list is only an upper bound.
    EXPECT_THAT(monkey.MenusNeverSeen(), testing::IsSubsetOf(excused));
}

} // namespace
} // namespace game
