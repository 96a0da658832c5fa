#pragma once

#include "game/base/services/notifications/LocalPushNotificationGenerator.h"

namespace game {

/// Adds the pages to the developers' overlay, which must start before it.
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
