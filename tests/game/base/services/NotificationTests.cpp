/*
 * Exercises local notifications from the queue in the game to the centre that displays them.
 * Entries wait in the manager while the game has focus, go to the notification centre with badge
 * numbers when focus is lost, and are taken back when it returns. Marked entries survive that
 * round trip through a binary file, whose layout is pinned here. The last tests cover which due
 * notification is displayed and how delivery at night is moved.
 */
#include "game/base/services/notifications/AndroidNotificationsPlatform.h"
#include "game/base/services/notifications/DefaultSerializer.h"
#include "game/base/services/notifications/GameNotificationsManager.h"
#include "game/base/services/notifications/LocalPushNotificationGenerator.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "platform/kits/NotificationCenter.h"

#include <gmock/gmock.h>

namespace game {
namespace {

using platform::NotificationCenter;
using testing::ElementsAre;

class NotificationQueue : public testing::Test {
protected:
    void SetUp() override { manager->Initialize({{.Id = "DEFAULT"}}); }

    // Returns the queue entry rather than the notification, so that a test can still mark it or
    // change its contents before focus is lost.
    Ref<QueuedNotification> Queue(const std::string& title, double seconds) {
        const Ref<IGameNotification> notification = manager->CreateNotification();
        notification->Title = title;
        notification->DeliveryTime = DateTime::Now().AddSeconds(seconds);
        return manager->ScheduleNotification(notification);
    }

    // Reads the badge number without a check, so everything scheduled must have one.
    static List<std::string> Scheduled() {
        return NotificationCenter::Default().Scheduled().Select(
            [](const auto& scheduled) { return fmt::format("{} {}", scheduled.title, *scheduled.number); });
    }

    const std::filesystem::path file = platform::Device::DataFolder() / "notifications.bin";
    Ref<GameNotificationsManager> manager =
        New<GameNotificationsManager>(GameNotificationsManager::QueueClearAndReschedule);
};

TEST_F(NotificationQueue, LeavingHandsOverWhatIsNotDueAtOnceWithBadgesInOrder) {
    Queue("late", 60);
    Queue("too soon", 1);
    Queue("early", 3);
    EXPECT_TRUE(Scheduled().IsEmpty());

    manager->OnFocusChanged(false);
    // The list keeps the order of queueing while badges follow delivery time: 3 seconds gets 1 and
    // 60 seconds gets 2. The entry due in 1 second is left out.
    EXPECT_THAT(Scheduled(), ElementsAre("late 2", "early 1"));

    manager->OnFocusChanged(true);
    EXPECT_TRUE(Scheduled().IsEmpty());
    EXPECT_TRUE(manager->PendingNotifications.IsEmpty());
}

TEST_F(NotificationQueue, OnlyMarkedEntriesComeBackFromTheFileUntilTheyExpire) {
    const std::string longTitle(200, 'x');
    Queue(longTitle, 60)->Reschedule = true;
    Queue("unmarked", 60);
    manager->OnFocusChanged(false);
    manager->OnFocusChanged(true);
    ASSERT_EQ(manager->PendingNotifications.Count(), 1);
    EXPECT_EQ(manager->PendingNotifications[0]->Notification->Title, longTitle);

    // One second past the delivery time of 60, the next tick drops the entry.
    Engine::Current().SkipTime(61);
    manager->Tick();
    EXPECT_TRUE(manager->PendingNotifications.IsEmpty());
}

TEST_F(NotificationQueue, TheFileKeepsItsLayoutAndADamagedOneIsIgnored) {
    const Ref<QueuedNotification> entry = Queue("Hi", 0);
    entry->Notification->Id = 7;
    // A fixed time instead of one relative to now keeps the expected bytes the same on every run.
    entry->Notification->DeliveryTime = DateTime::MinValue().AddSeconds(1);
    manager->Serializer->Serialize({entry});

    using namespace std::string_literals;
    // The s suffix is essential: the text contains zero bytes, and a plain literal would end at
    // the first of them.
    const std::string bytes = "\1\1\0\0\0\1\7\0\0\0\2Hi\0\0\0\0\0\x80\x96\x98\0\0\0\0\0"s;
    EXPECT_EQ(platform::files::Read(file), bytes);

    // With its last byte missing the record is incomplete, and the result must be an empty list,
    // not a partial entry or an error.
    platform::files::WriteAtomically(file, bytes.substr(0, bytes.size() - 1));
    EXPECT_TRUE(manager->Serializer->Deserialize(*manager->Platform).IsEmpty());
}

TEST(NotificationCenter, ShowsOneAtATimeTheNewestThatIsStillTrue) {
    NotificationCenter& center = NotificationCenter::Default();
    const auto shownAfter = [&](double seconds) {
        Engine::Current().SkipTime(seconds);
        EXPECT_FALSE(center.ShowDue());
        return center.Displayed() ? center.Displayed()->title : "";
    };
    const DateTime now = DateTime::Now();
    center.Send({.title = "the event has ended", .fireTime = now.AddHours(9)});
    center.Send({.title = "the event ends soon", .fireTime = now.AddHours(4), .endTime = now.AddHours(5)});
    center.Send({.title = "quests", .fireTime = now.AddHours(3), .endTime = now.AddHours(8)});
    center.Send({.title = "the park waits", .fireTime = now.AddHours(2)});
    EXPECT_EQ(shownAfter(3600), "");
    // Seven hours in, three are due. The one from hour 4 ended at hour 5, so the one from hour 3,
    // valid until hour 8, wins over the one from hour 2. The losers are discarded: only the one
    // for hour 9 stays scheduled, and hour 8 shows nothing.
    EXPECT_EQ(shownAfter(6 * 3600), "quests");
    EXPECT_EQ(center.Scheduled().Count(), 1);
    EXPECT_EQ(shownAfter(3600), "");
    EXPECT_EQ(shownAfter(3600), "the event has ended");

    center.DismissAllDisplayed();
    EXPECT_EQ(shownAfter(3600), "");
}

TEST(PendingNotification, OneThatIsDueAtNightWaitsForTheMorning) {
    // A time at night moves to the hour of eight and keeps its minutes, so 3:40 becomes 8:40.
    // After 23:00 the date moves on too, while 22:59 is left alone.
    const std::pair<DateTime, DateTime> cases[] = {
        {{2025, 5, 1, 3, 40}, {2025, 5, 1, 8, 40}},
        {{2025, 5, 1, 7, 0}, {2025, 5, 1, 8, 0}},
        {{2025, 5, 1, 22, 59}, {2025, 5, 1, 22, 59}},
        {{2025, 5, 1, 23, 15}, {2025, 5, 2, 8, 15}},
    };
    for (const auto& [due, shown] : cases) {
        EXPECT_EQ(PendingNotification("", "", "", "", due).date.ToString(), shown.ToString());
    }
}

} // namespace
} // namespace game
