/*
 * Schedules reminders when the player leaves the game and withdraws them when the player returns.
 * Focus, pause and quit events lead to RefreshNotifications, which either cancels everything or
 * collects reminders from three sources: days without playing, days since the first session, and
 * subscribed generators. They are queued in a GameNotificationsManager, whose OnFocusChanged must
 * be called afterwards to pass them to the platform. It also reports taps on notifications to
 * analytics and forwards push tokens once a login or a token request has occurred.
 */
#include "game/base/services/notifications/LocalPushNotificationApi.h"

#include "engine/core/Json.h"
#include "engine/core/locale/Localization.h"
#include "game/base/data/push/FirebaseMessagingController.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/kernel/bus/AppEvents.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/base/services/notifications/GameNotificationsManager.h"
#include "game/base/services/notifications/LocalPushNotificationGenerator.h"
#include "platform/kits/CloudServices.h"

namespace game {

namespace {

constexpr const char* TextTable = "NATIVE";
// Written into a notification's data by AddGeneratedReminders and looked up by
// CheckOpenedFromNotification after a tap. Both sides have to agree on it, even for notifications
// scheduled by an earlier run.
constexpr const char* TrackingTypeKey = "TrackingType";

/// Shared by every instance, so that a scene's reload does not schedule the reminders twice.
struct ReminderState {
    // True from the sending of the reminders until they are withdrawn.
    bool notificationsSent = false;
};

} // namespace

/// Reports which reminders bring players back.
class LocalPushNotificationAnalytics : public virtual Object {
public:
    explicit LocalPushNotificationAnalytics(IAnalyticsProvider& analytics) : _analytics(&analytics) {}

    void ReportClick(const std::string& trackingType) const {
        _analytics->SendEvent(DesignEvent(trackingType, {}, {"NOTIFICATION_CLICK"}));
    }

private:
    Ref<IAnalyticsProvider> _analytics;
};

DESCRIBE(LocalPushNotificationApi::PlayNotification) {
    FIELDS(daysWithoutPlaying, titleKey, tickerKey, trackingType);
}

DESCRIBE(LocalPushNotificationApi::WakeUpNotification) {
    FIELDS(daysFromRegister, hour, titleKey, tickerKey, trackingType);
}

DESCRIBE(LocalPushNotificationApi) {
    FIELDS(iconSmall, iconLarge, playNotifications, wakeUpNotifications);
    INJECT(_userModel, _messageBus, _analytics, _pushMessages);
}

void LocalPushNotificationApi::OnStart() {
    _notificationAnalytics = New<LocalPushNotificationAnalytics>(*_analytics);
    const auto manager = New<GameNotificationsManager>(GameNotificationsManager::QueueClearAndReschedule);
    manager->Initialize({{.Id = "DEFAULT", .Name = "Default Game Channel", .Description = "Generic notifications"}});
    // Assigned only after Initialize has succeeded. If that throws, _manager stays null and the
    // update, focus and quit handlers do nothing.
    _manager = manager;

    CheckOpenedFromNotification();
    SubscribeToBus();
    // Clearing the bus removes the subscriptions, so they are made anew each time it reports that.
    _messageBus->Cleared().Add({this, &LocalPushNotificationApi::SubscribeToBus});
    // Called directly, because in a new run notificationsSent is false and
    // RefreshNotifications(false) would return without doing anything, leaving the last run's
    // reminders in place.
    CancelAllNotifications();
}

void LocalPushNotificationApi::OnUpdate() {
    if (_manager) {
        _manager->Tick();
    }
}

void LocalPushNotificationApi::OnAppFocus(bool hasFocus) {
    if (!_manager) {
        return;
    }
    CheckOpenedFromNotification();
    // On leaving, the reminders must be in the queue before OnFocusChanged hands it over. In the
    // opposite order they would wait there until the next time the app leaves.
    RefreshNotifications(!hasFocus);
    _manager->OnFocusChanged(hasFocus);
}

/// The reminders count from when the game is put away. Its window may have lost the focus long before.
void LocalPushNotificationApi::OnAppPause(bool isPaused) {
    // Resets the flag so that OnAppFocus(false) sends afresh. If the focus was lost at 12:00 and
    // the game is paused at 12:30, a one-day reminder moves from 12:00 to 12:30 tomorrow. Without
    // this call the flag would still be true and the old times would stand.
    if (isPaused) {
        RefreshNotifications(false);
    }
    OnAppFocus(!isPaused);
}

void LocalPushNotificationApi::OnAppQuit() {
    if (_manager) {
        // Does nothing if a loss of focus or a pause has already sent the reminders.
        RefreshNotifications(true);
        _manager->OnFocusChanged(false);
    }
}

void LocalPushNotificationApi::OnDestroy() {
    if (_manager) {
        _manager->Destroy();
    }
    _manager = nullptr;
    _notificationAnalytics = nullptr;
    platform::CloudServices::Default().tokenReceived.RemoveAllOf(this);
}

void LocalPushNotificationApi::SubscribeNotificationGenerator(LocalPushNotificationGenerator& generator) {
    // Generators are held weakly, so one may be gone without having unsubscribed. Such entries are
    // cleared out whenever another is added.
    notificacionGenerators.RemoveAll([](const auto& subscribed) { return !subscribed; });
    notificacionGenerators.Add(&generator);
}

void LocalPushNotificationApi::UnsubscribeNotificationGenerator(LocalPushNotificationGenerator& generator) {
    notificacionGenerators.Remove(Weak<LocalPushNotificationGenerator>(&generator));
}

void LocalPushNotificationApi::SubscribeToBus() {
    _messageBus->SubscribeToGlobalBus<LoginOkEvent>({this, &LocalPushNotificationApi::HookPushMessages});
    _messageBus->SubscribeToGlobalBus<EventRequestToken>({this, &LocalPushNotificationApi::HookPushMessages});
}

void LocalPushNotificationApi::HookPushMessages() {
    // Both bus events lead here and can occur repeatedly. The exchange returns the old value, so
    // the token handler is added on the first call and skipped on later ones.
    if (!std::exchange(_isPushHooked, true)) {
        platform::CloudServices::Default().tokenReceived.Add({this, &LocalPushNotificationApi::OnTokenReceived});
    }
}

void LocalPushNotificationApi::OnTokenReceived(const std::string& token) {
    _pushMessages->OnTokenReceived(token);
}

void LocalPushNotificationApi::CheckOpenedFromNotification() const {
    // The manager tells of an opened notification once, so calling this at the start and on each
    // change of focus does not count a tap twice.
    const Ref<IGameNotification> opened = _manager->GetLastNotification();
    if (!opened || opened->Data.empty()) {
        return;
    }
    Debug::LogFormat("#LocalPush# Clicked en notification {} | {}", opened->Title, opened->Data);
    const Json data = Json::Parse(opened->Data, "a notification's data");
    // Data without a tracking type, or with one that is empty or not a text, is logged above but
    // not reported.
    if (const Json& trackingType = data[TrackingTypeKey]; trackingType.IsText() && !trackingType.AsText().empty()) {
        _notificationAnalytics->ReportClick(trackingType.AsText());
    }
}

void LocalPushNotificationApi::RefreshNotifications(bool send) {
    // The exchange stores the new state and returns the old one; if they are equal there is
    // nothing to do. With the flag at false, a first call with true sends and a second returns
    // here. The manager is tested first, so without one the flag is left alone.
    if (!_manager || std::exchange(PerRun<ReminderState>().notificationsSent, send) == send) {
        return;
    }
    if (send) {
        SendNotifications();
    } else {
        CancelAllNotifications();
    }
}

void LocalPushNotificationApi::CancelAllNotifications() {
    // Withdraws the reminders still to come, both queued and handed over. The next call removes
    // those already on display.
    _manager->CancelAllNotifications();
    _manager->DismissAllNotifications();
}

void LocalPushNotificationApi::SendNotifications() {
    Notifications notifications;
    AddPlayReminders(notifications);
    AddWakeUpReminders(notifications);
    AddGeneratedReminders(notifications);
    for (const Ref<IGameNotification>& notification : notifications) {
        // The icons are set here once for the reminders of all three sources.
        notification->SmallIcon = iconSmall;
        notification->LargeIcon = iconLarge;
        const int id = SendNotification(*notification);
        Debug::LogFormat("#LocalPush# Sending notification with title {} subtitle {}. Assigned ID: {}",
                         notification->Title, notification->Subtitle, id);
    }
}

int LocalPushNotificationApi::SendNotification(IGameNotification& notification) {
    if (!_manager) {
        return -1;
    }
    Debug::LogFormat("#LocalPush# Scheduling notification with title {} to be shown at {}", notification.Title,
                     notification.DeliveryTime.value_or(DateTime::Now()).ToString("HH:mm:ss"));
    _manager->ScheduleNotification(&notification);
    // The manager has filled in the id on this same object, so it can be read only after
    // scheduling. The result is -1 when there is no id or no manager.
    return notification.Id.value_or(-1);
}

void LocalPushNotificationApi::AddPlayReminders(Notifications& notifications) const {
    const DateTime now = DateTime::Now();
    for (const PlayNotification& entry : playNotifications) {
        const int wait = entry.daysWithoutPlaying;
        // A value of 3 means three days from now at the same time of day, or three minutes in a
        // debug build. A value of 0 is due at once and is dropped when the queue is handed over.
        const DateTime due = Debug::IsDebugBuild() ? now.AddMinutes(wait) : now.AddDays(wait);
        notifications.Add(CreateReminder(entry.titleKey, entry.tickerKey, due));
    }
}

void LocalPushNotificationApi::AddWakeUpReminders(Notifications& notifications) const {
    if (_userModel->first_session <= 0) {
        return;
    }
    // The conversion to local time comes before the date is cut off below, so that the day and
    // hour are the player's own. Without a first session there is no day to count from.
    const DateTime firstSession = DateTime::FromUnixSeconds(_userModel->first_session).ToLocalTime();
    for (const WakeUpNotification& entry : wakeUpNotifications) {
        // A first session on 5 May at 22:30, with 2 days and hour 9, gives 7 May at 9:00. The
        // reminder then ends at midnight, as 8 May begins. One whose time has passed is left out.
        const DateTime due = firstSession.AddDays(entry.daysFromRegister).Date().AddHours(entry.hour);
        if (due > DateTime::Now()) {
            notifications.Add(CreateReminder(entry.titleKey, entry.tickerKey, due))->EndTime = due.Date().AddDays(1);
        }
    }
}

void LocalPushNotificationApi::AddGeneratedReminders(Notifications& notifications) const {
    for (const auto& generator :
         notificacionGenerators.Where([](const auto& subscribed) { return bool(subscribed); })) {
        for (const PendingNotification& pending : generator->GenerateNotifications()) {
            IGameNotification& notification = *notifications.Add(_manager->CreateNotification());
            notification.Title = pending.title;
            // The generator's second text goes into Body, since Android shows no subtitle.
            notification.Body = pending.subTitle;
            notification.DeliveryTime = pending.date;
            notification.EndTime = pending.endDate;
            notification.Data = Json::MakeObject({{TrackingTypeKey, pending.trackingType}}).ToString();
        }
    }
}

Ref<IGameNotification> LocalPushNotificationApi::CreateReminder(const std::string& titleKey,
                                                                const std::string& tickerKey, DateTime due) const {
    const Ref<IGameNotification> notification = _manager->CreateNotification();
    // The texts are looked up now, in the current language, because the platform may show them
    // when the game is no longer running.
    notification->Title = Localization::Get(titleKey, TextTable);
    notification->Subtitle = Localization::Get(tickerKey, TextTable);
    notification->DeliveryTime = due;
    return notification;
}

} // namespace game
