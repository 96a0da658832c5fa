#pragma once

// The boot tasks of the game-event queue.

#include "game/base/kernel/tasks/Task.h"

namespace game {

class BiGameEventUseCases;
class IBiGameEventSystem;
class IGameDynamicModel;

/// Lets the queue send by itself from now on.
class TaskEnableAutoSend : public Task {
public:
    static void Describe(Type<TaskEnableAutoSend>& type);

protected:
    void DoStart() override;

private:
    Inject<IBiGameEventSystem> _system;
};

/// Has the park report an island that was reached before the restart.
class TaskSendIslandReached : public Task {
protected:
    void DoStart() override;
};

/// Reports the start of a session, unless a restart has only continued it.
class TaskSendSessionStart : public Task {
public:
    static void Describe(Type<TaskSendSessionStart>& type);

protected:
    void DoStart() override;

private:
    Inject<IBiGameEventSystem> _system;
    Inject<BiGameEventUseCases> _useCases;
    Inject<IGameDynamicModel> _dynamicModel;
};

} // namespace game
