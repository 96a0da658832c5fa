#pragma once

#include "game/base/services/notifications/IGameNotificationsPlatform.h"

namespace game {

/// Queues notifications while the app is in front, and hands them to the platform when it leaves.
/// Every operation but `Destroy`, `OnFocusChanged` and `Tick` throws before `Initialize`.
class GameNotificationsManager : public virtual Object {
public:
    enum OperatingMode : unsigned {
        NoQueue = 0,
        Queue = 1,                   ///< Hold notifications back until the app leaves.
        ClearOnForegrounding = 2,    ///< Cancel them all when it returns.
        RescheduleAfterClearing = 4, ///< Then queue again those that are marked for it.
        QueueAndClear = Queue | ClearOnForegrounding,
        QueueClearAndReschedule = QueueAndClear | RescheduleAfterClearing,
    };

    explicit GameNotificationsManager(OperatingMode mode, bool autoBadging = true)
        : _mode(mode), _autoBadging(autoBadging) {}

    /// The first channel is the default one.
    void Initialize(const List<GameNotificationChannel>& channels);
    bool Initialized() const { return bool(Platform); }
    void Destroy();

    Ref<IGameNotification> CreateNotification();

    /// Nothing for an absent notification.
    Ref<QueuedNotification> ScheduleNotification(const Ref<IGameNotification>& notification);
    void CancelAllNotifications();
    void DismissAllNotifications();

    /// The one whose tap opened the app, if any. It is told once.
    Ref<IGameNotification> GetLastNotification();

    void OnFocusChanged(bool hasFocus);

    /// Drops the entries whose time has passed.
    void Tick();

    Ref<IGameNotificationsPlatform> Platform;
    Ref<IPendingNotificationsSerializer> Serializer;
    List<Ref<QueuedNotification>> PendingNotifications;
    Event<QueuedNotification&> LocalNotificationDelivered;
    Event<QueuedNotification&> LocalNotificationExpired;

private:
    bool Has(OperatingMode flag) const { return _mode & flag; }
    IGameNotificationsPlatform& RequirePlatform() const;
    int MakeId() const;
    void OnForegrounding();
    void OnBackgrounding();
    void HandOverQueue();
    void NumberBadges();
    bool ShouldSave(const QueuedNotification& entry) const;
    void OnNotificationReceived(IGameNotification& notification);

    OperatingMode _mode;
    bool _autoBadging;
    bool _isInForeground = true;
};

} // namespace game
