/*
 * Runs the tasks on its container's child nodes and tells the bus when a run starts, ends or
 * fails. The tasks order themselves through their dependencies, while the manager starts them all
 * and polls the boot ones. Other tasks may therefore still be running when the end is announced.
 */
#include "game/base/kernel/tasks/TaskManager.h"

#include "engine/scene/Scene.h"
#include "game/base/kernel/bus/IMessageBus.h"

namespace game {

DESCRIBE(TaskManagerSettings) {
    FIELDS(checkCompletedTaskInterval, enableTaskLogs);
}

DESCRIBE(TaskManager) {
    INJECT(bus, settings);
    OPTIONAL_FIELDS(taskContainer);
}

void TaskManager::StartTasks() {
    bootCompleted = false;
    startTime = static_cast<float>(Time::RealSinceStart());
    bus->Notify(LoadingStartEvent{startTime});

    CollectTasks();
    for (const Ref<Task>& task : tasks) {
        task->taskManager = this;
        task->WaitDependencies();
    }
    StartLastingRoutine(WaitForBootTasks());
}

void TaskManager::StopTasks() {
    // Ends the boot wait first, so a stopped run announces no end.
    StopAllRoutines();
    for (const Ref<Task>& task : tasks) {
        task->StopTask();
    }
}

void TaskManager::OnTaskFailed(Task& task) {
    if (task.isBoot) {
        bus->Notify(LoadingFailedEvent{});
    } else {
        // Completed despite the failure, so that its dependants can go on.
        task.Complete();
    }
}

float TaskManager::GetBootProgress() const {
    float progress = 0;
    float maxProgress = 0;
    for (const Ref<Task>& task : tasks) {
        if (task->isBoot) {
            progress += task->valueProgress;
            maxProgress += task->valueMaxProgress;
        }
    }
    // Also covers a list without boot tasks, which would divide 0 by 0. Two of four boot tasks
    // done, each with a maximum of 1, give 2 / 4 = 0.5.
    return progress == 0 ? 0 : progress / maxProgress;
}

void TaskManager::CollectTasks() {
    tasks.Clear();
    if (taskContainer) {
        tasks = taskContainer->Children().Select([](const Ref<Node>& child) { return child->GetComponent<Task>(); });
    }
}

Routine TaskManager::WaitForBootTasks() {
    do {
        co_await Seconds(settings->checkCompletedTaskInterval);
    } while (tasks.Any([](const Ref<Task>& task) { return task->isBoot && !task->completed; }));

    // Set before the event, so a listener that asks `BootCompleted` gets true.
    bootCompleted = true;
    const auto endTime = static_cast<float>(Time::RealSinceStart());
    bus->Notify(LoadingEndEvent{endTime, endTime - startTime, Scenes::Active().Name()});
    OnBootTasksCompleted();
}

} // namespace game
