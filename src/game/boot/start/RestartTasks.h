#pragma once

#include "game/base/kernel/tasks/Task.h"

// The steps from which the restart lists are put together.

namespace game {

class IMessageBusGlobalSubscriber;
class IWebCallEngine;
class Kernel;
class RestartManager;

/// Lets the calls that are under way finish, and then stops the engine that sends them.
class TaskStopWebCallEngine : public Task {
public:
    static void Describe(Type<TaskStopWebCallEngine>& type);

private:
    void DoStart() override { StartRoutine(StopWhenIdle()); }
    Routine StopWhenIdle();

    Inject<IWebCallEngine> _webEngine;
};

/// Ends every subscription on the bus, and stops the boot list and the current scene's lists.
class TaskStopKernel : public Task {
public:
    static void Describe(Type<TaskStopKernel>& type);

private:
    void DoStart() override;

    Inject<Kernel> _kernel;
    Inject<IMessageBusGlobalSubscriber> _globalMessageBus;
};

/// Runs the boot again, without waiting for it.
class TaskStartKernel : public Task {
public:
    static void Describe(Type<TaskStartKernel>& type);

private:
    void DoStart() override;

    Inject<Kernel> _kernel;
};

/// A task that gives the restart manager an order.
class RestartManagerTask : public Task {
public:
    static void Describe(Type<RestartManagerTask>& type);

protected:
    Inject<RestartManager> _restartManager;
};

/// Starts the restart list.
class TaskRestart : public RestartManagerTask {
    void DoStart() override;
};

/// Lets the park tick and save again.
class TaskDisableIsDoingRestart : public RestartManagerTask {
    void DoStart() override;
};

/// Starts counting the time without a touch.
class TaskEnableInactivityCheck : public RestartManagerTask {
    void DoStart() override;
};

} // namespace game
