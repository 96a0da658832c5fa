/*
 * Registers the fields of a spin's template, from its dates to its price.
 */
#include "game/base/data/gacha/GachaSpinStaticModel.h"

namespace game {

DESCRIBE(GachaSpinStaticModel) {
    FIELDS(id, active, show_timer, store_location, store_highlighted, start_date, end_date, free_every_minutes, gacha,
           resource, amount);
}

} // namespace game
