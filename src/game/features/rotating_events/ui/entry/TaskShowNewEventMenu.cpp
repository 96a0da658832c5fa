#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/ParkActivity.h"
#include "game/features/rotating_events/ui/INewQuestRotatingEventMenuService.h"
#include "game/features/tutorials/TutorialSystem.h"

namespace game {

/// Introduces an event that the player has not heard of.
class TaskShowNewEventMenu : public Task {
public:
    static void Describe(Type<TaskShowNewEventMenu>& type) { INJECT(_menuService, _parkActivity, _tutorialSystem); }

private:
    void DoStart() override {
        const auto onIntroduced = [this] { StartRoutine(CompleteOnceAnswered()); };
        if (_tutorialSystem->IsAnyTutorialRunning() || !_menuService->TryShowMenu({this, onIntroduced})) {
            Complete();
        }
    }

    /// The introduction ends on the entry popup, which the next greeting must not cover.
    Routine CompleteOnceAnswered() {

        co_await Until([this] { return _parkActivity->IsIdle(); });
        Complete();
    }

    Inject<INewQuestRotatingEventMenuService> _menuService;
    Inject<ParkActivity> _parkActivity;
    Inject<TutorialSystem> _tutorialSystem;
};

REGISTER(TaskShowNewEventMenu);

} // namespace game
