#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class PachinkoGameSystem;

/// A step that is done as soon as it has given the game system its order.
class PachinkoGameTask : public Task {
public:
    static void Describe(Type<PachinkoGameTask>& type);

protected:
    virtual void Order(PachinkoGameSystem& game) = 0;

private:
    void DoStart() override;

    Inject<PachinkoGameSystem> _gameSystem;
};

class TaskPachinkoInitializeGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

class TaskPachinkoStartGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

class TaskPachinkoPauseGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

class TaskPachinkoDisposeGame : public PachinkoGameTask {
    void Order(PachinkoGameSystem& game) override;
};

} // namespace game
