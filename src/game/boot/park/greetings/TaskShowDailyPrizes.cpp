/*
 * Opens the daily prizes menu if a prize can be claimed. The check is made once, before the menu
 * opens, and its result tells `Greeting` whether to wait.
 */
#include "game/boot/park/greetings/Greeting.h"
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"

namespace game {

class TaskShowDailyPrizes : public Greeting {
public:
    static void Describe(Type<TaskShowDailyPrizes>& type) { INJECT(_dailyPrizes); }

private:
    bool TryShow() override {
        const bool isDue = _dailyPrizes->AnyPrizeToClaim();
        if (isDue) {
            _uiSystem->ShowDailyPrizesMenu();
        }
        return isDue;
    }

    Inject<GameDailyPrizeUseCases> _dailyPrizes;
};

REGISTER(TaskShowDailyPrizes);

} // namespace game
