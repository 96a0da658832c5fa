#pragma once

#include "game/Game.h"

#include <thread>

namespace game {

/// One-shot work with an error action and things to do afterwards. It keeps nothing once it has run.
class MicroTask : public virtual Object {
public:
    using ErrorAction = std::function<void(const std::exception&)>;

    MicroTask(std::function<void()> work, ErrorAction onError);

    /// Adds something to do once the work has succeeded.
    MicroTask& Then(std::function<void()> action);
    virtual void Run() { SafeExecution(); }

protected:
    virtual void SafeExecution();
    virtual void Dispose();
    void RunActions();

    List<std::function<void()>> _actions; ///< The work, and then what follows it.
    ErrorAction taskOnError;
};

/// Runs on a thread of its own, so its actions must touch nothing of the game's. Dropping it waits for that thread.
class AsyncMicroTask : public MicroTask {
public:
    using MicroTask::MicroTask;

    void Run() override;

private:
    std::jthread _thread;
};

/// Runs a routine over several frames. The routine reports a failure by calling the action that it is given.
class AsyncStepMicroTask : public MicroTask {
public:
    using RoutineMaker = std::function<Routine(ErrorAction)>;

    AsyncStepMicroTask(Component& host, RoutineMaker work, ErrorAction onError);

protected:
    void SafeExecution() override;
    void Dispose() override;

private:
    Routine RunSteps();

    Weak<Component> host;
    RoutineMaker taskToRun;
    bool fail = false;
};

/// Makes micro tasks. Without an error action, a failure throws "task failed".
class MicroTaskFactory {
public:
    static Ref<MicroTask> CreateMicroTask(std::function<void()> work, MicroTask::ErrorAction onError = {});
    static Ref<MicroTask> CreateAsyncMicroTask(std::function<void()> work, MicroTask::ErrorAction onError = {});
    static Ref<MicroTask> CreateAsyncStepMicroTask(Component& host, AsyncStepMicroTask::RoutineMaker work,
                                                   MicroTask::ErrorAction onError = {});
};

} // namespace game
