/*
 * Registers a task that adds no behaviour of its own to Task.
 */
#include "game/base/kernel/tasks/Task.h"

namespace game {

class TaskLoadBundles : public Task {};

REGISTER(TaskLoadBundles);

} // namespace game
