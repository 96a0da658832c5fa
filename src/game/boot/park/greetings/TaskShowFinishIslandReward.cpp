#include "game/boot/park/greetings/ParkPopupTask.h"
#include "game/hud/MainMenu.h"

namespace game {

class TaskShowFinishIslandReward : public ParkPopupTask {
    bool TryShow() override {
        MainMenu& hud = _uiSystem->GetMainMenu();
        hud.SetCanShowFinishIslandReward(true);
        return hud.TryShowFinishIslandRewardMenu();
    }
};

REGISTER(TaskShowFinishIslandReward);

} // namespace game
