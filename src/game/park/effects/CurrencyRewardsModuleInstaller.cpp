/*
 * Registers the flying rewards with the scene's container in three steps: the service that manages
 * flights, the parts it depends on, and the classes that features call. The templates and the
 * pools' node are described fields of the scene installer, which hands them to the second step.
 */
#include "engine/scene/Scene.h"
#include "game/park/effects/CurrencyRewardAnimationsPool.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardTargetsService.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/effects/QuestProgressFxUseCases.h"

namespace game {

/// Binds the service that flies rewards.
struct CurrencyRewardsDomainInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<ICurrencyRewardsService>().To<CurrencyRewardsService>();
    }
};

/// Binds what it flies, where to, and who hears of it.
struct CurrencyRewardsServicesInstaller {
    static void InstallBindings(Container& container, const List<Ref<CurrencyRewardAnimation>>& templates,
                                const Ref<Node>& poolsContainer) {
        // Both values are captured by copy, because the container keeps this function and may run
        // it after InstallBindings has returned.
        const auto makePool = [templates, poolsContainer](Container& injector) {
            return New<CurrencyRewardAnimationsPool>(templates, *poolsContainer, injector);
        };
        // Eager asks for the pools to be built without waiting for the first flight to request
        // them.
        container.Bind<ICurrencyRewardAnimationsPool>().ToResultOf(makePool).Eager();
        container.Bind<ICurrencyRewardPointsService>().To<CurrencyRewardPointsService>();
        // CurrencyRewardsService implements this interface too, but it injects the listener bound
        // here and forwards to it. Binding the service itself instead would make it depend on
        // itself.
        container.Bind<ICurrencyRewardAnimationEventsListener>().To<CurrencyRewardAnimationGlobalEventsListener>();
    }
};

/// Binds what the features call.
struct CurrencyRewardsUseCasesInstaller {
    static void InstallBindings(Container& container) {
        container.Bind<CurrencyRewardTargetsService>();
        container.Bind<CurrencyRewardsUseCases>();
        container.Bind<CurrencyRewardAmountsService>();
        container.Bind<QuestProgressFxUseCases>();
    }
};

/// Binds the flying rewards.
class CurrencyRewardsModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<CurrencyRewardsModuleInstaller>& type);

    void InstallBindings(Container& container) override {
        container.Install<CurrencyRewardsDomainInstaller>();
        // This step is called directly because it needs two arguments besides the container,
        // unlike the two that go through Install.
        CurrencyRewardsServicesInstaller::InstallBindings(container, _templates, _poolsContainer);
        container.Install<CurrencyRewardsUseCasesInstaller>();
    }

private:
    List<Ref<CurrencyRewardAnimation>> _templates;
    Ref<Node> _poolsContainer;
};

DESCRIBE(CurrencyRewardsModuleInstaller) {
    FIELDS(_templates, _poolsContainer);
}

} // namespace game
