#include "drive/library/Bot.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/park/market/MarketSystem.h"
#include "support/PlayTest.h"

namespace {

using namespace game;

constexpr double Minute = 60;
constexpr double LongestLullSeconds = 90;

/// A stage that lasts longer is taken for a dead end.
constexpr double LongestStageSeconds = 90 * Minute;

class Rhythm : public support::PlayTest {
protected:
    static MarketSystem& Market() { return *Service<MarketSystem>(); }

    static bool IsGameFinished() {
        if (!drive::ParkProbe::IsPlayable() || Market().CurrentIslandModel()->id != "terror") {
            return false;
        }
        const MarketQuestSystem& quests = *Service<MarketQuestSystem>();
        const std::string chain = quests.GetIslandQuestGroup();
        return quests.GetCompletedQuestsAmount(chain) == quests.GetTotalQuestsAmount(chain);
    }

    static void Print(const drive::Stage& stage) {
        fmt::print("{} {}: {:.0f} min, longest lull {:.0f} s, {} purchases ({} missed), {} visitors, rides at",
                   stage.island, stage.evolution, (stage.end - stage.start) / Minute, stage.longestLull,
                   stage.purchases, stage.misses, stage.mostVisitors);
        for (const auto& [ride, time] : stage.ridesOpenedAt) {
            fmt::print(" {:.1f}", (time - stage.start) / Minute);
        }
        fmt::print("\n");
        std::fflush(stdout);
    }
};

TEST_F(Rhythm, AnUntouchedParkEarnsNearlyWhatItsHeaderSays) {
    Launch();
    player->Wait(Minute);
    const double before = Money();
    player->Wait(3 * Minute);
    const double earnedPerMinute = (Money() - before) / 3;
    const double promised = Market().CurrentIslandModel()->TotalProductionPerMinute();
    EXPECT_NEAR(earnedPerMinute / promised, 1, 0.25) << earnedPerMinute << " of " << promised;
}

TEST_F(Rhythm, TheFirstMinutesBringAPurchaseASecondRideAndACrowd) {
    Launch();
    drive::Bot bot(*player);
    bot.Play(3 * Minute);

    const drive::Stage& stage = bot.Stages().First();
    EXPECT_THAT(bot.FirstPurchaseAt(), testing::Optional(testing::Le(10)));
    EXPECT_GE(stage.ridesOpenedAt.Count(), 2) << drive::Bot::DescribePark();
    EXPECT_LE(stage.longestLull, LongestLullSeconds);
    EXPECT_GE(stage.mostVisitors, 40);
}

TEST_F(Rhythm, TheWholeGameHasNoDeadEnd) {
    if (!std::getenv("GALVORA_WHOLE_GAME")) {
        GTEST_SKIP() << "Set GALVORA_WHOLE_GAME=1 to play all the islands, which takes 10 to 20 minutes";
    }
    Launch();
    drive::Bot bot(*player);
    const List<drive::Stage>& stages = bot.Stages();
    for (int index = 0; !IsGameFinished(); ++index) {
        const auto isOver = [&] { return stages.Count() > index + 1 || IsGameFinished(); };
        ASSERT_TRUE(bot.PlayUntil(isOver, LongestStageSeconds)) << drive::Bot::DescribePark();
        Print(stages[index]);
    }

    ASSERT_EQ(stages.Count(), 12);
    EXPECT_THAT(stages[1].start, testing::AllOf(testing::Ge(15 * Minute), testing::Le(30 * Minute)));
    EXPECT_LE(std::max(stages[0].longestLull, stages[1].longestLull), LongestLullSeconds);
    EXPECT_LE(stages[4].start, 180 * Minute) << "the second island";
}

} // namespace
