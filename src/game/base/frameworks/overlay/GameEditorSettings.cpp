/*
 * Describes the fields of the overlay's settings and derives the pane's height.
 */
#include "game/base/frameworks/overlay/GameEditorSettings.h"

#include "engine/ui/immediate/Gui.h"

namespace game {

DESCRIBE(PlatformGameEditorSettings) {
    FIELDS(menuBarHeight, menuBarPadding, menuBarButtonWidth, menuWidth, menuButtonW, fontSize, toggleSize);
}

int PlatformGameEditorSettings::menuHeight() const {
    // With the defaults and a screen 600 high this gives 550, from y 45 to 595.
    return ToInt(Gui::ScreenSize().y) - menuBarHeight - 2 * menuBarPadding;
}

DESCRIBE(GameEditorSettings) {
    FIELDS(desktopUI, mobileUI);
}

DESCRIBE(DIGameEditorInstaller) {
    FIELDS(settings);
}

} // namespace game
