#include "game/base/data/user/UserModel.h"
#include "game/boot/park/greetings/ParkPopupTask.h"

namespace game {

class TaskShowNickMenu : public ParkPopupTask {
    bool TryShow() override {
        if (IsAnythingOpen() || !IsOnEventIsland() || _marketSystem->UserModel()->nick.Value() != "guest") {
            return false;
        }
        _uiSystem->ShowNickMenu();
        return true;
    }
};

REGISTER(TaskShowNickMenu);

} // namespace game
