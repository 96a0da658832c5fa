/*
 * Wires the gachapon together in the container. One module installer runs three smaller ones, for
 * the machine, its supporting services and the use case, so a single call binds the whole feature.
 * Other code asks for the interfaces and gets the classes chosen here.
 */
#include "game/features/gachapon/IGachaponService.h"

#include "game/features/gachapon/GachaponBonusService.h"
#include "game/features/gachapon/GachaponCurrencyService.h"
#include "game/features/gachapon/GachaponEventsEmitter.h"
#include "game/features/gachapon/GachaponService.h"
#include "game/features/gachapon/GachaponSpinService.h"
#include "game/features/gachapon/GachaponStaticModelsRepository.h"
#include "game/features/gachapon/GachaponUseCases.h"

namespace game {

namespace {

// Binds the machine itself, the one interface that the rest of the feature is built around.
struct GachaponDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IGachaponService>().To<GachaponService>(); }
};

// The five services that GachaponService injects. A new dependency of the machine needs its
// binding here too.
struct GachaponServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IGachaponEventsEmitter>().To<GachaponEventsEmitter>();
        container.Bind<IGachaponStaticModelsRepository>().To<GachaponStaticModelsRepository>();
        container.Bind<IGachaponSpinService>().To<GachaponSpinService>();
        container.Bind<IGachaponCurrencyService>().To<GachaponCurrencyService>();
        container.Bind<IGachaponBonusService>().To<GachaponBonusService>();
    }
};

struct GachaponUseCasesInstaller {
    // Bound without an interface, so callers inject the class itself.
    static void InstallBindings(Container& container) { container.Bind<GachaponUseCases>(); }
};

} // namespace

DESCRIBE(GachaponPersistentData) {
    // The elapsed seconds are the only saved field, written and read back by GachaponService.
    FIELDS(lastGenerationTime);
}

void GachaponModuleInstaller::InstallBindings(Container& container) {
    container.Install<GachaponDomainInstaller>();
    container.Install<GachaponServicesInstaller>();
    container.Install<GachaponUseCasesInstaller>();
}

} // namespace game
