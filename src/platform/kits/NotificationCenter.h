#pragma once

#include "engine/core/Callback.h"
#include "engine/core/List.h"
#include "engine/core/calendar/DateTime.h"
#include "platform/kits/DesktopNotice.h"

namespace platform {

/// A kind of notifications, which the player can switch off as a whole.
struct NotificationChannel {
    std::string id;
    std::string name;
    std::string description;
    int importance = 0;
    bool showsBadge = false;
    bool showsLights = false;
    bool vibrates = false;
    bool bypassesDoNotDisturb = false;
    int lockScreenVisibility = 0;
    engine::List<int> vibrationPattern;
};

/// One notification, as the phone takes it.
struct LocalNotification {
    std::optional<int> id;
    std::string channelId;
    std::string title;
    std::string text;
    std::string group;
    std::string intentData; ///< Comes back when a tap on the notification opens the app.
    std::string smallIcon;
    std::string largeIcon;
    std::optional<int> number;
    bool shouldAutoCancel = false;
    std::optional<engine::DateTime> fireTime; ///< In local time.
    std::optional<engine::DateTime> endTime;  ///< What it says is no longer true then.
};

/// The phone's local notifications. The desktop form keeps what is scheduled, writes to the `KitLog`, and shows one
/// notice at a time while the game is minimised. On a stepped clock the desktop sees none of it.
class NotificationCenter {
public:
    static NotificationCenter& Default();

    void RegisterChannel(const NotificationChannel& channel);

    /// Answers its id, which is made up when it has none. It replaces a scheduled one of the same id.
    int Send(LocalNotification notification);
    const engine::List<LocalNotification>& Scheduled() const { return _scheduled; }

    /// The minimised game asks for this every second: the newest of those that have become due and are still true takes
    /// the place of the one before. True once the player has clicked it, which is to bring the game back.
    bool ShowDue();
    const std::optional<LocalNotification>& Displayed() const { return _displayed; }

    void CancelScheduled(int id);
    void CancelAllScheduled();
    void DismissDisplayed(int id);
    void DismissAllDisplayed();

    /// Raised for one that arrives while the app runs.
    engine::Event<const LocalNotification&> received;

    /// The one whose tap opened the app.
    std::optional<LocalNotification> lastOpened;

    /// As when the player has forbidden notifications: `Send` still answers an id, but schedules nothing.
    bool isFailing = false;

private:
    void Show(const LocalNotification& notification);
    void Hide();

    engine::List<LocalNotification> _scheduled;
    std::optional<LocalNotification> _displayed;
    std::unique_ptr<DesktopNotice> _notice;
    int _lastMadeUpId = 0;
};

} // namespace platform
