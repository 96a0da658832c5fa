#include "game/boot/park/greetings/Greeting.h"
#include "game/hud/MainMenu.h"

namespace game {

class TaskShowFinishIslandReward : public Greeting {
    bool TryShow() override {
        MainMenu& hud = _uiSystem->GetMainMenu();
        // Set even if nothing opens now, so the HUD keeps the permission after this greeting's
        // turn.
        hud.SetCanShowFinishIslandReward(true);
        return hud.TryShowFinishIslandRewardMenu();
    }
};

REGISTER(TaskShowFinishIslandReward);

} // namespace game
