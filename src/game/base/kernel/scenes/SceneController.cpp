/*
 * Switches a scene between its enter and exit task lists, stopping both before it starts either.
 */
#include "game/base/kernel/scenes/SceneController.h"

#include "game/base/kernel/tasks/TaskManager.h"

namespace game {

DESCRIBE(SceneController) {
    OPTIONAL_FIELDS(enterTasks, exitTasks);
}

void SceneController::Enter() {
    Run(enterTasks);
}

void SceneController::Exit() {
    Run(exitTasks);
}

Routine SceneController::EnterAndWait() {
    Enter();
    // Starting the list has reset its flag, so completion left from an earlier run cannot end this
    // wait. A missing list counts as done.
    co_await Until([this] { return !enterTasks || enterTasks->BootCompleted(); });
}

Routine SceneController::ExitAndWait() {
    Exit();
    co_await Until([this] { return !exitTasks || exitTasks->BootCompleted(); });
}

void SceneController::StopTasks() {
    for (const Ref<TaskManager>& list : {enterTasks, exitTasks}) {
        if (list) {
            list->StopTasks();
        }
    }
}

void SceneController::Run(const Ref<TaskManager>& list) {
    StopTasks();
    if (list) {
        list->StartTasks();
    }
}

} // namespace game
