#pragma once

#include "game/base/services/notifications/LocalPushNotificationGenerator.h"

namespace game {

/// Adds the page of the user's resources to the developers' overlay.
class GameEditorRegister : public Component {
protected:
    void OnStart() override;
};

/// Two notifications a few seconds apart, for trying them out on a device.
class TestNotificationGenerator : public LocalPushNotificationGenerator {
public:
    List<PendingNotification> GenerateNotifications() override;
};

} // namespace game
