#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace engine {
class Camera;
class CanvasScaler;
} // namespace engine
namespace game {

class FilteredInputModule;
class MenuController;
class MenuThemeController;
class PopupBackground;
class PopupsSystem;
class ScreenPointer;
class UISettings;
class WorldPointer;

/// Binds the scene objects that menus ask for, and the services of every feature's menus.
class DISceneUIInstaller : public SceneInstaller {
public:
    static void Describe(Type<DISceneUIInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    void InstallPointers(Container& container);

    Ref<Camera> worldCamera; ///< Bound under the id "World".
    Ref<PopupBackground> popupBackground;
    Ref<CanvasScaler> _screenScaler;
    Ref<PopupsSystem> _popups;
    Ref<FilteredInputModule> _inputModule;
    Ref<MenuThemeController> menuThemeController;
    Ref<ScreenPointer> _screenPointer;
    Ref<WorldPointer> _worldPointer;
};

/// Binds the menu controller with its settings, and the customizers.
class DIUIInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIUIInstaller>& type);

    void InstallBindings(Container& container) override;

private:
    Ref<UISettings> settings;
    Ref<MenuController> menuController;
};

} // namespace game
