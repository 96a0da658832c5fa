#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/greetings/Greeting.h"

namespace game {

/// Greets the player on a new island, if a restart came between buying it and arriving.
class TaskShowParkWelcome : public Greeting {
    bool TryShow() override {
        const bool isBoughtIsland = !_marketSystem->IsCurrentIslandEventIsland() &&
                                    _marketSystem->Model()->currentIslandId != GameplaySystem::MAIN_ISLAND_ID;
        if (!GameplaySystem::ArrivalFlags().ShowParkWelcome || !isBoughtIsland ||
            _marketSystem->GetStatistic(DoneStatistic(), -1) >= 0) {
            return false;
        }
        _uiSystem->ShowParkWelcomeMenu({});
        return true;
    }

    void OnClosed() override { _marketSystem->SetStatistic(DoneStatistic(), 1); }

    void Continue() override {
        GameplaySystem::ArrivalFlags().ShowParkWelcome = false;
        Complete();
    }

    std::string DoneStatistic() const { return _marketSystem->Model()->currentIslandId + "_PARK_WELCOME_DONE"; }
};

REGISTER(TaskShowParkWelcome);

} // namespace game
