#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

/// A local notification, on any platform.
class IGameNotification : public virtual Object {
public:
    /// The platform has been handed it.
    virtual bool Scheduled() const = 0;

    std::optional<int> Id;
    std::string Title;
    std::string Body;
    std::string Subtitle; ///< Not every platform shows one.
    std::string Data;     ///< Comes back when a tap on it opens the app.
    std::string Group;
    std::optional<int> BadgeNumber;
    bool ShouldAutoCancel = false;
    std::optional<DateTime> DeliveryTime; ///< In local time.
    std::optional<DateTime> EndTime;      ///< What it says is no longer true then.
    std::string SmallIcon;
    std::string LargeIcon;
};

/// A kind of notifications, and how loudly it asks for attention.
struct GameNotificationChannel {
    enum class NotificationStyle { None = 0, NoSound = 2, Default = 3, Popup = 4 };
    enum class PrivacyMode { Secret = -1, Private, Public };

    std::string Id;
    std::string Name;
    std::string Description;
    bool ShowsBadge = true;
    bool ShowLights = false;
    bool Vibrates = true;
    bool HighPriority = false;
    NotificationStyle Style = NotificationStyle::Popup;
    PrivacyMode Privacy = PrivacyMode::Public;
    List<int> VibrationPattern;
};

/// One platform's notification centre.
class IGameNotificationsPlatform : public virtual Object {
public:
    virtual Ref<IGameNotification> CreateNotification() = 0;
    virtual void ScheduleNotification(const Ref<IGameNotification>& gameNotification) = 0;
    virtual void CancelNotification(int id) = 0;
    virtual void DismissNotification(int id) = 0;
    virtual void CancelAllScheduledNotifications() = 0;
    virtual void DismissAllDisplayedNotifications() = 0;

    /// The one whose tap opened the app, if any. It is told once.
    virtual Ref<IGameNotification> GetLastNotification() = 0;
    virtual void OnForeground() = 0;
    virtual void OnBackground() = 0;

    /// Raised for one that arrives while the app runs.
    Event<IGameNotification&> NotificationReceived;
};

/// An entry of the manager's queue.
class QueuedNotification : public virtual Object {
public:
    explicit QueuedNotification(Ref<IGameNotification> notification) : Notification(std::move(notification)) {
        if (!Notification) {
            throw Error("The argument \"notification\" is absent");
        }
    }

    const Ref<IGameNotification> Notification;
    bool Reschedule = false; ///< It is scheduled again after the app's return has cleared it.
};

/// Keeps notifications from one run to the next.
class IPendingNotificationsSerializer : public virtual Object {
public:
    virtual void Serialize(const List<Ref<QueuedNotification>>& notifications) = 0;

    /// Empty when none were kept, or they cannot be read.
    virtual List<Ref<IGameNotification>> Deserialize(IGameNotificationsPlatform& platform) = 0;
};

} // namespace game
