/*
 * Fills the dependency container with what the interface needs, in two installers. One binds the
 * objects of a scene, then runs the collected UI services and adds the two tutorial pointers; the
 * other binds the shared settings and the menu controller, then runs the customizers' installer.
 * What they bind comes from their described fields, so these must be filled before
 * `InstallBindings` runs.
 */
#include "game/ui/core/installers/DISceneUIInstaller.h"

#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "game/quests/tutorial/FilteredInputModule.h"
#include "game/quests/tutorial/pointers/ScreenPointer.h"
#include "game/quests/tutorial/pointers/WorldPointer.h"
#include "game/ui/core/PopupsSystem.h"
#include "game/ui/core/basic_menus/MenuController.h"
#include "game/ui/core/customizers/Customizers.h"
#include "game/ui/core/installers/UIServices.h"
#include "game/ui/core/themes/MenuThemeController.h"

namespace game::ui {

DESCRIBE(DISceneUIInstaller) {
    FIELDS(popupBackground, _screenScaler, _popups, _inputModule, menuThemeController, _screenPointer, _worldPointer);
    OPTIONAL_FIELDS(worldCamera); // The scene gives it, not the prefab.
}

void DISceneUIInstaller::InstallBindings(Container& container) {
    // Bound under an id, which tells it apart from a camera bound without one.
    container.BindInstance(worldCamera).WithId("World");
    container.BindInstance(popupBackground);
    container.BindInstance(_screenScaler);
    container.BindInstance(_popups);
    container.BindInstance(_inputModule);
    container.BindInstance(menuThemeController);
    container.Install<UIServices>();
    InstallPointers(container);
}

// The explicit interface type of each `Ref` is what `BindInstance` receives, so the pointers are
// handed over as their interfaces and not as the concrete services.
void DISceneUIInstaller::InstallPointers(Container& container) {
    container.BindInstance(Ref<IScreenPointerService>(New<ScreenPointerService>(_screenPointer)));
    container.BindInstance(Ref<IWorldPointerService>(New<WorldPointerService>(_worldPointer)));
}

DESCRIBE(DIUIInstaller) {
    FIELDS(settings, menuController);
}

void DIUIInstaller::InstallBindings(Container& container) {
    container.BindInstance(settings);
    container.BindInstance(menuController);
    container.Install<CustomizersInstaller>();
}

} // namespace game::ui
