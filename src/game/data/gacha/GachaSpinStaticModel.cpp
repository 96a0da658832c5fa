/*
 * Registers a gacha spin's dates, store display, free interval and cost with its type description.
 */
#include "game/data/gacha/GachaSpinStaticModel.h"

namespace game::data {

DESCRIBE(GachaSpinStaticModel) {
    FIELDS(id, active, show_timer, store_location, store_highlighted, start_date, end_date, free_every_minutes, gacha,
           resource, amount);
}

} // namespace game::data
