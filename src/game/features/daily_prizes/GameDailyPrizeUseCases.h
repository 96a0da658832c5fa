#pragma once

#include "game/Game.h"

namespace game {

class IDailyPrizesSystem;

/// What the park asks of the prizes for coming back day after day.
class GameDailyPrizeUseCases : public virtual Object {
public:
    static void Describe(Type<GameDailyPrizeUseCases>& type);

    void Initialize();
    bool AnyPrizeToClaim() const;
    void Dispose();

private:
    Inject<IDailyPrizesSystem> _system;
};

/// Binds the daily prizes.
struct DailyPrizesModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
