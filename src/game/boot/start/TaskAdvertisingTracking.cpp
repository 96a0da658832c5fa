#include "game/base/kernel/tasks/Task.h"

namespace game {

/// This platform asks for no consent to tracking, so there is nothing to wait for.
class TaskAdvertisingTracking : public Task {};

REGISTER(TaskAdvertisingTracking);

} // namespace game
