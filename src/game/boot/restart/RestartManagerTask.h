#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class RestartManager;

/// A task that gives the restart manager an order.
class RestartManagerTask : public Task {
public:
    static void Describe(Type<RestartManagerTask>& type);

protected:
    Inject<RestartManager> _restartManager;
};

} // namespace game
