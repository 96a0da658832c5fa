/*
 * Tests pooled timers and the allowances that are renewed each local day. The timer test feeds
 * elapsed time straight into Tick, whereas the daily tests move the engine's clock and tick with
 * zero, so a reset can only come from the date. The daily tests run in several time zones, and a
 * shared emitter counts the resets that the counters or flags announce.
 */
#include "engine/core/JsonMapper.h"
#include "game/base/kernel/bus/MessageBus.h"
#include "game/base/server/ServerTimeController.h"
#include "game/base/services/daily/DailyCountersSystem.h"
#include "game/base/services/daily/DailyFlagsService.h"
#include "game/base/services/daily/LocalDay.h"
#include "game/base/services/timers/TimerSystem.h"

#include <gtest/gtest.h>

namespace game {
namespace {

TEST(TimerPool, TimersNotifyForEveryPeriodAndComeBackClean) {
    TimerSystem timers;
    int notifications = 0;
    const Ref<ITimer> timer = timers.GetTimer(120);
    timer->OnNotifyAction().Add(Unowned([&] { ++notifications; }));
    timer->Play();
    // 250 holds two periods of 120 and leaves 10 over. The 500 spent paused do not count, so a
    // further 110 completes the third period.
    timers.Tick(250);
    timer->Pause();
    timers.Tick(500);
    EXPECT_EQ(notifications, 2);
    timer->Play();
    timers.Tick(110);
    EXPECT_EQ(notifications, 3);

    timer->Dispose();
    timer->Play();
    EXPECT_FALSE(timer->IsPlaying());
    timers.Tick(1);
    // The pool hands out the very object that was disposed. Its old listener must be gone, or the
    // 50 ticked below would raise the count at a period of 5.
    EXPECT_EQ(timers.GetTimer(5), timer);
    timer->Play();
    timers.Tick(50);
    EXPECT_EQ(notifications, 3);
}

constexpr int Hour = 3600;
constexpr int UtcMidnight = 20000 * TimeUtils::SECONDS_IN_DAY;

// Counts resets of both kinds in one number, which stays clear because no test here starts both
// systems.
class ResetCounter : public IDailyFlagsEventsEmitter, public IDailyCountersEventsEmitter {
public:
    void OnDailyFlagsReset() override { ++resets; }
    void OnDailyCounterReset() override { ++resets; }
    void OnDailyCounterIncreased(const std::string&) override {}

    int resets = 0;
};

/// Starts at local noon in a time zone that is some hours from UTC.
class DailyAllowances : public testing::TestWithParam<int> {
protected:
    DailyAllowances() {
        Container::App().BindWithInterfaces<MessageBusController>();
        Container::App().Bind<ServerTimeController>();
        Container::App().Bind<IDailyFlagsEventsEmitter, IDailyCountersEventsEmitter>().ToInstance(_emitter);
    }

    template <class System>
    Ref<System> Start() {
        const Ref<System> system = Container::App().Create<System>();
        system->Initialize();
        return system;
    }

    template <class System>
    void PlayHours(System& system, int hours) {
        // Ticks once per minute, as a running game would pass midnight, instead of jumping over it
        // in one step.
        for (int minute = 0; minute < hours * 60; ++minute) {
            _engine.SkipTime(60);
            system.Tick(0);
        }
    }

    // Subtracting the offset makes local time noon everywhere: at +9 the clock starts at 03:00
    // UTC, at -8 at 20:00 UTC. The engine is declared first, so it exists before the emitter and
    // the bindings in the constructor.
    Engine _engine{{.steppedClockStart = UtcMidnight + (12 - GetParam()) * Hour, .timeZoneOffset = GetParam() * Hour}};
    Ref<ResetCounter> _emitter = New<ResetCounter>();
};

TEST_P(DailyAllowances, ACounterResetsOnceADay) {
    const auto counters = Start<DailyCountersSystem>();
    const Ref<IDailyCounterController> spins = counters->CreateCounter("spins", 3);
    // A name that is taken yields no controller, and the first maximum of 3 stays in force, as the
    // four increases below show.
    EXPECT_FALSE(counters->CreateCounter("spins", 9));
    for (int spin = 0; spin < 4; ++spin) {
        spins->IncreaseCounter();
    }
    EXPECT_EQ(spins->TimeToNextDay(), 12 * Hour);
    PlayHours(*counters, 12);
    EXPECT_EQ(spins->Model()->Counter(), 3);

    // The 12 hours above end on midnight with the count still at 3. These 23 stop an hour before
    // the following midnight, so exactly one reset fits in.
    PlayHours(*counters, 23);
    EXPECT_EQ(spins->Model()->Counter(), 0);
    EXPECT_EQ(_emitter->resets, 1);
}

TEST_P(DailyAllowances, ASavedCounterKeepsItsDayButNotItsMaximum) {
    const auto before = Start<DailyCountersSystem>();
    before->CreateCounter("spins", 3)->IncreaseCounter();
    _engine.SkipTime(3 * TimeUtils::SECONDS_IN_DAY);

    const auto after = Start<DailyCountersSystem>();
    const Ref<IDailyCounterModel> spins = after->CreateCounter("spins", 5)->Model();
    // Loading restores the count of 1 but leaves the maximum of 5 given in code. Three missed days
    // then cause one reset, not three.
    after->LoadPersistentData(before->GeneratePersistentData());
    EXPECT_EQ(spins->Counter(), 1);
    PlayHours(*after, 1);
    EXPECT_EQ(spins->Counter(), 0);
    EXPECT_EQ(spins->MaxCounter(), 5);
    EXPECT_EQ(_emitter->resets, 1);
}

TEST_P(DailyAllowances, AUsedFlagSurvivesARestartOnlyOnItsOwnDay) {
    const auto flags = Start<DailyFlagsService>();
    flags->SetFlagDisabled("video");
    const Json saved = ToJson(flags->GeneratePersistentData());
    const auto isEnabledAfterLoading = [&](const Json& record) {
        const auto restarted = Start<DailyFlagsService>();
        restarted->LoadPersistentData(FromJson<Ref<DailyFlagsPersistentModel>>(record));
        // The second tick proves that a reset is not repeated, since the total number of resets is
        // checked below.
        restarted->Tick(0);
        restarted->Tick(0);
        return restarted->IsFlagEnabled("video");
    };

    _engine.SkipTime(11 * Hour);
    EXPECT_FALSE(isEnabledAfterLoading(saved));
    // The first skip reached 23:00 on the same day. This one lands at 01:00 on 4 November after a
    // save on 4 October, so comparing the day of the month alone would wrongly keep the flag used.
    _engine.SkipTime(2 * Hour + 30 * TimeUtils::SECONDS_IN_DAY);
    EXPECT_TRUE(isEnabledAfterLoading(saved));
    EXPECT_EQ(_emitter->resets, 1);
    EXPECT_FALSE(isEnabledAfterLoading(Json::Parse(R"({"dailyFlags": ["video"]})"))) << "a save of an older version";
}

INSTANTIATE_TEST_SUITE_P(TimeZones, DailyAllowances, testing::Values(-8, 0, 9));

} // namespace
} // namespace game
