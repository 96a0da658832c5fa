#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

/// Has errors reported as those of an unknown player from now on.
class TaskSetUserAsAnonymous : public Task {
protected:
    void DoStart() override;
};

} // namespace game
