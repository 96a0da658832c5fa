/*
 * Gives the park two services that do nothing: one for the world views of profits, which never
 * says that it is showing, and one for the custom dimensions of analytics. A scene installer binds
 * them both.
 */
#include "game/park/presentation/IProfitsWorldViewSystem.h"

#include "engine/scene/Scene.h"
#include "game/park/analytics/IGameAnalyticsCustomDimensionsService.h"

namespace game::park {

namespace {

class PendingProfitsWorldViewSystem : public IProfitsWorldViewSystem {
public:
    bool IsShowing() const override { return false; }
    void TrySpawnNewViews() override {}
    void Initialize() override {}
    void Tick(float deltaTime) override {}
    void Dispose() override {}
};

class PendingDimensions : public IGameAnalyticsCustomDimensionsService {
public:
    void UpdateDimension01() override {}
    void UpdateDimension02() override {}
    void UpdateDimension03() override {}
};

} // namespace

class PendingParkServicesInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override {
        container.Bind<IProfitsWorldViewSystem>().To<PendingProfitsWorldViewSystem>();
        container.Bind<IGameAnalyticsCustomDimensionsService>().To<PendingDimensions>();
    }
};

// The installer is declared here and not in a header, so it is made known by this registration.
REGISTER(PendingParkServicesInstaller);

} // namespace game::park
