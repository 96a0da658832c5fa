#pragma once

#include "game/base/services/notifications/LocalPushNotificationGenerator.h"

namespace game {

class GameSettings;
class MarketSystem;
class ServerTimeController;

/// The reminders that the park asks for when the app goes to the background. It reads its timers anew each time.
class MarketLocalNotificationGenerator : public LocalPushNotificationGenerator {
public:
    static constexpr int SECONDS_IN_A_HOUR = 3600;
    static constexpr int SECONDS_IN_A_DAY = 86400;

    static void Describe(Type<MarketLocalNotificationGenerator>& type);

    /// Empty until the park has loaded.
    List<PendingNotification> GenerateNotifications() override;

private:
    using Notifications = List<PendingNotification>;

    void AddVideoPowerUps(Notifications& notifications) const;
    void AddIslands(Notifications& notifications, const MarketSystem& market) const;
    void AddRotatingEvent(Notifications& notifications) const;
    void AddSeasonPasses(Notifications& notifications) const;
    void AddManagerBox(Notifications& notifications) const;

    /// Adds nothing for a moment that does not lie ahead, nor one that quiet hours would put off until it is pointless.
    /// The key names the texts, and by default the tracking type.
    void Remind(Notifications& notifications, const std::string& key, double seconds,
                const std::string& trackingType = {}, std::optional<double> pointlessAfter = {}) const;

    Inject<Container> _container;
    Inject<GameSettings> _gameSettings;
    Inject<ServerTimeController> _serverTime;
};

} // namespace game
