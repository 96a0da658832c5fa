#pragma once

#include "game/base/kernel/tasks/Task.h"

// Tasks of a line or two.

namespace game {

class IMessageBusGlobalSubscriber;

/// Lets some game time pass.
class TaskWait : public Task {
public:
    static void Describe(Type<TaskWait>& type);

private:
    void DoStart() override { StartRoutine(WaitAndComplete()); }
    Routine WaitAndComplete();

    float secondsToWait = 0;
};

/// Asks for the push token. It never completes, so nothing may wait for it.
class TaskDemandToken : public Task {
public:
    static void Describe(Type<TaskDemandToken>& type);

private:
    void DoStart() override;

    Inject<IMessageBusGlobalSubscriber> _messageBus;
};

/// Writes to the log when it runs, for trying out a list.
class TestTask : public Task {
public:
    static void Describe(Type<TestTask>& type);

private:
    void DoStart() override;

    std::string id;
};

// These only mark a place in a list, and complete at once.
class TaskInitControllers : public Task {};
class TaskLoadBundles : public Task {};

} // namespace game
