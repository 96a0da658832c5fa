#include "game/ui/core/installers/DISceneUIInstaller.h"

#include "engine/render/Camera.h"
#include "engine/ui/Canvas.h"
#include "game/quests/tutorial/FilteredInputModule.h"
#include "game/ui/core/PopupsSystem.h"
#include "game/ui/core/basic_menus/MenuController.h"
#include "game/ui/core/customizers/Customizers.h"
#include "game/ui/core/installers/UIServices.h"

namespace game::ui {

DESCRIBE(DISceneUIInstaller) {
    FIELDS(popupBackground, _screenScaler, _popups, _inputModule);
    OPTIONAL_FIELDS(worldCamera); // The scene gives it, not the prefab.
}

void DISceneUIInstaller::InstallBindings(Container& container) {
    container.BindInstance(worldCamera).WithId("World");
    container.BindInstance(popupBackground);
    container.BindInstance(_screenScaler);
    container.BindInstance(_popups);
    container.BindInstance(_inputModule);
    container.Install<UIServices>();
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
