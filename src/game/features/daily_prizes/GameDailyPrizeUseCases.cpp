/*
 * Wires up the daily prizes and gives the rest of the game a small front to them. The module
 * installer binds the settings and the system, then runs the installers for the listener and the
 * use cases. The front passes its start and end on to the system and answers whether a prize is
 * due.
 */
#include "game/features/daily_prizes/GameDailyPrizeUseCases.h"

#include "engine/scene/Assets.h"
#include "game/features/daily_prizes/DailyPrize.h"
#include "game/features/daily_prizes/DailyPrizesSystem.h"
#include "game/features/daily_prizes/GalvoreDailyPrizesEventListener.h"
#include "game/features/daily_prizes/ui/DailyPrizesMenuUseCases.h"

namespace game {

namespace {

/// The calendar has no services of its own: each game brings the listener that pays its prizes.
struct DailyPrizesServicesInstaller {
    static void InstallBindings(Container& container) {}
};

struct GalvoreDailyPrizesServicesInstaller : DailyPrizesServicesInstaller {
    static void InstallBindings(Container& container) {
        // Static methods don't chain by themselves, so the base bindings have to be called by
        // name.
        DailyPrizesServicesInstaller::InstallBindings(container);
        container.Bind<IDailyPrizesEventListener>().To<GalvoreDailyPrizesEventListener>();
    }
};

struct DailyPrizesUseCasesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<GameDailyPrizeUseCases>();
        container.Bind<DailyPrizesMenuUseCases>();
    }
};

// Adds nothing, so the inherited InstallBindings runs as it is.
struct GalvoreDailyPrizesUseCasesInstaller : DailyPrizesUseCasesInstaller {};

} // namespace

void DailyPrizesModuleInstaller::InstallBindings(Container& container) {
    // The settings are bound for DailyPrizesSystem alone, so another class can't have them
    // injected through this binding.
    container.BindInstance(Assets::Settings<DailyPrizesSettings>()).OnlyInto<DailyPrizesSystem>();
    container.Bind<IDailyPrizesSystem>().To<DailyPrizesSystem>();
    container.Install<GalvoreDailyPrizesServicesInstaller>();
    container.Install<GalvoreDailyPrizesUseCasesInstaller>();
}

DESCRIBE(GameDailyPrizeUseCases) {
    INJECT(_system);
}

void GameDailyPrizeUseCases::Initialize() {
    _system->Initialize();
}

bool GameDailyPrizeUseCases::AnyPrizeToClaim() const {
    // Asks for the prizes anew each time, so the answer follows the records. An empty calendar
    // gives false.
    return _system->GetPrizes().Any([](const Ref<IDailyPrize>& prize) { return prize->CanBeClaimed(); });
}

void GameDailyPrizeUseCases::Dispose() {
    _system->Dispose();
}

} // namespace game
