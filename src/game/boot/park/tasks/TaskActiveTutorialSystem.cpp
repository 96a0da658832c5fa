/*
 * Turns tutorials on before asking whether one is due, starts it if so, and completes as soon as
 * `StartTutorial` returns rather than when the player has finished it.
 */
#include "game/base/kernel/tasks/Task.h"
#include "game/features/tutorials/TutorialSystem.h"

namespace game {

class TaskActiveTutorialSystem : public Task {
public:
    static void Describe(Type<TaskActiveTutorialSystem>& type);

protected:
    void DoStart() override {
        _tutorialSystem->SetTutorialActive(true);
        if (_tutorialSystem->ShouldStartAnyTutorial()) {
            _tutorialSystem->StartTutorial();
        }
        Complete();
    }

private:
    Inject<TutorialSystem> _tutorialSystem;
};

DESCRIBE(TaskActiveTutorialSystem) {
    INJECT(_tutorialSystem);
}

} // namespace game
