/*
 * Puts the listed tutorial controllers into the scene's container, each under its own id, so that
 * they can be told apart when they are resolved.
 */
#include "engine/scene/Scene.h"
#include "game/features/tutorials/framework/TutorialController.h"

namespace game::framework {

/// Binds each tutorial under the id of its progress.
class DITutorialControllersInstaller : public SceneInstaller {
public:
    static void Describe(Type<DITutorialControllersInstaller>& type) { FIELDS(tutorials); }

    void InstallBindings(Container& container) override {
        for (const Ref<TutorialController>& tutorial : tutorials) {
            // The id is read when the bindings are installed, so it must be set by then.
            container.BindInstance(tutorial).WithId(tutorial->ProgressId());
        }
    }

private:
    List<Ref<TutorialController>> tutorials;
};
REGISTER(DITutorialControllersInstaller);

} // namespace game::framework
