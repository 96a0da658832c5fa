#include "game/base/kernel/tasks/Task.h"

namespace game {

/// The park has no chat, so there is nothing to wait for.
class TaskInitRegionChat : public Task {};

REGISTER(TaskInitRegionChat);

} // namespace game
