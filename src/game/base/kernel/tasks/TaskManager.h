#pragma once

#include "game/base/kernel/tasks/Task.h"

namespace game {

class IMessageBus;

/// A list of tasks was started.
struct LoadingStartEvent {
    float startTime = 0;
};

/// The boot tasks of a list have completed.
struct LoadingEndEvent {
    float endTime = 0;
    float delta = 0;
    std::string scene;
};

/// A boot task has thrown, so its list will never be done.
struct LoadingFailedEvent {};

/// What all task lists share.
class TaskManagerSettings : public virtual Object {
public:
    static void Describe(Type<TaskManagerSettings>& type);

    float checkCompletedTaskInterval = 0.016f; ///< In seconds.
    bool enableTaskLogs = false;
};

/// A list of tasks that can be run, stopped and run again.
class ITaskManager : public virtual Object {
public:
    /// True once every boot task of the current run has completed.
    virtual bool BootCompleted() const = 0;
    virtual void StartTasks() = 0;
    virtual void StopTasks() = 0;

    /// From 0 to 1, over the boot tasks.
    virtual float GetBootProgress() const = 0;
};

/// Runs the tasks on the direct children of its container.
class TaskManager : public Component, public ITaskManager {
public:
    static void Describe(Type<TaskManager>& type);

    bool BootCompleted() const override { return bootCompleted; }
    void StartTasks() override;
    void StopTasks() override;
    float GetBootProgress() const override;

    /// For a task whose work has thrown. Only a boot task keeps the list from being done.
    void OnTaskFailed(Task& task);

    Weak<Node> taskContainer;

protected:
    virtual void OnBootTasksCompleted() {}

private:
    void CollectTasks();
    Routine WaitForBootTasks();

    Inject<IMessageBus> bus;
    Inject<TaskManagerSettings> settings;
    List<Ref<Task>> tasks;
    float startTime = 0;
    bool bootCompleted = false;
};

} // namespace game
