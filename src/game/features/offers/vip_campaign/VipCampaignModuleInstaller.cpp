/*
 * Gathers the campaign's bindings behind one entry point, `VipCampaignModuleInstaller`, which
 * installs three smaller groups: the campaign service itself, the services around it, and the use
 * cases. Users ask the container for an interface, so an implementation can be exchanged here
 * without a change to them.
 */
#include "game/features/offers/vip_campaign/IVipCampaignService.h"
#include "game/features/offers/vip_campaign/VipCampaignEventsEmitter.h"
#include "game/features/offers/vip_campaign/VipCampaignExternalDataService.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardCalculatorService.h"
#include "game/features/offers/vip_campaign/VipCampaignRewardsClaimService.h"
#include "game/features/offers/vip_campaign/VipCampaignService.h"
#include "game/features/offers/vip_campaign/VipCampaignStaticModelsRepository.h"
#include "game/features/offers/vip_campaign/VipCampaignUseCases.h"
#include "game/ui/UIServices.h"

namespace game {

struct VipCampaignDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IVipCampaignService>().To<VipCampaignService>();
    }
};

// Holds the campaign's links to the tables, rewards, events and park values. An interface added to
// that set needs its binding here.
struct VipCampaignServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IVipCampaignStaticModelsRepository>().To<VipCampaignStaticModelsRepository>();
        container.Bind<IVipCampaignEventsEmitter>().To<VipCampaignEventsEmitter>();
        container.Bind<IVipCampaignRewardsClaimService>().To<VipCampaignRewardsClaimService>();
        container.Bind<IVipCampaignRewardCalculatorService>().To<VipCampaignRewardCalculatorService>();
        container.Bind<IVipCampaignExternalDataService>().To<VipCampaignExternalDataService>();
    }
};

struct VipCampaignUseCasesInstaller {
    // Bound as its own class with no interface, so users depend on the concrete type.
    static void InstallBindings(Container& container) { container.Bind<VipCampaignUseCases>(); }
};

// The groups are given as types and not objects, which is why their `InstallBindings` are static.
void VipCampaignModuleInstaller::InstallBindings(Container& container) {
    container.Install<VipCampaignDomainInstaller>();
    container.Install<VipCampaignServicesInstaller>();
    container.Install<VipCampaignUseCasesInstaller>();
}

} // namespace game
