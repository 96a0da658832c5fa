#pragma once

#include "game/Game.h"

namespace game {

class TaskManager;

/// Holds the two task lists of a scene: one for entering it and one for leaving it. Either may be absent.
class SceneController : public Component {
public:
    static void Describe(Type<SceneController>& type);

    void Enter();
    void Exit();

    /// The same, and then wait for the list's boot tasks.
    Routine EnterAndWait();
    Routine ExitAndWait();

    void StopTasks();

private:
    void Run(const Ref<TaskManager>& list);

    Ref<TaskManager> enterTasks;
    Ref<TaskManager> exitTasks;
};

} // namespace game
