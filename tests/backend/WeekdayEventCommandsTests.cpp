/*
 * Checks the claiming of scheduled rewards, the weekly turnover and the forcing of an event,
 * against tables written around today's date. WithSchedules provides those tables before the
 * fixture's server exists, and the tests then work through Claim, RecordOf and Earned. Time passes
 * only through RefreshAfter, which moves the engine's clock and logs in again.
 */
#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "engine/core/calendar/DateTime.h"
#include "platform/device/Device.h"
#include "support/SampleTables.h"
#include "support/ServerClient.h"

#include <gmock/gmock.h>

using namespace backend;

namespace {

constexpr int BadParameters = 11;
constexpr int Day = 86400;

// It is a base class of the fixture, because bases are constructed before members: the tables are
// in place by the time `server` and `client` are built.
struct WithSchedules {
    WithSchedules() {
        const DateTime today = DateTime::FromUnixSeconds(ToInt(Time::UnixNow()));
        Json tables = Json::Parse(R"({
            "scheduledEventsSchedules": {
                "NOW": {"repeat": "weekly", "duration_hours": 48, "events": ["FAIR"]},
                "SOON": {"repeat": "weekly", "duration_hours": 24, "events": ["RACE"]},
                "ONCE": {"repeat": "oneshot", "duration_hours": 48, "events": ["RACE"]}},
            "scheduledEventsEvents": {
                "FAIR": {"rewards": ["ONE", "TEN", "PREMIUM", "PERK"]}, "RACE": {"rewards": ["HUNDRED"]}},
            "scheduledEventsRewards": {
                "ONE": {"type": "RESOURCES", "reward": "gems", "amount": 1},
                "TEN": {"type": "Gems", "amount": 10},
                "HUNDRED": {"type": "Gems", "amount": 100},
                "PREMIUM": {"type": "Gems", "amount": 1000, "is_premium": true},
                "PERK": {"type": "PERK", "reward": "COMMON", "amount": 1}}})");
        Json& schedules = tables.GetOrAdd("scheduledEventsSchedules");
        // Weekly schedules start on a weekday given by name. If the test runs on a Wednesday, NOW
        // starts on that Wednesday and SOON on the Friday, so NOW is open and SOON is not,
        // whatever the day.
        schedules.GetOrAdd("NOW").Set("start", EnumName(today.DayOfWeek()));
        schedules.GetOrAdd("SOON").Set("start", EnumName(today.AddDays(2).DayOfWeek()));
        // A one-shot starts on a date instead, with the day first and padded to two digits: 5
        // March 2027 becomes 05-03-2027.
        schedules.GetOrAdd("ONCE").Set("start",
                                       fmt::format("{:02}-{:02}-{}", today.Day(), today.Month(), today.Year()));
        support::UseSampleTables();
        Content::Provide("tables/weekdays_sample.json", tables.ToString());
    }
};

class WeekdayEventCommands : public testing::Test, WithSchedules {
protected:
    // Zero seconds leaves the clock alone; what counts here is the login, whose session the client
    // keeps.
    void SetUp() override { RefreshAfter(0); }

    Json RecordOf(const char* schedule) const { return client.Stored().DynamicData()["scheduledEvents"][schedule]; }
    int Earned() const { return client.Gems() - startingGems; }

    // The clock moves before the login, so that the server handles the login at the new time. A
    // negative number sets the clock back.
    void RefreshAfter(int seconds) {
        Engine::Current().SkipTime(seconds);
        client.session = client.Send("User/Login", {{"id_user", client.id}, {"lang", "en"}})["session"].AsText();
    }

    // `ids` is the text of a JSON array sent as a string, which lets a test also send text that is
    // no array.
    int Claim(const char* schedule, const char* ids) {
        return client.ErrorOf("ScheduledEvents/ClaimRewards", {{"schedule_id", schedule}, {"reward_ids", ids}});
    }

    GameServer server{platform::Device::DataFolder()};
    support::ServerClient client{server};
    // Members are initialised in the order they are declared, so this must stay below `client`.
    // Earned() counts from this amount.
    int startingGems = client.Gems();
};

TEST_F(WeekdayEventCommands, ARefusedClaimPaysAndMarksNothing) {
    ASSERT_EQ(Claim("NOW", R"(["ONE"])"), 0);
    // Each pair breaks a rule of its own: an empty list, text that is no JSON, a number for an id,
    // an unknown schedule, an event not yet open, a reward of another event, one already claimed,
    // one named twice, and a premium one. Where TEN stands beside a bad id it must not be paid
    // either, so the total stays at the 1 gem of ONE.
    const std::pair<const char*, const char*> refused[] = {
        {"NOW", "[]"},
        {"NOW", "TEN"},
        {"NOW", "[10]"},
        {"UNKNOWN", R"(["TEN"])"},
        {"SOON", R"(["HUNDRED"])"},
        {"NOW", R"(["TEN", "HUNDRED"])"},
        {"NOW", R"(["TEN", "ONE"])"},
        {"NOW", R"(["TEN", "TEN"])"},
        {"NOW", R"(["TEN", "PREMIUM"])"},
    };
    for (const auto& [schedule, ids] : refused) {
        EXPECT_EQ(Claim(schedule, ids), BadParameters) << schedule << " " << ids;
    }
    EXPECT_EQ(Earned(), 1);

    // TEN can still be claimed, so the refusals above left no mark on it. The gems come to 1 + 10
    // = 11; PERK adds none but is recorded like the others.
    EXPECT_EQ(Claim("NOW", R"(["TEN", "PERK"])"), 0);
    EXPECT_EQ(Earned(), 11);
    EXPECT_EQ(RecordOf("NOW")["claimedRewards"], Json::MakeArray({"ONE", "TEN", "PERK"}));
}

TEST_F(WeekdayEventCommands, AnEndedWeekIsReplacedAndAOneShotClosed) {
    ASSERT_EQ(Claim("NOW", R"(["ONE"])"), 0);
    const int start = IntOf(RecordOf("NOW")["startTimestamp"]);

    // After three days the 48 hours of NOW are over, and the record already holds the start of the
    // following week, which is still four days off. ONCE does not repeat, so it is closed instead.
    RefreshAfter(3 * Day);
    EXPECT_EQ(IntOf(RecordOf("NOW")["startTimestamp"]), start + 7 * Day);
    EXPECT_EQ(Claim("NOW", R"(["ONE"])"), BadParameters) << "Next week's has not started";
    EXPECT_TRUE(FlagOf(RecordOf("ONCE")["closed"]));
    EXPECT_EQ(Claim("ONCE", R"(["HUNDRED"])"), BadParameters);

    // These four days complete the seven, so the next event is open and ONE pays a second time: 1
    // + 1 = 2.
    RefreshAfter(4 * Day);
    EXPECT_EQ(Claim("NOW", R"(["ONE"])"), 0);
    EXPECT_EQ(Earned(), 2);

    // A start timestamp makes the claim name one particular week, here the first, which the record
    // has since replaced.
    const auto claimOfThatWeek = [&](const char* ids, int movedBy = 0) {
        return client.ErrorOf("ScheduledEvents/ClaimRewards",
                              {{"schedule_id", "NOW"}, {"reward_ids", ids}, {"start_timestamp", start + movedBy}});
    };
    // ONE was paid in that week already, so only TEN adds to the gems: 2 + 10 = 12. With a
    // timestamp a repeated claim answers 0 and pays nothing, whereas without one it is refused.
    EXPECT_EQ(claimOfThatWeek(R"(["ONE", "TEN"])"), 0) << "It was reached in time";
    EXPECT_EQ(claimOfThatWeek(R"(["ONE", "TEN"])"), 0);
    EXPECT_EQ(Earned(), 12) << "Each is paid once";

    RefreshAfter(-30 * Day);
    // The claim names a start moved by the same 30 days as the clock, and is accepted.
    EXPECT_EQ(claimOfThatWeek(R"(["PERK"])", -30 * Day), 0) << "It follows when the clock is set back";
}

TEST_F(WeekdayEventCommands, OnlyACheatForcesAnEvent) {
    const auto force = [this](const char* event) {
        const int now = ToInt(Time::UnixNow());
        return client.ErrorOf("ScheduledEvents/ForceTestEvent", {{"schedule_id", "SOON"},
                                                                 {"event_id", event},
                                                                 {"start_timestamp", now},
                                                                 {"countdown_end_timestamp", now},
                                                                 {"end_timestamp", now + Day}});
    };
    // The setting is changed on the running server, and the next command already goes by it.
    server.Settings().allowsCheats = false;
    EXPECT_NE(force("RACE"), 0);
    server.Settings().allowsCheats = true;
    EXPECT_EQ(force("UNKNOWN"), BadParameters);
    // The forced event runs from now until tomorrow, which opens SOON two days ahead of its
    // schedule. Without it the claim below would be refused, as in the first test.
    EXPECT_EQ(force("RACE"), 0);
    EXPECT_EQ(Claim("SOON", R"(["HUNDRED"])"), 0);
}

} // namespace
