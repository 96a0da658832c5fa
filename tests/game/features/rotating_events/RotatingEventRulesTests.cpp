#include "engine/core/JsonMapper.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGenerator.h"
#include "game/features/rotating_events/quests/RotatingEventQuestsGroupStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingGameStaticModel.h"
#include "game/features/rotating_events/ranking/FakeRankingUserModel.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "support/RotatingEventTest.h"

namespace game {
namespace {

class RotatingEventRules : public support::RotatingEventTest {
protected:
    static MarketGameStaticModel& Tables() { return *Service<MarketGameStaticModel>(); }
    static List<Ref<FakeRankingUserModel>> Rivals() {
        return Events().rankingController()->Model()->FakeUsers().Select(
            [](const auto& rival) { return rival.template As<FakeRankingUserModel>(); });
    }
};

TEST_F(RotatingEventRules, EachStepOfTheLadderTakesAnEqualShare) {
    Launch();
    IRotatingEventsProgressSubController& progress = *CurrentEvent().Progress;
    progress.SetGoals({100, 300, 600});
    const struct {
        double points, percentage, previousGoal, nextGoal;
    } cases[] = {{0, 0, 0, 100}, {100, 34, 100, 300}, {150, 42, 100, 300}, {200, 50, 100, 300}, {900, 100, 600, 600}};
    for (const auto& [points, percentage, previousGoal, nextGoal] : cases) {
        progress.SetProgress(points);
        EXPECT_EQ(progress.CurrentProgressPercentage(), percentage) << points;
        EXPECT_EQ(progress.PreviousGoal(), previousGoal) << points;
        EXPECT_EQ(progress.NextGoal(), nextGoal) << points;
    }
    EXPECT_EQ(progress.CurrentProgress(), 600);
    EXPECT_EQ(progress.RealCurrentProgress(), 900);
}

TEST_F(RotatingEventRules, QuestsAreDealtInATierForEachPeriod) {
    Launch();
    RotatingEventDynamicModel& run = *CurrentEvent().model->data;
    run.finishTimestamp = run.startTimestamp + 72 * Hour;
    const struct {
        int rate, offset, tiers;
    } cases[] = {{24 * Hour, 0, 3}, {24 * Hour, Hour, 3}, {24 * Hour, 25 * Hour, 2}, {Week, 0, 1}, {0, 0, 1}};
    for (const auto& [rate, offset, tiers] : cases) {
        const Json group = Json::MakeObject({{"new_quests_rate", rate},
                                             {"generation_end_time_offset", offset},
                                             {"free_quests_amount", 2},
                                             {"premium_quests_amount", 1}});
        Tables().rotatingEventQuestsGroupStaticModels.Set("CARNIVAL",
                                                          FromJson<Ref<RotatingEventQuestsGroupStaticModel>>(group));

        const auto quests = Service<IRotatingEventQuestsGenerator>()->GenerateQuests(CurrentEvent());
        ASSERT_EQ(quests.Count(), 3 * tiers) << rate << " " << offset;
        EXPECT_TRUE(quests[2]->Model()->IsPremium());
        EXPECT_TRUE(quests[2]->Model()->Id().ends_with("_QUEST_02"));
        EXPECT_EQ(quests.Last()->Model()->StartDay(), run.startTimestamp + (tiers - 1) * rate);
    }
}

TEST_F(RotatingEventRules, RivalsOfEveryKindCopyThePlayerAfterADelayAndAreSaved) {
    constexpr double Gain = 1e6;
    LaunchEvolved();
    for (const std::string& kind : Tables().GetFakeRankingSettings("default")->bots.First()) {
        EXPECT_TRUE(Rivals().Any([&](const auto& rival) { return rival->DifficultyId() == kind; })) << kind;
    }

    Events().rankingController()->AddPoints(Gain);
    const Ref<FakeRankingUserModel> rival = Rivals().First();
    const std::string nick = rival->Nick();
    const double share = Gain * rival->ScoreMultiplier();
    EXPECT_NE(nick.find('#'), 0u) << "it has a name before its number";
    EXPECT_LT(rival->Score(), share);
    EXPECT_EQ(rival->FinalScore(), share);

    Relaunch(rival->AccumulatedScores().First().Timestamp - Time::UnixNow() + 60);
    EXPECT_EQ(Rivals().First()->Nick(), nick);
    EXPECT_NEAR(Rivals().First()->Score(), share, 1);
}

TEST_F(RotatingEventRules, NoRivalLosesPointsWhenThePlayerHiresManagers) {
    LaunchEvolved();
    Relaunch(24 * Hour);
    for (const int managerLevels : {1, 2, 3}) {
        const List<double> before = Rivals().Select([](const auto& rival) { return rival->Score(); });
        Events().rankingController()->RefreshDifficulty(managerLevels);
        const List<double> after = Rivals().Select([](const auto& rival) { return rival->Score(); });
        for (int rival = 0; rival < before.Count(); ++rival) {
            EXPECT_GT(before[rival], 0);
            EXPECT_GE(after[rival], before[rival] - 0.01) << rival << " at " << managerLevels;
        }
    }
}

TEST_F(RotatingEventRules, TheBestPlayerAlwaysWinsAlsoAfterManyManagerLevels) {
    constexpr int Carnivals = 200;
    LaunchEvolved();
    Relaunch(24 * Hour);
    for (const int managerLevels : {0, 15}) {
        int wins = 0;
        for (int carnival = 0; carnival < Carnivals; ++carnival) {
            const std::string id = "REPLAY_" + std::to_string(managerLevels) + "_" + std::to_string(carnival);
            const Ref<IFakeRankingController> ranking = Service<IFakeRankingSystem>()->CreateRankingController(id, 0);
            for (int level = 1; level <= managerLevels; ++level) {
                ranking->RefreshDifficulty(level);
            }
            ranking->AddPoints(12'000);
            wins += ranking->Model()->GetFinalLocalUserPosition() == 1;
            Service<IFakeRankingSystem>()->DeleteRanking(id);
        }
        EXPECT_EQ(wins, Carnivals) << managerLevels;
    }
}

TEST_F(RotatingEventRules, EveryEventPaysItsGoalsAndHasATierForEveryPlace) {
    Launch();
    const RotatingEventRankingService& ranking = *Service<RotatingEventRankingService>();
    const int places = Tables().GetFakeRankingSettings("default")->ranking_size;
    for (const std::string& ride : Tables().generatorStaticModelsToken.Keys()) {
        const RotatingEventStaticModel& event = *Tables().GetRotatingEvent("CARNIVAL_" + ride);
        EXPECT_EQ(event.rewards.Count(), event.rewardGoals.Count()) << ride;
        EXPECT_EQ(event.rewardsPremium.Count(), event.rewardGoals.Count()) << ride;

        List<std::string> seen;
        for (const auto* track : {&event.rewards, &event.rewardsPremium}) {
            for (const std::string& id : *track) {
                EXPECT_TRUE(Tables().GetRotatingEventReward(id) && !seen.Contains(id)) << id;
                seen.Add(id);
            }
        }
        for (int place = 0; place < places; ++place) {
            EXPECT_TRUE(ranking.FindRankingRewardForPosition(event.id, place)) << ride << " " << place;
        }
        EXPECT_TRUE(ranking.GetRewardsForPosition(event.id, places - 1).IsEmpty()) << ride;
        EXPECT_EQ(ranking.GetSelectableRewardsForPosition(event.id, 0).Count(),
                  Tables().generatorStaticModelsToken.Count());
    }
}

} // namespace
} // namespace game
