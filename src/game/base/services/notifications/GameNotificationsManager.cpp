/*
 * Keeps the list of pending notifications and moves them between the app, the platform and a file
 * as the focus changes. In Queue mode, a dated notification waits in the list until the app
 * leaves. HandOverQueue then passes it to the platform, and the entries that ShouldSave accepts
 * are written out. On return the list is rebuilt from the file, and the mode's flags decide
 * whether the platform's notifications are cancelled and queued again. Meanwhile, Tick and
 * OnNotificationReceived take out entries that are past or delivered.
 */
#include "game/base/services/notifications/GameNotificationsManager.h"

#include "game/base/services/notifications/AndroidNotificationsPlatform.h"
#include "game/base/services/notifications/DefaultSerializer.h"
#include "platform/device/Device.h"

namespace game {

namespace {

using Entry = Ref<QueuedNotification>;

/// What is due sooner than this after the app has left would only startle the player.
constexpr double MinimumNotificationSeconds = 2;
constexpr const char* FileName = "notifications.bin";

bool IsDueBefore(const IGameNotification& notification, DateTime time) {
    return notification.DeliveryTime && *notification.DeliveryTime < time;
}

} // namespace

void GameNotificationsManager::Initialize(const List<GameNotificationChannel>& channels) {
    if (Initialized()) {
        throw Error("NotificationsManager already initialized.");
    }
    const auto android = New<AndroidNotificationsPlatform>();
    android->Open(channels);
    Platform = android;
    Platform->NotificationReceived.Add({this, &GameNotificationsManager::OnNotificationReceived});
    // A serializer that was set before Initialize is kept. One has to exist by now, because
    // OnForegrounding reads from it at once.
    if (!Serializer) {
        Serializer = New<DefaultSerializer>(platform::Device::DataFolder() / FileName);
    }
    OnForegrounding();
}

void GameNotificationsManager::Destroy() {
    if (!Platform) {
        return;
    }
    Platform->NotificationReceived.RemoveAllOf(this);
    if (const Ref<IDisposable> disposable = Platform.As<IDisposable>()) {
        disposable->Dispose();
    }
}

IGameNotificationsPlatform& GameNotificationsManager::RequirePlatform() const {
    if (!Initialized()) {
        throw Error("Must call Initialize() first.");
    }
    return *Platform;
}

Ref<IGameNotification> GameNotificationsManager::CreateNotification() {
    return RequirePlatform().CreateNotification();
}

Entry GameNotificationsManager::ScheduleNotification(const Ref<IGameNotification>& notification) {
    IGameNotificationsPlatform& platform = RequirePlatform();
    if (!notification) {
        return nullptr;
    }
    // Without Queue, or without a delivery time, there is nothing to wait for, so the platform
    // gets it now. A queued one receives its id here, which lets the caller know it long before
    // the handover.
    if (!Has(Queue) || !notification->DeliveryTime) {
        platform.ScheduleNotification(notification);
    } else if (!notification->Id) {
        notification->Id = MakeId();
    }
    return PendingNotifications.Add(New<QueuedNotification>(notification));
}

int GameNotificationsManager::MakeId() const {
    // The place in the queue tells apart those that are made in the same instant.
    const std::string seed =
        fmt::format("{}{}", DateTime::Now().ToString("yyyyMMddHHmmssfff"), PendingNotifications.Count());
    // The remainder lies between 0 and 2147483646, so the cast cannot produce a negative id.
    return static_cast<int>(std::hash<std::string>()(seed) % std::numeric_limits<int>::max());
}

void GameNotificationsManager::CancelAllNotifications() {
    RequirePlatform().CancelAllScheduledNotifications();
    PendingNotifications.Clear();
}

void GameNotificationsManager::DismissAllNotifications() {
    RequirePlatform().DismissAllDisplayedNotifications();
}

Ref<IGameNotification> GameNotificationsManager::GetLastNotification() {
    return RequirePlatform().GetLastNotification();
}

void GameNotificationsManager::OnFocusChanged(bool hasFocus) {
    if (!Initialized()) {
        return;
    }
    _isInForeground = hasFocus;
    if (hasFocus) {
        OnForegrounding();
    } else {
        OnBackgrounding();
    }
}

void GameNotificationsManager::OnForegrounding() {
    PendingNotifications.Clear();
    Platform->OnForeground();
    const DateTime now = DateTime::Now();
    // For a return at 10:05, an entry due at 10:00 is left out and one due at 10:10 is kept.
    const auto saved =
        Serializer->Deserialize(*Platform).Where([now](const auto& kept) { return kept->DeliveryTime > now; });

    // This has to precede the loop: without Queue, ScheduleNotification hands over immediately,
    // and a later cancel would remove those notifications too.
    if (Has(ClearOnForegrounding)) {
        Platform->CancelAllScheduledNotifications();
    }
    for (const Ref<IGameNotification>& notification : saved) {
        if (!Has(ClearOnForegrounding)) {
            PendingNotifications.Add(New<QueuedNotification>(notification));
        } else if (Has(RescheduleAfterClearing)) {
            // The mark is set again because the entry is new, and ShouldSave would otherwise leave
            // it out the next time the app goes.
            ScheduleNotification(notification)->Reschedule = true;
        }
    }
}

void GameNotificationsManager::OnBackgrounding() {
    Platform->OnBackground();
    // The handover comes before saving, since ShouldSave accepts only what the platform has been
    // handed.
    if (Has(Queue)) {
        HandOverQueue();
    }
    Serializer->Serialize(PendingNotifications.Where([this](const Entry& entry) { return ShouldSave(*entry); }));
}

void GameNotificationsManager::HandOverQueue() {
    const DateTime earliest = DateTime::Now().AddSeconds(MinimumNotificationSeconds);
    // At 12:00:00 an entry due at 12:00:01 is dropped, while one due at 12:00:02 stays.
    PendingNotifications.RemoveAll([earliest](const Entry& entry) {
        return !entry->Notification->Scheduled() && IsDueBefore(*entry->Notification, earliest);
    });

    // A single entry with a badge number of its own turns automatic numbering off for this
    // handover.
    const bool numbersBadges =
        _autoBadging && PendingNotifications.All([](const Entry& entry) { return !entry->Notification->BadgeNumber; });
    if (numbersBadges) {
        NumberBadges();
    }
    for (int index = PendingNotifications.Count() - 1; index >= 0; --index) {
        const Ref<IGameNotification> notification = PendingNotifications[index]->Notification;
        if (!notification->Scheduled()) {
            Platform->ScheduleNotification(notification);
        }
        if (numbersBadges) {
            // The platform has its number by now. If it stayed, the next handover would take it
            // for one chosen by the caller and stop numbering.
            notification->BadgeNumber.reset();
        }
    }
}

void GameNotificationsManager::NumberBadges() {
    // Sorting reorders the queue itself. Entries due at 9:00, 13:00 and 18:00 then get the badges
    // 1, 2 and 3, so the badge grows as they appear.
    PendingNotifications.SortBy([](const Entry& entry) { return entry->Notification->DeliveryTime; });
    int badge = 0;
    for (const Entry& entry : PendingNotifications) {
        if (entry->Notification->DeliveryTime && !entry->Notification->Scheduled()) {
            entry->Notification->BadgeNumber = ++badge;
        }
    }
}

bool GameNotificationsManager::ShouldSave(const QueuedNotification& entry) const {
    if (!entry.Notification->Scheduled()) {
        return false;
    }
    // With ClearOnForegrounding, an entry is worth saving only if it will be queued again, which
    // takes the mode's flag, its own mark and a time.
    return !Has(ClearOnForegrounding) ||
           (Has(RescheduleAfterClearing) && entry.Reschedule && entry.Notification->DeliveryTime);
}

void GameNotificationsManager::Tick() {
    if (!Has(Queue)) {
        return;
    }
    // Going backwards keeps the remaining indices valid after TakeAt. The index is checked again
    // because a listener may have shortened the list, for instance by cancelling everything.
    for (int index = PendingNotifications.Count() - 1; index >= 0; --index) {
        if (PendingNotifications.HasIndex(index) &&
            IsDueBefore(*PendingNotifications[index]->Notification, DateTime::Now())) {
            LocalNotificationExpired.Invoke(*PendingNotifications.TakeAt(index));
        }
    }
}

void GameNotificationsManager::OnNotificationReceived(IGameNotification& notification) {
    const int index =
        PendingNotifications.FindIndex([&](const Entry& entry) { return entry->Notification->Id == notification.Id; });
    if (_isInForeground && index >= 0) {
        // Taking the entry out also keeps Tick from reporting it as expired afterwards.
        LocalNotificationDelivered.Invoke(*PendingNotifications.TakeAt(index));
    }
}

} // namespace game
