#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Has errors reported as the logged-in player's from now on.
class TaskSetUserAsIdentified : public Task {
protected:
    void DoStart() override;
};

} // namespace game
