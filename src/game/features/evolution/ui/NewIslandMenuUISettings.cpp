/*
 * Lists the serialized fields of the menu's settings; only the ray effect may be left out.
 */
#include "game/features/evolution/ui/NewIslandMenuUISettings.h"

namespace game {

DESCRIBE(IslandMenuSettings) {
    FIELDS(id, lineColors, backgroundColor, gradientColor, panelColor);
    OPTIONAL_FIELDS(rayFxTemplate);
}

DESCRIBE(NewIslandMenuUISettings) {
    FIELDS(_settings, _defaultSetting);
}

} // namespace game
