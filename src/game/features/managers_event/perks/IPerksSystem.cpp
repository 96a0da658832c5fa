/*
 * Wires up the perks and lists the fields of their saved data. PerksModuleInstaller is the entry
 * point and runs the three installers, which bind each interface to its class. The selection and
 * the system then reach each other and the repository by injection, through the interfaces alone.
 */
#include "game/features/managers_event/perks/IPerksSystem.h"

#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/PerkControllerFactory.h"
#include "game/features/managers_event/perks/PerkSelectionService.h"
#include "game/features/managers_event/perks/PerksApplicatorService.h"
#include "game/features/managers_event/perks/PerksEventsEmitter.h"
#include "game/features/managers_event/perks/PerksRepository.h"
#include "game/features/managers_event/perks/PerksSystem.h"

namespace game {

namespace {

struct PerksDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IPerksSystem>().To<PerksSystem>();
        container.Bind<IPerkSelectionService>().To<PerkSelectionService>();
    }
};

struct PerksServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IPerksEventsEmitter>().To<PerksEventsEmitter>();
        container.Bind<IPerksRepository>().To<PerksRepository>();
        container.Bind<IPerkControllerFactory>().To<PerkControllerFactory>();
        container.Bind<IPerksApplicatorService>().To<PerksApplicatorService>();
    }
};

/// The perks have no use cases of their own: the event's menus call the selection.
struct PerksUseCasesInstaller {
    static void InstallBindings(Container& container) {}
};

} // namespace

DESCRIBE(PerkPersistentData) {
    // What the copies are worth is not listed, since PerkModel works it out from the static model
    // and the amount.
    FIELDS(id, amount);
}

DESCRIBE(PerksSystemPersistentData) {
    // The held perks carry an amount, while those on offer are bare ids, as PerkSelectionService
    // keeps them.
    FIELDS(perks, perksToSelect);
}

void PerksModuleInstaller::InstallBindings(Container& container) {
    container.Install<PerksDomainInstaller>();
    container.Install<PerksServicesInstaller>();
    container.Install<PerksUseCasesInstaller>();
}

} // namespace game
