#include "game/base/kernel/tasks/Task.h"
#include "game/boot/saves/SaveSystem.h"

namespace game {

/// Writes the save file before a restart for which nothing has gone wrong, so that it takes nothing from the player.
class TaskLocalSave : public Task {
public:
    static void Describe(Type<TaskLocalSave>& type);

protected:
    void DoStart() override {
        // A park that cannot be saved must not be left standing still.
        Guarded("Saving before a restart", [this] { _saveSystem->LocalSave(); });
        Complete();
    }

private:
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(TaskLocalSave) {
    INJECT(_saveSystem);
}

} // namespace game
