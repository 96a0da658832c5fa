#include "game/base/kernel/tasks/Task.h"

namespace game {

// These only mark a place in a list, and complete at once.
class TaskInitControllers : public Task {};

REGISTER(TaskInitControllers);

} // namespace game
