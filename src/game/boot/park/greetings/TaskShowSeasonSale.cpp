#include "game/boot/park/greetings/ParkPopupTask.h"

namespace game {

class TaskShowSeasonSale : public ParkPopupTask {
    bool TryShow() override {
        return !MustStartTutorial() && _uiSystem->HasSeasonalSaleToShow() && _uiSystem->TryShowSeasonSaleMenu();
    }
};

REGISTER(TaskShowSeasonSale);

} // namespace game
