/*
 * Binds the item's fields to snake-case data names that differ from the members' own.
 */
#include "game/features/inventory/GalvoraItemStaticModel.h"

namespace game {

DESCRIBE(GalvoraItemStaticModel) {
    FIELD_AS(consumptionValue, "consummation_value");
    FIELD_AS(iconName, "icon_name");
    FIELD_AS(smallIconName, "small_icon_name");
    FIELD_AS(timeAmount, "time_amount");
}

} // namespace game
