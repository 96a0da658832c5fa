#include "game/base/kernel/tasks/Task.h"
#include "game/boot/saves/SaveSystem.h"

namespace game {

/// Looks up what the save holds of the server's goods, which the login tells the server.
class TaskReadClaims : public Task {
public:
    static void Describe(Type<TaskReadClaims>& type);

protected:
    void DoStart() override {
        _saveSystem->ReadClaims();
        Complete();
    }

private:
    Inject<SaveSystem> _saveSystem;
};

DESCRIBE(TaskReadClaims) {
    INJECT(_saveSystem);
}

} // namespace game
