/*
 * Carries notifications between the game's own form and Android's notification centre. Open
 * registers the channels, remembers the default one and starts listening. An outgoing notification
 * passes through ToLocalNotification, and the id that the centre returns is written back to it. In
 * the other direction, an arriving or tapped notification is wrapped in a new
 * AndroidGameNotification and given to the listeners or the caller.
 */
#include "game/base/services/notifications/AndroidNotificationsPlatform.h"

#include "platform/kits/NotificationCenter.h"

namespace game {

using platform::LocalNotification;
using platform::NotificationCenter;

// What the centre hands back was sent earlier, so it counts as scheduled from the start. Subtitle
// stays empty because nothing is copied into it.
AndroidGameNotification::AndroidGameNotification(const LocalNotification& delivered)
    : DeliveredChannel(delivered.channelId), _isScheduled(true) {
    Id = delivered.id;
    Title = delivered.title;
    Body = delivered.text;
    Data = delivered.intentData;
    Group = delivered.group;
    BadgeNumber = delivered.number;
    ShouldAutoCancel = delivered.shouldAutoCancel;
    DeliveryTime = delivered.fireTime;
    EndTime = delivered.endTime;
    SmallIcon = delivered.smallIcon;
    LargeIcon = delivered.largeIcon;
}

void AndroidGameNotification::OnScheduled(int id) {
    Id = id;
    _isScheduled = true;
}

LocalNotification AndroidGameNotification::ToLocalNotification() const {
    // Designated initialisers must follow the order in which LocalNotification declares its
    // members, so a new field has to be inserted at its matching place.
    return {.id = Id,
            .channelId = DeliveredChannel,
            .title = Title,
            .text = Body,
            .group = Group,
            .intentData = Data,
            .smallIcon = SmallIcon,
            .largeIcon = LargeIcon,
            .number = BadgeNumber,
            .shouldAutoCancel = ShouldAutoCancel,
            .fireTime = DeliveryTime,
            .endTime = EndTime};
}

void AndroidNotificationsPlatform::Open(const List<GameNotificationChannel>& channels) {
    for (const GameNotificationChannel& channel : channels) {
        // Style and Privacy travel as bare numbers: Popup becomes 4 and Secret becomes -1. They
        // are Android's own importance and visibility constants, so the enum values must not be
        // renumbered.
        NotificationCenter::Default().RegisterChannel({.id = channel.Id,
                                                       .name = channel.Name,
                                                       .description = channel.Description,
                                                       .importance = static_cast<int>(channel.Style),
                                                       .showsBadge = channel.ShowsBadge,
                                                       .showsLights = channel.ShowLights,
                                                       .vibrates = channel.Vibrates,
                                                       .bypassesDoNotDisturb = channel.HighPriority,
                                                       .lockScreenVisibility = static_cast<int>(channel.Privacy),
                                                       .vibrationPattern = channel.VibrationPattern});
    }
    _defaultChannelId = channels.IsEmpty() ? "" : channels.First().Id;
    NotificationCenter::Default().received.Add({this, &AndroidNotificationsPlatform::OnReceived});
}

void AndroidNotificationsPlatform::Dispose() {
    NotificationCenter::Default().received.RemoveAllOf(this);
}

Ref<IGameNotification> AndroidNotificationsPlatform::CreateNotification() {
    const auto notification = New<AndroidGameNotification>();
    notification->DeliveredChannel = _defaultChannelId;
    return notification;
}

void AndroidNotificationsPlatform::ScheduleNotification(const Ref<IGameNotification>& gameNotification) {
    if (!gameNotification) {
        throw Error("The argument \"gameNotification\" is absent");
    }
    AndroidGameNotification& notification = *gameNotification.Cast<AndroidGameNotification>();
    // CreateNotification has normally filled in the channel already. This covers a notification
    // that was built in another way or had its channel emptied.
    if (notification.DeliveredChannel.empty()) {
        notification.DeliveredChannel = _defaultChannelId;
    }
    // The centre is given a copy of the values, so later changes to the notification do not reach
    // it. The returned id is what CancelNotification and DismissNotification need.
    notification.OnScheduled(NotificationCenter::Default().Send(notification.ToLocalNotification()));
}

void AndroidNotificationsPlatform::CancelNotification(int id) {
    NotificationCenter::Default().CancelScheduled(id);
}

void AndroidNotificationsPlatform::DismissNotification(int id) {
    NotificationCenter::Default().DismissDisplayed(id);
}

void AndroidNotificationsPlatform::CancelAllScheduledNotifications() {
    NotificationCenter::Default().CancelAllScheduled();
}

void AndroidNotificationsPlatform::DismissAllDisplayedNotifications() {
    NotificationCenter::Default().DismissAllDisplayed();
}

Ref<IGameNotification> AndroidNotificationsPlatform::GetLastNotification() {
    // The exchange empties lastOpened, so a second call returns null until another tap has filled
    // it.
    const std::optional<LocalNotification> opened = std::exchange(NotificationCenter::Default().lastOpened, {});
    return opened ? New<AndroidGameNotification>(*opened) : nullptr;
}

void AndroidNotificationsPlatform::OnReceived(const LocalNotification& notification) {
    // The wrapper is a new object, not the one that was scheduled, so listeners have to match it
    // by Id.
    NotificationReceived.Invoke(*New<AndroidGameNotification>(notification));
}

} // namespace game
