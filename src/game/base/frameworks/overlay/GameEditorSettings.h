#pragma once

#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// The measures of the overlay on one kind of device, in the units of `Gui`.
struct PlatformGameEditorSettings {
    static void Describe(Type<PlatformGameEditorSettings>& type);

    int menuHeight() const;
    int menuY() const { return menuBarHeight + menuBarPadding; }

    int menuBarHeight = 40;
    int menuBarPadding = 5; ///< Between the screen's edge, the bar and the pane.
    int menuBarButtonWidth = 100;
    int menuWidth = 250;
    int menuButtonW = 100;
    int fontSize = 15;
    int toggleSize = 10; ///< The margin on each side of a toggle.
};

/// The measures of the overlay, which are those of the platform that was enabled last.
class GameEditorSettings : public virtual Object {
public:
    static void Describe(Type<GameEditorSettings>& type);

    void EnableMobileUI() { currentPlatformSettings = mobileUI; }
    void EnableDesktopUI() { currentPlatformSettings = desktopUI; }

    int menuBarHeight() const { return currentPlatformSettings.menuBarHeight; }
    int menuBarPadding() const { return currentPlatformSettings.menuBarPadding; }
    int menuBarButtonWidth() const { return currentPlatformSettings.menuBarButtonWidth; }
    int menuWidth() const { return currentPlatformSettings.menuWidth; }
    int menuHeight() const { return currentPlatformSettings.menuHeight(); }
    int menuButtonW() const { return currentPlatformSettings.menuButtonW; }
    int menuY() const { return currentPlatformSettings.menuY(); }
    int fontSize() const { return currentPlatformSettings.fontSize; }
    int toggleSize() const { return currentPlatformSettings.toggleSize; }

    PlatformGameEditorSettings desktopUI;
    PlatformGameEditorSettings mobileUI;
    PlatformGameEditorSettings currentPlatformSettings;
};

/// Binds the overlay's settings.
class DIGameEditorInstaller : public SceneInstaller {
public:
    static void Describe(Type<DIGameEditorInstaller>& type);

    void InstallBindings(Container& container) override { container.BindInstance(settings); }

private:
    Ref<GameEditorSettings> settings;
};

} // namespace game
