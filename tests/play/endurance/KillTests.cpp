// The game is killed at random moments.

#include "game/base/data/user/UserModel.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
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
        int reports[2];
        const pid_t game = pipe(reports) == 0 ? fork() : -1;
        if (game < 0) {
            throw Error("Cannot start a process");
        }
        if (game == 0) {
            close(reports[0]);
            [&]() noexcept { play([&](int number) { write(reports[1], &number, sizeof number); }); }();
            std::abort();
        }
        close(reports[1]);

        std::optional<int> lastReport;
        const auto readReport = [&] {
            int number = 0;
            const bool wasRead = read(reports[0], &number, sizeof number) == sizeof number;
            lastReport = wasRead ? number : lastReport;
            return wasRead;
        };
        EXPECT_TRUE(!awaitsFirstReport || readReport());
        usleep(delayMicroseconds);
        kill(game, SIGKILL);
        int status = 0;
        waitpid(game, &status, 0);
        EXPECT_EQ(WTERMSIG(status), SIGKILL) << "The game had ended by itself";
        while (readReport()) {
        }
        close(reports[0]);
        return lastReport;
    }

    std::mt19937 chance{1};
};

TEST_F(KillTest, AKillAtAnyMomentLosesOnlyThePlaySinceTheLastSave) {
    constexpr const char* Counter = "SAVES";
    const auto saveForever = [this](const Report& report) {
        Launch();
        for (int count = RoundToInt(Market().GetStatistic(Counter)) + 1;; ++count) {
            Market().SetStatistic(Counter, count);
            Saves().Save(/*forceServerSave=*/count % 3 == 0);
            report(count);
            player->Wait(0.05);
        }
    };
    Launch();
    const std::string playerId = Service<UserModel>()->id_user;
    QuitFor(5);

    int saved = 0;
    for (int round = 0; round < Scaled(6); ++round) {
        const bool isDuringPlay = round % 3 != 0;
        saved =
            PlayUntilKilled(saveForever, isDuringPlay, chance() % (isDuringPlay ? 40'000 : 250'000)).value_or(saved);

        *options.steppedClockStart += 60;
        Launch();
        const int loaded = RoundToInt(Market().GetStatistic(Counter));
        ASSERT_THAT(loaded, testing::AnyOf(saved, saved + 1)) << "in round " << round;
        ASSERT_EQ(Service<UserModel>()->id_user, playerId);
        saved = loaded;
        QuitFor(5);
    }
    EXPECT_FALSE(std::filesystem::exists(DataFile("Save/Save.bytes.unreadable-1")));
}

/// Buys a pack whose gems the server grants, and whose points the park does.
class KilledBuyerTest : public KillTest {
protected:
    static double Points() { return Service<ICurrenciesSystem>()->GetAmount("discovery_points"); }

    /// False when the store did not ask, because an earlier payment was still to be delivered.
    bool Pay() {
        Service<IGalvoraInAppPurchaseAdapter>()->Purchase("builder_pack", {"TEST"}, {}, {});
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
        for (int payments = 0;; payments += Pay()) {
            report(payments);
            player->WaitUntil([] { return !Service<IGalvoraInAppPurchaseAdapter>()->IsPurchasing(); }, 60);
            support::RandomPlayer(1).ReturnToPark(*player);
        }
    }
};

TEST_F(KilledBuyerTest, EveryPaymentIsGrantedExactlyOnce) {
    Launch();
    const int firstGems = Gems();
    const double firstPoints = Points();
    ASSERT_TRUE(Pay());
    player->Wait(2);
    const int gemsOfAPack = Gems() - firstGems;
    const double pointsOfAPack = Points() - firstPoints;
    ASSERT_TRUE(gemsOfAPack > 0 && pointsOfAPack > 0);

    const auto buyForever = [this](const Report& report) { BuyForeverOnABadLine(report); };
    int granted = 1;
    for (int round = 0; round < Scaled(6); ++round) {
        QuitFor(5);
        const int paid = PlayUntilKilled(buyForever, true, chance() % 200'000).value();

        *options.steppedClockStart += 3600;
        Launch();
        ASSERT_TRUE(support::RandomPlayer(1).ReturnToPark(*player));
        const int purchases = RoundToInt(Market().GetStatistic("TOTAL_PURCHASES"));
        ASSERT_THAT(purchases - granted, testing::AnyOf(paid, paid + 1)) << "The last payment may be unreported";
        ASSERT_EQ(Gems(), firstGems + purchases * gemsOfAPack) << "in round " << round;
        ASSERT_EQ(Points(), firstPoints + purchases * pointsOfAPack) << "in round " << round;
        ASSERT_THAT(Service<InAppSystem>()->UnfinishedReceipts(), testing::IsEmpty());
        granted = purchases;
    }
    fmt::print("{} purchases\n", granted);
}

} // namespace
} // namespace game
