/*
 * Supplies two aids for developers that work independently of each other: a component that
 * registers the tool pages with the overlay when it starts, and a generator that builds a fixed
 * list of trial notifications on request.
 */
#include "game/boot/start/DeveloperComponents.h"

#include "game/base/frameworks/overlay/GameEditor.h"
#include "game/features/developer_tools/pages/CoreServerGameEditorMenu.h"
#include "game/features/developer_tools/pages/InAppGameEditorMenu.h"
#include "game/features/developer_tools/pages/PlayerInfoGameEditorMenu.h"
#include "game/features/developer_tools/pages/ResourcesDebugMenu.h"
#include "game/features/developer_tools/pages/TestUIGameEditorMenu.h"

namespace game {

REGISTER(GameEditorRegister);

void GameEditorRegister::OnStart() {
    // The pointer is dereferenced unchecked, so the overlay's instance must exist by now.
    GameEditor& overlay = *GameEditor::instance();
    overlay.RegisterMenu(ResourcesDebugMenu::Instance());
    overlay.RegisterMenu(CoreServerGameEditorMenu::instance());
    overlay.RegisterMenu(InAppGameEditorMenu::instance());
    overlay.RegisterMenu(PlayerInfoGameEditorMenu::instance());
    overlay.RegisterMenu(TestUIGameEditorMenu::instance());
    overlay.RegisterMenu(TestUIGameEditorMenu2::instance());
}

REGISTER(TestNotificationGenerator);

List<PendingNotification> TestNotificationGenerator::GenerateNotifications() {
    constexpr int NotificationCount = 2;
    constexpr double SecondsApart = 5;
    List<PendingNotification> notifications;
    for (int index = 0; index < NotificationCount; ++index) {
        const std::string number = std::to_string(index);
        // The delay uses index + 1 so that the first is not due at zero: index 0 gives TITLE_0
        // after 5 seconds, index 1 gives TITLE_1 after 10.
        notifications.Add({"TITLE_" + number, "SUBTITLE_" + number, "DESCRIPTION_" + number, "TEST_" + number,
                           (index + 1) * SecondsApart, -1, false, ""});
    }
    return notifications;
}

} // namespace game
