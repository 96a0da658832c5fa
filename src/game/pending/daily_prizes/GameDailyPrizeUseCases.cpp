// Not built yet: the daily prizes. There is never one to claim.

#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"

namespace game {

void GameDailyPrizeUseCases::Initialize() {}

bool GameDailyPrizeUseCases::AnyPrizeToClaim() const {
    return false;
}

void GameDailyPrizeUseCases::Dispose() {}

void DailyPrizesUseCasesInstaller::InstallBindings(Container& container) {
    container.Bind<GameDailyPrizeUseCases>();
}

} // namespace game
