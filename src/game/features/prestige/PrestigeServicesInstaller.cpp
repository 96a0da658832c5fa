/*
 * Binds each interface that prestige depends on to the class that implements it. PrestigeService
 * asks for these interfaces by injection, so a container that provides it needs these bindings
 * too, and an interface added to its dependencies needs a line here.
 */
#include "game/features/prestige/PrestigeServicesInstaller.h"

#include "game/features/prestige/PrestigeBonusPurchaseService.h"
#include "game/features/prestige/PrestigeConstantsProvider.h"
#include "game/features/prestige/PrestigeEventsEmitter.h"
#include "game/features/prestige/PrestigeIslandConditionalService.h"
#include "game/features/prestige/PrestigeMultiplierBonusService.h"

namespace game {

void PrestigeServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IPrestigeConstantsProvider>().To<PrestigeConstantsProvider>();
    container.Bind<IPrestigeIslandConditionalService>().To<PrestigeIslandConditionalService>();
    container.Bind<IPrestigeMultiplierBonusService>().To<PrestigeMultiplierBonusService>();
    container.Bind<IPrestigeBonusPurchaseService>().To<PrestigeBonusPurchaseService>();
    container.Bind<IPrestigeEventsEmitter>().To<PrestigeEventsEmitter>();
}

} // namespace game
