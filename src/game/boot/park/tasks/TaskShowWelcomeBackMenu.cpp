#include "game/base/kernel/tasks/Task.h"
#include "game/boot/park/GameplaySystem.h"

namespace game {

/// Pays what the park has earned while the player was away.
class TaskShowWelcomeBackMenu : public Task {
public:
    static void Describe(Type<TaskShowWelcomeBackMenu>& type);

protected:
    void DoStart() override;

private:
    Inject<GameplaySystem> _gameplaySystem;
};

DESCRIBE(TaskShowWelcomeBackMenu) {
    INJECT(_gameplaySystem);
}

void TaskShowWelcomeBackMenu::DoStart() {
    if (!Guarded("The welcome back", [this] { _gameplaySystem->TryShowWelcomeBack({this, &Task::Complete}); })) {
        _gameplaySystem->DisableSplashScreen();
        Complete();
    }
}

} // namespace game
