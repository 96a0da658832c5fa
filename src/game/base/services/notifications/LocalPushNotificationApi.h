#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

class FirebaseMessagingController;
class GameNotificationsManager;
class IAnalyticsProvider;
class IGameNotification;
class IMessageBusGlobalSubscriber;
class LocalPushNotificationAnalytics;
class LocalPushNotificationGenerator;
class UserModel;

/// Schedules the reminders when the app leaves, cancels them when it returns, and reports a tap on one.
class LocalPushNotificationApi : public Component {
public:
    /// A reminder that is due some days after the player has left, at the same time of day.
    struct PlayNotification {
        static void Describe(Type<PlayNotification>& type);

        int daysWithoutPlaying = 0;
        std::string titleKey;
        std::string tickerKey;
        std::string trackingType;
    };

    /// A reminder for one day, from a full hour on: some days after the player's first session.
    struct WakeUpNotification {
        static void Describe(Type<WakeUpNotification>& type);

        int daysFromRegister = 0;
        int hour = 0;
        std::string titleKey;
        std::string tickerKey;
        std::string trackingType;
    };

    static void Describe(Type<LocalPushNotificationApi>& type);

    /// A subscription ends with its generator.
    void SubscribeNotificationGenerator(LocalPushNotificationGenerator& generator);
    void UnsubscribeNotificationGenerator(LocalPushNotificationGenerator& generator);

    /// Answers its id, or -1 before the start.
    int SendNotification(IGameNotification& notification);

    /// Schedules the reminders or cancels them, unless that is done already.
    void RefreshNotifications(bool send);

protected:
    void OnStart() override;
    void OnAppPause(bool isPaused) override;
    void OnAppFocus(bool hasFocus) override;
    void OnAppQuit() override;
    void OnDestroy() override;

private:
    using Notifications = List<Ref<IGameNotification>>;

    void OnUpdate() override;
    void SubscribeToBus();
    void HookPushMessages();
    void OnTokenReceived(const std::string& token);
    void CheckOpenedFromNotification() const;
    void CancelAllNotifications();
    void SendNotifications();
    void AddPlayReminders(Notifications& notifications) const;
    void AddWakeUpReminders(Notifications& notifications) const;
    void AddGeneratedReminders(Notifications& notifications) const;
    Ref<IGameNotification> CreateReminder(const std::string& titleKey, const std::string& tickerKey,
                                          DateTime due) const;

    std::string iconSmall = "icon_small";
    std::string iconLarge = "icon_large";
    Array<PlayNotification> playNotifications;
    Array<WakeUpNotification> wakeUpNotifications;

    Inject<UserModel> _userModel;
    Inject<IMessageBusGlobalSubscriber> _messageBus;
    Inject<IAnalyticsProvider> _analytics;
    Inject<FirebaseMessagingController> _pushMessages;

    List<Weak<LocalPushNotificationGenerator>> notificacionGenerators;
    Ref<GameNotificationsManager> _manager;
    Ref<LocalPushNotificationAnalytics> _notificationAnalytics;
    bool _isPushHooked = false;
};

} // namespace game
