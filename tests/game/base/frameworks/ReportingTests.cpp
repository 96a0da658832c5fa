/*
 * Checks that achievements unlock at the right step and that assertions reach analytics when they
 * should. Both tests bind their collaborators in the global container before creating the system
 * under test, which takes them from there. The results are then observed from outside, through the
 * message bus or the transcript's lines.
 */
#include "game/base/frameworks/achievements/AchievementSystem.h"
#include "support/ConnectedClient.h"

namespace game {
namespace {

class OneAchievement : public IAchievementsContainer {
public:
    // With a native id for RIDES alone, Unlock fails for "UNKNOWN" even once the platform is
    // available.
    std::string GetAchivementNativeId(const std::string& id) const override { return id == "RIDES" ? "native" : ""; }
};

TEST(FrameworkReportingTest, TheLastStepUnlocksAnAchievement) {
    Container& app = Container::App();
    app.Bind<IMessageBus>().To<MessageBus>();
    app.Bind<IAchievementsContainer>().To<OneAchievement>();
    const auto achievements = app.Create<AndroidAchievementSystem>();
    int unlocks = 0;
    app.Resolve<IMessageBus>()->Subscribe<achievements::AchievementUnlockedEvent>(Unowned([&] { ++unlocks; }));
    EXPECT_FALSE(achievements->Unlock("RIDES"));

    platform::Achievements::SetIsAvailable(true);
    EXPECT_FALSE(achievements->Unlock("UNKNOWN"));
    // The progress adds up: 50 after the first pass raises no event, and 100 after the second
    // raises exactly one.
    for (int expectedUnlocks : {0, 1}) {
        EXPECT_TRUE(achievements->AddProgress("RIDES", 50));
        Engine::Current().Run(0.2);
        EXPECT_EQ(unlocks, expectedUnlocks);
    }
    EXPECT_TRUE(achievements->IsUnlocked("RIDES"));
}

TEST(FrameworkReportingTest, OnlyASurpriseIsReported) {
    const auto analytics = New<support::AnalyticsTranscript>();
    Container& app = Container::App();
    app.Bind<IAnalyticsProvider>().ToInstance(analytics);
    app.Bind<AssertionSystemSettings>();
    const Ref<IAssertionSystem> check = app.Create<AssertionSystem>();

    EXPECT_TRUE(check->IsEqual(0, 0, "fine"));
    // Both sides are null, so this check fails and is reported. The next one holds but is reported
    // too, because OnTrue turns the reporting round without changing the returned value.
    EXPECT_FALSE(check->IsNotEqual(nullptr, Ref<Node>().Get(), "A"));
    EXPECT_TRUE(check->IsEqual(0, 0, "B", EErrorMode::OnTrue));
    EXPECT_THAT(analytics->lines,
                testing::ElementsAre(testing::StartsWith("ASSERTION_FAILED A\nExpected: Not null Received: null\n"),
                                     testing::StartsWith("ASSERTION_FAILED B\nExpected: Not 0 Received: 0\n")));
}

} // namespace
} // namespace game
