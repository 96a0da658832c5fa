#include "game/base/kernel/tasks/Task.h"

namespace game {

/// A milestone for other tasks to wait for; the park loads its save itself.
class TaskLoadSavedGame : public Task {};

REGISTER(TaskLoadSavedGame);

} // namespace game
