/*
 * Binds the theme list's fields and finds a theme's background by a linear search, where the first
 * matching entry wins.
 */
#include "game/ui/themes/MenuThemeController.h"

#include "engine/render/Material.h"
#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(MenuThemeController::ThemeSetup) {
    FIELDS(theme, backgroundImage, imageType);
    OPTIONAL_FIELDS(material);
}

DESCRIBE(MenuThemeController) {
    FIELDS(_setup);
}

MenuThemeController::ThemeSetup MenuThemeController::FindSetup(EMenuTheme theme) const {
    for (const ThemeSetup& setup : _setup) {
        if (setup.theme == theme) {
            return setup;
        }
    }
    // Its theme reads Default, so the theme field can't reveal a miss.
    return {};
}

} // namespace game
