/*
 * Wires the rankings into the container through a single entry point. It installs the settings,
 * the system, its services and the reward use cases in turn, and then binds the server call that
 * claims ranking rewards. The small installers are local to this code, so other modules can go
 * through the entry point alone.
 */
#include "game/base/server/CallFactory.h"
#include "game/features/rotating_events/RotatingEventCalls.h"
#include "game/features/rotating_events/ranking/FakeRankingEventsEmitter.h"
#include "game/features/rotating_events/ranking/FakeRankingNickService.h"
#include "game/features/rotating_events/ranking/FakeRankingRepository.h"
#include "game/features/rotating_events/ranking/FakeRankingRewardsUseCases.h"
#include "game/features/rotating_events/ranking/FakeRankingSettings.h"
#include "game/features/rotating_events/ranking/FakeRankingSettingsService.h"
#include "game/features/rotating_events/ranking/FakeRankingSystem.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"

namespace game {
namespace {

struct FakeRankingDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IFakeRankingSystem>().To<FakeRankingSystem>(); }
};

struct FakeRankingServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IFakeRankingRepository>().To<FakeRankingRepository>();
        container.Bind<IFakeRankingNickService>().To<FakeRankingNickService>();
        container.Bind<IFakeRankingSettingsService>().To<FakeRankingSettingsService>();
        container.Bind<IFakeRankingEventsEmitter>().To<FakeRankingEventsEmitter>();
    }
};

struct FakeRankingUseCasesInstaller {
    // Bound as its own type, without an interface, so users ask for the class itself.
    static void InstallBindings(Container& container) { container.Bind<FakeRankingRewardsUseCases>(); }
};

} // namespace

void FakeRankingModuleInstaller::InstallBindings(Container& container) {
    container.Install<FakeRankingSettingsInstaller>();
    container.Install<FakeRankingDomainInstaller>();
    container.Install<FakeRankingServicesInstaller>();
    container.Install<FakeRankingUseCasesInstaller>();
    // Server calls are registered through BindCalls rather than an installer of their own.
    BindCalls<CallClaimRankingClientRewards>(container);
}

} // namespace game
