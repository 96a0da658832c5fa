#pragma once

#include "game/Game.h"

namespace game::services {

/// A local notification that is yet to be shown.
struct PendingNotification {
    std::string title;
    std::string subTitle;
    std::string tickerText;
    std::string trackingType;
    double seconds = 0; ///< From now.
    int dictionaryId = -1;
    bool isInDictionary = false;
    std::string imageUrl;
};

/// Says which notifications to schedule when the app loses the focus.
class LocalPushNotificationGenerator : public Component {
public:
    virtual List<PendingNotification> GenerateNotifications() = 0;
};

} // namespace game::services
