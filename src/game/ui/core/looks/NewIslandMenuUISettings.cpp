/*
 * Declares the fields of the island menu's looks, of which only `rayFxTemplate` may be left unset.
 */
#include "game/ui/core/looks/NewIslandMenuUISettings.h"

namespace game::ui {

DESCRIBE(IslandMenuSettings) {
    FIELDS(id, lineColors, backgroundColor, gradientColor, panelColor);
    OPTIONAL_FIELDS(rayFxTemplate);
}

DESCRIBE(NewIslandMenuUISettings) {
    FIELDS(_settings, _defaultSetting);
}

} // namespace game::ui
