#pragma once

#include "game/Game.h"

namespace game {

class IAnalyticsProvider;
class IGameStaticModel;
class TaskManager;
class TaskManagerSettings;

/// One step of a flow such as the boot: it starts once its dependencies have completed, and may take many frames.
/// A subclass overrides `DoStart`, and calls `Complete` when its work is done.
class Task : public Component {
public:
    static void Describe(Type<Task>& type);

    /// Resets the task, and starts it when its dependencies have completed.
    void WaitDependencies();

    /// Resets the task and stops its routines.
    void StopTask();
    virtual void Complete();

    bool HasDependency(const Task& task) const;

    /// Each is false when it changed nothing.
    bool AddDependency(Task& task);
    bool RemoveDependency(const Task& task);

    virtual std::string ToString() const;

    Array<Weak<Task>> dependencies;
    Weak<TaskManager> taskManager;
    bool isBoot = false; ///< Its list is not done before it is.
    bool completed = false;
    float startTime = 0; ///< In real seconds since the app started.
    float valueProgress = 0;
    float valueMaxProgress = 1;

    // Its place in a drawing of the list.
    Vec2 NodePosition{};
    int Depth = 0;

protected:
    virtual void DoStart() { Complete(); }
    virtual void DoStop() {}

    /// When set, later runs of the list complete this task without its work.
    bool dontRunAgain = false;

private:
    Routine StartWhenReady();
    void TryStart();
    void SendStartEvent();

    Inject<TaskManagerSettings> settings;
    Inject<IAnalyticsProvider> _analyticsController;
    Inject<IGameStaticModel> _gameStaticModel;
};

/// A task whose work, `DoStartCache`, needs doing only until it has once completed.
class TaskCacheable : public Task {
public:
    void Complete() override;

protected:
    void DoStart() override;
    virtual void DoStartCache() {}

    bool alreadyCompleted = false;
};

} // namespace game
