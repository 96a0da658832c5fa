#pragma once

#include "game/base/services/notifications/IGameNotificationsPlatform.h"

namespace platform {
struct LocalNotification;
}

namespace game {

/// A notification of Android, which has channels and shows no subtitle.
class AndroidGameNotification : public IGameNotification {
public:
    AndroidGameNotification() = default;
    explicit AndroidGameNotification(const platform::LocalNotification& delivered);

    bool Scheduled() const override { return _isScheduled; }
    void OnScheduled(int id);
    platform::LocalNotification ToLocalNotification() const;

    std::string DeliveredChannel;

private:
    bool _isScheduled = false;
};

/// Adapts Android's notification centre.
class AndroidNotificationsPlatform : public IGameNotificationsPlatform, public IDisposable {
public:
    /// Registers the channels, of which the first is the default, and begins to listen.
    void Open(const List<GameNotificationChannel>& channels);
    void Dispose() override;

    Ref<IGameNotification> CreateNotification() override;
    void ScheduleNotification(const Ref<IGameNotification>& gameNotification) override;
    void CancelNotification(int id) override;
    void DismissNotification(int id) override;
    void CancelAllScheduledNotifications() override;
    void DismissAllDisplayedNotifications() override;
    Ref<IGameNotification> GetLastNotification() override;
    void OnForeground() override {}
    void OnBackground() override {}

private:
    void OnReceived(const platform::LocalNotification& notification);

    std::string _defaultChannelId;
};

} // namespace game
