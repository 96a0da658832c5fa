/*
 * Starts the "Hide" state directly, and clears the flag so that it agrees.
 */
#include "game/base/kernel/feedback/WorldNotificationAlert.h"

namespace game {

DESCRIBE(WorldNotificationAlert) {
    FIELDS(_animator);
}

void WorldNotificationAlert::Initialize() {
    _animator->Play("Hide", 1);
    Hide();
}

} // namespace game
