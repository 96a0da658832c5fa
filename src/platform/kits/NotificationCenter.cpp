/*
 * Holds local notifications until they are due and shows one at a time. `Send` puts them in
 * `_scheduled`, and nothing appears until `ShowDue` is called, so it has to be called regularly.
 * It moves the latest due one to `_displayed`, with a `DesktopNotice` beside it, and reports
 * clicks on that notice.
 */
#include "platform/kits/NotificationCenter.h"

#include "engine/core/Engine.h"
#include "platform/kits/KitLog.h"

namespace platform {

using namespace engine;

NotificationCenter& NotificationCenter::Default() {
    return PerRun<NotificationCenter>();
}

void NotificationCenter::RegisterChannel(const NotificationChannel& channel) {
    KitLog::Write("notifications.RegisterChannel", {channel.id, channel.name, channel.importance});
}

int NotificationCenter::Send(LocalNotification notification) {
    // The caller's own id is used as it is; the counter moves only when there is none.
    const int id = notification.id ? *notification.id : ++_lastMadeUpId;
    // The id is returned here too, so the caller cannot tell a refusal from success.
    if (isFailing) {
        KitLog::Write("notifications.Refused", {id});
        return id;
    }
    notification.id = id;
    KitLog::Write("notifications.Send", {id, notification.fireTime.value_or(DateTime::Now()).ToString(),
                                         notification.title, notification.text});
    // A waiting notification with the same id is replaced, while one already on display stays.
    CancelScheduled(id);
    _scheduled.Add(std::move(notification));
    return id;
}

bool NotificationCenter::ShowDue() {
    // A click ends this call early, so whatever is due waits for the next one.
    if (_notice && _notice->WasClicked()) {
        lastOpened = _displayed;
        return true;
    }
    const DateTime now = DateTime::Now();
    const auto isDue = [now](const LocalNotification& each) { return each.fireTime.value_or(now) <= now; };
    const auto isOver = [now](const LocalNotification& each) { return each.endTime && *each.endTime <= now; };
    // All that are due leave the schedule, but only the latest is shown. With fire times of 10:00
    // and 10:05 and a call at 10:06, the first is dropped unseen. Those past their end time are
    // dropped too, and one without a fire time counts as due now.
    List<LocalNotification> due = _scheduled.Where(isDue);
    _scheduled.RemoveAll(isDue);
    due.RemoveAll(isOver);
    due.SortBy([now](const LocalNotification& each) { return each.fireTime.value_or(now); });
    if (!due.IsEmpty()) {
        Show(due.Last());
    } else if (_displayed && isOver(*_displayed)) {
        Hide();
    }
    return false;
}

void NotificationCenter::Show(const LocalNotification& notification) {
    KitLog::Write("notifications.Show", {*notification.id, notification.title, notification.text});
    _displayed = notification;
    // The old notice is withdrawn before the new one is made; assignment alone would build the new
    // one first. `_displayed` is set even under a stepped clock, where no desktop notice is made.
    _notice.reset();
    if (!Engine::Current().HasSteppedClock()) {
        _notice = std::make_unique<DesktopNotice>(notification.title, notification.text);
    }
}

void NotificationCenter::CancelScheduled(int id) {
    _scheduled.RemoveAll([id](const LocalNotification& scheduled) { return scheduled.id == id; });
}

void NotificationCenter::CancelAllScheduled() {
    KitLog::Write("notifications.CancelAllScheduled");
    _scheduled.Clear();
}

void NotificationCenter::DismissDisplayed(int id) {
    KitLog::Write("notifications.DismissDisplayed", {id});
    if (_displayed && _displayed->id == id) {
        Hide();
    }
}

void NotificationCenter::DismissAllDisplayed() {
    KitLog::Write("notifications.DismissAllDisplayed");
    Hide();
}

// Destroying the notice is what withdraws it from the desktop. Scheduled notifications are not
// touched.
void NotificationCenter::Hide() {
    _notice.reset();
    _displayed.reset();
}

} // namespace platform
