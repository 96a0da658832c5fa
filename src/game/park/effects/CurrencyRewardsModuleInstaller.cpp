#include "engine/scene/Scene.h"
#include "game/park/effects/CurrencyRewardAnimationsPool.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardTargetsService.h"
#include "game/park/effects/CurrencyRewardsService.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/effects/QuestProgressFxUseCases.h"

namespace game {

/// Binds the flying rewards.
class CurrencyRewardsModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<CurrencyRewardsModuleInstaller>& type);

    void InstallBindings(Container& container) override {
        const auto makePool = [templates = _templates, poolsContainer = _poolsContainer](Container& injector) {
            return New<CurrencyRewardAnimationsPool>(templates, *poolsContainer, injector);
        };
        container.Bind<ICurrencyRewardsService>().To<CurrencyRewardsService>();
        container.Bind<ICurrencyRewardAnimationsPool>().ToResultOf(makePool).Eager();
        container.Bind<ICurrencyRewardPointsService>().To<CurrencyRewardPointsService>();
        container.Bind<ICurrencyRewardAnimationEventsListener>().To<CurrencyRewardAnimationGlobalEventsListener>();
        container.Bind<CurrencyRewardTargetsService>();
        container.Bind<CurrencyRewardsUseCases>();
        container.Bind<CurrencyRewardAmountsService>();
        container.Bind<QuestProgressFxUseCases>();
    }

private:
    List<Ref<CurrencyRewardAnimation>> _templates;
    Ref<Node> _poolsContainer;
};

DESCRIBE(CurrencyRewardsModuleInstaller) {
    FIELDS(_templates, _poolsContainer);
}

} // namespace game
