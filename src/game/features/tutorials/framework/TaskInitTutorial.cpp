/*
 * Enables a tutorial when the task starts, and completes at once if the tutorial cannot be
 * enabled.
 */
#include "game/features/tutorials/framework/TaskInitTutorial.h"

namespace game::framework {

DESCRIBE(TaskInitTutorial) {
    FIELDS(tutorial);
}

void TaskInitTutorial::StopTutorial() {
    tutorial->ResetTutorial();
    tutorial->Disable();
}

void TaskInitTutorial::DoStart() {
    if (!tutorial->CanBeEnabled()) {
        Complete();
        return;
    }
    // Set before `Enable`, so that a tutorial which finishes immediately still completes the task.
    tutorial->finishCallback = Action<>(this, &Task::Complete).Weakly();
    tutorial->Enable();
}

} // namespace game::framework
