#include "game/base/kernel/tasks/Task.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/tutorials/TutorialSystem.h"

namespace game {

/// Introduces an event that the player has not heard of.
class TaskShowNewEventMenu : public Task {
public:
    static void Describe(Type<TaskShowNewEventMenu>& type) { INJECT(_menuService, _tutorialSystem); }

private:
    void DoStart() override {
        if (_tutorialSystem->IsAnyTutorialRunning() || !_menuService->TryShowMenu({this, &Task::Complete})) {
            Complete();
        }
    }

    Inject<INewQuestRotatingEventMenuService> _menuService;
    Inject<TutorialSystem> _tutorialSystem;
};

REGISTER(TaskShowNewEventMenu);

} // namespace game
