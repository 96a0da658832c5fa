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
    const int id = notification.id ? *notification.id : ++_lastMadeUpId;
    if (isFailing) {
        KitLog::Write("notifications.Refused", {id});
        return id;
    }
    notification.id = id;
    KitLog::Write("notifications.Send", {id, notification.fireTime.value_or(DateTime::Now()).ToString(),
                                         notification.title, notification.text});
    CancelScheduled(id);
    _scheduled.Add(std::move(notification));
    return id;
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
}

void NotificationCenter::DismissAllDisplayed() {
    KitLog::Write("notifications.DismissAllDisplayed");
}

} // namespace platform
