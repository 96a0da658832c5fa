#include "game/boot/park/greetings/ParkPopupTask.h"
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"

namespace game {

class TaskShowDailyPrizes : public ParkPopupTask {
public:
    static void Describe(Type<TaskShowDailyPrizes>& type);

private:
    bool TryShow() override {
        if (!_dailyPrizes->AnyPrizeToClaim() || MustStartTutorial()) {
            return false;
        }
        _uiSystem->ShowDailyPrizesMenu();
        return true;
    }

    Inject<GameDailyPrizeUseCases> _dailyPrizes;
};

DESCRIBE(TaskShowDailyPrizes) {
    INJECT(_dailyPrizes);
}

} // namespace game
