/*
 * Hands the UI objects of the scene, which two installers receive as described fields, to the
 * dependency container, so that other classes can have them injected by type. The first installer
 * binds the scene's own objects and the UI services, then wraps the two pointers in services. The
 * second binds the menu settings and the menu controller, then runs the customizers' installer.
 */
#include "game/boot/park/DISceneUIInstaller.h"

#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "game/base/frameworks/menus/Customizers.h"
#include "game/base/frameworks/menus/MenuController.h"
#include "game/features/tutorials/FilteredInputModule.h"
#include "game/features/tutorials/pointers/ScreenPointer.h"
#include "game/features/tutorials/pointers/ScreenPointerService.h"
#include "game/features/tutorials/pointers/WorldPointer.h"
#include "game/features/tutorials/pointers/WorldPointerService.h"
#include "game/ui/PopupsSystem.h"
#include "game/ui/UIServices.h"
#include "game/ui/themes/MenuThemeController.h"

namespace game {

DESCRIBE(DISceneUIInstaller) {
    FIELDS(popupBackground, _screenScaler, _popups, _inputModule, menuThemeController, _screenPointer, _worldPointer);
    OPTIONAL_FIELDS(worldCamera); // The scene gives it, not the prefab.
}

void DISceneUIInstaller::InstallBindings(Container& container) {
    // A camera is bound by id because its type alone would not tell it from another one; whoever
    // wants this camera asks with the same id.
    container.BindInstance(worldCamera).WithId("World");
    container.BindInstance(popupBackground);
    container.BindInstance(_screenScaler);
    container.BindInstance(_popups);
    container.BindInstance(_inputModule);
    container.BindInstance(menuThemeController);
    container.Install<UIServices>();
    InstallPointers(container);
}

void DISceneUIInstaller::InstallPointers(Container& container) {
    // The explicit Ref to the interface decides the bound type; with the bare New the instance
    // would be bound as the concrete class, and a request for the interface would not find it.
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

} // namespace game
