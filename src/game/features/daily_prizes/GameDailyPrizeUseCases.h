#pragma once

#include "game/Game.h"

namespace game {

/// The prizes for coming back day after day.
class GameDailyPrizeUseCases : public virtual Object {
public:
    void Initialize();
    bool AnyPrizeToClaim() const;
    void Dispose();
};

/// Binds the daily prizes.
struct DailyPrizesUseCasesInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
