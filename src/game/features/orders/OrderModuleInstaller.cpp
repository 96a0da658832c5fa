/*
 * Binds the order module's interfaces to their implementations in the dependency container. The
 * module installer runs three smaller installers, for the domain, the services and the use cases,
 * so a new binding goes into the group that it belongs to.
 */
#include "game/features/orders/OrderBonusesService.h"
#include "game/features/orders/OrderEventEmitter.h"
#include "game/features/orders/OrderFxUseCases.h"
#include "game/features/orders/OrderRewardService.h"
#include "game/features/orders/OrderSettingsService.h"
#include "game/features/orders/OrderStarsService.h"
#include "game/features/orders/OrderStaticModelsRepository.h"
#include "game/features/orders/OrderSystem.h"
#include "game/features/orders/OrderUseCases.h"
#include "game/features/orders/OrderVideoService.h"

namespace game {

// The order system is bound by its interface, so its users do not depend on the concrete class.
struct OrderDomainInstaller {
    static void InstallBindings(Container& container) { container.Bind<IOrderSystem>().To<OrderSystem>(); }
};

struct OrderServicesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<IOrderStaticModelsRepository>().To<OrderStaticModelsRepository>();
        container.Bind<IOrderStarsService>().To<OrderStarsService>();
        container.Bind<IOrderRewardService>().To<OrderRewardService>();
        container.Bind<IOrderSettingsService>().To<OrderSettingsService>();
        container.Bind<IOrderEventEmitter>().To<OrderEventEmitter>();
        container.Bind<IOrderVideoService>().To<OrderVideoService>();
        container.Bind<IOrderBonusesService>().To<OrderBonusesService>();
    }
};

struct OrderUseCasesInstaller {
    static void InstallBindings(Container& container) {
        // The use cases have no interface here: they are bound as themselves and are asked for by
        // their concrete type.
        container.Bind<OrderFxUseCases>();
        container.Bind<OrderUseCases>();
    }
};

// A group that is not installed here leaves its bindings out of the container.
void OrderModuleInstaller::InstallBindings(Container& container) {
    container.Install<OrderDomainInstaller>();
    container.Install<OrderServicesInstaller>();
    container.Install<OrderUseCasesInstaller>();
}

} // namespace game
