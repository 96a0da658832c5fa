// The game is killed at random moments.

#include "game/base/data/user/UserModel.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/store/GalvoraInAppStaticModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "play/endurance/BadLine.h"
#include "play/endurance/RandomPlayer.h"
#include "play/endurance/Scaled.h"
#include "support/SavedParkTest.h"

#include <sys/wait.h>
#include <unistd.h>

namespace game {
namespace {

using drive::ParkProbe;
using support::Scaled;

/// Plays in a process of its own, which reports numbers as it goes.
class KillTest : public support::SavedParkTest {
protected:
    using Report = std::function<void(int)>;

    /// `play` never returns. The delay counts from its first report, or from the start. Answers the last report.
    static std::optional<int> PlayUntilKilled(const std::function<void(const Report&)>& play, bool awaitsFirstReport,
                                              int delayMicroseconds) {
        // The child plays and writes its numbers into the pipe; the parent reads them, waits and
        // kills. If the pipe can't be made, `fork` is not reached and both failures end in the
        // same error.
        int reports[2];
        const pid_t game = pipe(reports) == 0 ? fork() : -1;
        if (game < 0) {
            throw Error("Cannot start a process");
        }
        if (game == 0) {
            close(reports[0]);
            // `noexcept` turns an escaping exception into an end of the process. Otherwise it
            // would unwind into the child's copy of the test runner, which would go on with the
            // tests a second time. `abort` does the same for a `play` that returns.
            [&]() noexcept { play([&](int number) { write(reports[1], &number, sizeof number); }); }();
            std::abort();
        }
        // The parent must give up its own writing end. The pipe ends only when no writer is left,
        // and the loop that empties it below would wait forever.
        close(reports[1]);

        std::optional<int> lastReport;
        // A failed or empty read keeps the last number, so the end of the pipe does not wipe out
        // the answer.
        const auto readReport = [&] {
            int number = 0;
            const bool wasRead = read(reports[0], &number, sizeof number) == sizeof number;
            lastReport = wasRead ? number : lastReport;
            return wasRead;
        };
        EXPECT_TRUE(!awaitsFirstReport || readReport());
        usleep(delayMicroseconds);
        // This signal can't be caught, so the game gets no chance to save or tidy up. A game that
        // had aborted earlier shows another signal in its status.
        kill(game, SIGKILL);
        int status = 0;
        waitpid(game, &status, 0);
        EXPECT_EQ(WTERMSIG(status), SIGKILL) << "The game had ended by itself";
        // What the game wrote before its death is still in the pipe. The last of these numbers is
        // the answer, and there is none if the game died before its first report.
        while (readReport()) {
        }
        close(reports[0]);
        return lastReport;
    }

    // The child plays with a copy of this generator, so its draws don't move the one here. The
    // parent draws a delay before each fork, which gives the next child another series.
    std::mt19937 chance{1};
};

TEST_F(KillTest, AKillAtAnyMomentLosesOnlyThePlaySinceTheLastSave) {
    constexpr const char* Counter = "SAVES";
    const auto saveForever = [this](const Report& report) {
        Launch();
        // The count goes on from what was loaded. It is set, saved and then reported, in this
        // order, so that a reported number is one whose save has been asked for. One in three goes
        // to the server as well.
        for (int count = RoundToInt(Market().GetStatistic(Counter)) + 1;; ++count) {
            Market().SetStatistic(Counter, count);
            Saves().Save(/*forceServerSave=*/count % 3 == 0);
            report(count);
            player->Wait(0.05);
        }
    };
    Launch();
    const std::string playerId = Service<UserModel>()->id_user;
    // The game is ended before the first fork, so that only the child plays in this folder while
    // it lives.
    QuitFor(5);

    int saved = 0;
    for (int round = 0; round < Scaled(6); ++round) {
        // Rounds 0, 3 and so on kill within a quarter of a second of the start, perhaps before the
        // park is even loaded. The others kill within 40 milliseconds of the first report.
        const bool isDuringPlay = round % 3 != 0;
        saved =
            PlayUntilKilled(saveForever, isDuringPlay, chance() % (isDuringPlay ? 40'000 : 250'000)).value_or(saved);

        *options.steppedClockStart += 60;
        Launch();
        const int loaded = RoundToInt(Market().GetStatistic(Counter));
        // The kill may fall between a save and its report. After a last report of 41 the park may
        // hold 41 or 42, but not 40. What was loaded becomes the base of the next round.
        ASSERT_THAT(loaded, testing::AnyOf(saved, saved + 1)) << "in round " << round;
        ASSERT_EQ(Service<UserModel>()->id_user, playerId);
        saved = loaded;
        QuitFor(5);
    }
    EXPECT_FALSE(std::filesystem::exists(DataFile("Save/Save.bytes.unreadable-1")));
}

/// Buys whatever the store sells. Of a pack, the server grants the gems, and the park the points and the managers'
/// cards.
class KilledBuyerTest : public KillTest {
protected:
    struct Holdings {
        int gems = 0;
        double points = 0;
        int cards = 0;

        bool operator==(const Holdings&) const = default;
    };

    // Gems, points and the fragments of all managers together, so one comparison covers all that a
    // pack can bring here.
    Holdings Count() const {
        Holdings held{Gems(), Service<ICurrenciesSystem>()->GetAmount("discovery_points")};
        for (const auto& manager : Service<IGeneratorManagersSystem>()->Managers()) {
            held.cards += manager->Model()->Fragments();
        }
        return held;
    }

    /// The receipts that the server has taken, and what it drew for each.
    List<Json> Receipts() const {
        return PlayerOnServer().Notes("receipts").Members().Select([](const JsonMember& receipt) {
            return receipt.value;
        });
    }

    // The gems of the pack's own row come first, then the prizes drawn for the receipt. A row of
    // 500 gems with prizes of 20 gems and 3 manager cards adds 520 gems and 3 cards.
    static void Add(const Json& receipt, Holdings& held) {
        held.gems += Service<MarketGameStaticModel>()->GetInApp(receipt["inApp"].AsText())->amount1;
        for (const Json& prize : receipt["prizes"].Items()) {
            const int amount = prize["value"].AsInt();
            held.gems += prize["json"] == "gems" ? amount : 0;
            held.points += prize["json"] == "discovery_points" ? amount : 0;
            held.cards += prize["type"] == "GENERATOR_MANAGER" ? amount : 0;
        }
    }

    /// False when the store did not ask, because an earlier payment was still to be delivered.
    bool Pay() {
        // The receipts of the first five wait until their event runs, and the piggy bank pays what was saved in it.
        const List<std::string> leftOut{
            "event_managers_premium_pass", "minigame_points_x2", "rotating_event_quests_premium_pass",
            "general_manager_event",       "quality_seal_event", "piggy_bank"};
        const List<std::string> packs = Service<MarketGameStaticModel>()->inApps.Keys().Where(
            [&](const std::string& pack) { return !leftOut.Contains(pack); });
        Service<IGalvoraInAppPurchaseAdapter>()->Purchase(packs[chance() % packs.Count()], {"TEST"}, {}, {});
        const bool isAsked = player->WaitUntil([this] { return player->CanTap("PayButton"); }, 1);
        if (isAsked) {
            player->Tap("PayButton");
        }
        return isAsked;
    }

    /// Reports how often it has paid.
    void BuyForeverOnABadLine(const Report& report) {
        Launch();
        support::BadLine::Install(player->Server().Server(), chance);
        // The first report is 0 and comes before anything is bought, which tells the parent that
        // the game is up. A payment is counted once the button was tapped, and reported at the
        // next turn of the loop.
        for (int payments = 0;; payments += Pay()) {
            report(payments);
            player->WaitUntil([] { return !Service<IGalvoraInAppPurchaseAdapter>()->IsPurchasing(); }, 60);
            support::RandomPlayer(1).ReturnToPark(*player);
        }
    }
};

TEST_F(KilledBuyerTest, EveryPaymentIsGrantedExactlyOnce) {
    Launch();
    const Holdings first = Count();
    const auto buyForever = [this](const Report& report) { BuyForeverOnABadLine(report); };
    int granted = 0;
    for (int round = 0; round < Scaled(6); ++round) {
        QuitFor(5);
        // There is a number in any case, as the wait is for the first report and that one is made
        // without a payment.
        const int paid = PlayUntilKilled(buyForever, true, chance() % 500'000).value();

        *options.steppedClockStart += 3600;
        Launch();
        ASSERT_TRUE(support::RandomPlayer(1).ReturnToPark(*player));
        // The new start has to deliver what the killed game left unfinished. The player returns to
        // the park before this and after it, since goods that arrive may open menus.
        ASSERT_TRUE(player->WaitUntil([] { return Service<InAppSystem>()->UnfinishedReceipts().IsEmpty(); }, 30));
        ASSERT_TRUE(support::RandomPlayer(1).ReturnToPark(*player));
        const List<Json> receipts = Receipts();
        // `granted` counts the receipts of the earlier rounds. With 7 of them and 3 payments
        // reported, there must be 10 or 11 now.
        ASSERT_THAT(receipts.Count() - granted, testing::AnyOf(paid, paid + 1)) << "The last payment may be unreported";
        // The sum is made anew from the first count and all the receipts, so a wrong grant in an
        // earlier round can't drop out of sight.
        Holdings bought = first;
        for (const Json& receipt : receipts) {
            Add(receipt, bought);
        }
        ASSERT_EQ(Count(), bought) << "in round " << round;
        granted = receipts.Count();
    }
    fmt::print("{} purchases\n", granted);
}

} // namespace
} // namespace game
