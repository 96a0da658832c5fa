#pragma once

#include "engine/core/calendar/DateTime.h"
#include "game/Game.h"

namespace game {

class LocalPushNotificationApi;

/// A local notification that is yet to be shown. One that would be due at night is put off until the morning.
struct PendingNotification {
    PendingNotification(std::string title, std::string subTitle, std::string tickerText, std::string trackingType,
                        double delaySeconds, int dictionaryId = -1, bool isInDictionary = false,
                        std::string imageUrl = {});
    PendingNotification(std::string title, std::string subTitle, std::string tickerText, std::string trackingType,
                        DateTime date, int dictionaryId = -1, bool isInDictionary = false, std::string imageUrl = {});

    std::string ToString() const;

    std::string title;
    std::string subTitle;
    std::string tickerText;
    std::string trackingType;        ///< The name under which a tap on it is reported.
    DateTime date;                   ///< In local time.
    std::optional<DateTime> endDate; ///< What it says is no longer true then.
    int dictionaryId;
    bool isInDictionary;
    std::string imageUrl;
};

/// All that a notification can be given.
struct NotificationArgs {
    std::string Title;
    std::string SubTitle;
    std::string TickerText;
    std::string TrackingType;
    DateTime Date;
    int BadgeNumber = 0;
    std::array<uint8_t, 4> NotificationColor{};
};

/// Says which notifications to schedule when the app loses the focus. It subscribes itself when it is injected.
class LocalPushNotificationGenerator : public Component {
public:
    static void Describe(Type<LocalPushNotificationGenerator>& type);

    void OnInject() override;
    virtual List<PendingNotification> GenerateNotifications() = 0;

protected:
    Inject<LocalPushNotificationApi> LocalPushSystem;
};

} // namespace game
