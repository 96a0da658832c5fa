/*
 * Puts a pool controller that the component holds as a described field into the container as a
 * ready instance, so the container hands out this object instead of building one.
 */
#include "engine/scene/Scene.h"
#include "game/base/frameworks/mvc/PooledByTypeController.h"

namespace game {

/// Binds the scene's pools of views.
class DIControllerInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIControllerInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<PooledByTypeController> pooledByTypeController;
};

DESCRIBE(DIControllerInstaller) {
    FIELDS(pooledByTypeController);
}

void DIControllerInstaller::InstallBindings(Container& container) {
    container.BindInstance(pooledByTypeController);
}

} // namespace game
