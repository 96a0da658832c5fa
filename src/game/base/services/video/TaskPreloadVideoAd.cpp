#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Completes at once: the first video loads by itself.
class TaskPreloadVideoAd : public Task {};

REGISTER(TaskPreloadVideoAd);

} // namespace game
