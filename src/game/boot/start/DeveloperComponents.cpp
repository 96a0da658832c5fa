#include "game/boot/start/DeveloperComponents.h"

#include "game/base/frameworks/overlay/GameEditor.h"

namespace game {

REGISTER(GameEditorRegister);

void GameEditorRegister::OnStart() {
    GameEditor::RegisterMenu(ResourcesDebugMenu::Instance());
}

REGISTER(TestNotificationGenerator);

List<PendingNotification> TestNotificationGenerator::GenerateNotifications() {
    constexpr int NotificationCount = 2;
    constexpr double SecondsApart = 5;
    List<PendingNotification> notifications;
    for (int index = 0; index < NotificationCount; ++index) {
        const std::string number = std::to_string(index);
        notifications.Add({"TITLE_" + number, "SUBTITLE_" + number, "DESCRIPTION_" + number, "TEST_" + number,
                           (index + 1) * SecondsApart, -1, false, ""});
    }
    return notifications;
}

} // namespace game
