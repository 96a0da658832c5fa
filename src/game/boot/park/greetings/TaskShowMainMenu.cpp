/*
 * Brings up the main menu half a second after its start. The task completes through the callback
 * given to `ShowMainMenu`, not when the routine itself ends.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

class TaskShowMainMenu : public Task {
public:
    static void Describe(Type<TaskShowMainMenu>& type);

private:
    static constexpr float DelaySeconds = 0.5f;

    void DoStart() override { StartRoutine(ShowAfterDelay()); }

    Routine ShowAfterDelay() {
        co_await Seconds(DelaySeconds);
        _uiSystem->ShowMainMenu(0, {this, &Task::Complete});
    }

    Inject<GalvoraUISystem> _uiSystem;
};

DESCRIBE(TaskShowMainMenu) {
    INJECT(_uiSystem);
}

} // namespace game
