/*
 * Drives a task from reset to completion. `WaitDependencies` clears the last run and starts a
 * routine that polls the dependencies, then `TryStart` runs `DoStart`, and the task ends when
 * something calls `Complete`. Completion is a flag that dependants and the `TaskManager` poll, so
 * nobody is called back.
 */
#include "game/base/kernel/tasks/Task.h"

#include "game/base/data/model/IGameStaticModel.h"
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/tasks/TaskManager.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"

namespace game {

DESCRIBE(Task) {
    INJECT(settings);
    INJECT_OPTIONAL(_analyticsController, _gameStaticModel);
    FIELDS(dependencies, isBoot, valueMaxProgress, NodePosition, Depth);
}

void Task::WaitDependencies() {
    StopTask();
    // The boot list is started before its scene is active.
    StartLastingRoutine(StartWhenReady());
}

void Task::StopTask() {
    valueProgress = 0;
    completed = false;
    StopAllRoutines();
    // Comes after the routines are stopped, so a subclass cleans up behind them.
    DoStop();
}

void Task::Complete() {
    valueProgress = 1;
    completed = true;
}

bool Task::HasDependency(const Task& task) const {
    return dependencies.Contains(&task);
}

bool Task::AddDependency(Task& task) {
    if (HasDependency(task)) {
        return false;
    }
    dependencies.Add(task);
    return true;
}

bool Task::RemoveDependency(const Task& task) {
    return dependencies.Remove(&task);
}

std::string Task::ToString() const {
    return GetNode().Name();
}

Routine Task::StartWhenReady() {
    // Waits before the first check, so even a task without dependencies starts an interval later,
    // after `StartTasks` has reset the whole list. Checking at once could accept a `completed`
    // left from the last run by a dependency further down.
    do {
        co_await Seconds(settings->checkCompletedTaskInterval);
    } while (!dependencies.All([](const Weak<Task>& dependency) { return dependency->completed; }));
    startTime = static_cast<float>(Time::RealSinceStart());
    TryStart();
}

void Task::TryStart() {
    if (settings->enableTaskLogs) {
        Debug::Log("#Task# Starting " + ToString());
    }
    // Sent before the work, so a step that hangs or throws has still been reported.
    SendStartEvent();
    if (dontRunAgain) {
        Complete();
    } else if (!Guarded(ToString(), [this] { DoStart(); }) && taskManager) {
        taskManager->OnTaskFailed(*this);
    }
}

/// Tells how far a device that has never registered gets.
void Task::SendStartEvent() {
    const bool isInList = taskManager && taskManager->taskContainer;
    // Without a game model the device counts as unregistered, so the event still goes out.
    const bool hasRegistered = _gameStaticModel && !_gameStaticModel->LocalUserId().empty();
    if (!_analyticsController || !isInList || hasRegistered) {
        return;
    }
    // A node named `Login` is sent as `INIT_Login`.
    const std::string name = "INIT_" + GetNode().Name();
    _analyticsController->SendEventToAppsflyer(DesignEvent(name, {}, {}, 0.0f));
    Log::Info("#Task# " + name + " sent at " + ToText(startTime));
}

void TaskCacheable::Complete() {
    // Outlasts `StopTask`, which resets only `completed` and the progress, so the next run skips
    // `DoStartCache`.
    alreadyCompleted = true;
    Task::Complete();
}

void TaskCacheable::DoStart() {
    if (alreadyCompleted) {
        Complete();
    } else {
        DoStartCache();
    }
}

} // namespace game
