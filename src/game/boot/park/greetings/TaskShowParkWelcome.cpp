#include "game/boot/park/GameplaySystem.h"
#include "game/boot/park/greetings/Greeting.h"
#include "game/park/common/StatisticsConstants.h"

namespace game {

/// Greets the player on a new island, if the game ended or started over between buying it and the greeting's end.
class TaskShowParkWelcome : public Greeting {
    bool TryShow() override {
        const std::string done = StatisticsConstants::ParkWelcomeDone(_marketSystem->Model()->currentIslandId);
        if (_marketSystem->GetStatistic(done) >= 0) {
            return false;
        }
        _uiSystem->ShowParkWelcomeMenu({});
        return true;
    }

    void Continue() override {
        GameplaySystem::ArrivalFlags().ShowParkWelcome = false;
        Complete();
    }
};

REGISTER(TaskShowParkWelcome);

} // namespace game
