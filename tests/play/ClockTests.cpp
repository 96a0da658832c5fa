// The device's clock is set ahead, the game is played there, and the clock is set back.

#include "engine/core/Text.h"
#include "game/base/services/daily/IDailyCountersSystem.h"
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/park/model/IslandModel.h"
#include "platform/device/BootClock.h"
#include "support/SavedParkTest.h"

namespace game {
namespace {

constexpr int Day = 24 * 3600;

/// By the place in its record, every time that is kept there, in seconds from now.
using Times = std::map<std::string, int>;

void Collect(const Json& record, const std::string& place, int now, Times& times) {
    constexpr int Earliest = 1'500'000'000;
    constexpr int Latest = 2'100'000'000;
    const auto add = [&](int64_t number) {
        if (number > Earliest && number < Latest) {
            times[place] = static_cast<int>(number) - now;
        }
    };
    if (record.GetKind() == Json::Kind::Integer) {
        add(record.AsInt64());
    } else if (record.IsText()) {
        add(ParseInt64(record.AsText().substr(record.AsText().find_last_of("_@") + 1)).value_or(0));
    } else if (record.IsArray()) {
        for (const Json& item : record.Items()) {
            Collect(item, fmt::format("{}/{}", place, &item - &record.Items().First()), now, times);
        }
    } else if (record.IsObject()) {
        for (const auto& [key, value] : record.Members()) {
            const size_t digits = key.find_last_of("_@") + 1;
            const bool isDated = digits > 0 && ParseInt64(key.substr(digits)).value_or(0) > Earliest;
            Collect(value, place + "/" + (isDated ? key.substr(0, digits) : key), now, times);
        }
    }
}

class ClockTest : public support::SavedParkTest {
protected:
    /// A park with an event, a pass, minigames and all else that opens later.
    void LaunchLatePark() {
        constexpr double SecondsUntilFirstEvent = 3700;
        Launch();
        Market().SetStatistic("REACH_EVOLUTION_MAIN", 3);
        Market().BuyEvolution(3, /*forceBuy=*/true);
        AwaitOtherPark();
        Relaunch(SecondsUntilFirstEvent);
        player->Wait(5);
    }

    /// Starts what runs from the moment that it is used.
    void UseBoosterAndAd() {
        Service<IVipCampaignService>()->AddVideoPowerUpTime();
        Service<IDailyCountersSystem>()->CreateCounter("ad", /*maxCounter=*/3)->IncreaseCounter();
        player->Wait(5);
    }

    /// All that the game, the device and the server keep of the player, but for the sales, which follow the calendar.
    Times KeptTimes() {
        Saves().LocalSave();
        platform::Preferences::Save();
        const int now = ToInt(Time::UnixNow());
        Times times;
        Collect(ReadSave(), "save", now, times);
        Collect(Json::Parse(platform::files::Read(DataFile("preferences.json")).value()), "preferences", now, times);
        Collect(PlayerOnServer().State(), "server", now, times);
        std::erase_if(times, [](const auto& time) { return time.first.starts_with("server/dynamicData/sales"); });
        return times;
    }

    /// Quits, sets the clock and starts again. The device is not switched off in between, if it has a boot clock.
    void MoveClock(double seconds) {
        platform::BootClock boot = platform::BootClock::Current();
        boot.bootTime += seconds;
        QuitFor(seconds + 5);
        Start();
        platform::BootClock::Current() = boot;
        player->Ready();
        player->Wait(5);
    }

    /// The park goes on as it stood: nothing has run out or begun anew, nothing is due later, and nothing was earned.
    void ExpectToGoOnAfterMoving(double seconds) {
        constexpr int SecondsOfPlay = 60;
        const Times before = KeptTimes();
        const double money = Money();
        MoveClock(seconds);
        const Times after = KeptTimes();
        for (const auto& [place, time] : before) {
            ASSERT_TRUE(after.contains(place)) << place;
            EXPECT_NEAR(after.at(place), time, SecondsOfPlay) << place;
        }
        EXPECT_EQ(ReadSave()["rotatingEventSaveModel"]["currentEventID"],
                  PlayerOnServer().DynamicData()["rotatingEvent"]["id"]);
        EXPECT_LT(Money(), money + Market().CurrentIslandModel()->TotalProductionPerSecond() * SecondsOfPlay);
    }
};

TEST_F(ClockTest, ComingBackFromAMonthAheadFreezesNothing) {
    LaunchLatePark();
    Relaunch(30 * Day);
    Relaunch(); // The first login there still held what had ended meanwhile.
    UseBoosterAndAd();
    ExpectToGoOnAfterMoving(-30 * Day);
}

TEST_F(ClockTest, MovingTheClockOfARunningDeviceEarnsNothing) {
    LaunchLatePark();
    platform::BootClock::Current() = {.bootId = "morning", .bootTime = Time::UnixNow() - 5000};
    MoveClock(0);
    UseBoosterAndAd();
    ExpectToGoOnAfterMoving(30 * Day);
    ExpectToGoOnAfterMoving(-30 * Day);
}

/// It goes on from the copy that was made at the last start, or without any record of the player.
TEST_F(ClockTest, AServerThatIsLostAfterAMoveTakesItForNoNewOne) {
    LaunchLatePark();
    platform::BootClock::Current() = {.bootId = "morning", .bootTime = Time::UnixNow() - 5000};
    MoveClock(0);
    MoveClock(30 * Day);
    for (const bool hasSpare : {true, false}) {
        const platform::BootClock boot = platform::BootClock::Current();
        QuitFor(5);
        std::filesystem::remove(DataFile("server/players.sqlite"));
        if (!hasSpare) {
            std::filesystem::remove_all(DataFile("server"));
        }
        Start();
        platform::BootClock::Current() = boot;
        player->Ready();
        player->Wait(5);
        EXPECT_THAT(player->Menus(), testing::Not(testing::Contains("WelcomeBackMenu"))) << hasSpare;
    }
}

} // namespace
} // namespace game
